/*
 * Draws one row of the box's list. Build makes a blank row, which GotchaList uses as its template,
 * and Show fills it from a rod or a line. Show sets every changing part anew, so a row can be
 * given other gear later.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>A rod or line that can be won: what it can become, and how the player's own stands.</summary>
public sealed class GotchaListItem : Component
{
    public const float Width = 536, Height = 118;

    public SceneObject Water { get; set; } = null!;
    public Label labName { get; set; } = null!;
    public StarRow sprStar { get; set; } = null!;
    public Label Level { get; set; } = null!;
    public IconText Strength { get; set; } = null!;
    public SceneObject Owned { get; set; } = null!;

    public static SceneObject Build()
    {
        var row = new SceneObject("Gotcha_Item_gear");
        var item = row.Add<GotchaListItem>();
        row.Card("Card", default, Width - 6, Height - 8);
        item.Water = row.Sprite("Water", "showcase/sky", (-184, 1), 146, 94).Object;
        item.labName = row.Label("labName", "", (-98, 30), TextStyles.Body with { Size = 20 }, 220, align: TextAlign.Left);
        item.sprStar = row.Stars("sprStar", (-50, 0), 22);
        item.Level = row.Label("Level", "", (-98, -30), TextStyles.Soft with { Size = 16 }, 160, align: TextAlign.Left);
        item.Strength = row.IconText("Strength", "", (168, -14), TextStyles.Value, "icon/flame", 38, 190);
        item.Owned = row.Sprite("Owned", "chip/sea", (196, 32), 110, 28).Object;
        item.Owned.Label("Label", "", (0, 1), TextStyles.OnDark with { Size = 16 }, 96).Says(static texts => texts.GetStore_Equip(18));
        return row;
    }

    public void Show(GearData gear)
    {
        // The model of the gear shown before has to go first, or two would lie on the water.
        Objects.ClearChild(Water);
        Packaged.Make(() =>
        {
            var holder = new SceneObject("Gear");
            GearCard.ShowGear(holder, gear.id, gear.abPrefabPath, default, 138, 88);
            return holder;
        }, Water);
        // Rods are measured by power, lines by tension cut to a whole number. Levels count from 0,
        // so the best value is read at maxLevel - 1: a maximum of 10 asks for level 9. Other gear
        // would get the default: no name and zeros.
        var (name, stars, now, best) = gear is RodData rod
            ? (rod.RodName_lang, rod.RodGrade, rod.power, rod.getPowerByLevel(rod.maxLevel - 1))
            : gear is LineData line ? (line.LineName_lang, line.LineGrade, (int)line.tension, line.getTensionByLevel(line.maxLevel - 1)) : default;
        labName.Text = name;
        sprStar.Show(stars);
        var level = Texts.GetLevel();
        // The stored level is raised by 1 for the reader: level 0 of 10 reads "1 / 10" when owned.
        // Gear not yet owned shows the whole range, "1 - 10".
        Level.Text = gear.IsOwned ? $"{level} {gear.upgradeLevel + 1} / {gear.maxLevel}" : $"{level} 1 - {gear.maxLevel}";
        Strength.Icon.Name = gear is RodData ? "icon/flame" : "icon/shield";
        // Where upgrading changes nothing, a single number stands instead of a range.
        Strength.Text = now == best ? $"{now}" : $"{now} - {best}";
        Owned.SetActive(gear.IsOwned);
    }
}
