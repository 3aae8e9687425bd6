using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>One fishing line of the shop on its spool, see assets/Data/Art/GearModels.json.</summary>
public sealed record SpoolShape
{
    public Color Line { get; init; }
    /// <summary>The other colour of a twisted or braided line.</summary>
    public Color Second { get; init; }
    public Color Plate { get; init; }
    public Color Face { get; init; }
    public Color Mark { get; init; }
    /// <summary>Corners of the star on the face; 0 is a ring.</summary>
    public int Star { get; init; }
    /// <summary>Notches around the rim; 0 is round.</summary>
    public int Notches { get; init; }
    public float Glow { get; init; }
    public float Sheen { get; init; }
    public float Thick { get; init; } = 1;
}
