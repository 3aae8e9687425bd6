/*
 * Makes the drum hits once, as finished sample arrays that scores and effects share, so nothing
 * may write into them afterwards. Kick, Brush and Shaker are single sweeps, the others are mixed
 * by Skin, and Levelled brings them to the loudness of a score's notes.
 */
namespace Ostrelle.Game.Art;

/// <summary>Soft percussion: brushes, hands and sticks on wood and skin.</summary>
static class Drums
{
    public static float[] Kick { get; } = Levelled(Tone.Glide(105, 48, new(0.003f, 0.32f), 0.35f));
    public static float[] Brush { get; } = Levelled(Tone.Rush(5200, 3400, new(0.035f, 0.2f), 0.5f, 21));
    public static float[] Shaker { get; } = Levelled(Tone.Rush(7200, 6400, new(0.012f, 0.07f), 0.9f, 23));
    public static float[] Hand { get; } = Skin(196, 0.35f);
    public static float[] HandLow { get; } = Skin(131, 0.45f);
    public static float[] Tom { get; } = Skin(82, 0.7f);

    static float[] Skin(float hz, float ring)
    {
        using var skin = new Tape(ring + 0.02f);
        // With side -1 for the three layers, Left alone holds the hit. The pitch drops by a fifth
        // of its start, for Tom from 102.5 to 82 Hz.
        skin.Add(0, 1, Tone.Glide(hz * 1.25f, hz, new(0.002f, ring), 0.25f), -1);
        skin.Add(0, 0.5f, Tone.Struck(hz, new(1.59f, 1, 0.4f * ring), new(2.14f, 0.5f, 0.25f * ring)), -1);
        skin.Add(0, 0.5f, Tone.Rush(1200, 400, new(0.001f, 0.05f), seed: 24), -1);
        return Levelled([.. skin.Left]);
    }

    static float[] Levelled(float[] sound)
    {
        // Score levels its notes as it plays them but strikes drums as they are, so the same
        // loudness has to be set here, in place.
        Level.BringPeak(sound, 1, Score.NoteLoudness);
        return sound;
    }
}
