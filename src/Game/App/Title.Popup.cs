using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The title's own small windows; the popup controller comes later.</summary>
public sealed partial class Title
{
    const int NetworkFailure = 2;

    public SceneObject PopupPanel { get; set; } = null!;
    public Label PopupMsg { get; set; } = null!;
    public SceneObject SeverDownPopup { get; set; } = null!;
    public Label labSeverDownTxt { get; set; } = null!;

    void ShowPopup(int kind)
    {
        PopupMsg.Text = GetStringByKey($"{kind}");
        PopupPanel.SetActive(true);
    }

    void ShowServerDown(string message)
    {
        labSeverDownTxt.Text = message;
        SeverDownPopup.SetActive(true);
    }

    /// <summary>Without a server there is no game: OK leaves it.</summary>
    public void OnClickPopup(SceneObject go) => SocialMgr.QuitApp();
    public void OnClickClose(SceneObject go) => SocialMgr.QuitApp();
}
