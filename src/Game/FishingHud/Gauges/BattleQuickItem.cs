using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The two one-use items beside the gauge.</summary>
public sealed partial class BattleQuickItem : Component
{
    public void TurnOn() { }
    public void TurnOff() { }
    public void StartSetTheHook() { }
    public void EndSetTheHook() { }
}
