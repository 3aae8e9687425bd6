using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>
/// The painted skins of one material in the graphics card's memory. Painting costs by the pixel, so a small picture in a
/// list gets a small skin, and a full one follows when the thing is seen large.
/// </summary>
sealed class Skins(Material material)
{
    const int Smallest = 128;

    static readonly ConditionalWeakTable<Material, Skins> Known = [];

    readonly List<Painted> sizes = [];

    public readonly record struct Painted(int Size, uint Skin, uint Glow);

    /// <summary>Skins that are good enough for a picture of so many pixels; 0 stands for none.</summary>
    public static Painted Of(Material material, int pixels)
    {
        if (material.Skin is null && material.GlowSkin is null)
            return default;
        var skins = Known.GetValue(material, static material => new(material));
        var size = SizeFor(material, pixels);
        foreach (var painted in skins.sizes)
            if (painted.Size >= size)
                return painted;
        return skins.Keep(size, Paint(material.Skin, size), Paint(material.GlowSkin, size));
    }

    /// <summary>Paints the skins for the 3D world on another thread; a routine of a loading screen waits for them.</summary>
    public static IEnumerable<object?> Prepare(Material material)
    {
        var skins = Known.GetValue(material, static material => new(material));
        var size = SizeFor(material, WorldView.IsLight ? LightRenderer.SkinPixels : int.MaxValue);
        if (skins.sizes.Any(painted => painted.Size >= size))
            yield break;
        var painting = Task.Run(() => (Skin: Paint(material.Skin, size), Glow: Paint(material.GlowSkin, size)));
        while (!painting.IsCompleted)
            yield return null;
        skins.Keep(size, painting.Result.Skin, painting.Result.Glow);
    }

    static int SizeFor(Material material, int pixels)
    {
        var size = Smallest;
        while (size < pixels && size < material.SkinSize)
            size *= 2;
        return Math.Min(size, material.SkinSize);
    }

    Painted Keep(int size, SKSurface? skin, SKSurface? glow)
    {
        var painted = new Painted(size, Upload(skin), Upload(glow));
        sizes.Add(painted);
        return painted;
    }

    static SKSurface? Paint(SkinPainter? paint, int size) => paint is null ? null : GlTexture.ToSurface(paint, size);

    uint Upload(SKSurface? surface)
    {
        using (surface)
            return surface is null ? 0 : GlTexture.Make(surface, material.Repeats);
    }
}
