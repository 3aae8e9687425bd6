/*
 * Loads friends, recommended people and requests from the server and switches between the two
 * pages. Opening the friends page sorts the list, fetches the duels that have data one by one, and
 * only then shows the page through SetFriendList. The search page is shown at once, and its rows
 * follow when FindPlayers and then GetFriendRequests have answered. The three lists are the shared
 * state: rows are drawn from them, and closing replaces them with empty ones.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;
using Person = Ostrelle.Protocol.Result_3002.Result_3002_Data;

namespace Ostrelle.Game;

/// <summary>The window of friends: gifts, duels and visits on one page, finding new ones on the other.</summary>
public sealed partial class Friend_Panel : Component, IDayWindow
{
    const int GameFriendTab = 0, AddFriendTab = 1;

    List<Person> friends = [], recommended = [], requests = [];

    public SceneObject mainWindow = null!;
    public PageTabs Tabs { get; set; } = null!;
    public SceneObject FriendPage { get; set; } = null!;
    public SceneObject AddPage { get; set; } = null!;
    public UIDraggablePanel2 friendDraggablePanel { get; set; } = null!;
    public ScrollView People { get; set; } = null!;
    public SceneObject noFriend { get; set; } = null!;
    public Label friendCount { get; set; } = null!;
    public Label presentPoint { get; set; } = null!;
    public Button sendAllPresentBtn { get; set; } = null!;
    public TextInput findFriendName { get; set; } = null!;

    public static Friend_Panel? Instance => Living<Friend_Panel>.One;

    public static void OpenFriendPanel() => Instance?.OpenGameFriendTab();

    public bool CloseFriendPanel()
    {
        mainWindow.SetActive(false);
        // The rows go before the lists do, because FillFriend reads friends by index. The new
        // empty list also stops a running chain of duel requests, which compares its list with
        // friends.
        friendDraggablePanel.Init(0, FillFriend);
        (friends, recommended, requests) = ([], [], []);
        return true;
    }

    /// <summary>Each friend can have a gift and a duel again.</summary>
    public void BeginDay()
    {
        // Reloads only while the friends page is in view; otherwise OpenGameFriendTab would bring
        // up the window by itself.
        if (mainWindow.ActiveSelf && Tabs.Selected == GameFriendTab)
            OpenGameFriendTab();
    }

    /// <summary>
    /// Knows only the list loaded last, so the answer is false for everybody before the first load
    /// and after closing.
    /// </summary>
    public bool IsGameFriend(int userIndex) => friends.Exists(friend => friend.userIndex == userIndex);

    public void ResetPresentPoint() => presentPoint.Text = GlobalData.Amount(Player.Instance.FriendPoint);

    /// <summary>
    /// An empty list disables the button too, as nobody is found who can get a gift.
    /// </summary>
    public void CheckSendAllPresent() => sendAllPresentBtn.IsDisabled = !friends.Exists(static friend => FriendID.CanGetGift(friend));

    public void OnBtn(SceneObject button)
    {
        switch (button.Name)
        {
            case "181_xBtn": CloseFriendPanel(); break;
            // Pressing the tab that is already selected matches no case and does nothing, which
            // spares a reload.
            case "185_2_FishingFriend_deActive" when Tabs.Selected != GameFriendTab: OpenGameFriendTab(); break;
            case "185_3_AddFriend_deActive" or "GoAddFriendBtn": OpenAddFriendTab(); break;
            case "FriendSearchBtn": Search(findFriendName); break;
            case "RecommandRefreshBtn": Server.FindPlayers(null, ShowRecommended); break;
            case "OpenPPPopupBtn": Hub.ShowFriendPointPopup(); break;
            case "SendAllPresentBtn": Server.SendAllPresent(OpenGameFriendTab); break;
        }
    }

    public void Search(TextInput input)
    {
        // Blank input is ignored. A null name is how the other callers ask for recommendations, so
        // an empty search must not turn into one.
        if (input.Text.Trim() is { Length: > 0 } name)
            Server.FindPlayers(name, ShowRecommended);
    }

    /// <summary>The friends as the server has them now.</summary>
    public void OpenGameFriendTab() => Server.RequestFriendList(list =>
    {
        // Highest level first; equal levels are ordered by experience.
        friends = [.. list.OrderByDescending(static friend => friend.userLv).ThenByDescending(static friend => friend.totalExp)];
        // The player's own entry is looked for in the same list and handed on, null if it isn't
        // there.
        Hub.rival_Manager.SetFriendBattleResultUserInfo(friends.Find(static friend => PersonCard.IsPlayer(friend.userIndex)));
        NextFriendBattleData(friends, 0);
    });

    /// <summary>Finished duels are asked for one after the other; then the list is shown.</summary>
    void NextFriendBattleData(List<Person> list, int index)
    {
        // Looks from index onwards for a friend with a duel. With withBIndex values 0, 5, 0, 7 it
        // asks for entry 1, then entry 3, then searches from 4, finds nothing and shows the list.
        var next = list.FindIndex(index, static friend => friend.withBIndex > 0);
        // Compares references, not contents: a reload or closing has put another list in place,
        // and this chain must not go on to show it.
        if (list != friends)
            return;
        if (next < 0)
        {
            SetFriendList();
            return;
        }
        var friend = list[next];
        // Both callbacks move on to next + 1, so a duel that can't be read this way doesn't keep
        // the list from being shown.
        Server.Ask(this, 7414, new Json_7414 { battleIndex = friend.withBIndex, bUserIndex = friend.fuserIndex }, reply =>
        {
            friend.battleData = reply.Read<Result_7414>();
            NextFriendBattleData(list, next + 1);
        }, _ => NextFriendBattleData(list, next + 1));
    }

    void SetFriendList()
    {
        ShowPage(GameFriendTab);
        // The player's own entry is not counted as a friend: 13 entries show as 12.
        friendCount.Text = $"{friends.Count - 1} / {PeopleRules.MostFriends}";
        ResetPresentPoint();
        CheckSendAllPresent();
        noFriend.SetActive(friends.Count <= 1);
        // A list with nobody but the player gets no rows, and noFriend is shown instead.
        friendDraggablePanel.Renew(friends.Count > 1 ? friends.Count : 0, FillFriend);
    }

    void FillFriend(UIListItem item, int index) => item.Target.Get<FriendID>()!.SetFriendData(friends[index], index + 1);

    void OpenAddFriendTab()
    {
        // The page must be active before the answers come, since ReloadRequests draws nothing
        // while AddPage is hidden.
        ShowPage(AddFriendTab);
        findFriendName.Placeholder = Texts.GetLogin(12);
        Server.FindPlayers(null, ShowRecommended);
    }

    /// <summary>
    /// Draws nothing itself: the requests are fetched afresh first, and then both groups are drawn
    /// together.
    /// </summary>
    void ShowRecommended(List<Person> people)
    {
        recommended = people;
        ReloadRequests(isAnswered: false);
    }

    /// <param name="isAnswered">One of them was, and the next ones stay where the player looks.</param>
    public void ReloadRequests(bool isAnswered) => Server.GetFriendRequests(people =>
    {
        requests = people;
        // The new requests are kept even when the page is out of view; only the drawing is
        // skipped.
        if (!AddPage.ActiveInHierarchy)
            return;
        // Taken before ShowPeople fills the list anew. It is used only after an answered request;
        // new recommendations don't restore it.
        var place = People.ClipOffset;
        ShowPeople();
        if (isAnswered)
            People.ReturnTo(place);
    });

    void ShowPage(int page)
    {
        mainWindow.SetActive(true);
        Tabs.Selected = page;
        FriendPage.SetActive(page == GameFriendTab);
        AddPage.SetActive(page == AddFriendTab);
    }
}
