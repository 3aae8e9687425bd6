using System.Diagnostics;
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Tests;

namespace Ostrelle.Driver;

/// <summary>What is felt and not seen in a median: the longest frame of a whole round, and how evenly a cast lure flies on fast monitors.</summary>
static class RoundBench
{
    /// <summary>Other threads prepare what comes next, and have as long for it as in play.</summary>
    static readonly TimeSpan Tick = TimeSpan.FromSeconds(1) / GameTime.TicksPerSecond;

    /// <summary>How much later than the monitor's beat the clock is read at most, in seconds.</summary>
    const double Jitter = 0.002;

    public static void Run(Stage stage)
    {
        FindLongestFrame(stage);
        foreach (var rate in (int[])[60, 120, 144])
            Bench.Say($"a cast lure at {rate} Hz", $"changes its speed by {Unevenness(stage, rate) * 100:0} % from picture to picture");
    }

    /// <summary>Every tick has its picture, as where the processor draws.</summary>
    static void FindLongestFrame(Stage stage)
    {
        var longest = new Dictionary<eState, double>();
        stage.Step = () =>
        {
            var state = Angler.State;
            var start = Stopwatch.GetTimestamp();
            Bench.DrawTick(stage.Window);
            longest[state] = Math.Max(longest.GetValueOrDefault(state), Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            Bench.Hear();
            if (Tick - Stopwatch.GetElapsedTime(start) is { Ticks: > 0 } rest)
                Thread.Sleep(rest);
        };
        Sound.HasListener = true;
        BattleUI.Instance!.BGM_Battle.Clip!.Prepare(); // as the screen does when somebody hears it from the start
        stage.Run(8); // the water's first sounds are made while it is quiet
        longest.Clear();
        FishingSteps.PlayRound(stage);
        Sound.HasListener = false;
        Bench.Say("the longest frame of a round", $"{longest.Values.Max():0} ms; "
            + string.Join(", ", longest.OrderBy(entry => entry.Key).Select(entry => $"{entry.Key} {entry.Value:0}")));
    }

    /// <summary>The mean change of speed between two pictures, as a share of the mean speed.</summary>
    static double Unevenness(Stage stage, int rate)
    {
        var speeds = new List<float>();
        var (luck, pace, beats, place) = (new Random(1), new Pace(), 0, default(Vector3));
        pace.Restart(0);
        stage.Step = () =>
        {
            for (var ticks = 0; ticks == 0;)
            {
                ticks = pace.TicksByMonitor(++beats / (double)rate + luck.NextDouble() * Jitter);
                GameLoop.Step(ticks);
                Moment.Begin();
                var before = place;
                place = Moment.PlaceOf(LureManager.Instance!.Object).Translation;
                if (Angler.State == eState.Cast)
                    speeds.Add(Vector3.Distance(before, place));
            }
        };
        FishingSteps.PlayRound(stage);
        Moment.ShowNewest();
        var flight = speeds[(speeds.Count / 4)..^2]; // without the swing of the rod
        return flight.Zip(flight.Skip(1), (a, b) => MathF.Abs(a - b)).Average() / flight.Average();
    }
}
