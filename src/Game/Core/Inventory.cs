/*
 * Holds the catalogue lists and writes into them what the player owns. Reset loads the lists
 * first; the Set methods then put the server's figures into the entries, and the Add methods raise
 * them for gains. Both look their entry up and do nothing if the catalogue has none, so a report
 * that comes before the lists are loaded is lost. The equip slots hold places in these lists, so a
 * list must not be reordered without renewing them.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// The whole gear catalogue, owned or not, and what is equipped. An equip slot is a place in its list (-1 none) and an id;
/// the id outlives a reload of the catalogue.
/// </summary>
public sealed partial class Inventory
{
    public const int MaxRod = 25, MaxLine = 25;

    public List<RodData> rodList = [];
    public List<LineData> lineList = [];
    public List<LureData> lureList = [];
    public List<ItemData> itemList = [];
    public List<ReelData> reelList = [];

    /// <summary>
    /// Place and id describe one piece, and Equip writes them together. Id 0 stands for none, as
    /// Sort looks only for ids above 0.
    /// </summary>
    public int m_iEquipRodIndex = -1, m_iEquipRodID;
    public int m_iEquipLineIndex = -1, m_iEquipLineID;
    public int m_iEquipLureIndex = -1, m_iEquipLureID;
    public int m_iEquipReelIndex = -1, m_iEquipReelID;

    public bool m_bCanUpgradeRod, m_bCanUpgradeLine;

    /// <summary>The catalogue anew, nothing owned, nothing equipped.</summary>
    public void Reset()
    {
        // Before the title has ended there is no GlobalData, and null is passed for the downloaded
        // tables.
        var data = GlobalData.Instance();
        rodList = TableRow.ReadAll(data?.downDataRod, "Data/ItemData/Rod", RodData.Read, MaxRod);
        lineList = TableRow.ReadAll(data?.downDataLine, "Data/ItemData/Line", LineData.Read, MaxLine);
        lureList = TableRow.ReadAll(data?.downDataLure, "Data/ItemData/Lure", LureData.Read);
        itemList = TableRow.ReadAll(null, "Data/ItemData/Item", ItemData.Read);
        reelList = loadReelData();
        // The ids stay, so that SortRod, SortLine and SortLure can find the equipped piece again
        // in the new lists; until then the equipped getters give null. Reels have no such sort and
        // need an Equip call.
        m_iEquipRodIndex = m_iEquipLineIndex = m_iEquipLureIndex = m_iEquipReelIndex = -1;
    }

    static List<ReelData> loadReelData()
    {
        // Reels come from the components under the control's mReelData, not from a table; with no
        // control the list is empty.
        var reels = VeskUI_Control.instance?.mReelData.Children.Select(child => child.Get<ReelData>()!).ToList() ?? [];
        // The id follows the order of the children: the third becomes FirstReel + 2, so moving a
        // child changes what an id means.
        for (var i = 0; i < reels.Count; i++)
            reels[i].id = GearRules.FirstReel + i;
        return reels;
    }

    // ---- looking things up

    public RodData? GetRodDataFromID(int id) => rodList.Find(rod => rod.id == id);
    public LineData? GetLineDataFromID(int id) => lineList.Find(line => line.id == id);
    /// <summary>
    /// The rod is tried first; the cast gives both sides of ?? a common type.
    /// </summary>
    public GearData? GetRodOrLine(int id) => (GearData?)GetRodDataFromID(id) ?? GetLineDataFromID(id);
    public LureData? GetLureDataFromID(int id) => lureList.Find(lure => lure.id == id);
    public ReelData? GetReelDataFromID(int id) => reelList.Find(reel => reel.id == id);
    public ItemData? GetItemDataFromID(int id) => itemList.Find(item => item.id == id);

    public int GetRodIndexFromID(int id) => rodList.FindIndex(rod => rod.id == id);
    public int GetLineIndexFromID(int id) => lineList.FindIndex(line => line.id == id);
    public int GetLureIndexFromID(int id) => lureList.FindIndex(lure => lure.id == id);

    /// <summary>
    /// ElementAtOrDefault gives null for -1 and for a place past the end, so an empty slot needs no
    /// check of its own.
    /// </summary>
    public RodData? GetRodDataFromIndex(int index) => rodList.ElementAtOrDefault(index);
    public LineData? GetLineDataFromIndex(int index) => lineList.ElementAtOrDefault(index);
    public LureData? GetLureDataFromIndex(int index) => lureList.ElementAtOrDefault(index);
    public LureData? GeLureDataFromIndex(int index) => GetLureDataFromIndex(index);
    public ReelData? GetReelDataFromIndex(int index) => reelList.ElementAtOrDefault(index);

    public int GetRodListCount() => rodList.Count;
    public int GetLineListCount() => lineList.Count;
    public int GetLureListCount() => lureList.Count;

    /// <summary>How many reel skins take their price from the price table; not the length of the list.</summary>
    public static int GetReelListCount() => 2;

    /// <summary>
    /// False for an id missing from the catalogue as well as for an entry not owned.
    /// </summary>
    public bool IsExistRod(int id) => GetRodDataFromID(id) is { IsOwned: true };
    public bool IsExistLine(int id) => GetLineDataFromID(id) is { IsOwned: true };
    public bool IsExistLure(int id) => GetLureDataFromID(id) is { IsOwned: true };
    public bool IsExistReel(int id) => GetReelDataFromID(id) is { IsOwned: true };

    /// <summary>
    /// Counts spares only: a single owned rod without a spare gives 0.
    /// </summary>
    public int GetRodCurCountByID(int id) => GetRodDataFromID(id)?.curCount ?? 0;
    public int GetLineCurCountByID(int id) => GetLineDataFromID(id)?.curCount ?? 0;
    public int GetRemainLureCount(int id) => GetLureDataFromID(id)?.Quantity ?? 0;
    public int GetItemCountFromID(int id) => GetItemDataFromID(id)?.Quantity ?? 0;

    // ---- what the server says is owned

    public void SetRodData(int rodID, long rIndex, int upgradeLevel, float curDuration, int curCount) =>
        SetGear(GetRodDataFromID(rodID), rIndex, upgradeLevel, curDuration, curCount);

    public void SetLineData(int lineID, long rIndex, int upgradeLevel, float curDuration, int curCount) =>
        SetGear(GetLineDataFromID(lineID), rIndex, upgradeLevel, curDuration, curCount);

    public void SetLureData(int lureID, long rIndex, int curCount)
    {
        if (GetLureDataFromID(lureID) is { } lure)
            (lure.longIndex, lure.Quantity) = (rIndex, curCount);
    }

    /// <summary>
    /// A reel has no count, so being told of one and gaining one are the same step.
    /// </summary>
    public void SetReelData(int reelID, long rIndex) => AddReelByID(reelID, rIndex);

    public void SetItemData(int itemID, int count)
    {
        if (GetItemDataFromID(itemID) is { } item)
            item.Quantity = count;
    }

    public void SetLureCount(int lureID, int count)
    {
        if (GetLureDataFromID(lureID) is { } lure)
            lure.Quantity = count;
    }

    public void SetLureCountByLongIndex(long lIndex, int count)
    {
        if (lureList.Find(lure => lure.longIndex == lIndex) is { } lure)
            lure.Quantity = count;
    }

    // ---- more of something

    public void AddRodByID(int rodID, long lIndex, int count) => AddGear(GetRodDataFromID(rodID), lIndex, count);
    public void AddLineByID(int lineID, long lIndex, int count) => AddGear(GetLineDataFromID(lineID), lIndex, count);

    public void AddLureByID(int lureID, long lIndex, int count)
    {
        if (GetLureDataFromID(lureID) is not { } lure)
            return;
        lure.Quantity += count;
        // The row number is taken over once; later gains only raise the quantity.
        if (lure.longIndex == 0)
            lure.longIndex = lIndex;
    }

    public void AddReelByID(int reelID, long lIndex)
    {
        if (GetReelDataFromID(reelID) is { } reel)
            reel.longIndex = lIndex;
    }

    public void AddItemByID(int itemID, int count)
    {
        if (GetItemDataFromID(itemID) is not { } item)
            return;
        item.Quantity += count;
        // Shows the new total, not the gain; SetItemData and RemoveItemByID do not call the
        // display.
        VeskUI_Control.instance?.ShowBuffCount(itemID, item.Quantity);
    }

    /// <summary>Gives what is left, never below 0.</summary>
    public int RemoveItemByID(int itemID, int count) =>
        GetItemDataFromID(itemID) is { } item ? item.Quantity = Math.Max(item.Quantity - count, 0) : 0;

    static void SetGear(GearData? gear, long row, int level, float duration, int spares)
    {
        if (gear is null)
            return;
        gear.longIndex = row;
        gear.SetUpgradeLevel(level);
        gear.curDuration = duration;
        gear.curCount = spares;
    }

    /// <summary>The first copy becomes the owned one, the others are spares.</summary>
    static void AddGear(GearData? gear, long row, int count)
    {
        if (gear is null)
            return;
        // Ownership is read before the row is set. A gain of 3 adds 2 spares to a piece not yet
        // owned and 3 to an owned one.
        gear.curCount += gear.IsOwned ? count : count - 1;
        if (!gear.IsOwned)
            gear.longIndex = row;
    }
}
