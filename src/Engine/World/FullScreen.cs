namespace Ostrelle.Engine;

/// <summary>The one triangle that covers a whole target; fill.vert makes its corners.</summary>
static unsafe class FullScreen
{
    static uint array;

    public static void Draw()
    {
        if (array == 0)
            array = Gl.Make(Gl.GenVertexArrays);
        Gl.BindVertexArray(array);
        Gl.DrawArrays(Gl.Triangles, 0, 3);
    }
}
