using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>
/// Everything that makes one kind of fish look like itself. Lengths are shares of the body, which lies along x with the
/// nose at 0 and the root of the tail at 1; the values are data, see assets/Data/Art/FishModels.json.
/// </summary>
public sealed record FishShape
{
    public int Seed { get; init; }

    /// <summary>Half the body's height where it is highest, and where that is.</summary>
    public float Depth { get; init; } = 0.15f;
    public float Thickest { get; init; } = 0.35f;
    public float Width { get; init; } = 0.08f;
    /// <summary>How pointed the front is (small is blunt), how soon the rear narrows, and what is left at the tail's root.</summary>
    public float Nose { get; init; } = 0.55f;
    public float Rear { get; init; } = 1;
    public float Root { get; init; } = 0.25f;
    /// <summary>Share of the height that lies above the axis.</summary>
    public float Above { get; init; } = 0.5f;
    /// <summary>A bulge of the forehead.</summary>
    public float Hump { get; init; }

    /// <summary>The mouth: half its opening, how far its corners reach back, how far the lower jaw stands forward, and its height.</summary>
    public float Gape { get; init; } = 0.013f;
    public float Deep { get; init; } = 0.045f;
    public float Jaw { get; init; }
    public float MouthHeight { get; init; }
    public float Lip { get; init; } = 0.0055f;
    public float Teeth { get; init; }

    public float Eye { get; init; } = 0.031f;
    public float EyeAt { get; init; } = 0.125f;
    public float EyeHeight { get; init; } = 0.34f;
    /// <summary>Where the gill cover ends.</summary>
    public float Gill { get; init; } = 0.235f;

    public Fin[] Fins { get; init; } = [];
    public Tail Tail { get; init; } = new();
    public PairedFin Pectoral { get; init; } = new();
    public PairedFin Pelvic { get; init; } = new() { At = 0.36f, Height = 0.92f, Length = 0.085f };
    public Barbels Barbels { get; init; } = new();
    /// <summary>Rows of thorns along the back and the flanks, and their length.</summary>
    public int ThornRows { get; init; }
    public float Thorn { get; init; } = 0.05f;

    public Color Back { get; init; }
    public Color Flank { get; init; }
    public Color Belly { get; init; }
    public Color FinRoot { get; init; }
    /// <summary>The one accent: edge of the fins, blush of the cheek.</summary>
    public Color Accent { get; init; }
    public Color Iris { get; init; } = Color.Hex("F2C33A");
    public Color Lips { get; init; } = Color.Hex("D9A88C");
    public Pattern[] Patterns { get; init; } = [];
    public FinPattern FinPattern { get; init; } = new();

    /// <summary>Scales around half a girth; 0 is bare skin.</summary>
    public float Scales { get; init; } = 22;
    public float ScaleInk { get; init; } = 0.22f;
    public float SideLine { get; init; } = 0.35f;
    public float Gloss { get; init; } = 0.8f;
    /// <summary>Strength of the rainbow that runs over the skin of rare fish.</summary>
    public float Sheen { get; init; }
    /// <summary>Colour of what shines by itself; the patterns say where.</summary>
    public Color Glow { get; init; }

    /// <summary>How strongly the body waves when it swims, beside a carp: an eel much, a tuna little.</summary>
    public float Wave { get; init; } = 1;
    /// <summary>The wave that a long body keeps at rest, up and down, growing towards the tail.</summary>
    public float Curl { get; init; }
}

public enum FinForm { Triangle, Sail, Band, Sickle, Backswept, Round }

/// <summary>A fin on the middle line. The form says how its length runs from front to rear; spines notch its edge.</summary>
public sealed record Fin
{
    public bool Belly { get; init; }
    public float From { get; init; }
    public float To { get; init; }
    public float Length { get; init; }
    public FinForm Form { get; init; }
    public int Spines { get; init; }
    /// <summary>0 stands upright, 1 lies back by 45 degrees.</summary>
    public float Lean { get; init; } = 0.6f;
}

public enum TailForm { Forked, Moon, Round, Straight, Lyre, Shark, Veil, Pointed }

public sealed record Tail
{
    public TailForm Form { get; init; }
    public float Length { get; init; } = 0.22f;
    /// <summary>Half the angle of the fan.</summary>
    public float Spread { get; init; } = 0.62f;
}

/// <summary>The fins that come in twos. Height runs from 0 on the back to 1 on the belly.</summary>
public sealed record PairedFin
{
    public float At { get; init; } = 0.27f;
    public float Height { get; init; } = 0.66f;
    public float Length { get; init; } = 0.11f;
    public float Spread { get; init; } = 0.42f;
}

public sealed record Barbels
{
    public int Pairs { get; init; }
    public float Length { get; init; } = 0.12f;
}
