using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What has bitten: the fight, the result and the log read it here. It keeps the values of the bite while the fight tires the live record.</summary>
public sealed class FishManager : Component
{
    public static FishManager? Instance => Living<FishManager>.One;

    /// <summary>The models of what is no fish, by number from 900 on.</summary>
    public static readonly string[] ItemModels = ["Can", "Pearl", "TreasureBox", "Bottle"];

    FishData record = null!;

    /// <summary>900 and up is no fish: 900 a can, 901 a pearl, 902 a treasure box, 903 a bottle.</summary>
    public int fishId;

    /// <summary>None when nothing is on the hook.</summary>
    public FishData? fishData { get; private set; }
    public Vector3 StartPos { get; set; }

    public override void Created() => record = new SceneObject("FishRecord", Object).Add<FishData>();

    public void SelectFish(FishData data)
    {
        fishId = data.id;
        data.CloneData(record);
        record.prefabPath = data.prefabPath;
        fishData = record;
    }

    public void SelectGoldFish(FishData data) => SelectFish(data);
    public void SelectItem(FishData item) => SelectFish(item);
    public void RestFishObject() => fishData = null;
}
