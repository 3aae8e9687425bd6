using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// The signed-in player. The server knows better: replies bring totals and overwrite what stands here. Levels count from 0.
/// </summary>
public sealed partial class Player : Component
{
    public const int Max_Map = 14;
    public const float BaseExp = 100, AddExp = 70;
    const int SpeciesCount = 162;

    float[] bestSizeList = new float[SpeciesCount];

    public RankUpManager rankMan = null!;
    public string PlayerName { get; set; } = "Player1";

    /// <summary>What the server says before a reward's effect has played; shown afterwards. A total that is shown at once replaces it.</summary>
    public int tempCoins, tempBucks;
    public int coins { get; set => field = tempCoins = value; }
    public int bucks { get; set => field = tempBucks = value; }
    public int GotchaPoint { get; set; }
    public int GaPoint { get; set; }
    public int FriendPoint { get; set; }

    /// <summary>Purchases so far; 0 still has the bonus of the first.</summary>
    public int ChargeCount { get; set; }

    // experience
    public float CurExp { get; set; }
    public float NextExp { get; set; }
    public bool IsLevelUp { get; set; }

    // membership
    public bool IsVIP { get; set; }
    public bool IsFreeVIP { get; set; }
    public bool IsTotalVIP => IsVIP || IsFreeVIP;
    public long VipEndTime { get; set; }
    public long VipFreeEndTime { get; set; }
    public int VipRemainDays { get; set; }
    public int VipEnergy { get; set; }

    // ranks
    public int WorldRanking { get; set; }
    public int BeforeWorldRanking { get; set; }
    public int BeforeTournamentRanking { get; set; }
    public string? EquipCheckNickName { get; set; }
    public int EquipCheckUserIndex { get; set; }

    /// <summary>1 where map 101 and on is open.</summary>
    public int[] mMapOpen = [1, .. new int[23]];

    public Inventory inventory { get; } = new();
    public int MaxReelType { get; set; }
    public int TempUpgrade { get; set; }
    public int[] instantFishTankUp = [2, 4, 6, 8, 10, 12, 14, 16, 18, 20];
    public int TempPowerUp = 20;
    public bool IsShowEquipMentPreView = true;

    // the fight
    public int TempPowerUpStr { get; set; }
    public float PowerUpDistanceKeepTime { get; set; }
    public float SetTheHookBarValue { get; set; }
    public float SavedSetTheHookBarValue { get; set; }

    /// <summary>Exists from the end of the title on.</summary>
    public static Player Instance => Living<Player>.One!;

    public int Rank => rankMan.Rank;
    public int MaxEnergy => LevelRules.MostEnergy(Rank + 1);
    public bool IsBeginner => Rank + 1 < 6;
    public int PlusPower => LevelBonus(1);
    public int PlusTension => LevelBonus(2);
    public int PlusLimit => LevelBonus(3);

    public float TotalExp
    {
        get;
        set
        {
            field = value;
            SocialMgr.Instance?.PostScore(0, value);
        }
    }

    /// <summary>Missing gear counts nothing.</summary>
    public int Power => (inventory.GetEquipRodData()?.power ?? 0) + (inventory.GetEquipLureData()?.powerPlus ?? 0)
        + (int)Hub.GetReelPlus(0) + TempPowerUpStr + PlusPower;

    public int Tension => (int)(inventory.GetEquipLineData()?.tension ?? 0) + (inventory.GetEquipLureData()?.tensionPlus ?? 0)
        + (int)Hub.GetReelPlus(1) + TempPowerUpStr + PlusTension;

    public RodData? GetEquippedRodData() => inventory.GetEquipRodData();
    public LineData? GetEquippedLineData() => inventory.GetEquipLineData();
    public LureData? GetEquippedLureData() => inventory.GetEquipLureData();
    public int EquippedLureIndex() => inventory.m_iEquipLureIndex;
    public int GetRemainLureCount(int lureID) => inventory.GetRemainLureCount(lureID);

    /// <summary>Empties the model for a new login. The membership came just before and stays.</summary>
    public void Reset()
    {
        PlayerName = "Player1";
        coins = bucks = 0;
        inventory.Reset();
        bestSizeList = new float[SpeciesCount];
        rankMan.Reset();
        foreach (var fish in Object.Children.Where(child => !child.Name.Contains("FishTank")).ToArray())
            Objects.Destroy(fish);
    }

    public bool Change_Coins_Check(int value) => coins + value >= 0;

    public bool Change_Coins(int value)
    {
        if (!Change_Coins_Check(value))
            return false;
        coins += value;
        return true;
    }

    /// <summary>Spending is only checked here: the server's answer brings the new total.</summary>
    public bool Change_Bucks(int value)
    {
        if (bucks + value < 0)
            return false;
        bucks += Math.Max(value, 0);
        return true;
    }

    /// <summary>The heaviest catch so far, by the species' running number; 0 for none.</summary>
    public float GetBestFishSize(int index) => bestSizeList.ElementAtOrDefault(index);

    public void SetBestFishSize(int index, float size)
    {
        if (index >= 0 && index < SpeciesCount)
            bestSizeList[index] = size;
    }

    public static string getQuestNumberString(int selectMapNum, int mapLevel, int mapMode) =>
        $"{(mapMode == 1 ? 3 : 1)}{selectMapNum:D2}{mapLevel:D2}";

    int LevelBonus(int from) => Rank < from ? 0 : (Rank - from) / 3 + 1;
}
