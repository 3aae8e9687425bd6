/*
 * Marks one stage of the road with the player's picture on a swaying pin and a card beside it.
 * Build makes the objects once under the stages, and Show moves them to a given RoadPoint and
 * fills in its quest. The start button calls that point's own OnSelect, so it obeys the same lock
 * as a press on the stage.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Stands on the road where the player is: their picture, and what the next stage asks for and pays.</summary>
public sealed class RoadNext : Component
{
    const int FirstQuest = MainQuestMgr.FirstQuestID;
    /// <summary>
    /// The card is 268 wide, so half of it is 134, and 142 leaves 8 free at the screen's edge.
    /// </summary>
    const float CardReach = 200, CardEdge = Screen.Width / 2 - 142;

    Action<SceneObject>? openStage;
    Button start = null!;

    public SceneObject card { get; set; } = null!;
    public ProfileImageLoader picture { get; set; } = null!;
    public Label labStage { get; set; } = null!;
    public Label labGoal { get; set; } = null!;
    public IconText labReward { get; set; } = null!;

    public static RoadNext Build(SceneObject stages)
    {
        var root = stages.Group("Next");
        var next = root.Add<RoadNext>();
        var pin = root.Group("Pin", (0, 88));
        pin.Sprite("Tip", "pin", (0, -39), 24, 20);
        next.picture = pin.Add<ProfileImageLoader>();
        next.picture.Picture = pin.Icon("Picture", "avatar/none", default, 70);
        pin.Add<FloatSway>().Strength = 0.6f;
        next.card = root.Sprite("Card", "framed", (CardReach, 0), 268, 132).Object;
        next.labStage = next.card.Label("labStage", "", (-116, 49), TextStyles.Soft with { Size = 15 }, 232, align: TextAlign.Left);
        next.labGoal = next.card.Label("labGoal", "", (-116, 15), TextStyles.Head with { Size = 18 }, 236, 46, TextAlign.Left);
        next.labGoal.LineHeight = 1.1f;
        next.start = next.card.Button("Start", "", (-48, -36), ButtonSkins.Coral, 136, 42);
        next.start.Pressed = next.OnClickStart;
        next.labReward = next.card.Group("Reward", (76, -36)).IconText("labReward", "", default, TextStyles.Value with { Size = 18 }, "icon/coin", 28, 96);
        return next;
    }

    public void Show(RoadPoint point, float height)
    {
        // Without a quest for this stage, the marker keeps its former place and contents.
        if (Hub.mainQuest_Mamanger.GetQuestData(point.index + FirstQuest) is not { } quest)
            return;
        openStage = point.OnSelect;
        // With all stars won only the card goes; the pin still shows where the player is.
        card.SetActive(!MainQuestMgr.HasAllStars(quest));
        var x = RoadArt.Stage(point.index).X - Screen.Width / 2;
        Object.LocalPosition = new(x, height, 0);
        // The card goes to the side with more room, then is held inside the screen. With a width
        // of 640 the edge is 178: a stage at x = 20 wants -200 but gets -178 - 20 = -198, so the
        // card's centre lands at -178.
        card.LocalPosition = new(Math.Clamp(x < 0 ? CardReach : -CardReach, -CardEdge - x, CardEdge - x), 0, 0);
        picture.SetProfileByPlayer("");
        labStage.Text = $"{Texts.GetStage()} {point.index + 1}";
        labGoal.Text = Texts.GetMainQuestDesc(quest.questID).Replace("##", $"{quest.goalCount}");
        // The caption follows the same test as the stage's red dot, so the two agree on whether
        // there is something to claim.
        start.Caption().Text = RoadPoint.HasPrize(quest) ? Texts.GetClaim() : Texts.GetLobby(8);
        PrizeIcons.Show(labReward, quest.rewardID, quest.rewardCount, "+");
    }

    /// <summary>
    /// Does nothing until Show has found a quest for the first time.
    /// </summary>
    void OnClickStart(SceneObject go) => openStage?.Invoke(go);
}
