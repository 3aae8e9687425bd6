/*
 * Exports every recipe as a WAV file and lists its length, peak, loudness and making time in a
 * tab-separated table. Export registers the clips first, since it then fetches each by name;
 * WaveFile turns one clip into the bytes of its file.
 */
using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Writes every sound as a file, and a table of their measures, to look at and to listen to.</summary>
public static class SoundSheet
{
    public static void Export(string folder)
    {
        Directory.CreateDirectory(folder);
        SoundArt.Register();
        var table = new StringBuilder("name\tseconds\tpeak\tloudness\tmade in ms\n");
        foreach (var recipe in SoundArt.Recipes)
        {
            var clip = AudioClips.Get(recipe.Name);
            var watch = Stopwatch.StartNew();
            // The first read of Samples makes the sound, so it must stay inside the timed stretch.
            // A clip made earlier shows little more than the time of this conversion.
            var samples = Array.ConvertAll(clip.Samples, sample => sample / (float)short.MaxValue);
            var made = watch.Elapsed.TotalMilliseconds;
            File.WriteAllBytes(Path.Combine(folder, $"{clip.Name}.wav"), WaveFile(clip));
            // The invariant culture keeps decimal points the same on every machine.
            table.Append(CultureInfo.InvariantCulture,
                $"{clip.Name}\t{clip.Length:f2}\t{Loudness.PeakOf(samples):f2}\t{Loudness.Of(samples, clip.Channels):f1}\t{made:f0}\n");
        }
        File.WriteAllText(Path.Combine(folder, "sounds.tsv"), table.ToString());
    }

    static byte[] WaveFile(AudioClip clip)
    {
        const int head = 44, bytesPerSample = 2;
        var samples = MemoryMarshal.AsBytes(clip.Samples.AsSpan());
        using var file = new MemoryStream(head + samples.Length);
        using var writer = new BinaryWriter(file);
        writer.Write("RIFF"u8);
        // RIFF counts what follows its first 8 bytes: 4000 bytes of samples give 36 + 4000 = 4036.
        writer.Write(head - 8 + samples.Length);
        writer.Write("WAVEfmt "u8);
        // The format block is 16 bytes long, and the 1 after it means plain PCM.
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)clip.Channels);
        writer.Write(clip.Rate);
        writer.Write(clip.Rate * clip.Channels * bytesPerSample);
        writer.Write((short)(clip.Channels * bytesPerSample));
        writer.Write((short)(8 * bytesPerSample));
        writer.Write("data"u8);
        writer.Write(samples.Length);
        writer.Write(samples);
        return file.ToArray();
    }
}
