namespace Ostrelle.Protocol;

/// <summary>The numbers by which the price table knows everything that is sold.</summary>
public static class StoreIndex
{
    /// <summary>Rods, lines and lures follow by their ids.</summary>
    public const int Gear = 1000000;

    /// <summary>The first of each kind; the others follow.</summary>
    public const int Reels = 1000400, TackleBoxes = 1000500, CoinPacks = 1000600, EnergyPacks = 1000610, Consumables = 1000700;

    /// <summary>A single trip to a water that is closed, and the waters themselves by their numbers.</summary>
    public const int OneTrip = 1000799, Maps = 1000800;

    public const int PowerUp = 1000914, TankUpgrades = 1002000, PowerItem = 1003000, QuickHook = 1003001;

    public const int TenDraws = 1004001, FriendPointDraw = 1004004;
    public const int NormalDraw = 1004100, SpecialDraw = 1004102, FiveSpecialDraws = 1004103, NormalDrawForShells = 1004104, SpecialDrawForShells = 1004105;

    public static int OfGear(int id) => id >= GearRules.FirstReel ? Reels + id - GearRules.FirstReel : Gear + id;

    /// <summary>The piece of gear that is sold under the number.</summary>
    public static int GearOf(int index) => index >= Reels ? GearRules.FirstReel + index - Reels : index - Gear;
}
