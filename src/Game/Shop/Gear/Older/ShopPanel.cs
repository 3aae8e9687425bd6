/*
 * Gives one kind of gear in the older shop its panel, with a card about the chosen piece and,
 * below it, either a buy button or a notice. Build puts the shared parts together and leaves the
 * inside of the card to the subclass. From then on ChangeSelectItem stores the chosen index and
 * calls ShowItem, where a subclass settles the outcome through Offer, ShowOwned or Refuse.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>What the older shop tells about the chosen thing of one kind, and what it costs.</summary>
public abstract class ShopPanel : Component
{
    public const float ButtonY = -392;
    const float InfoY = -208;

    public FishingShop Shop = null!;
    public SceneObject goPurchase = null!, goImpossible = null!;
    public Button Btn_Purchase = null!;
    public Label labLimitBuy = null!;

    /// <summary>
    /// Stays -1 until the first accepted choice. Only ChangeSelectItem writes it, after checking it
    /// against Count.
    /// </summary>
    public int m_iSelectedIndex { get; private set; } = -1;

    protected static FishingStore Store => FishingStore.Instance!;
    protected static Inventory Inventory => Player.Instance.inventory;

    public abstract int Count { get; }

    /// <summary>Where the tab opens.</summary>
    public abstract int Target { get; }

    public abstract void BuildCard(SceneObject row, int place);
    public abstract void Buy();

    /// <summary>
    /// BuildInfo runs when Shop is already set but the purchase button and the notice aren't made
    /// yet, so an override mustn't touch those.
    /// </summary>
    public static T Build<T>(SceneObject parent, FishingShop shop, string name) where T : ShopPanel, new()
    {
        var panel = parent.Group(name).Add<T>();
        panel.Shop = shop;
        panel.BuildInfo(panel.Object.Sprite("Info", "card", (0, InfoY), 584, 216).Object);
        panel.goPurchase = panel.Object.Group("goPurchase", (0, ButtonY));
        panel.Btn_Purchase = panel.goPurchase.Button("220_buy_btn", "", default, ButtonSkins.Green, 300, 84, "icon/coin");
        panel.Btn_Purchase.Pressed = shop.OnClickBuy;
        panel.goImpossible = panel.Object.Sprite("goImpossible", "notice/leaf", (0, ButtonY), 300, 76).Object;
        panel.labLimitBuy = panel.goImpossible.Label("labLimitBuy", "", default, TextStyles.Good with { Size = 22 }, 260);
        return panel;
    }

    /// <summary>
    /// Force only excuses choosing the same index again. With a Count of 5, an index of -1 or 5 is
    /// ignored even when forced.
    /// </summary>
    public void ChangeSelectItem(int idx, bool force_change)
    {
        if (idx == m_iSelectedIndex && !force_change || idx < 0 || idx >= Count)
            return;
        m_iSelectedIndex = idx;
        // Goes before ShowItem, which may mark the piece as owned in the same shop.
        Shop.ResetImpossible();
        ShowItem();
    }

    protected abstract void BuildInfo(SceneObject card);
    protected abstract void ShowItem();

    /// <summary>
    /// Offer and Refuse each set both objects, so one replaces the other. A locked piece still
    /// shows its price, on a disabled button.
    /// </summary>
    protected void Offer(int price, bool isForBucks, bool isLocked = false)
    {
        goPurchase.SetActive(true);
        goImpossible.SetActive(false);
        Btn_Purchase.Caption().Icon.Name = isForBucks ? "icon/bucks" : "icon/coin";
        Btn_Purchase.Caption().Text = GlobalData.Amount(price);
        Btn_Purchase.IsDisabled = isLocked;
    }

    protected void ShowOwned()
    {
        Shop.SetAlreadyBuy();
        Refuse(18);
    }

    protected void Refuse(int reason)
    {
        goPurchase.SetActive(false);
        goImpossible.SetActive(true);
        labLimitBuy.Text = Texts.GetStore_Equip(reason);
    }
}
