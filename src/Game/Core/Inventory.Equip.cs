/*
 * Keeps the place and the id of each equip slot in step while pieces are chosen and lists are
 * reordered. The public Equip methods turn their key into a place in the list and end in the
 * generic Equip, which ignores a failed search. Sorting moves the pieces, so Sort looks the
 * equipped id up again and rewrites the place. The upgrade flags are a snapshot that
 * CheckCanUpgrade takes and the getters read.
 */
namespace Ostrelle.Game;

/// <summary>What is equipped, what could be upgraded, and the order of the lists.</summary>
public sealed partial class Inventory
{
    public RodData? GetEquipRodData() => GetRodDataFromIndex(m_iEquipRodIndex);
    public LineData? GetEquipLineData() => GetLineDataFromIndex(m_iEquipLineIndex);
    public LureData? GetEquipLureData() => GetLureDataFromIndex(m_iEquipLureIndex);
    public ReelData? GetEquipReelData() => GetReelDataFromIndex(m_iEquipReelIndex);
    /// <summary>
    /// A lure that has run out can stay in its slot, but counts as none here.
    /// </summary>
    public bool IsEquippedLure() => GetEquipLureData() is { Quantity: > 0 };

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

    /// <summary>
    /// Gives the stored flag, which CheckCanUpgrade refreshes; CheckCanUpgradeRod scans the list
    /// now and stores nothing.
    /// </summary>
    public bool GetCanUpgradeRod() => m_bCanUpgradeRod;
    public bool GetCanUpgradeLine() => m_bCanUpgradeLine;
    public bool CheckCanUpgradeRod() => rodList.Exists(rod => rod.CanUpgrade);
    public bool CheckCanUpgradeLine() => lineList.Exists(line => line.CanUpgrade);

    public bool CheckCanUpgrade()
    {
        // Both flags are stored before the ||, which would skip the line check once a rod can be
        // upgraded.
        m_bCanUpgradeRod = CheckCanUpgradeRod();
        m_bCanUpgradeLine = CheckCanUpgradeLine();
        return m_bCanUpgradeRod || m_bCanUpgradeLine;
    }

    public void SortRod() => Sort(ref rodList, static rod => (!rod.IsOwned, rod.id), m_iEquipRodID, GetRodIndexFromID, ref m_iEquipRodIndex);
    public void SortLine() => Sort(ref lineList, static line => (!line.IsOwned, line.id), m_iEquipLineID, GetLineIndexFromID, ref m_iEquipLineIndex);
    public void SortLure() => Sort(ref lureList, static lure => (!lure.IsOwned, lure.index), m_iEquipLureID, GetLureIndexFromID, ref m_iEquipLureIndex);

    /// <summary>What is owned comes first. The equipped piece is found again by its id.</summary>
    static void Sort<T>(ref List<T> list, Func<T, (bool, int)> order, int id, Func<int, int> placeOf, ref int index)
    {
        // False sorts before true, hence the negated IsOwned in the keys. The list is a new
        // object, so a reference taken earlier keeps the old order.
        list = [.. list.OrderBy(order)];
        // 0 is the id of an empty slot. After Reset this restores the place from the id that was
        // kept; an id no longer in the list gives -1.
        if (id > 0)
            index = placeOf(id);
    }

    void EquipRod(int place) => Equip(rodList, place, static rod => rod.id, ref m_iEquipRodIndex, ref m_iEquipRodID);
    void EquipLine(int place) => Equip(lineList, place, static line => line.id, ref m_iEquipLineIndex, ref m_iEquipLineID);
    void EquipLure(int place) => Equip(lureList, place, static lure => lure.id, ref m_iEquipLureIndex, ref m_iEquipLureID);
    void EquipReel(int place) => Equip(reelList, place, static reel => reel.id, ref m_iEquipReelIndex, ref m_iEquipReelID);

    static void Equip<T>(List<T> list, int place, Func<T, int> idOf, ref int index, ref int id)
    {
        // A search without a hit gives -1, and then the slot keeps its former piece.
        if (place >= 0)
            (index, id) = (place, idOf(list[place]));
    }

    /// <summary>
    /// First and last hit are the same place only if there is one piece: owned at 2 alone gives 2,
    /// at 2 and 5 gives -1, which Equip ignores.
    /// </summary>
    static int OnlyOwned<T>(List<T> list, Predicate<T> isOwned) =>
        list.FindIndex(isOwned) is var first && first >= 0 && first == list.FindLastIndex(isOwned) ? first : -1;
}
