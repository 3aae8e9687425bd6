/*
 * Builds the popup for a map's fish: the title, the mission card, a scrolling grid of three
 * columns and a line about rare fish. The pieces go into the properties of MapFishInfo, whose
 * InitItem fills the labels left empty here and adds the fish to the grid.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class MapFishInfo
{
    const float Width = 590, Height = 604, ListWidth = 552, ListHeight = 308, ListY = -68;

    [Template("Assets/AB_Prefab/Popup2/MapFishInfo")]
    static SceneObject Build()
    {
        var window = Ui.Window("MapFishInfo", Width, Height);
        var info = window.Add<MapFishInfo>();
        info.labMapName = window.Title();
        window.CloseButton("Close", info.ClickClose);
        info.BuildMission(window);
        info.mScrollView = window.Scroll("Fish", (0, ListY), ListWidth, ListHeight);
        // The grid begins one pitch left of the centre, so its columns stand at -181, 0 and 181.
        // Its height, (308 - 142) / 2 - 2 = 81, puts the top edge of the first row 2 below the top
        // of the view.
        info.mGrid = info.mScrollView.Object.Group("Grid", (-MapFishItem.Pitch, (ListHeight - MapFishItem.Height) / 2 - 2)).Add<Grid>();
        (info.mGrid.CellWidth, info.mGrid.CellHeight, info.mGrid.LineCount) = (MapFishItem.Pitch, MapFishItem.Height + 10, 3);
        window.Label("labRareInfo", "", (0, -252), TextStyles.Soft with { Size = 16 }, 530).Says(static texts => texts.GetStringByKey("RareFishInfo"));
        return window;
    }

    void BuildMission(SceneObject window)
    {
        var card = window.Card("Mission", (0, 160), 546, 130).Object;
        card.Icon("Fish", "icon/fish", (-240, 38), 36);
        labFishCount = card.Label("labFishCount", "", (-216, 38), TextStyles.Value, 110, align: TextAlign.Left);
        labMission = card.Label("labMission", "", (-252, 1), TextStyles.Body with { Size = 19 }, 340, align: TextAlign.Left);
        missionGauge = card.Bar("missionGauge", (-84, -34), 336, 20, "leaf", "bar/sand");
        labRewardCount = card.Group("Reward", (182, 32)).IconText("labRewardCount", "", default, TextStyles.Value, "icon/coin", 42, 140);
        GoDoneButton = card.Button("Done", "", (182, -24), ButtonSkins.Green, 146, 56).Says(static texts => texts.GetClaim());
        GoDoneButton.Pressed = OnClickDone;
        // Takes the same side of the card as the button; SetMissionInfo shows one of the two and
        // hides the other.
        GoClear = card.Icon("GoClear", "icon/crown", (182, 0), 90).Object;
    }
}
