using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Shows how much of power mode is left.</summary>
public sealed partial class FlickAction : Component
{
    public VFX_FlickSuccess prf_ficksuccess = null!;
    public void EndFlickAnim() { }
    public void EndFlickGuage() { }

    /// <summary>From 1 down to 0.</summary>
    public void SetFlickGaugeValue(float v) { }
    public void HideFlickGuage() { }
    public void ShowFlickGuage() { }
}
