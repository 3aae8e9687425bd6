using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The title's own small windows; the popup controller comes later.</summary>
public sealed partial class Title
{
    const int NetworkFailure = 2;

    Action? afterNews;

    /// <summary>What the player has to know about this start before it goes on, as the key of a text, and the folder that it is about.</summary>
    public static (string Key, string Folder)? News { get; set; }

    public SceneObject PopupPanel { get; set; } = null!;
    public Label PopupMsg { get; set; } = null!;
    public SceneObject SeverDownPopup { get; set; } = null!;
    public Label labSeverDownTxt { get; set; } = null!;

    void ShowPopup(int kind)
    {
        PopupMsg.Text = kind == NetworkFailure && ServerLink.Trouble is { } reason ? $"{GetStringByKey("2")}\n\n{reason}" : GetStringByKey($"{kind}");
        PopupPanel.SetActive(true);
    }

    void TellNews(Action next)
    {
        if (News is not var (key, folder))
        {
            next();
            return;
        }
        (News, afterNews) = (null, next);
        PopupMsg.Text = $"{GetStringByKey(key)}\n\n{folder}";
        PopupPanel.SetActive(true);
    }

    void ShowServerDown(string message)
    {
        labSeverDownTxt.Text = message;
        SeverDownPopup.SetActive(true);
    }

    /// <summary>News lead on; without a server there is no game, and OK leaves it.</summary>
    public void OnClickPopup(SceneObject go)
    {
        if (afterNews is not { } next)
        {
            SocialMgr.QuitApp();
            return;
        }
        afterNews = null;
        PopupPanel.SetActive(false);
        next();
    }

    public void OnClickClose(SceneObject go) => SocialMgr.QuitApp();
}
