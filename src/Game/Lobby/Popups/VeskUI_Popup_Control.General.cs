using System.Globalization;
using Ostrelle.Engine;

namespace Ostrelle.Game;

// The general popup: one window for every message. A new message replaces the old one, and with it whatever the old one asked.
public sealed partial class VeskUI_Popup_Control
{
    const int Upgraded = 36, EnergyIsFull = 99, OpenAquariumPlace = 10129, Membership = 10120;
    const int SpendBucks = 10134, SpendOther = 10135, SpendText = 134;
    const string Softer = "[55748A]";

    /// <summary>Short ones stand in the middle; the others begin their lines at one edge.</summary>
    static readonly HashSet<int> Centered =
    [
        0, 4, 8, 10, 12, 14, 27, 29, 30, 31, 32, 36, 38, 39, 40, 41, 43, 45, 46, 53, 54, 60, 61, 63, 64, 67, 68, 71, 72, 73, 74, 78, 81, 82, 83, 84, 86, 87,
        88, 94, 96, 97, 99, 110, 111, 133, 10106, 10121, 10125, 10126, 10127, 10129, 10131, 10132, 10133, 10134, 10135, 10136, 10137,
    ];

    /// <summary>Their yes only leads to a shop or to the gear.</summary>
    static readonly HashSet<int> HarmlessQuestions = [4, 9, 27, 28, 71];

    public delegate void OnPopupReturn(bool bYes);

    public Class_Popup_General_Panel Popup_General_Panel = null!;

    /// <summary>The message that is shown; the answer is taken by it.</summary>
    public int m_iGeneral_kind;

    OnPopupReturn? onPopupResturn;
    int m_iAfterReallyPopup;
    string upgradeGain = "";

    public bool IsGeneralPopupShown => Popup_General_Panel.Root.ActiveInHierarchy;

    /// <summary>A message or a prize lies over the screen.</summary>
    public bool IsAnythingToRead => IsGeneralPopupShown || Popup_Reward.Object.ActiveInHierarchy;

    /// <summary>What ends the game can always be answered, whatever the screens are waiting for.</summary>
    public void ShowGeneralPopup(PopupType type, int message)
    {
        if (message is 23 or 31 or 81 or 85)
            Hub.blockPanel.SetActive(false);
        OpenGeneral(type, message, FillIn(message, TextOf(message)));
        if (message == Upgraded)
            ShowUpgradePoints();
        if (message == 25)
            Popup_General_Panel.OK.Caption().Text = Texts.GetPlayerInfo(10);
    }

    /// <summary>Words of one's own. The number says whose answer it is.</summary>
    public void ShowGeneralPopup(PopupType type, string text, int message = 0) => OpenGeneral(type, message, text);

    /// <summary>What the player has won, by the numbers that rewards have, with some words below.</summary>
    public void ShowPrizes(string text, params (int Id, int Count)[] prizes)
    {
        OpenGeneral(PopupType.OK, 0, text);
        Popup_General_Panel.ShowPrizes(prizes);
    }

    /// <summary>The answer goes to the caller alone.</summary>
    public void ShowPopupWithReturn(PopupType type, string msg, OnPopupReturn onReturn)
    {
        OpenGeneral(type, 0, msg);
        onPopupResturn = onReturn;
    }

    public void ShowPopupWithReturn(PopupType type, int message, OnPopupReturn onReturn)
    {
        ShowGeneralPopup(type, message);
        onPopupResturn = onReturn;
    }

    public void ShowSendGiftSuccessPopup(string friendName) => ShowWith(60, friendName);
    public void ShowGeneralPopup_Request(string friendName) => ShowWith(83, friendName);
    public void ShowTrialPay_earned(int m_iGetBucks) => ShowWith(82, Number(m_iGetBucks));
    public void ShowGetFreeBucksPopup(int amount) => ShowWith(82, Number(amount));

    /// <summary>What a friend's gift held: 1 energy, 2 bucks, 3 gacha points.</summary>
    public void ShowGeneralPopup_Inbox(int kind)
    {
        if (kind is >= 1 and <= 3)
            ShowGeneralPopup(PopupType.OK, 71 + kind);
    }

    /// <summary>"Spend this much?", for the draw, the aquarium and the contests.</summary>
    /// <param name="kind">0 coins, 1 bucks, 2 gacha points.</param>
    /// <param name="afterActicon">Who gets the answer: 0 time attack, 1 duel, 2 draw, 3 aquarium.</param>
    /// <param name="what">What it is spent on.</param>
    public void OpenReallyPopup(int kind, int count, int afterActicon, string what)
    {
        m_iAfterReallyPopup = afterActicon;
        var amount = Number(count);
        OpenGeneral(PopupType.YesNo, kind == 1 ? SpendBucks : SpendOther, $"{what}\n{mPopupManager.GetPopupMessage(SpendText).Replace("#", amount)}");
        ShowLine(Popup_General_Panel.labSpendBucksOrCoin, amount, kind switch { 0 => "icon/coin", 1 => "icon/bucks", _ => "icon/gotcha" });
    }

    public void HideGeneralPopup()
    {
        Popup_General_Panel.Root.SetActive(false);
        onPopupResturn = null;
    }

    /// <summary>The server has refused, and the player can only try again.</summary>
    public void ShowFailed() => ShowGeneralPopup(PopupType.OK, Failed);

    /// <summary>What the message of a successful upgrade tells: the points that came with it, and what the gear has gained.</summary>
    public void SetPlusGotchaPointByUpgrade(int point, string gain = "") => (Popup_General_Panel.mIPlusRpoint, upgradeGain) = (point, gain);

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

    void OpenGeneral(PopupType type, int message, string text)
    {
        // a new message never takes the answer to an old question
        onPopupResturn = null;
        purchase = null;
        m_iGeneral_kind = message;
        var popup = Popup_General_Panel;
        popup.ShowLine(false);
        popup.ShowPrizes();
        popup.Picture.Name = PopupPicture.Of(message);
        ShowButtons(type);
        popup.Yes.NeedsPointer = !HarmlessQuestions.Contains(message);
        popup.OK.NeedsPointer = message is 23 or 25 or 31 or 85;
        popup.Root.SetActive(true);
        popup.Tween_scale_panel.Restart();
        SetGeneralPopupText(text, Centered.Contains(message));
    }

    void ShowButtons(PopupType type)
    {
        Popup_General_Panel.Favour(Popup_General_Panel.Yes);
        string[] captions = [Texts.GetPopup_Message(2), Texts.GetPopup_Message(1), Texts.GetPopup_Reward(3)];
        for (var i = 0; i < captions.Length; i++)
        {
            var button = Popup_General_Panel.btn_grp[i];
            button.Caption().Text = captions[i];
            button.TakesInput = true;
            button.IsDisabled = false;
            button.Object.SetActive(type == (i == 2 ? PopupType.OK : PopupType.YesNo));
        }
    }

    void ShowUpgradePoints()
    {
        ShowLine(Popup_General_Panel.labPlusRPoint, $"+ {Popup_General_Panel.mIPlusRpoint}", "icon/gotcha");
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

    void ShowWith(int message, string value) =>
        OpenGeneral(PopupType.OK, message, mPopupManager.GetPopupMessage(message).Replace("#", value));

    string TextOf(int message) => message switch
    {
        EnergyIsFull => Hub.m_SourceTextData.GetAlarmMsg(),
        OpenAquariumPlace => AquariumUI.Instance?.GetOpenSlotPoupMsg() ?? "",
        _ => mPopupManager.GetPopupMessage(message),
    };

    string FillIn(int message, string text) => message switch
    {
        9 => text.Replace("#", Number(Player.GetEquippedRodData()?.RepairCoins ?? 0)),
        28 => text.Replace("#", Number(Player.GetEquippedLineData()?.RepairCoins ?? 0)),
        Membership => string.Format(CultureInfo.InvariantCulture, text, m_iInbox_Mail_RewardItmeCount),
        Upgraded => $"{text}\n{upgradeGain}".TrimEnd(),
        10124 => text.Replace("#", Number(Player.Rank + 1)),
        _ => text,
    };

    static string Number(int value) => GlobalData.Amount(value);
}
