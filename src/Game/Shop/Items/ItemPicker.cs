using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The items for the water side by side. A press switches one on, tells what it does, and offers more of it.</summary>
public sealed class ItemPicker : Component
{
    const float TailDepth = 84;

    PrepareItem[] ItemSlot = [];
    Label labItemName = null!, labItemDesc = null!;
    IconText labItemPrice = null!;

    /// <summary>Points from the chosen item to what is told about it.</summary>
    public SceneObject? goFocusTail;

    /// <summary>How the chosen item is used.</summary>
    public Label? labUse;

    public PrepareItem Focused { get; private set; } = null!;

    /// <param name="places">From the middle of the picker; one for each item, in their order.</param>
    public static ItemPicker Build(SceneObject window, string name, (float, float) at, params (float, float)[] places)
    {
        var picker = window.Group(name, at).Add<ItemPicker>();
        picker.ItemSlot = [.. PlayItem.All.Zip(places, (item, place) => PrepareItem.Build(picker.Object, item, place, picker.OnClickItem))];
        return picker;
    }

    public void BuildInfo(SceneObject parent, (float, float) at, float width, float height)
    {
        var card = parent.Sprite("Info", "notice/sun", at, width, height).Object;
        labItemName = card.Label("labItemName", "", (0, height / 2 - 22), TextStyles.Head with { Size = 22 }, width - 28);
        labItemDesc = card.Label("labItemDesc", "", (0, -14), TextStyles.Body with { Size = 17 }, width - 38, height - 58);
    }

    public void BuildBuy(SceneObject parent, (float, float) at, float width, float height)
    {
        var buy = parent.Button("Buy_btn", "", at, ButtonSkins.Green, width, height, "icon/bucks");
        (buy.Pressed, labItemPrice) = (OnClickBuyItem, buy.Caption());
    }

    public void SetItemFocus(int index) => SetItemFocus(ItemSlot[index]);

    /// <summary>After a purchase.</summary>
    public void UpdateItemCount()
    {
        foreach (var slot in ItemSlot)
            slot.UpDateItemCount();
    }

    void SetItemFocus(PrepareItem slot)
    {
        Focused = slot;
        foreach (var other in ItemSlot)
            other.SetFocus(other == slot);
        labItemName.Text = slot.Item.Name;
        labItemDesc.Text = slot.Item.Info;
        labItemPrice.Text = GlobalData.Amount(slot.Item.Price);
        labUse?.Text = Texts.GetReady_Prepare(slot.Item.CanBeSwitchedOn ? 5 : 6);
        goFocusTail?.LocalPosition = slot.Object.LocalPosition - new System.Numerics.Vector3(0, TailDepth, 0);
        UpdateItemCount();
    }

    void OnClickItem(SceneObject go)
    {
        var slot = go.Get<PrepareItem>()!;
        slot.Item.IsOn = !slot.Item.IsOn;
        SetItemFocus(slot);
    }

    void OnClickBuyItem(SceneObject button) => Hub.Purchase_PrepareItem(Focused.Item);
}
