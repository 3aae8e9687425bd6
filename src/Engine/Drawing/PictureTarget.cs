using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>What a hidden window draws into: a texture of any size, since no screen limits it.</summary>
sealed unsafe class PictureTarget : IDisposable
{
    readonly uint color;

    public PictureTarget(int width, int height)
    {
        (Width, Height) = (width, height);
        Framebuffer = Rlgl.LoadFramebuffer();
        color = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        var depth = Rlgl.LoadTextureDepth(width, height, true);
        Rlgl.FramebufferAttach(Framebuffer, color, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.FramebufferAttach(Framebuffer, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
    }

    public uint Framebuffer { get; }
    public int Width { get; }
    public int Height { get; }

    public void Dispose()
    {
        Rlgl.UnloadTexture(color);
        Rlgl.UnloadFramebuffer(Framebuffer); // takes its depth buffer along
    }
}
