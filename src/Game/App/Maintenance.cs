/*
 * Fills the window and answers its buttons and the back key. After the window is made, either Init
 * shows a server notice or OpenUpdateNotice shows an update; both first pick the group through
 * ShowLayout. CheckBackKey later reads that choice, along with m_bIsForceUpdate, to decide between
 * closing the window and quitting.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The notice that the server rests, or that a newer game is out.</summary>
public sealed partial class Maintenance : Component, IBackKey
{
    /// <summary>
    /// Compared with the ret of the answer: 80 brings the link button, 81 leaves both dates empty,
    /// 90 puts a text and a colon before the message.
    /// </summary>
    const int WithLink = 80, WithoutDates = 81, WithReason = 90;

    public Label mTitle = null!, startDate = null!, endDate = null!, mContent = null!, labUpdate = null!;
    public Label goCafeBtnLabel = null!, goAskBtnLabel = null!;
    public SceneObject goNoneUpdate = null!, goUpdate = null!, OKBtn = null!;
    string mURL = "";
    bool m_bIsForceUpdate;

    public void Init(Result_90 ret)
    {
        ShowLayout(isUpdate: false);
        var notice = ret.data;
        (mTitle.Text, mURL) = (notice.server_msg, notice.URL);
        mContent.Text = ret.ret == WithReason ? $"{Texts.GetLogin(17)}:{notice.server_long_msg}" : notice.server_long_msg;
        // The link wins: with 80 the support button stays away even if there is a support page.
        // With other codes it appears when CustomerPage isn't empty.
        var (hasLink, hasSupport) = (ret.ret == WithLink, ret.ret != WithLink && GlobalData.CustomerPage.Length > 0);
        ButtonOf(goCafeBtnLabel).SetActive(hasLink);
        ButtonOf(goAskBtnLabel).SetActive(hasSupport);
        // With a second button at -122, OK stands at 122; alone, it moves to the middle.
        OKBtn.LocalPosition = new(hasLink || hasSupport ? ButtonX : 0, OKBtn.LocalPosition.Y, 0);
        goCafeBtnLabel.Text = Texts.GetPopup_Setting(16);
        goAskBtnLabel.Text = Texts.GetHelp();
        startDate.Text = ret.ret == WithoutDates ? "" : Hub.m_SourceTextData.Pair(Texts.GetLogin(14), DeviceTimeZone.GetDate(notice.start_time));
        endDate.Text = ret.ret == WithoutDates ? "" : Hub.m_SourceTextData.Pair(Texts.GetLogin(15), DeviceTimeZone.GetDate(notice.end_time));
    }

    public void OpenUpdateNotice(bool isForceUpdate)
    {
        ShowLayout(isUpdate: true);
        // Kept for CheckBackKey, which runs long after this call.
        m_bIsForceUpdate = isForceUpdate;
        var version = GlobalData.VersionIntToString(GlobalData.Instance().ServerVersion);
        // The forced text has a place for the version, which is filled with the server's; the
        // optional text is shown as it is.
        labUpdate.Text = isForceUpdate ? PopupManager.Instance!.GetPopupMessage(24).Replace("#.#.#", version) : PopupManager.Instance!.GetPopupMessage(25);
    }

    public void OnBtn(SceneObject go)
    {
        switch (go.Name)
        {
            case "GoCafeBtn":
                Support.ShowNoticeLinkPage(mURL);
                break;
            case "GoAsk":
                Setting_Phone_Panel.SendAsk();
                break;
            case "GoUpdate":
                GlobalData.GoUpdate();
                break;
            case "XBtn_update":
                CheckBackKey();
                break;
            // OK ends here, and so does any name without a case. A new button needs its own case,
            // or it quits the game.
            default:
                SocialMgr.QuitApp();
                break;
        }
    }

    /// <summary>An optional update can wait; everything else ends the game.</summary>
    public bool CheckBackKey()
    {
        // In the notice layout goUpdate is inactive, so the back key quits there, whatever
        // m_bIsForceUpdate holds. The cross of a forced update quits as well.
        if (goUpdate.ActiveSelf && !m_bIsForceUpdate)
        {
            Server.CancelUpdate();
            Objects.Destroy(Object);
        }
        else
            SocialMgr.QuitApp();
        return true;
    }

    /// <summary>
    /// Looks upwards from the label, so the label must stay somewhere under its button.
    /// </summary>
    static SceneObject ButtonOf(Label label) => label.Object.GetInParents<Button>()!.Object;

    void ShowLayout(bool isUpdate)
    {
        Hub.blockPanel.SetActive(false);
        goUpdate.SetActive(isUpdate);
        goNoneUpdate.SetActive(!isUpdate);
    }
}
