/*
 * Runs the aquarium window on canned replies: the price of finishing early, a sale, and a visit to
 * a friend. The constructor opens the player's own aquarium with fish at positions 1 and 4, and
 * the tests tell by those positions whose fish are shown and which are left.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

public sealed class AquariumTest : NetTest
{
    readonly CannedServer server = new();

    public AquariumTest()
    {
        Platform.Web = server;
        server.Replies[9001] = """
            {"ret":1,"data":{"aquaMax":5,"aquaLimit":8,"aqua_extension_price_list":[{"position":6,"bucks":20}],"aqua_list":[
            {"position":1,"f_id":1,"f_base_we":"2.00","f_grow_price":50,"start_time":1,"end_time":2},
            {"position":4,"f_id":2,"f_base_we":"2.00","f_grow_price":70,"start_time":1,"end_time":2}]}}
            """;
        AquariumUI.OpenAquarium();
        GameLoop.Step(3);
    }

    static AquariumUI Aquarium => AquariumUI.Instance!;
    static IEnumerable<int> Taken => Aquarium.Shown.aqua_list.Select(static fish => fish.position);

    /// <summary>
    /// Up to 120 seconds are free. After that each started 300 seconds cost one buck, so 300 is 1
    /// and 301 is 2, and the price stops at 20, which 6000 seconds reach.
    /// </summary>
    [Theory]
    [InlineData(120, 0)]
    [InlineData(121, 1)]
    [InlineData(300, 1)]
    [InlineData(301, 2)]
    [InlineData(6000, 20)]
    [InlineData(90000, 20)]
    public void Each_five_minutes_cost_one_buck(long seconds, int bucks) => Assert.Equal(bucks, AquaSlot.GetQuickDonePrice(seconds));

    /// <summary>The answer names no fish: it belongs to the one that was asked for, whatever else was pressed since.</summary>
    [Fact]
    public void A_sale_empties_the_right_place()
    {
        // Both fish are taken out before the clicks, because the sale shortens the list and would
        // shift the indexes.
        var (first, second) = (Aquarium.Shown.aqua_list[0], Aquarium.Shown.aqua_list[1]);
        Aquarium.ClickDone(first, Aquarium.Object);
        Aquarium.ClickDone(second, Aquarium.Object);
        server.Answer(9005, """{"ret":1,"data":{"SC":50,"bucks":0}}""");
        GameLoop.Step(3);
        Assert.Equal([4], Taken);
        Assert.Single(server.Packets, 9005);

        // The coins are looked at only after two seconds of game time; the place is empty before
        // that.
        GameLoop.Step(2 * GameTime.TicksPerSecond);
        Assert.Equal(50, Player.coins);
    }

    [Fact]
    public void A_look_at_a_friends_aquarium_leaves_ones_own()
    {
        server.Replies[9009] = """{"ret":1,"data":{"aquaMax":5,"aquaLimit":8,"aqua_list":[{"position":3,"f_id":3,"f_base_we":"1.00","start_time":1,"end_time":2}]}}""";
        AquariumUI.OpenUserAquarium("Somebody", 900001);
        GameLoop.Step(3);
        Assert.Equal([3], Taken);

        // The back key must both bring back the player's own list and close the window.
        Assert.True(Aquarium.CheckBackKey());
        Assert.Equal([1, 4], Taken);
        Assert.False(Aquarium.IsActive);
    }
}
