using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A fishing map's own values and its endless sound; sits on the map's root, which is tagged "MapObject".</summary>
public sealed class MapSetting : Component
{
    // where the casting spots lie from their template's own place; two maps share an entry
    static readonly (int X, int Y, int Z)[] spotPosition =
        [(28, 0, 482), (0, 0, 0), (28, 0, 482), (28, 0, 482), (28, 0, 54), (0, 0, 0), (28, 0, 54), (28, 0, 482), (28, 0, 54)];

    public int mapIndex;

    // only until the first cast: then the line in use decides
    public float minDistance = 60, maxDistance = 75, gearRatio = 1, lineSnapDistance = 120;

    /// <summary>The marker of the casting spots, from the lesson about them on.</summary>
    public SceneObject? castSpot;

    /// <summary>What the player looks at.</summary>
    public LandscapeView view = null!;

    AudioSource ambience = null!;

    public override void Created()
    {
        ambience = Object.Get<AudioSource>()!;
        castSpot = null;
        MakeCastingSpot();
    }

    public override void Start() => PlaySound();

    public void MakeCastingSpot()
    {
        const string folder = "Assets/AB_Prefab/Battle/", name = "UI_CastSpot_new";
        var row = (mapIndex - RoadRules.FirstMap) / 2;
        if (castSpot is not null || row < 0 || row >= spotPosition.Length || !KnowsSpots() || !Packaged.Has(folder + name))
            return;
        castSpot = AssetBundleMgr.LoadABPrefab(folder, name, Object);
        castSpot.Name = "CastSpot";
        var (x, y, z) = spotPosition[row];
        castSpot.Child(0).LocalPosition += new Vector3(x, y, z);
    }

    public SceneObject? getCastSpotMgr() => castSpot;

    public void PlaySound()
    {
        if (SettingData.Instance is not { } settings)
            return;
        ambience.Volume = settings.musicVolume;
        ambience.Play();
    }

    public void StopSound() => ambience.Stop();

    /// <summary>Rings run out over the water from here.</summary>
    public void AddRings(Vector3 at, float size, float strength = 1) => view.AddRings(at, size, strength);

    /// <summary>The float's own rings, which stay as long as this is called every frame.</summary>
    public void HoldRings(Vector3 at, float size, float strength) => view.HoldRings(0, at, size, strength);

    static bool KnowsSpots() => VeskUI_Control.instance is { NoUIBattle: false } hub
        && (RoadRules.StageOf(hub.mainQuest_Mamanger.lastQuestID) >= LessonRules.Spots
            || TutorialMgr.Instance is { } lessons && (lessons.isEndTutorial(LessonRules.Spots) || lessons.IsPlayingLesson(LessonRules.Spots)));
}
