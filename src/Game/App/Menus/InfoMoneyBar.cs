/*
 * Compares the player's amounts with those last shown and rewrites a label only on a change, so
 * running on every frame stays cheap.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What the player owns: coins, bucks, gotcha points and energy.</summary>
public sealed partial class InfoMoneyBar : Component
{
    /// <summary>
    /// What the labels show now. They start at 0, like the labels' first text.
    /// </summary>
    int mCoins, mBucks, mRings, mLanguage;

    public Label lb_Coin { get; set; } = null!;
    public Label lb_Bucks { get; set; } = null!;
    public Label lb_Rings { get; set; } = null!;
    public Label lb_ticketCount { get; set; } = null!;
    public Label lb_ticketTimer { get; set; } = null!;

    /// <summary>
    /// Brings the amounts up to date at once, without waiting for the next frame.
    /// </summary>
    public override void OnEnabled() => Update();

    public override void Update()
    {
        // A new language may write amounts differently, so -1 marks them as unknown and has Show
        // write them again though the values are the same.
        if (mLanguage != GlobalData.AppLanguage)
            (mLanguage, mCoins, mBucks, mRings) = (GlobalData.AppLanguage, -1, -1, -1);
        var player = Player.Instance;
        Show(lb_Coin, player.coins, ref mCoins);
        Show(lb_Bucks, player.bucks, ref mBucks);
        Show(lb_Rings, player.GotchaPoint, ref mRings);
        EnergyText.Write(player, lb_ticketCount, lb_ticketTimer);
    }

    static void Show(Label label, int value, ref int shown)
    {
        if (value == shown)
            return;
        shown = value;
        label.Text = GlobalData.Amount(value);
    }
}
