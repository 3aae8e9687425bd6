namespace Ostrelle.Game.Art;

/// <summary>
/// How loud a sound is over time: it rises smoothly in <c>Attack</c> seconds and has died away (60 dB) <c>Decay</c> seconds later.
/// </summary>
readonly record struct Swell(float Attack, float Decay)
{
    /// <summary>Silence as long as the sound will be.</summary>
    public float[] Blank() => new float[Tape.Frames(Attack + Decay)];

    public void Shape(Span<float> samples)
    {
        var rise = Math.Min(Tape.Frames(Attack), samples.Length);
        for (var i = 0; i < rise; i++)
        {
            var part = i / (float)rise;
            samples[i] *= part * part * (3 - 2 * part);
        }
        var level = 1f;
        var fade = MathF.Exp(-6.9f / (Decay * Tape.Rate));
        foreach (ref var sample in samples[rise..])
        {
            sample *= level;
            level *= fade;
        }
    }
}
