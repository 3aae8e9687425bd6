namespace Ostrelle.Server;

/// <summary>What shops sell only so often in a day. A new day starts a new list.</summary>
public sealed class DailyPurchases
{
    public int Energy { get; set; }
    /// <summary>Copies bought by gear id.</summary>
    public Dictionary<int, int> Gear { get; set; } = [];
    /// <summary>The gear shop as the player saw it last.</summary>
    public List<int> GearOffers { get; set; } = [];
}
