/*
 * Fades one full-screen veil between clear and opaque. Both public fades go through Begin, which
 * ends earlier work, sets the starting alpha and runs Fade as a routine. A finished fade-in hides
 * the object, while a finished fade-out leaves it active so the cover stays.
 */
using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Covers the screen and uncovers it. The newest call counts, whatever was under way.</summary>
public sealed class VFX_ScreenFade : Component
{
    public Veil sprBG { get; set; } = null!;

    public static VFX_ScreenFade Build(SceneObject parent)
    {
        var veil = parent.Veil("ScreenFade");
        veil.Color = Palette.Sea9;
        veil.TakesInput = false;
        var fade = veil.Object.Add<VFX_ScreenFade>();
        fade.sprBG = veil;
        veil.Object.SetActive(false);
        return fade;
    }

    /// <summary>Uncovers the screen.</summary>
    public void StartFadeIn(float duration) => StartFadeIn(0, duration);
    /// <summary>
    /// The veil is opaque from the call on, even during the delay: with delay 0.5 and duration 1 it
    /// starts to clear at 0.5 seconds and is hidden at 1.5.
    /// </summary>
    public void StartFadeIn(float delay, float duration) => Begin(1, Fade(delay, 0, duration));

    /// <summary>Covers the screen until the next call.</summary>
    public void StartFadeOut(float duration) => StartFadeOut(0, duration);
    public void StartFadeOut(float delay, float duration) => Begin(0, Fade(delay, 1, duration));

    public override void OnDisabled() => sprBG.Alpha = 0;

    void Begin(float alpha, IEnumerator fade)
    {
        // An older routine left running could still start its tween or hide the object in the
        // middle of the new fade.
        StopAllRoutines();
        Tweens.Stop(Object);
        Object.SetActive(true);
        sprBG.Alpha = alpha;
        StartRoutine(fade);
    }

    IEnumerator Fade(float delay, float to, float duration)
    {
        if (delay > 0)
            yield return Wait.Seconds(delay);
        Tweens.Fade(Object, to, new(duration, Ease: Eases.Linear));
        yield return Wait.Seconds(duration);
        if (to == 0)
            Object.SetActive(false);
    }
}
