/*
 * Builds the championship popup: tabs, the player's own line, the ranking list and a hidden info
 * window. Build is registered under the path that OpenChampionShip loads, and it fills the
 * properties that the other half of the class writes to. No data is asked for here.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class ChampionShipPopup
{
    [Template("Assets/AB_Prefab/Popup2/ChampionShipPopup")]
    static SceneObject Build()
    {
        // The popup component does not exist yet at this point, so the close button finds it
        // through Instance when pressed.
        var page = Ui.Page("ChampionShipPopup", static texts => texts.GetChampions(), "10_xBtn_popup", static _ => Instance?.ClosePopup());
        var popup = page.Add<ChampionShipPopup>();
        // The order has to follow Champs_Type, because a tab's index is cast to it and back.
        popup.Tabs = page.Tabs(popup.OnClickButton,
            ("3_Weekly_Deactive", "icon/trophy", static texts => texts.GetChamp(0)),
            ("3_HOF_Deactive", "icon/crown", static texts => texts.GetChamp(1)),
            ("3_LastWeek_Deactive", "icon/medal_blue", static texts => texts.GetChamp(7)));
        popup.BuildOwn(page.Sprite("Own", "inset", (0, 284), PersonCard.Width, 56).Object);
        popup.labNoHof = page.Label("labNoHof", "", (0, 20), TextStyles.Soft with { Size = 20 }, 460, 90);
        popup.mDraggablePanel = PersonCard.List(page, "Ranking", -108, 700, ChanpionRankItem.Build());
        popup.BuildInfo(page);
        return page;
    }

    void BuildOwn(SceneObject row)
    {
        row.Label("labMyRank", "", (-280, 0), TextStyles.Soft, 60, align: TextAlign.Left).Says(static texts => texts.GetYou());
        labMyRanking = row.Label("labMyRanking", "", (-214, 0), TextStyles.Value, 100, align: TextAlign.Left);
        labMyScore = row.Label("labMyScore", "", (-100, 0), TextStyles.Value, 120, align: TextAlign.Left);
        // Lies at the same place as labMyRanking; SetTab empties that one whenever it shows this.
        labNoRecord = row.Label("labNoRecord", "", (-214, 0), TextStyles.Body, 220, align: TextAlign.Left).Says(static texts => texts.GetNotRanked());
        labExpireTime = row.Label("labExpireTime", "", (230, 0), TextStyles.Caption with { Size = 16 }, 220, align: TextAlign.Right);
        // OnClickButton tells buttons apart by object name, so a renamed one would be taken for a
        // tab.
        row.RoundButton("10_Info_btn", "sign/info", (264, 0), "sky", 42).Pressed = OnClickButton;
    }

    void BuildInfo(SceneObject page)
    {
        goInfo = Ui.Window("goInfo", 500, 340);
        goInfo.SetParent(page);
        goInfo.Title().Says(static texts => texts.GetChampions());
        goInfo.Label("This", "", (0, 36), TextStyles.Body, 430, 60).Says(static texts => texts.GetChamp(2));
        goInfo.Label("Hall", "", (0, -28), TextStyles.Soft, 430, 60).Says(static texts => texts.GetChamp(3));
        goInfo.Button("2_ok_btn", "", (0, -104), ButtonSkins.Green, 200, 60).Says(static texts => texts.GetOK()).Pressed = OnClickButton;
        goInfo.SetActive(false);
    }
}
