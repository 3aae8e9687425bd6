/*
 * Sends a fresh TestServer requests for purchases, payments and rewards and checks the balance or
 * code in each answer. The constructor logs the client in, and the expected sums build on a new
 * account's 50 bucks, so the order of requests inside a test matters.
 */
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>Clients of the first years, and shops that today's client doesn't show.</summary>
public sealed class OlderClientTest : IDisposable
{
    /// <summary>
    /// Codes that come in place of the 1 of a granted request. Older is a gamever, not a code.
    /// </summary>
    const int Refused = 0, TooPoor = 2, NotYet = 3, Older = 20;

    readonly TestServer server = new();
    readonly TestClient client;

    public OlderClientTest()
    {
        client = server.Client;
        client.LogIn();
    }

    public void Dispose() => server.Dispose();

    /// <summary>Nobody gets bucks by saying so, and nothing is sold below its price.</summary>
    [Fact]
    public void Bucks_are_settled_by_the_price_table()
    {
        // The claimed 5000 is ignored. 1000700 costs 10 whatever sCoin says, two of 1000701 cost
        // 20, and the 20 left are too few for 1000600.
        Assert.Equal(50, client.Ask<Result_2000>(2000, new GameJsonData_Sync { sCoin = 5000 }).data.coin);
        Assert.Equal(40, client.Ask<Result_2000>(2000, new GameJsonData_Sync { sIndex = 1000700, sCoin = 1 }).data.coin);
        Assert.Equal(20, client.Ask<Result_2000>(2005, new GameJsonData_ItemBuy { itemindex = 1000701, itemcount = 2 }).data.coin);
        Assert.Equal(TooPoor, client.Code(2000, new GameJsonData_Sync { sIndex = 1000600 }));
        Assert.Equal(Refused, client.Code(2005, new GameJsonData_ItemBuy { itemindex = 1000701, itemcount = -2 }));
    }

    /// <summary>2002 chooses a name today.</summary>
    [Fact]
    public void A_number_means_what_it_meant_to_the_client()
    {
        // The server picks the meaning of 2002 by gamever: at 20 it answers with a balance, at 103
        // with the name.
        Assert.Equal(50, client.Ask<Result_2000>(2002, new GameJsonData_Repair { gamever = Older, id = 101 }).data.coin);
        Assert.Equal("Mossy", client.Ask<Result_2002>(2002, new Json_2002 { gamever = 103, nickName = "Mossy" }).data.nickName);
    }

    [Fact]
    public void A_payment_of_the_second_store_counts_once()
    {
        var paid = new Json_8006 { productID = 1, tabID = 1, txid = "a" };
        Assert.Equal(450, client.Ask<Result_8001>(8006, paid).data.bucks);
        Assert.Equal(450, client.Ask<Result_8001>(8006, paid).data.bucks);
        Assert.Equal(102, client.Ask<Result_8004>(8007, new Json_8007 { pIndex = 1, txid = "b" }).data.rodID);

        var boxes = client.Ask<Result_6016>(6016, new Json_6016()).data;
        Assert.Equal(-1, client.Code(6018, new Json_6018 { packageID = 1 }));
        var bought = client.Ask<Result_6018>(6018, new Json_6018 { packageID = 1, storeVer = boxes.storeVer }).data;
        // Of the 1450 bucks, 450 were there before 8007, which added 1000 along with the rod.
        Assert.Equal((1450 - boxes.packageStoreList[0].bucks, boxes.packageStoreList[0].rodID), (bought.myBucks, bought.rod_id));
    }

    [Fact]
    public void Every_fish_brings_a_gold_bar()
    {
        var first = client.Ask<Result_3015>(3015).data.event_reward_list[0];
        for (var i = 1; i <= first.eventCoin; i++)
        {
            // Asked before every catch, so each total below eventCoin is shown to be too little.
            Assert.Equal(NotYet, client.Code(3017));
            client.Catch(fish: 1, weight: 0.8f);
        }
        Assert.Equal(first.eventCoin, client.Ask<Result_3016>(3016).data.myECoin);
        // The tuple is evaluated from left to right, so 3016 is asked after 3017 has given the
        // reward.
        Assert.Equal((first.rewardID, first.eventCoin), (client.Ask<Result_3017>(3017).data.rewardID, client.Ask<Result_3016>(3016).data.getEventCoinReward));
        Assert.Equal(NotYet, client.Code(3017));
    }
}
