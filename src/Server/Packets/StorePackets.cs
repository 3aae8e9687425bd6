/*
 * Runs the recharge store, whose products are found by tab and number together. The tab decides
 * how a product may be paid for: coins and energy go through BuyForBucks, bucks and membership
 * through BuyForMoney. The first checks the list version and the day's energy limit, the second
 * delivers only for a new purchase number. Replies about membership work out its state from the
 * current game time.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The recharge store: bucks and membership for money, coins and energy for bucks.</summary>
public sealed class StorePackets(GameTables tables, HarbourClub club, GameClock clock) : IPackets
{
    const int StoreVersion = 1;
    const int BucksTab = 1, CoinsTab = 2, EnergyTab = 3, MembershipTab = 10;
    const int EnergyPacksADay = 5;

    public void Register(PacketTable packets)
    {
        packets.Ask<Json_6015>(6015, List);
        packets.Change<Json_6017>(6017, BuyForBucks);
        // The two requests for money differ only in the field that holds the purchase number.
        packets.Change<Json_8001>(8001, (account, request) => BuyForMoney(account, request.tabID, request.productID, request.signdata));
        packets.Change<Json_8006>(8006, (account, request) => BuyForMoney(account, request.tabID, request.productID, request.txid));
        packets.Ask(6014, ShowMembership);
    }

    /// <summary>
    /// The version decides only the result code; the products are sent even when the player has the
    /// same list.
    /// </summary>
    Result_6015 List(Account account, Json_6015 request) => new()
    {
        ret = request.storeVer == StoreVersion ? Json_6015.SameList : 0,
        data =
        {
            bucksStoreList = [.. tables.Store], storeVer = StoreVersion,
            energyBuyCount = account.Purchases.Energy, energyBuyCountMax = EnergyPacksADay,
        },
    };

    Result_6017 BuyForBucks(Account account, Json_6017 request)
    {
        // Somebody with an old list may have seen other prices, so nothing is sold from it.
        Rule.Require(request.storeVer == StoreVersion, "the list is old", Json_6017.OldList);
        var product = Find(request.tabID, request.productID);
        // After this check a product that isn't coins must be energy, which the else branch below
        // relies on.
        Rule.Require(product.tabID is CoinsTab or EnergyTab, "it is sold for money");
        account.PayBucks(PackRules.PriceOf(product));
        if (product.tabID == CoinsTab)
            account.Coins += PackRules.AmountOf(product);
        else
        {
            // Four packs bought today still allow a fifth, which brings the count to 5; the next
            // is refused. Coins have no such limit.
            Rule.Require(account.Purchases.Energy < EnergyPacksADay, "no more energy is sold today");
            account.Purchases.Energy++;
            account.Energy += PackRules.AmountOf(product);
        }
        return new() { data = { energyBuyCount = account.Purchases.Energy, myBucks = account.Bucks, myCoin = account.Coins, myEnergy = account.Energy } };
    }

    /// <param name="purchase">The number that the store has given it.</param>
    Result_8001 BuyForMoney(Account account, int tab, int productID, string? purchase)
    {
        var product = Find(tab, productID);
        Rule.Require(product.tabID is BucksTab or MembershipTab, "it is not sold for money");
        // A number seen before delivers nothing, but the reply still shows the present bucks and
        // membership, so a repeated request ends normally.
        if (account.IsNewPurchase(purchase))
            Deliver(account, product);
        return new()
        {
            data =
            {
                bucks = account.Bucks, isMember = account.Membership.IsOn(clock.Now) ? 1 : 0, memberEndTime = account.Membership.End,
                memberFreeEndTime = account.Membership.FreeEnd, remainDay = account.Membership.DaysLeft(clock.Now), vipMax = account.Membership.Days,
            },
        };
    }

    /// <summary>
    /// Membership leaves early and doesn't touch BucksPurchases, so it doesn't use up the doubling.
    /// For bucks the counter is compared before it goes up: at 0 a getAmount of 100 brings 200, and
    /// from then on PackRules decides the amount.
    /// </summary>
    void Deliver(Account account, BucksShopData product)
    {
        if (product.tabID == MembershipTab)
        {
            club.Join(account, product.getAmount);
            return;
        }
        // The first one ever is doubled.
        account.Bucks += account.BucksPurchases++ == 0 ? product.getAmount * 2 : PackRules.AmountOf(product);
    }

    Result_6014 ShowMembership(Account account) => new()
    {
        data =
        {
            isMember = account.Membership.IsOn(clock.Now) ? 1 : 0, remainDay = account.Membership.DaysLeft(clock.Now),
            memberEndTime = account.Membership.End, memberFreeEndTime = account.Membership.FreeEnd,
        },
    };

    /// <summary>
    /// Both numbers must match, so a product can't be bought under another tab and slip past the
    /// checks on how it is paid.
    /// </summary>
    BucksShopData Find(int tab, int product) =>
        Rule.Find(tables.Store.FirstOrDefault(row => row.tabID == tab && row.productID == product), $"the store has no product {tab}/{product}");
}
