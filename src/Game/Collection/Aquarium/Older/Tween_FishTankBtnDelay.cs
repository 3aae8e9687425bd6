using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Lets a widget wait until everything else has been seen.</summary>
public sealed class Tween_FishTankBtnDelay : Component
{
    const float Delay = 2.5f, Time = 0.16f;

    public Widget Target { get; set; } = null!;

    public override void OnEnabled()
    {
        Target.Alpha = 0;
        Tweens.Value(Target.Object, 0, 1, alpha => Target.Alpha = alpha, new(Time, Delay));
    }

    public override void OnDisabled() => Target.Alpha = 0;
}
