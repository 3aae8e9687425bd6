namespace Ostrelle.Engine;

/// <summary>One drawn frame: the 3D world, and the widgets over it.</summary>
public static class Frame
{
    /// <summary>Some pictures of models and fine sprites are still to come, a few in each frame.</summary>
    public static bool IsIncomplete(GameWindow window) => ModelPictures.AreMissing || window.Painter.HasStandIns;

    public static void Draw(GameWindow window)
    {
        window.BeginFrame();
        window.Painter.Prepare(UiTree.DrawNew);
        if (!WorldView.IsSeen)
        {
            WorldView.Rest();
            SpareMemory.CollectIfCalm();
        }
        else if (!UiTree.HidesWorld)
            WorldView.Draw();
        UiTree.Draw(window.Painter);
        window.EndFrame();
    }
}
