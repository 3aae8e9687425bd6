/*
 * Shows the tackle boxes from the list that ShopInvenMgr fetched. Each selection offers the box's
 * price in bucks and replaces the view of its contents with a newly loaded one.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The tackle boxes of the older shop, with a look inside.</summary>
public sealed class ShopPackage : ShopPanel
{
    SceneObject contents = null!;
    PackageInner? goInner;

    public override int Count => Packages.Count;

    /// <summary>The first box of which both the rod and the line are better than those in use.</summary>
    public override int Target
    {
        get
        {
            var (rod, line) = (Inventory.GetEquipRodData(), Inventory.GetEquipLineData());
            // Ends up just after the last box that isn't better: if boxes 0 and 2 of four fail,
            // the result is 3. If the last one fails it is chosen itself, and an empty list gives
            // -1.
            var passed = 0;
            for (var i = 0; i < Count; i++)
                if (!IsBetter(Packages[i], rod, line))
                    passed = i + 1;
            return Math.Min(passed, Count - 1);
        }
    }

    static List<PackageData> Packages => ShopInvenMgr.Instance!.packageList;

    public override void BuildCard(SceneObject row, int place) => PackageItem.Build(row, place, Packages[place]);
    public override void Buy() => Hub.BuyPackage(m_iSelectedIndex);

    public void DestroyInner()
    {
        // Alive covers a view that was never made or is already destroyed.
        Objects.DestroyNow(goInner.Alive()?.Object);
        goInner = null;
    }

    protected override void BuildInfo(SceneObject card) => contents = card;

    protected override void ShowItem()
    {
        var package = Packages[m_iSelectedIndex];
        Shop.SetDiscount(package.sale);
        Offer(package.bucks, isForBucks: true);
        DestroyInner();
        goInner = AssetBundleMgr.LoadABPrefab(PackageInner.Folder, "PackageInner", contents).Get<PackageInner>()!;
        goInner.SetInnerItem(package);
    }

    /// <summary>
    /// Grade counts before stars, so grade 3 with 1 star beats grade 2 with 5. Nothing equipped
    /// counts as 0 and 0, and a box whose rod or line is unknown is not better.
    /// </summary>
    static bool IsBetter(PackageData package, RodData? rod, LineData? line) =>
        Inventory.GetRodDataFromID(package.rodID) is { } newRod && (newRod.RodGrade, newRod.RodGradeStar).CompareTo((rod?.RodGrade ?? 0, rod?.RodGradeStar ?? 0)) > 0
        && Inventory.GetLineDataFromID(package.lineID) is { } newLine && (newLine.LineGrade, newLine.LineGradeStar).CompareTo((line?.LineGrade ?? 0, line?.LineGradeStar ?? 0)) > 0;
}
