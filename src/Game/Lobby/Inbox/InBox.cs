/*
 * Runs the two pages of the mailbox. ShowPage makes one page visible and asks the server for its
 * list; the answer comes back through FriendEvent, which calls ShowMail or ShowGifts. These keep
 * the list and renew the rows, and FillMail and FillGift then read the kept list by index. Until
 * an answer arrives, a page shows what it had before.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The mailbox: rewards from the server on one page, gifts from friends on the other.</summary>
public sealed partial class InBox : Component
{
    /// <summary>
    /// Limits the rows only: with 20 gifts the list has 15 rows, while Inbox_Count still says 20.
    /// </summary>
    const int GiftsShown = 15;

    List<Result_4010.Result_4010_Data> mails = [];
    List<Result_3005.Result_3005_Data> gifts = [];

    public UIDraggablePanel2 MailList { get; set; } = null!;
    public UIDraggablePanel2 GiftList { get; set; } = null!;
    public SceneObject MailPage { get; set; } = null!;
    public SceneObject GiftPage { get; set; } = null!;

    /// <summary>On the option that leads to the gifts.</summary>
    public SceneObject GiftDot { get; set; } = null!;
    public SceneObject NoMail { get; set; } = null!;
    public SceneObject NoGifts { get; set; } = null!;
    public Label Inbox_Count { get; set; } = null!;
    public ProgressBar Inbox_gauge_bar { get; set; } = null!;
    public Label Today { get; set; } = null!;
    public Button ReceiveAll { get; set; } = null!;

    /// <summary>0 mail, 1 gifts. The page is filled when the server has answered.</summary>
    public void ShowPage(int page)
    {
        MailPage.SetActive(page == 0);
        GiftPage.SetActive(page == 1);
        if (page == 0)
            Server.GetMailList();
        else
            Server.Friend_MyGift_List();
    }

    /// <summary>
    /// Asks the server again for the page that is open, so the other page stays as it is until its
    /// tab is chosen.
    /// </summary>
    public void Reload() => ShowPage(GiftPage.ActiveSelf ? 1 : 0);

    public void ShowMail(List<Result_4010.Result_4010_Data> list)
    {
        // Stored before Renew, because the rows are filled from this field and not from the
        // parameter.
        mails = list;
        NoMail.SetActive(mails.Count == 0);
        MailList.Renew(mails.Count, FillMail);
    }

    /// <summary>Of many gifts the oldest come first; the others follow as these are taken.</summary>
    public void ShowGifts(List<Result_3005.Result_3005_Data> list, int taken)
    {
        gifts = list;
        NoGifts.SetActive(gifts.Count == 0);
        ReceiveAll.Object.SetActive(gifts.Count > 0);
        Inbox_Count.Text = Texts.GetInBox(3).Replace("#", gifts.Count.ToString());
        // The cast keeps the fraction in the division, so the bar can stand between empty and
        // full.
        Inbox_gauge_bar.Value = (float)taken / PeopleRules.GiftsADay;
        Today.Text = $"{taken} / {PeopleRules.GiftsADay}";
        GiftList.Renew(Math.Min(gifts.Count, GiftsShown), FillGift);
    }

    public void OnClick_Inbox_Panel(SceneObject button)
    {
        switch (button.Name)
        {
            case "181_xBtn":
                // Closing goes through the manager, which destroys the window and also clears its
                // own reference to it.
                Hub.firend_Manager.CheckBackKeyInBox();
                break;
            case "181_ReceiveAll":
                Server.Friend_GetGiftAll();
                break;
        }
    }

    /// <summary>
    /// The index is a place in the kept list, so the count given to Renew must not exceed that
    /// list's length. The same holds for gifts, where Math.Min sees to it.
    /// </summary>
    void FillMail(UIListItem item, int index) => item.Target.Get<MailItem>()!.Show(mails[index]);
    void FillGift(UIListItem item, int index) => item.Target.Get<GiftItem>()!.Show(gifts[index]);
}
