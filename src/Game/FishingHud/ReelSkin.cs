using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>How the reel looks.</summary>
public sealed partial class ReelSkin : Component
{
    public int skinType;
    public void SetNomalSkin() { }
}
