/*
 * Keeps in flags whether the items are offered and which of them are used up, and shows the
 * buttons accordingly. TurnOn clears the flags for a new fight, UsePowerItem and UseHookItem mark
 * an item as used, and StartSetTheHook and EndSetTheHook hide what is left and bring it back. All
 * of these go through ShowButtons, which also refreshes the prices. Stock and bucks are only read
 * here, not taken.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The two one-use items of a fight: power, and a fever at once. Each works once, from stock or for bucks.</summary>
public sealed partial class BattleQuickItem : Component
{
    /// <summary>A button with its price or stock.</summary>
    public sealed class Slot
    {
        public Button Button = null!;
        public IconText Cost = null!;

        public void SetIconState(int stock, int price)
        {
            // Stock goes before bucks: with 2 in stock and 0 bucks the button works and shows the
            // 2, whatever the price. Without stock, bucks equal to the price are enough.
            var isAffordable = stock > 0 || Player.Instance.bucks >= price;
            Button.IsDisabled = !isAffordable;
            Cost.Icon.Name = stock > 0 ? "" : "icon/bucks";
            Cost.Label.Style = isAffordable ? Plain : Dear;
            Cost.Label.Text = stock > 0
                ? $"{Texts.GetStringByKey("FreeCost")} {stock}"
                : GlobalData.Amount(price);
        }
    }

    /// <summary>
    /// Dear is made from Plain, and static fields are set in the order they are written, so Plain
    /// has to stay first.
    /// </summary>
    static readonly TextStyle Plain = TextStyles.OnDark with { Size = 15 }, Dear = Plain with { Top = Palette.Coral.Lighter(0.3f) };

    public Slot PowerItem = null!, QuickHookItem = null!;

    /// <summary>Power begins, and works.</summary>
    public SceneObject UsingPower = null!, ActivePower = null!;

    bool isTurnOn, isUsePower, isUseHook;

    public void TurnOn()
    {
        (isTurnOn, isUsePower, isUseHook) = (true, false, false);
        Object.SetActive(true);
        ShowButtons(true);
    }

    public void TurnOff()
    {
        // With this off, a power mode that ends after the fight doesn't touch the buttons.
        isTurnOn = false;
        ActivePower.SetActive(false);
        UsingPower.SetActive(false);
        Object.SetActive(false);
    }

    public void UsePowerItem()
    {
        // Set before ShowButtons, which reads it: the power button goes, the hook button stays if
        // it is unused.
        isUsePower = true;
        ShowButtons(true);
        UsingPower.SetActive(true);
        BattleUI.Instance!.PlaySetTheHookExplosion();
    }

    public void UseHookItem()
    {
        isUseHook = true;
        // Hides both, as a fever follows; EndSetTheHook brings the power button back if it wasn't
        // used.
        ShowButtons(false);
    }

    public void FinishUsingPower()
    {
        UsingPower.SetActive(false);
        ActivePower.SetActive(true);
    }

    /// <summary>In power mode nobody needs them.</summary>
    public void StartSetTheHook()
    {
        if (isTurnOn)
            ShowButtons(false);
    }

    public void EndSetTheHook()
    {
        if (isTurnOn)
            ShowButtons(true);
    }

    void ShowButtons(bool on)
    {
        // A used item stays hidden even when the buttons are turned on again, until TurnOn clears
        // its flag.
        PowerItem.Button.Object.SetActive(on && !isUsePower);
        QuickHookItem.Button.Object.SetActive(on && !isUseHook);
        ShowPrices();
    }

    /// <summary>Bucks or items may have come in a pause.</summary>
    public void ShowPrices()
    {
        var player = Player.Instance;
        PowerItem.SetIconState(player.QuickItemCount417, player.QuickItemPrice417);
        QuickHookItem.SetIconState(player.QuickItemCount418, player.QuickItemPrice418);
    }
}
