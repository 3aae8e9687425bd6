/*
 * Builds the object tree that LiftAniManager animates and switches on and off. Build makes the
 * root, then the hook and surface, and hangs the camera, the sparkle and two sets of line, drops
 * and splash around them. The light and heavy sets differ only in their amount of water and size
 * of splash.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Everything around a catch that is lifted: camera, line and drops.</summary>
static class LiftStage
{
    public static void Build()
    {
        var root = new SceneObject("LiftAniManager") { Layer = LiftedCatch.Layer };
        // LiftAniManager.Created looks up the player and the audio source on this same object and
        // relies on both.
        root.Add<ClipPlayer>();
        root.Add<AudioSource>();
        var lift = root.Add<LiftAniManager>();
        // Hook and surface come before the sets, because BuildSet reads them from lift.
        lift.hook = new("Dummy_Spawn", root);
        lift.surface = new("surface", root);
        lift.camera = BuildCamera(root);
        lift.sparkle = BuildSparkle(lift.hook);
        (lift.Go_Small, lift.Go_Big) = (BuildSet(lift, 24, 0.5f), BuildSet(lift, 50, 0.85f));
    }

    static SceneObject BuildCamera(SceneObject root)
    {
        var camera = new SceneObject("LiftCamera", root) { LocalPosition = new(0, 1.5f, 1.5f) };
        // The mask has each layer's bit set except that of TackleLayer, so this camera leaves that
        // layer out.
        var eye = camera.Add<Camera>();
        (eye.FieldOfView, eye.SoftLandscape, eye.Layers) = (50, true, ~(1u << LiftedCatch.TackleLayer));
        return camera;
    }

    static SceneObject BuildSparkle(SceneObject hook)
    {
        // As a child of the hook it swings along with the catch, a little below the mouth.
        var sparkle = new SceneObject("sparkle", hook) { LocalPosition = new(0, -0.7f, -0.1f) };
        sparkle.Add<ParticleSystem>().Style = new()
        {
            Sprite = "Particle/Spark", Burst = 20, Rate = 44, Duration = 2.8f, Most = 80, Life = (0.6f, 1.2f), Size = (0.05f, 0.17f), Growth = 0.2f,
            Speed = (0.02f, 0.16f), Spread = 0.6f, Area = new(0.9f, 1.2f, 0.3f), Spin = 0.3f, From = Color.Hex("FFF6C8"), To = Color.Hex("FFC534"),
        };
        sparkle.Add<WorldParticles>();
        return sparkle;
    }

    /// <summary>What comes up heavy sheds more water.</summary>
    static SceneObject[] BuildSet(LiftAniManager lift, int water, float splash)
    {
        var hook = lift.hook;
        var line = new SceneObject("line", hook.Parent).Add<FishLineRender>();
        line.lineSpot = [new("top", hook.Parent) { LocalPosition = new(0.2f, 5, -0.9f) }, hook, hook];
        var drops = new SceneObject("drops", hook) { LocalPosition = new(0, -0.8f, 0) };
        // The amounts scale with water: 24 gives a burst of 48 and at most 144 drops, 50 gives 100
        // and 300. The duration of 2.8 slightly outlasts the lift's 2.7 seconds.
        drops.Add<ParticleSystem>().Style = new()
        {
            Sprite = "Particle/Drop", Burst = 2 * water, Rate = water, Duration = 2.8f, Most = 6 * water, Life = (0.6f, 1.1f), Size = (0.006f, 0.018f), Speed = (0, 0.4f),
            Direction = -Vector3.UnitY, Spread = 0.7f, Area = new(0.3f, 0.9f, 0.1f), Gravity = new(0, -7, 0), Stretch = 0.9f, To = new(235, 248, 255, 200),
        };
        drops.Add<WorldParticles>();
        // LiftAniManager activates these parts together. The splash stays at the surface, while
        // the drops move with the hook.
        return [WaterSplash.Make("splash", splash, lift.surface), line.Object, drops];
    }
}
