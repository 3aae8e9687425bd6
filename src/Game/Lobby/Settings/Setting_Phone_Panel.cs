using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The options.</summary>
public sealed partial class Setting_Phone_Panel : Component, IBackKey
{
    public bool CheckBackKey() => false;
}
