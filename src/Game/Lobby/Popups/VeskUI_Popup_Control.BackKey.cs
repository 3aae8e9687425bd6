namespace Ostrelle.Game;

// The back key on popups.
public sealed partial class VeskUI_Popup_Control
{
    /// <summary>True when a popup was open. One that waits for its effect to end keeps the key and stays.</summary>
    public bool SetPopupKeyEvent() => BackKey.IsWindowOnTop() && BackKey.Press();

    /// <summary>The key says OK where that is all one can say, and no to every question.</summary>
    public void AnswerBackKey()
    {
        var popup = Popup_General_Panel;
        var button = popup.OK.Object.ActiveSelf ? popup.OK : popup.No;
        if (button.TakesInput)
            SetPopup_KeyPressEvent(button.Object.Name);
    }
}
