/*
 * Ties the two moments of a jump clip, leaving the water and falling back, to sound, splash and
 * camera, and keeps the fight effect hidden between them.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What a jumping fish does to the water. Its jump calls it; it sits on the fish's body.</summary>
public sealed class FishJumpEvent : Component
{
    public void OutOfWater()
    {
        SoundManager.Instance?.PlayFishUpSound();
        if (ParticleManager.Instance is not { } water)
            return;
        water.fishBattle.ShowByJump(false);
        Splash(water.fishJumpStartParticle, 0.75f);
    }

    public void EnterTheWater()
    {
        // Without the water effects only splash and wake are left out; the dive, sound and shake
        // still follow.
        if (ParticleManager.Instance is { } water)
        {
            Splash(water.fishJumpParticle, 0.85f);
            water.fishBattle.ShowByJump(true);
        }
        Fish_Preview.Instance?.Dive();
        SoundManager.Instance?.PlayFishFallSound();
        CameraManager.Instance?.camCon?.Shake(9);
    }

    /// <summary>
    /// Splash and rings both grow with the fish: at length 2 and size 0.75 the scale is 1.5 and the
    /// rings get 1.725.
    /// </summary>
    void Splash(ParticleControl_FishJump splash, float size)
    {
        var (body, place) = (Object.Get<FishBody>()!, Object.Position);
        splash.Object.LocalScale = new(size * body.Length);
        splash.Show(place.X, Water.Level, place.Z);
        MapManager.Instance?.mapSetting?.AddRings(place, 1.15f * size * body.Length);
    }
}
