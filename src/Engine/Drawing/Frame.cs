namespace Ostrelle.Engine;

/// <summary>One drawn frame: the 3D world, and the widgets over it.</summary>
public static class Frame
{
    /// <summary>Draws what the world's cameras see; empty as long as nothing has a third dimension.</summary>
    public static Action<GameWindow>? World { get; set; }

    public static void Draw(GameWindow window)
    {
        window.BeginFrame();
        if (World is not null)
        {
            World(window);
            window.BindFrame();
        }
        UiTree.Draw(window.Painter);
        window.EndFrame();
    }
}
