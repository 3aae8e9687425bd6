namespace Ostrelle.Engine;

/// <summary>Sets the graphics card up for the world, and leaves it behind as the 2D painter expects it.</summary>
readonly unsafe ref struct GlState
{
    readonly GlScreen screen = new();
    readonly bool clipped;

    public GlState()
    {
        clipped = Gl.IsEnabled(Gl.ScissorTest) != 0;
        Gl.Disable(Gl.ScissorTest);
        Gl.Disable(Gl.CullFace);
        Gl.Enable(Gl.DepthTest);
        Gl.Enable(Gl.Blend);
        Gl.DepthMask(1);
        Gl.BlendFuncSeparate(Gl.One, Gl.OneMinusSourceAlpha, Gl.One, Gl.OneMinusSourceAlpha);
    }

    public void Dispose()
    {
        screen.Bind();
        if (clipped)
            Gl.Enable(Gl.ScissorTest);
        Gl.Disable(Gl.DepthTest);
        Gl.Enable(Gl.CullFace);
        Gl.BlendFuncSeparate(Gl.SourceAlpha, Gl.OneMinusSourceAlpha, Gl.SourceAlpha, Gl.OneMinusSourceAlpha);
        Gl.BindVertexArray(0);
        Gl.UseProgram(0);
        GlTexture.Bind(0, 0);
    }
}
