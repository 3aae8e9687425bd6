using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>Makes textures from picture files that came from outside, and trusts none of them.</summary>
public static unsafe class PictureLoader
{
    const int MostBytes = 8 << 20;
    const int MostPixels = 4096 * 4096;
    const int LargestSide = 1024;

    /// <summary>A PNG or JPEG as a texture, made smaller if need be. None when the data is broken, something else or too large. Needs a window.</summary>
    public static Texture? Load(byte[] file)
    {
        using var picture = Decode(file);
        return picture is null ? null
            : new(GlTexture.Make(picture.Width, picture.Height, Gl.Rgba8, Gl.Rgba, Gl.UnsignedByte, (void*)picture.GetPixels(), mips: false), picture.Width, picture.Height);
    }

    public static bool IsPicture(byte[] file)
    {
        using var picture = Decode(file);
        return picture is not null;
    }

    public static void Free(Texture texture) => Afterimage.FreeWhenUnseen(texture.Id);

    internal static SKBitmap? Decode(byte[] file)
    {
        if (file.Length is 0 or > MostBytes)
            return null;
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec?.EncodedFormat is not (SKEncodedImageFormat.Png or SKEncodedImageFormat.Jpeg) || (long)codec.Info.Width * codec.Info.Height > MostPixels)
            return null;
        var picture = new SKBitmap(new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        if (codec.GetPixels(picture.Info, picture.GetPixels()) != SKCodecResult.Success)
        {
            picture.Dispose();
            return null;
        }
        return Shrink(picture);
    }

    static SKBitmap Shrink(SKBitmap picture)
    {
        var scale = LargestSide / (float)Math.Max(picture.Width, picture.Height);
        if (scale >= 1)
            return picture;
        var size = new SKSizeI(Math.Max(1, (int)(picture.Width * scale)), Math.Max(1, (int)(picture.Height * scale)));
        using (picture)
            return picture.Resize(size, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }
}
