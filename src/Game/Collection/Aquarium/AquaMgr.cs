using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The fish that swim in the tank, one for each place that is taken.</summary>
public sealed class AquaMgr : Component
{
    /// <summary>More than these are drawn smaller.</summary>
    const float MostLarge = 5.5f;

    readonly Dictionary<AquaSlotData, AquariumFish> swimming = [];

    /// <summary>They have the whole tank, not only what the list leaves of it.</summary>
    public bool IsWide { get; set; }

    public void Show(List<AquaSlotData> fish)
    {
        foreach (var gone in swimming.Keys.Except(fish).ToArray())
            RemoveAquaFish(gone);
        foreach (var one in fish.Except(swimming.Keys).ToArray())
            swimming[one] = AquariumFish.MakeAquaFish(this, one.f_id);
        // each has a height of its own, so that they pass each other
        foreach (var (lane, one) in swimming.Values.Index())
            (one.Lane, one.Size) = ((lane + 0.5f) / swimming.Count, MathF.Min(1, MostLarge / swimming.Count));
    }

    public void ExitAqua() => Show([]);

    void RemoveAquaFish(AquaSlotData fish)
    {
        Objects.DestroyNow(swimming[fish].Object);
        swimming.Remove(fish);
    }
}
