/*
 * Builds fishing maps, photographs them through a fixed camera and can measure what they cost.
 * Write goes through the chosen maps one at a time: build, show, draw, save, perhaps time, then
 * free. Compare builds and times one map in both ways of drawing. Both clear the scenes first and
 * use a Viewer, which owns the camera and the object that shows the landscape and removes them
 * when disposed.
 */
using System.Diagnostics;
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Driver;

/// <summary>Pictures of the fishing maps, and what they cost.</summary>
static class PlacePictures
{
    const int TimedFrames = 20;

    /// <summary>The options: map numbers, "light" for drawing by the processor, "fight" for the fight's framing, "time" to measure frames.</summary>
    public static void Write(Stage stage, Words words) => Write(stage, words.Next("a folder"), words.HasMore ? words.Rest().Split(' ') : []);

    public static void Write(Stage stage, string folder, string[] options)
    {
        // An option that starts with a digit must be a whole number, or int.Parse throws. Without
        // any number the set stays empty and all maps are taken.
        var maps = options.Where(word => char.IsDigit(word[0])).Select(int.Parse).ToHashSet();
        var window = stage.Window;
        Scenes.Clear();
        WorldView.Choose(light: options.Contains("light"));
        using var scene = new Viewer(options.Contains("fight"));
        Directory.CreateDirectory(folder);
        foreach (var map in Places.Numbers.Where(map => maps.Count == 0 || maps.Contains(map)))
        {
            Build(map);
            scene.Place.Landscape = Places.Of(map);
            Draw(window);
            File.WriteAllBytes(Path.Combine(folder, $"{map}.png"), window.TakePicture());
            // Timed only after the picture is saved, so encoding and writing the file don't count.
            if (options.Contains("time"))
                Time(window);
            // Each map is freed before the next is built, so their memory doesn't add up over a
            // long list.
            Places.Of(map).Free();
        }
    }

    /// <summary>The same place as the processor and as a graphics card would draw it, both on this machine.</summary>
    public static void Compare(Stage stage)
    {
        const int Map = 101;
        Scenes.Clear();
        using var scene = new Viewer(fight: true);
        foreach (var light in (bool[])[true, false])
        {
            // Freed before the way of drawing changes, so that the second round builds the place
            // anew instead of measuring on top of the first.
            Places.Of(Map).Free();
            WorldView.Choose(light);
            Console.WriteLine(light ? "  a fishing place, the lighter way" : "  a fishing place, the full way");
            Build(Map);
            scene.Place.Landscape = Places.Of(Map);
            Time(stage.Window);
        }
    }

    static void Build(int map)
    {
        var (clock, worst, before, steps) = (Stopwatch.StartNew(), 0.0, 0.0, 0);
        // Places.Build does its work in steps, one with each MoveNext, and the place is ready only
        // when the loop has run to its end.
        for (var building = Places.Build(map); building.MoveNext(); steps++)
        {
            // Takes the time since the last pause ended. If that was at 14 ms and the step is done
            // at 20 ms, the step took 6 ms.
            worst = Math.Max(worst, clock.Elapsed.TotalMilliseconds - before);
            // The pause lies outside the longest step, because the time is read again after it,
            // but it does count in the total.
            Thread.Sleep(1);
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
            Draw(window);
            best = Math.Min(best, clock.Elapsed.TotalMilliseconds - start);
        }
        // Drops cached process data before the processor time is read a second time.
        process.Refresh();
        // Adds up all threads, so it can exceed the time of a frame: 800 ms of work over 20 frames
        // gives 40 ms each.
        var busy = (process.TotalProcessorTime - before).TotalMilliseconds / TimedFrames;
        Console.WriteLine($"  a frame takes {clock.Elapsed.TotalMilliseconds / TimedFrames:0.0} ms, at best {best:0.0}, {busy:0.0} ms of all processors together");
    }

    static void Draw(GameWindow window)
    {
        // Finish belongs to the frame, so its work is part of the measured time.
        Frame.Draw(window);
        WorldView.Finish();
    }

    /// <summary>A camera at the fishing spot, and the place around it.</summary>
    sealed class Viewer : IDisposable
    {
        readonly SceneObject camera = new("camera") { LocalPosition = new(0, 1.5f, 1.5f) };
        readonly SceneObject place = new("place");

        public Viewer(bool fight)
        {
            // The fight's framing looks further down and has a narrower field of view, 54 instead
            // of 60.
            camera.LookAt(new(0, fight ? -0.72f : 0.05f, -7));
            camera.Add<Camera>().FieldOfView = fight ? 54 : 60;
            Place = place.Add<LandscapeView>();
        }

        public LandscapeView Place { get; }

        public void Dispose()
        {
            Objects.Destroy(camera);
            Objects.Destroy(place);
        }
    }
}
