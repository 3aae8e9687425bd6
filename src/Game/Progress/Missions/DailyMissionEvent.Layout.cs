/*
 * Builds the panel of daily missions in code and hands its parts to DailyMissionEvent. Build makes
 * the hidden page with the bar on top and then calls BuildRow for each kind. Texts left empty here
 * are filled in when the event draws its rows.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class DailyMissionEvent
{
    const float RowWidth = 584, RowHeight = 86, FirstRowY = 208;

    public static DailyMissionEvent Build(SceneObject parent)
    {
        var missions = parent.Group("DailyMissionEvent").Add<DailyMissionEvent>();
        var page = missions.DailyMission_Panel = Ui.Page("DailyMission_Panel",
            static texts => texts.GetDailyMissionTitle(), "10_xBtn_DailyMission", static button => Hub.OnClickBTN(button));
        page.SetParent(missions.Object);
        page.SetActive(false);
        page.Label("Label_everyday", "", (0, 358), TextStyles.HeadOver with { Size = 24 }, 560).Says(static texts => texts.GetDailyMissionText());
        page.Icon("Gift", "icon/present_box", (246, 286), 60);
        missions.mSlider = page.Bar("mSlider", (-36, 282), 484, 30, "leaf", "bar/sand");
        // A row's index is the kind of its mission. The event's count and state arrays also have
        // eight places, so the numbers must change together.
        missions.missionItem = [.. Enumerable.Range(0, 8).Select(kind => missions.BuildRow(page, kind))];
        return missions;
    }

    DailyMissionItem BuildRow(SceneObject page, int kind)
    {
        // Row 0 lies at 208 and each further one 86 lower, which puts row 7 at -394.
        var row = page.Group($"Mission_{kind}", (0, FirstRowY - kind * RowHeight));
        var item = row.Add<DailyMissionItem>();
        item.Card = row.Card("Card", default, RowWidth, RowHeight - 8);
        item.sprStarIcon = row.Icon("sprStarIcon", "mission_ico_not", (-254, 1), 46);
        item.Label_Mission = row.Label("Label_Mission", "", (-218, 14), TextStyles.Body, 274, align: TextAlign.Left);
        item.Progress = row.Bar("Progress", (-118, -14), 200, 16, "sea", "bar/sand");
        item.label_progress_value = row.Label("label_progress_value", "", (-6, -14), TextStyles.Caption with { Size = 16 }, 70, align: TextAlign.Left);
        // Begins on the same line as the progress bar; ShowLock shows either this text or the bar
        // with its numbers.
        item.labLock = row.Label("labLock", "", (-218, -14), TextStyles.Caption with { Size = 16 }, 274, align: TextAlign.Left);
        item.Label_Reward_value = row.IconText("Label_Reward_value", "", (108, 0), TextStyles.Value with { Size = 19 }, "icon/coin", 34, 88);
        // The name must end in the kind as a single digit, because OnClickDailyMission reads it
        // back from the last character.
        item.go_btn_receive_grp = row.Button($"14_btn_complete_{kind}", "", (220, 1), ButtonSkins.Green, 116, 52).Says(static texts => texts.GetStringByKey("Receive_Txt"));
        item.go_btn_receive_grp.Pressed = OnClickDailyMission;
        item.go_btn_complete_grp = row.Icon("go_btn_complete_grp", "icon/stamp", (222, 0), 58).Object;
        return item;
    }
}
