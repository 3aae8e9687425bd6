/*
 * Builds the two scenes before the title. Splash gets a clip that Bob draws and a sound; when the
 * clip ends or the player presses something, it loads LogoScene2 by its name, where csLogoPlayer
 * takes over.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The scenes before the title: a float that pops up, and the step that wakes the device's services.</summary>
static class StartScenes
{
    const float IntroLength = 1.4f;

    [Scene("Splash")]
    static void BuildSplash()
    {
        var root = MainScene.Layer(null, "Splash", MainScene.ScreenLayer);
        var water = root.Area("Background", default, Screen.Width, Screen.Height);
        water.Object.Sprite("Water", "water", default, Screen.Width, Screen.Height);
        var buoy = root.Icon("Float", "float", (0, -60), 150);
        var splash = root.Add<Splash>();
        splash.Intro = buoy.Object.Add<ClipPlayer>().With(new("Intro", IntroLength, Bob));
        splash.Intro.UsesRealTime = true;
        splash.Sound = root.Add<AudioSource>();
        splash.Sound.Clip = AudioClips.Get("TitleSplash");
        splash.Sound.FadeTime = Music.FadeTime;
    }

    /// <summary>Up from below, over the surface, and swaying there.</summary>
    static void Bob(SceneObject buoy, float time)
    {
        // The rise takes 0.9 of the 1.4 seconds, from -260 to 0, and fading in takes 0.2. The sway
        // shrinks to nothing at the end of the clip: at 0.7 seconds it is sin(4.2) × 7 × 0.5,
        // about -3 degrees.
        var rise = Eases.ElasticOut(Math.Clamp(time / 0.9f, 0, 1));
        buoy.LocalPosition = new(0, -260 + 260 * rise, 0);
        buoy.LocalAngles = new(0, 0, MathF.Sin(time * 6) * 7 * (1 - time / IntroLength));
        buoy.Get<Widget>()!.Alpha = Math.Clamp(time / 0.2f, 0, 1);
    }

    [Scene("LogoScene2")]
    static void BuildLogo()
    {
        var root = MainScene.Layer(null, "Logo", MainScene.ScreenLayer);
        root.Sprite("Water", "water", default, Screen.Width, Screen.Height);
        root.Add<csLogoPlayer>();
    }
}
