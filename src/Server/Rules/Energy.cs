using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>What a cast costs, and how energy comes back.</summary>
public static class Energy
{
    public const int SecondsForOne = EnergyRules.MinutesForOne * 60;
    const long MillisecondsForOne = SecondsForOne * 1000L;

    static readonly Dictionary<int, int>
        ForBeginners = new() { [1] = EnergyRules.DayCast, [2] = EnergyRules.NightCast, [3] = EnergyRules.NightCast, [4] = 0 },
        ForExperienced = new(ForBeginners) { [1] = EnergyRules.NightCast };

    /// <summary>
    /// By the code of the water: odd map, even map, tournament, and duel or time attack.
    /// The last are paid for as a whole when they start.
    /// </summary>
    public static IReadOnlyDictionary<int, int> CastCosts(Account account) => account.Level < EnergyRules.Experienced ? ForBeginners : ForExperienced;

    public static void Grow(Account account, long now)
    {
        var missing = LevelRules.MostEnergy(account.Level) - account.Energy;
        if (missing <= 0 || now < account.EnergySince)
        {
            account.EnergySince = now;
            return;
        }
        var grown = (now - account.EnergySince) / MillisecondsForOne;
        account.Energy += (int)Math.Min(grown, missing);
        account.EnergySince = grown < missing ? account.EnergySince + grown * MillisecondsForOne : now;
    }

    /// <summary>When the next point arrives; with enough energy nothing grows, and this is one period ahead.</summary>
    public static long NextPoint(Account account) => account.EnergySince + MillisecondsForOne;

    public static void Spend(Account account, int amount, int code = 0)
    {
        Rule.Require(amount >= 0 && account.Energy >= amount, "too little energy", code);
        account.Energy -= amount;
    }
}
