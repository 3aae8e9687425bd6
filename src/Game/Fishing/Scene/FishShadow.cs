using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// A fish just under the surface: one that circles the bait, or the hooked one, which pulls to its side and shows its back now
/// and then.
/// </summary>
sealed class FishShadow : Component
{
    readonly Spine spine = new();

    Vector3 before;
    float heading, time;

    /// <summary>The hooked fish itself, which the water covers but for its back. None for a fish that only looks.</summary>
    public ModelRenderer? back;

    /// <summary>Half the height of its body, as a part of its length; 0 when something else hangs on the hook.</summary>
    float height;

    public override void Created() => Object.Get<ModelRenderer>()!.Spine = spine;

    public override void OnEnabled()
    {
        (before, heading, time) = (Object.Parent!.Position, 1, 0);
        if (back is null || FishManager.Instance?.fishData is not { id: < FishRules.FirstItem } fish)
            return;
        (back.Model, back.Spine) = ($"FS_{fish.id:000}", spine);
        height = FishShapes.Of(fish.id).Depth;
    }

    public override void Update()
    {
        time += GameTime.Delta;
        var bait = Object.Parent!.Position;
        var length = Fish_Preview.ShownLength(FishManager.Instance?.fishData?.Size ?? 1, bait);
        if (back is not null)
            Fight(bait, length);
        else
            Circle(length * 0.7f);
        Object.Position = Object.Position with { Y = Water.Level + 0.015f };
        before = bait;
    }

    void Circle(float length)
    {
        var (way, reach) = (time * 0.75f, length * (1.15f + 0.35f * MathF.Sin(time * 0.6f)));
        var (sin, cos) = MathF.SinCos(way);
        spine.Swim(0.4f, 0.05f, time * 6);
        Show(new(cos * reach, 0, sin * reach), way + MathF.PI, length, Noise.Step(0.8f, 3, time) * 0.75f);
    }

    void Fight(Vector3 bait, float length)
    {
        // it swims to its side, away from the player, and throws its head about; to the right less, or its tail would leave the picture
        var aside = bait.X >= before.X ? 0.9f : -0.55f;
        heading = float.Lerp(heading, aside + 0.35f * MathF.Sin(time * 2.3f) + 0.12f * MathF.Sin(time * 7.1f), 0.06f);
        spine.Swim(0.35f * MathF.Sin(time * 3.1f), 0.07f, time * 17);
        Show(default, heading, length * 0.82f, height > 0 ? 1 : 0);
        back!.Object.LocalPosition = new(0, -height * (1.05f - 0.65f * MathF.Pow(MathF.Sin(time * 1.1f), 2)), 0);
    }

    /// <param name="heading">0 away from the player, growing towards larger x; the nose is at the object's place.</param>
    void Show(Vector3 place, float heading, float length, float strength)
    {
        Object.LocalPosition = place;
        Object.LocalScale = new(length);
        // the body trails behind the nose
        Object.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, -heading - MathF.PI / 2);
        Object.Get<ModelRenderer>()!.Tint = Color.White.WithAlpha(strength);
    }
}
