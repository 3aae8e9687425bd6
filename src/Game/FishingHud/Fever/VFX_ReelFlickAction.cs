using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The glowing edge of the screen and the trembling reel of power mode. The fight enters power mode by the edge.</summary>
public sealed class VFX_ReelFlickAction : Component
{
    const float Trembling = 6;

    /// <summary>Fades in whenever it is shown.</summary>
    public SceneObject _FlickCamVignette_Sprite = null!;

    /// <summary>Sparks around the reel.</summary>
    public SceneObject _Flick_particle_grp = null!;
    public VFX_Shake _Reel_Panel = null!;

    public bool _isFlickVignette { get; private set; }

    public void InitReelFlickAction()
    {
        SetFlickVagentte(false);
        SetFlick(false);
    }

    public void SetFlickVagentte(bool bFlickVignette)
    {
        _isFlickVignette = bFlickVignette;
        _FlickCamVignette_Sprite.SetActive(bFlickVignette);
    }

    public void SetFlick(bool bFlick)
    {
        _Flick_particle_grp.SetActive(bFlick);
        _Reel_Panel.Shake(bFlick ? Trembling : 0);
    }
}
