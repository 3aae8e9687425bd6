using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The tackle bag: items are switched on here, and bought before they run out.</summary>
public sealed class BuyItemWindow : Component, IBackKey
{
    const int FirstTip = 100, Tips = 6;
    const float Width = 560, Height = 700;

    PrepareItem[] ItemSlot = [];
    PrepareItem focused = null!;
    Label labItemName = null!, labItemDesc = null!, labItemBuyTip = null!;
    IconText labItemPrice = null!;

    public static BuyItemWindow? Instance => Living<BuyItemWindow>.One;
    public bool IsActive => true;

    static VeskUI_Control Hub => VeskUI_Control.instance;

    [Template("Assets/AB_Prefab/Popup2/Buy_Item")]
    static SceneObject Build()
    {
        var window = Ui.Window("Buy_Item", Width, Height);
        var bag = window.Add<BuyItemWindow>();
        window.Title().Says(static texts => texts.GetItem());
        window.CloseButton("Close_btn", bag.OnClickClose);
        window.Label("Trip", "", (-250, 252), TextStyles.Soft, 240, align: TextAlign.Left).Says(static texts => texts.GetReady_Prepare(3));
        window.Label("Switch", "", (250, 252), TextStyles.Soft, 240, align: TextAlign.Right).Says(static texts => texts.GetReady_Prepare(5));
        window.Label("Fight", "", (-250, 84), TextStyles.Soft, 240, align: TextAlign.Left).Says(static texts => texts.GetReady_Prepare(4));
        (float, float)[] places = [(-152, 170), (0, 170), (152, 170), (-76, 2), (76, 2)];
        bag.ItemSlot = [.. PlayItem.All.Select((item, i) => PrepareItem.Build(window, item, places[i], bag.OnClickItem))];
        var card = window.Sprite("Info", "notice/sun", (0, -132), 508, 112).Object;
        bag.labItemName = card.Label("labItemName", "", (0, 34), TextStyles.Head with { Size = 22 }, 480);
        bag.labItemDesc = card.Label("labItemDesc", "", (0, -14), TextStyles.Body with { Size = 17 }, 470, 54);
        var buy = window.Button("Buy_btn", "", (0, -232), ButtonSkins.Green, 300, 66, "icon/bucks");
        (buy.Pressed, bag.labItemPrice) = (bag.OnClickBuyItem, buy.Caption());
        bag.labItemBuyTip = window.Label("labItemBuyTip", "", (0, -302), TextStyles.Soft with { Size = 15 }, 500);
        return window;
    }

    public static void ShowBuyItemWindow()
    {
        if (Instance is null)
            AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "Buy_Item", Hub.UI_Root_prefab_Popup).Get<BuyItemWindow>()!.Begin();
    }

    /// <summary>After a purchase.</summary>
    public void UpdateItemCount()
    {
        foreach (var slot in ItemSlot)
            slot.Show(slot == focused);
    }

    public bool CheckBackKey()
    {
        OnClickClose(Object);
        return true;
    }

    void Begin()
    {
        labItemBuyTip.Text = Hub.m_UI_SystemFont.GetReady_Prepare(FirstTip + Random.Shared.Next(Tips));
        SetItemFocus(ItemSlot[0]);
    }

    void SetItemFocus(PrepareItem slot)
    {
        focused = slot;
        labItemName.Text = slot.Item.Name;
        labItemDesc.Text = slot.Item.Info;
        labItemPrice.Text = $"{slot.Item.Price}";
        UpdateItemCount();
    }

    void OnClickItem(SceneObject go)
    {
        var slot = go.Get<PrepareItem>()!;
        slot.Item.IsOn = !slot.Item.IsOn;
        SetItemFocus(slot);
    }

    void OnClickBuyItem(SceneObject button) => Hub.Purchase_PrepareItem(focused.Item);

    void OnClickClose(SceneObject button)
    {
        Objects.DestroyNow(Object);
        Hub.SetBuffIcon(-1, true);
    }
}
