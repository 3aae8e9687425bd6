/*
 * Shows packages, offers one gear pack and delivers what was bought. The two buying requests meet
 * in Buy, which counts the purchase per package and either gives the items directly or sends them
 * by mail. That count, read through Bought, decides which pack is offered next and is listed
 * beside each package. Placeholders for any rod, line or lure are turned into real gear for the
 * player by Choose, both for display and for direct delivery.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Packages for money: gear packs are handed over at once, the others come by mail.</summary>
public sealed class PackagePackets(GameTables tables, SuitableGear suitable, Rewards rewards, Pictures pictures, GameClock clock) : IPackets
{
    const int NoOffer = 2;
    const int GearPack = 2;

    public void Register(PacketTable packets)
    {
        packets.Ask(8003, Offer);
        packets.Ask<Json_8008>(8008, List);
        // This request and the next differ only in the field that carries the purchase number.
        packets.Change<Json_8004>(8004, (account, request) => Buy(account, request.pIndex, request.signdata));
        packets.Change<Json_8007>(8007, (account, request) => Buy(account, request.pIndex, request.txid));
    }

    /// <summary>The first gear pack that the player can still buy.</summary>
    Result_8003 Offer(Account account)
    {
        // The order of the table decides. With a maxCount of 1, a pack is offered while its count
        // is 0; once it is bought, 1 < 1 fails and the next gear pack has its turn.
        var offer = tables.Packages.FirstOrDefault(package => package.pType == GearPack && Bought(account, package) < package.maxCount);
        return offer == null || !pictures.AreThere || account.IsNewcomer(clock)
            ? new() { ret = NoOffer }
            : new()
            {
                data =
                {
                    pIndex = offer.pIndex, price = offer.price, URL = Picture("offer_gear", offer),
                    pList = [.. offer.items.Select(item => new ContentList { pID = Choose(account, item.pID), pCount = item.pCount })],
                },
            };
    }

    Result_8008 List(Account account, Json_8008 request)
    {
        // Without pictures all three lists go out empty, and only the reset time is filled in.
        var packages = pictures.AreThere ? tables.Packages.Where(package => package.pType == request.type).ToList() : [];
        return new()
        {
            data =
            {
                resetTime = clock.NextWeek,
                package_list = [.. packages.Select(package => new PackageListData
                {
                    pIndex = package.pIndex, pType = package.pType, price = package.price, maxCount = package.maxCount,
                    pURL = Picture(package.picture, package),
                })],
                pItemList = [.. packages.SelectMany(package => package.items, (package, item) => new PackageItemData
                {
                    pIndex = package.pIndex, pID = Choose(account, item.pID), pCount = item.pCount,
                })],
                buyList = [.. packages.Select(package => new BuyListData { pIndex = package.pIndex, buyCount = Bought(account, package) })],
            },
        };
    }

    /// <summary>It is paid already, so it is handed over. The lists see to it that nobody buys more than there is.</summary>
    /// <param name="purchase">The number that the store has given it.</param>
    Result_8004 Buy(Account account, int index, string? purchase)
    {
        // The package is looked up before the purchase number is tested, so an unknown index ends
        // here with nothing counted or given.
        var package = Rule.Find(tables.Packages.FirstOrDefault(package => package.pIndex == index), $"there is no package {index}");
        var reply = new Result_8004();
        // A purchase number that is not new skips the whole delivery, so a repeated request can't
        // hand the items over twice. It still gets a normal reply with the present balances, but
        // without any added amounts.
        if (account.IsNewPurchase(purchase))
        {
            account.Packages.Bought[package.pIndex] = Bought(account, package) + 1;
            foreach (var item in package.items)
                if (package.pType == GearPack)
                    HandOver(account, item, reply.data);
                else
                    rewards.Send(account, MailTitle.Package, item.pID, item.pCount);
        }
        (reply.data.bucks, reply.data.coin, reply.data.energy) = (account.Bucks, account.Coins, account.Energy);
        return reply;
    }

    /// <summary>
    /// Gives one item and notes it in the reply. Bucks, coins and energy are told apart by the
    /// item's own id, gear by the kind of what was really given, because the id may have been a
    /// placeholder. The reply has a single slot for each kind of gear.
    /// </summary>
    void HandOver(Account account, ContentList item, Result_8004.Result_8004_Inner reply)
    {
        var gear = rewards.Give(account, Choose(account, item.pID), item.pCount);
        switch (item.pID)
        {
            case PrizeIds.Bucks: reply.add_bucks = item.pCount; break;
            case PrizeIds.Coins: reply.add_coin = item.pCount; break;
            case PrizeIds.Energy: reply.add_energy = item.pCount; break;
        }
        // Without gear the kind is null, no case matches and the gear slots stay as they are.
        switch (gear?.Kind)
        {
            case GearKind.Rod: (reply.rodID, reply.rodIndex, reply.rodCount) = (gear.Id, gear.Row, item.pCount); break;
            case GearKind.Line: (reply.lineID, reply.lineIndex, reply.lineCount) = (gear.Id, gear.Row, item.pCount); break;
            case GearKind.Lure: (reply.lureID, reply.lureIndex, reply.lureCount) = (gear.Id, gear.Row, item.pCount); break;
        }
    }

    /// <summary>
    /// Works the choice out anew at each call, so it follows the account as it is at that moment.
    /// Ids that are not placeholders pass through unchanged.
    /// </summary>
    int Choose(Account account, int reward) => reward switch
    {
        PrizeIds.AnyRod => suitable.Best(account, GearKind.Rod).Id,
        PrizeIds.AnyLine => suitable.Best(account, GearKind.Line).Id,
        PrizeIds.AnyLure => suitable.Best(account, GearKind.Lure).Id,
        _ => reward,
    };

    /// <summary>Its name says what the package holds.</summary>
    string Picture(string name, PackageRow package) => pictures.Url($"{name}_{string.Join('_', package.items.Select(item => item.pID))}");

    /// <summary>
    /// A package that was never bought has no entry and counts as 0.
    /// </summary>
    static int Bought(Account account, PackageRow package) => account.Packages.Bought.GetValueOrDefault(package.pIndex);
}
