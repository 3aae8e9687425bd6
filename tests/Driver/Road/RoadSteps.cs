using Ostrelle.Engine;

namespace Ostrelle.Driver;

/// <summary>Plays the quest road from wherever the game stands, and tells how it went. A game that stands still or complains fails the step.</summary>
static class RoadSteps
{
    public static void Run(Stage stage, Words words)
    {
        var goal = (int)words.Number("a number of stages");
        var habits = words.HasMore ? Habits.Named(words.Next("a player")) : Habits.Sensible;
        var report = new RoadReport();
        var complaints = new List<string>();
        Log.Written += Listen;
        try
        {
            new RoadPlayer(stage, habits, report).Play(goal);
        }
        catch (StepFailed failure)
        {
            throw new StepFailed(string.Join('\n', [failure.Message, .. complaints.Distinct()]));
        }
        finally
        {
            Log.Written -= Listen;
            report.Write();
        }
        if (complaints.Count > 0)
            throw new StepFailed(string.Join('\n', complaints.Distinct()));

        // With --verbose the server also tells what it refused.
        void Listen(string line)
        {
            if (line.StartsWith("error", StringComparison.Ordinal) || line.StartsWith("warning", StringComparison.Ordinal) || line.StartsWith("debug: refused", StringComparison.Ordinal))
                complaints.Add(line);
        }
    }
}
