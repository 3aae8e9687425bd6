/*
 * Builds the pause window as the template for its prefab path, with two purses above three
 * buttons. All the buttons made here share OnClickQuestInfo, which tells them apart by object
 * name, so a renamed button would do nothing until its case there is renamed too.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class Pause_Panel
{
    [Template("Assets/AB_Prefab/Popup2/Pause")]
    static SceneObject Build()
    {
        var window = Ui.Window("Pause", 460, 400, Texts.GetBattle_Pause(0));
        var pause = window.Add<Pause_Panel>();
        pause.Coins = pause.Purse("icon/coin", "166_Plus_btn_coin", -105);
        pause.Bucks = pause.Purse("icon/bucks", "166_Plus_btn_bucks", 105);
        var goOn = window.Button("2_Back_btn_Paused", Texts.GetBattle_Pause(1), (0, -4), ButtonSkins.Coral, 320, 80);
        goOn.Pressed = pause.OnClickQuestInfo;
        // Names the go-on button as the panel's way out.
        window.Get<Panel>()!.WayOut = goOn;
        // This caption and the next start empty because OnEnabled writes them, depending on
        // whether a fish is being fought.
        pause.GiveUp = window.Button("2_negative_btn_pauseToidle", "", (0, -108), ButtonSkins.Grey, 320, 68, "icon/hook");
        pause.Power = window.Button("Power_btn", "", (0, -252), ButtonSkins.Yellow, 320, 68, "icon/rod_power");
        pause.GiveUp.Pressed = pause.Power.Pressed = pause.OnClickQuestInfo;
        return window;
    }

    Label Purse(string icon, string plus, float x)
    {
        var amount = Object.Purse("Purse", icon, (x, 84), 184);
        // The plus button sits beside the amount under the same parent, so it moves with its
        // purse.
        amount.Object.Parent!.RoundButton(plus, "sign/plus", (78, 0), "leaf", 38).Pressed = OnClickQuestInfo;
        return amount;
    }
}
