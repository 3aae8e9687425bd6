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
        foreach (var (gone, body) in swimming.Where(one => !fish.Contains(one.Key)).ToArray())
        {
            Objects.DestroyNow(body.Object);
            swimming.Remove(gone);
        }
        foreach (var one in fish)
            if (!swimming.ContainsKey(one))
                swimming[one] = AquariumFish.Make(this, one.f_id);
    }
}
