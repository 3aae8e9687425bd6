/*
 * Lets the player choose how many of one item to buy for bucks. ShowPopup sets the item and takes
 * the first step from 0 to 1, and the step buttons go through CheckCount too, so count, label and
 * price change together. Buying closes the popup and sends the item's shop index with the count.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>How many of an item? Never more than the player can pay.</summary>
public sealed class ItemPurchasePopup : Component, IBackKey
{
    const int Items = 2;

    /// <summary>
    /// The name also serves to find the step again when its button is pressed, so names must
    /// differ. An unknown name would give a step of 0.
    /// </summary>
    static readonly (string Name, string Text, float X, int Step)[] Steps =
        [("Minus10", "-10", -184, -10), ("Minus1", "-1", -106, -1), ("Plus1", "+1", 106, 1), ("Plus10", "+10", 184, 10)];

    PlayItem item = null!;
    Sprite icon = null!;
    Label labCountValue = null!;
    IconText labPrice = null!;

    public int m_iItemCount { get; private set; }

    [Template("Assets/AB_Prefab/Popup2/Item_Purchase")]
    static SceneObject Build()
    {
        var window = Ui.Window("Item_Purchase", 500, 440);
        var popup = window.Add<ItemPurchasePopup>();
        window.Title().Says(static texts => texts.GetBuy());
        window.CloseButton("Close_btn", popup.OnClickClose);
        popup.icon = window.Icon("goItemIcon", "", (0, 88), 100);
        window.Label("labInfo", "", (0, 18), TextStyles.Soft).Says(static texts => texts.GetStore_Equip(30));
        popup.labCountValue = window.Label("labCountValue", "", (0, -28), TextStyles.Head with { Size = 36 }, 110);
        foreach (var (name, text, x, _) in Steps)
            window.Button(name, text, (x, -28), ButtonSkins.Blue, 72, 50).Pressed = popup.OnClickStep;
        var buy = window.Button("Buy_btn", "", (0, -140), ButtonSkins.Green, 260, 72, "icon/bucks");
        (buy.Pressed, popup.labPrice) = (popup.OnClickPurchase, buy.Caption());
        return window;
    }

    public void ShowPopup(PlayItem chosen)
    {
        item = chosen;
        icon.Name = $"icon_{item.Id}";
        CheckCount(1);
    }

    public bool CheckBackKey()
    {
        Objects.Destroy(Object);
        return true;
    }

    /// <summary>A step that leads too far isn't taken at all.</summary>
    public void CheckCount(int amount)
    {
        var count = m_iItemCount + amount;
        // The price of the whole new count is tried, not that of the step: from 3, a step of +10
        // at a price of 5 asks for -65. A count of 0 or less is turned away before the player's
        // bucks are looked at, so -10 from 5 leaves 5.
        if (count <= 0 || !Player.Instance.Change_Bucks(-count * item.Price))
            return;
        m_iItemCount = count;
        labCountValue.Text = $"{count}";
        labPrice.Text = GlobalData.Amount(count * item.Price);
    }

    void OnClickStep(SceneObject button) => CheckCount(Array.Find(Steps, step => step.Name == button.Name).Step);
    void OnClickClose(SceneObject button) => Objects.Destroy(Object);

    void OnClickPurchase(SceneObject button)
    {
        // The popup goes without waiting for the server, so nothing here hears the answer.
        Objects.Destroy(Object);
        Server.Equip_Buy_Coin_Enegry_Item(Items, item.ShopIndex, m_iItemCount);
    }
}
