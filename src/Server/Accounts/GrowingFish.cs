using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>A fish in a slot of the aquarium.</summary>
public sealed class GrowingFish
{
    /// <summary>The slot, from 1.</summary>
    public int Position { get; set; }
    public int Fish { get; set; }
    public int Grade { get; set; }
    public float Weight { get; set; }
    /// <summary>As the packets number it: 0 normal, 1 with energy, 2 in the lesson, 3 for an advert.</summary>
    public int GrowType { get; set; }
    public int BasePrice { get; set; }
    public int GrownPrice { get; set; }
    public long Start { get; set; }
    public long End { get; set; }
    public Gift Gift { get; set; } = new();
    public bool IsLocked { get; set; }

    public bool IsRare => FishRules.IsRare(Fish);

    /// <summary>To another time, with all that belongs to it.</summary>
    public void Move(long milliseconds)
    {
        (Start, End) = (Start + milliseconds, End + milliseconds);
        (Gift.Start, Gift.End) = (Gift.Start + milliseconds, Gift.End + milliseconds);
    }

    public bool CanBeSold(long now) => now >= End && !IsLocked;
}
