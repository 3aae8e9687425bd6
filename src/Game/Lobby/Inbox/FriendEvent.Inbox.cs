/*
 * Opens and closes the mailbox and keeps two counts, of mail and of friends' gifts, that light the
 * dots. Opening asks the server for the mail only; SetInbox and SetInbox_Mail_List take the
 * answers, and each updates its count, then the dots, then the window if it is still open. The
 * counts outlive the window, so the lobby's dot keeps working while the mailbox is closed.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

// The mailbox: what waits there, and the dot that says so.
public sealed partial class FriendEvent
{
    InBox? inbox;
    int m_iMailCount, m_iFMessageCount;

    public SceneObject go_dot_mail = null!;

    public void ShowInBox_Panel(bool show)
    {
        CheckBackKeyInBox();
        if (!show)
            return;
        inbox = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/UI/", "Inbox_Panel", Hub.UI_Root_prefab_Popup).Get<InBox>()!;
        SetDotInfo();
        Server.GetMailList();
    }

    public bool CheckBackKeyInBox()
    {
        // False tells the caller that no mailbox was open and nothing has been closed.
        if (inbox.Alive() is null)
            return false;
        Objects.DestroyNow(inbox!.Object);
        inbox = null;
        return true;
    }

    /// <summary>The server has sent the gifts.</summary>
    public void SetInbox()
    {
        var reply = Server.result_Json_3005;
        // A missing or refused reply counts as no gifts, so the dot goes out.
        m_iFMessageCount = reply is { ret: 1 } ? reply.GetData.Count : 0;
        SetDotInfo();
        inbox.Alive()?.ShowGifts(reply is { ret: 1 } ? [.. reply.GetData.OrderBy(gift => gift.pIndex)] : [], reply?.getCount ?? 0);
    }

    /// <summary>The server has sent the mail.</summary>
    public void SetInbox_Mail_List(int count)
    {
        m_iMailCount = count;
        SetDotInfo();
        inbox.Alive()?.ShowMail(count > 0 ? Server.result_Json_4010!.mailList : []);
    }

    /// <summary>
    /// Compares before it stores, because only the old counts can show a change. A count that falls
    /// reloads the open page too; a change in invites alone doesn't.
    /// </summary>
    public void SetMessageCount(int mail, int invites, int messages)
    {
        // something has come while the mailbox is open
        if ((mail, messages) != (m_iMailCount, m_iFMessageCount))
            inbox.Alive()?.Reload();
        (m_iMailCount, m_iFMessageCount) = (mail, messages);
        SetInviteCount(invites);
        SetDotInfo();
    }

    void SetDotInfo()
    {
        go_dot_mail.SetActive(m_iMailCount + m_iFMessageCount > 0);
        inbox.Alive()?.GiftDot.SetActive(m_iFMessageCount > 0);
    }
}
