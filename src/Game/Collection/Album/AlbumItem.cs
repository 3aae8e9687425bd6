/*
 * Builds and fills one row of the album's list. FishAlbum_Panel takes a hidden row from Build as
 * the template of its scroll view, and its ShowRow calls ChangeInfo with the species for an index.
 * The row keeps that index and hands it back to the panel's SelectItem when it is pressed.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>A species in the list of the album.</summary>
public sealed class AlbumItem : Component
{
    public const float Width = 288, Height = 62;

    static readonly Color idleColor = Color.Hex("D4F4FF"), doneColor = Color.Hex("FFE58A");

    int m_iIndex;

    public Sprite sprBg { get; set; } = null!;
    public ModelView Fish { get; set; } = null!;
    public SceneObject Rare { get; set; } = null!;
    public Label labFishName { get; set; } = null!;
    public Label labFishCount { get; set; } = null!;

    public static SceneObject Build()
    {
        var row = new SceneObject("AlbumItem");
        var item = row.Add<AlbumItem>();
        item.sprBg = row.Card("sprBg", default, Width - 8, Height - 6);
        (item.sprBg.TakesInput, item.sprBg.Pressed) = (true, item.OnClickSelect);
        item.Fish = row.Group("Fish", (-108, 1)).Add<ModelView>();
        item.Fish.SetSize(60, 46);
        item.Rare = row.Icon("Rare", "icon/mark_rare", (-130, 18), 22).Object;
        item.labFishName = row.Label("labFishName", "", (-74, 1), TextStyles.Body with { Size = 17 }, 132, 44, align: TextAlign.Left);
        item.labFishCount = row.Label("labFishCount", "", (128, 1), TextStyles.Soft with { Size = 16 }, 66, align: TextAlign.Right);
        return row;
    }

    /// <summary>
    /// Sets all that depends on the species or the selection, since a refresh fills a row that
    /// already shows something.
    /// </summary>
    public void ChangeInfo(int index, RawFishData fish, AlbumQuestData quest, bool isSelected)
    {
        m_iIndex = index;
        labFishName.Text = fish.Fishname;
        // A quest with fId 0 stands for a species without a goal, whose goal of int.MaxValue must
        // not be shown.
        labFishCount.Text = quest.fId == 0 ? "" : $"{quest.f_count} / {quest.fGoal}";
        sprBg.Name = isSelected ? "card/selected" : "card";
        // Selection wins over a reached goal, so a selected row that pays is white, not yellow.
        sprBg.Color = isSelected ? Color.White : quest.IsReached ? doneColor : idleColor;
        (Fish.Model, Fish.Rotation, Fish.Silhouette) = (fish.prefabPath, fish.fishAlbumRotation, quest.f_count < 1);
        Rare.SetActive(GlobalData.IsRareFish(fish.id));
    }

    public void OnClickSelect(SceneObject row) => FishAlbum_Panel.instance?.SelectItem(m_iIndex);
}
