/*
 * Shows a guest the popup that offers an account, and acts on the outcome. Both buttons lead to
 * OnClickBtn, which tells them apart by name: one destroys the window, the other hands over to
 * AccountLink, which signs the player in and asks the server. The code it answers with comes back
 * to OnChangeComplete.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Offers a guest to keep the progress with an account.</summary>
public sealed class AccountMgr : Component
{
    [Template("Assets/AB_Prefab/Popup2/Popup_Account")]
    static SceneObject Build()
    {
        var window = Ui.Window("Popup_Account", 520, 470, Texts.GetLogin(4));
        var popup = window.Add<AccountMgr>();
        window.CloseButton("2_BTN_Close", popup.OnClickBtn);
        window.Sprite("Glow", "glow/sun", (0, 94), 230, 180);
        window.Icon("Shield", "icon/shield", (0, 94), 112);
        window.Label("labInfoUp", Texts.GetLogin(23), (0, 0), TextStyles.Head with { Size = 26 }, 440);
        window.Label("labInfoDown", Texts.GetLogin(20), (0, -62), TextStyles.Body, 430, 66);
        window.Button("GoogleLoginBtn", Texts.GetAccount(0), (0, -158), ButtonSkins.Green, 260, 74, "icon/friends").Pressed = popup.OnClickBtn;
        return window;
    }

    public void OnClickBtn(SceneObject go)
    {
        if (go.Name == "2_BTN_Close")
            ClosePopup();
        else
            AccountLink.SendChangeToGameCenter(this, OnChangeComplete);
    }

    public void ClosePopup() => Objects.Destroy(Object);

    void OnChangeComplete(int code)
    {
        switch (code)
        {
            case AccountLink.Linked:
                ChangeAccountDone();
                Popups.ShowGeneralPopup(PopupType.OK, MessageBook.AccountLinked);
                break;
            // AccountLink has already noted that the question is open, so a game left here can be
            // put back to guest by ForgetQuestion.
            case AccountLink.HasProgress:
                Popups.ShowPopupWithReturn(PopupType.YesNo, MessageBook.SwitchQuestion, OnPopupYes);
                break;
            // By now AccountLink has signed out and stored the guest login again, so only the
            // message is left to show.
            default:
                Popups.ShowFailed();
                break;
        }
    }

    void ChangeAccountDone()
    {
        // The strip may not be on screen, hence the null check.
        Living<AccountStrip>.One?.ShowPlayer();
        ClosePopup();
    }

    static void OnPopupYes(bool yes)
    {
        if (yes)
            AccountLink.Switch();
        else
            AccountLink.ChangeAccountFail();
    }
}
