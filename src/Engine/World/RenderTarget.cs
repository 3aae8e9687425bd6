using System.Runtime.InteropServices;
using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>A picture to draw the world into, with smoothed edges if asked, and to use as a texture afterwards.</summary>
sealed unsafe class RenderTarget
{
    readonly uint drawn = Gl.Make(Gl.GenFramebuffers);
    readonly uint resolved;
    readonly uint depth;
    readonly int samples;

    public RenderTarget(int width, int height, int samples = 0, uint format = Gl.Rgba8, bool hasDepth = true, bool isForWindow = false)
    {
        var screen = new GlScreen();
        Width = width;
        Height = height;
        this.samples = samples;
        Texture = isForWindow
            ? GlTexture.Make(width, height, Gl.Rgba, Gl.Bgra, Gl.UnsignedByte, null, mips: false) // windows have blue first
            : GlTexture.Make(width, height, format, Gl.Rgba, Gl.UnsignedByte, null, mips: false);
        Gl.BindFramebuffer(Gl.Framebuffer, drawn);
        if (isForWindow)
            Gl.OrderRowsAsWindow();
        if (hasDepth)
        {
            depth = Gl.Make(Gl.GenRenderbuffers);
            Gl.BindRenderbuffer(Gl.Renderbuffer, depth);
            Gl.RenderbufferStorage(Gl.Renderbuffer, samples, Gl.DepthComponent24, width, height);
            Gl.FramebufferRenderbuffer(Gl.Framebuffer, Gl.DepthAttachment, Gl.Renderbuffer, depth);
        }
        if (samples == 0)
        {
            resolved = drawn;
        }
        else
        {
            Samples = Gl.Make(Gl.GenTextures);
            Gl.BindTexture(Gl.Texture2DMultisample, Samples);
            Gl.TexImage2DMultisample(Gl.Texture2DMultisample, samples, Gl.Rgba8, width, height, 1);
            Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.ColorAttachment, Gl.Texture2DMultisample, Samples, 0);
            resolved = Gl.Make(Gl.GenFramebuffers);
            Gl.BindFramebuffer(Gl.Framebuffer, resolved);
        }
        Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.ColorAttachment, Gl.Texture2D, Texture, 0);
        screen.Bind();
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>Shows what was drawn up to the last <see cref="Resolve"/>.</summary>
    public uint Texture { get; }

    /// <summary>All that was drawn, for a shader that smooths the edges itself.</summary>
    public uint Samples { get; }

    public void Begin()
    {
        Gl.BindFramebuffer(Gl.Framebuffer, drawn);
        Gl.Viewport(0, 0, Width, Height);
    }

    /// <summary>This is the part from the row <paramref name="bottom"/> upwards of a picture that is higher.</summary>
    public void BeginPart(int wholeHeight, int bottom)
    {
        Gl.BindFramebuffer(Gl.Framebuffer, drawn);
        Gl.Viewport(0, -bottom, Width, wholeHeight);
    }

    public void Clear(float red = 0, float green = 0, float blue = 0, float alpha = 0)
    {
        Gl.DepthMask(1);
        Gl.ClearColor(red, green, blue, alpha);
        Gl.Clear(Gl.ColorBit | Gl.DepthBit);
    }

    /// <summary>Brings the smoothed picture into the texture.</summary>
    public void Resolve()
    {
        if (samples == 0)
            return;
        Gl.BindFramebuffer(Gl.ReadFramebuffer, drawn);
        Gl.BindFramebuffer(Gl.DrawFramebuffer, resolved);
        Gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, Width, Height, Gl.ColorBit, Gl.Nearest);
        Gl.BindFramebuffer(Gl.Framebuffer, drawn);
    }

    /// <summary>Brings the smoothed picture into a part of a larger one, from that row upwards.</summary>
    public void ResolveInto(RenderTarget larger, int bottom)
    {
        Gl.BindFramebuffer(Gl.ReadFramebuffer, drawn);
        Gl.BindFramebuffer(Gl.DrawFramebuffer, larger.resolved);
        Gl.BlitFramebuffer(0, 0, Width, Height, 0, bottom, Width, bottom + Height, Gl.ColorBit, Gl.Nearest);
    }

    /// <summary>Brings the picture into a window of its size, and draws there from now on.</summary>
    public void ShowInWindow()
    {
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        Gl.BindFramebuffer(Gl.ReadFramebuffer, resolved);
        Gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, Width, Height, Gl.ColorBit, Gl.Nearest);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
    }

    /// <summary>The pixels, lowest row first.</summary>
    public byte[] Read()
    {
        var pixels = new byte[Width * Height * 4];
        Gl.BindFramebuffer(Gl.Framebuffer, resolved);
        fixed (void* start = pixels)
            Gl.ReadPixels(0, 0, Width, Height, Gl.Rgba, Gl.UnsignedByte, start);
        return pixels;
    }

    /// <summary>The picture for other uses than drawing.</summary>
    public SKBitmap ToBitmap()
    {
        var pixels = Read();
        var picture = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        for (var row = 0; row < Height; row++)
            Marshal.Copy(pixels, (Height - 1 - row) * Width * 4, picture.GetPixels() + row * picture.RowBytes, Width * 4);
        return picture;
    }

    /// <summary>
    /// Drivers that draw with the processor work on several pictures at once, and each of their places holds on to what was
    /// drawn there last. Here small pictures take them all, or the memory of this one would stay.
    /// </summary>
    public void FreeAtOnce()
    {
        const int Places = 16;
        var screen = new GlScreen();
        RenderTarget[] small = [new(16, 16, hasDepth: false), new(16, 16, hasDepth: false)];
        Begin();
        Clear(); // keeps the driver busy while the small ones queue up
        for (var i = 0; i < Places; i++)
        {
            small[i % 2].Begin();
            small[i % 2].Clear();
        }
        screen.Bind();
        foreach (var target in (RenderTarget[])[.. small, this])
            target.Free();
    }

    public void Free(bool keepTexture = false)
    {
        Gl.Free(Gl.DeleteFramebuffers, drawn);
        Gl.Free(Gl.DeleteRenderbuffers, depth);
        if (!keepTexture)
            Gl.Free(Gl.DeleteTextures, Texture);
        if (samples == 0)
            return;
        Gl.Free(Gl.DeleteFramebuffers, resolved);
        Gl.Free(Gl.DeleteTextures, Samples);
    }
}
