using System.Collections;
using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>A fresh engine for each test, and the log's warnings and errors at hand.</summary>
public abstract class EngineTest : IDisposable
{
    protected List<string> Problems { get; } = [];

    protected EngineTest()
    {
        GameLoop.Reset();
        Log.Written += Keep;
    }

    public void Dispose()
    {
        Log.Written -= Keep;
        GameLoop.Reset();
        GC.SuppressFinalize(this);
    }

    void Keep(string line) => Problems.Add(line);

    /// <summary>Calls a routine's steps from outside, as a component of the game would.</summary>
    protected sealed class Host : Component
    {
        public List<string> Seen { get; } = [];
        public Routine Run(IEnumerator steps) => StartRoutine(steps);
    }
}
