/*
 * Shows a popup with the current stage's map, a tip, the items to take along and the energy the
 * trip costs. Open loads the template that Build assembles, and ShowPrepareWindow then fills in
 * the stage, so it relies on the fields Build has set. The Opening timeline brings the groups in
 * by name and ends in FinishOpen, which shows the focus tail that ShowPrepareWindow hid. Both
 * buttons destroy the window, but the go button also hands over to Hub.ShowPrepare.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The older last look before a trip. Its parts come in from the sides.</summary>
public sealed class PrepareWindow : Component
{
    const float Arrival = 0.35f;

    /// <summary>
    /// The cues find their groups by the names used in Build, and the resting x values -108 and 176
    /// repeat the positions given there, so change them together. The last movements start at 0.2
    /// and take 0.35, which is why FinishOpen is called at 0.55.
    /// </summary>
    static readonly Timeline Opening = new(
        Cue.MoveX("tweenNormalItem", 0.1f, Arrival, -600, 0, Eases.BackOut), Cue.MoveX("tweenMapInfo", 0.1f, Arrival, 600, -108, Eases.BackOut),
        Cue.MoveX("tweenGirl", 0.2f, Arrival, 680, 176, Eases.BackOut), Cue.Stretch("tweenItemInfo", 0.2f, Arrival, new(1, 0.3f), Vector2.One, Eases.BackOut),
        Cue.Call(0.2f + Arrival, static stage => stage.Get<PrepareWindow>()!.FinishOpen()));

    Sprite sprMapBg = null!, sprMapMode = null!;
    Label sprMapName = null!, labPrepareTip = null!, labSpendEnergy = null!;
    ItemPicker items = null!;

    [Template("Assets/AB_Prefab/Popup2/PrepareWindow")]
    static SceneObject Build()
    {
        var window = Ui.Window("PrepareWindow", 590, 780, color: "leaf");
        var prepare = window.Add<PrepareWindow>();
        window.Title().Says(static texts => texts.GetForTheTrip());
        window.CloseButton("2_close_btn", prepare.OnClickClose);
        prepare.BuildMap(window.Group("tweenMapInfo", (-108, 212)));
        prepare.BuildGuide(window.Group("tweenGirl", (176, 212)));
        prepare.BuildItems(window);
        window.Button("8_GoCoins_btn", "", (-50, -304), ButtonSkins.Coral, 300, 80, "icon/rod").Says(static texts => texts.GetGoFishing()).Pressed = prepare.OnClickGo;
        prepare.labSpendEnergy = window.IconText("labSpendEnergy", "", (176, -304), TextStyles.Value with { Size = 28 }, "icon/energy", 50).Label;
        window.Add<Presentation>().Steps = Opening;
        return window;
    }

    public static void Open()
    {
        // A second call while a window is alive does nothing, so two can't lie on top of each
        // other.
        if (Living<PrepareWindow>.One is null)
            AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "PrepareWindow", Hub.UI_Root_prefab_Popup).Get<PrepareWindow>()!.ShowPrepareWindow();
    }

    public void ShowPrepareWindow()
    {
        var stage = Hub.selectMapControl.currStage;
        sprMapBg.Name = $"stage_{stage}";
        sprMapName.Text = Hub.m_SourceTextData.Get_MapNameOrg(stage);
        // Odd stages get the sun and even ones the moon: 101 % 2 is 1, so stage 101 shows the sun.
        sprMapMode.Name = stage % 2 == 1 ? "icon/sun" : "icon/moon";
        labPrepareTip.Text = Texts.GetPrepareTip();
        // The tail stays hidden while the items are still moving; FinishOpen turns it on.
        items.goFocusTail!.SetActive(false);
        items.SetItemFocus(0);
        SetSpendEnergy();
        Server.Energy_Sync();
    }

    public void SetSpendEnergy()
    {
        // The code is stored in the map control as well, so the control and the label speak of the
        // same entry in spendEnergy.
        Hub.selectMapControl.energyCode = Hub.EnergyCode;
        labSpendEnergy.Text = $"-{Hub.spendEnergy[Hub.EnergyCode]}";
    }

    /// <summary>Everything is in its place.</summary>
    public void FinishOpen() => items.goFocusTail!.SetActive(true);

    void OnClickClose(SceneObject button) => Objects.Destroy(Object);

    void OnClickGo(SceneObject button)
    {
        Objects.Destroy(Object);
        Hub.ShowPrepare(-1);
    }

    void BuildMap(SceneObject map)
    {
        map.Sprite("Frame", "framed", default, 340, 200);
        sprMapBg = map.Sprite("sprMapBg", "stage_101", default, 328, 188);
        var name = map.Sprite("Name", "glass", (0, -74), 290, 40).Object;
        sprMapName = name.Label("sprMapName", "", (16, 1), TextStyles.OnDark with { Size = 19 }, 220);
        sprMapMode = name.Icon("sprMapMode", "icon/sun", (-122, 1), 40);
    }

    void BuildGuide(SceneObject guide)
    {
        guide.Sprite("Bubble", "bubble", (0, 46), 200, 116);
        labPrepareTip = guide.Label("labPrepareTip", "", (0, 50), TextStyles.Body with { Size = 14 }, 178, 92);
        guide.Icon("Girl", "avatar/4", (0, -62), 84);
    }

    void BuildItems(SceneObject window)
    {
        items = ItemPicker.Build(window, "tweenNormalItem", (0, 42), (-272, 0), (-136, 0), (0, 0), (136, 0), (272, 0));
        // The item positions are given before scaling: the outer ones at 272 end up about 212 from
        // the middle, well within the window's 590 width.
        items.Object.LocalScale = new(0.78f, 0.78f, 1);
        // ShowPrepareWindow and FinishOpen use the tail without a null check, so it has to be made
        // here, before the window is shown.
        items.goFocusTail = items.Object.Icon("goFocusTail", "sign/up/ink", default, 34).Object;
        var info = window.Group("tweenItemInfo", (0, -98));
        items.BuildInfo(info, default, 530, 104);
        items.BuildBuy(window, (-92, -196), 220, 60);
        items.labUse = window.Label("labUse", "", (150, -196), TextStyles.Soft, 220);
    }
}
