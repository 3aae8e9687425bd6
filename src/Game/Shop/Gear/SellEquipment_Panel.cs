/*
 * Leads one sale from choosing the count to the closing OK. SetSellEquipment fills the window, the
 * round buttons move the count by one lot, and the green button hands it to the gear screen, which
 * calls SetSellDone once the server has agreed. isSent and isDone mark the three phases of
 * choosing, waiting and done, and OnClickSellEquipment decides by button name and phase what a
 * press does.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Asks how many are sold and tells what they bring.</summary>
public sealed class SellEquipment_Panel : Component
{
    const float Width = 500, Height = 460;

    /// <summary>
    /// The price is for one lot, while count and most are in pieces. The count is a multiple of the
    /// lot.
    /// </summary>
    int unitPrice, lot, most, count;
    bool isSent, isDone;

    ShopInven screen = null!;

    public SceneObject Picture = null!, goSellLure = null!, goSellDone = null!;
    public Label labName = null!, labSpare = null!, labSellCount_Lure = null!;
    public IconText labSellPrice = null!;
    public Button Sell = null!;

    [Template("Assets/AB_Prefab/Popup2/SellEquipment")]
    static SceneObject Build()
    {
        var window = Ui.Window("SellEquipment", Width, Height);
        var panel = window.Add<SellEquipment_Panel>();
        window.Title().Says(static texts => texts.GetSell());
        window.CloseButton("2_X_btn", panel.OnClickSellEquipment);
        panel.Picture = window.Sprite("Water", "showcase/sea", (0, 74), 300, 148).Object;
        panel.labName = window.Label("labName", "", (0, -20), TextStyles.Head with { Size = 24 }, 440);
        panel.labSpare = window.Label("labSpare", "", (0, -58), TextStyles.Soft, 440);
        panel.goSellLure = window.Group("goSellLure", (0, -64));
        panel.labSellCount_Lure = panel.goSellLure.Label("labSellCount_Lure", "", default, TextStyles.Value, 120);
        panel.goSellLure.RoundButton("6_MinusButton", "sign/minus", (-100, 0), "sky", 46).Pressed = panel.OnClickSellEquipment;
        panel.goSellLure.RoundButton("6_PlusButton", "sign/plus", (100, 0), "sky", 46).Pressed = panel.OnClickSellEquipment;
        panel.labSellPrice = window.Amount("labSellPrice", "", (0, -114), "icon/coin", 180, 44);
        panel.goSellDone = window.Icon("goSellDone", "icon/done", (118, 112), 72).Object;
        panel.Sell = window.Button("3_positive_btn", "", (0, -178), ButtonSkins.Green, 230, 66).ByHandOnly();
        panel.Sell.Pressed = panel.OnClickSellEquipment;
        return window;
    }

    /// <param name="price">For one lot.</param>
    /// <param name="spares">While there are any, one of them goes and the piece itself stays.</param>
    public void SetSellEquipment(ShopInven seller, GearCard gear, int price, int lotSize, int held, int spares)
    {
        screen = seller;
        (unitPrice, lot, most) = (price, lotSize, held);
        GearCard.ShowGear(Picture, gear.Id, gear.Model, default, 250, 130);
        labName.Text = gear.Name;
        // Two spares read as 2 → 1; without spares the line stays empty.
        labSpare.Text = spares > 0 ? $"{Texts.GetSpareCopies()}  {spares} → {spares - 1}" : "";
        // A single piece has nothing to choose, so its count and round buttons are hidden.
        goSellLure.SetActive(lot > 1);
        goSellDone.SetActive(false);
        Sell.Caption().Text = Texts.GetSell();
        // Relies on a fresh panel, whose count is 0: this first step makes it one lot and fills
        // both labels. The caller must see to it that at least one lot is held.
        SetLureCount(lot);
    }

    /// <summary>
    /// Gives the green button, which was shut when the sale was sent, a second use as OK.
    /// </summary>
    public void SetSellDone()
    {
        isDone = true;
        goSellLure.SetActive(false);
        goSellDone.SetActive(true);
        (Sell.TakesInput, Sell.NeedsPointer) = (true, false);
        Sell.Caption().Text = Texts.GetOK();
    }

    public void OnClickSellEquipment(SceneObject go)
    {
        // Between sending and the answer no case matches, so even the close button does nothing
        // then. After that the green button gets past its first case and reaches the one that
        // closes.
        switch (go.Name)
        {
            case "6_PlusButton" when !isSent:
                SetLureCount(lot);
                break;
            case "6_MinusButton" when !isSent:
                SetLureCount(-lot);
                break;
            case "3_positive_btn" when !isSent:
                // Set before the request goes out, so that another press can't send the sale
                // twice.
                isSent = true;
                Sell.TakesInput = false;
                screen.SendSellItem(count);
                break;
            case "3_positive_btn" when isDone:
            case "2_X_btn" when isDone || !isSent:
                screen.DestorySellPopup();
                break;
        }
    }

    void SetLureCount(int more)
    {
        // A step out of range is dropped, not shortened. With a lot of 50 and 120 held, the count
        // goes 50, 100, and the step to 150 is refused.
        if (count + more <= 0 || count + more > most)
            return;
        count += more;
        labSellCount_Lure.Text = $"{count}";
        // The division leaves no remainder, as the count moves by whole lots: 100 pieces in lots
        // of 50 cost twice the unit price.
        labSellPrice.Text = GlobalData.Amount(unitPrice * (count / lot));
    }
}
