/*
 * Runs an iterator as a stack of nested iterators, from one yielded wait to the next. TryResume
 * asks whether the frame and the wait allow it, then Resume runs Advance under Guard and ends the
 * routine if that reports failure. Stop only sets IsDone, which the loop checks between steps.
 */
using System.Collections;

namespace Ostrelle.Engine;

/// <summary>Steps spread over time, owned by a component. A step that is under way always finishes, even when it destroys its owner.</summary>
public sealed class Routine
{
    readonly Stack<IEnumerator> steps = new();
    object? waitingFor;
    long notBefore;

    internal Routine(Component owner, IEnumerator first)
    {
        Owner = owner;
        steps.Push(first);
    }

    internal Component Owner { get; }
    public bool IsDone { get; private set; }
    internal bool WaitsForEndOfFrame => !IsDone && ReferenceEquals(waitingFor, Wait.EndOfFrame);

    public void Stop() => IsDone = true;

    internal void TryResume()
    {
        if (!IsDone && GameTime.Frame >= notBefore && IsWaitOver())
            Resume();
    }

    internal void Resume()
    {
        if (!Guard.Run(this, static routine => routine.Advance()))
            IsDone = true;
    }

    public override string ToString() => $"a routine of {Owner}";

    void Advance()
    {
        while (!IsDone && steps.TryPeek(out var current))
        {
            if (!current.MoveNext())
            {
                steps.Pop();
                continue;
            }
            if (current.Current is IEnumerator inner)
            {
                steps.Push(inner);
                continue;
            }
            waitingFor = current.Current;
            // A wait yielded in frame 10 can't pass TryResume before frame 11, so even a null
            // costs one frame.
            notBefore = GameTime.Frame + 1;
            return;
        }
        IsDone = true;
    }

    /// <summary>
    /// EndOfFrame is refused here, so only a direct Resume moves such a routine on.
    /// </summary>
    bool IsWaitOver() => waitingFor switch
    {
        null => true,
        Wait wait => !ReferenceEquals(wait, Wait.EndOfFrame) && wait.IsOver,
        Operation operation => operation.IsDone,
        Routine other => other.IsDone,
        _ => true,
    };
}
