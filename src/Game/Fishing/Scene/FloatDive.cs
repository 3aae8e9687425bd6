/*
 * Pulls the float under in 0.2 seconds from being enabled, then adds the ring and deactivates its
 * own object; enabling it again restarts the dive.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A bite: the float twitches, is gone, and leaves a ring on the water.</summary>
sealed class FloatDive : Component
{
    const float Twitch = 0.08f, Dive = 0.12f, Depth = 0.5f;

    float time;

    public override void OnEnabled() => Sink(time = 0);

    public override void Update()
    {
        time += GameTime.Delta;
        Sink(Math.Clamp((time - Twitch) / Dive, 0, 1));
        if (time < Twitch + Dive)
            return;
        MapManager.Instance?.mapSetting?.AddRings(Object.Parent!.Position, 2.2f, 1);
        Object.SetActive(false);
    }

    void Sink(float share)
    {
        var place = Object.Parent!.Position;
        // Squaring makes the dive start slowly: at 0.14 seconds share is 0.5, so the float is 0.06
        // + 0.125 below the wave.
        Object.LocalPosition = new(0, WaterWave.HeightAt(place) - 0.06f * MathF.Min(time / Twitch, 1) - Depth * share * share, 0);
        Object.LocalRotation = WaterWave.LeanAt(place);
    }
}
