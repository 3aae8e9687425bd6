namespace Ostrelle.Game.Art;

/// <summary>
/// A two-pole filter that lets through what lies below, around or above its frequency. It may be retuned between two stretches.
/// </summary>
struct Filter
{
    float a1, a2, a3, damping, first, second;

    public Filter(float hz, float resonance = 0.7f) => Tune(hz, resonance);

    public void Tune(float hz, float resonance = 0.7f)
    {
        var g = MathF.Tan(MathF.PI * Math.Clamp(hz, 10, 20000) / Tape.Rate);
        damping = 1 / resonance;
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    public void KeepLow(Span<float> samples) => Run(samples, 0, 0, 1);
    public void KeepBand(Span<float> samples) => Run(samples, 0, damping, 0);
    public void KeepHigh(Span<float> samples) => Run(samples, 1, -damping, -1);

    void Run(Span<float> samples, float direct, float middle, float low)
    {
        // Local copies stay in registers, which makes this several times faster.
        var (b1, b2, b3, one, two) = (a1, a2, a3, first, second);
        foreach (ref var sample in samples)
        {
            var rest = sample - two;
            var band = b1 * one + b2 * rest;
            var below = two + b2 * one + b3 * rest;
            one = 2 * band - one;
            two = 2 * below - two;
            sample = direct * sample + middle * band + low * below;
        }
        (first, second) = (one, two);
    }
}
