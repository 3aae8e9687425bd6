using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// The living body of a fish model: its clips bend and throw it. It lies along x with its middle at the object's place when
/// the parent stands on the water and faces the player.
/// </summary>
public sealed class FishBody : Component
{
    /// <summary>From the nose; the body turns about this point.</summary>
    const float Middle = 0.45f;

    const float Out = 0.2f, In = 1.2f, JumpLength = 1.5f;

    readonly Spine spine = new();

    /// <summary>Where the hook sits.</summary>
    public SceneObject mouth = null!;

    /// <summary>1 when the nose points to the left of the picture, -1 to the right.</summary>
    public int Facing { get; set; } = 1;

    /// <summary>In metres.</summary>
    public float Length => Object.Parent!.LocalScale.X;

    /// <summary>A high arc, the head shaking against the line.</summary>
    public static readonly AnimationClip Leap = Jump("F_Jump_Ani_T1", static (fish, air) =>
        fish.Pose(new(0.6f * (air - 0.5f), 2.6f * air * (1 - air) - 0.12f), 62 - 122 * Soft(air), 0, 0.95f * MathF.Sin(MathF.PI * air), 0.10f));

    /// <summary>Long fish rise straight up and dance on their tail.</summary>
    public static readonly AnimationClip Dance = Jump("F_Jump_Ani_T2", static (fish, air) =>
        fish.Pose(new(0.35f * MathF.Sin(air * 9), 1.9f * air * (1 - air) + 0.08f), 84 - 70 * MathF.Pow(air, 5) + 14 * MathF.Sin(air * 16), 0, 0.7f * MathF.Sin(air * 13), 0.16f));

    /// <summary>High bodies turn over in the air.</summary>
    public static readonly AnimationClip Roll = Jump("F_Jump_Ani_T3", static (fish, air) =>
        fish.Pose(new(0.6f * (air - 0.5f), 2.4f * air * (1 - air) - 0.10f), 55 - 105 * Soft(air), 360 * Soft(air), 0.6f * MathF.Sin(MathF.PI * air), 0.06f));

    public override void Created()
    {
        Object.Get<ModelRenderer>()!.Spine = spine;
        spine.Swim(0, 0, 0);
    }

    static AnimationClip Jump(string name, Action<FishBody, float> pose) => new(name, JumpLength,
        (body, time) => pose(body.Get<FishBody>()!, (time - Out) / (In - Out)),
        (Out, static body => body.Get<FishJumpEvent>()!.OutOfWater()),
        (In, static body => body.Get<FishJumpEvent>()!.EnterTheWater()));

    /// <param name="place">Of its middle, in lengths: sideways in its own direction, and above the water.</param>
    /// <param name="rise">Degrees that the nose points up.</param>
    /// <param name="roll">Degrees about its own length.</param>
    void Pose(Vector2 place, float rise, float roll, float bend, float wave)
    {
        spine.Swim(bend * Facing, wave, (float)(GameTime.Now * 24 % Math.Tau));
        var turn = Angles.ToRotation(new(0, Facing > 0 ? 180 : 0, 0)) * Angles.ToRotation(new(0, 0, -rise)) * Angles.ToRotation(new(roll, 0, 0));
        Object.LocalRotation = turn;
        Object.LocalPosition = new Vector3(place.X * Facing, place.Y, 0) - Vector3.Transform(spine.At(Middle), turn);
        mouth.LocalPosition = spine.At(0.02f);
    }

    static float Soft(float share) => Noise.Step(0, 1, share);
}
