using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>What the surprise boxes hold.</summary>
public sealed class Gacha(GameTables tables, Rewards rewards, SuitableGear suitable)
{
    /// <summary>How many of the newest rods, and as many lines, can be in a box.</summary>
    const int InNormalBox = 5, InSpecialBox = 2;

    const int LuresInBox = 10;
    static readonly int[] Items = [ItemIds.ReelItem, ItemIds.Pheromone, ItemIds.LuckyItem];

    /// <summary>The lowest and the highest grade in a box.</summary>
    public (int Lowest, int Highest) Grades(Account account, bool isSpecial)
    {
        var grades = Inside(account, isSpecial).Select(gear => gear.Grade).ToList();
        return (grades.Min(), grades.Max());
    }

    /// <summary>Puts it into the player's hands and tells the prize as the box shows it.</summary>
    public Result_5015.Result_5015_Inner_Inner DrawGear(Account account, bool isSpecial) =>
        Hand(account, Random.Shared.GetItems(Inside(account, isSpecial), 1)[0].Id, 1);

    GearRow[] Inside(Account account, bool isSpecial)
    {
        var count = isSpecial ? InSpecialBox : InNormalBox;
        return [.. suitable.For(account, GearKind.Rod).Take(count), .. suitable.For(account, GearKind.Line).Take(count)];
    }

    public Result_5015.Result_5015_Inner_Inner DrawSupplies(Account account)
    {
        if (Random.Shared.Next(2) == 0)
            return Hand(account, Random.Shared.GetItems(Items, 1)[0], 1);
        var lures = tables.Gear.Values.Where(gear => gear.Kind == GearKind.Lure && !gear.IsSoldForBucks).Select(gear => gear.Id).ToArray();
        return Hand(account, Random.Shared.GetItems(lures, 1)[0], LuresInBox);
    }

    public Result_5015.Result_5015_Inner_Inner Hand(Account account, int id, int amount)
    {
        var gear = rewards.Give(account, id, amount);
        return new() { gacha_get_id = id, gacha_get_value = amount, gacha_get_index = gear?.Row ?? 0 };
    }

    /// <summary>The answer to a draw: its prizes and what the player has now.</summary>
    public static Result_5015 Describe(Account account, params IEnumerable<Result_5015.Result_5015_Inner_Inner> prizes) => new()
    {
        data =
        {
            items = [.. prizes], SC = account.Coins, bucks = account.Bucks, pPoint = account.FriendPoints, token = account.GotchaPoints,
            t1000_time = account.NextFreeDraw, t1001_time = account.NextFreeSpecialDraw,
        },
    };
}
