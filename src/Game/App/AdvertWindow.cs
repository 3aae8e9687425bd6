using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>
/// The house's own film, where no bought ones are shown: a few calm seconds with a fish worth knowing. Skipped, it earns nothing.
/// </summary>
public sealed class AdvertWindow : Component
{
    const float Length = 6;

    /// <summary>The stars, and the tip that tells about each.</summary>
    static readonly (int Fish, int Tip)[] Stars = [(39, 45), (79, 46), (4, 47), (63, 49), (45, 50), (3, 52), (24, 53), (15, 54), (31, 55), (7, 56)];

    Action<AdvertEnd> ended = null!;
    Sprite bar = null!;
    ModelView star = null!;
    Label starName = null!, fact = null!;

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
        root.Sprite("Picture", "burst/sea", default, Screen.Width, Screen.Height).TakesInput = true;
        root.Label("Caption", "", (0, 330), TextStyles.HeadOver with { Size = 26 }, 560, 90).Says(static texts => texts.GetStringByKey("Film"));
        film.star = root.Group("Star").Add<ModelView>();
        film.star.SetSize(460, 260);
        film.star.IsAlive = film.star.IsFine = true;
        film.starName = root.Label("StarName", "", (0, -96), TextStyles.HeadOver with { Size = 34 }, 560);
        root.Sprite("Card", "card", (0, -222), 540, 140);
        film.fact = root.Label("Fact", "", (0, -220), TextStyles.Body with { Size = 21 }, 480, 110);
        root.Sprite("Well", "bar", (0, -400), 528, 18);
        film.bar = root.Sprite("Liquid", "liquid/sea", (0, -400), 520, 12);
        var player = root.Add<ClipPlayer>().With(new("Film", Length, Film, (Length, static window => window.Get<AdvertWindow>()!.End(AdvertEnd.Completed))));
        player.UsesRealTime = true;
        root.RoundButton("Skip_btn", "sign/close", (278, 440), "cancel", 46).Pressed = film.OnSkip;
        return root;
    }

    public override void Start()
    {
        var (fish, tip) = Stars[Random.Shared.Next(Stars.Length)];
        StartRoutine(Show($"FS_{fish:000}"));
        (starName.Text, fact.Text) = (Texts.getFishName(fish), Texts.GetNormalTip(tip));
    }

    /// <summary>Its skin takes longer to paint than a frame may last.</summary>
    IEnumerator Show(string fish)
    {
        yield return Models.Prepare(fish);
        star.Model = fish;
    }

    /// <summary>The star swims through the picture and shows both its sides.</summary>
    static void Film(SceneObject window, float time)
    {
        var film = window.Get<AdvertWindow>()!;
        film.bar.FillAmount = time / Length;
        film.star.Object.LocalPosition = new(60 - 120 * time / Length, 90 + 10 * MathF.Sin(time * 1.7f), 0);
        film.star.Rotation = new(0, 30 * MathF.Sin(time * 1.1f), 0);
    }

    /// <summary>Nothing else takes keys while it runs.</summary>
    public override void Update()
    {
        if (Input.WasReleased(Key.Escape))
            End(AdvertEnd.Skipped);
    }

    void OnSkip(SceneObject go) => End(AdvertEnd.Skipped);

    void End(AdvertEnd end)
    {
        Objects.Destroy(Object);
        ended(end);
    }
}
