namespace Ostrelle.Engine;

/// <summary>Sets the graphics card up for the world. Afterwards drawing goes to where it went before.</summary>
readonly unsafe ref struct GlState
{
    readonly GlScreen screen = new();

    public GlState()
    {
        Gl.Disable(Gl.ScissorTest);
        Gl.Disable(Gl.CullFace);
        Gl.FrontFace(Gl.Clockwise); // the game's left-handed world is seen in a mirror
        Gl.Enable(Gl.DepthTest);
        Gl.Enable(Gl.Blend);
        Gl.DepthMask(1);
        Gl.BlendFuncSeparate(Gl.One, Gl.OneMinusSourceAlpha, Gl.One, Gl.OneMinusSourceAlpha);
    }

    public void Dispose() => screen.Bind();
}
