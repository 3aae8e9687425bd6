using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Server;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>A whole round with the game server behind it.</summary>
public sealed class ServedRoundTest : FishingTest
{
    readonly string folder = Directory.CreateTempSubdirectory("ostrelle-round-").FullName;
    readonly GameServer server;

    public ServedRoundTest()
    {
        server = GameServer.Start(new ServerOptions(folder) { FirstPort = 0 });
        ServerLink.Use(server.Ports, server.Key);
        Platform.Web = new WebRequests();
        Player.Reset();
        StartGame();
        SkipLessons();
        GoTo(101);
    }

    [Fact]
    public void A_round_costs_its_energy_one_lure_and_a_little_wear()
    {
        var (energy, lures, worn) = (Player.energy, Player.GetRemainLureCount(301), Player.GetEquippedRodData()!.curDuration - 1);
        ExtRandom.Seed(3);
        GameLoop.Step(40);
        StateManager.Instance!.StartFishing();
        GoOnTo(eState.Battle);
        Fight(new());
        Assert.Equal(eState.Catch, State);
        GoOnTo(eState.Idle);
        Wait(() => Player.GetRemainLureCount(301) == lures - 1);

        Player.inventory.Reset();
        Net.SetJsonData(5002, new Protocol.Json_5002 { type = 0 }, false);
        Net.Energy_Sync();
        Wait(() => Player.GetEquippedRodData()?.IsOwned == true && Player.energy == energy - 1);
        Assert.Equal((lures - 1, worn), (Player.GetRemainLureCount(301), Player.GetEquippedRodData()!.curDuration));
    }

    public override void Dispose()
    {
        base.Dispose();
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
