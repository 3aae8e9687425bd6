using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>What may hang on a hook, and what it is worth.</summary>
public sealed class Catches(GameTables tables)
{
    public static bool IsFish(int id) => id < FishRules.FirstItem;

    /// <summary>Whether a species of the album, not a golden fish or a find.</summary>
    public bool IsSpecies(int id) => tables.Fish.ContainsKey(id);

    /// <summary>Refuses what doesn't live there or could not weigh that much.</summary>
    public void Check(Catch caught)
    {
        Rule.Require(caught.Grade is >= 0 and <= 6, $"there is no grade {caught.Grade}");
        if (!IsFish(caught.Fish))
        {
            Rule.Require(caught.Fish is FishRules.Can or FishRules.Pearl or FishRules.TreasureBox, $"there is no find {caught.Fish}");
            return;
        }
        var known = caught.Fish is FishRules.GoldFish or FishRules.BigGoldFish
            ? tables.Fish.Values.Where(fish => !fish.IsRare && fish.LivesOn(caught.Map)).MinBy(fish => fish.Id)
            : tables.Fish.GetValueOrDefault(caught.Fish);
        var fish = Rule.Find(known, $"there is no fish {caught.Fish}");
        Rule.Require(IsAtHome(caught) || IsGuest(caught), $"fish {caught.Fish} does not live on map {caught.Map}");
        Rule.Require(caught.Weight > 0 && caught.Weight <= fish.HeaviestOf(caught.Grade), $"fish {caught.Fish} can't weigh that much");
    }

    /// <summary>Whether it counts for the water's own species.</summary>
    public bool IsAtHome(Catch caught) => tables.Fish.GetValueOrDefault(caught.Fish)?.LivesOn(caught.Map) ?? true;

    /// <summary>A stage of the road may ask for fish from elsewhere; they come there for it.</summary>
    bool IsGuest(Catch caught) => tables.Stages.Values.Any(stage => stage.mapNum == caught.Map && stage.f_id == caught.Fish);

    public int Price(Catch caught) => FishRules.Price(caught.Fish, tables.Fish.GetValueOrDefault(caught.Fish)?.PriceRatio ?? 0, caught.Weight);

    public int Experience(Account account, Catch caught) => !IsFish(caught.Fish) ? 0
        : FishRules.Experience(caught.Map, caught.Grade, caught.Fish, Bonus(account, GearKind.Lure) + Bonus(account, GearKind.Reel));

    /// <summary>Coins and bucks that come with a find.</summary>
    public static (int Coins, int Bucks) Find(Account account, int id) => id switch
    {
        FishRules.Can => (FishRules.CanCoins, 0),
        FishRules.Pearl => (0, FishRules.PearlBucks),
        FishRules.TreasureBox => (FishRules.TreasureCoins(account.Level), 0),
        _ => (0, 0),
    };

    float Bonus(Account account, GearKind kind) =>
        account.EquippedGear(kind) is { } gear ? tables.Gear[gear.Id].ExperienceBonus : 0;
}
