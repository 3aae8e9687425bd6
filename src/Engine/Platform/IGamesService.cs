namespace Ostrelle.Engine;

/// <summary>An outside service that knows the player and keeps achievements and high scores.</summary>
public interface IGamesService
{
    bool IsSignedIn { get; }
    string PlayerId { get; }

    /// <summary>The answer, whether the player is signed in, comes on a later frame.</summary>
    void SignIn(Action<bool> answer);

    void SignOut();
    void ReportAchievement(string id, double percent);
    void ReportScore(string board, long score);
    void ShowAchievements();
    void ShowLeaderboards();
}

/// <summary>A personal computer has no such service: nobody ever signs in.</summary>
public sealed class NoGamesService : IGamesService
{
    public bool IsSignedIn => false;
    public string PlayerId => "";

    public void SignIn(Action<bool> answer) => Platform.Later(() => answer(false));

    public void SignOut()
    {
    }

    public void ReportAchievement(string id, double percent)
    {
    }

    public void ReportScore(string board, long score)
    {
    }

    public void ShowAchievements()
    {
    }

    public void ShowLeaderboards()
    {
    }
}
