/*
 * Shows the name of a water on arrival, with the signs of the fight screen hidden until it is
 * over. ShowArrival sets the texts and turns WaterName on; at its end the Ended callback set in
 * BuildArrival brings the signs back. Meanwhile IsArriving keeps Update from inviting to a cast.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

// Who comes to another water sees it first: no signs, no menus, only its name.
public sealed partial class BattleUI
{
    const float ArrivalTime = 3.2f;

    /// <summary>
    /// The last cue starts at 3.2 - 0.4 = 2.8 s and fades for 0.4 s, so it ends exactly with
    /// ArrivalTime.
    /// </summary>
    static readonly Timeline NameOfWater = new(
        Cue.Fade("Name", 0.6f, 0.5f, 0, 1, Eases.QuadOut),
        Cue.Scale("Name", 0.6f, 2.6f, 0.94f, 1.02f, Eases.QuadOut),
        Cue.Sound(0.4f, "TitleSplash"),
        Cue.Fade("Name", ArrivalTime - 0.4f, 0.4f, 1, 0, Eases.QuadIn));

    SceneObject WaterName = null!, NewWater = null!;
    Label labWaterName = null!;

    public bool IsArriving => WaterName.ActiveSelf;

    /// <param name="isNew">The road has opened it, and nothing was caught there yet.</param>
    public void ShowArrival(int map, bool isNew)
    {
        labWaterName.Text = Hub.m_SourceTextData.Get_MapName(map);
        NewWater.SetActive(isNew);
        ShowSigns(false);
        WaterName.SetActive(true);
    }

    void BuildArrival(SceneObject root)
    {
        WaterName = root.Presented("WaterName", (0, 356), NameOfWater, ArrivalTime);
        WaterName.Get<Presentation>()!.Ended = () => ShowSigns(true);
        // The cues look this piece up as "Name" and throw without it; the leaf hangs below it, so
        // it fades along.
        var name = WaterName.Area("Name", default, 0, 0).Object;
        labWaterName = name.Label("labWaterName", "", default, TextStyles.BannerOn(Palette.Sea5) with { Size = 60 }, 590);
        NewWater = name.Sprite("NewWater", "chip/leaf", (0, -58), 190, 36).Object;
        NewWater.Label("Text", "", (0, 1), TextStyles.ButtonOn(Palette.Leaf) with { Size = 19 }, 170).Says(static texts => texts.GetRoadAdd(18));
    }

    void ShowSigns(bool on)
    {
        View_Grp.SetActive(on);
        castSpot.Alive()?.SetActive(on);
        Hub.SetButtonView(on ? 2 : 0);
        if (on)
            Hub.SetBuffIcon(-1, true);
        else
            HideBuffs();
    }
}
