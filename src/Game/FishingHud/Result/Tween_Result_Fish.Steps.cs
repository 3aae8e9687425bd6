/*
 * Holds the timetable that the other half of the class plays on the result panel. Opening, the
 * badges and Record keep fixed times, while Ending and the buttons come 1.4 seconds earlier when
 * there is no record. Two cues call back into the hub: the last line of Opening fills in the
 * player's place, and the end of Buttons helps to unlock the input. Sold or Freed plays when the
 * player has decided.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

// The presentation in seconds from its beginning. The pieces are those of the result's layout.
public sealed partial class Tween_Result_Fish
{
    const float Beside = 600, FarBeside = 920;

    /// <summary>
    /// The four lines start 0.066 seconds apart. The callback hangs on Rank because it is the last
    /// to arrive, at 1.331 + 0.333 = 1.664.
    /// </summary>
    static readonly Timeline Opening = new(
        Cue.Spin("Rays", 10),
        Cue.Scale("Fish", 0.5f, 0.3f, 0, 1, Eases.BackOut),
        Cue.Fade("Grade", 0.533f, 0.133f, 0, 1),
        Cue.Scale("Grade", 0.533f, 0.133f, 2.68f, 1, Eases.Linear),
        Cue.Fade("Rays", 0.566f, 0.1f, 0, 1),
        Cue.Scale("Rays", 0.566f, 0.1f, 0, 2.82f, Eases.Linear),
        Cue.Sound(0.633f, "ResultOpen"),
        Cue.Scale("Rays", 0.666f, 0.23f, null, 1, Eases.Linear),
        Cue.Fade("Twinkles", 0.666f, 0.4f, 0, 1),
        Cue.Fade("Confetti", 0.666f, 0.2f, 0, 1),
        Cue.MoveY("Confetti", 0.666f, 1.8f, 460, 255),
        Cue.Fade("10_Share_Btn", 0.8f, 0.2f, 0, 1),
        Cue.Fade("AllSellBtn", 0.8f, 0.2f, 0, 1),
        Cue.MoveY("Paper", 0.8f, 0.4f, -880, -222, Eases.CubicOut),
        Cue.MoveX("Name", 1.133f, 0.333f, Beside, 0, Eases.ExpoOut),
        Cue.MoveX("Measures", 1.199f, 0.333f, Beside, 0, Eases.ExpoOut),
        Cue.MoveX("Earnings", 1.265f, 0.333f, Beside, 0, Eases.ExpoOut),
        Cue.MoveX("Rank", 1.331f, 0.333f, Beside, 0, Eases.ExpoOut) with { Then = static _ => Hub.BattleResultTournament() });

    /// <summary>The stamps, in the order of the fight's badges.</summary>
    static readonly Timeline[] Badges =
    [
        .. new[] { 1.8f, 1.933f, 2.066f, 2.199f, 2.199f, 2.199f, 2.199f }.Select((at, i) => new Timeline(
            Cue.Fade($"Badge_{i}", at, 0.166f, 0, 1),
            Cue.Scale($"Badge_{i}", at, 0.433f, 2.35f, 1, Eases.BackOut))),
    ];

    /// <summary>
    /// Kept apart from the stamps so that it sounds once, however many badges are pinned.
    /// </summary>
    static readonly Timeline BadgeSound = new(Cue.Sound(1.733f, "ResultBadge"));

    /// <summary>
    /// It is over at about 3.07 seconds, before Ending begins at 3.5. Without a record Ending
    /// begins at 2.1 instead.
    /// </summary>
    static readonly Timeline Record = new(
        Cue.Spin("MarkRays", 15),
        Cue.Fade("Mark", 2.666f, 0.23f, 0, 1),
        Cue.Scale("Mark", 2.666f, 0.23f, 3.26f, 1, Eases.BackOut),
        Cue.Sound(2.7f, "ResultRecord"),
        Cue.Fade("Flash", 2.8f, 0.23f, 1, 0),
        Cue.Scale("Flash", 2.8f, 0.23f, 0, 8, Eases.Linear),
        Cue.Fade("MarkRays", 2.8f, 0.166f, 0, 1),
        Cue.Fade("Prize", 2.866f, 0.2f, 0, 1),
        Cue.MoveY("Prize", 2.866f, 0.2f, 50, 200, Eases.BackOut),
        Cue.Scale("MarkRays", 2.933f, 0.133f, 1.8f, 1, Eases.Linear));

    static readonly Timeline Ending = new(
        Cue.MoveX("Records", 3.5f, 0.733f, FarBeside, 0, Eases.ExpoInOut),
        Cue.Sound(3.8f, "ResultEnd"));

    /// <summary>
    /// The earliest moment, 3.9 or 2.5 seconds without a record. MoveBtn also waits for SetBtnMove,
    /// so the buttons can come later.
    /// </summary>
    const float ButtonsAt = 3.9f;

    /// <summary>
    /// These times count from the moment the buttons are released, not from the beginning of the
    /// presentation.
    /// </summary>
    static readonly Timeline Buttons = new(
        Cue.MoveY("Foot", 0, 0.333f, Away, 0, Eases.BackOut),
        Cue.MoveY("Btn_grp", 0, 0.333f, Away, 0, Eases.BackOut) with { Then = static _ => Hub.EndResultButtonMove() });

    const float Away = -280;

    /// <summary>What becomes of the fish: it gets less with every coin that leaves it, or swims off.</summary>
    static readonly Timeline Sold = new(
        Cue.MoveY("Btn_grp", 0, 0.25f, null, Away, Eases.QuadIn),
        Cue.Scale("Fish", 0.3f, 1.15f, null, 0, Eases.CubicIn));

    /// <summary>
    /// It is done after 1.1 seconds and Sold after 1.45, both within the EndTime of 1.5 that the
    /// result still stays.
    /// </summary>
    static readonly Timeline Freed = new(
        Cue.MoveY("Btn_grp", 0, 0.25f, null, Away, Eases.QuadIn),
        Cue.MoveX("Fish", 0.1f, 1, 0, -640, Eases.QuadIn));

    /// <summary>
    /// What is reset whenever the panel is shown or hidden. It must stay below the timelines it
    /// lists, since static fields are set in the order of the text. Freed is needed to bring the
    /// fish back to X 0; the pieces of Sold are covered by Opening and Buttons.
    /// </summary>
    static readonly Timeline[] All = [Opening, .. Badges, Record, Ending, Buttons, Freed];
}
