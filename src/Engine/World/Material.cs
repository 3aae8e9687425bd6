using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>Paints a skin: the canvas is a square of <paramref name="size"/> pixels, (0, 0) of the texture place is its upper left corner.</summary>
public delegate void SkinPainter(SKCanvas canvas, float size);

/// <summary>
/// How a part of a model looks. The vertex colour is multiplied in, so plain parts need no skin at all.
/// Every surface shows both its sides: leaves, fins and shells need no second one.
/// </summary>
public sealed record Material
{
    public static readonly Material Plain = new();

    /// <summary>Painted once, when the model is first drawn.</summary>
    public SkinPainter? Skin { get; init; }

    /// <summary>A second skin that is added to the lit one and pulses a little: cracks of fire, glowing dots. Black adds nothing.</summary>
    public SkinPainter? GlowSkin { get; init; }

    /// <summary>Width and height of the skins in pixels.</summary>
    public int SkinSize { get; init; } = 512;

    /// <summary>The skin goes on beyond its edges, as the grain of the ground does.</summary>
    public bool Repeats { get; init; }

    /// <summary>0 is chalk, 1 a wet fish, 1.4 a landed one under the lamp.</summary>
    public float Gloss { get; init; }

    /// <summary>Rainbow colours towards the edges, 0 to 1.</summary>
    public float Sheen { get; init; }

    public Color Tint { get; init; } = Color.White;

    /// <summary>For foam, glass and halos: drawn after everything solid, hiding nothing behind it.</summary>
    public bool SeeThrough { get; init; }
}
