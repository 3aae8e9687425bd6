/*
 * Opens the window of friends against a server with set replies: 3002 gives the list and 3003
 * answers a gift. The replies must be in place before the window opens, since opening it asks for
 * the list. A few ticks then let the answer arrive before the window is looked at.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>The window of friends.</summary>
public sealed class FriendsTest : NetTest
{
    readonly CannedServer server = new();

    public FriendsTest() => Platform.Web = server;

    /// <summary>The server may know of a gift whose answer was lost. Then there is none left to send.</summary>
    [Theory]
    [InlineData("""{"ret":1,"data":{"fPoint":5}}""", 5, false)]
    [InlineData("""{"ret":2}""", 0, false)]
    [InlineData("""{"ret":3}""", 0, true)]
    public void A_friend_gets_one_gift_a_day(string answer, int points, bool canSendAgain)
    {
        // Ann's message of 1 is what allows a gift. Bo has none, so after Ann's gift the button
        // for everyone has nobody left.
        server.Replies[3002] = """{"ret":1,"data":{"0":{"nickName":"Ann","fuserIndex":7,"message":1},"1":{"nickName":"Bo","fuserIndex":8}}}""";
        server.Replies[3003] = answer;
        Friend_Panel.OpenFriendPanel();
        GameLoop.Step(3);
        var window = Friend_Panel.Instance!;
        Assert.False(window.sendAllPresentBtn.IsDisabled);

        var gift = window.friendDraggablePanel.Object.AllInChildren<FriendID>().First(row => row.Person.PersonName.Text == "Ann").sendPresentBtn;
        gift.Pressed!(gift.Object);
        GameLoop.Step(3);

        // Answer 2 closes both buttons as a success does, but brings no points; after 3 the gift
        // can be tried again.
        Assert.Equal((points, canSendAgain, canSendAgain), (Player.FriendPoint, !gift.IsDisabled, !window.sendAllPresentBtn.IsDisabled));
    }

    [Fact]
    public void The_list_stays_where_it_was_scrolled_until_the_window_closes()
    {
        var friends = Enumerable.Range(0, 20).Select(static place => $"\"{place}\":{{}}");
        server.Replies[3002] = $$"""{"ret":1,"data":{ {{string.Join(',', friends)}} } }""";
        var window = Friend_Panel.Instance!;
        Assert.Equal(0, ScrolledWhenOpened());
        window.friendDraggablePanel.MoveRelative(new(0, 300));
        // Opening loads the list again without a close in between, and that must not move it.
        Assert.Equal(300, ScrolledWhenOpened());
        window.CloseFriendPanel();
        Assert.Equal(0, ScrolledWhenOpened());

        float ScrolledWhenOpened()
        {
            Friend_Panel.OpenFriendPanel();
            GameLoop.Step(3);
            // Moving the list by +300 puts the clip offset at -300, hence the sign.
            return -window.friendDraggablePanel.ClipOffset.Y;
        }
    }

    [Fact]
    public void Who_has_no_friend_is_led_to_others()
    {
        // The list is not empty, but its one entry is the player, who does not count as a friend.
        server.Replies[3002] = """{"ret":1,"data":{"0":{"nickName":"Me","fuserIndex":1}}}""";
        Friend_Panel.OpenFriendPanel();
        GameLoop.Step(40);
        var window = Friend_Panel.Instance!;
        var button = window.noFriend.FindDeep("GoAddFriendBtn")!.Position;
        // Press and release go into separate ticks, at the place where the button stands after the
        // window has opened.
        foreach (var kind in new[] { InputKind.PointerDown, InputKind.PointerUp })
        {
            Input.Post(new(kind, new(button.X, button.Y)));
            GameLoop.Step(2);
        }
        Assert.True(window.AddPage.ActiveSelf);
    }
}
