using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>What the windows of the dice board and of the wheel have in common.</summary>
public abstract class TurnEventPopup : EventPopup
{
    const int HowTo = 13;
    protected const float BodyY = 108;

    public Picture Texture_body { get; set; } = null!;
    public Label labGetCountValue { get; set; } = null!;
    public Label labTodayResetValue { get; set; } = null!;
    public Label labFinishValue { get; set; } = null!;
    public EventPrizes rewardInfoGrp { get; set; } = null!;

    protected override EventBase Event => Turn;
    protected abstract TurnEvent Turn { get; }

    public override void Created() => pictures = [(Texture_body, Turn.event_body_img)];

    public override void Update()
    {
        base.Update();
        labTodayResetValue.Text = GlobalData.getReminTimeHHMMSS(Turn.resetTime);
    }

    public void OnClickHow(SceneObject button) => Hub.popup_control.ShowGeneralPopup(PopupType.OK, Texts.GetRivalMarble(HowTo));
    public void OnClickReward(SceneObject button) => rewardInfoGrp.Show(Turn.finish_reward_list, Turn.finishCount);

    public override bool CheckBackKey() => rewardInfoGrp.Close() || base.CheckBackKey();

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
        labFinishValue = Fact("Finish", -186, finished);
        labGetCountValue = Fact("GetCount", 0, static texts => texts.GetRivalMarble(3));
        labTodayResetValue = Fact("Reset", 186, static texts => texts.GetRivalMarble(2));
        eventWindow.RoundButton("2_how_btn", "sign/question", (-236, -290), "sun", 62).Pressed = OnClickHow;
        eventWindow.RoundButton("2_reward_btn", "icon/gift", (236, -290), "grape", 62).Pressed = OnClickReward;
        BuildTime(-364);
        eventWindow.Label("labToMailTxt", "", (0, -400), TextStyles.Caption, 540).Says(static texts => texts.GetRivalMarble(4));
        rewardInfoGrp = EventPrizes.Build(Object, prizes);
    }

    Label Fact(string name, float x, Func<UI_SystemFont, string> caption)
    {
        var well = eventWindow.Sprite(name, "inset", (x, -206), 176, 70).Object;
        well.Label("Caption", "", (0, 16), TextStyles.Caption with { Size = 15 }, 160).Says(caption);
        return well.Label("Value", "", (0, -12), TextStyles.Value, 160);
    }
}
