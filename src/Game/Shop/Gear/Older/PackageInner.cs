/*
 * Lays out the contents of a tackle box in a centred row. SetInnerItem loads a cell for each part
 * the box has, lets the cell fill itself by id, and then places them all. It only adds cells, so
 * ShopPackage loads a new PackageInner for each box.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What is in a tackle box, a cell for each thing.</summary>
public sealed class PackageInner : Component
{
    public const string Folder = "Assets/AB_Prefab/prefabs/ShopItem/";

    const float Pitch = 190;

    public SceneObject mGrid = null!;

    [Template(Folder + "PackageInner")]
    static SceneObject Build()
    {
        var inner = new SceneObject("PackageInner").Add<PackageInner>();
        inner.mGrid = inner.Object.Group("mGrid");
        return inner.Object;
    }

    public void SetInnerItem(PackageData package)
    {
        // An id of zero or less means that the box has no such part.
        if (package.rodID > 0)
            Cell("Rod").SetRod(package.rodID);
        if (package.lineID > 0)
            Cell("Line").SetLine(package.lineID);
        if (package.lureID > 0)
            Cell("Lure").SetLure(package.lureID, package.lureCount);
        var cells = mGrid.Children;
        // Placed last, when the number of cells is known: three lie at -190, 0 and 190, two at -95
        // and 95.
        for (var i = 0; i < cells.Count; i++)
            cells[i].LocalPosition = new((i - (cells.Count - 1) / 2f) * Pitch, 0, 0);
    }

    PackageInnerItem Cell(string kind)
    {
        var cell = AssetBundleMgr.LoadABPrefab(Folder, $"PackageInner_Item_{kind}_New", mGrid);
        cell.Name = $"Item_{mGrid.Children.Count - 1}";
        return cell.Get<PackageInnerItem>()!;
    }
}
