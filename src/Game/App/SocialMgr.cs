using System.Collections;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The games service: sign-in, achievements, scores. A desktop has none, so everybody plays as a guest here.</summary>
public sealed class SocialMgr : SceneSingleton<SocialMgr>
{
    const int SignedOut = -2;

    /// <summary>The service's own names for them.</summary>
    public static string FirstCastAchievement { get; set; } = "";
    public static string ExperienceBoard { get; set; } = "";

    /// <summary>The sign-in has ended, whatever came of it.</summary>
    public bool bFinishSignIn;

    /// <summary>The player's own picture, by number.</summary>
    public string myProfilURL = "0";

    static IGamesService Service => Platform.Games;

    public void SignInGameCenter()
    {
        bFinishSignIn = Service.IsSignedIn;
        if (!bFinishSignIn)
            Service.SignIn(_ => bFinishSignIn = true);
    }

    public void ConnectGameCenter(Action<bool> onConnected)
    {
        if (Service.IsSignedIn)
            onConnected(true);
        else
            Service.SignIn(onConnected);
    }

    public bool IsGameCenterConnect() => Service.IsSignedIn;
    public string GetGameCenterID() => Service.IsSignedIn ? Service.PlayerId : "";
    public void ShowAchivement() => Service.ShowAchievements();
    public void ShowLeaderboard() => Service.ShowLeaderboards();

    /// <summary>The first cast is an achievement.</summary>
    public void IncrementAchievement(int index)
    {
        if (index == 0 && IsGameCenterConnect())
            Service.ReportAchievement(FirstCastAchievement, 100);
    }

    public void PostScore(int index, float score)
    {
        if (IsGameCenterConnect())
            Service.ReportScore(ExperienceBoard, (long)score);
    }

    /// <summary>Back to the title, which signs in anew.</summary>
    public void SignOutGame() => StartRoutine(GoToTitleAfterSignout());

    static IEnumerator GoToTitleAfterSignout()
    {
        yield return Wait.EndOfFrame;
        Platform.EncryptedPreferences.SetInt("LoginType", SignedOut);
        Platform.EncryptedPreferences.Save();
        Scenes.LoadAlone("Title_New");
    }

    public static void QuitApp() => GameLoop.Quit();
}
