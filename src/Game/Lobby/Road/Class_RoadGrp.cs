/*
 * Builds the controls that stay over the quest road while the stages move beneath. Build hangs
 * them under one strip and binds the presses to the hub or to its quest manager. BuildStarMission
 * makes the star mission's card and hands its labels, gauge and button to the quest manager, which
 * holds them from then on. That manager must therefore exist before Build is called.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>What lies over the quest road: the way back, the star mission, the way to the player's own stage, gear packs.</summary>
public sealed class Class_RoadGrp : Component
{
    public SceneObject root { get; set; } = null!;

    public static Class_RoadGrp Build(VeskUI_Control hub, SceneObject menus)
    {
        var strip = LobbyMenus.Hidden(menus, "RoadMenu").Add<Class_RoadGrp>();
        // The component's own object serves as the root, so switching it off hides all that is
        // built below.
        var root = strip.root = strip.Object;
        // the stages dive under these two
        root.Sprite("Shade", "top_shade", (0, 385), Screen.Width, 190);
        // Turned by half a circle, so that the same picture as above shades the lower edge the
        // other way round.
        root.Sprite("LowShade", "top_shade", (0, -420), Screen.Width, 120).Object.LocalAngles = new(0, 0, 180);
        root.Sprite("Ribbon", "ribbon/sea", (0, 430), 390, 76).TakesInput = true; // no stage is pressed through it
        root.Label("labTextTitle", "", (0, 437), TextStyles.Title, 290).Says(static texts => texts.GetStringByKey("LobbyBtn_0"));
        root.RoundButton("5_Close_Road_btn", "sign/left", (-280, 439), "coral").Pressed = hub.OnClickBTN;
        root.RoundButton("5_Info_Btn", "sign/info", (280, 439), "sea").Pressed = hub.mainQuest_Mamanger.OnClickStarMission;
        BuildStarMission(root, hub.mainQuest_Mamanger);
        root.SideIcon("5_Continue_Road_btn", "road", (-274, -428), GoMyPos, hub.OnClickBTN);
        root.SideIcon("4_GiftBox", "gear_pack", (274, -428), static texts => texts.GetGearPacks(), hub.OnClickBTN);
        return strip;
    }

    /// <summary>
    /// Passed as a function of the texts, though the words depend on the language number alone: 0
    /// gives Korean, any other "MY".
    /// </summary>
    static string GoMyPos(UI_SystemFont texts) => GlobalData.AppLanguage == 0 ? "내 위치로" : "MY";

    static void BuildStarMission(SceneObject root, MainQuestMgr quests)
    {
        var card = root.Sprite("StarMission", "card", (0, 357), 456, 64).Object;
        // Has no press of its own; it takes the input so that a stage beneath is not pressed
        // through the card.
        card.Widget!.TakesInput = true;
        card.Icon("Star", "icon/star", (-194, 1), 46);
        quests.labInfoTxt = card.Label("labInfoTxt", "", (-164, 15), TextStyles.Soft with { Size = 16 }, 260, align: TextAlign.Left);
        quests.StarMissionGauge = card.Bar("StarMissionGauge", (-36, -10), 256, 22, "sun");
        quests.labStarCount = card.Label("labStarCount", "", (-36, -9), TextStyles.CaptionOver with { Size = 15 });
        quests.StarMissionComplete = card.Icon("StarMissionComplete", "icon/done", (170, 0), 48).Object;
        quests.goRewardGrp = card.Group("Reward", (166, 0));
        quests.labRewardCount = quests.goRewardGrp.IconText("labRewardCount", "", default, TextStyles.Value, "icon/gotcha", 38, 100).Label;
        var done = card.Button("5_Done_Btn", "", (166, 0), ButtonSkins.Green, 108, 46);
        // The same handler as the info sign in the title row, so both presses take the same path.
        done.Pressed = quests.OnClickStarMission;
        (quests.goDoneBtn, quests.labDoneTxt) = (done, done.Caption());
        done.Object.RedDot("RedDot", (50, 20));
        // Shares the right end of the card with the reward and the tick, and so starts hidden.
        done.Object.SetActive(false);
    }
}
