/*
 * Puts the lobby together in code. Build makes the control with its music and interface, lets the
 * panel build itself, and passes it to BuildBackground, which hangs the pictures, the blur, the
 * boat and the sounds under a root of their own and stores them in the panel. The panel has to
 * exist before that, and goMapBG before anything that is placed in it.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The lobby's scene: its music, its backgrounds and its panel.</summary>
static class SelectMapScene
{
    const int BackgroundLayer = 0;

    [Scene("SceneMapSelect_New")]
    static void Build()
    {
        var control = new SceneObject("SelectMapControl").Add<SelectMapControl>();
        control.m_audio = LobbyMusic.Build(control.Object);
        control.uiObject = control.Object;
        var ui = control.Object.Add<SelectMapUI>();
        ui.selectmapPanel = SelectMapPanel.Build();
        BuildBackground(ui.selectmapPanel);
    }

    static void BuildBackground(SelectMapPanel panel)
    {
        var root = MainScene.Layer(null, "Background", BackgroundLayer);
        // SelectMapUI.EndUI finds this root by the same tag to destroy it, so the two must change
        // together.
        root.Tag = "TagMapSelect";
        panel.goMapBG = root.Group("MapBG");
        panel.bgCameraZoomControl = panel.goMapBG.Add<CameraFadeControl>();
        // The order counts: SetMapBg takes picture i for map FirstMap + i.
        panel.mapBG = [.. Enumerable.Range(RoadRules.FirstMap, RoadRules.Maps).Select(Map)];
        panel.mapBgRival = Map(RoadRules.RivalMap);
        panel.mapBgTimeAttack = Map(RoadRules.TimeAttackMap);
        // between the land and the boat, so that the eye stays with the angler
        var blurred = panel.goMapBG.Sprite("Blurred", "", default, Screen.Width, Screen.Height);
        blurred.Object.SetActive(false);
        panel.boat = SelectMapScenery.BuildBoat(panel.goMapBG);
        panel.placeSound = panel.goMapBG.Add<AudioSource>();
        (panel.placeSound.Loop, panel.placeSound.PlayWhenShown, panel.placeSound.FadeTime) = (true, true, Music.FadeTime);
        panel.goMapBG.Add<Birdsong>();
        panel.blurSetter = root.Add<BlurSetter>();
        panel.blurSetter.mBlurOptimized = blurred;
        (panel.blurSetter.Duration, panel.blurSetter.Enabled) = (0.3f, false);

        // Uses panel.goMapBG, so it can be called only once that is set. Each picture starts
        // hidden until SetMapBg picks it.
        SceneObject Map(int map)
        {
            var picture = panel.goMapBG.Sprite($"Map_{map}", $"backdrop/{map}", default, Screen.Width, Screen.Height).Object;
            SelectMapScenery.BuildAir(picture, map);
            picture.SetActive(false);
            return picture;
        }
    }
}
