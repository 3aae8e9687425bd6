using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Tells the engine by name about everything the game consists of: art, sounds, scenes, templates.</summary>
public static class GameContent
{
    public static void Register()
    {
        Packaged.RegisterAll(typeof(GameContent).Assembly);
        MapScenes.Register();
        SceneModels.Register();
        AdvertWindow.Install();
        UiInput.AnyPressed -= Click;
        UiInput.AnyPressed += Click;
        SoundArt.Register();
        UiKit.Register();
        ModelArt.Register();
        ParticleArt.Register();
        WaterSplash.Register();
        ShadowModel.Register();
    }

    /// <summary>Every button clicks; what it does may sound besides.</summary>
    static void Click(Widget pressed)
    {
        if (pressed is Button or Toggle)
            Sound.Clicks.PlayOnce(AudioClips.Get("Click"));
    }
}
