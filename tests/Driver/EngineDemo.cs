/*
 * Registers a scene by name whose builder fills one screen layer with widgets, models and tweens.
 * The root object carries both the sound source and the Counter, and the button's press goes to
 * the Counter, which writes its label and plays through that source. The slider drives the bar
 * through its own handler. Nothing here runs until the scene is loaded after Register.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Game.Art;

namespace Ostrelle.Driver;

/// <summary>The engine's own page: every kind of widget, models in a scrolled list, tweens and a sound, to play and to look at.</summary>
static class EngineDemo
{
    public const string Scene = "EngineDemo";

    /// <summary>
    /// Must sit on an object that also has an AudioSource, and needs Text set before the first
    /// press, since Count uses both without a check.
    /// </summary>
    sealed class Counter : Component
    {
        public Label Text = null!;
        int presses;

        public void Count(SceneObject pressed)
        {
            Text.Text = $"[FF7658]{++presses}[-] presses\nlast: {pressed.Name}";
            Object.Get<AudioSource>()!.PlayOnce(AudioClips.Get("GetCoins"));
        }
    }

    public static void Register() => Scenes.Register(Scene, Build);

    static void Build()
    {
        var root = MainScene.Layer(null, Scene, MainScene.ScreenLayer);
        root.Sprite("Water", "water", default, Screen.Width, Screen.Height);
        root.Add<AudioSource>();
        var counter = root.Add<Counter>();
        counter.Text = root.Label("Count", "No presses yet", (-160, 420), TextStyles.HeadOver, 280, 90);
        BuildControls(root.Group("Controls", (-160, 0)), counter);
        BuildModels(root);
        BuildTweens(root);
    }

    static void BuildControls(SceneObject group, Counter counter)
    {
        group.Button("Demo_btn", "Press me", (0, 320), ButtonSkins.Coral, 240, icon: "icon/rod").Pressed = counter.Count;
        group.Button("Disabled_btn", "Not now", (0, 240), ButtonSkins.Green, 240).IsDisabled = true;
        var bar = group.Bar("Demo_bar", (0, 110), 260, 24);
        var slider = group.Slider("Demo_slider", (0, 170), 240);
        // Connected before the value is set below, so that a change raised by that assignment
        // already finds the bar.
        slider.Changed = moved => bar.Value = moved.Value;
        slider.Value = 0.4f;
        group.Switch("Demo_switch", (-60, 50)).Value = true;
        group.Field("Demo_field", "Your name", (0, -10), 260);
        group.Label("Languages", "낚시 · 釣り · 钓鱼 · Рыбалка · Pêche · Angeln", (0, -70), TextStyles.BodyOver, 280, 60);
        var grid = group.Group("Demo_grid", (0, -150)).Add<Grid>();
        (grid.CellWidth, grid.CellHeight, grid.LineCount, grid.IsCentered) = (62, 62, 4, true);
        foreach (var icon in (string[])["icon/coin", "icon/bucks", "icon/energy", "icon/gotcha", "icon/heart", "icon/star", "icon/lock", "icon/gift"])
            grid.Object.Icon(icon, icon, default, 50);
    }

    /// <summary>Fish that scroll with their list and are cut with it.</summary>
    static void BuildModels(SceneObject root)
    {
        var list = root.Scroll("Demo_list", (165, 40), 270, 700);
        for (var i = 0; i < 8; i++)
        {
            // Rows are 160 high and start 170 apart, which leaves a gap of 10; the last one, i =
            // 7, lies at -1190, far beyond the list's height of 700, so there is something to
            // scroll.
            var row = list.Object.Card($"Row_{i}", (0, -170 * i), 260, 160);
            var fish = row.Object.Group("Fish").Add<ModelView>();
            fish.SetSize(230, 140);
            // Takes every fifth number, padded to three digits: i = 0 gives FS_001, i = 1 gives
            // FS_006 and i = 7 gives FS_036. A model of that name has to exist for each.
            fish.Model = $"FS_{i * 5 + 1:D3}";
            // True for i = 3 and i = 7, so both ways of drawing appear in one list.
            fish.Silhouette = i % 4 == 3;
        }
        list.ResetPosition();
    }

    static void BuildTweens(SceneObject root)
    {
        var buoy = root.Icon("Demo_float", "float", (-260, -380), 50).Object;
        // Goes to the mirrored place at the right and back again; the ease slows it at both ends,
        // where it changes direction.
        Tweens.Move(buoy, new System.Numerics.Vector2(260, -380), new(2, Ease: Eases.QuadInOut, Loop: TweenLoop.PingPong));
        // This one starts over instead of going back, and the linear ease keeps its speed even
        // where one loop meets the next.
        Tweens.Turn(buoy, new(0, 0, 1), new(2, Ease: Eases.Linear, Loop: TweenLoop.Loop));
    }
}
