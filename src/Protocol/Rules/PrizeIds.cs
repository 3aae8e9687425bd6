namespace Ostrelle.Protocol;

/// <summary>The numbers of what mails, draws and shops hold besides gear.</summary>
public static class PrizeIds
{
    /// <summary>Consumables, which a player holds in stock.</summary>
    public const int FirstItem = 408, LastItem = 418;

    /// <summary>Those that are switched on for the next casts.</summary>
    public const int ReelItem = 408, Pheromone = 409, LuckyItem = 410;

    public const int LineCoating = 412, StrengthBooster = 413, TensionBooster = 414;

    /// <summary>Those that are used in a fight by hand.</summary>
    public const int PowerItem = 417, QuickHook = 418;

    /// <summary>Counted in hours.</summary>
    public const int Membership = 419;

    public const int Coins = 900, Bucks = 901, Energy = 902, FriendPoints = 903, GotchaPoints = 904;

    /// <summary>Only missions pay it. It counts at once and can't be sent.</summary>
    public const int Experience = 905;

    /// <summary>The newest that suits who gets it.</summary>
    public const int AnyRod = 100, AnyLine = 200, AnyLure = 300;

    /// <summary>Surprise boxes that come by mail.</summary>
    public const int NormalTicket = 1000, SpecialTicket = 1001, OtherSpecialTicket = 1002;

    static readonly int[] Quests = [Coins, Bucks, GotchaPoints, Energy], Missions = [Coins, Experience, GotchaPoints, Energy, Pheromone, LuckyItem];

    /// <summary>What stages, waters, stars and the album pay, by the number in their tables; 0 where the number means something else, such as a new map.</summary>
    public static int OfQuest(int kind) => Quests.ElementAtOrDefault(kind);

    /// <summary>What daily missions pay, by the number in their table.</summary>
    public static int OfMission(int kind) => Missions[kind];

    public static bool IsItem(int id) => id is >= FirstItem and <= LastItem;

    public static bool IsTicket(int id) => id is >= NormalTicket and <= OtherSpecialTicket;

    public static bool IsForCasts(int id) => id is >= ReelItem and <= LuckyItem;
}
