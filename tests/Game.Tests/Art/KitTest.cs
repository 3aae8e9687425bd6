/*
 * Paints each interface sprite onto a bitmap of its own and reads the pixels back, so that a blank
 * piece or one that spills over its bleed fails by name. The fact registers the kit before it asks
 * for names, then adds the family samples to them. Fault returns null for a sound sprite and
 * otherwise one sentence, so the list of faults must come out empty.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using SkiaSharp;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>All art of the interface is painted once.</summary>
public sealed class KitTest
{
    [Fact]
    public void Every_piece_shows_something_and_stays_inside_its_bleed()
    {
        UiKit.Register();
        var faults = Sprites.Names.Concat(UiKit.FamilySamples).Distinct().ToArray().Select(Fault).Where(fault => fault is not null);
        Assert.Empty(faults);
    }

    static string? Fault(string name)
    {
        const int Margin = 12;
        if (!Sprites.Has(name))
            return $"{name}: no such sprite";
        var art = Sprites.Get(name);
        // Large pieces are looked at in half size.
        var scale = art.Width * art.Height > 100_000 ? 0.5f : 1;
        var edge = art.Bleed + Margin;
        using var bitmap = new SKBitmap((int)((art.Width + 2 * edge) * scale) + 1, (int)((art.Height + 2 * edge) * scale) + 1);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            canvas.Scale(scale);
            canvas.Translate(edge, edge);
            art.Paint(canvas, art.Width, art.Height);
        }
        var (inside, outside) = (0, 0f);
        for (var y = 0; y < bitmap.Height; y++)
            for (var x = 0; x < bitmap.Width; x++)
            {
                if (bitmap.GetPixel(x, y).Alpha < 8)
                    continue;
                // How far the pixel lies outside the art and its bleed, in art units; negative
                // means inside. With a width of 100, a bleed of 4 and full scale, columns 12 to
                // 120 are allowed, so a pixel at 125 is 5 beyond. Less than 1.5 is let through for
                // soft edges.
                var beyond = MathF.Max(MathF.Max(Margin - x / scale, Margin - y / scale), MathF.Max(x / scale - art.Width - 2 * art.Bleed - Margin, y / scale - art.Height - 2 * art.Bleed - Margin));
                if (beyond < 1.5f)
                    inside++;
                else
                    outside = MathF.Max(outside, beyond);
            }
        return inside == 0 ? $"{name}: empty" : outside > 0 ? $"{name}: reaches {outside:0} units beyond its bleed" : null;
    }
}
