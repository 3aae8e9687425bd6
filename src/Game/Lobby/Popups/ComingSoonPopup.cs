/*
 * Builds a small window with a clock and two texts as the template for its prefab path, and
 * removes it when the close button is pressed.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Asks for patience with what isn't open yet.</summary>
public sealed class ComingSoonPopup : Component
{
    [Template("Assets/AB_Prefab/Popup2/ComingSoon")]
    static SceneObject Build()
    {
        var window = Ui.PlainWindow("ComingSoon", 480, 330);
        var popup = window.Add<ComingSoonPopup>();
        window.CloseButton("2_X_btn", popup.CloseComingSoonPopup);
        window.Icon("Clock", "icon/clock", (0, 76), 96);
        window.Label("labComingSoon", Texts.GetComingSoon(0), (0, -22), TextStyles.Head with { Size = 26 }, 410);
        window.Label("labComingSoon2", Texts.GetComingSoon(1), (0, -82), TextStyles.Soft with { Size = 20 }, 410, 60);
        return window;
    }

    /// <summary>
    /// Build adds the component to the window, so Object is the whole window.
    /// </summary>
    void CloseComingSoonPopup(SceneObject button) => Objects.Destroy(Object);
}
