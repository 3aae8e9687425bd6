using System.Collections;
using System.Collections.Concurrent;
using Ostrelle.Engine;
using Ostrelle.Files;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>
/// The fishing maps as pictures, for the lobby and for windows. Each is taken of the place itself: a piece of the work in each
/// step, while the player only looks on. Then it is kept for later starts of this very build.
/// </summary>
public static class Postcards
{
    /// <summary>The horizon lies a little above the middle, where the lobby's boat has water around it.</summary>
    static readonly LandscapeShot Shot = new(640, 960, Angle: 60, Down: 5.5f);

    const int Quality = 92;
    const float MeltTime = 0.5f, SecondsOfCalm = 1;

    static readonly ConcurrentDictionary<int, SKData> Taken = [];
    static readonly List<int> Missing = [.. Places.Numbers.Select(Places.Namesake).Distinct()];
    static IEnumerator? work;
    static DataFolder? shelf;

    /// <summary>The map that is looked at. Its picture comes first, then those of its neighbours.</summary>
    public static int Wanted { get; set; } = 101;

    /// <summary>The map's picture, if there is one yet. Any thread may ask.</summary>
    public static SKImage? Of(int map) => Taken.TryGetValue(Places.Namesake(map), out var file) ? SKImage.FromEncodedData(file) : null;

    /// <summary>It will be taken yet.</summary>
    public static bool IsMissing(int map) => Places.Namesake(map) is var shown && shown > 0 && !Taken.ContainsKey(shown);

    /// <summary>A routine for screens that can spare a moment in each tick. It rests while the player does something.</summary>
    /// <param name="most">So many, for a screen that has more to do.</param>
    public static IEnumerator TakeMissing(int most = int.MaxValue)
    {
        ReadKept();
        yield return Wait.Seconds(SecondsOfCalm); // a new screen has enough to do
        while (WorldView.CanDraw && most > 0 && (work is not null || Missing.Count > 0))
        {
            work ??= Take(Missing.MinBy(static map => Math.Abs(map - Places.Namesake(Wanted))));
            if (!work.MoveNext())
                (work, most) = (null, most - 1);
            yield return Input.Touches.Count > 0 ? Wait.Seconds(SecondsOfCalm) : Wait.NextFrame;
        }
    }

    /// <summary>Ends what is begun, before other work needs the room.</summary>
    public static IEnumerator Finish()
    {
        while (work?.MoveNext() == true)
            yield return null;
        work = null;
    }

    /// <summary>Takes the picture of a map, unless there is one. A place that stands already costs only a look.</summary>
    public static IEnumerator Take(int map)
    {
        ReadKept();
        map = Places.Namesake(map);
        if (!WorldView.CanDraw || !Missing.Remove(map))
            yield break;
        var place = Places.Of(map);
        var isVisited = place.IsReady;
        for (var building = place.Build(Shot); building.MoveNext();)
            yield return null;
        var picture = Shot.Take(place);
        if (!isVisited)
            place.Free();
        var developing = Task.Run(() => Develop(map, picture));
        while (!developing.IsCompleted)
            yield return null;
        Show(map, developing.Result);
    }

    /// <summary>At their first use, all pictures of earlier starts.</summary>
    static void ReadKept()
    {
        if (shelf is not null || !WorldView.CanDraw)
            return;
        shelf = OpenShelf();
        foreach (var map in Missing.ToArray())
            if (Read(map) is { } kept && Missing.Remove(map))
                Show(map, kept);
    }

    static void Show(int map, SKData file)
    {
        Taken[map] = file;
        foreach (var same in Places.Numbers.Where(number => Places.Namesake(number) == map))
            foreach (var art in (string[])[$"backdrop/{same}", $"blurred/backdrop/{same}", $"stage_{same}"])
                Sprite.Renew(art, MeltTime);
    }

    static SKData Develop(int map, SKBitmap picture)
    {
        using (picture)
        {
            var file = picture.Encode(SKEncodedImageFormat.Jpeg, Quality);
            Try(() => shelf!.Write(NameOf(map), file.AsSpan()));
            return file;
        }
    }

    static SKData? Read(int map)
    {
        byte[]? file = null;
        Try(() => file = shelf!.Read(NameOf(map)));
        return file is null ? null : SKData.CreateCopy(file);
    }

    /// <summary>Another build may draw the places differently, and so does another way of drawing.</summary>
    static DataFolder OpenShelf()
    {
        const string Mark = "taken-by";
        var folder = new DataFolder(Platform.Data.File("postcards"));
        byte[] own = [.. typeof(Postcards).Module.ModuleVersionId.ToByteArray(), .. typeof(Landscape).Module.ModuleVersionId.ToByteArray(), WorldView.IsLight ? (byte)1 : (byte)0];
        Try(() =>
        {
            if (folder.Read(Mark)?.AsSpan().SequenceEqual(own) == true)
                return;
            if (Directory.Exists(folder.Path))
                Directory.Delete(folder.Path, recursive: true);
            folder.Write(Mark, own);
        });
        return folder;
    }

    static string NameOf(int map) => $"{map}.jpg";

    /// <summary>Pictures that can't be kept are taken again at the next start.</summary>
    static void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"the pictures of the waters can't be kept: {exception.Message}");
        }
    }
}
