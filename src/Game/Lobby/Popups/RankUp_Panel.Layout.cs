/*
 * Builds the level-up window and the timeline that plays on it. The cues find their targets by
 * name, so a name changed in Build must change in the timeline too. Build leaves the level and the
 * amounts empty; the control opens the window and calls Show with the new rank to fill them.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class RankUp_Panel
{
    /// <summary>The star rolls in, the level settles, and then what it brings is told.</summary>
    static readonly Timeline Tween_Rankup = new(
        Cue.Sound(0, "StarIn"),
        Cue.Fade("Light", 0, 0.8f, 0, 1),
        Cue.MoveX("Trophy", 0, 0.6f, -800, 0, Eases.ExpoOut),
        Cue.Sound(0.13f, "RankUp"),
        Cue.Scale("Trophy", 0.25f, 0.35f, 1.4f, 1, Eases.BackOut),
        Cue.Call(0.3f, static stage => stage.Find("Burst")!.SetActive(true)),
        Cue.Scale("labCurrentLV", 0.8f, 0.43f, 1.5f, 1, Eases.CubicInOut),
        Cue.Fade("Gifts", 1, 0.5f, 0, 1),
        Cue.Sound(1.2f, "CheckStemp"),
        Cue.Fade("Better", 1.23f, 0.16f, 0, 1),
        Cue.Fade("2_positive_btn", 1.5f, 0.16f, 0, 1),
        Cue.Fade("Confetti", 1.5f, 0.16f, 0, 1));

    /// <summary>
    /// The path matches the folder and name with which the control's ShowQuestRankUP opens the
    /// window.
    /// </summary>
    [Template("Assets/AB_Prefab/Popup2/RankUp")]
    static SceneObject Build()
    {
        var window = Ui.Window("RankUp", 520, 640, Texts.GetRoadAdd(2), "grape");
        var panel = window.Add<RankUp_Panel>();
        window.Area("Light", (0, 150), 205, 205).Object.Rays("Rays", default, 310);
        window.Sprite("Confetti", "confetti", (0, 110), 480, 330);
        // Set active by the timeline's call at 0.3, while the star is still rolling in.
        window.PaperBurst("Burst", (0, 164));
        var trophy = window.Group("Trophy", (0, 164));
        trophy.Icon("Trophy_higherRank", "icon/star", default, 178);
        // A child of the trophy, so the number moves and scales with the star.
        panel.LevelNumber = trophy.Label("RankLV_higher_Label", "", (0, -9), TextStyles.BannerOn(Palette.Sun) with { Size = 54 }, 90);
        panel.Level = window.Label("labCurrentLV", "", (0, 62), TextStyles.Head, 440);

        // One area for both amounts, so a single cue fades them in together with their heading.
        var gifts = window.Area("Gifts", default, 440, 80).Object;
        gifts.Label("labGiftText", Texts.GetRoadAdd(3), (0, 18), TextStyles.Caption with { Size = 16 }, 440);
        panel.Energy = gifts.Amount("goEnergy", "", (-118, -20), "icon/energy", 224, 44);
        // Show hides the parent of this amount at rank 0, so the first level shows energy alone.
        panel.Bucks = gifts.Amount("goAddBucks", "", (118, -20), "icon/bucks", 224, 44);

        // Holds the heading and both gains, so Show can switch them off together at rank 0.
        panel.Better = window.Area("Better", default, 440, 100).Object;
        panel.Better.Label("labUpgradeText", Texts.GetRoadAdd(6), (0, -72), TextStyles.Caption with { Size = 16 }, 440);
        panel.MostEnergy = panel.Better.Label("labAddEnergyValue", "", (0, -104), TextStyles.Good with { Size = 22 }, 440);
        panel.Strength = panel.Better.Label("labAddStrengthValue", "", (0, -138), TextStyles.Good with { Size = 22 }, 440);

        panel.Collect = window.Button("2_positive_btn", Texts.GetOK(), (0, -238), ButtonSkins.Green, height: 76);
        // The handler blocks further presses, starts the energy effect, and at the end of the
        // frame destroys the window and asks for the next level-up.
        panel.Collect.Pressed = Popups.OnClickQuestRankUp;
        window.Add<Presentation>().Steps = Tween_Rankup;
        return window;
    }
}
