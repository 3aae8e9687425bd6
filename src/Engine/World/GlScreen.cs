namespace Ostrelle.Engine;

/// <summary>The target and its part that were bound when the world began to draw: where the finished picture goes.</summary>
readonly unsafe struct GlScreen
{
    readonly int target;

    public GlScreen()
    {
        int bound;
        Gl.GetInteger(Gl.FramebufferBinding, &bound);
        target = bound;
        var view = stackalloc int[4];
        Gl.GetInteger(Gl.ViewportBox, view);
        (Left, Bottom, Width, Height) = (view[0], view[1], view[2], view[3]);
    }

    public int Left { get; }
    public int Bottom { get; }
    public int Width { get; }
    public int Height { get; }

    /// <summary>Only this part of it is drawn from here on.</summary>
    public void Clip(in PixelClip part) => Gl.Clip(Left + part.Left, Bottom + part.Bottom, part.Width, part.Height);

    public void Bind()
    {
        Gl.BindFramebuffer(Gl.Framebuffer, (uint)target);
        Gl.Viewport(Left, Bottom, Width, Height);
    }
}
