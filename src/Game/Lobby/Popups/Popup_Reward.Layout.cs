/*
 * Builds the reward window once, hidden and without texts, and hands its parts to the component;
 * Show fills and opens it for each reward, so one window serves them all.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class Popup_Reward
{
    public static Popup_Reward Build(SceneObject parent, VeskUI_Popup_Control control)
    {
        var window = Ui.Window("Popup_Reward", 460, 450);
        window.SetParent(parent);
        window.Get<Panel>()!.Layer = MainScene.MessageLayer;
        window.SetActive(false);
        window.Rays("Rays", (0, 40), 230);
        var popup = window.Add<Popup_Reward>();
        popup.Title = window.Title();
        popup.Icon = window.Icon("Icon", "icon_900", (0, 42), 116);
        popup.Value = window.Label("Popup_Reward_Value_Label", "", (0, -46), TextStyles.Head with { Size = 34 }, 400);
        popup.Named = window.Label("Named", "", (0, -82), TextStyles.Soft, 400);
        popup.ForYou = window.Label("UI_FontText_1", "", (0, 130), TextStyles.Body with { Size = 20 }, 400);
        // Lies almost on top of Named. Show keeps them apart: this one is active just for a
        // membership, when Named is empty.
        popup.InMailbox = window.Label("UI_FontText_2", "", (0, -84), TextStyles.Caption with { Size = 16 }, 400);
        popup.Collect = window.Group("Win_ani").Group("Btn_grp").Button("620_positive_btn", "", (0, -152), ButtonSkins.Green, height: 72);
        // The control decides whether the press closes the window or first sends the reward
        // flying.
        popup.Collect.Pressed = control.OnClickReward_030;
        return popup;
    }
}
