/*
 * Runs the start of the game against a real server with a set clock and checks that a new player
 * has gear, lures, energy and prices. Any line the server logs fails the test.
 */
using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

public sealed class RealServerTest : NetTest
{
    readonly List<string> log = [];

    public RealServerTest() =>
        StartServer(options => options with { Time = new SetClock(new(2030, 5, 1, 12, 0, 0)), Log = Write, LogError = Write });

    [Fact]
    public void A_new_player_is_ready_to_fish()
    {
        StartGame();

        Assert.Empty(log);
        Assert.True(Data.userIndexID > 0);
        Assert.Equal((101, 201), (Player.GetEquippedRodData()!.id, Player.GetEquippedLineData()!.id));
        Assert.True(Player.GetRemainLureCount(301) > 0);
        Assert.True(Player.energy > 0);
        Assert.Equal(1, Hub.spendEnergy[1]);
        Assert.True(Player.inventory.GetRodDataFromID(102)!.bucks > 0);
    }

    void Write(string line)
    {
        // The server may log from a thread other than the test's.
        lock (log)
            log.Add(line);
    }
}
