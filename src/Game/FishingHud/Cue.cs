using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// One line of a <see cref="Timeline"/>: from a moment on, for some time, a piece changes. Without a beginning it starts from how
/// it is then. <see cref="Then"/> is called at its end, with the tree that plays.
/// </summary>
public sealed record Cue
{
    /// <summary>What of a piece can change.</summary>
    sealed record Aspect(Func<SceneObject, Vector2> Get, Action<SceneObject, Vector2> Set);

    static readonly Aspect Alpha = new(thing => new(thing.Get<Widget>()!.Alpha, 0), (thing, value) => thing.Get<Widget>()!.Alpha = value.X);
    static readonly Aspect Size = new(thing => new(thing.LocalScale.X, thing.LocalScale.Y), (thing, value) => thing.LocalScale = new(value, thing.LocalScale.Z));
    static readonly Aspect PlaceX = new(thing => new(thing.LocalPosition.X, 0), (thing, value) => thing.LocalPosition = thing.LocalPosition with { X = value.X });
    static readonly Aspect PlaceY = new(thing => new(0, thing.LocalPosition.Y), (thing, value) => thing.LocalPosition = thing.LocalPosition with { Y = value.Y });
    static readonly Aspect Angle = new(thing => new(thing.LocalAngles.Z, 0), (thing, value) => thing.LocalAngles = thing.LocalAngles with { Z = value.X });

    readonly Aspect? aspect;
    readonly string piece;
    readonly float time;
    readonly Vector2 to;
    readonly Ease? ease;

    Cue(Aspect? aspect, string piece, float at, float time, Vector2? from, Vector2 to, Ease? ease)
    {
        (this.aspect, this.piece, At, this.time) = (aspect, piece, at, time);
        (From, this.to, this.ease) = (from, to, ease);
    }

    public float At { get; }
    public TweenLoop Loop { get; init; }
    public Action<SceneObject>? Then { get; init; }
    internal Vector2? From { get; }

    /// <summary>Also fades what is below the piece.</summary>
    public static Cue Fade(string piece, float at, float time, float? from, float to, Ease? ease = null) =>
        new(Alpha, piece, at, time, from is { } start ? new(start, 0) : null, new(to, 0), ease);

    public static Cue Scale(string piece, float at, float time, float? from, float to, Ease? ease = null) =>
        new(Size, piece, at, time, from is { } start ? new(start) : null, new(to), ease);

    /// <summary>Width and height apart.</summary>
    public static Cue Stretch(string piece, float at, float time, Vector2 from, Vector2 to, Ease? ease = null) =>
        new(Size, piece, at, time, from, to, ease);

    public static Cue MoveX(string piece, float at, float time, float? from, float to, Ease? ease = null) =>
        new(PlaceX, piece, at, time, from is { } start ? new(start, 0) : null, new(to, 0), ease);

    public static Cue MoveY(string piece, float at, float time, float? from, float to, Ease? ease = null) =>
        new(PlaceY, piece, at, time, from is { } start ? new(0, start) : null, new(0, to), ease);

    /// <summary>One turn after the other, to the right, each taking so many seconds.</summary>
    public static Cue Spin(string piece, float secondsPerTurn) =>
        new(Angle, piece, 0, secondsPerTurn, Vector2.Zero, new(-360, 0), Eases.Linear) { Loop = TweenLoop.Loop };

    public static Cue Call(float at, Action<SceneObject> call) => new(null, "", at, 0, null, default, null) { Then = call };

    /// <summary>Comes from the tree that plays, as loud as the player wants it at that moment.</summary>
    public static Cue Sound(float at, string clip) => Call(at, stage =>
        (stage.Get<AudioSource>() ?? stage.Add<AudioSource>()).PlayOnce(AudioClips.Get(clip), SettingData.Instance.soundVolume));

    internal void Play(SceneObject stage, float delay)
    {
        Action? done = Then is { } then ? () => then(stage) : null;
        if (aspect is null)
        {
            Tweens.Later(stage, delay, done!);
            return;
        }
        var target = Piece(stage);
        var start = From ?? default;
        Tweens.Value(target, 0, 1, t => aspect.Set(target, Vector2.Lerp(start, to, t)),
            new(time, delay, ease, Loop, done, Begun: () => start = From ?? aspect.Get(target)));
    }

    internal void Reset(SceneObject stage) => aspect!.Set(Piece(stage), From!.Value);

    SceneObject Piece(SceneObject stage) =>
        piece.Length == 0 ? stage : stage.FindDeep(piece) ?? throw new InvalidOperationException($"{stage} has no piece '{piece}'");
}
