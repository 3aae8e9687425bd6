using Ostrelle.Engine;
using Ostrelle.Game;

namespace Ostrelle.Tests;

/// <summary>Takes the player from the lobby's settings to an account, as their presses would.</summary>
static class AccountForm
{
    public static void Send(FaultyWeb web, string button)
    {
        VeskUI_Control.instance.popup_control.ShowSetting();
        Send(web, "LoginBtn", button);
    }

    /// <summary>In the window that offers it to a guest. Who has progress of both kinds is asked there.</summary>
    public static void SendFromOffer(FaultyWeb web, string button)
    {
        VeskUI_Control.instance.popup_control.ShowAccountMgrPopup();
        Send(web, "GoogleLoginBtn", button);
    }

    static void Send(FaultyWeb web, string way, string button)
    {
        Press(web, way);
        var fields = Living<SignInWindow>.One!.Object.AllInChildren<TextInput>().ToArray();
        (fields[0].Text, fields[1].Text) = ("Mara", "herring");
        Press(web, button);
    }

    static void Press(FaultyWeb web, string name)
    {
        var button = UiTree.Shown.Last(widget => widget.Object.Name == name);
        button.Pressed!(button.Object);
        for (var tick = 0; tick < 8; tick++)
            web.Step();
    }
}
