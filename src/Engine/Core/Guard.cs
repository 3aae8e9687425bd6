namespace Ostrelle.Engine;

/// <summary>
/// All calls into a game's own code go through here. What fails is written down with its stack and costs its owner alone;
/// everything else goes on.
/// </summary>
static class Guard
{
    static readonly HashSet<string> Told = [];

    /// <summary>False when the call has failed.</summary>
    public static bool Run<T>(T owner, Action<T> call) => Run(owner, call, static (owner, call) => call(owner));

    /// <summary>The same without an allocation for calls that need something with them.</summary>
    public static bool Run<T, TWith>(T owner, TWith with, Action<T, TWith> call) where TWith : allows ref struct
    {
        try
        {
            call(owner, with);
            return true;
        }
        catch (Exception exception)
        {
            Tell($"{owner}", exception);
            return false;
        }
    }

    internal static void Forget() => Told.Clear();

    /// <summary>Once is enough for what fails in every frame.</summary>
    static void Tell(string owner, Exception exception)
    {
        if (Told.Add($"{owner}: {exception.GetType()}{exception.StackTrace}"))
            Log.Error(exception, $"{owner} failed");
    }
}
