using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Friends: lists, requests and the gifts sent to them. The friends window asks; what the answers say is shown here.
public sealed partial class VeskFacebook_Json
{
    static readonly Dictionary<int, int> GiftRefusals = new() { [0] = 32, [2] = 65, [3] = 66, [4] = 10119, [-1] = 67 };
    static readonly Dictionary<int, int> AllGiftsRefusals = new() { [0] = 32, [4] = 10119, [-1] = 67 };
    static readonly Dictionary<int, int> AskRefusals = new() { [0] = 32, [-4] = 76, [-3] = 68, [-2] = 67, [-1] = 79 };
    static readonly Dictionary<int, int> AnswerRefusals = new() { [0] = 32, [-3] = 10118, [-2] = 10116, [-1] = 10117 };

    /// <param name="bCheckQuest">For the friends' pictures on the road, not for the friends window.</param>
    public void RequestFriendList(bool bCheckQuest, bool bLocking) =>
        Send(new(3002) { Locks = bLocking, Apply = bCheckQuest ? ApplyFriendsOnRoad : null });

    static void RefusalPopup(Dictionary<int, int> messages, Reply reply)
    {
        if (messages.TryGetValue(reply.Code, out var message))
            Popup(message);
    }

    static void ApplyFriendsOnRoad(Reply reply)
    {
        if (SelectMapPanel.Instance is not { } lobby)
            return;
        foreach (var row in reply.Data.Rows())
            lobby.AddFriendsQuest(row.Text("so_userid"), row.Int("soType"), row.Text("profileURL"), row.Int("questID"));
        lobby.SetFriendQuest();
    }

    void ApplyFriends(Reply reply)
    {
        if (!reply.IsOk || Friend_Panel.Instance is not { } window)
            return;
        window.friendListPacket = reply.Read<Result_3002>();
        foreach (var friend in window.friendListPacket.GetData)
            friend.fuserIndex = friend.userIndex;
        window.SetFriendList(3002);
    }

    void ApplyFoundPlayers(Reply reply)
    {
        var rows = reply.Data.Rows().ToList();
        if (rows.Count == 0)
            Popup(94);
        var hasPlayers = rows.Exists(row => row.EnumerateObject().Any());
        Friend_Panel.Instance?.recommandListPacket = hasPlayers ? reply.Read<Result_3002>() : null;
        Friend_Panel.Instance?.SetFriendList(3007);
    }

    void ApplyFriendRequests(Reply reply)
    {
        if (reply.Code is not (1 or -1))
            return;
        var requests = reply.IsOk ? reply.Read<Result_3002>() : new();
        if (reply.IsOk && requests.GetData.Count == 0)
            return;
        if (reply.IsOk)
            Friend_Panel.Instance?.requestListPacket = requests;
        Friend_Panel.Instance?.SetFriendList(3011);
        Hub.firend_Manager.SetInviteCount(requests.GetData.Count);
    }

    void ApplyGiftSent(Reply reply)
    {
        if (!reply.IsOk)
        {
            RefusalPopup(GiftRefusals, reply);
            return;
        }
        Hub.firend_Manager.SetFriendship_Point(reply.Data.Int("fPoint"));
        Popups.ShowSendGiftSuccessPopup(Friend_Panel.Instance?.FIND_NICKNAME ?? "");
    }

    void ApplyAllGiftsSent(Reply reply)
    {
        if (!reply.IsOk)
        {
            RefusalPopup(AllGiftsRefusals, reply);
            return;
        }
        Hub.firend_Manager.SetFriendship_Point(reply.Data.Int("fPoint"));
        Popup(10125);
    }

    void ApplyFriendAsked(Reply reply)
    {
        if (reply.IsOk)
            Popups.ShowGeneralPopup_Request(Friend_Panel.Instance?.FIND_NICKNAME ?? "");
        else
            RefusalPopup(AskRefusals, reply);
    }

    static void ApplyFriendAnswered(Reply reply) => RefusalPopup(AnswerRefusals, reply);

    static void ApplyFriendDeleted(Reply reply)
    {
        if (reply.Code == 0)
            Popup(32);
    }
}
