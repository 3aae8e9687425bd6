using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

public enum LureKind { Spoon, Popper, Minnow, Spinner, Jig, Shad }

/// <summary>One lure of the shop: a basic shape in its own colours, see assets/Data/Art/GearModels.json.</summary>
public sealed record LureShape
{
    public LureKind Kind { get; init; }
    public Color Back { get; init; }
    public Color Flank { get; init; }
    public Color Belly { get; init; }
    /// <summary>Nose, cup, beads, the tail's tip; and the other colour of hair and beads.</summary>
    public Color Accent { get; init; }
    public Color Second { get; init; }
    public Color Iris { get; init; } = Color.Hex("FFE03A");
    public Color Metal { get; init; } = Color.Hex("B4C0CC");
    public Pattern[] Patterns { get; init; } = [];
    public Color Glow { get; init; }
    public float Sheen { get; init; }
    public int Seed { get; init; }
}
