/*
 * Lays out the two pages of the friends window and fills the search page with rows. Build makes
 * the page frame and tabs, then BuildFriends and BuildSearch store the controls that the rest of
 * the class updates later. Buttons are wired to OnBtn, which goes by their names, so a name
 * changed here must be changed there too. ShowPeople draws from the recommended and requests lists
 * as they are when it is called.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class Friend_Panel
{
    const float Top = 282;

    public static void Build(SceneObject hub)
    {
        var panel = hub.Group("Friend_Panel").Add<Friend_Panel>();
        var page = panel.mainWindow = Ui.Page("mainWindow", static texts => texts.GetFriends(), "181_xBtn", panel.OnBtn);
        page.SetParent(panel.Object);
        // Built hidden; ShowPage turns it on.
        page.SetActive(false);
        // The order must match GameFriendTab (0) and AddFriendTab (1), since ShowPage selects a
        // tab by that number.
        panel.Tabs = page.Tabs(panel.OnBtn,
            ("185_2_FishingFriend_deActive", "icon/friends", static texts => texts.GetFriends()),
            ("185_3_AddFriend_deActive", "icon/add_friend", static texts => texts.GetFriend_AddFriends(0)));
        panel.FriendPage = page.Group("FriendPage");
        panel.BuildFriends(panel.FriendPage);
        panel.AddPage = page.Group("AddPage");
        panel.BuildSearch(panel.AddPage);
    }

    void BuildFriends(SceneObject page)
    {
        friendCount = page.IconText("friendCount", "", (-226, Top), TextStyles.Value, "icon/friends", 34, 130).Label;
        var points = page.Sprite("OpenPPPopupBtn", "inset", (-60, Top), 150, 46);
        (points.TakesInput, points.Pressed) = (true, OnBtn);
        presentPoint = points.Object.IconText("presentPoint", "", default, TextStyles.Value, "icon/friend", 34, 130).Label;
        sendAllPresentBtn = page.Button("SendAllPresentBtn", "", (174, Top), ButtonSkins.Green, 236, 54, "icon/gift").Says(static texts => texts.GetStringByKey("SendAll"));
        sendAllPresentBtn.Pressed = OnBtn;
        // The row from FriendID.Build is the hidden pattern for the list; FillFriend later puts a
        // friend into each item.
        friendDraggablePanel = PersonCard.List(page, "friendList", -70, 624, FriendID.Build());
        friendDraggablePanel.EndsWithView();
        noFriend = page.Group("noFriend");
        noFriend.Icon("Icon", "icon/friends", (0, 90), 120).Alpha = 0.55f;
        noFriend.Label("Label", "", (0, -20), TextStyles.Soft with { Size = 20 }, 440, 90).Says(static texts => texts.GetFriend_FishingFriends(1));
        noFriend.Button("GoAddFriendBtn", "", (0, -120), ButtonSkins.Coral, 260, 68, "icon/add_friend").Says(static texts => texts.GetFriend_AddFriends(0)).Pressed = OnBtn;
        AccountStrip.Build(page, (0, -424));
    }

    void BuildSearch(SceneObject page)
    {
        findFriendName = page.Field("findFriendName", "", (-92, Top), 404, 50, 20);
        // Submitting the field and pressing the search button both end in Search, so the text is
        // checked in one place.
        findFriendName.Submitted = Search;
        page.Button("FriendSearchBtn", "", (208, Top), ButtonSkins.Blue, 172, 54, "sign/search").Says(static texts => texts.GetFriend_AddFriends(1)).Pressed = OnBtn;
        People = page.Scroll("People", (0, -108), 604, 700);
    }

    /// <summary>Who fits, and below them who has asked.</summary>
    void ShowPeople() => People.Fill(rows =>
    {
        // y is the height of the next row and runs downwards. With two recommended people the rows
        // stand at 262 and 178, leaving y at 94; the second heading then stands at 106 and the
        // first request at 42.
        var y = 326f;
        rows.Label("Recommended", Texts.GetFriend_AddFriends(3), (-288, y), TextStyles.Head with { Size = 22 }, 400, align: TextAlign.Left);
        rows.RoundButton("RecommandRefreshBtn", "sign/refresh", (268, y), "sea", 44).Pressed = OnBtn;
        y -= 64;
        foreach (var person in recommended)
        {
            FriendOffer.Build(rows, y, person, hasAsked: false);
            y -= PersonCard.Pitch;
        }
        // Without requests their heading is left out as well.
        if (requests.Count == 0)
            return;
        rows.Label("Requests", Texts.GetFriend_AddFriends(4), (-288, y + 12), TextStyles.Head with { Size = 22 }, 400, align: TextAlign.Left);
        y -= 52;
        foreach (var person in requests)
        {
            FriendOffer.Build(rows, y, person, hasAsked: true);
            y -= PersonCard.Pitch;
        }
    });
}
