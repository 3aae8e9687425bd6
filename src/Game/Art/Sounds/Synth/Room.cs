/*
 * Adds reverb to stereo samples, one pair at a time. Play reads the delayed lanes through Echo,
 * smooths them, mixes them with Scatter and writes them back with the input. Ring, smoothed lanes
 * and position outlive a call, so Tape.Room can first play a loop's end at level 0 to fill them.
 */
using System.Runtime.Intrinsics;

namespace Ostrelle.Game.Art;

/// <summary>The echo of a room: eight delay lines that feed each other until the sound has died away.</summary>
sealed class Room
{
    /// <summary>
    /// A power of two, because Line wraps with a mask, and larger than the longest delay.
    /// </summary>
    const int Size = 4096;

    static readonly int[] Delays = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];

    static readonly Vector256<int> SwapOnes = Vector256.Create(1, 0, 3, 2, 5, 4, 7, 6);
    static readonly Vector256<int> SwapPairs = Vector256.Create(2, 3, 0, 1, 6, 7, 4, 5);
    static readonly Vector256<int> SwapHalves = Vector256.Create(4, 5, 6, 7, 0, 1, 2, 3);
    static readonly Vector256<float> MinusOnes = Vector256.Create(1f, -1, 1, -1, 1, -1, 1, -1);
    static readonly Vector256<float> MinusPairs = Vector256.Create(1f, 1, -1, -1, 1, 1, -1, -1);
    static readonly Vector256<float> MinusHalves = Vector256.Create(1f, 1, 1, 1, -1, -1, -1, -1);

    readonly Vector256<float>[] lines = new Vector256<float>[Size];
    readonly Vector256<float> keep;
    readonly Vector256<float> damping;
    Vector256<float> dull;
    int now;

    public Room(float seconds, float brightness)
    {
        // Each lane falls by 60 dB (e^-6.9 is about 0.001) in the given seconds, and dividing by
        // √8 undoes the growth in Scatter. For 1 second and delay 1433: 0.80 / 2.83 = 0.28.
        keep = Vector256.Create([.. Delays.Select(delay => MathF.Exp(-6.9f * delay / (seconds * Tape.Rate)) / MathF.Sqrt(8))]);
        damping = Vector256.Create(1 - MathF.Exp(-2 * MathF.PI * brightness / Tape.Rate));
    }

    /// <summary>Adds the room's answer to what is played into it.</summary>
    public void Play(Span<float> left, Span<float> right, float level)
    {
        for (var i = 0; i < left.Length; i++)
        {
            dull += damping * (Echo() - dull);
            lines[now] = keep * Scatter(dull) + Vector256.Create(left[i], right[i], left[i], right[i], left[i], right[i], left[i],
                right[i]);
            now = (now + 1) % Size;
            left[i] += level * (dull[0] + dull[2] - dull[4] + dull[6]);
            right[i] += level * (dull[1] - dull[3] + dull[5] + dull[7]);
        }
    }

    Vector256<float> Echo() => Vector256.Create(
        Line(0), Line(1), Line(2), Line(3), Line(4), Line(5), Line(6), Line(7));

    /// <summary>
    /// The mask also wraps negative positions: (0 - 1433) &amp; 4095 = 2663.
    /// </summary>
    float Line(int line) => lines[(now - Delays[line]) & (Size - 1)][line];

    /// <summary>Every line hears every other one, and no energy is won or lost.</summary>
    static Vector256<float> Scatter(Vector256<float> echo)
    {
        // Turns each pair (a, b) into (a + b, a - b), which makes the vector √2 times longer;
        // after three steps it is √8.
        echo = Vector256.Shuffle(echo, SwapOnes) + MinusOnes * echo;
        echo = Vector256.Shuffle(echo, SwapPairs) + MinusPairs * echo;
        return Vector256.Shuffle(echo, SwapHalves) + MinusHalves * echo;
    }
}
