using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>What the surprise boxes hold.</summary>
public sealed class Gacha(Rewards rewards, SuitableGear suitable)
{
    const int LuresInBox = 10;
    static readonly int[] Items = [PrizeIds.ReelItem, PrizeIds.Pheromone, PrizeIds.LuckyItem];

    /// <summary>The lowest and the highest grade in a box.</summary>
    public (int Lowest, int Highest) Grades(Account account, bool isSpecial)
    {
        var grades = Inside(account, isSpecial).Select(gear => gear.Grade).ToList();
        return (grades.Min(), grades.Max());
    }

    /// <summary>Puts it into the player's hands and tells the prize as the box shows it.</summary>
    public Result_5015.Result_5015_Inner_Inner DrawGear(Account account, bool isSpecial) =>
        Hand(account, OneOf(Inside(account, isSpecial)).Id, 1);

    GearRow[] Inside(Account account, bool isSpecial) =>
        [.. GearRoad.InBox(suitable.For(account, GearKind.Rod), isSpecial), .. GearRoad.InBox(suitable.For(account, GearKind.Line), isSpecial)];

    public Result_5015.Result_5015_Inner_Inner DrawSupplies(Account account)
    {
        if (Random.Shared.Next(2) == 0)
            return Hand(account, OneOf(Items), 1);
        return Hand(account, OneOf([.. suitable.Lures(account)]).Id, LuresInBox);
    }

    public Result_5015.Result_5015_Inner_Inner Hand(Account account, int id, int amount)
    {
        var gear = rewards.Give(account, id, amount);
        return new() { gacha_get_id = id, gacha_get_value = amount, gacha_get_index = gear?.Row ?? 0 };
    }

    static T OneOf<T>(T[] all) => Random.Shared.GetItems(all, 1)[0];

    /// <summary>The answer to a draw: its prizes and what the player has now.</summary>
    public static Result_5015 Describe(Account account, params IEnumerable<Result_5015.Result_5015_Inner_Inner> prizes) => new()
    {
        data =
        {
            items = [.. prizes], SC = account.Coins, bucks = account.Bucks, pPoint = account.FriendPoints, token = account.GotchaPoints, gaPoint = account.BonusPoints,
            t1000_time = account.NextFreeDraw, t1001_time = account.NextFreeSpecialDraw,
        },
    };
}
