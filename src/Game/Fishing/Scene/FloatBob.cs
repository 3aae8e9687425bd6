using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The float on the waves. It leans when it is drawn through the water, and dips when something looks at the bait.</summary>
sealed class FloatBob : Component
{
    /// <summary>Seconds between two nibbles, which come in twos and threes.</summary>
    const float Nibbles = 1.3f;

    Spring depth;
    Vector3 before;
    float time;
    Quaternion lean = Quaternion.Identity;

    public override void OnEnabled() => (before, depth.Speed, time) = (Object.Position, -3, 0);

    public override void Update()
    {
        time += GameTime.Delta;
        var place = Object.Parent!.Position;
        var drawn = (place - before) / GameTime.Delta;
        before = place;
        if (time % Nibbles < GameTime.Delta || time % (Nibbles * 1.7f) < GameTime.Delta)
            Dip(place);
        var goal = Angles.ToRotation(new(Math.Clamp(drawn.Z * 30, -35, 35), 0, Math.Clamp(-drawn.X * 30, -35, 35)));
        lean = Quaternion.Slerp(lean, goal, 0.12f);
        Object.LocalPosition = new(0, WaterWave.HeightAt(place) + depth.Follow(0, 1.3f, 0.28f), 0);
        Object.LocalRotation = lean * WaterWave.LeanAt(place);
        MapManager.Instance?.mapSetting?.HoldRings(place, 1.25f, 0.75f + MathF.Min(drawn.Length() * 0.5f, 0.25f));
    }

    void Dip(Vector3 place)
    {
        if (time < 1)
            return;
        depth.Speed -= 0.9f;
        MapManager.Instance?.mapSetting?.AddRings(place, 1.4f, 0.6f);
    }
}
