using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>What the bare rod between grip and tip looks like.</summary>
public enum RodSurface { Plain, Bamboo, TwoTone, Spiral, Dashes, Wave, Rings, Braid, Scales, Stars, Flames }

public enum RodGrip { Cork, Ribbed, Wrapped, Wood }

public enum RodButt { Cap, Ball, Gem, Crown, Claw, Fin }

/// <summary>One rod of the shop, see assets/Data/Art/GearModels.json.</summary>
public sealed record RodShape
{
    public RodSurface Surface { get; init; }
    /// <summary>The rod's colour near the grip and at its tip, and the colour of its marks.</summary>
    public Color Low { get; init; }
    public Color High { get; init; }
    public Color Mark { get; init; }
    /// <summary>How much the marks shine by themselves.</summary>
    public float Glow { get; init; }
    public float Sheen { get; init; }

    public Color Wrap { get; init; }
    public Color Guide { get; init; }
    public float GuideGlow { get; init; }

    public RodGrip Grip { get; init; }
    public Color GripColor { get; init; }
    public RodButt Butt { get; init; }
    public Color Metal { get; init; }
    public Color Gem { get; init; }

    /// <summary>The reel: rims and plates, the painted face, its ornament, knobs and line.</summary>
    public Color Plate { get; init; }
    public Color Face { get; init; }
    public Color Inlay { get; init; }
    public Color Knob { get; init; }
    public int Knobs { get; init; } = 1;
    public Color Line { get; init; } = Color.Hex("DED2B4");
}
