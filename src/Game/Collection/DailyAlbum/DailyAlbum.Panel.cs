/*
 * Builds the daily card's window and keeps it in step with the card that the server last
 * confirmed. Build runs once and leaves the window hidden; TakeCard opens it when the player has
 * asked, and ShowCard fills it from the shared card. While it is open, Update calls ShowTime, so
 * the clock and the renewal buttons change without a new reply. Clicks go through OnClickButton to
 * SendCard or a question, and StopWaiting frees the buttons again.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The card on the screen.
public sealed partial class DailyAlbum
{
    const float Width = 600, Height = 624;

    public SceneObject DailyAlbumPanel { get; set; } = null!;

    DailyAlbumItem[] rows = [];
    Label labTimer = null!;
    ProgressBar TimeSlider = null!;
    Button btnFreeRenew = null!, btnBucksRenew = null!, btnComplete = null!;
    SceneObject AllClear = null!;
    Sprite sprMissionIcon = null!;
    Label labMissionCount = null!;
    IconText labRewardCount = null!;

    public static DailyAlbum Build(SceneObject parent)
    {
        var daily = parent.Group("DailyAlbum").Add<DailyAlbum>();
        var window = daily.DailyAlbumPanel = Ui.Window("DailyAlbumPanel", Width, Height);
        window.SetParent(daily.Object);
        // Whether this window is active also decides IsActive, the back key and the running clock,
        // so it has to start hidden.
        window.SetActive(false);
        window.Title().Says(static texts => texts.GetDailyCard());
        window.CloseButton("2_xBtn_popup", daily.OnClickButton);
        window.Label("Info", "", (0, 201), TextStyles.Soft, 530, 50).Says(static texts => texts.GetDailyAlbum(1));
        daily.BuildTime(window);
        // The middle fish stands at 0 and its neighbours 184 to either side: places 0, 1 and 2
        // give -184, 0 and 184.
        daily.rows = [.. Enumerable.Range(0, DailyAlbumData.Size).Select(place => DailyAlbumItem.Build(window, ((place - 1) * 184, -26)))];
        daily.BuildMission(window);
        return daily;
    }

    void BuildTime(SceneObject window)
    {
        window.Icon("Clock", "icon/clock", (-252, 140), 46);
        TimeSlider = window.Bar("TimeSlider", (-92, 140), 268, 26, "sky", "bar/sand");
        labTimer = window.Label("labTimer", "", (-92, 141), TextStyles.CaptionOver with { Size = 17 });
        btnFreeRenew = window.Button("10_FreeRenew_btn", "", (170, 141), ButtonSkins.Green, 212, 52).Says(static texts => texts.GetDailyAlbum(2));
        // Lies on the same spot as the free button; ShowTime sees to it that the two are not shown
        // together.
        btnBucksRenew = window.Button("10_BucksRenew_btn", "", (170, 141), ButtonSkins.Blue, 212, 52, "icon/bucks");
        btnFreeRenew.Pressed = btnBucksRenew.Pressed = OnClickButton;
    }

    void BuildMission(SceneObject window)
    {
        var card = window.Card("Reward", (0, -236), 544, 110).Object;
        sprMissionIcon = card.Icon("sprMissionIcon", "mission_ico_not", (-236, 24), 38);
        card.Label("labMission", "", (-206, 24), TextStyles.Body, 186, align: TextAlign.Left).Says(static texts => texts.GetDailyAlbum(4));
        labMissionCount = card.Label("labMissionCount", "", (-16, 24), TextStyles.Soft, 50, align: TextAlign.Left);
        labRewardCount = card.Amount("labRewardCount", "", (-166, -22), "icon/gotcha", 150, 42);
        btnComplete = card.Button("14_btn_complete", "", (152, 2), ButtonSkins.Coral, 210, 68);
        btnComplete.Pressed = OnClickButton;
        AllClear = card.Icon("AllClear", "icon/stamp", (152, 0), 92).Object;
    }

    public void OnClickButton(SceneObject button)
    {
        switch (button.Name)
        {
            case "2_xBtn_popup":
                ClosePanel();
                break;
            case "10_FreeRenew_btn":
                // Stops further taps until the reply, or its absence, brings StopWaiting, which
                // calls FreeButtons.
                btnFreeRenew.TakesInput = false;
                SendCard(DrawFish(), isComplete: false);
                break;
            case "10_BucksRenew_btn":
                // Nothing is sent yet. The paid renewal is sent by RenewBucks; with too few bucks
                // the player is told so instead.
                Popups.ShowGeneralPopup(PopupType.YesNo, Player.Instance.bucks >= DailyCardRules.RenewalBucks ? MessageBook.NewCardQuestion : MessageBook.BucksShort);
                break;
            case "14_btn_complete":
                btnComplete.TakesInput = false;
                // One request both claims the reward and hands in the next three fish, so they are
                // drawn before the claim is answered.
                SendCard(DrawFish(), isComplete: true);
                break;
        }
    }

    /// <summary>
    /// Hidden, not destroyed: the card stays in memory and the same window is opened again later.
    /// </summary>
    void ClosePanel() => DailyAlbumPanel.SetActive(false);

    /// <summary>
    /// Needs a card with a fish for each row. TakeCard puts the new card in place before it calls
    /// this.
    /// </summary>
    void ShowCard()
    {
        for (var place = 0; place < rows.Length; place++)
            rows[place].SetInfo(card.dailyFish[place]);
        sprMissionIcon.Name = card.isComplete ? "mission_ico_com" : "mission_ico_not";
        labMissionCount.Text = $"{card.catchFishCount}/{DailyAlbumData.Size}";
        labRewardCount.Text = GlobalData.Amount(card.RewardValue);
        // endCount is what is left today, so this counts upwards: with all cards left it shows the
        // first, with one left the last. At 0 it would run past the end, but the button is hidden
        // then.
        btnComplete.Caption().Text = $"{Texts.GetStringByKey("Receive_Txt")} {DailyCardRules.CardsADay + 1 - card.endCount}/{DailyCardRules.CardsADay}";
        btnBucksRenew.Caption().Text = $"{Texts.GetDailyAlbum(3)}  {DailyCardRules.RenewalBucks}";
        btnComplete.Object.SetActive(card.endCount > 0);
        AllClear.SetActive(card.endCount == 0);
        FreeButtons();
        ShowTime();
    }

    /// <summary>
    /// Also called when a request ends without a new card, so it reads the state of the card still
    /// held: claiming stays shut unless that card is complete.
    /// </summary>
    void FreeButtons()
    {
        btnFreeRenew.TakesInput = btnBucksRenew.TakesInput = true;
        (btnComplete.IsDisabled, btnComplete.TakesInput) = (!card.isComplete, card.isComplete);
    }

    void ShowTime()
    {
        // Held at 0 once the time is over, so the clock stops at 00:00 and the bar stays empty.
        var left = Math.Max(card.resetTime - ServerClock.UtcNowMilliseconds, 0);
        var isFree = DailyCardRules.IsRenewalFree(left);
        // a full card is claimed, and that brings the next one
        btnFreeRenew.Object.SetActive(isFree && !card.IsWon);
        // Paid renewal shows while a free one isn't due, the card isn't won and some are left
        // today. The free one doesn't ask how many are left.
        btnBucksRenew.Object.SetActive(!isFree && !card.IsWon && card.endCount > 0);
        // TotalMilliseconds is a double, so the division keeps its fraction: half the life left
        // gives 0.5.
        TimeSlider.Value = (float)(left / DailyCardRules.Life.TotalMilliseconds);
        // Minutes and seconds have two digits each: 125000 ms reads 02:05.
        labTimer.Text = TimeSpan.FromMilliseconds(left).ToString(@"mm\:ss");
    }
}
