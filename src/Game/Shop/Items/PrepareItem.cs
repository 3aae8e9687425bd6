/*
 * Draws one PlayItem as a card that can be pressed. Build ties the card to its item but leaves the
 * count empty, so UpDateItemCount has to be called before it is first seen and again after stock
 * or switches change; SetFocus marks the chosen card separately.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>One item to choose, with how many there are and whether it is switched on.</summary>
public sealed class PrepareItem : Component
{
    SceneObject goFocus = null!, goUse = null!;
    Label labItemCount = null!;

    public PlayItem Item { get; private set; } = null!;

    public static PrepareItem Build(SceneObject parent, PlayItem item, (float, float) at, Action<SceneObject> pressed)
    {
        var card = parent.Sprite($"Item_{item.Id}", "card", at, 132, 126);
        (card.TakesInput, card.Pressed) = (true, pressed);
        var slot = card.Object.Add<PrepareItem>();
        slot.Item = item;
        slot.goFocus = card.Object.Sprite("goFocus", "card/selected", default, 132, 126).Object;
        card.Object.Icon("Icon", $"icon_{item.Id}", (0, 14), 74);
        slot.labItemCount = card.Object.Label("labItemCount", "", (0, -42), TextStyles.Value with { Size = 20 }, 110);
        slot.goUse = card.Object.Icon("goUse", "icon/done", (46, 42), 36).Object;
        return slot;
    }

    public void SetFocus(bool isFocus) => goFocus.SetActive(isFocus);

    public void UpDateItemCount()
    {
        // IsOn is false at a count of zero, so the tick goes away with the last one.
        goUse.SetActive(Item.IsOn);
        labItemCount.Text = $"{Item.Count}";
    }
}
