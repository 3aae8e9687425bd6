using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>How the water of a place looks.</summary>
public sealed record Water
{
    /// <summary>The height of all water in the world.</summary>
    public const float Level = -1.2f;

    public required Color Deep { get; init; }
    public required Color Shallow { get; init; }

    /// <summary>How soon the depth hides the ground, and how much of the ground and its net of light is seen at all.</summary>
    public required float Density { get; init; }
    public float Clear { get; init; }

    /// <summary>Metres to the ground away from the shores.</summary>
    public required float Depth { get; init; }

    public required float Wave { get; init; }

    /// <summary>How far the mirror picture is pulled apart, and how strong it gets at most.</summary>
    public required float Smear { get; init; }
    public required float MirrorMost { get; init; }

    public required float Glitter { get; init; }

    /// <summary>The lines of light that carry the part near the viewer.</summary>
    public required float Lines { get; init; }

    public Color Bed { get; init; } = new(251, 232, 184);
}
