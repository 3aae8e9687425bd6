using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The fish that swim in the tank, one for each place that is taken.</summary>
public sealed class AquaMgr : Component
{
    readonly Dictionary<AquaSlotData, AquariumFish> swimming = [];

    /// <summary>They have the whole tank, not only what the list leaves of it.</summary>
    public bool IsWide { get; set; }

    public void Show(List<AquaSlotData> fish)
    {
        foreach (var gone in swimming.Keys.Except(fish).ToArray())
            RemoveAquaFish(gone);
        foreach (var one in fish.Except(swimming.Keys).ToArray())
            swimming[one] = AquariumFish.MakeAquaFish(this, one.f_id);
    }

    public void ExitAqua() => Show([]);

    void RemoveAquaFish(AquaSlotData fish)
    {
        Objects.DestroyNow(swimming[fish].Object);
        swimming.Remove(fish);
    }
}
