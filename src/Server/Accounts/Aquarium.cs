namespace Ostrelle.Server;

/// <summary>The slots of a player's aquarium and the fish that grow in them.</summary>
public sealed class Aquarium
{
    public int OpenSlots { get; set; } = 5;
    public List<GrowingFish> Fish { get; set; } = [];
}
