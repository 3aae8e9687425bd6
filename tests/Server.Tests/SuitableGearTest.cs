/*
 * Checks which rods, lines and lures the server finds fit for a player, and that boxes, shop and
 * packs keep to them. The first two tests call the server's classes directly with the real game
 * tables and a hand-made account. The others go through a test server, where a new player is
 * offered only the lowest gear.
 */
using Ostrelle.Protocol;
using Ostrelle.Server;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>A rod that is too good leaves the fish no chance, and the road no fight.</summary>
public sealed class SuitableGearTest
{
    /// <summary>
    /// Both limits count: with 100 stages, a drop from level 30 to 3 lowers the rod from 107 to 104
    /// and the line from 207 to 204, while the lure stays 338.
    /// </summary>
    [Theory]
    [InlineData(0, 30, 102, 202, 301)]
    [InlineData(100, 30, 107, 207, 338)]
    [InlineData(100, 3, 104, 204, 338)]
    [InlineData(409, 30, 125, 223, 340)]
    public void New_gear_comes_with_the_road_and_the_players_level(int stages, int level, int rod, int line, int lure)
    {
        var tables = new GameTables(Path.Combine(AppContext.BaseDirectory, "assets", "Data"));
        var account = new Account { Level = level };
        // Stage ids start at 1001, so 100 stages fill 1001 to 1100 and 0 leaves the road
        // untouched. One star is enough to count as cleared.
        for (var stage = 1; stage <= stages; stage++)
            account.Quests.Stages[1000 + stage] = new() { Stars = 1 };

        var suitable = new SuitableGear(tables, new Road(tables));
        Assert.Equal([rod, line, lure], new[] { GearKind.Rod, GearKind.Line, GearKind.Lure }.Select(kind => suitable.Best(account, kind).Id));
    }

    [Fact]
    public void Gear_that_had_more_upgrades_once_is_fully_upgraded()
    {
        var tables = new GameTables(Path.Combine(AppContext.BaseDirectory, "assets", "Data"));
        var account = new Account { Gear = [new() { Kind = GearKind.Rod, Id = 101, Level = 9 }, new() { Kind = GearKind.Line, Id = 201, Level = 2 }] };
        new GearPackets(tables, new(tables, new(TimeProvider.System)), new(tables)).CatchUp(account);
        // CatchUp changes the account in place: the rod's level 9 becomes the table's maximum, and
        // the line's 2 stays as it is.
        Assert.Equal([tables.Gear[101].MaxLevel, 2], account.Gear.Select(gear => gear.Level));
    }

    [Fact]
    public void Boxes_and_shop_hold_suitable_gear_only()
    {
        using var server = new TestServer();
        server.Client.LogIn();
        var boxes = server.Client.Ask<Result_5016>(5016).data;
        Assert.Equal((1, 1, 1, 1), (boxes.n_type1, boxes.n_type2, boxes.a_type1, boxes.a_type2));
        Assert.Equal([101, 102, 201, 202], server.Client.Ask<Result_5023>(5023).data.equip_list.Select(offer => offer.eIndex));
        // Packet 5022 takes and returns the same shapes as 5015, hence the names. The draw may
        // give any of the four pieces, so the next check accepts each.
        var prize = Assert.Single(server.Client.Ask<Result_5015>(5022, new Json_5015 { shopindex = 1004102, free = 1 }).data.items);
        Assert.Contains(prize.gacha_get_id, new[] { 101, 102, 201, 202 });
        var box = Assert.Single(server.Client.Ask<Result_6016>(6016, new Json_6016()).data.packageStoreList);
        Assert.Equal((102, 202), (box.rodID, box.lineID));
        Assert.Equal(0, server.Client.Code(5005, new Json_5005 { shopindex = 1000501 }));
    }

    [Fact]
    public void The_gear_shop_sells_nothing_unseen_and_each_piece_three_times_a_day()
    {
        using var server = new TestServer();
        server.Client.LogIn();
        const int tooPoor = 2, soldOut = 3, changed = 4;
        var first = new Json_5024 { bType = 1 };
        // The shop sells only from a list the player has asked for that day. Seeing it turns the
        // refusal from changed into tooPoor, and a new day makes it changed again.
        server.Client.Ask<Result_5023>(5023);
        Assert.Equal(tooPoor, server.Client.Code(5024, first));

        server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Equal(changed, server.Client.Code(5024, first));
        server.Client.Ask<Result_5023>(5023);
        Assert.Equal(tooPoor, server.Client.Code(5024, first));

        // nine records pay for three copies
        for (var caught = 0; caught < 10; caught++)
            server.Client.Catch(fish: 1, weight: 0.8f + caught * 0.001f);
        // Each catch was a gram-like step of 0.001 heavier than the last, which made the records
        // that pay here. The fourth purchase meets the daily limit.
        Assert.Equal([1, 1, 1, soldOut], Enumerable.Range(0, 4).Select(_ => server.Client.Code(5024, first)));
    }
}
