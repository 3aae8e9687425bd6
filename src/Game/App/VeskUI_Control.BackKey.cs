using Ostrelle.Engine;

namespace Ostrelle.Game;

// The keys. What lies on top is asked first; who has nothing over the scene goes a step back in the scene itself.
public sealed partial class VeskUI_Control
{
    public void CheckAndroidBackKey()
    {
        var isBusy = !GetGameMain.LoadingEnd || blockPanel.ActiveSelf;
        EnterKey.Check(isBusy);
        if (isBusy || !Input.WasReleased(Key.Escape) || IsInBattle && IsRewardFlying())
            return;
        if (!popup_control.IsAnythingToRead && Takes<TutorialMgr>() || BackKey.Press())
            return;
        if (IsInLobby)
            popup_control.ShowExitPopup();
        else if (RunOverlay.Current?.CheckBackKey() != true)
            CheckBackKeyRound();
    }

    static bool Takes<T>() where T : Component, IBackKey => Living<T>.One is { } screen && screen.CheckBackKey();

    bool CheckBackKeyPrepare()
    {
        if (!IsRootShown(RootPrepare))
            return false;
        ShowOFF_Prepare();
        m_bBlockCheck = false;
        return true;
    }
}
