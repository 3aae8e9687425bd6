/*
 * Builds the window of the wheel: glow, shared play area, pointer, sound and the two buttons. The
 * buttons share one place, and the popup's Run and Roulette_Init decide which of them is active.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class RouletteEevnetPopup
{
    const float WheelSize = 500;

    [Template("Assets/AB_Prefab/Popup2/RouletteEvent")]
    static SceneObject Build()
    {
        var popup = Hull<RouletteEevnetPopup>("RouletteEvent", 900, static texts => texts.GetRivalRoulette(0), "coral");
        var window = popup.eventWindow;
        // 600 across against the wheel's 500, so it reaches 50 beyond the rim all round.
        popup.goRollEffect = window.Icon("goRollEffect", "glow/sun", (0, BodyY), WheelSize * 1.2f).Object;
        popup.BuildPlay(WheelSize, static texts => texts.GetRivalRoulette(3), static texts => texts.GetRivalRoulette(7));
        window.Sprite("Pointer", "pin", (0, BodyY + WheelSize / 2 - 4), 54, 50).Color = Palette.Coral;
        // Loops because a spin has no fixed length; Spin and Roulette_Init stop it.
        popup.Sound = window.Add<AudioSource>();
        (popup.Sound.Clip, popup.Sound.Loop) = (AudioClips.Get("WheelLoop"), true);
        popup.goBtnStart = window.Button("2_start_btn", "", (0, -290), ButtonSkins.Coral, 300, 76, "icon/star");
        popup.goBtnStart.Pressed = popup.OnClickStart;
        popup.goBtnStop = window.Button("2_stop_btn", "", (0, -290), ButtonSkins.Yellow, 300, 76).Says(static texts => texts.GetRivalRoulette(2));
        popup.goBtnStop.Pressed = popup.OnClickStop;
        return popup.Object;
    }
}
