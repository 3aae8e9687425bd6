/*
 * Gives the test client the moves of a player, as extension methods that each send one or more
 * packets. A catch is always cast, land, then report, and ClearRoad repeats that for each fish a
 * stage wants. They all go through Ask, so a refused packet throws at once.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Tests;

/// <summary>Fishes as the game does, packet by packet.</summary>
static class TestAngler
{
    public static void Cast(this TestClient client, int water = 1) => client.Ask<Result_6003>(6003, new Json_6003 { fishing_type = water });

    public static void Land(this TestClient client, int fish, int map = 101) =>
        client.Ask<Result_JsonBase>(2060, new Json_2060 { fishid = fish, mapIndex = map, bSuccess = 1 });

    public static Result_6023.Result_6023_Data Catch(this TestClient client, int fish, float weight, int experience = 10, int map = 101)
    {
        client.Cast();
        client.Land(fish, map);
        return client.Ask<Result_6023>(6023, new Json_6023 { fishid = fish, fishwe = weight, gExp = experience }).data;
    }

    /// <summary>Earns a star on each stage of the road up to one.</summary>
    public static void ClearRoad(this TestClient client, int lastStage)
    {
        // TakeWhile stops at the first id above lastStage, so this counts on the list being in
        // ascending order.
        foreach (var stage in client.Ask<Result_6019>(6019).data.questList.TakeWhile(stage => stage.questID <= lastStage))
        {
            // The server is told the running total, not one fish at a time. A goal of 3 sends 1, 2
            // and 3, then 3 once more with qEnd set to close the stage.
            for (var caught = 1; caught <= stage.goalCount; caught++)
            {
                client.Cast(water: 4);
                client.Land(stage.f_id, stage.mapNum);
                client.Ask<Result_6023>(6023, new Json_6023 { fishid = stage.f_id, fishwe = 0.1f, fishGrade = stage.f_grade });
                client.Ask<Result_6020>(6020, new Json_6020 { qID = stage.questID, qCount = caught });
            }
            client.Ask<Result_6020>(6020, new Json_6020 { qID = stage.questID, qCount = stage.goalCount, qEnd = 1 });
        }
    }

    public static int Sell(this TestClient client, int fish) =>
        client.Ask<Result_6005>(6005, new Json_6005 { fishid = fish.ToString() }).data.SC;

    /// <summary>
    /// Single throws if the player owns no such piece, or more than one.
    /// </summary>
    public static Result_5002.Result_5002_Data Gear(this TestClient client, int id) =>
        client.Ask<Result_5002>(5002).GetData.Single(gear => gear.rID == id);

    public static Result_4000.Result_4000_Data Balance(this TestClient client) => client.Ask<Result_4000>(4000).data;
}
