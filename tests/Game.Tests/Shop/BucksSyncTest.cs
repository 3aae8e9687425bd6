/*
 * Tests how the bucks total is matched with the server through packet 2000: what is sent again
 * after a failure, and which replies may change the player's amount. The canned server fails or
 * answers a request, and the loop is stepped so that the game can react.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

public sealed class BucksSyncTest : NetTest
{
    readonly CannedServer server = new();

    public BucksSyncTest() => Platform.Web = server;

    /// <summary>The server knows the amount after the first try, however that ended; and it isn't asked forever.</summary>
    [Fact]
    public void A_failed_report_is_tried_again_without_the_amount()
    {
        Hub.popup_control.BaseBucksSync(50);
        // The first sync is still open, so this one must send nothing: 70 never appears in the
        // list below.
        Hub.popup_control.BaseBucksSync(70);
        // Six rounds are more than the four requests expected, so a fifth would show up. A round
        // fails a request only if a new one has come.
        for (var i = 0; i < 6; i++)
        {
            GameLoop.Step(4);
            if (server.Asked.Count > i)
                server.Fail(2000);
        }
        GameLoop.Step(10);
        Assert.Equal([50, 0, 0, 0], server.Asked.Select(asked => asked.Body.Int("sCoin")));
    }

    [Theory]
    [InlineData("""{"ret":1,"error":"","data":{"coin":1234}}""", 1234)]
    [InlineData("""{"ret":99,"error":"","data":{"coin":1234}}""", 7)]
    [InlineData("""{"ret":1,"error":"","data":{"version":1}}""", 7)]
    public void Only_a_granted_total_counts(string reply, int bucks)
    {
        // An amount that no reply contains, so 7 at the end proves that the total was left alone,
        // whether for the code 99 or the missing coin.
        Player.bucks = 7;
        Hub.popup_control.BaseBucksSync(0);
        GameLoop.Step(3);
        server.Answer(2000, reply);
        GameLoop.Step(3);
        Assert.Equal(bucks, Player.bucks);
    }
}
