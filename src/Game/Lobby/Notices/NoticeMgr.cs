using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// Shows the server's notices one after the other when the player comes to the lobby. One that leads to another screen
/// interrupts the run; it goes on when that screen is closed.
/// </summary>
public sealed class NoticeMgr : Component, IBackKey
{
    const int Close = 0, OpenLink = 1, Bucks = 2, Gear = 3, Membership = 4, FirstTab = 5, LastTab = 8, Draw = 9, Update10 = 10;
    const float OpeningTime = 0.5f;

    readonly List<NoticeData> NoticeList = [];
    NoticeItem? item;
    int m_iCurrentIndex = -1;
    bool bIsLoadingNotice, m_bIsRestartNotice;
    double interruptedAt = double.MaxValue;

    public static NoticeMgr? Instance => Living<NoticeMgr>.One;

    /// <summary>All notices of this visit have been looked at.</summary>
    public bool bEndNotice { get; private set; }

    NoticeData Current => NoticeList[m_iCurrentIndex];

    public void clearList() => NoticeList.Clear();

    public void setNotice(List<Result_2040.NoticeData>? list)
    {
        NoticeList.Clear();
        foreach (var row in list ?? [])
            NoticeList.Add(new(row.nIndex, row.bodyURL, row.action, row.redirectURL, row.stTime, row.endTime));
        bEndNotice = false;
        m_iCurrentIndex = -1;
    }

    /// <summary>Begins the run, or takes it up again. While a notice is on the screen it does nothing.</summary>
    public void nextNotice()
    {
        if (bIsLoadingNotice || item.Alive() is not null)
            return;
        interruptedAt = double.MaxValue;
        var today = VeskFacebook_Json.nowDateToInt();
        do
            m_iCurrentIndex++;
        while (m_iCurrentIndex < NoticeList.Count && !m_bIsRestartNotice && Current.HiddenOn == today);
        if (m_iCurrentIndex < NoticeList.Count)
            StartRoutine(Show(Current));
        else
            (bEndNotice, m_bIsRestartNotice) = (true, false);
    }

    /// <summary>All of them again, whatever the player had enough of.</summary>
    public void ReStartNotice()
    {
        if (NoticeList.Count == 0)
        {
            Popups.ShowGeneralPopup(PopupType.OK, 10121);
            return;
        }
        // the one that is shown or on its way still needs its place in the list
        if (bIsLoadingNotice || item.Alive() is not null)
            return;
        // the week of the login may be over
        if (NoticeList.Exists(static notice => notice.endTime is > 0 and var end && end <= ServerClock.UtcNowMilliseconds))
            Server.SetJsonData(2040, false, _ => ShowAll());
        else
            ShowAll();
    }

    void ShowAll()
    {
        (bEndNotice, m_iCurrentIndex, m_bIsRestartNotice) = (false, -1, true);
        nextNotice();
    }

    public bool CheckBackKey()
    {
        if (item.Alive() is { } shown)
            OnClickClose(shown.Object);
        else if (!bIsLoadingNotice)
            return false;
        return true;
    }

    public void OnClickClose(SceneObject button)
    {
        End();
        nextNotice();
    }

    public void OnClickNoMorreToday(SceneObject button)
    {
        Current.HiddenOn = VeskFacebook_Json.nowDateToInt();
        OnClickClose(button);
    }

    public void OnClickNotice(SceneObject button)
    {
        if (Current.action == OpenLink)
        {
            Support.ShowNoticeLinkPage(Current.redirectURL);
            return;
        }
        End();
        interruptedAt = GameTime.RealNow;
        switch (Current.action)
        {
            case Bucks: Hub.ShowRechargeBucks(); break;
            case Gear: ShopInvenMgr.ShowMyInven(0); break;
            case Membership: Hub.ShowRecharge(15); break;
            case >= FirstTab and <= LastTab and var action: ShopInvenMgr.ShowMyInven(action - FirstTab); break;
            case Draw: GotchaUI.OpenGotchaUI(withOffer: false); break;
            case Update10:
                GlobalData.GoUpdate();
                nextNotice();
                break;
            default: nextNotice(); break;
        }
    }

    /// <summary>The run goes on when the screen that a notice led to is closed.</summary>
    public override void Update()
    {
        if (GameTime.RealNow > interruptedAt + OpeningTime && Hub.IsInLobby && Hub.MayOpenByItself)
            nextNotice();
    }

    /// <summary>A picture that doesn't come, or is none, is left out.</summary>
    IEnumerator Show(NoticeData notice)
    {
        bIsLoadingNotice = true;
        var request = Platform.Web.Get(notice.bodyURL);
        yield return Wait.For(request);
        // the player may have opened something meanwhile
        yield return Wait.Until(() => m_bIsRestartNotice || !Hub.IsInBattle && Hub.MayOpenByItself);
        bIsLoadingNotice = false;
        if (request.Error is null)
        {
            item = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/prefabs/", "notice_item", Hub.UI_Root_prefab_Popup).Get<NoticeItem>()!;
            var canGo = notice.action != Close && TutorialMgr.Instance?.isEndTutorial(LessonRules.FirstSteps) != false;
            if (item.Show(notice, request.Bytes, canGo, canHide: !m_bIsRestartNotice))
                yield break;
            End();
        }
        Log.Info($"notice {notice.nIndex} has no picture");
        nextNotice();
    }

    void End()
    {
        Objects.DestroyNow(item.Alive()?.Object);
        item = null;
    }
}
