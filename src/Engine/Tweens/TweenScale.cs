/*
 * Sets the local scale between From and To, each axis by itself; an ease that overshoots makes the
 * object briefly larger or smaller than either end.
 */
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Scales its object between two sizes.</summary>
public sealed class TweenScale : Tween
{
    public Vector3 From { get; set; } = Vector3.One;
    public Vector3 To { get; set; } = Vector3.One;

    public override void SetStartToCurrentValue() => From = Object.LocalScale;
    public override void SetEndToCurrentValue() => To = Object.LocalScale;
    protected override void OnUpdate(float factor, bool isFinished) => Object.LocalScale = From + (To - From) * factor;
}
