namespace Ostrelle.Engine;

/// <summary>What a routine can wait for. A plain null waits for the next frame, an inner routine or an operation until it is done.</summary>
public abstract class Wait
{
    public static readonly Wait? NextFrame = null;

    /// <summary>After this frame is drawn; asked for there, after the next one.</summary>
    public static readonly Wait EndOfFrame = new ForCondition(static () => true);

    internal abstract bool IsOver { get; }

    public static Wait Seconds(float seconds) => new ForTime(seconds, scaled: true);

    /// <summary>In seconds that no pause or slow motion changes.</summary>
    public static Wait RealSeconds(float seconds) => new ForTime(seconds, scaled: false);

    public static Wait Until(Func<bool> condition) => new ForCondition(condition);
    public static Wait For(Operation operation) => new ForCondition(() => operation.IsDone);

    sealed class ForTime(float seconds, bool scaled) : Wait
    {
        readonly double end = (scaled ? GameTime.Now : GameTime.RealNow) + seconds - 1e-4;
        internal override bool IsOver => (scaled ? GameTime.Now : GameTime.RealNow) >= end;
    }

    sealed class ForCondition(Func<bool> condition) : Wait
    {
        internal override bool IsOver => condition();
    }
}
