namespace Ostrelle.Game.Art;

public static partial class UiKit
{
    static void RegisterScenes()
    {
        Add("wordmark", WordmarkArt.Width, WordmarkArt.Height, WordmarkArt.Paint, 30);
    }
}
