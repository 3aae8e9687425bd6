using System.Diagnostics;

namespace Ostrelle.Driver;

/// <summary>A failed step: the reason, in a sentence.</summary>
sealed class StepFailed(string reason) : Exception(reason);

/// <summary>Runs steps one after the other; the first that fails ends the run and tells what was on the screen.</summary>
static class Script
{
    public static int Run(string text, Stage stage)
    {
        foreach (var line in Split(text))
        {
            var clock = Stopwatch.StartNew();
            var before = stage.Seconds;
            try
            {
                Steps.Do(stage, line);
                Console.WriteLine($"ok    {line}  ({stage.Seconds - before:0.0} s of game, {clock.Elapsed.TotalSeconds:0.0} s)");
            }
            catch (StepFailed failure)
            {
                Console.WriteLine($"FAILED {line}: {failure.Message}");
                Console.WriteLine("Shown:");
                Console.WriteLine(ShownTree.Describe(null));
                return 1;
            }
        }
        return 0;
    }

    static IEnumerable<string> Split(string text) => text
        .Split('\n')
        .Where(line => !line.TrimStart().StartsWith('#'))
        .SelectMany(line => line.Split(';'))
        .Select(step => step.Trim())
        .Where(step => step.Length > 0);
}
