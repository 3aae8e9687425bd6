using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The words of every message, and questions whose answer is asked for frame by frame.</summary>
public sealed class PopupManager : Component
{
    const int None = -1, Yes = 1, No = 2;
    const int SecondNames = 10000;

    TextTable? dicPopup;
    int loadedPopupLan = -1;
    int result = None;

    public static PopupManager? Instance => Living<PopupManager>.One;

    /// <summary>A question is open, or answered and not yet seen to be.</summary>
    public bool IsWaiting { get; private set; }

    public string GetPopupMessage(int msgNum)
    {
        if (dicPopup is null || loadedPopupLan != GlobalData.AppLanguage)
        {
            loadedPopupLan = GlobalData.AppLanguage;
            dicPopup = TextTable.Load("Data/Popup/");
        }
        return dicPopup[TextKey(msgNum)];
    }

    /// <summary>Messages from 10000 up share the texts of the lower ones.</summary>
    public static int TextKey(int message) => message % SecondNames + 1;

    public void ShowPopup(PopupType type, int msgNum)
    {
        Popups.ShowGeneralPopup(type, msgNum);
        (IsWaiting, result) = (true, None);
    }

    public void ShowPopup(PopupType type, string msg)
    {
        Popups.ShowGeneralPopup(type, msg);
        (IsWaiting, result) = (true, None);
    }

    /// <summary>0 while the question is open; then the answer once, 1 yes or 2 no; then -1.</summary>
    public int CheckResult()
    {
        if (IsWaiting)
            return 0;
        var answer = result;
        result = None;
        return answer;
    }

    /// <summary>Nobody waits for the answer any more.</summary>
    public void DestroyPopup() => IsWaiting = false;

    public void TakeAnswer(bool yes)
    {
        if (IsWaiting)
            result = yes ? Yes : No;
    }

    public override void Update()
    {
        if (IsWaiting && result != None)
            IsWaiting = false;
    }
}
