using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A tackle box on its card. Each has a colour of its own; later ones share the last.</summary>
public static class PackageItem
{
    public static void Build(SceneObject row, int place, PackageData package)
    {
        var card = row.Area($"item_{place:D2}", (place * CardRow.Pitch, 0), 352, 375).Object;
        card.Sprite("Card", "card/selected", default, 352, 375);
        card.Sprite("sprCap", $"showcase/box_{Math.Min(place, Palette.TackleBoxes.Length - 1)}", (0, 68), 328, 214);
        card.Icon("Box", "icon/gear_pack", (0, 68), 176);
        card.Label("labPackageName", NameOf(package), (0, -64), TextStyles.Head, 320);
        card.Stars("sprStar", (0, -96), 26).Show(Player.Instance.inventory.GetRodDataFromID(package.rodID)?.RodGrade ?? 0);
    }

    /// <summary>A box without a name is called after its rod.</summary>
    static string NameOf(PackageData package) =>
        package.packageName.Length > 0 ? package.packageName : Texts.GetRodName(package.rodID);
}
