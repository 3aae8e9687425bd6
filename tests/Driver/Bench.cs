using System.Diagnostics;
using Ostrelle.Engine;

namespace Ostrelle.Driver;

/// <summary>Measures what a player would feel: ticks, pictures, memory. One line for each figure.</summary>
static class Bench
{
    public static void Run(Stage stage)
    {
        stage.Run(2);
        Say("ticks without a window", $"{TicksPerSecond() / GameTime.TicksPerSecond:0} times real time");
        Say("allocated in a steady tick", $"{AllocatedPerTick()} bytes");
        var window = stage.Window;
        Frame.Draw(window);
        Say("tick with its draw calls", $"{MedianMilliseconds(() => DrawTick(window)):0.00} ms median");
        Say("resident memory", $"{Process.GetCurrentProcess().WorkingSet64 >> 20} MB");
        ModelBench.Run();
        ServerBench.Run();
    }

    static void DrawTick(GameWindow window)
    {
        GameLoop.Step();
        Frame.Draw(window);
    }

    static double TicksPerSecond()
    {
        var clock = Stopwatch.StartNew();
        var ticks = 0;
        for (; clock.ElapsedMilliseconds < 1000; ticks++)
            GameLoop.Step();
        return ticks / clock.Elapsed.TotalSeconds;
    }

    static long AllocatedPerTick()
    {
        const int Ticks = 200;
        var before = GC.GetAllocatedBytesForCurrentThread();
        GameLoop.Step(Ticks);
        return (GC.GetAllocatedBytesForCurrentThread() - before) / Ticks;
    }

    static double MedianMilliseconds(Action work)
    {
        var times = new double[200];
        for (var i = 0; i < times.Length; i++)
        {
            var start = Stopwatch.GetTimestamp();
            work();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[times.Length / 2];
    }

    public static void Say(string what, string figure) => Console.WriteLine($"  {what,-32} {figure}");
}
