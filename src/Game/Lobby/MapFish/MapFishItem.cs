/*
 * Builds and fills one card in a map's fish list. Build makes the empty card with its model view,
 * and SetInfo, called by MapFishInfo for each species, gives it the name, the rare mark and the
 * model.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>One fish in the list of a map.</summary>
public sealed class MapFishItem : Component
{
    /// <summary>
    /// MapFishInfo sizes its grid cells by these. The card is 8 narrower than the pitch, 173 of
    /// 181, which leaves the gap between columns.
    /// </summary>
    public const float Pitch = 181, Height = 142;

    public Label labFishName { get; set; } = null!;
    public SceneObject sprRareIcon { get; set; } = null!;
    public ModelView FishPoint { get; set; } = null!;

    [Template("Assets/AB_Prefab/prefabs/Map_Fish/MapFish_Item")]
    static SceneObject Build()
    {
        var root = new SceneObject("MapFish_Item");
        var item = root.Add<MapFishItem>();
        root.Card("Card", default, Pitch - 8, Height);
        root.Sprite("Water", "showcase/sea", (0, 16), Pitch - 26, 92);
        item.FishPoint = root.Group("FishPoint", (0, 18)).Add<ModelView>();
        item.FishPoint.SetSize(136, 74);
        item.labFishName = root.Label("labFishName", "", (0, -48), TextStyles.Body with { Size = 16 }, Pitch - 24);
        item.sprRareIcon = root.Icon("sprRareIcon", "icon/mark_rare", (Pitch / 2 - 26, 48), 32).Object;
        return root;
    }

    public void SetInfo(int fishID, bool isCatch)
    {
        // An id without fish data leaves the card as Build made it, with no name.
        if (GlobalData.Instance().GetFishLoadPathFromID(fishID) is not { } fish)
            return;
        // A fish not yet caught is named as well; only its model is darkened, by Silhouette.
        labFishName.Text = fish.Fishname;
        sprRareIcon.SetActive(GlobalData.IsRareFish(fishID));
        (FishPoint.Model, FishPoint.Rotation, FishPoint.Silhouette) = (fish.prefabPath, fish.fishAlbumRotation, !isCatch);
    }
}
