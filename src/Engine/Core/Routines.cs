/*
 * Keeps the started routines and resumes them in order. Start runs the first step at once, Step
 * tries the waiting routines and sweeps out the finished ones, and EndFrame resumes those that
 * wait for the frame's end. Stopping only marks a routine; the next Step removes it.
 */
using System.Collections;

namespace Ostrelle.Engine;

/// <summary>All running routines, in the order they were started.</summary>
static class Routines
{
    static readonly List<Routine> Running = [];
    static readonly List<Routine> AtEndOfFrame = [];

    public static Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.IsDestroyed || !owner.Object.ActiveInHierarchy)
        {
            Log.Debug($"{owner.GetType().Name} is hidden and can't start a routine");
            routine.Stop();
            return routine;
        }
        Running.Add(routine);
        routine.Resume();
        return routine;
    }

    public static void StopAllOf(Component owner)
    {
        foreach (var routine in Running)
            if (routine.Owner == owner)
                routine.Stop();
    }

    public static void Step()
    {
        // By index, because a resumed routine can start others, and appending to Running would
        // break a foreach.
        for (var i = 0; i < Running.Count; i++)
            Running[i].TryResume();
        Running.RemoveAll(static routine => routine.IsDone);
    }

    public static void EndFrame()
    {
        foreach (var routine in Running)
            if (routine.WaitsForEndOfFrame)
                AtEndOfFrame.Add(routine);
        foreach (var routine in AtEndOfFrame)
            if (!routine.IsDone)
                routine.Resume();
        AtEndOfFrame.Clear();
    }

    public static void Clear() => Running.Clear();
}
