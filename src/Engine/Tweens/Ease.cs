/*
 * Easing curves that tweens apply to their progress. The Out curves are mostly In curves turned
 * about, and InOut joins both halves from one In curve.
 */
namespace Ostrelle.Engine;

/// <summary>A curve from 0 to 1; it may overshoot on the way.</summary>
public delegate float Ease(float t);

public static class Eases
{
    /// <summary>
    /// With this value BackIn dips to about -0.1 before it rises.
    /// </summary>
    const float Overshoot = 1.70158f;

    public static float Linear(float t) => t;
    public static float QuadIn(float t) => t * t;
    public static float QuadOut(float t) => t * (2 - t);
    public static float QuadInOut(float t) => InOut(QuadIn, t);
    public static float CubicIn(float t) => t * t * t;
    public static float CubicOut(float t) => 1 - CubicIn(1 - t);
    public static float CubicInOut(float t) => InOut(CubicIn, t);
    /// <summary>
    /// The power alone would give about 0.001 at 0, so the start is set to exactly 0.
    /// </summary>
    public static float ExpoIn(float t) => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1));
    public static float ExpoOut(float t) => 1 - ExpoIn(1 - t);
    public static float ExpoInOut(float t) => InOut(ExpoIn, t);
    public static float BackIn(float t) => t * t * ((Overshoot + 1) * t - Overshoot);
    public static float BackOut(float t) => 1 - BackIn(1 - t);
    public static float BackInOut(float t) => InOut(BackIn, t);

    /// <summary>
    /// The ends are fixed, as the swing would still be about 0.0005 off at 1.
    /// </summary>
    public static float ElasticOut(float t) => t switch
    {
        <= 0 => 0,
        >= 1 => 1,
        _ => MathF.Pow(2, -10 * t) * MathF.Sin((t - 0.075f) * MathF.Tau / 0.3f) + 1,
    };

    /// <summary>
    /// QuadInOut at 0.75 is 1 - QuadIn(0.5) / 2 = 0.875.
    /// </summary>
    static float InOut(Func<float, float> easeIn, float t) => t < 0.5f ? easeIn(2 * t) / 2 : 1 - easeIn(2 - 2 * t) / 2;
}

public enum TweenLoop { None, Loop, PingPong }
