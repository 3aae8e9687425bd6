/*
 * Exports the sound of each recipe as a WAV file and collects a tab-separated row of measures for
 * it in sounds.tsv. The recipes are registered before the clips are fetched by name.
 */
using System.Diagnostics;
using System.Text;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Driver;

/// <summary>Writes every sound as a file, and a table of their measures, to look at and to listen to.</summary>
static class SoundSheet
{
    public static void Export(string folder)
    {
        Directory.CreateDirectory(folder);
        SoundArt.Register();
        var table = new StringBuilder("name\tseconds\tpeak\tLUFS\tits strongest moment\tmade in ms\n");
        foreach (var recipe in SoundArt.Recipes)
        {
            var clip = AudioClips.Get(recipe.Name);
            // The clock runs over the next line alone, so "made in ms" is the cost of this first
            // access to Samples; touching them earlier would spoil the measure.
            var watch = Stopwatch.StartNew();
            var channels = clip.Samples.Channels;
            var made = watch.Elapsed.TotalMilliseconds;
            var kept = clip.Samples.ReadAll();
            // Scales 16-bit values to about -1 to 1 for the measures; the WAV file gets the
            // unscaled ones.
            var samples = Array.ConvertAll(kept, sample => sample / (float)short.MaxValue);
            WaveFile.Write(Path.Combine(folder, $"{clip.Name}.wav"), kept, channels, clip.Rate);
            table.Append(
                $"{clip.Name}\t{clip.Length:f2}\t{samples.Max(MathF.Abs):f2}\t{Loudness.Of(samples, channels):f1}\t{Loudness.OfPeak(samples, channels):f1}\t{made:f0}\n");
        }
        File.WriteAllText(Path.Combine(folder, "sounds.tsv"), table.ToString());
    }
}
