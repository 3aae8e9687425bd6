using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A fish that circles the bait, just under the surface.</summary>
sealed class FishShadow : Component
{
    readonly Spine spine = new();

    float time;

    public override void Created() => Object.Get<ModelRenderer>()!.Spine = spine;
    public override void OnEnabled() => time = 0;

    public override void Update()
    {
        time += GameTime.Delta;
        var length = 0.7f * Fish_Preview.ShownLength(1); // what will bite isn't known yet
        var (way, reach) = (time * 0.75f, length * (1.15f + 0.35f * MathF.Sin(time * 0.6f)));
        var (sin, cos) = MathF.SinCos(way);
        spine.Swim(0.4f, 0.05f, time * 6);
        Object.LocalPosition = new(cos * reach, 0, sin * reach);
        Object.Position = Object.Position with { Y = Water.Level + 0.015f };
        Object.LocalScale = new(length);
        // the body trails behind the nose
        Object.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, -way - 1.5f * MathF.PI);
        Object.Get<ModelRenderer>()!.Tint = Color.White.WithAlpha(Noise.Step(0.8f, 3, time) * 0.75f);
    }
}
