using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>How a value tween runs. Exponential ease-out unless said otherwise.</summary>
public readonly record struct TweenPlan(float Time, float Delay = 0, Ease? Ease = null, TweenLoop Loop = TweenLoop.None, Action? Done = null, Action? Begun = null);

/// <summary>
/// Fire-and-forget tweens of an object. Where one starts is read when its delay ends, nothing is called during the delay,
/// and they stand still while the object is hidden. Several may run side by side on one object.
/// </summary>
public static class Tweens
{
    sealed class Running(SceneObject owner, TweenPlan plan, Func<Action<float>> begin)
    {
        readonly Ease ease = plan.Ease ?? Eases.ExpoOut;
        Action<float>? step;
        float time = -plan.Delay;
        float way;

        public SceneObject Owner => owner;
        public bool IsStopped { get; set; }

        public void Advance()
        {
            if (IsStopped || owner.IsDestroyed)
            {
                IsStopped = true;
                return;
            }
            if (!owner.ActiveInHierarchy)
                return;
            time += GameTime.Delta;
            if (time < -1e-5f)
                return;
            if (step is null)
            {
                plan.Begun?.Invoke();
                step = begin();
            }
            way = plan.Time <= 0 ? 1 : Math.Max(time, 0) / plan.Time;
            if (way < 0.99999f || plan.Loop != TweenLoop.None)
            {
                step(ease(Looped(way)));
                return;
            }
            step(ease(1));
            IsStopped = true;
            plan.Done?.Invoke();
        }

        public override string ToString() => $"a tween of {owner}";

        float Looped(float t) => plan.Loop switch
        {
            TweenLoop.Loop => t - MathF.Floor(t),
            TweenLoop.PingPong => 1 - MathF.Abs(t % 2 - 1),
            _ => t,
        };
    }

    static readonly List<Running> All = [];

    public static void Value(SceneObject owner, float from, float to, Action<float> step, TweenPlan plan) =>
        Add(owner, plan, () => t => step(from + (to - from) * t));

    /// <summary>To a local position; z stays.</summary>
    public static void Move(SceneObject thing, Vector2 to, TweenPlan plan) => Add(thing, plan, () =>
    {
        var from = thing.LocalPosition;
        return t => thing.LocalPosition = new(from.X + (to.X - from.X) * t, from.Y + (to.Y - from.Y) * t, thing.LocalPosition.Z);
    });

    /// <summary>Scales x and y; z stays.</summary>
    public static void Scale(SceneObject thing, Vector2 to, TweenPlan plan) => Add(thing, plan, () =>
    {
        var from = thing.LocalScale;
        return t => thing.LocalScale = new(from.X + (to.X - from.X) * t, from.Y + (to.Y - from.Y) * t, thing.LocalScale.Z);
    });

    /// <summary>By a number of whole turns about each axis.</summary>
    public static void Turn(SceneObject thing, Vector3 turns, TweenPlan plan) => Add(thing, plan, () =>
    {
        var from = thing.LocalRotation;
        return t => thing.LocalRotation = from * Angles.ToRotation(turns * 360 * t);
    });

    /// <summary>Shakes about its place, less and less, and puts it back.</summary>
    public static void Shake(SceneObject thing, Vector2 amount, TweenPlan plan) => Add(thing, plan, () =>
    {
        var place = thing.LocalPosition;
        return t =>
        {
            var rest = 1 - t;
            var x = (Random.Shared.NextSingle() * 2 - 1) * amount.X * rest;
            var y = (Random.Shared.NextSingle() * 2 - 1) * amount.Y * rest;
            thing.LocalPosition = place + new Vector3(x, y, 0);
        };
    });

    public static void Fade(SceneObject thing, float to, TweenPlan plan) => Add(thing, plan, () =>
    {
        var from = thing.Widget?.Alpha ?? 1;
        return t =>
        {
            if (thing.Widget is { } widget)
                widget.Alpha = from + (to - from) * t;
        };
    });

    /// <summary>A call after a time in which the object was shown.</summary>
    public static void Later(SceneObject owner, float seconds, Action call) =>
        Add(owner, new(0, seconds, Eases.Linear, Done: call), static () => static _ => { });

    public static bool Has(SceneObject thing) => All.Exists(tween => tween.Owner == thing && !tween.IsStopped);

    /// <summary>All of an object's tweens, also those that still wait.</summary>
    public static void Stop(SceneObject thing)
    {
        foreach (var tween in All)
            if (tween.Owner == thing)
                tween.IsStopped = true;
    }

    public static void StopTree(SceneObject thing)
    {
        Stop(thing);
        foreach (var child in thing.Children)
            StopTree(child);
    }

    internal static void Step()
    {
        var count = All.Count;
        for (var i = 0; i < count; i++)
            if (!Guard.Run(All[i], static tween => tween.Advance()))
                All[i].IsStopped = true;
        All.RemoveAll(static tween => tween.IsStopped);
    }

    internal static void Clear() => All.Clear();

    static void Add(SceneObject owner, TweenPlan plan, Func<Action<float>> begin) => All.Add(new(owner, plan, begin));
}
