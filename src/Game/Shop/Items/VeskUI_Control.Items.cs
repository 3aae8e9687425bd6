namespace Ostrelle.Game;

/// <summary>Items for the water.</summary>
public sealed partial class VeskUI_Control
{
    /// <summary>What the items for casts cost, until the price table says otherwise.</summary>
    public int[] Consumables_bucks = [10, 10, 10];

    public void Purchase_PrepareItem(PlayItem item)
    {
        if (popup_control.CanPayBucks(item.Price))
            popup_control.ShowItemPurchasePopup(item);
    }
}
