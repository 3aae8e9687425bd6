using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Turns its object for as long as it is shown: models about their upright axis, rays of light in the plane of the screen.</summary>
public sealed class csRotateEvent : Component
{
    /// <summary>Seconds for a full turn.</summary>
    public float RotateTime { get; set; } = 4;
    public bool IsFlat { get; set; }

    public override void OnEnabled() => Object.LocalRotation = Quaternion.Identity;

    public override void Update()
    {
        var angle = GameTime.Delta * MathF.Tau / RotateTime;
        Object.LocalRotation *= IsFlat
            ? Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -angle)
            : Quaternion.CreateFromAxisAngle(Vector3.UnitY, angle);
    }
}
