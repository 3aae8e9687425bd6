/*
 * Holds the play area, the facts below it and the prize animation that the dice board and the
 * wheel share. A subclass names its TurnEvent through Turn and calls BuildPlay while it is built,
 * before it uses any of these widgets. After a turn it runs HandOver as a routine and then
 * refreshes its own display, which includes ShowCounts.
 */
using System.Collections;
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>What the windows of the dice board and of the wheel have in common.</summary>
public abstract class TurnEventPopup : EventPopup
{
    const int HowTo = 13;
    /// <summary>
    /// The jump takes 0.35 s of the 0.6 s, so the prize rests for about 0.25 s before ShowWon.
    /// </summary>
    const float JumpTime = 0.35f, PrizeTime = 0.6f;
    /// <summary>
    /// Height of the middle of the board or wheel; subclasses add it to positions they reckon from
    /// that middle.
    /// </summary>
    protected const float BodyY = 108;

    public Picture Texture_body { get; set; } = null!;
    public Label labGetCountValue { get; set; } = null!;
    public Label labTodayResetValue { get; set; } = null!;
    public Label labFinishValue { get; set; } = null!;
    public EventPrizes rewardInfoGrp { get; set; } = null!;

    /// <summary>Jumps off the board before it is handed over.</summary>
    public Sprite Won { get; set; } = null!;

    protected override EventBase Event => Turn;
    protected abstract TurnEvent Turn { get; }

    public override void Created() => pictures = [(Texture_body, Turn.event_body_img)];

    public override void Update()
    {
        base.Update();
        // Follows IsBusy, so the way out is disabled while a turn is requested or played and opens
        // again once the subclass clears the flag.
        eventWindow.Get<Panel>()!.WayOut!.IsDisabled = IsBusy;
        labTodayResetValue.Text = GlobalData.getReminTimeHHMMSS(Turn.resetTime);
    }

    public void OnClickHow(SceneObject button) => Popups.ShowGeneralPopup(PopupType.OK, Texts.GetRivalMarble(HowTo));
    public void OnClickReward(SceneObject button) => rewardInfoGrp.Show(Turn.finish_reward_list, Turn.finishCount);

    /// <summary>
    /// The list of finish prizes gets the key first; the window itself is asked only if Close
    /// returns false.
    /// </summary>
    public override bool CheckBackKey() => rewardInfoGrp.Close() || base.CheckBackKey();

    /// <param name="from">The place on the board that has won it.</param>
    protected IEnumerator HandOver(Vector2 from, (int Id, int Count) prize)
    {
        // Picture, place and scale are set before the sprite is activated, because the last prize
        // left it 70 higher and at 1.25 times its size.
        Won.Name = RewardIconMgr.NameOf(prize.Id);
        Won.Object.LocalPosition = new(from, 0);
        Won.Object.LocalScale = new(0.5f, 0.5f, 1);
        Won.Object.SetActive(true);
        Tweens.Move(Won.Object, from + new Vector2(0, 70), new(JumpTime, Ease: Eases.BackOut));
        Tweens.Scale(Won.Object, new(1.25f, 1.25f), new(JumpTime, Ease: Eases.BackOut));
        yield return Wait.Seconds(PrizeTime);
        Won.Object.SetActive(false);
        ShowWon(prize);
    }

    /// <summary>
    /// The caller words the finishes, as the board shows laps out of a total and the wheel a bare
    /// count.
    /// </summary>
    protected void ShowCounts(string finished)
    {
        labFinishValue.Text = finished;
        labGetCountValue.Text = $"{Turn.EarnedToday} / {Turn.MostADay}";
    }

    /// <summary>The board or wheel, what is known about it below, and the ways to the rules and the prizes.</summary>
    protected void BuildPlay(float size, Func<UI_SystemFont, string> finished, Func<UI_SystemFont, string> prizes)
    {
        Texture_body = eventWindow.Group("Texture_body", (0, BodyY)).Add<Picture>();
        Texture_body.SetSize(size, size);
        // Three wells of 176, set 186 apart, leave gaps of 10 between them.
        labFinishValue = Fact("Finish", -186, finished);
        labGetCountValue = Fact("GetCount", 0, static texts => texts.GetRivalMarble(3));
        labTodayResetValue = Fact("Reset", 186, static texts => texts.GetRivalMarble(2));
        eventWindow.RoundButton("2_how_btn", "sign/question", (-236, -290), "sun", 62).Pressed = OnClickHow;
        eventWindow.RoundButton("2_reward_btn", "icon/gift", (236, -290), "grape", 62).Pressed = OnClickReward;
        BuildTime(-364);
        eventWindow.Label("labToMailTxt", "", (0, -400), TextStyles.Caption, 540).Says(static texts => texts.GetRivalMarble(4));
        Won = eventWindow.Icon("Won", "icon/gift", default, 70);
        Won.Depth = 1;
        // Stays hidden until HandOver needs it.
        Won.Object.SetActive(false);
        rewardInfoGrp = EventPrizes.Build(Object, prizes);
    }

    /// <summary>
    /// Builds a well with a fixed caption and returns the empty value label below it, which the
    /// caller keeps to fill in later.
    /// </summary>
    Label Fact(string name, float x, Func<UI_SystemFont, string> caption)
    {
        var well = eventWindow.Sprite(name, "inset", (x, -206), 176, 70).Object;
        well.Label("Caption", "", (0, 16), TextStyles.Caption with { Size = 15 }, 160).Says(caption);
        return well.Label("Value", "", (0, -12), TextStyles.Value, 160);
    }
}
