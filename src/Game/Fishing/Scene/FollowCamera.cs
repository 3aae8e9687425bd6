using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// Turns the view after what is hooked, which stays a little left of the middle, clear of the rod and above the reel. The far
/// shore stays in the picture as well, so a wide view looks down less than it would have to.
/// </summary>
public sealed class FollowCamera : Component
{
    const float LookAhead = 1.5f;

    // degrees
    const float WideView = 45, NarrowView = 38;
    const float LeastDown = 4, MostDown = 22, MostAside = 17;

    // parts of the picture's height
    const float ToTheLeft = 0.06f, WideBelow = 0.03f, NarrowBelow = -0.02f;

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
        // what is hooked has room to jump, and is larger in a narrow view
        down = Math.Clamp(down, LeastDown, MostDown) - camera.SeenFieldOfView * float.Lerp(NarrowBelow, WideBelow, wide);
        aside = Math.Clamp(aside * 0.9f + camera.SeenFieldOfView * ToTheLeft, -MostAside, MostAside);
        camera.Object.Rotation = Angles.ToRotation(new(down, 180 + aside, 0));
    }
}
