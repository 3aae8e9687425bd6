using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Softens the lobby's background while something else is to be looked at: a haze that comes and goes.</summary>
public sealed class BlurSetter : Tween
{
    /// <summary>Lies over the background.</summary>
    public Widget mBlurOptimized { get; set; } = null!;

    /// <summary>The haze at full strength.</summary>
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
