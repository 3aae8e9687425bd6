using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// The hooked fish in the water. Far out it pulls just below the surface, and only its back is seen; wound in close and in power mode
/// it fights on top, where it is seen whole: it swims across the picture and throws itself up against the line.
/// </summary>
public sealed class FightingFish : Component
{
    /// <summary>In lengths from the nose: this point stays where the view looks, so that neither end leaves the picture.</summary>
    const float Middle = 0.52f;

    // metres of line from which it comes up, and with which it is up
    const float ComesUpAt = 36, IsUpAt = 22;

    /// <summary>Radians a second: how often it throws itself up.</summary>
    const float Surges = 4.6f;

    public static FightingFish? Instance => Living<FightingFish>.One;

    readonly Spine spine = new();

    /// <summary>The flat one lies on the water and carries foam and spray, which are all that is seen of a found thing.</summary>
    public ModelRenderer body = null!, shadow = null!;

    /// <summary>Where the line ends.</summary>
    public SceneObject mouth = null!;

    /// <summary>Half the height of its body, as a part of its length; 0 when something else hangs on the hook.</summary>
    float height;
    float wave = 1;

    float time, courseX;

    /// <summary>1 when it swims to the left of the picture, -1 to the right.</summary>
    float way = 1;

    /// <summary>From 0, below the surface, to 1.</summary>
    float up;

    public bool SwimsLeft => way > 0;

    /// <summary>How far it is up while it is far out. Of a thin one nothing would be left to see.</summary>
    float FarUp => float.Lerp(0.75f, 0.35f, Noise.Step(0.05f, 0.12f, height));

    public override void OnEnabled()
    {
        (time, courseX, up) = (0, Object.Position.X, 0);
        if (FishManager.Instance?.fishData is not { id: < FishRules.FirstItem } fish)
            return;
        (body.Model, body.Spine) = ($"FS_{fish.id:000}", spine);
        (shadow.Model, shadow.Spine) = (ShadowModel.Name, spine);
        var shape = FishShapes.Of(fish.id);
        (height, wave) = (shape.Depth, shape.Wave);
    }

    public override void Update()
    {
        time += GameTime.Delta;
        var place = Object.Position;
        var length = Fish_Preview.ShownLength(FishManager.Instance?.fishData?.Size ?? 1);
        way += Math.Clamp((place.X >= courseX ? 1 : -1) - way, -2.5f * GameTime.Delta, 2.5f * GameTime.Delta);
        courseX = place.X;
        // it goes under before it leaps, and while its tail still dives afterwards it isn't seen twice
        var isLeaping = Fish_Preview.Instance is { IsLeaping: true };
        up = isLeaping ? up / 2 : float.Lerp(up, WantedUp(), 0.08f);
        body.Object.SetActive(!isLeaping || up > 0.05f);
        Swim(length);
        Splash(length);
    }

    float WantedUp() => FlickActionManager.Instance is { bFlickAction: true } ? 1
        : Math.Clamp((ComesUpAt - (GameData.Instance?.Distance ?? 0)) / (ComesUpAt - IsUpAt), FarUp, 1);

    void Swim(float length)
    {
        // it turns round towards the player
        var heading = MathF.PI - way * (MathF.PI / 2 - 0.35f - 0.25f * MathF.Sin(time * 2.3f));
        var rise = up * (0.08f + 0.55f * Thrown(time));
        spine.Swim((0.35f + 0.35f * up) * MathF.Sin(time * 5.1f), 0.07f * wave + 0.05f * up, time * 17);

        var flat = Quaternion.CreateFromAxisAngle(Vector3.UnitY, -heading - MathF.PI / 2);
        var turn = flat * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -rise) * Quaternion.CreateFromAxisAngle(Vector3.UnitX, 0.35f * up * MathF.Sin(time * 4.3f));
        var below = height * (1.05f - 0.65f * MathF.Pow(MathF.Sin(time * 1.1f), 2));
        var above = 0.45f * height + 0.43f * MathF.Sin(rise); // the tail stays in the water
        Lay(body.Object, turn, length, float.Lerp(-below, above, up));
        Lay(shadow.Object, flat, length, 0.015f / length);
        mouth.Position = Vector3.Transform(spine.At(0.02f), body.Object.World);
    }

    /// <summary>How far it is thrown up, from 0 to 1: again and again, never twice in the same way.</summary>
    static float Thrown(float time) =>
        MathF.Pow(MathF.Max(MathF.Sin(time * Surges + 0.9f * MathF.Sin(time * 1.3f)), 0), 0.7f) * (0.7f + 0.3f * MathF.Sin(time * 2.1f));

    /// <summary>It slaps the water where it falls back.</summary>
    void Splash(float length)
    {
        var falls = Thrown(time) == 0 && Thrown(time - GameTime.Delta) > 0;
        if (!falls || up < 0.5f || height == 0 || ParticleManager.Instance is not { } water)
            return;
        var splash = water.fishJumpStartParticle;
        // no higher than the fish, which it would hide
        splash.Object.LocalScale = new(length * MathF.Min(0.2f + 2 * height, 0.5f));
        splash.Show(Object.Position.X, Water.Level, Object.Position.Z);
        MapManager.Instance?.mapSetting?.AddRings(Object.Position, 0.7f * length);
    }

    void Lay(SceneObject part, Quaternion turn, float length, float above)
    {
        (part.LocalScale, part.LocalRotation) = (new(length), turn);
        part.LocalPosition = length * (new Vector3(0, above, 0) - Vector3.Transform(spine.At(Middle), turn));
    }
}
