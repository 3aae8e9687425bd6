/*
 * Paints two maps for a lure's body: its lacquer colours with the eye, and the light that its
 * patterns give off on black. Both passes turn a pixel into a place through Place, then ask
 * PatternPainter.Cover about the patterns there. They must use the same place and seeds, or the
 * glow slips off its marks.
 */
using System.Numerics;
using Ostrelle.Engine;
using SkiaSharp;
using static Ostrelle.Game.Art.SkinPixels;

namespace Ostrelle.Game.Art;

/// <summary>Lacquer on a lure's body, laid out like a fish's skin.</summary>
sealed class LureSkin(LureShape shape, Func<float, float> halfHeight)
{
    readonly Vector3 back = Rgb(shape.Back), flank = Rgb(shape.Flank), belly = Rgb(shape.Belly);

    public void Paint(SKCanvas canvas, float size)
    {
        canvas.Clear(SKColors.White);
        Fill(canvas, (int)size, (int)(size * SkinMap.BodyShare), 0, (x, v) => new(Colour(Place(x, v, size)), 1));
        Eye(canvas, size, shape.Iris);
    }

    public void PaintGlow(SKCanvas canvas, float size)
    {
        canvas.Clear(SKColors.Black);
        var glow = Rgb(shape.Glow);
        Fill(canvas, (int)size, (int)(size * SkinMap.BodyShare), 0, (x, v) =>
        {
            var at = Place(x, v, size);
            // The seed, the pattern's index times 31, has to match the one in Colour.
            var sum = shape.Patterns.Index().Sum(entry => entry.Item.Glow > 0
                ? entry.Item.Glow * PatternPainter.Cover(entry.Item, at, shape.Seed + entry.Index * 31).Mark
                : 0);
            return new(glow * Math.Min(sum, 1), 1);
        });
    }

    SkinPlace Place(int x, float girth, float size)
    {
        var along = (x + 0.5f) / size;
        // The cosine spaces the rows as a round body shows them: girth 0.25 lands at 0.146 across,
        // 0.5 in the middle.
        return new(along, 0.5f - 0.5f * MathF.Cos(girth * MathF.PI), halfHeight(along));
    }

    Vector3 Colour(SkinPlace at)
    {
        var colour = Vector3.Lerp(back, flank, Noise.Step(0.20f, 0.44f, at.Across));
        colour = Vector3.Lerp(colour, belly, Noise.Step(0.62f, 0.82f, at.Across));
        foreach (var (layer, pattern) in shape.Patterns.Index())
        {
            var (mark, rim) = PatternPainter.Cover(pattern, at, shape.Seed + layer * 31);
            // The rim goes on first so that the mark covers its inner side; without an edge colour
            // it fades out in the mark's own.
            colour = Vector3.Lerp(colour, Rgb(pattern.Edge ?? pattern.Color), rim);
            colour = Vector3.Lerp(colour, Rgb(pattern.Color), mark);
        }
        return colour;
    }
}
