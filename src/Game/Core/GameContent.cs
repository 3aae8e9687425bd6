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
        Platform.Games = new HouseGames();
        SoundArt.Register();
        UiKit.Register();
        ModelArt.Register();
        ParticleArt.Register();
        WaterSplash.Register();
        ShadowModel.Register();
    }
}
