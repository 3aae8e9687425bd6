/*
 * Builds the icons at the bottom, the chest with its side icons and the two pause buttons, and
 * stores them in the hub's fields, hidden until they are needed. It must run after
 * LobbyMenus.Build, because it appends its red dots to arrays made there.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The menus on the water before a cast, and the pause buttons.</summary>
static class BattleMenus
{
    const float SideX = 274, SideTop = 330, SidePitch = 82;

    public static void Build(VeskUI_Control hub, SceneObject menus, EventManager events)
    {
        var bottom = hub.Root_Menu_Bottom_Battle = LobbyMenus.Hidden(menus, "Menu_Bottom_Battle");
        bottom.SideIcon("164_Back_home_btn", "home", (-SideX, -430), static texts => texts.GetBattle_Pause(6), hub.OnClickBTN);
        // One pitch above the corner icon: -430 + 82 = -348.
        var aquarium = bottom.SideIcon("162_Aqua_btn", "aquarium", (-SideX, -430 + SidePitch), static texts => texts.GetAquarium(), hub.OnClickBTN);
        var draw = bottom.SideIcon("160_Gacha_btn", "gotcha", (SideX, -430 + SidePitch), static texts => texts.GetStringByKey("IconName_9"), hub.OnClickBTN);
        var gear = bottom.SideIcon("160_Inven_btn", "box", (SideX, -430), static texts => texts.GetGear(), hub.OnClickBTN);
        hub.reddots.invenRedDotBattle = gear.RedDot("RedDot", (24, 26)).Object;
        hub.reddots.gotchaReddotBattle = draw.RedDot("RedDot", (24, 26)).Object;
        hub.aquaBtnRedDotBattle = aquarium.RedDot("RedDot", (24, 26)).Object;
        // This dot starts hidden; the two before it are left as RedDot makes them, for the code
        // behind hub.reddots to switch.
        hub.aquaBtnRedDotBattle.SetActive(false);

        var side = hub.Root_Menu_Sub_Battle = LobbyMenus.Hidden(menus, "Menu_Sub_Battle");
        hub.Root_Menu_Sub_Battle_BG = side.Area("Menu_Sub_Battle_BG", default, 0, 0);
        var chest = WaterChest.Build(side, (SideX, SideTop));
        chest.Icon("160_Shop_btn", "shop", static texts => texts.GetShop());
        var missions = chest.Icon("164_Mission_btn", "done", static texts => texts.GetDailyMissionTitle());
        // Appended behind the lobby's dot, so index 0 is the lobby and index 1 the water, and one
        // loop over the array can reach both.
        hub.RedDot_DailyMission = [.. hub.RedDot_DailyMission, missions.RedDot("RedDot", (24, 26)).Object];
        chest.Icon("164_Ranking_btn", "trophy", static texts => texts.GetRanking());
        hub.Root_Battle_Daily_Album_Btn = chest.Icon("164_DailyAlbum_btn", "card", static texts => texts.GetDailyCard());
        hub.RedDot_DailyAlbum = [.. hub.RedDot_DailyAlbum, hub.Root_Battle_Daily_Album_Btn.RedDot("RedDot", (24, 26)).Object];
        // Index 1 is the dot just appended. It holds only while the lobby has put exactly one dot
        // in before.
        hub.RedDot_DailyAlbum[1].SetActive(false);
        // The events add their buttons through chest.Icon, so they follow the four icons above. No
        // position is passed; the chest finds the place.
        events.BuildButtons(chest.Icon);
        chest.Dots = [hub.RedDot_DailyMission[^1], hub.RedDot_DailyAlbum[1]];

        hub.Root_Battle_Pause_Btn = Pause("165_Pause_btn");
        hub.Root_RivalBattle_Pause_Btn = Pause("164_RivalBattle_Back_btn");

        // Both buttons are put at (284, 440), so they would cover each other if shown together.
        // They start hidden, and whoever shows one must see that the other is off.
        SceneObject Pause(string name)
        {
            var button = menus.RoundButton(name, "sign/pause", (284, 440), "coral", 54);
            button.Pressed = hub.OnClickBTN;
            button.Object.SetActive(false);
            return button.Object;
        }
    }
}
