using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>
/// The house's own film, where no bought ones are shown: a few calm seconds by the water. Skipped, it earns nothing.
/// </summary>
public sealed class AdvertWindow : Component
{
    const float Length = 6;
    Action<AdvertEnd> ended = null!;
    Sprite bar = null!;

    /// <summary>From now on films can be shown.</summary>
    public static void Install()
    {
        if (Platform.Adverts is HouseAdverts house)
            house.Window = Open;
    }

    static void Open(Action<AdvertEnd> ended) => Packaged.Copy("AdvertWindow")!.Get<AdvertWindow>()!.ended = ended;

    [Template("AdvertWindow")]
    static SceneObject Build()
    {
        var root = MainScene.Layer(null, "AdvertWindow", MainScene.LoadingLayer);
        var film = root.Add<AdvertWindow>();
        root.Sprite("Picture", "backdrop/title", default, Screen.Width, Screen.Height).TakesInput = true;
        root.Sprite("Wordmark", "wordmark", (0, 250)).Object.LocalScale = new(0.94f, 0.94f, 1);
        root.Sprite("Well", "bar", (0, -400), 528, 18);
        film.bar = root.Sprite("Liquid", "liquid/sea", (0, -400), 520, 12);
        var player = root.Add<ClipPlayer>().With(new("Film", Length, Film, (Length, static window => window.Get<AdvertWindow>()!.End(AdvertEnd.Completed))));
        player.UsesRealTime = true;
        root.RoundButton("Skip_btn", "sign/close", (278, 440), "cancel", 46).Pressed = film.OnSkip;
        return root;
    }

    static void Film(SceneObject window, float time) => window.Get<AdvertWindow>()!.bar.FillAmount = time / Length;

    void OnSkip(SceneObject go) => End(AdvertEnd.Skipped);

    void End(AdvertEnd end)
    {
        Objects.Destroy(Object);
        ended(end);
    }
}
