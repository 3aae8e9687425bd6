using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>
/// The painted skins of materials in the graphics card's memory; materials that use a painter in the same way share them. Painting costs by
/// the pixel, so a small picture in a list gets a small skin, and a full one follows when the thing is seen large.
/// </summary>
static class Skins
{
    const int Smallest = 128;

    static readonly Reserve<SkinPainter, List<Painted>> Known = new(
        static _ => [], static skins => skins.ForEach(static skin => GlTexture.Free(skin.Texture)), ReferenceEqualityComparer.Instance);

    readonly record struct Painted(int Size, bool Repeats, uint Texture);

    /// <summary>Skins that are good enough for a picture of so many pixels; 0 stands for none.</summary>
    public static (uint Skin, uint Glow) Of(Material material, int pixels)
    {
        var size = SizeFor(material, pixels);
        return (Of(material.Skin, size, material.Repeats), Of(material.GlowSkin, size, material.Repeats));
    }

    /// <summary>Paints them on another thread; who needs them goes on step by step until they are there.</summary>
    public static IEnumerable<object?> Prepare(Material material, int pixels)
    {
        var size = SizeFor(material, pixels);
        foreach (var paint in (SkinPainter?[])[material.Skin, material.GlowSkin])
        {
            if (paint is null || Find(paint, size, material.Repeats) != 0)
                continue;
            var painting = Task.Run(() => GlTexture.ToSurface(paint, size));
            while (!painting.IsCompleted)
                yield return null;
            Add(paint, size, painting.Result, material.Repeats);
        }
    }

    /// <summary>They will be drawn soon.</summary>
    public static void Keep(Material material)
    {
        foreach (var paint in (SkinPainter?[])[material.Skin, material.GlowSkin])
            if (paint is not null)
                Known.Keep(paint);
    }

    /// <summary>Where the processor draws, nobody waits for the finest ones.</summary>
    static int SizeFor(Material material, int pixels)
    {
        if (WorldView.IsLight)
            pixels = Math.Min(pixels, LightRenderer.SkinPixels);
        var size = Smallest;
        while (size < pixels && size < material.SkinSize)
            size *= 2;
        return Math.Min(size, material.SkinSize);
    }

    static uint Of(SkinPainter? paint, int size, bool repeats)
    {
        if (paint is null)
            return 0;
        var known = Find(paint, size, repeats);
        return known != 0 ? known : Add(paint, size, GlTexture.ToSurface(paint, size), repeats);
    }

    static uint Find(SkinPainter paint, int size, bool repeats)
    {
        foreach (var painted in Known.Of(paint))
            if (painted.Size >= size && painted.Repeats == repeats)
                return painted.Texture;
        return 0;
    }

    static uint Add(SkinPainter paint, int size, SKSurface surface, bool repeats)
    {
        using (surface)
        {
            var texture = GlTexture.Make(surface, repeats);
            Known.Of(paint).Add(new(size, repeats, texture));
            return texture;
        }
    }
}
