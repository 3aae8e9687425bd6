using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The dark edge and the shaking reel of power mode. The fight enters power mode by its vignette.</summary>
public sealed partial class VFX_ReelFlickAction : Component
{
    public bool _isFlickVignette { get; private set; }
    public void InitReelFlickAction() => _isFlickVignette = false;
    public void SetFlickVagentte(bool bFlickVignette) => _isFlickVignette = bFlickVignette;
    public void SetFlick(bool bFlick) { }
}
