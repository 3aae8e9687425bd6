namespace Ostrelle.Game;

/// <summary>A fish in the older tank.</summary>
public sealed record TankFish(int Id, int Grade, float Size, int Price);

/// <summary>The older tank: it keeps caught fish, and grows level by level. Each level holds more of them, and better ones.</summary>
public sealed class FishTank
{
    public const int maxLevel = 6;

    const int Species = 162;

    static readonly int[] m_iMaxFishCount = [5, 7, 9, 11, 13, 15, 20];

    /// <summary>Whether the upgrade from a level is paid in bucks.</summary>
    public static readonly bool[] m_bBucksUpgrade = [false, false, true, true, true, true];

    public int level { get; private set; }

    /// <summary>The best grade that it takes.</summary>
    public int limitGrade => level;
    public int maxFishCount => m_iMaxFishCount[level];
    public int[] m_iUpgradeCost { get; } = new int[maxLevel];
    public List<TankFish> fishDataList { get; } = [];
    public float[] bestSizeList { get; } = new float[Species];

    /// <summary>What all of them would sell for.</summary>
    public int TotalFishCost => fishDataList.Sum(fish => fish.Price) * (Player.Instance.UseCoinBooster ? 2 : 1);

    /// <summary>False when it is too good for this tank, or there is no room.</summary>
    public bool AddFishData(FishData fish)
    {
        if (fish.level > limitGrade || fishDataList.Count >= maxFishCount)
            return false;
        fishDataList.Add(Copy(fish, fish.level));
        return true;
    }

    /// <summary>From an earlier day: it is there already, and only its grade is found anew.</summary>
    public void LaodFishData(FishData fish) => fishDataList.Add(Copy(fish, GlobalData.GetGrade(fish.Size, fish.baseSize, fish.level)));

    public void Upgrade() => SetLevel(level + 1);
    public void SetLevel(int wanted) => level = Math.Min(wanted, maxLevel);

    public void Reset()
    {
        fishDataList.Clear();
        Array.Clear(bestSizeList);
    }

    static TankFish Copy(FishData fish, int grade) =>
        new(fish.id, grade, fish.Size, Hub.GetFishPrice(fish.id, fish.priceRatio, fish.Size));
}
