using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The goods of the older shop. Its counts and places are those of the cards.</summary>
public sealed class FishingStore : Component
{
    public static FishingStore? Instance => Living<FishingStore>.One;

    public Equipment SalesGoods { get; } = new();

    /// <summary>Everything in the catalogue is for sale.</summary>
    public void Fill(Inventory catalogue)
    {
        SalesGoods.Reset();
        SalesGoods.Rods.AddRange(catalogue.rodList);
        SalesGoods.Lines.AddRange(catalogue.lineList);
        SalesGoods.Lures.AddRange(catalogue.lureList);
    }

    public void SortRodGoods() => SalesGoods.SortBySalesRod();
    public void SortLineGoods() => SalesGoods.SortBySalesLine();
    public void SortLureGoods() => SalesGoods.SortSalesLure();

    /// <summary>As the shop shows them; without sales there are none.</summary>
    public void SortLureGoods(bool isSales)
    {
        if (isSales)
            SalesGoods.SortBySalesLure();
        else
            SalesGoods.LureListClear();
    }

    public RodData? GetRodData(int index) => SalesGoods.GetRodDataFromIndex(index);
    public LineData? GetLineData(int index) => SalesGoods.GetLineDataFromIndex(index);
    public LureData? GetLureData(int index) => SalesGoods.GetLureDataFromIndex(index);
    public int GetRodCount() => SalesGoods.GetRodCount();
    public int GetLineCount() => SalesGoods.GetLineCount();
    public int GetLureCount() => SalesGoods.GetLureCount();

    public bool CheckNewItem() => SalesGoods.Rods.Exists(rod => rod.IsNewItem) || SalesGoods.Lines.Exists(line => line.IsNewItem) || SalesGoods.Lures.Exists(lure => lure.IsNewItem);
}
