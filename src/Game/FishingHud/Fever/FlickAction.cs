using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Shows how much of power mode is left, and hides it while the round rests.</summary>
public sealed class FlickAction : Component
{
    public VFX_FlickSuccess prf_ficksuccess = null!;
    bool isActiveSuccess;

    public override void Start() => EndFlickAnim();

    public void EndFlickAnim()
    {
        prf_ficksuccess.SetFlickSucceDisable();
        prf_ficksuccess.Object.SetActive(false);
    }

    public void EndFlickGuage() => EndFlickAnim();

    /// <summary>From 1 down to 0.</summary>
    public void SetFlickGaugeValue(float v)
    {
        if (prf_ficksuccess.Object.ActiveSelf)
            prf_ficksuccess.SetValue(v);
    }

    public void HideFlickGuage()
    {
        isActiveSuccess = prf_ficksuccess.Object.ActiveSelf;
        prf_ficksuccess.Object.SetActive(false);
    }

    public void ShowFlickGuage()
    {
        if (isActiveSuccess && FlickActionManager.Instance!.bFlickAction)
            prf_ficksuccess.Object.SetActive(true);
    }
}
