/*
 * Moves GameTime.Scale in a straight line between two values as the tween advances; the factor is
 * held within 0 to 1, so an overshooting curve cannot push the scale past either end.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A tween of the speed of time itself.</summary>
public sealed class TimeSetter : Tween
{
    public float from = 1;
    public float to = 1;

    public override void SetStartToCurrentValue() => from = GameTime.Scale;
    public override void SetEndToCurrentValue() => to = GameTime.Scale;
    protected override void OnUpdate(float factor, bool isFinished) => GameTime.Scale = from + (to - from) * Math.Clamp(factor, 0, 1);
}
