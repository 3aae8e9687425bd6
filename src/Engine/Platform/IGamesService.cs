namespace Ostrelle.Engine;

/// <summary>A service beside the game that knows the player and keeps achievements and high scores.</summary>
public interface IGamesService
{
    bool IsSignedIn { get; }

    /// <summary>Names and proves the player to the game's server; empty while nobody is signed in.</summary>
    string PlayerId { get; }
    string PlayerName { get; }

    /// <summary>
    /// The answer, whether the player is signed in, comes on a later frame. Who may not be asked is signed in only if they still are from
    /// an earlier time. The service itself says why it refuses somebody.
    /// </summary>
    void SignIn(bool mayAsk, Action<bool> answer);

    void SignOut();
    void ReportAchievement(string id, double percent);

    /// <summary>One more step towards an achievement that takes many.</summary>
    void IncrementAchievement(string id);
    void ReportScore(string board, long score);
    void ShowAchievements();
    void ShowLeaderboards();
}

/// <summary>Until the game brings one: nobody ever signs in.</summary>
public sealed class NoGamesService : IGamesService
{
    public bool IsSignedIn => false;
    public string PlayerId => "";
    public string PlayerName => "";

    public void SignIn(bool mayAsk, Action<bool> answer) => Platform.Later(() => answer(false));

    public void SignOut()
    {
    }

    public void ReportAchievement(string id, double percent)
    {
    }

    public void IncrementAchievement(string id)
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
