using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The numbers of the running fight, and how a hooked fish gets its own.</summary>
public sealed class GameData : Component
{
    /// <summary>E to SS.</summary>
    public const int Grades = 7;

    const float Calm = 0.8f;

    public static GameData Instance => Living<GameData>.One!;

    public int mapIndex;

    /// <summary>The part of the full tension that a released line loses each frame, from and to.</summary>
    public float reduceTensonStart = 0.03f, reduceTensonEnd = 0.05f;

    /// <summary>Factors on pull, recovery and speed of every fish.</summary>
    public float statusSTR = 1, statusREG = 1, statusHP = 1;

    /// <summary>How wild a fish is when it bites, from and to.</summary>
    public float statusInitStart = 40, statusInitEnd = 60;

    /// <summary>The hooked fish as it is now: the fight lowers its stamina and rewrites its strength each frame.</summary>
    public FishData fishdata { get; private set; } = null!;

    /// <summary>In the units of the player's <see cref="Player.Tension"/>.</summary>
    public float Tension { get; set; }

    /// <summary>From the rod to the lure or fish, in metres.</summary>
    public float Distance { get; set; }
    public float FishSize { get; set; }
    public int ExpPoint { get; set; }
    public float GearRatio { get; private set; }

    /// <summary>Wound in this far, a fish bites for certain.</summary>
    public float ForceCatchDistance { get; private set; }

    /// <summary>How long the last fight took, in whole seconds.</summary>
    public long battleTime;

    public override void Created() => fishdata = Object.Get<FishData>()!;

    public void SetMapData(int index)
    {
        GearRatio = MapManager.Instance!.mapSetting!.gearRatio;
        mapIndex = index;
    }

    public void SetFishData(FishData data) => SetFishData(data, data.level);

    /// <summary>The record is changed in place: hand in a copy, never the species' own.</summary>
    public void SetFishData(FishData data, int fishRank)
    {
        data.level = Math.Clamp(fishRank, 0, Grades - 1);
        var (min, max) = FishRules.WeightByGrade[data.level];
        var factor = ExtRandom.Range(min, max);
        data.Size = data.baseSize;
        if (data.id < FishRules.FirstItem)
        {
            data.Size *= factor;
            data.str *= factor;
            data.ccStr *= factor;
            data.hp *= factor;
            data.speed *= factor * Calm;
        }
        data.fullHp = data.hp;
        data.CloneData(fishdata);
        FishSize = fishdata.Size;
    }

    /// <summary>A cast: the line says how far it goes and where it breaks.</summary>
    public void CastDistance030(LineData selectedLine)
    {
        var map = MapManager.Instance!.mapSetting!;
        (map.minDistance, map.maxDistance) = (selectedLine.minDistance, selectedLine.maxDistance);
        map.lineSnapDistance = selectedLine.SnapDistance + Player.Instance.PlusLimit + 1;
        GearRatio = map.gearRatio = selectedLine.gearRatio;
        Distance = ExtRandom.Range(map.minDistance, map.maxDistance);
        ForceCatchDistance = map.minDistance;
    }
}
