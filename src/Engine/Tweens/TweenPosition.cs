/*
 * Sets the local position on a straight line between From and To; the factor comes eased from
 * Tween and may pass 1, which carries the object beyond To.
 */
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Moves its object between two local positions.</summary>
public sealed class TweenPosition : Tween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }

    public override void SetStartToCurrentValue() => From = Object.LocalPosition;
    public override void SetEndToCurrentValue() => To = Object.LocalPosition;
    protected override void OnUpdate(float factor, bool isFinished) => Object.LocalPosition = From + (To - From) * factor;
}
