using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// The light of a place, one formula for everything in it: colour = base * (ground to sky + sun).
/// Sky and sun together stay near 1.3 a channel, above that white things burn out.
/// </summary>
public sealed record Light
{
    /// <summary>For models shown on a screen: warm, from the upper left and the viewer's side.</summary>
    public static readonly Light Studio = new();

    public Vector3 Sky { get; init; } = new(0.62f, 0.64f, 0.70f);
    public Vector3 Ground { get; init; } = new(0.42f, 0.40f, 0.44f);
    public Vector3 Sun { get; init; } = new(0.70f, 0.66f, 0.58f);

    /// <summary>Towards the light, with the picture's right at x and the viewer at z.</summary>
    public Vector3 From { get; init; } = new(-0.35f, 0.75f, 0.75f);

    /// <summary>How white looks in it, for things that are painted and not lit.</summary>
    public Color OnWhite => (Sky + 0.8f * Sun).ToColor();
}
