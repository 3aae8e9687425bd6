/*
 * Sends the player's friend searches, requests, answers and gifts to the server and hands the
 * outcome to callbacks passed in by the caller. Calls whose refusals may need a message go through
 * AskFriends, which takes a table from reply code to message number and shows the popup itself.
 * RequestFriendList without arguments and GetFriendRequests use Send directly and show no popup of
 * their own. No list is kept here: invite counts and friendship points go on to
 * Hub.firend_Manager, and rows go to the callback or the map screen.
 */
using Ostrelle.Protocol;
using Person = Ostrelle.Protocol.Result_3002.Result_3002_Data;

namespace Ostrelle.Game;

// Friends: lists, requests and the gifts sent to them. Each request keeps whom it is about. What the server refuses is told here;
// the caller hears of what has worked.
public sealed partial class VeskFacebook_Json
{
    /// <summary>
    /// With NoRefusals a refused friend list stays silent; OnlyFailures speaks for code 0 and
    /// leaves other codes without a message.
    /// </summary>
    static readonly Dictionary<int, int> NoRefusals = [], OnlyFailures = new() { [0] = MessageBook.Failed };
    static readonly Dictionary<int, int> GiftRefusals = new()
    {
        [0] = MessageBook.Failed, [Json_3003.SentAlready] = 65, [Json_3003.TakesNoGifts] = 66, [Json_3003.NoMoreToday] = 10119, [Json_3003.NoSuchPlayer] = 67,
    };
    static readonly Dictionary<int, int> AllGiftsRefusals = new()
    {
        [0] = MessageBook.Failed, [Json_3013.NoMoreToday] = 10119, [Json_3013.NoSuchPlayer] = 67,
    };
    /// <summary>
    /// A full list has one number here (68) and another in AnswerRefusals (10116), so a code must
    /// be looked up in the table that belongs to the packet sent.
    /// </summary>
    static readonly Dictionary<int, int> AskRefusals = new()
    {
        [0] = MessageBook.Failed, [Json_3008.AskedAlready] = 76, [Json_3008.ListFull] = 68, [Json_3008.NoSuchPlayer] = 67, [Json_3008.TheirListFull] = 79,
    };
    static readonly Dictionary<int, int> AnswerRefusals = new()
    {
        [0] = MessageBook.Failed, [Json_3009.TheirListFull] = 10118, [Json_3009.ListFull] = 10116, [Json_3009.RequestGone] = 10117,
    };

    /// <summary>The friends' pictures on the road.</summary>
    public void RequestFriendList() => Send(new(3002) { Apply = ApplyFriendsOnRoad });

    /// <summary>The player is one of them.</summary>
    public void RequestFriendList(Action<List<Person>> show) => AskFriends(3002, null, NoRefusals, reply =>
    {
        var friends = reply.Read<Result_3002>().GetData;
        // Copies userIndex into fuserIndex before the list is handed on, so that both fields name
        // the same player to whoever reads the row.
        foreach (var friend in friends)
            friend.fuserIndex = friend.userIndex;
        show(friends);
    });

    /// <summary>Without a name, some who would fit. Nothing changes when nobody is found.</summary>
    public void FindPlayers(string? nickname, Action<List<Person>> show) =>
        AskFriends(3007, new Json_3007 { nickname = nickname ?? "0" }, OnlyFailures, reply =>
        {
            // Without rows popup 94 appears and show isn't called. Otherwise rows whose userIndex
            // is 0 or less are left out: indexes 0 and 17 give a list with 17 alone.
            if (reply.Data.Rows().Any())
                show([.. reply.Read<Result_3002>().GetData.Where(static row => row.userIndex > 0)]);
            else
                Popup(94);
        });

    public void GetFriendRequests(Action<List<Person>> show) => Send(new(3011)
    {
        Apply = reply =>
        {
            // NonePending is a valid answer too: it goes on with an empty list and sets the invite
            // count to 0. Other codes leave count and screen as they are.
            if (reply.Code is not (1 or Result_3002.NonePending))
                return;
            var requests = reply.IsOk ? reply.Read<Result_3002>().GetData : [];
            Hub.firend_Manager.SetInviteCount(requests.Count);
            show(requests);
        },
    });

    /// <param name="sent">Also for a gift of which the server knows already.</param>
    public void SendGift(Person friend, Action sent) =>
        AskFriends(3003, new Json_3003 { fuserIndex = friend.userIndex, today = nowDateToInt() }, GiftRefusals, reply =>
        {
            Hub.firend_Manager.SetFriendship_Point(reply.Data.Int("fPoint"));
            Popups.ShowSendGiftSuccessPopup(friend.username);
            sent();
        }, code =>
        {
            // AskFriends has shown message 65 by now; sent still runs, so the caller can treat the
            // gift as delivered.
            if (code == Json_3003.SentAlready)
                sent();
        });

    /// <summary>
    /// No refused callback is passed, so unlike in SendGift a refusal doesn't run sent.
    /// </summary>
    public void SendAllPresent(Action sent) => AskFriends(3013, new Json_3013 { today = nowDateToInt() }, AllGiftsRefusals, reply =>
    {
        Hub.firend_Manager.SetFriendship_Point(reply.Data.Int("fPoint"));
        Popup(10125);
        sent();
    });

    public void AskForFriendship(Person person, Action asked) =>
        AskFriends(3008, new Json_3008 { fuserIndex = person.userIndex }, AskRefusals, _ =>
        {
            Popups.ShowGeneralPopup_Request(person.username);
            asked();
        });

    /// <param name="answered">Gets the number of friends.</param>
    public void AnswerFriend(Person person, bool accept, Action<int> answered) =>
        AskFriends(3009, new Json_3009 { fuserIndex = person.userIndex, type = accept ? 1 : 2 }, AnswerRefusals,
            reply => answered(reply.Data.Int("gamefriendCount")));

    public void DeleteFriend(Person friend, Action deleted) =>
        AskFriends(3010, new Json_3010 { fuserIndex = friend.userIndex }, OnlyFailures, _ => deleted());

    /// <summary>
    /// Success goes to done. A null reply ends quietly, as it has no code to look up. A refusal
    /// shows the message found in refusals, if there is one, and then passes its code to refused:
    /// with OnlyFailures, code 0 shows MessageBook.Failed and code 5 shows nothing.
    /// </summary>
    void AskFriends(int packet, GameJsonDataHeader? record, Dictionary<int, int> refusals, Action<Reply> done, Action<int>? refused = null) =>
        Ask(this, packet, record, done, reply =>
        {
            if (reply is null)
                return;
            if (refusals.TryGetValue(reply.Code, out var message))
                Popup(message);
            refused?.Invoke(reply.Code);
        });

    static void ApplyFriendsOnRoad(Reply reply)
    {
        // The map screen may be gone when the reply comes; its rows are then dropped.
        if (SelectMapPanel.Instance is not { } lobby)
            return;
        foreach (var row in reply.Data.Rows())
            lobby.AddFriendsQuest(row.Text("so_userid"), row.Int("soType"), row.Text("profileURL"), row.Int("questID"));
        // Runs once, after the rows are added, so that it works on the full set.
        lobby.SetFriendQuest();
    }
}
