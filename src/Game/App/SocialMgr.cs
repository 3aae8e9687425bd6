using System.Collections;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The games service: sign-in, achievements, scores.</summary>
public sealed class SocialMgr : SceneSingleton<SocialMgr>
{
    const int SignedOut = -2;

    /// <summary>The service's own names for them.</summary>
    public const string FirstCastAchievement = "first_cast", CastsAchievement = "casts", ExperienceBoard = "experience";

    /// <summary>The sign-in has ended, whatever came of it.</summary>
    public bool bFinishSignIn;

    /// <summary>The player's own picture, by number.</summary>
    public string myProfilURL = "0";

    static IGamesService Service => Platform.Games;

    /// <summary>On the way to the lobby nobody is asked anything.</summary>
    public void SignInGameCenter()
    {
        bFinishSignIn = Service.IsSignedIn;
        if (!bFinishSignIn)
            Service.SignIn(mayAsk: false, _ => bFinishSignIn = true);
    }

    public void ConnectGameCenter(Action<bool> onConnected)
    {
        if (Service.IsSignedIn)
            onConnected(true);
        else
            Service.SignIn(mayAsk: true, onConnected);
    }

    public bool IsGameCenterConnect() => Service.IsSignedIn;
    public string GetGameCenterID() => Service.IsSignedIn ? Service.PlayerId : "";
    public string PlayerName => Service.PlayerName;
    public void Signout() => Service.SignOut();
    public void ShowAchivement() => Service.ShowAchievements();
    public void ShowLeaderboard() => Service.ShowLeaderboards();

    /// <summary>The first cast is an achievement, and so are many.</summary>
    public void IncrementAchievement(int index)
    {
        if (index != 0 || !IsGameCenterConnect())
            return;
        Service.ReportAchievement(FirstCastAchievement, 100);
        Service.IncrementAchievement(CastsAchievement);
    }

    public void PostScore(int index, float score)
    {
        if (IsGameCenterConnect())
            Service.ReportScore(ExperienceBoard, (long)score);
    }

    /// <summary>Back to the title. The progress stays with the account.</summary>
    public void SignOutGame()
    {
        Signout();
        StartRoutine(GoToTitleAfterSignout());
    }

    static IEnumerator GoToTitleAfterSignout()
    {
        yield return Wait.EndOfFrame;
        Platform.EncryptedPreferences.SetInt("LoginType", SignedOut);
        Platform.EncryptedPreferences.Save();
        Scenes.LoadAlone("Title_New");
    }

    public static void QuitApp() => GameLoop.Quit();
}
