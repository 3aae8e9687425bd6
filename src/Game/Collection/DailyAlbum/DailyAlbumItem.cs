/*
 * Builds a row of the daily card, fills it, and sends the player to the fish. Build makes the
 * parts with no fish in them; SetInfo must follow, as it stores the id that OnClickGo looks up. A
 * press then either travels to an open map or, where neither map is open, names the places in a
 * popup.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>A fish of the daily card, and the way to where it lives.</summary>
public sealed class DailyAlbumItem : Component
{
    const float Width = 176, Height = 264;

    int m_iFishID;

    public Sprite Card { get; set; } = null!;
    public Label labFishName { get; set; } = null!;
    public Sprite sprGrade { get; set; } = null!;
    public ModelView FishPoint { get; set; } = null!;
    public Button btnGo { get; set; } = null!;
    public SceneObject goClear { get; set; } = null!;

    public static DailyAlbumItem Build(SceneObject window, (float X, float Y) at)
    {
        var row = window.Group("DailyAlbum_Item", at);
        var item = row.Add<DailyAlbumItem>();
        item.Card = row.Card("Card", default, Width, Height);
        row.Sprite("Water", "showcase/sea", (0, 52), Width - 20, 140);
        item.FishPoint = row.Group("FishPoint", (0, 50)).Add<ModelView>();
        item.FishPoint.SetSize(148, 104);
        item.sprGrade = row.Icon("sprGrade", "grade_e", (-58, 100), 42);
        item.labFishName = row.Label("labFishName", "", (0, -40), TextStyles.Body, Width - 20, 42);
        item.btnGo = row.Button("btnGo", "", (0, -90), ButtonSkins.Blue, 146, 52).Says(static texts => texts.GetGoFishing());
        item.btnGo.Pressed = item.OnClickGo;
        // Stamp and button share this spot; SetInfo shows one or the other by isCatch.
        item.goClear = row.Icon("goClear", "icon/stamp", (0, -90), 70).Object;
        return item;
    }

    public void SetInfo(DailyAlbumData.DailyAlbumFish fish)
    {
        var species = GlobalData.Instance().GetFishLoadPathFromID(m_iFishID = fish.fishID)!;
        labFishName.Text = species.Fishname;
        Card.Name = fish.isCatch ? "card/selected" : "card";
        sprGrade.Object.SetActive(fish.isCatch);
        sprGrade.Name = GlobalData.getGradeSmallIconName(fish.fishLevel);
        (FishPoint.Model, FishPoint.Rotation, FishPoint.Silhouette) = (species.prefabPath, species.fishAlbumRotation, !fish.isCatch);
        goClear.SetActive(fish.isCatch);
        btnGo.Object.SetActive(!fish.isCatch);
        // The stage is compared only in a battle. On the fish's own water there is nowhere to go,
        // so the button is disabled.
        var isHere = Hub.IsInBattle && GlobalData.Instance().IsFishInMap(m_iFishID, Hub.selectMapControl.currStage);
        (btnGo.IsDisabled, btnGo.TakesInput) = (isHere, !isHere);
    }

    public void OnClickGo(SceneObject button)
    {
        var fish = GlobalData.Instance().GetFishLoadPathFromID(m_iFishID)!;
        // The higher of the open maps: with 3 open and 7 closed it is 3, with both open 7. Where
        // neither is open, DefaultIfEmpty gives Max a 0; an empty sequence would make it throw.
        var open = new[] { fish.map1, fish.map2 }.Where(Hub.IsMapOpened).DefaultIfEmpty(0).Max();
        if (open > 0)
        {
            Hub.goDailyAlbumMap(open);
            return;
        }
        // The line break belongs to the placeholder, so an empty place removes its whole line from
        // the text.
        var places = GlobalData.Instance().GetFishAppearPlaces(fish).Select(static place => place.Length > 0 ? place + "\n" : "").ToArray();
        Popups.ShowGeneralPopup(PopupType.OK, Texts.GetLocalString(21).Replace("##\n", places[0]).Replace("$$\n", places[1]));
    }
}
