/*
 * Builds the lobby's bottom bar, the icons at both sides and the quest road's strip. The roots go
 * into hub fields and start hidden, while the red dots go to the hub or to the manager that owns
 * them. BattleMenus must run afterwards, as it extends the dot arrays begun here. The events get
 * no fixed icons; they ask for theirs through a callback that hands out the places left free.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The menus around the lobby: the bar at the bottom, the icons at both sides, and the strip over the quest road.</summary>
static class LobbyMenus
{
    const float DockY = -436, DockHeight = 88, Pitch = 105;
    const float SideX = 274, SideTop = 326, SidePitch = 80;

    public static void Build(VeskUI_Control hub, SceneObject menus, EventManager events)
    {
        BuildDock(hub, hub.Root_Menu_Bottom_SelectMap = Hidden(menus, "Menu_Bottom_SelectMap"));
        BuildSides(hub, events, hub.Root_Menu_Sub_SelectMap = Hidden(menus, "Menu_Sub_SelectMap"));
        // The strip is hung on the root assigned in the line above, so it must come after it.
        hub.RoadMenuGrp = Class_RoadGrp.Build(hub, hub.Root_Menu_Sub_SelectMap);
    }

    /// <summary>
    /// Switches off the group, not its later children. They can be built under it as usual and
    /// appear when the group is activated.
    /// </summary>
    public static SceneObject Hidden(SceneObject parent, string name)
    {
        var thing = parent.Group(name);
        thing.SetActive(false);
        return thing;
    }

    static void BuildDock(VeskUI_Control hub, SceneObject root)
    {
        // A group between root and bar, so that the tween can move the whole bar while the root
        // stays where it is.
        var moving = root.Group("Moving");
        // The tween is built switched off and waits to be started. It goes 108 down, the bar's
        // height of 88 and 20 more, which takes the bar's centre from -436 to -544 in a quarter of
        // a second.
        hub.LobbyBottomTween = moving.Add<TweenPosition>();
        (hub.LobbyBottomTween.To, hub.LobbyBottomTween.Duration, hub.LobbyBottomTween.Enabled) = (new(0, -DockHeight - 20, 0), 0.25f, false);
        var dock = moving.Group("Dock", (0, DockY));
        dock.Sprite("Bar", "dock", default, Screen.Width, DockHeight);
        var gear = Icon(0, "160_Inven_btn", "box", static texts => texts.GetGear(), hub.OnClickBTN);
        Icon(1, "160_Shop_btn", "shop", static texts => texts.GetShop(), hub.OnClickBTN);
        var aquarium = Icon(2, "162_Aqua_btn", "aquarium", static texts => texts.GetAquarium(), hub.OnClickBTN);
        var draw = Icon(3, "160_Gacha_btn", "gotcha", static texts => texts.GetStringByKey("IconName_9"), hub.OnClickBTN);
        var album = Icon(4, "197_album_btn", "album", static texts => texts.GetAlbum(), hub.OnClickBTN);
        var friends = Icon(5, "197_friend_btn", "friends", static texts => texts.GetFriends(), hub.firend_Manager.OnClick_BTN_Panel);

        hub.reddots.invenRedDotLobby = gear.RedDot("RedDot", (26, 32)).Object;
        hub.firend_Manager.go_dot_friend = friends.RedDot("RedDot", (26, 32)).Object;
        hub.reddots.gotchaReddot = draw.RedDot("RedDot", (26, 32)).Object;
        hub.firend_Manager.go_dot_album = album.RedDot("RedDot", (26, 32)).Object;
        // The album and aquarium dots are hidden here; the others are left to their managers.
        hub.firend_Manager.go_dot_album.SetActive(false);
        hub.aquaBtnRedDot = aquarium.RedDot("RedDot", (26, 32)).Object;
        hub.aquaBtnRedDot.SetActive(false);

        // The six places, 0 to 5, lie evenly about the middle: (0 - 2.5) * 105 = -262.5 for the
        // first and 262.5 for the last. A seventh icon needs another middle than 2.5 and a smaller
        // pitch.
        SceneObject Icon(int place, string name, string icon, Func<UI_SystemFont, string> text, Action<SceneObject> pressed) =>
            dock.DockIcon(name, icon, (place - 2.5f) * Pitch, text, pressed);
    }

    static void BuildSides(VeskUI_Control hub, EventManager events, SceneObject root)
    {
        hub.Sub_Menu_With_Side_BG = root.Group("Sub_Menu_With_Side_BG");
        hub.Sub_Menu_No_Side_BG = Hidden(root, "Sub_Menu_No_Side_BG");
        var menu = hub.Root_Side_Menu = root.Group("Side_Menu");
        var mail = Icon(-SideX, 0, "197_inbox_btn", "mail", static texts => texts.GetInBox_Mail(), hub.firend_Manager.OnClick_BTN_Panel);
        hub.firend_Manager.go_dot_mail = mail.RedDot("RedDot", (24, 26)).Object;
        var missions = Icon(-SideX, 1, "164_Mission_btn", "done", static texts => texts.GetDailyMissionTitle(), hub.OnClickBTN);
        // Starts a new array, which would drop dots put in earlier. BattleMenus relies on this one
        // being at index 0.
        hub.RedDot_DailyMission = [missions.RedDot("RedDot", (24, 26)).Object];
        var card = Icon(-SideX, 2, "164_DailyAlbum_btn", "card", static texts => texts.GetDailyCard(), hub.OnClickBTN);
        hub.RedDot_DailyAlbum = [card.RedDot("RedDot", (24, 26)).Object];
        hub.RedDot_DailyAlbum[0].SetActive(false);
        Icon(SideX, 0, "197_package1_btn", "gift", static texts => texts.GetStringByKey("IconName_0"), PackageShopMgr.OnClickPackageBtn);
        Icon(SideX, 1, "164_Chams_btn", "trophy", static texts => texts.GetChampions(), hub.OnClickBTN);
        // Place 5 on the right: 2 is kept for EtcButton2 and 3 and 4 for events.
        hub.SubMenuFreeBucksBtn = Icon(SideX, 5, "FreeBucks_btn", "bucks", static texts => texts.GetFreeBucks(), hub.OnClick_FreeBucks);
        // two at each side, below the others: now both are full, and a fifth event needs another place
        var places = new Queue<(float X, int Place)>([(SideX, 3), (SideX, 4), (-SideX, 4), (-SideX, 5)]);
        events.BuildButtons((name, icon, text) =>
        {
            // Places go out in the order in which the events ask, the right side first. Dequeue
            // throws on an empty queue, so one event too many stops the building of the scene.
            var (x, place) = places.Dequeue();
            return Icon(x, place, name, icon, text, hub.OnClickBTN);
        });
        // Fills place 2 on the right, at 326 - 2 * 80 = 166. It is no plain icon, so the position
        // is worked out here as Icon does it below.
        EtcButton2.Build(menu, (SideX, SideTop - 2 * SidePitch));

        // Places count downwards from the top: place 0 lies at 326, place 3 at 86, place 5 at -74.
        // Nothing checks whether a place is taken, so two icons with the same side and number
        // would overlap.
        SceneObject Icon(float x, int place, string name, string icon, Func<UI_SystemFont, string> text, Action<SceneObject> pressed) =>
            menu.SideIcon(name, icon, (x, SideTop - place * SidePitch), text, pressed);
    }
}
