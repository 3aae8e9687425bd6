using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>A catch on the line: it hangs by its mouth, and a fish beats with its tail until it tires.</summary>
sealed class LiftedCatch : Component
{
    /// <summary>Things that only the lifting camera sees, and things that it must not see.</summary>
    public const int Layer = 3, TackleLayer = 2;

    Spine? spine;
    float time;

    /// <summary>The lure sits above the mouth, so the catch hangs a little lower.</summary>
    static readonly Vector3 BelowLure = new(0, -0.17f, 0);

    public static SceneObject Fish(int id, float length, SceneObject hook)
    {
        var fish = Hang($"LANDED_{id:000}", new(0, 24, -90), hook);
        fish.LocalScale = new(length);
        var hanging = fish.Add<LiftedCatch>();
        fish.Get<ModelRenderer>()!.Spine = hanging.spine = new();
        hanging.Update();
        return fish;
    }

    public static SceneObject Item(string name, SceneObject hook)
    {
        var item = Hang(name, new(0, 24, 0), hook);
        item.LocalScale = new(0.55f);
        item.LocalPosition += new Vector3(0, -0.3f, 0);
        return item;
    }

    public override void OnEnabled() => time = 0;

    public override void Update()
    {
        time += GameTime.Delta;
        var strength = 0.18f + 0.8f * MathF.Exp(-time * 0.9f);
        spine!.Swim(0.30f + 0.55f * strength * MathF.Sin(time * 11), 0.09f * strength, time * 15);
    }

    static SceneObject Hang(string model, Vector3 angles, SceneObject hook)
    {
        var thing = new SceneObject(model, hook) { LocalPosition = BelowLure, LocalAngles = angles };
        thing.Add<ModelRenderer>().Model = model;
        return thing;
    }
}
