/*
 * Colours rods vertex by vertex. Of looks up the surface's function in Marks, lays the mark's
 * colour over a ground colour and lets the glow follow the mark; Grip does the like for the
 * handle, and Bulge gives bamboo a matching shape. Near and Line are the soft-edged bands from
 * which most patterns are made. A new RodSurface needs an entry in Marks, or the lookup throws.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>The surfaces of rods, as functions of the place: along from grip to tip, around once about the rod.</summary>
static class RodPaint
{
    /// <summary>How much of the mark's colour lies on a place.</summary>
    static readonly Dictionary<RodSurface, Func<float, float, float>> Marks = new()
    {
        [RodSurface.Plain] = (_, _) => 0,
        [RodSurface.Bamboo] = (along, around) => 0.55f * Near(along * 9 % 1 - 0.5f, 0.05f) + 0.16f * Noise.Value(along * 30, around * 9),
        [RodSurface.TwoTone] = (along, _) => Near(along - 0.40f, 0.016f),
        [RodSurface.Spiral] = (along, around) => Line((around + along * 13) % 1, 0.24f),
        [RodSurface.Dashes] = (along, around) => (1 - Noise.Step(0.30f, 0.55f, along)) * Line((around + along * 16) % 1, 0.42f) * Line(along * 38 % 1, 0.78f),
        [RodSurface.Wave] = (along, around) => 0.5f + 0.5f * MathF.Sin(along * 21 + MathF.Sin(around * MathF.Tau) * 0.8f),
        [RodSurface.Rings] = (along, _) => Line(along * along * 8 % 1, 0.30f),
        [RodSurface.Braid] = (along, around) => Math.Max(Line((around + along * 9) % 1, 0.14f), Line((1 + around - along * 9 % 1) % 1, 0.14f)),
        [RodSurface.Scales] = (along, around) => Line((along * 40 + MathF.Abs(around * 4 % 1 - 0.5f)) % 1, 0.34f),
        [RodSurface.Stars] = (along, around) => 1 - Noise.Step(0.10f, 0.22f, Noise.Cells(new(along * 46, around * 4)).Nearest),
        [RodSurface.Flames] = (along, around) => Noise.Step(0.42f, 0.56f, Noise.Fractal(along * 26 + MathF.Sin(around * MathF.Tau) * 0.7f, MathF.Cos(around * MathF.Tau) * 0.7f, 3) + 0.22f - 0.42f * along),
    };

    public static Dress Of(RodShape shape) => vertex =>
    {
        var (around, along) = (vertex.Uv.X, vertex.Uv.Y);
        // Two-tone rods switch from Low to High at 0.40, under the narrow mark that covers the
        // seam; other surfaces blend from one to the other along the rod.
        var ground = shape.Surface == RodSurface.TwoTone && along < 0.40f
            ? shape.Low
            : Color.Mix(shape.Low, shape.High, shape.Surface == RodSurface.TwoTone ? 1 : along);
        var mark = Math.Clamp(Marks[shape.Surface](along, around), 0, 1);
        return vertex with { Color = Color.Mix(ground, shape.Mark, mark), Glow = shape.Glow * mark };
    };

    /// <summary>Bamboo is thicker at its knots.</summary>
    public static float Bulge(RodSurface surface, float along) =>
        surface == RodSurface.Bamboo ? 1 + 0.22f * Near(along * 9 % 1 - 0.5f, 0.09f) : 1;

    public static Dress Grip(RodShape shape) => vertex =>
    {
        // Position.X instead of the share along the mesh keeps the pattern equally dense on both
        // grips, whose lengths differ. The sines of around make the noise meet itself at the seam.
        var (around, along) = (vertex.Uv.X, vertex.Position.X);
        var dark = shape.Grip switch
        {
            RodGrip.Cork => 0.34f * Noise.Step(0.5f, 0.75f, Noise.Fractal(along * 52, MathF.Sin(around * MathF.Tau) * 2.4f, 3)),
            RodGrip.Wrapped => 0.5f * Line((around + along * 26) % 1, 0.22f),
            RodGrip.Wood => 0.34f * Noise.Value(along * 12, MathF.Sin(around * MathF.Tau) * 5),
            _ => 0.35f * Line(along * 38 % 1, 0.3f),
        };
        return vertex with { Color = Color.Mix(shape.GripColor, Color.Mix(shape.GripColor, Color.Hex("301810"), 0.6f), dark) };
    };

    /// <summary>
    /// Full up to half the width and gone at the width: with 0.05, a distance of 0.025 still gives
    /// 1.
    /// </summary>
    static float Near(float distance, float width) => 1 - Noise.Step(width * 0.5f, width, MathF.Abs(distance));

    /// <summary>
    /// A band around phase 0.5, for phases from 0 to 1. Width 0.24 is full within 0.07 of the
    /// middle and gone at 0.17. As % keeps the sign in C#, Braid adds 1 before it wraps its falling
    /// strand.
    /// </summary>
    static float Line(float phase, float width) => 1 - Noise.Step(width * 0.5f - 0.05f, width * 0.5f + 0.05f, MathF.Abs(phase - 0.5f));
}
