/*
 * Keeps rods, lines, lures and items in four lists, and finds rods and lines by id or by place.
 * AddGear merges new gear into what is known by id and keeps the list in the order of index,
 * whereas the sales sorts reorder it and so change what each place stands for. The lists are
 * public, so a caller such as FishingStore can fill them without that merging and ordering.
 */
namespace Ostrelle.Game;

/// <summary>A list of gear and items by their ids. What is there already only becomes more.</summary>
public sealed partial class Equipment
{
    /// <summary>How the shop shows its lures.</summary>
    static readonly int[] LureStoreList_org =
    [
        300, 301, 302, 337, 338, 303, 304, 305, 306, 339, 340, 307, 308, 309, 310, 341, 342, 311, 312, 313, 314, 315, 343, 344, 316,
        317, 318, 319, 320, 345, 346, 321, 322, 323, 324, 325, 326, 347, 348, 327, 328, 329, 330, 331, 332, 333, 334, 335, 336,
    ];

    public List<RodData> Rods { get; } = [];
    public List<LineData> Lines { get; } = [];
    public List<LureData> Lures { get; private set; } = [];
    public List<ItemData> Items { get; } = [];

    // ---- rods

    public void AddRodData(RodData rod) => AddGear(Rods, rod);
    public RodData? RemoveRodData(RodData rod) => RemoveGear(Rods, rod);
    public RodData? RemoveRodData(int id) => RemoveAt(Rods, Rods.FindIndex(rod => rod.id == id));
    public RodData? RemoveRodDataIndex(int index) => RemoveAt(Rods, index);
    public RodData? GetRodDataFromID(int id) => Rods.Find(rod => rod.id == id);
    public RodData? GetRodDataFromIndex(int index) => Rods.ElementAtOrDefault(index);
    public bool IsExistRod(int id) => GetRodDataFromID(id) is not null;
    public int GetRodCount() => Rods.Count;
    /// <summary>
    /// FindIndex gives -1 for an unknown id and Max turns it into 0, so 0 means either the first
    /// rod or no such rod.
    /// </summary>
    public int GetRodIndex(int id) => Math.Max(Rods.FindIndex(rod => rod.id == id), 0);
    public void SortBySalesRod() => Rods.Sort();

    // ---- lines

    public void AddLineData(LineData line) => AddGear(Lines, line);
    public LineData? GetLineDataFromIndex(int index) => Lines.ElementAtOrDefault(index);
    public bool IsExistLine(int id) => Lines.Exists(line => line.id == id);
    public int GetLineCount() => Lines.Count;
    public void SortBySalesLine() => Lines.Sort();

    /// <summary>Of several copies the best one, which stands for all of them from then on.</summary>
    public LineData? GetLineDataFromID(int id)
    {
        // MaxBy keeps the first of equals, so after Reverse the latest copy wins: of levels 2, 5
        // and 5 it is the third.
        var best = Lines.Where(line => line.id == id).Reverse().MaxBy(line => line.upgradeLevel);
        // The look-up writes to the list: each copy's place now holds the same object, and the
        // count stays as it was.
        for (var i = 0; best is not null && i < Lines.Count; i++)
            if (Lines[i].id == id)
                Lines[i] = best;
        return best;
    }

    // ---- everything

    public void Reset()
    {
        Rods.Clear();
        Lines.Clear();
        Lures.Clear();
        Items.Clear();
    }

    static void AddGear<T>(List<T> list, T gear) where T : GearData
    {
        // Gear with a known id only adds its count, 3 and 2 making 5; the object passed in is not
        // stored.
        if (list.Find(known => known.id == gear.id) is { } known)
        {
            known.curCount += gear.curCount;
            return;
        }
        list.Add(gear);
        list.Sort((one, other) => one.index.CompareTo(other.index));
    }

    static T? RemoveGear<T>(List<T> list, T gear) where T : GearData
    {
        if (!list.Exists(known => known.id == gear.id))
            return null;
        list.Remove(gear);
        return gear;
    }

    static T? RemoveAt<T>(List<T> list, int index) where T : class
    {
        // An index of -1, which FindIndex gives for an unknown id, finds nothing here and ends in
        // null instead of an exception.
        if (list.ElementAtOrDefault(index) is not { } gone)
            return null;
        list.RemoveAt(index);
        return gone;
    }
}
