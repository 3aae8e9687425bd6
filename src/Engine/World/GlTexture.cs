using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>Makes textures for the world: painted skins, plain values, and targets to draw into.</summary>
static unsafe class GlTexture
{
    /// <summary>No shader reads from here, so making a texture never disturbs a draw that is being set up.</summary>
    const uint MakingUnit = 15;

    /// <summary>A square picture whose colours carry their alpha already (premultiplied), so that edges stay clean when it shrinks. Any thread may paint.</summary>
    public static SKSurface ToSurface(SkinPainter paint, int size)
    {
        var surface = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Clear(SKColors.Transparent);
        paint(surface.Canvas, size);
        return surface;
    }

    public static uint Paint(SkinPainter paint, int size, bool repeat)
    {
        using var painted = ToSurface(paint, size);
        return Make(painted, repeat);
    }

    public static uint Make(SKSurface painted, bool repeat)
    {
        using var pixels = painted.PeekPixels();
        return Make(pixels.Width, pixels.Height, Gl.Rgba8, Gl.Rgba, Gl.UnsignedByte, (void*)pixels.GetPixels(), mips: true, repeat);
    }

    /// <summary>A single colour, for what has no skin.</summary>
    public static uint Single(Color color) => Make(1, 1, Gl.Rgba8, Gl.Rgba, Gl.UnsignedByte, &color, mips: false);

    public static uint Make(int width, int height, uint kept, uint format, uint type, void* data, bool mips, bool repeat = false)
    {
        var id = Gl.Make(Gl.GenTextures);
        Bind(MakingUnit, id);
        Gl.TexImage2D(Gl.Texture2D, 0, (int)kept, width, height, 0, format, type, data);
        Gl.TexParameter(Gl.Texture2D, Gl.MagFilter, Gl.Linear);
        Gl.TexParameter(Gl.Texture2D, Gl.MinFilter, mips ? Gl.LinearMipLinear : Gl.Linear);
        Gl.TexParameter(Gl.Texture2D, Gl.WrapS, repeat ? Gl.Repeat : Gl.ClampToEdge);
        Gl.TexParameter(Gl.Texture2D, Gl.WrapT, repeat ? Gl.Repeat : Gl.ClampToEdge);
        if (mips)
            Gl.GenerateMipmap(Gl.Texture2D);
        return id;
    }

    public static void Bind(uint unit, uint id)
    {
        Gl.ActiveTexture(Gl.Texture0 + unit);
        Gl.BindTexture(Gl.Texture2D, id);
    }

    public static void Free(uint id) => Gl.Free(Gl.DeleteTextures, id);
}
