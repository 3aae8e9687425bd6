/*
 * Fetches the two halves of the inbox, friends' gifts (3005) and reward mail (4010), and claims
 * what lies in them. The last lists are kept in result_Json_3005 and result_Json_4010, and
 * Hub.firend_Manager is told to show the inbox after they are set. A claimed or refused gift leads
 * to a new gift list; a mail claim ends in a new list, the kept one, or the gotcha screen. Claims
 * lock the network, so a second press during one is dropped.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The inbox: gifts of friends, and mail with rewards.
public sealed partial class VeskFacebook_Json
{
    /// <summary>
    /// The reward type of a mail is itself the item id when it lies from 100 to 399, both included.
    /// </summary>
    const int FirstGear = 100, LastGear = 399;

    /// <summary>The day's present, prizes of events and packages: what these bring lies in the mailbox.</summary>
    static readonly HashSet<int> BringsMail = [3019, 3022, 3025, 3028, 4012, 8004];

    public Result_3005? result_Json_3005 { get; private set; }
    public Result_4010? result_Json_4010 { get; private set; }

    public void Friend_MyGift_List() => SetJsonData(3005, new Json_3005 { userid = facebook_Long_Id, today = nowDateToInt() }, false);

    public void Friend_GetGift(long m_pIndex) => Send(new(3006, new Json_3006 { userid = facebook_Long_Id, pIndex = m_pIndex, today = nowDateToInt() })
    {
        // OnNoReply also runs at once when Send drops the request because of another lock, so the
        // inbox is shown again in that case too.
        Locks = true, Apply = ApplyGiftTaken, OnNoReply = static () => Hub.firend_Manager.SetInbox(),
    });

    public void Friend_GetGiftAll() => SetJsonData(3014, new Json_3014 { today = nowDateToInt() }, true);

    public void GetMailList() => SetJsonData(4010, false);

    /// <summary>
    /// Type and amount come from the caller and are held for the reply, which isn't asked for them.
    /// Packet 4025 is in ChangeGear, so a claim without an answer marks the gear as uncertain.
    /// </summary>
    public void GetInboxMail(long index, int mRewardType, int mRewardItemAmount) => Send(new(4025, new Json_4011 { mailIndex = index })
    {
        Locks = true,
        Apply = reply => ApplyMailReward(reply, mRewardType, mRewardItemAmount),
        OnNoReply = ShowMailAgain,
    });

    void ApplyGifts(Reply reply)
    {
        // Codes 0 and above 1 are failures. A negative code passes: getCount is stored, but no
        // rows are read.
        if (reply.Code is 0 or > 1)
        {
            Popups.ShowFailed();
            return;
        }
        result_Json_3005 = new() { ret = reply.Code, getCount = reply.Data.Int("getCount") };
        if (reply.IsOk)
            result_Json_3005.GetData = [.. reply.Data.Rows().Select(row => row.Read<Result_3005.Result_3005_Data>())];
        Hub.firend_Manager.SetInbox();
    }

    void ApplyGiftTaken(Reply reply)
    {
        if (!reply.IsOk)
        {
            GiftRefused(reply);
            return;
        }
        TakeGiftTotals(reply);
        Popups.ShowGeneralPopup_Inbox(reply.Data.Int("getItem"));
        Friend_MyGift_List();
    }

    void ApplyAllGiftsTaken(Reply reply)
    {
        if (!reply.IsOk)
        {
            GiftRefused(reply);
            return;
        }
        TakeGiftTotals(reply);
        (int Id, int Count)[] gifts =
            [(PrizeIds.Energy, reply.Data.Int("getEnergy")), (PrizeIds.Bucks, reply.Data.Int("getBucks")), (PrizeIds.GotchaPoints, reply.Data.Int("getRing"))];
        // Leaves out what brought nothing: 3 energy, 0 bucks and 2 points show two entries.
        Popups.ShowClaimed([.. gifts.Where(static gift => gift.Count > 0)]);
        Friend_MyGift_List();
    }

    static void TakeGiftTotals(Reply reply)
    {
        // The reply holds new totals, which replace the old values instead of being added.
        Player.energy = reply.Data.Int("energy");
        Player.bucks = reply.Data.Int("bucks");
        Player.GotchaPoint = reply.Data.Int("ring");
    }

    /// <summary>The list comes anew, and with it the buttons that were pressed.</summary>
    void GiftRefused(Reply reply)
    {
        // Other refusals show no message, but the list is still asked for.
        if (reply.Code is 0 or Json_3006.NoMoreToday)
            Popup(reply.Code == 0 ? MessageBook.Failed : 80);
        Friend_MyGift_List();
    }

    void ApplyMail(Reply reply)
    {
        if (reply.HasData)
            result_Json_4010 = reply.Read<Result_4010>();
        // A reply without data shows 0 mails, while result_Json_4010 keeps the earlier list.
        Hub.firend_Manager.SetInbox_Mail_List(reply.HasData ? result_Json_4010!.mailList.Count : 0);
    }

    void ApplyMailReward(Reply reply, int type, int amount)
    {
        if (reply.IsOk)
        {
            if (PrizeIds.IsTicket(type))
            {
                GotchaUI.GotchaByMail(type, reply.Read<Result_5015>().data);
                // Leaves before the refresh at the end: the prizes are handed to GotchaUI, and no
                // mail list is asked for here.
                return;
            }
            if (type is >= FirstGear and <= LastGear)
                GetItemUI.GetItem(type, reply.Data.Long("rIndex"), amount);
            else
                Popups.ShowGeneralPopup_Mail(type, amount);
        }
        else
            Popup(reply.Code switch { Json_4011.TakenAlready => 86, Json_4011.Expired => 87, _ => MessageBook.Failed });
        // A refusal with a code of 1 or more also fetches the list, since the mail may be gone; at
        // 0 or below the kept list is shown again.
        if (reply.Code >= 1)
            GetMailList();
        else
            ShowMailAgain();
    }

    /// <summary>With the list come the buttons that were pressed.</summary>
    void ShowMailAgain() => Hub.firend_Manager.SetInbox_Mail_List(result_Json_4010?.mailList.Count ?? 0);
}
