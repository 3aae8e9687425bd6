/*
 * Builds the rage indicator from three hidden stages, each playing its timeline when activated.
 * StartCrazy shows the gauge, and the last cue of its rise starts the countdown through
 * FinishScaleGauge. Then either CancelCrazy shows the block sign, or Update shows the rage sign
 * once time runs out. The callback of that sign's timeline sets the flag GetState reads, so the
 * outcome waits for the animation.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class CrazyIndicate
{
    static readonly Timeline Rising = new(
        Cue.MoveY("Gauge", 0, 0.2f, 40, 0, Eases.BackOut),
        Cue.Fade("Gauge", 0, 0.1f, 0, 1),
        Cue.Call(0.3f, static stage => Of(stage).FinishScaleGauge()));

    /// <summary>It stays as long as the fish is on guard.</summary>
    static readonly Timeline Raging = new(
        Cue.Scale("Sign", 0, 0.3f, 2.2f, 1, Eases.BackOut),
        Cue.Fade("Sign", 0, 0.1f, 0, 1),
        Cue.Call(0.6f, static stage => Of(stage).FinishScaleCrazy()));

    /// <summary>
    /// The fade runs from 0.4 to 0.6 s; FinishCancelDone follows it because it hides this very
    /// stage.
    /// </summary>
    static readonly Timeline Calming = new(
        Cue.Scale("Sign", 0, 0.25f, 0.3f, 1, Eases.BackOut),
        Cue.MoveY("Sign", 0.2f, 0.4f, 0, 30, Eases.QuadOut),
        Cue.Fade("Sign", 0.4f, 0.2f, 1, 0) with { Then = static stage => Of(stage).FinishCancelDone() });

    public static CrazyIndicate Build(SceneObject parent, (float X, float Y) at)
    {
        var rage = parent.Group("CrazyIndicate", at).Add<CrazyIndicate>();
        rage.goCrazyGauge = rage.Object.Presented("CrazyGauge", default, Rising);
        var gauge = rage.goCrazyGauge.Area("Gauge", default, 0, 0).Object;
        gauge.Sprite("Well", "bar", (20, 0), 310, 36);
        rage.sprGauge = gauge.Sprite("Time", "liquid/coral", (20, 0), 310, 36);
        rage.sprGauge.FillEnd = 18;
        gauge.Label("Text", "", (32, 0), TextStyles.BodyOver, 260).Says(static texts => texts.GetBattle_Pause(14));
        gauge.Icon("Icon", "icon/rage", (-146, 2), 74);

        rage.goCrazy = Sign("Crazy", Raging, "glow/coral", "icon/rage");
        rage.goCrazyBlock = Sign("CrazyBlock", Calming, "glow/leaf", "icon/blocked");
        return rage;

        SceneObject Sign(string name, Timeline steps, string light, string icon)
        {
            var stage = rage.Object.Presented(name, default, steps);
            // The timelines find their target by the name "Sign", so light and icon move and fade
            // together below it.
            var sign = stage.Area("Sign", default, 0, 0).Object;
            sign.Icon("Light", light, default, 190);
            sign.Icon("Icon", icon, default, 96);
            return stage;
        }
    }

    /// <summary>
    /// The timelines are static and shared, so a callback finds its indicator by climbing from the
    /// stage.
    /// </summary>
    static CrazyIndicate Of(SceneObject stage) => stage.GetInParents<CrazyIndicate>()!;
}
