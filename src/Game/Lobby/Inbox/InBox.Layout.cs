/*
 * Builds the mailbox window from code. Build makes the frame, the close button and the tabs, then
 * BuildMail and BuildGifts make one page each and store its pieces in the properties that the rest
 * of InBox fills. Both pages rest on the same helpers: Empty for the sign that nothing is there,
 * List for the scrolling part, and Receive for the button in a row.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class InBox
{
    const float Width = 580, Height = 820, RowWidth = 526, RowHeight = 104;

    [Template("Assets/AB_Prefab/UI/Inbox_Panel")]
    static SceneObject Build()
    {
        var window = Ui.Window("Inbox_Panel", Width, Height, Texts.GetInBox(0));
        var inbox = window.Add<InBox>();
        // OnClick_Inbox_Panel goes by the button's name, so a new name here must be changed there
        // too.
        window.CloseButton("181_xBtn", inbox.OnClick_Inbox_Panel);
        var tabs = window.Segments("Tabs", (0, 308), 420, Texts.GetInBox_Mail(), Texts.GetInBox_Gift());
        // The order of the two options is the numbering of ShowPage: 0 mail, 1 gifts. The dot
        // below goes on option 1 for that reason.
        tabs.Changed = inbox.ShowPage;
        inbox.GiftDot = tabs.Options[1].Object.RedDot("RedDot", (92, 14)).Object;
        inbox.BuildMail();
        inbox.BuildGifts();
        return window;
    }

    void BuildMail()
    {
        MailPage = Object.Group("06_Mail_page_grp");
        NoMail = Empty(MailPage, "mail", Texts.GetInBox_Youcurrently());
        MailPage.Label("Hint", Texts.GetInBox_Mailwillbe(), (0, -374), TextStyles.Caption, RowWidth);
        MailList = List(MailPage, -42, 634, MailRow());
    }

    void BuildGifts()
    {
        GiftPage = Object.Group("05_Inbox_page_grp");
        // The mail page is the one that shows at first, matching the mail list that
        // ShowInBox_Panel asks for on opening.
        GiftPage.SetActive(false);
        NoGifts = Empty(GiftPage, "gift", Texts.GetInBox(6));
        Inbox_Count = GiftPage.Label("Inbox_Count", "", (-RowWidth / 2 + 8, 258), TextStyles.Body, 220, align: TextAlign.Left);
        GiftPage.Label("TodayText", Texts.GetInBox(4), (56, 258), TextStyles.Soft with { Size = 16 }, 130, align: TextAlign.Right);
        Inbox_gauge_bar = GiftPage.Bar("250_gauge_frame", (162, 258), 190, 26, "rose");
        Today = GiftPage.Label("Today", "", (162, 259), TextStyles.CaptionOver with { Size = 16 });
        ReceiveAll = GiftPage.Button("181_ReceiveAll", Texts.GetStringByKey("ReceiveAll"), (0, -348), ButtonSkins.Coral, 300, 66, "icon/gift");
        // Shares its handler with the close button; the name 181_ReceiveAll tells them apart.
        ReceiveAll.Pressed = OnClick_Inbox_Panel;
        // Hidden until ShowGifts has at least one gift to take.
        ReceiveAll.Object.SetActive(false);
        GiftList = List(GiftPage, -36, 546, GiftRow());
    }

    static SceneObject Empty(SceneObject page, string icon, string text)
    {
        var empty = page.Group("Empty", (0, 20));
        // not before the server has said so
        empty.SetActive(false);
        empty.Icon("Icon", "icon/" + icon, (0, 60), 110).Alpha = 0.55f;
        empty.Label("Label", text, (0, -40), TextStyles.Soft with { Size = 20 }, 440, 80);
        return empty;
    }

    /// <summary>
    /// Makes a list whose cells are all copies in size of the given row: 526 by 104, in a view 16
    /// wider than the row.
    /// </summary>
    static UIDraggablePanel2 List(SceneObject page, float y, float height, SceneObject row)
    {
        var list = page.Scroll<UIDraggablePanel2>("Scroll View", (0, y), RowWidth + 16, height);
        (list.CellWidth, list.CellHeight, list.Template) = (RowWidth, RowHeight, row);
        // The row serves as the list's template and isn't an entry itself, so it stays on the page
        // but hidden.
        row.SetParent(page);
        row.SetActive(false);
        list.EndsWithView();
        return list;
    }

    static SceneObject MailRow()
    {
        var row = new SceneObject("MailItem");
        // The card is 10 lower than its cell, 94 of 104, which leaves a gap between neighbouring
        // rows.
        row.Card("Card", default, RowWidth, RowHeight - 10);
        var mail = row.Add<MailItem>();
        mail.rewardMgr = RewardIconMgr.Build(row, "Reward", (-214, 0), 60);
        // The heights of title and expiry are only a beginning: SetReward moves both each time the
        // row is filled.
        mail.labTitle = row.Label("labTitle", "", (-164, 22), TextStyles.Body with { Size = 20 }, 270, align: TextAlign.Left);
        mail.labSub = row.Label("labSub", "", (-164, -2), TextStyles.Good, 270, align: TextAlign.Left);
        mail.labExpire = row.Label("labExpire", "", (-164, -26), TextStyles.Caption, 270, align: TextAlign.Left);
        mail.Receive = Receive(row, "BTN_Receive_back_mail");
        mail.Receive.Pressed = mail.OnClickReceive;
        return row;
    }

    static SceneObject GiftRow()
    {
        var row = new SceneObject("GiftItem");
        row.Card("Card", default, RowWidth, RowHeight - 10);
        var gift = row.Add<GiftItem>();
        gift.Sender = row.Add<ProfileImageLoader>();
        gift.Sender.Picture = row.Icon("225_friend_picture", "avatar/none", (-216, 0), 64);
        // The placeholder is cut out of the text because the sender's name has its own label just
        // below.
        row.Label("220_LV_Label", Texts.GetInBox(2).Replace("# ", ""), (-168, 26), TextStyles.Caption, 270, align: TextAlign.Left);
        gift.SenderName = row.Label("220_Name_Label", "", (-168, 2), TextStyles.Body with { Size = 20 }, 270, align: TextAlign.Left);
        gift.Expires = row.Label("220_XP_Label", "", (-168, -25), TextStyles.Caption, 270, align: TextAlign.Left);
        gift.Receive = Receive(row, "BTN_Receive_back");
        gift.Receive.Pressed = gift.OnClickReceive;
        return row;
    }

    /// <summary>
    /// Leaves Pressed to the caller, since mail and gifts are claimed by different handlers.
    /// </summary>
    static Button Receive(SceneObject row, string name) =>
        row.Button(name, Texts.GetInBox(5), (184, 2), ButtonSkins.Green, 132, 58);
}
