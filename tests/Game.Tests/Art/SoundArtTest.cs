/*
 * Renders the registered sounds and measures peak, loudness, length and the joint at their ends.
 * The fact first makes sure that the effects listed here and the sounds named by the places exist,
 * then hands each clip to FaultsOf. That method yields one line per broken limit, so a single run
 * shows all the faults of a clip.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Xunit;

namespace Ostrelle.Tests;

public class SoundArtTest
{
    /// <summary>The numbered effects that the rules play.</summary>
    const string Effects = """
        PressButton BuySell QuestMissionStart QuestClear Reward StarIn RankUp NewQuest Equipment Upgrade Repair UseItem TresureBox
        SystemMessage RodCast LureShot LureFall ReelWind ReelRelease Bite FishStateUp FishPowerUp FishGuard Catch NewFish ReelChance
        FishUp EnterPee CheckStemp BoxBounce BlockCrazy
        """;

    [Fact]
    public void Every_sound_is_audible_clean_and_of_a_fitting_length()
    {
        SoundArt.Register();
        var names = AudioClips.Names.ToArray();
        Assert.Empty(Effects.Split((char[])[' ', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries).Except(names));
        Assert.Empty(Enumerable.Range(100, 20).SelectMany(map => PlaceSounds.ShotsOf(map).Append(PlaceSounds.LoopOf(map))).Except(names));

        // The clips are measured in parallel; the only state FaultsOf shares is the set of
        // background shots, which is only read.
        var faults = names.AsParallel().WithDegreeOfParallelism(3).SelectMany(name => FaultsOf(AudioClips.Get(name))).ToArray();
        Assert.Empty(faults);
    }

    static IEnumerable<string> FaultsOf(AudioClip clip)
    {
        var name = clip.Name;
        // The result music ends instead of looping, so it is held to silence at both ends, yet its
        // prefix still gives it the background limits for loudness and length.
        var isLoop = name is "ReelRelease" or "WheelLoop" || name.StartsWith("Ambient_") || name.StartsWith("BGM_") && name != "BGM_2_Result";
        var isBackground = isLoop || name.StartsWith("BGM_") || name.StartsWith("Bird_") || BackgroundShots.Contains(name);
        var kept = clip.Samples.ReadAll();
        var samples = Array.ConvertAll(kept, sample => sample / 32767f);
        var (peak, loudness) = (samples.Max(MathF.Abs), Loudness.OfPeak(samples, clip.Samples.Channels));

        if (peak is < 0.05f or > 0.95f)
            yield return $"{name}: peak {peak:f2}";
        if (isBackground ? loudness is < -40 or > -14 : loudness is < -31 or > -13)
            yield return $"{name}: {loudness:f0} LUFS";
        if (isLoop && name.StartsWith("BGM_") && UnevennessOf(samples) is > 4 and var uneven)
            yield return $"{name}: {uneven:f1} units between its soft and its loud parts";
        // The named cases come first, then 120 s for background and 4 s for any other effect.
        if (clip.Length > name switch { "RodCast" => 0.95f, "RoadDone" => 11, _ => isBackground ? 120 : 4 })
            yield return $"{name}: {clip.Length:f1} s long";
        if (SeamOf(kept, isLoop) is > 0.01 and var seam)
            yield return $"{name}: a click of {seam:f3} at its ends";
    }

    static readonly HashSet<string> BackgroundShots = [.. Enumerable.Range(101, 18).SelectMany(PlaceSounds.ShotsOf)];

    /// <summary>Over spans of three seconds, without the most extreme ones.</summary>
    static float UnevennessOf(float[] music)
    {
        float[] course = [.. Loudness.Course(music, 2, 3).Order()];
        // Drops a twentieth at each end: of 100 sorted values it subtracts the sixth lowest from
        // the fifth highest. It needs at least 20 values, for with fewer the first index would lie
        // past the end.
        return course[^(course.Length / 20)] - course[course.Length / 20];
    }

    /// <summary>A loop must go on as smoothly as it runs elsewhere; what ends must come from silence and return to it.</summary>
    static double SeamOf(short[] samples, bool isLoop)
    {
        if (!isLoop)
            return Math.Max(Math.Abs(samples[0] / 32767.0), Math.Abs(samples[^1] / 32767.0));
        // The largest step between samples two apart, which in interleaved stereo is the next
        // sample of the same channel.
        var usual = 0;
        for (var i = 2; i < samples.Length; i++)
            usual = Math.Max(usual, Math.Abs(samples[i] - samples[i - 2]));
        // Only what the jump from end to start has over the usual step counts. With a usual step
        // of 300 and a jump of 1000 the result is 700 / 32767, about 0.021, which is over the
        // limit of 0.01.
        return (Math.Abs(samples[0] - samples[^2]) - usual) / 32767.0;
    }
}
