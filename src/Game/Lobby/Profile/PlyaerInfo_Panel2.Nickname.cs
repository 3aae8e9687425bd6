using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The name: a player starts with a given one and may choose one's own once.
public sealed partial class PlyaerInfo_Panel2
{
    string[]? badwords;

    public SceneObject goChangeNickBtn { get; set; } = null!;
    public SceneObject goNickChangePanel { get; set; } = null!;
    public TextInput nickInput { get; set; } = null!;
    public Label nickErrorMsg { get; set; } = null!;
    public Label labOnlyOneMsg { get; set; } = null!;

    void OpenNickInputPopup()
    {
        if (badwords is not null)
        {
            ShowError(null);
            goNickChangePanel.SetActive(true);
            TextInput.FocusOn(nickInput);
            return;
        }
        Server.Ask(this, 2001, null, reply =>
        {
            badwords = [.. reply.Read<Result_2001>().data.WordList.Select(row => row.word)];
            OpenNickInputPopup();
        });
    }

    /// <summary>The enter key comes here too, and may be pressed again before the answer.</summary>
    void Register()
    {
        if (Server.IsAsked)
            return;
        if (NicknameRules.Fault(nickInput.Text, badwords ?? []) is { } fault)
        {
            ShowErrorForAWhile(fault);
            return;
        }
        GameMain.Instance!.NewNickName = nickInput.Text;
        Server.Ask(this, 2002, new Json_2002 { nickName = nickInput.Text }, TakeName, reply =>
        {
            if (reply is { Code: Json_2002.NameTaken })
                ShowErrorForAWhile("DuplicateNick");
            else if (reply is not null)
                Popups.ShowFailed();
        });
    }

    void TakeName(Reply reply)
    {
        GameMain.NICKNAME = playerName.Text = reply.Data.Text("nickName");
        GameMain.Instance!.IsTempNickName = false;
        goChangeNickBtn.SetActive(false);
        goNickChangePanel.SetActive(false);
    }

    void ShowErrorForAWhile(string text)
    {
        StopAllRoutines();
        ShowError(Hub.m_SourceTextData.GetGotchaTime(text));
        After(1.5f, () => ShowError(null));
    }

    /// <summary>An error takes the place of the hint that the name is chosen once.</summary>
    void ShowError(string? text)
    {
        nickErrorMsg.Text = text ?? "";
        nickErrorMsg.Object.SetActive(text is not null);
        labOnlyOneMsg.Object.SetActive(text is null);
    }
}
