namespace Ostrelle.Server;

/// <summary>What may hang on a hook, and what it is worth.</summary>
public sealed class Catches(GameTables tables)
{
    const int Can = 900;
    const int Pearl = 901;
    const int TreasureBox = 902;
    /// <summary>Two golden fish, each as heavy as the first ordinary fish of its water.</summary>
    const int GoldFish = 801, BigGoldFish = 802;

    static readonly float[] ExperienceByMap = [10, 13, 18, 25, 38, 54, 72, 91, 112, 133, 152, 180, 210, 245, 260, 270, 291, 308];
    static readonly float[] ExperienceByGrade = [1.0f, 1.1f, 1.2f, 1.3f, 1.4f, 1.5f, 1.7f];

    public static bool IsFish(int id) => id < Can;

    /// <summary>Whether a species of the album, not a golden fish or a find.</summary>
    public bool IsSpecies(int id) => tables.Fish.ContainsKey(id);

    /// <summary>Refuses what doesn't live there or could not weigh that much.</summary>
    public void Check(Catch caught)
    {
        Rule.Require(caught.Grade is >= 0 and <= 6, $"there is no grade {caught.Grade}");
        if (!IsFish(caught.Fish))
        {
            Rule.Require(caught.Fish is Can or Pearl or TreasureBox, $"there is no find {caught.Fish}");
            return;
        }
        var known = caught.Fish is GoldFish or BigGoldFish
            ? tables.Fish.Values.Where(fish => !fish.IsRare && fish.LivesOn(caught.Map)).MinBy(fish => fish.Id)
            : tables.Fish.GetValueOrDefault(caught.Fish);
        var fish = Rule.Find(known, $"there is no fish {caught.Fish}");
        Rule.Require(fish.LivesOn(caught.Map), $"fish {caught.Fish} does not live on map {caught.Map}");
        Rule.Require(caught.Weight > 0 && caught.Weight <= fish.HeaviestOf(caught.Grade), $"fish {caught.Fish} can't weigh that much");
    }

    public int Price(Catch caught) => caught.Fish switch
    {
        GoldFish => 100,
        BigGoldFish => 200,
        _ => tables.Fish[caught.Fish].PriceOf(caught.Weight),
    };

    public int Experience(Account account, Catch caught)
    {
        if (!IsFish(caught.Fish))
            return 0;
        var map = Math.Clamp(caught.Map - Road.Maps[0], 0, ExperienceByMap.Length - 1);
        var experience = ExperienceByMap[map] * ExperienceByGrade[caught.Grade];
        if (FishRow.IsRareId(caught.Fish))
            experience += experience;
        var bonus = Bonus(account, GearKind.Lure) + Bonus(account, GearKind.Reel);
        return (int)MathF.Round((1 + bonus) * experience);
    }

    /// <summary>Coins and bucks that come with a find.</summary>
    public static (int Coins, int Bucks) Find(Account account, int id) => id switch
    {
        Can => (25, 0),
        Pearl => (0, 2),
        TreasureBox => ((account.Level - 1) * 50 + 550, 0),
        _ => (0, 0),
    };

    float Bonus(Account account, GearKind kind) =>
        account.EquippedGear(kind) is { } gear ? tables.Gear[gear.Id].ExperienceBonus : 0;
}
