/*
 * Shows one person of the friend list and carries out what its buttons ask for. Build makes two
 * button groups that share the same space, of which at most one is visible. SetFriendData stores
 * the person and then sets the card, the groups, the gift button and the duel button from that
 * record. Answers from the server arrive later, so they change the record of the person who was
 * pressed and renew the buttons only if the row still exists.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;
using Person = Ostrelle.Protocol.Result_3002.Result_3002_Data;

namespace Ostrelle.Game;

/// <summary>A friend in the list, or the player among them: gifts and duels at once, the rest behind the plus.</summary>
public sealed class FriendID : Component
{
    Person friendData = new();
    Button battle = null!;
    Sprite outcome = null!;
    /// <summary>
    /// The duel state drawn last, so that Update can tell when a shown challenge has run out.
    /// </summary>
    RivalBattleKind shown;

    public PersonCard Person { get; set; } = null!;
    public SceneObject goFriendInfo { get; set; } = null!;
    public SceneObject goFriendOption { get; set; } = null!;
    public Button sendPresentBtn { get; set; } = null!;

    public static SceneObject Build()
    {
        var row = new SceneObject("FishingFriendItem");
        var friend = row.Add<FriendID>();
        friend.Person = PersonCard.Build(row, nameWidth: 190, hasMedal: false);
        friend.goFriendInfo = row.Group("goFriendInfo");
        friend.sendPresentBtn = friend.goFriendInfo.Button("SendPresentBtn", "", (188, 0), ButtonSkins.Green, 72, 54, "icon/gift");
        friend.sendPresentBtn.Pressed = friend.OnBtn;
        friend.battle = friend.goFriendInfo.Button("227_Battle_btn", "", (82, 0), ButtonSkins.Blue, 118, 54);
        friend.battle.Pressed = friend.OnClickBattle;
        friend.outcome = friend.goFriendInfo.Icon("outcome", "icon/trophy_gold", (82, 0), 54);
        // Lies at the same place as the closing button of the other group, so opening and closing
        // the options happens under one finger.
        Round(friend.goFriendInfo, "227_PlusBtn", "sign/plus", 262, "sea");
        friend.goFriendOption = row.Group("goFriendOption");
        Round(friend.goFriendOption, "GearBtn", "icon/rod", 82, "sky");
        Round(friend.goFriendOption, "AquaBtn", "icon/aquarium", 142, "sky");
        Round(friend.goFriendOption, "FriendDeleteBtn", "sign/minus", 202, "coral");
        Round(friend.goFriendOption, "227_Close_btn", "sign/right", 262, "sea");
        return row;

        // The round buttons share one handler, which tells them apart by name; a name missing from
        // OnBtn's switch would do nothing.
        void Round(SceneObject group, string name, string sign, float x, string color) =>
            group.RoundButton(name, sign, (x, 0), color, 50).Pressed = friend.OnBtn;
    }

    /// <summary>One gift a day, for friends who take gifts.</summary>
    public static bool CanGetGift(Person friend) =>
        !PersonCard.IsPlayer(friend.userIndex) && friend.message == 1 && friend.sendtime < VeskFacebook_Json.nowDateToInt();

    public void SetFriendData(Person data, int rank)
    {
        // Has to be stored first, because the three calls at the end read it and not the argument.
        friendData = data;
        var isOwn = PersonCard.IsPlayer(data.userIndex);
        Person.Show(rank, data.username, data.userLv, data.profileURL, isOwn);
        Person.ShowActivity(data.totalExp, isOwn ? 0 : data.lastPacketTime);
        // Also folds the options away, so a row that is given another person does not start with
        // them open.
        ShowFriendInfo();
        SetBtnState();
        SetBattleBtn();
    }

    public void SetBattleBtn()
    {
        // KindOf tests a finished duel first, then an own challenge and then a received one, so a
        // friend with both challenges shows as RequestBattle.
        if (!PersonCard.IsPlayer(friendData.userIndex))
            DuelButton.Show(battle, outcome, shown = KindOf(friendData, ServerClock.UtcNowMilliseconds));
    }

    /// <summary>A challenge may run out while the list is open.</summary>
    public override void Update()
    {
        // An end time of 0 or less means no limit, so it must not count as run out. With an end at
        // 5000, KindOf still gives ReceiveBattle at 4999 and NoBattle at 5000, which also ends
        // this check.
        if (shown == RivalBattleKind.ReceiveBattle && ServerClock.UtcNowMilliseconds >= friendData.otherDelTime && friendData.otherDelTime > 0)
            SetBattleBtn();
    }

    /// <summary>Where the duel with a friend stands. A challenge that has run out is forgotten.</summary>
    public static RivalBattleKind KindOf(Person friend, long now) => friend switch
    {
        { battleData.data: { viewResult: 1, result: 1 } } => RivalBattleKind.EndBattle_WIN,
        { battleData.data: { viewResult: 1, result: 2 } } => RivalBattleKind.EndBattle_Draw,
        { battleData.data.viewResult: 1 } => RivalBattleKind.EndBattle_Lose,
        { battleData: not null } => RivalBattleKind.ViewResult,
        { myBIndex: > 0 } => RivalBattleKind.RequestBattle,
        { otherBIndex: > 0 } when friend.otherDelTime <= 0 || now < friend.otherDelTime => RivalBattleKind.ReceiveBattle,
        _ => RivalBattleKind.NoBattle,
    };

    public void OnClickBattle(SceneObject button)
    {
        var friend = friendData;
        // Without a duel record the press goes on to the battle itself, whether that is new, asked
        // for or received; with one it asks for the result.
        if (friend.battleData is not { } duel)
            Hub.rival_Manager.GoFriendBattle(friend);
        else
            Hub.rival_Manager.SendViewFriendBattleResult(friend, winFlag => EndViewResult(duel, winFlag));
    }

    /// <summary>
    /// Marks the result as seen in the duel's own record, where KindOf finds it: 1 becomes a win, 2
    /// a draw and other values a loss.
    /// </summary>
    void EndViewResult(Result_7414 duel, int winFlag)
    {
        (duel.data.viewResult, duel.data.result) = (1, winFlag);
        // The list may have been closed before the answer came; the record above is updated even
        // then.
        if (this.Alive() is not null)
            SetBattleBtn();
    }

    public void OnBtn(SceneObject button)
    {
        switch (button.Name)
        {
            case "SendPresentBtn": SendPresent(friendData); break;
            case "227_PlusBtn": ShowFriendOption(); break;
            case "227_Close_btn": ShowFriendInfo(); break;
            case "GearBtn": Popups.ShowFriendEquip(friendData.username, friendData.userIndex); break;
            case "AquaBtn": AquariumUI.OpenUserAquarium(friendData.username, friendData.userIndex); break;
            case "FriendDeleteBtn": AskToDelete(friendData); break;
        }
    }

    /// <summary>
    /// Takes the friend as an argument, so the answer concerns the person named in the question
    /// even if the row has changed since. Only a yes sends the request, which is handed
    /// OpenFriendPanel as its follow-up.
    /// </summary>
    static void AskToDelete(Person friend)
    {
        Popups.ShowPopupWithReturn(PopupType.YesNo, Texts.GetFriend_FishingFriends(2).Replace("#", friend.username), yes =>
        {
            if (yes)
                Server.DeleteFriend(friend, Friend_Panel.OpenFriendPanel);
        }, "icon/friends");
    }

    /// <summary>By the time of the answer the row may show somebody else.</summary>
    void SendPresent(Person friend) => Server.SendGift(friend, () =>
    {
        // Equal to today's number, so CanGetGift turns false until the date moves on.
        friend.sendtime = VeskFacebook_Json.nowDateToInt();
        Friend_Panel.Instance?.CheckSendAllPresent();
        if (this.Alive() is not null)
            SetBtnState();
    });

    void SetBtnState()
    {
        // Friends who take no gifts have no button at all, so a visible but disabled one means
        // that today's gift is sent, and the check sign says so.
        sendPresentBtn.Object.SetActive(friendData.message == 1);
        sendPresentBtn.IsDisabled = !CanGetGift(friendData);
        sendPresentBtn.Caption().Icon.Name = sendPresentBtn.IsDisabled ? "sign/check" : "icon/gift";
    }

    void ShowFriendOption()
    {
        goFriendInfo.SetActive(false);
        goFriendOption.SetActive(true);
    }

    /// <summary>The player's own row has nothing to do with itself.</summary>
    void ShowFriendInfo()
    {
        // On the player's own row both groups end up hidden, and with them the plus that would
        // open the options.
        goFriendInfo.SetActive(!PersonCard.IsPlayer(friendData.userIndex));
        goFriendOption.SetActive(false);
    }
}
