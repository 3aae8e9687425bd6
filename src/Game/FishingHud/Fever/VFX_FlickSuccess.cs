using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The round gauge of power mode.</summary>
public sealed partial class VFX_FlickSuccess : Component
{
    public void SetFlickSucceEnable() { }
    public void SetFlickSucceDisable() { }
}
