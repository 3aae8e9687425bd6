/*
 * Keeps the stock of lures and items as lists with one entry per ID and a quantity on each. Adding
 * goes through Add, which raises a known entry or inserts and sorts a new one. Most removals go
 * through RemoveOne or Remove, which drop an entry that reaches zero, while RemoveLureDataIndex
 * leaves it in place. Sorting and dropping move entries, so an index holds only until the next
 * change.
 */
namespace Ostrelle.Game;

// Lures and items are counted.
public sealed partial class Equipment
{
    // ---- lures

    /// <summary>False when there were some already.</summary>
    public bool AddLureData(LureData lure) => Add(Lures, lure, SortLures);
    public LureData? RemoveLureData(LureData lure) => RemoveOne(Lures, lure);
    /// <summary>
    /// An unknown ID becomes index -1, for which Remove finds nothing and returns null.
    /// </summary>
    public LureData? RemoveLureData(int id, int num) => Remove(Lures, Lures.FindIndex(lure => lure.id == id), num);
    public LureData? GetLureDataFromID(int id) => Lures.Find(lure => lure.id == id);
    public LureData? GetLureDataFromIndex(int index) => Lures.ElementAtOrDefault(index);
    public int GetLureCount() => Lures.Count;
    /// <summary>
    /// An unknown ID gives 0, the same answer as for the first entry.
    /// </summary>
    public int GetLureIndex(int id) => Math.Max(Lures.FindIndex(lure => lure.id == id), 0);
    public int GetRemainLureCount(int id) => GetLureDataFromID(id)?.Quantity ?? 0;
    /// <summary>
    /// Does nothing for an unknown ID, and keeps the entry even when the number is 0.
    /// </summary>
    public void SetRemainLureCount(int id, int num) => GetLureDataFromID(id)?.Quantity = num;
    public void LureListClear() => Lures.Clear();

    /// <summary>Its place stays, also when none is left.</summary>
    public LureData? RemoveLureDataIndex(int index, int num)
    {
        var lure = GetLureDataFromIndex(index);
        lure?.Quantity = Math.Max(lure.Quantity - num, 0);
        return lure;
    }

    /// <summary>The highest discount first.</summary>
    public void SortSalesLure() => Lures = [.. Lures.OrderByDescending(lure => lure.sales).ThenBy(lure => lure.LureGrade).ThenBy(lure => lure.index)];

    /// <summary>As the shop shows them.</summary>
    public void SortBySalesLure() => Lures = [.. Lures.OrderBy(lure => Array.IndexOf(LureStoreList_org, lure.id))];

    /// <summary>
    /// Puts a new list into Lures, so a reference to the former list no longer follows later
    /// changes. SortItems, by contrast, sorts its list in place.
    /// </summary>
    void SortLures() => Lures = [.. Lures.OrderBy(lure => lure.LureGrade).ThenBy(lure => lure.index)];

    // ---- items

    /// <summary>False when there were some already.</summary>
    public bool AddItemData(ItemData item) => Add(Items, item, SortItems);
    public ItemData? RemoveItemData(ItemData item) => RemoveOne(Items, item);
    public ItemData? RemoveItemData(int id, int num) => Remove(Items, Items.FindIndex(item => item.id == id), num);
    public ItemData? RemoveItemDataIndex(int index, int num) => Remove(Items, index, num);
    public ItemData? GetItemDataFromID(int id) => Items.Find(item => item.id == id);
    public ItemData? GetItemDataFromIndex(int index) => Items.ElementAtOrDefault(index);
    public int GetItemCount() => Items.Count;
    public int GetItemIndex(int id) => Math.Max(Items.FindIndex(item => item.id == id), 0);

    /// <summary>As many as the given one says, whatever there were.</summary>
    public bool SetAddItemData(ItemData item)
    {
        // An unknown item is added and the result is true; for a known one the quantity is
        // replaced, not raised.
        if (GetItemDataFromID(item.id) is not { } known)
            return AddItemData(item);
        known.Quantity = item.Quantity;
        return false;
    }

    void SortItems() => Items.Sort(static (one, other) => one.index.CompareTo(other.index));

    static bool Add<T>(List<T> list, T more, Action sort) where T : class, IStocked
    {
        // For a known ID only the quantity is taken over, and the object passed in doesn't enter
        // the list.
        if (list.Find(known => known.Id == more.Id) is { } known)
        {
            known.Quantity += more.Quantity;
            return false;
        }
        list.Add(more);
        // Must follow the insertion, because the sort reads the list anew and would otherwise
        // order it without the new entry.
        sort();
        return true;
    }

    static T? RemoveOne<T>(List<T> list, T one) where T : class, IStocked
    {
        // Without an entry of this ID nothing is counted down.
        if (!list.Exists(known => known.Id == one.Id))
            return null;
        one.Quantity--;
        if (one.Quantity == 0)
            list.Remove(one);
        return one;
    }

    /// <summary>None are left when fewer were there.</summary>
    static T? Remove<T>(List<T> list, int index, int num) where T : class, IStocked
    {
        if (list.ElementAtOrDefault(index) is not { } stock)
            return null;
        // Taking 5 from a stock of 3 leaves 0, not -2. The entry then goes, later ones move up by
        // one, and the caller still gets the object, with quantity 0.
        stock.Quantity = Math.Max(stock.Quantity - num, 0);
        if (stock.Quantity == 0)
            list.RemoveAt(index);
        return stock;
    }
}
