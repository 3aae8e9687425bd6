using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Game.Art;
using Ostrelle.Tests;

namespace Ostrelle.Driver;

/// <summary>Goes fishing at every place and home again, as in a long evening, and tells what memory that leaves taken.</summary>
static class TourBench
{
    const float Patience = 60;

    public static void Run(Stage stage)
    {
        stage.Step = () =>
        {
            Bench.DrawTick(stage.Window);
            Bench.Hear();
        };
        Sound.HasListener = true;
        Leave(stage);
        foreach (var map in Places.Numbers.Where(map => map < 200))
        {
            GameMain.Instance!.SelectMap = map;
            GameMain.Instance.ChangeScene(GameMain.SceneNum.Battle);
            stage.RunUntil(() => Scenes.IsLoaded("SceneBattle") && Angler.State == eState.Idle, Patience);
            stage.Run(1);
            Leave(stage);
        }
        Thread.Sleep(5000); // the lobby's music is still being made
        stage.Run(12);
        Sound.HasListener = false;
        Bench.Say("memory after all places", Bench.Memory());
    }

    static void Leave(Stage stage)
    {
        GameMain.Instance!.ChangeScene(GameMain.SceneNum.MapSelect);
        stage.RunUntil(() => Scenes.IsLoaded("SceneMapSelect_New") && GameMain.Instance.LoadingEnd, Patience);
        stage.Run(1);
    }
}
