/*
 * Holds the movements of the fight's banners as shared, unchanging timelines. A cue names a part
 * of the stage, then its start, its length and the values it runs between, so a fade at 0.76 that
 * lasts 0.5 is over at 1.26. Timelines built with End switch their stage off through
 * TweenAniEvent, Boss reports to BattleUI instead, and the rest have no closing call.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>How the banners of the fight move.</summary>
static class TextBanners
{
    /// <summary>A bonus of this cast. It stays, unseen, until the rod is ready again.</summary>
    public static readonly Timeline Bonus = new(
        Cue.Fade("Bonus", 0, 0.4f, 0, 1, Eases.QuadOut),
        Cue.Fade("Bonus", 1, 0.5f, 1, 0, Eases.QuadIn),
        Cue.MoveY("Bonus", 0, 0.6f, -300, 0, Eases.BackOut),
        Cue.Sound(0, "BonusZone"));

    /// <summary>Three echoes of one cry.</summary>
    public static readonly Timeline FishOn = new(
        Cue.Fade("Cry_0", 0.3f, 0.36f, 1, 0, Eases.QuadIn),
        Cue.Fade("Cry_1", 0.51f, 0.31f, 0.5f, 0, Eases.QuadIn),
        Cue.Fade("Cry_2", 0.75f, 0.25f, 0.3f, 0, Eases.QuadIn),
        Cue.Scale("Cry_0", 0, 0.66f, 0, 2.2f, Eases.QuadOut),
        Cue.Scale("Cry_1", 0, 0.83f, 0, 2.2f, Eases.QuadOut),
        Cue.Scale("Cry_2", 0, 1, 0, 2.2f, Eases.QuadOut),
        Cue.Sound(0, "FishOn"));

    /// <summary>
    /// Sign and text come in at different speeds but finish together at 1.26: the text's drift
    /// starts at 0.18 and lasts 1.08.
    /// </summary>
    public static readonly Timeline LineSnapped = new(
        Cue.Fade("Sign", 0, 0.13f, 0, 1, Eases.Linear),
        Cue.Fade("Sign", 0.76f, 0.5f, 1, 0, Eases.Linear),
        Cue.Fade("Text", 0, 0.18f, 0, 1, Eases.Linear),
        Cue.Fade("Text", 0.76f, 0.5f, 1, 0, Eases.Linear),
        Cue.MoveY("Sign", 0, 1.26f, 120, 0, Eases.Linear),
        Cue.Scale("Sign", 0, 0.13f, 0, 1, Eases.Linear),
        Cue.MoveY("Text", 0.18f, 1.08f, 17, 0, Eases.Linear),
        Cue.Scale("Text", 0, 0.18f, 0, 1, Eases.Linear),
        Cue.Sound(0, "LineSnapped"));

    /// <summary>Breathes until somebody casts. It isn't seen at once, as a window may open in the next moment.</summary>
    public static readonly Timeline SwipePrompt = new(
        Cue.Fade("Arrow", 0.15f, 0.15f, 0, 1),
        Cue.Fade("Hand", 0.15f, 0.15f, 0, 1),
        Cue.Fade("Text", 0.15f, 0.15f, 0, 1),
        Cue.Stretch("Hand", 0, 0.24f, new Vector2(1.02f, 0.98f), new Vector2(0.98f, 1.02f), Eases.Linear) with { Loop = TweenLoop.PingPong },
        Cue.MoveY("Hand", 0, 0.7f, -40, 50, Eases.QuadInOut) with { Loop = TweenLoop.Loop });

    /// <summary>Passes through from left to right.</summary>
    public static readonly Timeline Ready = new(
        Cue.MoveX("Text", 0, 0.3f, -750, 0, Eases.BackInOut),
        Cue.MoveX("Text", 0.8f, 0.3f, null, 750, Eases.BackInOut));

    /// <summary>Draws the eye to the prompt.</summary>
    public static readonly Timeline SwipeShown = new(
        Cue.Fade("Light", 0, 0.2f, 0, 0.6f),
        Cue.Scale("Light", 0, 0.9f, 0.4f, 1, Eases.QuadOut),
        Cue.Fade("Light", 0.5f, 0.4f, 0.6f, 0),
        End(1));

    /// <summary>
    /// The rays spin without a length of their own, so End has to stop the show. It comes at 1.6,
    /// just when the text's fade from 1.3 is done; a longer fade needs a later End.
    /// </summary>
    public static readonly Timeline Success = new(
        Cue.Scale("Text", 0, 0.35f, 0.3f, 1, Eases.BackOut),
        Cue.Fade("Text", 0, 0.1f, 0, 1),
        Cue.Spin("Rays", 12),
        Cue.Fade("Text", 1.3f, 0.3f, 1, 0),
        End(1.6f));

    /// <summary>
    /// The burst starts at 0.25, shortly before the text has shrunk to its size at 0.3, and is gone
    /// by 0.9. The text fades until 1, where End follows.
    /// </summary>
    public static readonly Timeline Fever = new(
        Cue.Scale("Text", 0, 0.3f, 2.4f, 1, Eases.QuadIn),
        Cue.Fade("Text", 0, 0.15f, 0, 1),
        Cue.Scale("Burst", 0.25f, 0.5f, 0.2f, 1.2f, Eases.QuadOut),
        Cue.Fade("Burst", 0.25f, 0.05f, 0, 1),
        Cue.Fade("Burst", 0.5f, 0.4f, 1, 0),
        Cue.Fade("Text", 0.8f, 0.2f, 1, 0),
        End(1));

    /// <summary>
    /// The call at 1.5 meets the end of the fade, 1.2 + 0.3, and must move with it. BattleUI has to
    /// exist by then.
    /// </summary>
    public static readonly Timeline Boss = new(
        Cue.Fade("Warning", 0, 0.2f, 0, 1),
        Cue.Scale("Warning", 0, 0.3f, 1.4f, 1, Eases.BackOut),
        Cue.Fade("Warning", 1.2f, 0.3f, 1, 0),
        Cue.Sound(0, "FishPowerUp"),
        Cue.Call(1.5f, static _ => BattleUI.Instance!.FinishBossWarning()));

    /// <summary>
    /// The stage itself must carry a TweenAniEvent, or the call fails when its time comes.
    /// </summary>
    static Cue End(float at) => Cue.Call(at, static stage => stage.Get<TweenAniEvent>()!.ShowOff());
}
