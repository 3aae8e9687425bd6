/*
 * Shows one worn or carried item as a small picture with a text below and a warning sign. Build
 * makes the parts once, and Show may then be called as often as the numbers change.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>One piece of the gear in use, small, with what is left of it.</summary>
public sealed class EquipmentSlot : Component
{
    const float Size = 66;

    /// <summary>
    /// No gear has been shown yet. It differs from 0, which stands for an empty slot.
    /// </summary>
    int shown = -1;

    public SceneObject Holder = null!, Warning = null!;
    public Label Left = null!;

    public static EquipmentSlot Build(SceneObject parent, string name, float x, Action<SceneObject> pressed)
    {
        var area = parent.Area(name, (x, 0), Size + 6, 96);
        (area.TakesInput, area.Pressed) = (true, pressed);
        var slot = area.Object.Add<EquipmentSlot>();
        area.Object.Sprite("Frame", "slot", (0, 12), Size, Size);
        slot.Holder = area.Object.Group("Holder", (0, 12));
        slot.Left = area.Object.Label("Left", "", (0, -32), TextStyles.CaptionOver with { Size = 15 }, Size + 6);
        slot.Warning = area.Object.Icon("Warning", "icon/warning", (24, 36), 28).Object;
        return slot;
    }

    public void Show(int id, string model, string left, bool isLow)
    {
        Left.Text = left;
        Warning.SetActive(isLow);
        // Text and warning change often, the picture only with the id, so the model isn't built
        // anew for each change of wear.
        if (id == shown)
            return;
        shown = id;
        Objects.ClearChild(Holder);
        // An id of 0 leaves the holder empty. The picture is 54 by 54, which keeps 6 free on each
        // side of the frame.
        if (id > 0)
            GearCard.ShowGear(Holder, id, model, default, Size - 12, Size - 12);
    }
}
