using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Blurs the lobby's background while something else is to be looked at.</summary>
public sealed class BlurSetter : Tween
{
    /// <summary>The background once more, but blurred. It lies over the sharp one, and the more of it is seen the less sharp that looks.</summary>
    public Sprite mBlurOptimized { get; set; } = null!;

    /// <summary>How much of it is seen at full strength.</summary>
    public float fMaxSize { get; set; } = 1;
    public float from { get; set; }
    public float to { get; set; } = 1;

    public float value
    {
        get => mBlurOptimized.Alpha;
        set
        {
            mBlurOptimized.Alpha = fMaxSize * value;
            mBlurOptimized.Object.SetActive(mBlurOptimized.Alpha != 0);
        }
    }

    public override void SetStartToCurrentValue() => from = value;
    public override void SetEndToCurrentValue() => to = value;
    protected override void OnUpdate(float factor, bool isFinished) => value = from + (to - from) * factor;
}
