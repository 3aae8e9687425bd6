/*
 * Plays a roll on the dice board. A press asks the server, and a granted reply is stored in
 * MarbleEvent before Move walks the token from the old square to the new one and hands over the
 * prize. ShowRest ends each path, refused or played, by drawing the event's state and clearing
 * IsBusy, which keeps a second roll out until then.
 */
using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The dice board: a roll, and the player's picture walks on.</summary>
public sealed partial class MarbleEventPopup : TurnEventPopup
{
    const float RollTime = 0.8f, StepTime = 0.35f;

    public SceneObject goMyPosition { get; set; } = null!;

    /// <summary>Steps that are left on the way.</summary>
    public Label labNumbe { get; set; } = null!;
    public Sprite sprAniDice { get; set; } = null!;
    public Button goRollBtn { get; set; } = null!;
    public SceneObject goCompleted { get; set; } = null!;
    public AudioSource audio_dice { get; set; } = null!;

    protected override TurnEvent Turn => Marble;
    static MarbleEvent Marble => Events.mMarbleEvent;
    /// <summary>
    /// One finish prize for each lap, so the list's length is also the number of laps to play.
    /// </summary>
    static int Laps => Marble.finish_reward_list.Count;

    public void OnClickRoll(SceneObject button)
    {
        if (IsBusy)
            return;
        // Set before the request goes out, so that a second press finds it while the reply is on
        // its way.
        IsBusy = true;
        Events.SendRollDice(OnReceiveRollDice, ShowRest);
    }

    protected override void Show() => ShowRest();
    protected override void ShowEnd() => goRollBtn.IsDisabled = true;

    void OnReceiveRollDice(Reply reply)
    {
        if (!IsGranted(reply))
        {
            ShowRest();
            return;
        }
        var roll = reply.Read<Result_3019>().data;
        // Taken before myStep is overwritten below; Move needs the old square to walk from.
        var from = Marble.myStep;
        // Must come before Move, since FinishPrize looks up the entry for the new finishCount.
        Marble.Play(roll.myDiceCount, roll.myFinish);
        Marble.myStep = roll.myStep;
        StartRoutine(Move(from, roll.step));
    }

    IEnumerator Move(int square, int steps)
    {
        (audio_dice.Volume, goRollBtn.IsDisabled) = (SettingData.Instance.soundVolume, true);
        ShowDice();
        audio_dice.Play();
        Tweens.Turn(sprAniDice.Object, new(0, 0, 2), new(RollTime, Ease: Eases.QuadOut));
        for (var face = 0; face < 8; face++)
        {
            // Eight faces in 0.8 s, 0.1 s each: 1 to 6, then 1 and 2. The real result follows
            // after the loop.
            ShowFace(face % 6 + 1);
            yield return Wait.Seconds(RollTime / 8);
        }
        ShowFace(steps);
        yield return Wait.Seconds(StepTime);

        // the start ends every move across it
        for (var left = steps; left > 0 && (left == steps || square != 0); left--)
        {
            // On a board of 20 squares, a 4 from square 18 goes to 19 and 0 and stops there with
            // two steps unused. The first step is exempt from that test, or a token on the start
            // could not leave it.
            square = (square + 1) % EventArt.MarbleSquares.Length;
            labNumbe.Text = $"{left}";
            Tweens.Move(goMyPosition, Place(square), new(StepTime * 0.8f, Ease: Eases.QuadOut));
            SoundManager.Instance?.PlaySndOne(SoundManager.eSoundIndex.PressButton, 1);
            yield return Wait.Seconds(StepTime);
        }
        yield return HandOver(Place(square), square == 0 ? Marble.FinishPrize : Marble.PrizeAt(square));
        ShowRest();
    }

    /// <summary>What the server knows, whatever was on its way.</summary>
    void ShowRest()
    {
        IsBusy = false;
        labNumbe.Text = "";
        var place = Place(Marble.myStep);
        goMyPosition.LocalPosition = new(place.X, place.Y, 0);
        var isDone = Marble.finishCount >= Laps;
        // The lap being played, capped at the last: of 3 laps, none finished gives 1 / 3, and all
        // finished gives 3 / 3 instead of 4 / 3.
        ShowCounts($"{Math.Min(Marble.finishCount + 1, Laps)} / {Laps}");
        goCompleted.SetActive(isDone);
        goRollBtn.Object.SetActive(!isDone);
        goRollBtn.IsDisabled = Marble.Turns <= 0;
        ShowDice();
    }

    void ShowDice() => goRollBtn.Caption().Text = $"{Texts.GetRivalMarble(1)} × {Marble.Turns}";

    void ShowFace(int face) => sprAniDice.Name = $"icon/dice_{face}";

    static System.Numerics.Vector2 Place(int square) =>
        new(EventArt.MarbleSquares[square].X * Scale, BodyY + EventArt.MarbleSquares[square].Y * Scale + TokenRise);
}
