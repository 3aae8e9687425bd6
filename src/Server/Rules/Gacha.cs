using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>What the surprise boxes hold. Rods and lines of a box lie between its two grades, the lower ones likelier.</summary>
public sealed class Gacha(GameTables tables, Rewards rewards)
{
    public static readonly (int Lowest, int Highest) NormalGrades = (1, 3), SpecialGrades = (3, 5);

    const int LuresInBox = 10;
    static readonly int[] Items = [ItemIds.ReelItem, ItemIds.Pheromone, ItemIds.LuckyItem];

    /// <summary>Puts it into the player's hands and tells the prize as the box shows it.</summary>
    public Result_5015.Result_5015_Inner_Inner DrawGear(Account account, (int Lowest, int Highest) grades)
    {
        var pool = tables.Gear.Values
            .Where(gear => gear.Kind is GearKind.Rod or GearKind.Line && gear.Grade >= grades.Lowest && gear.Grade <= grades.Highest)
            .SelectMany(gear => Enumerable.Repeat(gear.Id, 1 << (grades.Highest - gear.Grade) * 2))
            .ToArray();
        return Hand(account, Random.Shared.GetItems(pool, 1)[0], 1);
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
