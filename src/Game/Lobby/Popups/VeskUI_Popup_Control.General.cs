using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The general popup: one window for every message. A new message replaces the old one, and with it whatever the old one asked.
public sealed partial class VeskUI_Popup_Control
{
    const string Softer = "[55748A]";

    public delegate void OnPopupReturn(bool bYes);

    public Class_Popup_General_Panel Popup_General_Panel = null!;

    /// <summary>The message that is shown; the answer is taken by it.</summary>
    public int m_iGeneral_kind;

    OnPopupReturn? onPopupResturn;

    /// <summary>What the yes to the shown message sets going, beside what <see cref="MessageBook"/> says.</summary>
    Action? accepted;
    MoneyFlight flight;

    public bool IsGeneralPopupShown => Popup_General_Panel.Root.ActiveInHierarchy;

    /// <summary>A message or a prize lies over the screen.</summary>
    public bool IsAnythingToRead => IsGeneralPopupShown || Popup_Reward.Object.ActiveInHierarchy;

    /// <param name="money">Flies when the player has read it.</param>
    public void ShowGeneralPopup(PopupType type, int message, MoneyFlight money = MoneyFlight.None) => OpenGeneral(type, message, Words(message), money);

    /// <summary>Words of one's own.</summary>
    public void ShowGeneralPopup(PopupType type, string text) => OpenGeneral(type, MessageBook.OwnWords, text);

    /// <summary>What the player has won, by the numbers that rewards have, with some words below.</summary>
    public void ShowPrizes(string text, params (int Id, int Count)[] prizes)
    {
        ShowGeneralPopup(PopupType.OK, text);
        Popup_General_Panel.ShowPrizes(prizes);
    }

    /// <summary>The answer goes to the caller alone.</summary>
    /// <param name="goOn">The no in other words, when it is the plain answer.</param>
    public void ShowPopupWithReturn(PopupType type, string msg, OnPopupReturn onReturn, string picture = "icon/bell", string? goOn = null)
    {
        ShowGeneralPopup(type, msg);
        Popup_General_Panel.Picture.Name = picture;
        if (goOn is not null)
            Popup_General_Panel.FavourNo(goOn);
        onPopupResturn = onReturn;
    }

    /// <summary>With what the question is about in the picture's place.</summary>
    public void ShowPopupWithReturn(PopupType type, string msg, OnPopupReturn onReturn, (string Icon, string Count)[] about)
    {
        ShowPopupWithReturn(type, msg, onReturn);
        Popup_General_Panel.ShowIcons(about);
    }

    public void ShowPopupWithReturn(PopupType type, int message, OnPopupReturn onReturn)
    {
        ShowGeneralPopup(type, message);
        onPopupResturn = onReturn;
    }

    public void ShowSendGiftSuccessPopup(string friendName) => ShowWith(MessageBook.GiftSent, friendName);
    public void ShowGeneralPopup_Request(string friendName) => ShowWith(MessageBook.FriendAsked, friendName);
    public void ShowTrialPay_earned(int m_iGetBucks) => ShowWith(MessageBook.BucksEarned, Number(m_iGetBucks));
    public void ShowGetFreeBucksPopup(int amount) => ShowWith(MessageBook.BucksEarned, Number(amount));

    /// <summary>What a friend's gift held: 1 energy, 2 bucks, 3 gotcha points.</summary>
    public void ShowGeneralPopup_Inbox(int kind)
    {
        if (kind is < 1 or > 3)
            return;
        ShowGeneralPopup(PopupType.OK, 71 + kind);
        Popup_General_Panel.ShowPrizes(PeopleRules.Gift(kind));
    }

    /// <summary>All gifts of friends at once.</summary>
    public void ShowClaimed(params (int Id, int Count)[] gifts)
    {
        ShowGeneralPopup(PopupType.OK, MessageBook.Claimed);
        Popup_General_Panel.ShowPrizes(gifts);
    }

    /// <summary>A mail's reward is the player's once its message is answered.</summary>
    public void ShowGeneralPopup_Mail(int kind, int count)
    {
        var message = kind == PrizeIds.Membership ? MessageBook.MembershipCame : MessageBook.Claimed;
        OpenGeneral(PopupType.OK, message, Words(message).Replace("{0}", $"{count}"), kind switch
        {
            PrizeIds.Coins => MoneyFlight.CoinsGot,
            PrizeIds.Bucks => MoneyFlight.BucksGot,
            PrizeIds.Energy => MoneyFlight.EnergyGot,
            _ => MoneyFlight.None,
        });
        Popup_General_Panel.ShowPrizes((kind, count));
        accepted = () => TakeMailReward(kind, count);
    }

    /// <summary>A rod or line has become better.</summary>
    /// <param name="gain">What it has gained, in words.</param>
    /// <param name="points">Gotcha points that came on top.</param>
    public void ShowUpgraded(string[] gain, int points)
    {
        OpenGeneral(PopupType.OK, MessageBook.Upgraded, string.Join('\n', [Words(MessageBook.Upgraded), .. gain]));
        ShowLine(Popup_General_Panel.labPlusRPoint, $"+ {points}", "icon/gotcha");
    }

    /// <summary>"Spend this much?", for the draw, the aquarium and the contests.</summary>
    /// <param name="kind">0 coins, 1 bucks, 2 gotcha points.</param>
    /// <param name="what">What it is spent on.</param>
    public void OpenReallyPopup(int kind, int count, string what, OnPopupReturn onReturn)
    {
        var amount = Number(count);
        OpenGeneral(PopupType.YesNo, MessageBook.SpendQuestion, $"{what}\n{Words(MessageBook.SpendQuestion).Replace("#", amount)}");
        ShowLine(Popup_General_Panel.labSpendBucksOrCoin, amount, kind switch { 0 => "icon/coin", 1 => "icon/bucks", _ => "icon/gotcha" });
        onPopupResturn = onReturn;
    }

    public void HideGeneralPopup()
    {
        Popup_General_Panel.Root.SetActive(false);
        onPopupResturn = null;
    }

    /// <summary>The server has refused, and the player can only try again.</summary>
    public void ShowFailed() => ShowGeneralPopup(PopupType.OK, MessageBook.Failed);

    public void SetBTNOK_Collider() => Popup_General_Panel.OK.TakesInput = true;

    /// <summary>
    /// Centred, or with lines that begin at one edge; as a block they stand in the middle either way. The first line says it,
    /// softer ones explain.
    /// </summary>
    public void SetGeneralPopupText(string str, bool isCentered)
    {
        var popup = Popup_General_Panel;
        var label = isCentered ? popup.text_Label_Center : popup.text_Label;
        var end = str.IndexOf('\n') + 1;
        label.Text = end > 0 ? str.Insert(end, Softer) : str;
        popup.text_Label.Object.SetActive(!isCentered);
        popup.text_Label_Center.Object.SetActive(isCentered);
        if (!isCentered)
            label.Object.LocalPosition = label.Object.LocalPosition with { X = -Math.Min(label.Measure().X, label.Width) / 2 };
    }

    void OpenGeneral(PopupType type, int number, string text, MoneyFlight money = MoneyFlight.None)
    {
        // a new message never takes the answer to an old question; what could only be read counts as read
        var popup = Popup_General_Panel;
        var read = IsGeneralPopupShown && popup.OK.Object.ActiveSelf ? onPopupResturn : null;
        (onPopupResturn, accepted, purchase) = (null, null, null);
        (m_iGeneral_kind, flight) = (number, money);
        var message = MessageBook.Find(number);
        if (message.EndsGame)
            Hub.blockPanel.SetActive(false);
        popup.ShowLine(false);
        popup.ShowPrizes();
        popup.Picture.Name = message.Picture;
        ShowButtons(type, message.OK?.Invoke() ?? Texts.GetOK());
        popup.Yes.NeedsPointer = !message.IsHarmless;
        popup.OK.NeedsPointer = message.EndsGame;
        popup.Root.SetActive(true);
        // Enter and letters no longer go to a field beneath
        TextInput.FocusOn(null);
        popup.Tween_scale_panel.Restart();
        SetGeneralPopupText(text, message.Lines == TextAlign.Center);
        read?.Invoke(true);
    }

    void ShowButtons(PopupType type, string ok)
    {
        Popup_General_Panel.FavourYes();
        string[] captions = [Texts.GetNo(), Texts.GetYes(), ok];
        for (var i = 0; i < captions.Length; i++)
        {
            var button = Popup_General_Panel.btn_grp[i];
            button.Caption().Text = captions[i];
            button.TakesInput = true;
            button.IsDisabled = false;
            button.Object.SetActive(type == (i == 2 ? PopupType.OK : PopupType.YesNo));
        }
    }

    void ShowLine(IconText line, string text, string icon)
    {
        var popup = Popup_General_Panel;
        line.Icon.Name = icon;
        line.Text = text;
        popup.ShowLine(true);
        popup.labPlusRPoint.Object.Parent!.SetActive(line == popup.labPlusRPoint);
        popup.labSpendBucksOrCoin.Object.Parent!.SetActive(line == popup.labSpendBucksOrCoin);
    }

    void ShowWith(int message, string value) => OpenGeneral(PopupType.OK, message, Words(message).Replace("#", value));

    string Words(int message)
    {
        var text = mPopupManager.GetPopupMessage(message);
        return MessageBook.Find(message).Fill?.Invoke(text) ?? text;
    }

    static string Number(int value) => GlobalData.Amount(value);
}
