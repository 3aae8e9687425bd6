/*
 * Builds the window's objects and fills the fields that the window's logic later writes to. Build
 * makes the frame and the tabs, then calls BuildStart, BuildCoolTime and BuildRanking, each with
 * the group it has to fill. Fixed captions are bound here through Says, while counts, times and
 * ranks are set after the server has answered. Presses of the close button, the tabs and the two
 * large buttons end in OnClickButton, which tells them apart by object name.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class TimeAttackPopup
{
    PageTabs Tabs = null!;
    SceneObject startPage = null!, rankingPage = null!, goInTime = null!, goCoolTime = null!;
    RankerInfo[] rankerInfo = [];
    Button goGoBtn = null!, goResetBtn = null!;
    Label labRemainTime = null!, labCoolTimeValue = null!, labMyRankingValue = null!, labEnterCount = null!, labEnergyCount = null!;
    Label labResetCount = null!, labMyRecord = null!, labEmptyRanking = null!;
    UIDraggablePanel2 mDraggablePanel = null!;
    ScrollView rewardList = null!;

    [Template("Assets/AB_Prefab/Popup2/TimeAttackPopup")]
    static SceneObject Build()
    {
        // The popup component doesn't exist yet at this point, so the close button looks it up
        // through Instance when pressed.
        var page = Ui.Page("TimeAttackPopup", static texts => texts.GetLocalString(26), "10_xBtn_popup",
            static button => Instance?.OnClickButton(button));
        var popup = page.Add<TimeAttackPopup>();
        // The order must match StartPage, CurrentPage, LastPage and PrizePage, since ShowPage uses
        // these numbers as the selected tab. The names must match the cases in OnClickButton.
        popup.Tabs = page.Tabs(popup.OnClickButton,
            ("11_btn_home", "icon/clock", static texts => texts.GetLocalString(26)),
            ("3_Current_Deactive", "icon/trophy", static texts => texts.GetTimeAttack(5)),
            ("3_Last_Deactive", "icon/medal_blue", static texts => texts.GetChamp(7)),
            ("11_btn_reward", "icon/gift", static texts => texts.GetTimeAttack(4)));
        popup.startPage = page.Group("Start");
        popup.BuildStart(popup.goInTime = popup.startPage.Group("goInTime"));
        popup.BuildCoolTime(popup.goCoolTime = popup.startPage.Group("goCoolTime"));
        popup.BuildRanking(popup.rankingPage = page.Group("rankingGrp"));
        popup.rewardList = page.Scroll("rewardInfoGrp", (0, -70), 604, 772);
        // Hidden until Load's answer tells whether goInTime or goCoolTime is to be seen.
        foreach (var part in (SceneObject[])[popup.goInTime, popup.goCoolTime, popup.rankingPage])
            part.SetActive(false);
        return page;
    }

    void BuildStart(SceneObject page)
    {
        var top = page.Sprite("Own", "inset", (0, 284), PersonCard.Width, 56).Object;
        top.Label("labMyRankingTxt", "", (-280, 0), TextStyles.Soft, 60, align: TextAlign.Left).Says(static texts => texts.GetYou());
        labMyRankingValue = top.Label("labMyRankingValue", "", (-214, 0), TextStyles.Value, 180, align: TextAlign.Left);
        labRemainTime = top.IconText("labRemainTime", "", (206, 0), TextStyles.Value with { Size = 20 }, "icon/clock", 34, 160).Label;
        // the first stands highest, in the middle
        rankerInfo = [RankerInfo.Build(page, 0, (0, 122)), RankerInfo.Build(page, 1, (-198, 102)), RankerInfo.Build(page, 2, (198, 102))];

        var rules = page.Sprite("Rules", "notice/sky", (0, -98), PersonCard.Width, 124).Object;
        rules.Icon("Icon", "icon/fish", (-250, 0), 58);
        rules.Label("labRule_0", "", (-208, 36), TextStyles.Body, 490, align: TextAlign.Left).Says(static texts => texts.GetTimeAttack(1));
        rules.Label("labRule_1", "", (-208, 0), TextStyles.Soft, 490, align: TextAlign.Left).Says(static texts => texts.GetTimeAttack(2));
        rules.Label("labRule_2", "", (-208, -36), TextStyles.Soft, 490, align: TextAlign.Left).Says(static texts => texts.GetTimeAttack(3));

        labEnterCount = page.Label("labEnterCount", "", (0, -204), TextStyles.Head with { Size = 24 }, 400);
        // Shares its spot with goResetBtn; SetResetBtn shows one of the two, depending on the
        // tries left.
        goGoBtn = page.Button("11_bt_go", "", (0, -282), ButtonSkins.Coral, 340, 92, "icon/rod").Says(static texts => texts.GetLobby(8));
        goGoBtn.Pressed = OnClickButton;
        // A child of the button, so the energy price vanishes together with it. labResetCount
        // belongs to the page instead, so SetResetBtn has to clear its text.
        labEnergyCount = goGoBtn.Object.IconText("labEnergyCount", "", (0, -68), TextStyles.Value, "icon/energy", 34, 100).Label;
        goResetBtn = page.Button("11_bt_reset", "", (0, -282), ButtonSkins.Green, 260, 84, "icon/bucks");
        goResetBtn.Pressed = OnClickButton;
        labResetCount = page.Label("labResetCount", "", (0, -352), TextStyles.Soft, 400);
    }

    void BuildCoolTime(SceneObject page)
    {
        page.Icon("Icon", "icon/clock", (0, 60), 130);
        page.Label("labCoolTimeTxt", "", (0, -40), TextStyles.Soft with { Size = 22 }, 440).Says(static texts => texts.GetTimeAttack(7));
        // Gets the same text as labRemainTime, as both count down to endTime; ShowStart activates
        // only one of their groups.
        labCoolTimeValue = page.Label("labCoolTimeValue", "", (0, -90), TextStyles.Head with { Size = 40 }, 300);
    }

    void BuildRanking(SceneObject page)
    {
        labMyRecord = page.Sprite("Own", "inset", (0, 284), PersonCard.Width, 56).Object
            .Label("labMyRecord", "", (-280, 0), TextStyles.Body with { Size = 20 }, 560, align: TextAlign.Left);
        // Both ranking tabs use this one page; SetRankingTab refills it and shows this label only
        // when the list has no rows.
        labEmptyRanking = page.Label("labEmptyRanking", "", (0, 20), TextStyles.Soft with { Size = 20 }, 440, 90).Says(static texts => texts.GetTimeAttack(10));
        mDraggablePanel = PersonCard.List(page, "Ranking", -108, 700, TimeAttackRankItem.Build());
    }
}
