using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The fishing maps: 101 to 116, 200 for duels and 201 for time attacks, all from one builder.</summary>
static class MapScenes
{
    public static IEnumerable<int> Numbers => [.. Enumerable.Range(101, 16), 200, 201];

    public static void Register()
    {
        foreach (var map in Numbers)
            Scenes.Register($"Scene_Map_{map}", () => Build(map));
    }

    static void Build(int map)
    {
        var root = new SceneObject("Map") { Tag = "MapObject" };
        root.Add<MapSetting>().mapIndex = map;
        root.Add<LandscapeView>().Landscape = Places.Of(map);
        var camera = new SceneObject("MapCamera") { Tag = "MapCamera", LocalPosition = new(0, 1.5f, 1.5f), LocalAngles = new(12, 180, 0) };
        camera.Add<Camera>();
        camera.Add<CameraControl>();
    }
}
