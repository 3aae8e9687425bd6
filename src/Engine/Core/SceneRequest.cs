using System.Diagnostics;

namespace Ostrelle.Engine;

enum SceneChange { LoadAlone, LoadOnTop, Unload }

/// <summary>One asked-for scene change. Preparations take a few milliseconds a frame, so that a loading screen keeps moving.</summary>
sealed class SceneRequest(SceneChange change, string name) : Operation
{
    const double BudgetMilliseconds = 12;

    IEnumerator<object?>? work;
    bool isAsked;

    public SceneChange Change => change;
    public string Name => name;

    public bool IsPrepared(Func<IEnumerable<object?>>? prepare)
    {
        if (change == SceneChange.Unload || prepare is null)
            return true;
        // what can't be prepared is made when it is needed
        if (!Guard.Run(this, prepare, static (request, prepare) => request.Work(prepare)))
            work = null;
        Progress = work is null ? 0.9f : Math.Min(0.85f, Progress + 0.02f);
        return work is null;
    }

    public override string ToString() => $"the preparation of scene {name}";

    void Work(Func<IEnumerable<object?>> prepare)
    {
        if (!isAsked)
        {
            isAsked = true;
            work = prepare().GetEnumerator();
        }
        var start = Stopwatch.GetTimestamp();
        while (work is not null)
        {
            if (!work.MoveNext())
                work = null;
            else if (Stopwatch.GetElapsedTime(start).TotalMilliseconds > BudgetMilliseconds)
                break;
        }
    }
}
