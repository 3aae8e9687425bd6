/*
 * Builds the window that explains gotcha points, as the template for its prefab path: the player's
 * points stand between a heading and a note, and below the divider comes a second heading with its
 * text. The close button destroys the window.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Explains the gotcha points and says how many the player has.</summary>
public sealed class GotchaPointPopup : Component
{
    [Template("Assets/AB_Prefab/Popup2/GotchaPoint")]
    static SceneObject Build()
    {
        var window = Ui.Window("GotchaPoint", 500, 440, Texts.GetLocalString(10));
        var popup = window.Add<GotchaPointPopup>();
        window.CloseButton("2_xBtn_popup", popup.OnClickCloseGotchaPoint);
        window.Label("labPointTxt", Texts.GetRainbowPoint(0), (0, 122), TextStyles.Caption with { Size = 16 }, 420);
        // The amount is read once, while the window is built; nothing in this class refreshes it
        // while the window stays open.
        window.Amount("labPointVaule", GlobalData.Amount(Player.Instance.GotchaPoint), (0, 84), "icon/gotcha", 170, 46);
        window.Label("labPointInfo", Texts.GetRainbowPoint(1), (0, 20), TextStyles.Body, 420, 60);
        window.Divider("Divider", -24, 420);
        window.Label("labHowTxt", Texts.GetRainbowPoint(2), (0, -52), TextStyles.Body with { Size = 20 }, 420);
        window.Label("labHow", Texts.GetRainbowPoint(3), (0, -126), TextStyles.Soft, 420, 110);
        return window;
    }

    void OnClickCloseGotchaPoint(SceneObject button) => Objects.Destroy(Object);
}
