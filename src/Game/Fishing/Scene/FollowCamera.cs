using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// Turns the view after the lure, which stays a little left of the middle, clear of the rod. The far shore stays in the
/// picture as well, so it looks down less than it would have to; only a narrow view has the lure itself in its middle.
/// </summary>
public sealed class FollowCamera : Component
{
    const float LookAhead = 1.5f;

    // degrees
    const float WideView = 45, NarrowView = 25;
    const float LeastDown = 4, MostDown = 22, MostAside = 17, ToTheLeft = 7;

    public SceneObject targetTransform = null!;

    float fAddPos;

    /// <summary>How far beyond the lure it looks, from 0 to 1. The second view has no use for it.</summary>
    public void SetAddPos(float value) => fAddPos = GlobalData.Instance().BattleCameraView == 2 ? 0 : value * LookAhead;

    public override void FixedUpdate()
    {
        if (Object.Children.FirstOrDefault()?.Get<CameraControl>() is not { } camera)
            return;
        var target = targetTransform.Position - camera.Object.Position;
        target.Z -= fAddPos;
        var down = MathF.Atan2(-target.Y, new Vector2(target.X, target.Z).Length()) * 180 / MathF.PI;
        var aside = MathF.Atan2(-target.X, -target.Z) * 180 / MathF.PI;
        var wide = Math.Clamp((camera.SeenFieldOfView - NarrowView) / (WideView - NarrowView), 0, 1);
        // what is hooked lies a little below the middle, where it has room to jump
        down -= camera.SeenFieldOfView * 0.06f;
        camera.Object.Rotation = Angles.ToRotation(new(
            float.Lerp(down, Math.Clamp(down, LeastDown, MostDown), wide),
            180 + float.Lerp(aside, Math.Clamp(aside * 0.9f + ToTheLeft, -MostAside, MostAside), wide), 0));
    }
}
