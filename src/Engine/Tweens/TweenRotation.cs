using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Turns its object between two sets of angles, in degrees.</summary>
public sealed class TweenRotation : Tween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }

    public override void SetStartToCurrentValue() => From = Object.LocalAngles;
    public override void SetEndToCurrentValue() => To = Object.LocalAngles;
    protected override void OnUpdate(float factor, bool isFinished) => Object.LocalAngles = From + (To - From) * factor;
}
