/*
 * Shows the tackle bag as a popup of which one at most is open. The window only places things:
 * ItemPicker does the switching, describing and buying. ShowBuyItemWindow loads the template and
 * calls Begin, which fills the texts, and both the close button and the back key end in
 * OnClickClose.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The tackle bag: items are switched on here, and bought before they run out.</summary>
public sealed class BuyItemWindow : Component, IBackKey
{
    const float Width = 560, Height = 700;

    ItemPicker items = null!;
    Label labItemBuyTip = null!;

    public static BuyItemWindow? Instance => Living<BuyItemWindow>.One;
    public bool IsActive => true;

    [Template("Assets/AB_Prefab/Popup2/Buy_Item")]
    static SceneObject Build()
    {
        var window = Ui.Window("Buy_Item", Width, Height);
        var bag = window.Add<BuyItemWindow>();
        window.Title().Says(static texts => texts.GetItem());
        window.CloseButton("Close_btn", bag.OnClickClose);
        window.Label("Trip", "", (-250, 252), TextStyles.Soft, 240, align: TextAlign.Left).Says(static texts => texts.GetForTheTrip());
        window.Label("Switch", "", (250, 252), TextStyles.Soft, 240, align: TextAlign.Right).Says(static texts => texts.GetReady_Prepare(5));
        window.Label("Fight", "", (-250, 84), TextStyles.Soft, 240, align: TextAlign.Left).Says(static texts => texts.GetReady_Prepare(4));
        // Places are paired with the items in their order, three in the upper row and two in the
        // lower. Pairing ends with the shorter list, so an item without a place wouldn't appear.
        bag.items = ItemPicker.Build(window, "ItemSlot", default, (-152, 170), (0, 170), (152, 170), (-76, 2), (76, 2));
        bag.items.BuildInfo(window, (0, -132), 508, 112);
        bag.items.BuildBuy(window, (0, -232), 300, 66);
        bag.labItemBuyTip = window.Label("labItemBuyTip", "", (0, -302), TextStyles.Soft with { Size = 15 }, 500);
        return window;
    }

    public static void ShowBuyItemWindow()
    {
        if (Instance is null)
            AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "Buy_Item", Hub.UI_Root_prefab_Popup).Get<BuyItemWindow>()!.Begin();
    }

    public bool CheckBackKey()
    {
        OnClickClose(Object);
        return true;
    }

    void Begin()
    {
        labItemBuyTip.Text = Texts.GetPrepareTip();
        // Writes to the labels of the info card and the buy button, so both must have been built
        // before.
        items.SetItemFocus(0);
    }

    void OnClickClose(SceneObject button)
    {
        Objects.DestroyNow(Object);
        // A press in the bag may have switched items on or off, so the icons outside are set again
        // on closing.
        Hub.SetBuffIcon(-1, true);
    }
}
