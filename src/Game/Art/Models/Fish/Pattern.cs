using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

public enum PatternKind
{
    /// <summary>Upright bands that taper towards the belly.</summary>
    Bars,
    /// <summary>Lines along the body.</summary>
    Stripes,
    Spots,
    /// <summary>Irregular patches.</summary>
    Blotches,
    /// <summary>A net of fine lines.</summary>
    Net,
    /// <summary>Curled marks on the back.</summary>
    Waves,
    /// <summary>One round spot at <see cref="Pattern.From"/>, <see cref="Pattern.High"/>.</summary>
    Eyespot,
    /// <summary>All between From and To, High and Low, with soft edges.</summary>
    Field,
    /// <summary>Thin branching lines, for what glows from inside.</summary>
    Cracks,
}

/// <summary>One layer of colour on a fish's skin. It lies between From and To along the body and between High and Low across it (0 back, 1 belly).</summary>
public sealed record Pattern
{
    public PatternKind Kind { get; init; }
    public Color Color { get; init; }
    /// <summary>A rim around each mark.</summary>
    public Color? Edge { get; init; }
    public float From { get; init; }
    public float To { get; init; } = 1;
    public float High { get; init; }
    public float Low { get; init; } = 0.72f;
    /// <summary>How many bars or stripes, or how many marks fit on the length.</summary>
    public float Count { get; init; } = 8;
    /// <summary>Share of the room that the marks fill.</summary>
    public float Size { get; init; } = 0.4f;
    public float Strength { get; init; } = 1;
    /// <summary>How far the marks wander from their order.</summary>
    public float Wild { get; init; } = 0.5f;
    /// <summary>Slant of bars and stripes.</summary>
    public float Slant { get; init; }
    /// <summary>How much of the fish's glow colour it gives off.</summary>
    public float Glow { get; init; }
}

/// <summary>Marks on the fins: dots, cross lines or a rim, in one colour.</summary>
public sealed record FinPattern
{
    public Color Color { get; init; }
    public float Dots { get; init; }
    public float Lines { get; init; }
    public float Rim { get; init; }
    public float Rays { get; init; } = 0.3f;
    public float Glow { get; init; }
}
