using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Rewarded videos.</summary>
public sealed partial class AdManager : Component
{
    public static AdManager? Instance { get; } = new();
    public void ShowAd(int afterAction) { }
}
