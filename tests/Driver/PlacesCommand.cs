/*
 * Takes pictures of the fishing maps straight from the command line, with a hidden window of its
 * own instead of a stage. Run reads the options, sets up a camera and a scenery object, then takes
 * each wanted map through building, showing, one step of the game loop, drawing, saving and
 * freeing. Build and Time print their measurements to the console.
 */
using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Driver;

/// <summary>
/// places FOLDER [numbers] [full|light] [fight] [large] [time]: pictures of the fishing maps. "fight" takes the fight's framing,
/// "large" draws at double size, "time" also measures the frames.
/// </summary>
static class PlacesCommand
{
    const int TimedFrames = 20;

    public static void Run(string[] words)
    {
        using var window = new GameWindow(new(Hidden: true, PictureScale: words.Contains("large") ? 2 : 1, Smooth: false));
        // "full" is never looked for: it is simply what happens without "light".
        WorldView.Choose(light: words.Contains("light"));
        var target = words.Contains("fight") ? new Vector3(0, -0.72f, -7) : new Vector3(0, 0.05f, -7);
        var eye = new SceneObject("camera") { LocalPosition = new(0, 1.5f, 1.5f) };
        eye.LookAt(target);
        eye.Add<Camera>().FieldOfView = words.Contains("fight") ? 54 : 60;
        var place = new SceneObject("place").Add<SceneryView>();
        // Words that aren't whole numbers are passed over, so options and numbers may come in any
        // order. With no number all maps are drawn.
        var wanted = words.Where(word => int.TryParse(word, out _)).Select(word => int.Parse(word, CultureInfo.InvariantCulture)).ToHashSet();
        Directory.CreateDirectory(words[0]);
        foreach (var map in Places.Numbers.Where(map => wanted.Count == 0 || wanted.Contains(map)))
        {
            Build(map);
            place.Scenery = Places.Of(map);
            // The loop steps after the scenery is set and before the drawing, so the picture shows
            // the scene with this map in place.
            GameLoop.Step(40);
            Draw(window);
            File.WriteAllBytes(Path.Combine(words[0], $"{map}.png"), window.TakePicture());
            if (words.Contains("time"))
                Time(window);
            // Must come last, as both the picture and the timing still draw this map.
            Places.Of(map).Free();
        }
    }

    static void Build(int map)
    {
        var (clock, worst, before, steps) = (Stopwatch.StartNew(), 0.0, 0.0, 0);
        // Runs the building to its end, and counts one step for each time it hands back control.
        for (var building = Places.Build(map); building.MoveNext(); steps++)
        {
            worst = Math.Max(worst, clock.Elapsed.TotalMilliseconds - before);
            Thread.Sleep(1);
            // Read after the pause, so that the sleep isn't taken for part of the next step.
            before = clock.Elapsed.TotalMilliseconds;
        }
        Console.WriteLine($"{map}: built in {clock.ElapsedMilliseconds} ms, {steps} steps, the longest {worst:0} ms, {Places.Of(map).Triangles} triangles");
    }

    static void Time(GameWindow window)
    {
        var process = Process.GetCurrentProcess();
        var (before, clock, best) = (process.TotalProcessorTime, Stopwatch.StartNew(), double.MaxValue);
        for (var frame = 0; frame < TimedFrames; frame++)
        {
            var start = clock.Elapsed.TotalMilliseconds;
            // Draws without stepping the game loop, so the figures hold only the cost of drawing.
            Draw(window);
            best = Math.Min(best, clock.Elapsed.TotalMilliseconds - start);
        }
        process.Refresh();
        // The processor time of all threads, shared out over the frames; a value above the frame
        // time means that several worked at once.
        var busy = (process.TotalProcessorTime - before).TotalMilliseconds / TimedFrames;
        Console.WriteLine($"  a frame takes {clock.Elapsed.TotalMilliseconds / TimedFrames:0.0} ms, at best {best:0.0}, {busy:0.0} ms of all processors together");
    }

    /// <summary>
    /// BeginFrame and EndFrame must enclose the drawing; Finish follows, and so counts as part of a
    /// timed frame.
    /// </summary>
    static void Draw(GameWindow window)
    {
        window.BeginFrame();
        WorldView.Draw();
        window.EndFrame();
        WorldView.Finish();
    }
}
