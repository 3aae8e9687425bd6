using System.Globalization;
using Ostrelle.Protocol;

namespace Ostrelle.Tests;

/// <summary>Fishes as the game does, packet by packet.</summary>
static class TestAngler
{
    public static void Cast(this TestClient client, int water = 1) => client.Ask<Result_6003>(6003, new Json_6003 { fishing_type = water });

    public static void Land(this TestClient client, int fish, int map = 101) =>
        client.Ask<Result_JsonBase>(2060, new Json_2060 { fishid = fish, mapIndex = map, bSuccess = 1 });

    public static Result_6023.Result_6023_Data Catch(this TestClient client, int fish, float weight, int experience = 10)
    {
        client.Cast();
        client.Land(fish);
        return client.Ask<Result_6023>(6023, new Json_6023 { fishid = fish, fishwe = weight, gExp = experience }).data;
    }

    public static int Sell(this TestClient client, int fish) =>
        client.Ask<Result_6005>(6005, new Json_6005 { fishid = fish.ToString(CultureInfo.InvariantCulture) }).data.SC;

    public static Result_5002.Result_5002_Data Gear(this TestClient client, int id) =>
        client.Ask<Result_5002>(5002).GetData.Single(gear => gear.rID == id);

    public static Result_4000.Result_4000_Data Balance(this TestClient client) => client.Ask<Result_4000>(4000).data;
}
