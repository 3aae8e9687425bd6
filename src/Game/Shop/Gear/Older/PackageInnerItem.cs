/*
 * Shows one piece of gear as a cell with picture, grade, name, stars and values. The three
 * templates share Build and differ in backdrop and icons, and the number of icons decides how many
 * values there are. SetRod, SetLine and SetLure look the gear up in the player's inventory and
 * pass its texts to Show in the order of those icons.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>A rod, a line or a lure in a tackle box: how it looks, how good it is, and what it does best.</summary>
public sealed class PackageInnerItem : Component
{
    const float StarSize = 20;

    SceneObject picture = null!;
    Label labName = null!;
    Sprite sprGrade = null!;
    StarRow sprStar = null!;
    IconText[] values = [];
    Label labBonus = null!;

    static Inventory Inventory => Player.Instance.inventory;

    [Template(PackageInner.Folder + "PackageInner_Item_Rod_New")]
    static SceneObject BuildRod() => Build("showcase/sea", "icon/flame");

    [Template(PackageInner.Folder + "PackageInner_Item_Line_New")]
    static SceneObject BuildLine() => Build("showcase/grape", "icon/shield", "icon/ruler");

    [Template(PackageInner.Folder + "PackageInner_Item_Lure_New")]
    static SceneObject BuildLure() => Build("showcase/leaf", "icon/magnet", "icon/box");

    public void SetRod(int rodID)
    {
        // The id has to be known to the inventory, since the result is used without a null check;
        // the same holds for lines and lures.
        var rod = Inventory.GetRodDataFromID(rodID)!;
        Show(GearCard.Of(rod), rod.RodGradeStar, $"{rod.power}");
    }

    public void SetLine(int lineID)
    {
        var line = Inventory.GetLineDataFromID(lineID)!;
        // The cast cuts the fraction off, so a tension of 12.9 shows as 12.
        Show(GearCard.Of(line), line.LineGradeStar, $"{(int)line.tension}", InvenLine.Distance(line.SnapDistance));
    }

    /// <summary>The grade that it attracts most, and its share.</summary>
    public void SetLure(int lureID, int count)
    {
        var lure = Inventory.GetLureDataFromID(lureID)!;
        var (_, grade, share) = LureTargets.Find(lure.targetPercentNew);
        // The first icon follows the lure's best grade and replaces the magnet that Build put
        // there.
        values[0].Icon.Name = GlobalData.getGradeSmallIconName(grade);
        Show(GearCard.Of(lure), lure.LureGradeStar, $"{share}%", $"x {count}");
        // Only the first line of the description is taken, as the label is small.
        labBonus.Text = GearBonus.Describe(lure).Split('\n')[0];
    }

    static SceneObject Build(string water, params string[] icons)
    {
        var cell = new SceneObject("Item").Add<PackageInnerItem>();
        cell.Object.Sprite("Water", water, (0, 42), 178, 114);
        cell.picture = cell.Object.Group("Anchor", (0, 42));
        cell.sprGrade = cell.Object.Icon("sprGrade", "grade_e", (-70, 82), 36);
        cell.labName = cell.Object.Label("labName", "", (0, -30), TextStyles.Head with { Size = 18 }, 176);
        cell.sprStar = cell.Object.Stars("sprStar", (0, -54), StarSize);
        // Values are centred 90 apart: two lie at -45 and 45, and a single one at 0 gets the wider
        // 170.
        cell.values = [.. icons.Select((icon, i) =>
            cell.Object.IconText($"Value_{i}", "", ((i - (icons.Length - 1) / 2f) * 90, -84), TextStyles.Value with { Size = 17 }, icon, 28, icons.Length == 1 ? 170 : 88))];
        cell.labBonus = cell.Object.Label("labBonus", "", (0, -4), TextStyles.CaptionOver with { Size = 13 }, 172, 34);
        return cell.Object;
    }

    void Show(GearCard gear, int stars, params string[] texts)
    {
        GearCard.ShowGear(picture, gear.Id, gear.Model, default, 172, 108);
        labName.Text = gear.Name;
        // The grade icon is chosen by gear.Stars, while the row of stars comes from the stars
        // argument.
        sprGrade.Name = GlobalData.getGradeSmallIconName(gear.Stars);
        var seen = sprStar.ShowHalves(stars);
        // Moves the row right by half the width of the unseen places, so the visible stars are
        // centred: with 3 of 5 seen, by 20.
        sprStar.Object.LocalPosition = sprStar.Object.LocalPosition with { X = (sprStar.Stars.Length - seen) / 2f * StarSize };
        // Zip stops at the shorter side, so the texts have to match the icons in number and order.
        foreach (var (value, text) in values.Zip(texts))
            value.Text = text;
    }
}
