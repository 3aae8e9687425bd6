namespace Ostrelle.Game;

/// <summary>What is equipped, what could be upgraded, and the order of the lists.</summary>
public sealed partial class Inventory
{
    public RodData? GetEquipRodData() => GetRodDataFromIndex(m_iEquipRodIndex);
    public LineData? GetEquipLineData() => GetLineDataFromIndex(m_iEquipLineIndex);
    public LureData? GetEquipLureData() => GetLureDataFromIndex(m_iEquipLureIndex);
    public ReelData? GetEquipReelData() => GetReelDataFromIndex(m_iEquipReelIndex);
    public bool IsEquippedLure() => GetEquipLureData() is { Quantity: > 0 };

    // Ownership is not asked: a player without a reel row gets the first reel this way.
    public void EquipRodByID(int id) => EquipRod(rodList.FindIndex(rod => rod.id == id));
    public void EquipLineByID(int id) => EquipLine(lineList.FindIndex(line => line.id == id));
    public void EquipLureByID(int id) => EquipLure(lureList.FindIndex(lure => lure.id == id));
    public void EquipReelByID(int id) => EquipReel(reelList.FindIndex(reel => reel.id == id));

    public void EquipRodByLongIndex(long rIndex) => EquipRod(rodList.FindIndex(rod => rod.longIndex == rIndex));
    public void EquipLineByLongIndex(long rIndex) => EquipLine(lineList.FindIndex(line => line.longIndex == rIndex));
    public void EquipLureByLongIndex(long rIndex) => EquipLure(lureList.FindIndex(lure => lure.longIndex == rIndex));
    public void EquipReelByLongIndex(long rIndex) => EquipReel(reelList.FindIndex(reel => reel.longIndex == rIndex));

    public void EquipRodOnlyOne() => EquipRod(OnlyOwned(rodList, rod => rod.IsOwned));
    public void EquipLineOnlyOne() => EquipLine(OnlyOwned(lineList, line => line.IsOwned));
    public void EquipLureOnlyOne() => EquipLure(OnlyOwned(lureList, lure => lure.IsOwned));
    public void EquipReelOnlyOne() => EquipReel(OnlyOwned(reelList, reel => reel.IsOwned));

    /// <summary>Where there is no choice, it is made.</summary>
    public void EquipDefalult()
    {
        EquipRodOnlyOne();
        EquipLineOnlyOne();
        EquipLureOnlyOne();
        EquipReelOnlyOne();
    }

    public bool GetCanUpgradeRod() => m_bCanUpgradeRod;
    public bool GetCanUpgradeLine() => m_bCanUpgradeLine;
    public bool CheckCanUpgradeRod() => rodList.Exists(rod => rod.CanUpgrade);
    public bool CheckCanUpgradeLine() => lineList.Exists(line => line.CanUpgrade);

    public bool CheckCanUpgrade()
    {
        m_bCanUpgradeRod = CheckCanUpgradeRod();
        m_bCanUpgradeLine = CheckCanUpgradeLine();
        return m_bCanUpgradeRod || m_bCanUpgradeLine;
    }

    public void SortRod()
    {
        rodList = [.. rodList.OrderByDescending(rod => rod.IsOwned).ThenBy(rod => rod.id)];
        if (m_iEquipRodID > 0)
            m_iEquipRodIndex = GetRodIndexFromID(m_iEquipRodID);
    }

    public void SortLine()
    {
        lineList = [.. lineList.OrderByDescending(line => line.IsOwned).ThenBy(line => line.id)];
        if (m_iEquipLineID > 0)
            m_iEquipLineIndex = GetLineIndexFromID(m_iEquipLineID);
    }

    public void SortLure()
    {
        lureList = [.. lureList.OrderByDescending(lure => lure.IsOwned).ThenBy(lure => lure.index)];
        if (m_iEquipLureID > 0)
            m_iEquipLureIndex = GetLureIndexFromID(m_iEquipLureID);
    }

    void EquipRod(int place)
    {
        if (place >= 0)
            (m_iEquipRodIndex, m_iEquipRodID) = (place, rodList[place].id);
    }

    void EquipLine(int place)
    {
        if (place >= 0)
            (m_iEquipLineIndex, m_iEquipLineID) = (place, lineList[place].id);
    }

    void EquipLure(int place)
    {
        if (place >= 0)
            (m_iEquipLureIndex, m_iEquipLureID) = (place, lureList[place].id);
    }

    void EquipReel(int place)
    {
        if (place >= 0)
            (m_iEquipReelIndex, m_iEquipReelID) = (place, reelList[place].id);
    }

    static int OnlyOwned<T>(List<T> list, Predicate<T> isOwned) =>
        list.FindIndex(isOwned) is var first && first >= 0 && first == list.FindLastIndex(isOwned) ? first : -1;
}
