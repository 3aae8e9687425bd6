using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A fishing map's own values; sits on the map's root, which is tagged "MapObject".</summary>
public sealed partial class MapSetting : Component
{
    public int mapIndex;

    // only until the first cast: then the line in use decides
    public float minDistance = 60, maxDistance = 75, gearRatio = 1, lineSnapDistance = 120;

    public SceneObject? castSpot;

    public void MakeCastingSpot() { }
    public SceneObject? getCastSpotMgr() => castSpot;
    public void PlaySound() { }
    public void StopSound() { }
}
