using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>What several parts of the fight screen are built from.</summary>
static class HudPieces
{
    /// <summary>A hidden group that plays the timeline whenever it is shown.</summary>
    public static SceneObject Presented(this SceneObject parent, string name, (float X, float Y) at, Timeline steps, float hideAfter = 0)
    {
        var stage = parent.Group(name, at);
        var presentation = stage.Add<Presentation>();
        (presentation.Steps, presentation.HideAfter) = (steps, hideAfter);
        stage.SetActive(false);
        return stage;
    }

    /// <summary>Fades to and fro for as long as it is shown.</summary>
    public static void Pulses(this SceneObject thing, float from, float to, float seconds)
    {
        var pulse = thing.Add<TweenAlpha>();
        (pulse.From, pulse.To, pulse.Duration, pulse.Loop) = (from, to, seconds, TweenLoop.PingPong);
    }

    /// <summary>A flash with rays, to be faded and scaled as one.</summary>
    public static SceneObject Light(this SceneObject parent, string name, float size)
    {
        var light = parent.Area(name, default, 0, 0).Object;
        light.Icon("Glow", "glow/sun", default, size);
        light.Icon("Rays", "rays", default, size);
        return light;
    }

    /// <summary>Something that lies on the fever's way around the reel; its parent stands in the reel's middle.</summary>
    public static Sprite Arc(this SceneObject parent, string name, string art) =>
        parent.Sprite(name, art, (0, GaugeArt.FeverDrop - GaugeArt.FeverHeight / 2), GaugeArt.FeverWidth, GaugeArt.FeverHeight);

    /// <summary>One line of the "Battle" texts that tells what to do.</summary>
    public static Label Hint(this SceneObject parent, string name, int text, float y) =>
        parent.Sprite(name, "hint", (0, y), 330, 38).Object.Label("Label", "", default, TextStyles.OnDark, 296).Says(texts => texts.GetBattle_Pause(text));

    /// <summary>A hand that shows how to swipe on the reel.</summary>
    public static void Swiping(this SceneObject hint, float x, bool isUp)
    {
        var arrow = hint.Sprite("Arrow", "swipe", (x, BattleUI.ReelY), 50, 92).Object;
        arrow.LocalAngles = new(0, 0, isUp ? 0 : 180);
        var hand = hint.Icon("Hand", "hand", (x + 26, BattleUI.ReelY), 84).Object.Add<TweenPosition>();
        var (from, to) = isUp ? (-50, 40) : (40, -50);
        (hand.From, hand.To) = (new(x + 26, BattleUI.ReelY + from, 0), new(x + 26, BattleUI.ReelY + to, 0));
        (hand.Duration, hand.Loop, hand.Ease, hand.ReplaysWhenShown) = (0.7f, TweenLoop.Loop, Eases.QuadInOut, true);
    }
}
