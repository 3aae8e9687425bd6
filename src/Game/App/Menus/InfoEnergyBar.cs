/*
 * Build lays out the bar and keeps the labels that change; SetInfo writes them. Update calls it on
 * every frame, where the cost is written only when it differs from the last one. Show(true) forces
 * that write as the bar appears. The strip for the cheaper time is shown and hidden by SetInfo
 * itself, from the player's HotTimeEndTime.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>On the water before a cast: the energy, what the cast costs, and whether it is cheaper just now.</summary>
public sealed class InfoEnergyBar : Component
{
    /// <summary>
    /// The cost last written, which saves making the same string on every frame. It starts at -1,
    /// so a first cost of 0 still counts as new.
    /// </summary>
    int m_iCurrentSpendEnergy = -1;

    public Label lb_ticketCount { get; set; } = null!;
    public Label lb_ticketTimer { get; set; } = null!;
    public Label lb_spendEnergyValue { get; set; } = null!;
    public SceneObject? goHotTime { get; set; }
    public Label labHotTmeRemainTime { get; set; } = null!;
    public Label labHotTimeEnergy { get; set; } = null!;

    public static InfoEnergyBar Build(SceneObject parent, (float X, float Y) at)
    {
        var root = parent.Area("InfoEnergyBar", at, 250, 44).Object;
        var bar = root.Add<InfoEnergyBar>();
        var pill = root.Sprite("166_Plus_btn_ticket", "pill", (-50, 0), 142, 36);
        (pill.TakesInput, pill.Pressed) = (true, bar.OnClickPlusBtn);
        pill.Object.Icon("Energy", "icon/energy", (-66, 0), 40);
        bar.lb_ticketCount = pill.Object.Label("lb_ticketCount", "", (-4, 0), TextStyles.OnDark, 76);
        // The plus takes no input itself, so a press on it reaches the pill, which has the
        // handler.
        pill.Object.RoundButton("Plus", "sign/plus", (54, 0), "leaf", 30).TakesInput = false;
        bar.lb_ticketTimer = root.Label("lb_ticketTimer", "", (-54, -28), TextStyles.CaptionOver);
        bar.lb_spendEnergyValue = root.Sprite("Cost", "chip/deep", (66, 0), 70, 30).Object
            .IconText("lb_spendEnergyValue", "", (0, 1), TextStyles.CaptionOver with { Size = 17 }, "icon/energy", 24).Label;
        bar.goHotTime = root.Sprite("HotTime", "chip/amber", (0, -58), 220, 30).Object;
        bar.labHotTmeRemainTime = bar.goHotTime.IconText("labHotTmeRemainTime", "", (-24, 1), TextStyles.CaptionOver, "icon/flame", 24, 130).Label;
        bar.labHotTimeEnergy = bar.goHotTime.IconText("labHotTimeEnergy", "", (74, 1), TextStyles.CaptionOver with { Size = 17 }, "icon/energy", 24, 50).Label;
        return bar;
    }

    public override void Update() => SetInfo(false);

    public void Show(bool isShow)
    {
        // NoUIBattle overrules the caller: the bar stays hidden even when asked to show.
        var isSeen = isShow && !Hub.NoUIBattle;
        Object.SetActive(isSeen);
        // Written at once, so the bar doesn't appear with the numbers of its last showing.
        if (isSeen)
            SetInfo(true);
    }

    public void SetInfo(bool isInit)
    {
        var player = Player.Instance;
        // Has a side effect: it cuts player.energy itself down to 9999 before writing.
        EnergyText.Write(player, lb_ticketCount, lb_ticketTimer);
        var cost = Hub.spendEnergy[Hub.selectMapControl.energyCode];
        // The new cost is stored and written in one step, so the field can't drift from the label.
        // A cost of 5 reads "-5", a cost of 0 reads "0".
        if (isInit || cost != m_iCurrentSpendEnergy)
            lb_spendEnergyValue.Text = EnergyText.Cost(m_iCurrentSpendEnergy = cost);
        if (goHotTime is null)
            return;
        // The strip is seen while the end time is above 0. Past the return below, its texts are
        // made anew on every call, since the time left keeps running.
        goHotTime.SetActive(player.HotTimeEndTime > 0);
        if (player.HotTimeEndTime <= 0)
            return;
        labHotTmeRemainTime.Text = GlobalData.getReminTimeMMSSWithTxt(player.HotTimeEndTime);
        labHotTimeEnergy.Text = EnergyText.Cost(player.HotTimeHotEnergy);
    }

    public void OnClickPlusBtn(SceneObject go) => Hub.ShowRechargeEnergy();
}
