/*
 * Registers one scene per map number, each with a builder and a preparation that works in steps.
 * Prepare finishes the landscape, postcards and models piece by piece; Build then assembles the
 * map's root with its view, sounds and music, plus a separate camera. MapManager finds the root by
 * its tag and reads MapSetting from it.
 */
using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The fishing maps: 101 to 116, 200 for duels and 201 for time attacks, all from one builder.</summary>
static class MapScenes
{
    /// <summary>
    /// Fish_Preview plays these clips by name, so the names must match there. Its zoom by tension
    /// waits while one is playing.
    /// </summary>
    static readonly AnimationClip
        ZoomIn = new("C_ZoomIn_Ani_new", 1, static (camera, time) => camera.Get<CameraControl>()!.Nearer = Noise.Step(0, 0.45f, time)),
        ZoomOut = new("C_ZoomOut_Ani_new", 0.8f, static (camera, time) => camera.Get<CameraControl>()!.Nearer = Noise.Step(0.8f, 0, time));

    public static void Register()
    {
        // The loop variable is new in each round, so both lambdas keep their own map number.
        foreach (var map in Places.Numbers)
            Scenes.Register($"Scene_Map_{map}", () => Build(map), () => Prepare(map));
    }

    /// <summary>The loading screen makes the place and all that can bite there.</summary>
    static IEnumerable<object?> Prepare(int map)
    {
        // Each work runs to its end before the next begins, and every step yields once, so loading
        // is spread out. The values the works yield are dropped.
        foreach (var work in (IEnumerator[])[Postcards.Finish(), Places.Build(map), Postcards.Take(map), Models.PrepareScene(ModelsOf(map))])
            while (work.MoveNext())
                yield return null;
    }

    static IEnumerable<string> ModelsOf(int map)
    {
        var player = Player.Instance;
        // Without an equipped rod or lure its path is null, and OfType leaves it out below.
        string?[] always = ["HAND", "FLOAT", ShadowModel.Name, player.GetEquippedRodData()?.abPrefabPath, player.GetEquippedLureData()?.abPrefabPath];
        // A list from FishRun replaces the usual one; otherwise the map's fish and those a quest
        // asks for are joined without duplicates.
        var fish = FishRun.FishOf(map) ?? [.. (GlobalData.Instance().GetMapFishList(map) ?? []).Union(Hub.mainQuest_Mamanger.FishAskedForOn(map))];
        // Fish 7 becomes FS_007, the same form that Fish_Preview hands to the gauge.
        return always.OfType<string>().Concat(fish.Select(id => $"FS_{id:000}"));
    }

    static void Build(int map)
    {
        var root = new SceneObject("Map") { Tag = "MapObject" };
        var settings = root.Add<MapSetting>();
        settings.mapIndex = map;
        settings.view = root.Add<LandscapeView>();
        settings.view.Landscape = Places.Of(map);
        var loop = root.Add<AudioSource>();
        (loop.Clip, loop.Loop, loop.FadeTime) = (AudioClips.Get(PlaceSounds.LoopOf(map)), true, Music.FadeTime);
        // Single sounds get a source of their own, as MapAudioPlayer changes its clip and pitch,
        // which would disturb the loop.
        var shots = new SceneObject("MapAudioPlayer", root);
        shots.Add<AudioSource>();
        shots.Add<MapAudioPlayer>().mapSnd = PlaceSounds.ShotsOf(map);
        root.Add<Birdsong>();
        var music = new SceneObject("Music", root).AddMusic(PlaceSounds.MusicOf(map));
        music.Volume = 0;
        music.Object.Add<WaterMusic>();
        BuildCamera();
    }

    /// <summary>Until the fishing scene takes it over it looks out over the water by itself.</summary>
    static void BuildCamera()
    {
        // Stands outside the Map root, so it isn't moved when MapManager reparents that.
        var camera = new SceneObject("MapCamera") { Tag = "MapCamera", LocalPosition = new(0, 1.5f, 1.5f), LocalAngles = new(9.7f, 180, 0) };
        camera.Add<ClipPlayer>().With(ZoomIn).With(ZoomOut).PlaysWhenShown = false;
        var control = camera.Add<CameraControl>();
        control.eye = new SceneObject("eye", camera).Add<Camera>();
    }
}
