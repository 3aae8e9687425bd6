using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The scene of the fishing round: rules, rod, lure, line, fish and fight screen. The map is loaded beside it.</summary>
static class FishingScene
{
    [Scene("SceneBattle")]
    static void Build()
    {
        BuildRules();
        WaterScene.Build();
        BattleUI.Build();
        RunOverlay.BuildAll();
    }

    static void BuildRules()
    {
        var rules = new SceneObject("Round");
        rules.Add<StateManager>();
        rules.Add<TouchManager>();
        rules.Add<FishData>();
        rules.Add<GameData>();
        rules.Add<FishManager>();
        rules.Add<FishStateManager>();
        rules.Add<FlickActionManager>();
    }
}
