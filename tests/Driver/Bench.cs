using System.Diagnostics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Driver;

/// <summary>Measures what a player would feel: ticks, pictures, memory. One line for each figure.</summary>
static class Bench
{
    const int Samples = 200;
    const string ToLobby = "until scene SceneMapSelect_New; skiplessons; dismiss";
    const string ToFight = "press 7_Btn_Road; wait 2; press Stage_1; wait 1.5; press 15_Enter_btn; until state Idle; cast; until state Battle; wait 2";

    static readonly float[] Heard = new float[2 * AudioClip.StandardRate / GameTime.TicksPerSecond];

    public static void Run(Stage stage)
    {
        Measure("title", stage);
        RunDraws(stage);
        ModelBench.Run();
        PlacePictures.Compare(stage);
        ServerBench.Run();
    }

    /// <summary>With a graphics driver that does nothing (GALLIUM_NOOP=1 where Mesa draws) this is the game's own part of a picture.</summary>
    public static void RunDraws(Stage stage)
    {
        SoundArt.Prepare();
        stage.Step = () => DrawTick(stage.Window); // what loading screens prepare is a part of the game
        Script.Run(ToLobby, stage);
        Measure("lobby", stage);
        Script.Run(ToFight, stage);
        Measure("fight", stage);
        Script.Run("until state Idle", stage); // nobody winds, so the fish is lost
        RoundBench.Run(stage);
        Say("resident memory", Memory());
        TourBench.Run(stage);
        stage.Step = GameLoop.Step;
    }

    public static string Memory() => $"{Process.GetCurrentProcess().WorkingSet64 >> 20} MB, {GC.GetTotalMemory(false) >> 20} MB of them objects";

    static void Measure(string where, Stage stage)
    {
        Thread.Sleep(500); // other threads finish what they prepare
        stage.Run(1);
        Say($"{where}: a tick", $"{MedianMilliseconds(GameLoop.Step):0.000} ms median, {Allocated()}");
        var window = stage.Window;
        stage.Draw();
        var before = Process.GetCurrentProcess().TotalProcessorTime;
        var median = MedianMilliseconds(() => DrawTick(window));
        var busy = (Process.GetCurrentProcess().TotalProcessorTime - before).TotalMilliseconds / Samples;
        Say($"{where}: a tick with its picture", $"{median:0.00} ms median, {busy:0.0} ms of all cores together, {window.Painter.DrawCalls} draw calls for widgets");
    }

    public static void DrawTick(GameWindow window)
    {
        GameLoop.Step();
        Frame.Draw(window);
        WorldView.Finish();
    }

    /// <summary>What a tick sounds like. Where nobody listens, songs aren't even made.</summary>
    public static void Hear() => Sound.Mix(Heard);

    /// <summary>A steady tick allocates nothing; one that changes a shown number pays for its text.</summary>
    static string Allocated()
    {
        var (all, ticks) = (0L, 0);
        for (var i = 0; i < Samples; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            GameLoop.Step();
            var bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            all += bytes;
            ticks += bytes > 0 ? 1 : 0;
        }
        return $"{ticks} of {Samples} allocate, {all / Math.Max(ticks, 1)} bytes each";
    }

    static double MedianMilliseconds(Action work)
    {
        var times = new double[Samples];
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
