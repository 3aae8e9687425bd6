/*
 * Builds the popup of a stage with its three windows: the stage itself, the usual result and the
 * feast. Build makes the component first, since the buttons need its handlers, then lets each
 * helper add one band of the window and store the parts that ShowQuest fills later. Several parts
 * share one spot on purpose, and the code that shows a quest decides which of them is seen. The
 * windows start inactive, while the group that holds them is left as it is.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class StageInfoPopup
{
    /// <summary>
    /// The heights of the bands, from the fish at 166 down to the buttons at -278. Parts inside a
    /// group are placed relative to it.
    /// </summary>
    const float Width = 540, Height = 700, FishY = 166, GoalY = 22, LowY = -118, ButtonY = -278;

    public static void Build(SceneObject parent)
    {
        var popup = parent.Group("StageInfoPopup").Add<StageInfoPopup>();
        var window = popup.goQuestInfo = Ui.Window("QuestInfo", Width, Height);
        window.SetParent(popup.Object);
        window.SetActive(false);
        popup.labStageNum = window.Title();
        window.CloseButton("15_Close_btn", popup.OnClickBTN);
        popup.BuildFish(window);
        popup.BuildGoal(window);
        popup.BuildPlace(window);
        popup.BuildPrize(window);
        popup.BuildButtons(window);
        // QuestResult adds itself and its sound to the popup's own object, while RoadFeast gets a
        // page of its own. Both report to OnClickResult, because closing them can end the stage.
        popup.questResult = QuestResult.Build(popup.Object, popup.OnClickResult);
        popup.roadFeast = RoadFeast.Build(popup.Object, popup.OnClickResult);
    }

    void BuildFish(SceneObject window)
    {
        var stage = window.Group("Fish", (0, FishY));
        stage.Sprite("Water", "showcase/sea", default, 490, 200);
        FishPoint = stage.Group("FishPoint", (0, 14)).Add<ModelView>();
        FishPoint.SetSize(440, 165);
        FishPoint.IsAlive = FishPoint.IsFine = true;
        labFishName = stage.Label("labFishName", "", (0, -78), TextStyles.BodyOver with { Size = 22 }, 400);
        sprTargetGrade = stage.Icon("sprTargetGrade", "grade_e", (206, 62), 54);
        goRareIcon = stage.Icon("goRareIcon", "icon/mark_rare", (-206, 62), 54).Object;
    }

    void BuildGoal(SceneObject window)
    {
        labTarget = window.Label("labTarget", "", (0, GoalY), TextStyles.Head with { Size = 23 }, 470, 60);
        // The row lies at 22 - 60 = -38. The empty stars are in the group too, so hiding it
        // removes the whole row.
        goStarGrp = window.Group("Stars", (0, GoalY - 60));
        for (var i = 0; i < 3; i++)
            goStarGrp.Icon($"Empty_{i}", "icon/star0", ((i - 1) * 46, 0), 44);
        // The stars stand at x -46, 0 and 46, each over its empty one.
        goStar = [.. Enumerable.Range(0, 3).Select(i => goStarGrp.Icon($"Star_{i}", "icon/star", ((i - 1) * 46, 0), 44).Object)];
    }

    void BuildPlace(SceneObject window)
    {
        // Place and prize stand side by side at x -128 and 128; 218 wide and 256 apart, they leave
        // a gap of 38.
        var place = window.Group("Place", (-128, LowY));
        sprMapImg = place.Sprite("sprMapImg", "stage_101", default, 218, 112);
        labMapName = place.Label("labMapName", "", (0, -36), TextStyles.BodyOver, 200);
    }

    void BuildPrize(SceneObject window)
    {
        var prize = window.Group("Prize", (128, LowY));
        prize.Sprite("Well", "inset", default, 218, 112);
        prize.Label("labRewardText", "", (0, 36), TextStyles.Soft).Says(static texts => texts.GetPopup_Reward(0));
        labRewardCount = prize.Group("Item").IconText("labRewardCount", "", (0, -14), TextStyles.Value with { Size = 28 }, "icon/coin", 54, 200);
        // Amount, map and done mark all sit at (0, -14) in the prize group; ShowPrize settles
        // which is seen. Only the object is kept here, as its text stays the same.
        goRewardMap = prize.IconText("labNewSpotText", "", (0, -14), TextStyles.Value, "icon/road", 50, 200).Object;
        // The IconText was put on this object just above, so it is there to be found.
        goRewardMap.Get<IconText>()!.Label.Says(static texts => texts.GetRoadAdd(18));
        goRewardCompleted = prize.Icon("goRewardCompleted", "icon/done", (0, -14), 58).Object;
    }

    void BuildButtons(SceneObject window)
    {
        goBtnGo = window.Button("15_Enter_btn", "", (0, ButtonY), ButtonSkins.Coral, 300, 74, "icon/rod").ByEnter().Says(static texts => texts.GetLang_Tournament(2));
        goBtnDone = window.Button("15_Done_btn", "", (0, ButtonY), ButtonSkins.Green, 300, 74, "icon/gift").Says(static texts => texts.GetClaim());
        goBtnClose = window.Button("15_Close_btn", "", (0, ButtonY), ButtonSkins.Green, 240, 74).Says(static texts => texts.GetOK());
        // The corner button has the name of goBtnClose and the same handler, so it offers a way
        // out even when goBtnClose is hidden.
        goBtnGo.Pressed = goBtnDone.Pressed = goBtnClose.Pressed = OnClickBTN;
        // A label, not a button: it takes the buttons' place when there is nothing left to win.
        goBtnCompleted = window.Label("goBtnCompleted", "", (0, ButtonY), TextStyles.Good with { Size = 26 }, 460).Says(static texts => texts.GetRoadAdd(11)).Object;
    }
}
