using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Reminders behind the player's switch, links, and the way back to the title.</summary>
public static class Support
{
    /// <summary>Wakes the services that live as long as the program.</summary>
    public static void InitSupport()
    {
        _ = SocialMgr.Instance;
        _ = NotificationMgr.Instance;
    }

    public static string GetContryCode() => GlobalData.LangCode[GlobalData.AppLanguage];
    public static string GetIDFA() => Platform.Device.Id;

    /// <summary>Only phones have a name in the request header.</summary>
    public static string getHeaderDeviceName() => "";

    /// <summary>Only outside the title, and only when the player wants to be reminded.</summary>
    public static void setAlarm(int id, int time, string msg)
    {
        if (GameMain.Instance is not { CurrentScene: GameMain.SceneNum.Title } && Platform.Preferences.GetInt("ARSTATE", 1) != 0)
            NotificationMgr.Instance?.SetAlram(id, time, msg);
    }

    /// <summary>-1 cancels all.</summary>
    public static void cancelAlarm(int id)
    {
        if (id == -1)
            NotificationMgr.Instance?.CancelAllAlram();
        else
            NotificationMgr.Instance?.CancelAlram(id);
    }

    public static void ShowNoticeLinkPage(string linkUrl) => Platform.Links.Open(linkUrl);

    public static void SharePhoto(string path) => Platform.Links.ShowPicture(path);

    /// <summary>To the title, to sign in anew.</summary>
    public static void LoginFacebookInGame()
    {
        Platform.EncryptedPreferences.SetInt("AgreeTerm", 0);
        Platform.EncryptedPreferences.SetInt("EXIST_GUEST_LOGIN", 0);
        Platform.EncryptedPreferences.Save();
        Scenes.LoadAlone("Title_New");
    }
}
