/*
 * Builds the league window: a page with three tabs over four sub-pages, for the ranking, the last
 * league's result, a change of league, and the rules with the prizes. Build adds the component
 * first, then stores each page in its field and passes it to the method that fills it. Texts that
 * never change are bound here with Says; other labels start empty and the lists get only their row
 * templates. Tabs and buttons report to OnClickButton.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class RivalPopup
{
    PageTabs Tabs = null!;
    SceneObject rankingPage = null!, resultPage = null!, stepPage = null!, descPage = null!, lastBattles = null!, resultPaper = null!, stepPaper = null!;
    UIDraggablePanel2 mDraggablePanel = null!, resultTable = null!, rewardTable = null!;
    RivalMyRecord myRecord = null!;
    Label labRemainTime = null!, stepText = null!, stepTitle = null!, stepRibbon = null!;
    Label labWinCount = null!, labDrawCount = null!, labLoseCount = null!;
    Sprite stepIcon = null!;
    IconText stepPrize = null!, labRewardCount = null!;
    Sprite sprTrophy = null!, lastLeagueIcon = null!;
    Label labResult = null!, labInMailbox = null!, labLeagueName = null!, labLastText = null!;
    Button goGetRP = null!;

    [Template("Assets/AB_Prefab/Popup2/RivalPopup")]
    static SceneObject Build()
    {
        var root = new SceneObject("RivalPopup");
        var popup = root.Add<RivalPopup>();
        // The static lambda can't capture popup, so the page's button finds the window through
        // Instance.
        var page = popup.popupRoot = Ui.Page("popupRoot", static texts => texts.GetRivalLeague(), "10_xBtn_popup",
            static button => Instance?.OnClickButton(button));
        // The component sits on the root and the page below it, so RivalManager can hide popupRoot
        // for a duel while the component's own object stays active.
        page.SetParent(root);
        popup.Tabs = page.Tabs(popup.OnClickButton,
            ("3_deActiveRival", "icon/duel", static texts => texts.GetRival(5)),
            ("3_deActiveWorld", "icon/globe", static texts => texts.GetRival(16)),
            ("10_Info_btn", "icon/gift", static texts => texts.GetPrizes()));
        popup.BuildRanking(popup.rankingPage = page.Group("goRivalLeague"));
        popup.BuildResult(popup.resultPage = page.Group("goRivalResult"));
        popup.BuildStep(popup.stepPage = page.Group("goLeagueChange"));
        popup.BuildDesc(popup.descPage = page.Group("goRivalDesc"));
        // The four pages share the same space, so a new one has to join this array or it would
        // show over the others from the start.
        foreach (var part in (SceneObject[])[popup.rankingPage, popup.resultPage, popup.stepPage, popup.descPage])
            part.SetActive(false);
        return root;
    }

    void BuildRanking(SceneObject page)
    {
        // The strip has two rows, at 15 and -15. RivalMyRecord fills the upper one and the time
        // left goes below, in the same columns at -216 and -38, so moving a column means changing
        // both classes.
        var own = page.Sprite("Own", "inset", (0, 276), PersonCard.Width, 72).Object;
        myRecord = RivalMyRecord.Build(own);
        own.Label("labRemainTimeTxt", "", (-216, -15), TextStyles.Caption with { Size = 16 }, 170, align: TextAlign.Left).Says(static texts => texts.GetRival(35));
        labRemainTime = own.Label("labRemainTime", "", (-38, -15), TextStyles.Good, 100, align: TextAlign.Left);
        // a shell for each fish landed in league duels since the last claim
        goGetRP = own.Button("10_GetRP_btn", "", (216, 0), ButtonSkins.Violet, 136, 54, "icon/gotcha");
        goGetRP.Pressed = OnClickButton;
        mDraggablePanel = PersonCard.List(page, "Ranking", -114, 688, RivalRankItem.Build());
    }

    /// <summary>How the player did, and the whole group below.</summary>
    void BuildResult(SceneObject page)
    {
        var own = page.Sprite("Own", "inset", (0, 270), PersonCard.Width, 92).Object;
        sprTrophy = own.Icon("sprTrophy", "champs_tro0", (-246, 0), 72);
        labResult = own.Label("labResult", "", (-194, 16), TextStyles.Head with { Size = 26 }, 300, align: TextAlign.Left);
        labLeagueName = own.Label("labLeagueName", "", (-194, -18), TextStyles.Soft, 248, align: TextAlign.Left);
        labRewardCount = own.IconText("labRewardCount", "", (204, 14), TextStyles.Value with { Size = 26 }, "icon/bucks", 44, 150);
        labInMailbox = own.Label("labInMailbox", "", (278, -22), TextStyles.Caption with { Size = 15 }, 210, align: TextAlign.Right).Says(static texts => texts.GetPopup_Reward(2));
        // This list gets a row template of its own instead of sharing the ranking's.
        resultTable = PersonCard.List(page, "Ranking", -78, 584, RivalRankItem.Build());
        // The burst hangs on the page, not on the strip, so its place is the strip's (0, 270) plus
        // the trophy's (-246, 0).
        resultPaper = page.PaperBurst("Paper", (-246, 270), 1.6f);
        page.Button("10_Ok_Btn", "", (0, -418), ButtonSkins.Green, 260, 72).ByEnter().Says(static texts => texts.GetOK()).Pressed = OnClickButton;
    }

    void BuildStep(SceneObject page)
    {
        page.Rays("Rays", (0, 90), 460);
        stepTitle = page.Label("labTitle", "", (0, 262), TextStyles.Soft with { Size = 24 }, 480);
        stepIcon = page.Icon("Icon", "ico_rival_g4", (0, 90), 210);
        stepPaper = page.PaperBurst("Paper", (0, 90), 1.4f);
        // Lies almost where the ribbon does, at -66 against -76, so words in both at once would
        // overlap.
        stepText = page.Label("Text", "", (0, -66), TextStyles.Head with { Size = 32 }, 520);
        var ribbon = page.Sprite("Ribbon", "ribbon/sun", (0, -76), 500, 110).Object;
        ribbon.OpensWithBounce();
        stepRibbon = ribbon.Label("Name", "", (0, 12), TextStyles.Banner with { Size = 36 }, 360);
        stepPrize = page.Amount("Prize", "", (0, -130), "icon/bucks", 200, 54);
        // Count hangs its labels on lastBattles, so the group must be assigned before the first
        // call. It also lets the three counts be shown or hidden together.
        lastBattles = page.Group("lastBattleGrp", (0, -206));
        // Cup, blue medal and green medal stand for won, draw and lost, as in the Outcomes of
        // RivalBattlFinalResult; keep the two in step.
        labWinCount = Count("labWinCount", "trophy_gold", -150);
        labDrawCount = Count("labDrawCount", "medal_blue", 0);
        labLoseCount = Count("labLoseCount", "medal_green", 150);
        page.Button("10_Ok_Btn", "", (0, -320), ButtonSkins.Green, 280, 80).ByEnter().Says(static texts => texts.GetOK()).Pressed = OnClickButton;

        Label Count(string name, string icon, float x) =>
            lastBattles.IconText(name, "", (x, 0), TextStyles.Value with { Size = 28 }, "icon/" + icon, 54, 130).Label;
    }

    void BuildDesc(SceneObject page)
    {
        page.Sprite("Rules", "notice/sky", (0, 252), PersonCard.Width, 118);
        // Limited to a height of 106 so that the words stay inside the notice, which is 118 high.
        page.Label("labRivalDescTxt", "", (0, 252), TextStyles.Body, 550, 106).Says(static texts => texts.GetRival(4));
        var last = page.Sprite("goLastInfo", "inset", (0, 158), PersonCard.Width, 56).Object;
        lastLeagueIcon = last.Icon("sprLeagueIcon", "ico_rival_g4", (-264, 0), 46);
        labLastText = last.Label("labLastText", "", (-230, 0), TextStyles.Body with { Size = 20 }, 500, align: TextAlign.Left);
        // Built directly rather than by PersonCard.List, because its rows are prizes with a height
        // of their own, PrizeRow.Pitch.
        rewardTable = page.Scroll<UIDraggablePanel2>("RewardTable", (0, -168), PersonCard.Width + 8, 580);
        (rewardTable.CellWidth, rewardTable.CellHeight, rewardTable.Template) = (PersonCard.Width, PrizeRow.Pitch, RivalRewardItem.Build());
        // The template hangs on the page, beside the table, so it belongs to the window without
        // lying among the rows; hidden, it isn't taken for a prize itself.
        rewardTable.Template.SetParent(page);
        rewardTable.Template.SetActive(false);
    }
}
