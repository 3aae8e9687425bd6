using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The arc around the reel: how full the fever is. A flame travels on its end.</summary>
public sealed partial class FeverGauge : Component
{
    const float duration = 0.3f;

    public Sprite Lit = null!;

    /// <summary>Only seen between empty and full.</summary>
    public SceneObject thum = null!;

    float value, goal;

    public void SetValue(float _value)
    {
        Tweens.Stop(Object);
        ChangeValue(goal = _value);
    }

    public void SetChangeValue(float toValue)
    {
        Tweens.Stop(Object);
        goal = toValue;
        if (value != toValue)
            Tweens.Value(Object, value, toValue, ChangeValue, new(duration));
    }

    /// <summary>What was on its way when it was hidden has arrived when it is seen again.</summary>
    public override void OnDisabled()
    {
        Tweens.Stop(Object);
        ChangeValue(goal);
    }

    void ChangeValue(float now)
    {
        value = now;
        Lit.FillAmount = GaugeArt.FeverShare(now);
        var (x, y) = GaugeArt.FeverPoint(now);
        thum.LocalPosition = new(x, y, 0);
        thum.SetActive(now is > 0 and < 1);
    }
}
