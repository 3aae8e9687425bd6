using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The gear in use, shown before a cast.</summary>
public sealed partial class EquipmentWindow : Component
{
    public void ChangeData() { }
}
