using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Draws a line through its anchors.</summary>
public sealed partial class FishLineRender : Component
{
    public SceneObject?[] lineSpot = [];
}
