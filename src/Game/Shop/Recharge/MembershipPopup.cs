/*
 * Shows the two memberships for sale, or what a paying member still has to come. Build makes both
 * groups and the explanation of automatic fighting, but leaves the figures empty;
 * ChangePopupAfterBuy fills them and shows one group. Update compares Player.IsVIP with the
 * visible group, so a purchase or an expiry while the window is open switches it without a call
 * from outside. IsVIP covers the paid part alone, so a player with just free time left gets the
 * offers.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What the club offers, and for members what is still to come.</summary>
public sealed class MembershipPopup : Component, IBackKey
{
    const float Width = 580, Height = 690;

    public SceneObject buyContents = null!, remainContents = null!, goAutoBattleInfo = null!;
    public Label remainBucksDayValue = null!, remainEnergyDayValue = null!, remainPeriodValue = null!, remainFreePeriodValue = null!;

    public static MembershipPopup? Instance => Living<MembershipPopup>.One;

    static Player Player => Player.Instance;

    [Template("Assets/AB_Prefab/Popup2/Membership")]
    static SceneObject Build()
    {
        var window = Ui.Window("Membership", Width, Height, color: "grape");
        var popup = window.Add<MembershipPopup>();
        window.Title().Says(static texts => texts.GetMembership(0));
        window.CloseButton("Close_btn", popup.OnClickClose);
        window.Rays("Rays", (0, 186), 260);
        window.Icon("Icon", "icon/vip", (0, 186), 130);
        // Has to be set before BuildOffer runs, which hangs its cards on this group.
        popup.buyContents = window.Group("buyContents");
        popup.BuildOffer(-137, ClubRules.LongMembership, IAPManager.PID_KIND.PID_member30);
        popup.BuildOffer(137, ClubRules.ShortMembership, IAPManager.PID_KIND.PID_member7);
        popup.buyContents.PracticeNote(-257);
        popup.BuildRemaining(window);
        window.Button("AutoInfo_btn", "", (0, -300), ButtonSkins.Sea, 320, 48, "icon/reel").Says(static texts => texts.GetMembership(15)).Pressed = popup.OnClickAutoInfo;
        popup.goAutoBattleInfo = Ui.PlainWindow("goAutoBattleInfo", 460, 260, "grape");
        popup.goAutoBattleInfo.SetParent(window);
        popup.goAutoBattleInfo.Icon("Icon", "icon/reel", (0, 74), 70);
        popup.goAutoBattleInfo.Label("Text", "", (0, -4), TextStyles.Body, 390, 80).Says(static texts => texts.GetMembership(6));
        popup.goAutoBattleInfo.Button("CloseInfo_btn", "", (0, -80), ButtonSkins.Green, 180, 60).Says(static texts => texts.GetOK()).Pressed = popup.OnClickAutoInfo;
        return window;
    }

    /// <summary>
    /// Run it whenever the membership changes. It also puts the explanation away, and it is the one
    /// place where the daily amounts and the free period are worked out.
    /// </summary>
    public void ChangePopupAfterBuy()
    {
        goAutoBattleInfo.SetActive(false);
        buyContents.SetActive(!Player.IsVIP);
        remainContents.SetActive(Player.IsVIP);
        var days = $"{Player.VipRemainDays}{Hub.m_SourceTextData.Get_TimeName(0)}";
        remainBucksDayValue.Text = $"{ClubRules.BucksADay} × {days}";
        remainEnergyDayValue.Text = $"{Player.VipEnergy} × {days}";
        // Free time counts from the end of the paid part. With 10 paid days left and a free end in
        // 13 days, the difference is 3 days; added to the present it becomes the end time that
        // GetRemainTime expects. Without any surplus the row shows a dash.
        var free = Player.VipFreeEndTime - Player.VipEndTime;
        remainFreePeriodValue.Text = free > 0 ? GlobalData.GetRemainTime(ServerClock.UtcNowMilliseconds + free, false) : "-";
    }

    public override void Update()
    {
        // The active state of the group serves as memory of what was shown last, so the whole
        // content is redone on a change and not in each frame. The remaining time below does need
        // each frame.
        if (Player.IsVIP != remainContents.ActiveSelf)
            ChangePopupAfterBuy();
        if (Player.IsVIP)
            remainPeriodValue.Text = GlobalData.GetRemainTime(Player.VipEndTime, false);
    }

    /// <summary>The explanation goes first.</summary>
    public bool CheckBackKey()
    {
        // A key press that closes the explanation leaves the window open; the next one destroys
        // it. Both count as handled.
        if (!goAutoBattleInfo.Close())
            Objects.Destroy(Object);
        return true;
    }

    void OnClickClose(SceneObject button) => Objects.Destroy(Object);
    /// <summary>
    /// Opens and closes alike, which is why the button below the window and the OK button of the
    /// explanation share it.
    /// </summary>
    void OnClickAutoInfo(SceneObject button) => goAutoBattleInfo.SetActive(!goAutoBattleInfo.ActiveSelf);

    /// <summary>What members get each day, and for how long.</summary>
    public static string Deliveries(int days) => Texts.GetMembership(14).Replace("#", $"{days}")
        .Replace("*", $"{ClubRules.BucksADay}").Replace("@", $"{ClubRules.EnergyADay(days)}");

    /// <summary>
    /// The days choose the title, the texts and the names of card and button, while the product
    /// sets the price and what is bought. The two must belong together, or the card promises
    /// something other than what it sells.
    /// </summary>
    void BuildOffer(float x, int days, IAPManager.PID_KIND product)
    {
        var card = buyContents.Sprite($"Offer_{days}", "card", (x, -70), 262, 340).Object;
        card.Label("Title", "", (0, 134), TextStyles.Head with { Size = 24 }, 236).Says(texts => texts.GetMembership(days == ClubRules.LongMembership ? 3 : 4));
        Benefit(0, "icon/gift", _ => Deliveries(days));
        Benefit(1, "icon/reel", texts => texts.GetMembership(2).Replace("#", $"{days}"));
        card.Button($"Buy_{days}_btn", IAPManager.GetPrice(product), (0, -122), ButtonSkins.Green, 220, 62).Pressed = _ => Hub.BuyMembership(product);

        void Benefit(int line, string icon, Func<UI_SystemFont, string> text)
        {
            card.Icon($"Icon_{line}", icon, (-96, 60 - line * 88), 46);
            card.Label($"Benefit_{line}", "", (28, 60 - line * 88), TextStyles.Body with { Size = 17 }, 188, 84, TextAlign.Center).Says(text);
        }
    }

    void BuildRemaining(SceneObject window)
    {
        remainContents = window.Group("remainContents");
        remainContents.Label("Title", "", (0, 86), TextStyles.Head, 480).Says(static texts => texts.GetMembership(7));
        remainBucksDayValue = Row(0, "icon/bucks", static texts => texts.GetMembership(8));
        remainEnergyDayValue = Row(1, "icon/energy", static texts => texts.GetEnergy());
        remainPeriodValue = Row(2, "icon/clock", static texts => texts.GetMembership(9));
        remainFreePeriodValue = Row(3, "icon/gift", static texts => texts.GetMembership(10));
        remainContents.Label("Info", "", (0, -232), TextStyles.Soft, 500).Says(static texts => texts.GetMembership(5));

        Label Row(int line, string icon, Func<UI_SystemFont, string> text)
        {
            var card = remainContents.Card($"Row_{line}", (0, 36 - line * 68), 510, 60).Object;
            card.Icon("Icon", icon, (-222, 0), 42);
            card.Label("Text", "", (-190, 0), TextStyles.Soft, 210, align: TextAlign.Left).Says(text);
            return card.Label("Value", "", (236, 0), TextStyles.Value with { Size = 20 }, 200, align: TextAlign.Right);
        }
    }
}
