using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Ostrelle.Engine;

/// <summary>
/// The moment that a picture shows. Monitors are faster than ticks, so where a graphics card draws it lies between the last
/// two ticks that were drawn. What is asked for here comes from that moment; what wasn't drawn in the earlier tick appears at
/// its newest place at once. Rules, presses and tests never ask: for them there are only ticks.
/// </summary>
static class Moment
{
    /// <summary>What moves further in a tick was put elsewhere: a row of a list that is used again, a cast that begins anew.</summary>
    const float LongestWay = 300, LongestWayInWorld = 8;

    /// <summary>The places that one tick's pictures have asked for, as numbers on end.</summary>
    sealed class Seen
    {
        readonly Dictionary<object, (int Start, int Length)> places = new(ReferenceEqualityComparer.Instance);
        float[] numbers = new float[4096];
        int count;

        public void Clear()
        {
            places.Clear();
            count = 0;
        }

        public ReadOnlySpan<float> Find(object owner, int length) =>
            places.TryGetValue(owner, out var place) && place.Length == length ? numbers.AsSpan(place.Start, length) : default;

        public void Keep(object owner, ReadOnlySpan<float> values)
        {
            if (!places.TryAdd(owner, (count, values.Length)))
                return;
            if (count + values.Length > numbers.Length)
                Array.Resize(ref numbers, Math.Max(numbers.Length * 2, count + values.Length));
            values.CopyTo(numbers.AsSpan(count));
            count += values.Length;
        }
    }

    static Seen earlier = new(), newest = new();
    static bool isBetween;
    static float ticksBack, partBack;
    static long tick, ticksBetween = 1;
    static double secondsFrom;

    /// <summary>Each picture shows the newest tick.</summary>
    public static bool IsNewest => !isBetween;

    /// <summary>The same for all pictures of a tick, for whatever counts on while it draws.</summary>
    public static long Number { get; private set; }

    /// <summary>How long before the newest tick it is, in the game's seconds.</summary>
    public static float SecondsBack => ticksBack * GameTime.Delta;

    /// <summary>The game's time as shaders count it, from the last <see cref="RestartSeconds"/> on.</summary>
    public static float Seconds => (float)(GameTime.Now - SecondsBack - secondsFrom);

    /// <summary>Shaders reckon in small numbers. Their time begins anew while nobody sees the waves jump.</summary>
    public static void RestartSeconds() => secondsFrom = GameTime.Now;

    /// <summary>Each picture shows the newest tick, and nothing is remembered.</summary>
    public static void ShowNewest()
    {
        if (isBetween)
        {
            earlier.Clear();
            newest.Clear();
        }
        (isBetween, ticksBack, partBack) = (false, 0, 0);
    }

    /// <summary>The next picture shows a moment that lies so many ticks before the newest one, from 0 to 1.</summary>
    public static void ShowBefore(float ticks) => (isBetween, ticksBack) = (true, ticks);

    /// <summary>A picture begins.</summary>
    public static void Begin()
    {
        var isNewTick = !isBetween || tick != GameTime.Frame;
        if (isNewTick)
            Number++;
        if (isNewTick && isBetween)
        {
            (earlier, newest) = (newest, earlier);
            newest.Clear();
            (tick, ticksBetween) = (GameTime.Frame, GameTime.Frame - tick);
        }
        partBack = ticksBack / ticksBetween;
    }

    /// <summary>Where an object is to be shown. Matrices are blended number by number, so what hangs on a moving thing stays on it.</summary>
    public static Matrix4x4 PlaceOf(SceneObject thing)
    {
        var place = thing.World;
        if (isBetween)
        {
            var numbers = MemoryMarshal.CreateSpan(ref Unsafe.As<Matrix4x4, float>(ref place), 16);
            if (Before(thing, numbers) is { IsEmpty: false } before && !IsElsewhere(thing, place, MemoryMarshal.Cast<float, Matrix4x4>(before)[0]))
                Blend(numbers, before);
        }
        return place;
    }

    /// <summary>Takes values of the newest tick, made of single numbers, back to the shown moment. An owner has one set of them.</summary>
    public static void Show<T>(object owner, Span<T> values) where T : unmanaged
    {
        var numbers = MemoryMarshal.Cast<T, float>(values);
        if (isBetween && Before(owner, numbers) is { IsEmpty: false } before)
            Blend(numbers, before);
    }

    public static T Show<T>(object owner, T value) where T : unmanaged
    {
        Show(owner, new Span<T>(ref value));
        return value;
    }

    static ReadOnlySpan<float> Before(object owner, ReadOnlySpan<float> numbers)
    {
        newest.Keep(owner, numbers);
        return earlier.Find(owner, numbers.Length);
    }

    /// <summary>What stands still comes back exactly.</summary>
    static void Blend(Span<float> numbers, ReadOnlySpan<float> before)
    {
        for (var i = 0; i < numbers.Length; i++)
            numbers[i] += (before[i] - numbers[i]) * partBack;
    }

    static bool IsElsewhere(SceneObject thing, in Matrix4x4 now, in Matrix4x4 before)
    {
        var way = Vector3.Distance(now.Translation, before.Translation);
        return way > (thing.Widget is null ? LongestWayInWorld : LongestWay)
            || now.M11 * before.M11 + now.M12 * before.M12 + now.M13 * before.M13 < 0
            || now.M21 * before.M21 + now.M22 * before.M22 + now.M23 * before.M23 < 0;
    }
}
