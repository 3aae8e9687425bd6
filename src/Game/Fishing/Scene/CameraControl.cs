using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The map's camera. It steers after the lure, and its eye follows with the weight of a head.</summary>
public sealed class CameraControl : Component
{
    const float CalmPitch = 29, FightPitch = 24, maxAngle = 5;
    const float EyeSpeed = 9;

    /// <summary>Below this angle only a part of each further degree is seen: a telescope shows nothing but water.</summary>
    const float Narrow = 42, NarrowPart = 0.12f;

    /// <summary>What sees, as a child of this.</summary>
    public Camera eye = null!;

    float rotationTargetX = CalmPitch, rotationTargetX_last = CalmPitch;
    float rotationTargetY = 180, rotationTargetY_last = 180;
    Quaternion orientRotation;
    (Vector3 Position, Quaternion Rotation, float FieldOfView) seen;
    Spring shock;

    public bool Pause { get; set; }

    /// <summary>The height of the picture in degrees that the round asks for.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>The height that is really seen.</summary>
    public float SeenFieldOfView => (FieldOfView < Narrow ? Narrow - (Narrow - FieldOfView) * NarrowPart : FieldOfView) * (1 - 0.22f * Nearer);

    /// <summary>0 to 1: nearer to what bites than the round asks for. Driven by the zoom clips.</summary>
    public float Nearer { get; set; }

    /// <summary>The present view is where <see cref="ResetCamera"/> returns to.</summary>
    public void KeepView() => orientRotation = Object.LocalRotation;

    public override void Created() => KeepView();
    public override void OnEnabled() => seen = (Object.Position, Object.Rotation, SeenFieldOfView);

    public void ResetCamera() => Object.LocalRotation = orientRotation;

    /// <summary>The player feels a blow: a bite, a fish that falls back into the water.</summary>
    public void Shake(float strength) => shock.Speed += strength;

    public override void Update()
    {
        if (StateManager.Instance is not { } round)
            return;
        rotationTargetX = round.gameState is eState.Battle or eState.Catch ? FightPitch : CalmPitch;
        if (round.gameState is eState.Lure or eState.Battle or eState.Catch && LureManager.Instance is { } lure)
        {
            var way = Vector3.Normalize(lure.Object.Position - Object.Position);
            rotationTargetY = Math.Clamp(90 + MathF.Acos(way.X) * 180 / MathF.PI, 180 - maxAngle, 180 + maxAngle);
        }
    }

    public override void LateUpdate()
    {
        if (!Pause && StateManager.Instance is { gameState: not eState.Cast })
            Steer();
        MoveEye();
    }

    /// <summary>A small step whenever a goal has changed.</summary>
    void Steer()
    {
        if (rotationTargetX == rotationTargetX_last && rotationTargetY == rotationTargetY_last)
            return;
        var angles = Angles.Of(Object.Rotation);
        if (rotationTargetX != rotationTargetX_last)
            angles.X = Angles.Blend(angles.X, rotationTargetX, 0.05f);
        if (rotationTargetY != rotationTargetY_last)
            angles.Y = Angles.Blend(angles.Y, rotationTargetY, 0.01f);
        (rotationTargetX_last, rotationTargetY_last) = (rotationTargetX, rotationTargetY);
        Object.Rotation = Angles.ToRotation(angles);
    }

    void MoveEye()
    {
        var share = 1 - MathF.Exp(-EyeSpeed * GameTime.Delta);
        seen.Position = Vector3.Lerp(seen.Position, Object.Position, share);
        seen.Rotation = Quaternion.Slerp(seen.Rotation, Object.Rotation, share);
        seen.FieldOfView = float.Lerp(seen.FieldOfView, SeenFieldOfView, share * 1.5f);
        var sway = new Vector3(0.14f * (float)Math.Sin(GameTime.Now * 0.9) + shock.Follow(0, 4, 0.25f), 0.11f * (float)Math.Sin(GameTime.Now * 0.53), 0);
        eye.Object.Position = seen.Position;
        eye.Object.Rotation = seen.Rotation * Angles.ToRotation(sway);
        eye.FieldOfView = seen.FieldOfView;
    }
}
