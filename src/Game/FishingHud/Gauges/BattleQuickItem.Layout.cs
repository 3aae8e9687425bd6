/*
 * Builds the two item buttons, power on the left and the quick hook on the right, each with icon,
 * cost and name. Both report to the one callback that the caller passes in. The left side also
 * holds two views of the power item: UsingPower with the Burst timeline, and ActivePower, which
 * the last cue of Burst switches on through FinishUsingPower.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

public sealed partial class BattleQuickItem
{
    const float X = 258, Y = -188, Size = 78;

    /// <summary>
    /// The light's growth and its fade (0.25 + 0.35) both end at 0.6 s, just when the call swaps
    /// the views.
    /// </summary>
    static readonly Timeline Burst = new(
        Cue.Scale("Light", 0, 0.6f, 0.2f, 1.4f, Eases.QuadOut),
        Cue.Fade("Light", 0.25f, 0.35f, 1, 0),
        Cue.Call(0.6f, static stage => stage.GetInParents<BattleQuickItem>()!.FinishUsingPower()));

    /// <summary>One at each side of the reel.</summary>
    public static BattleQuickItem Build(SceneObject parent, Action<SceneObject> pressed)
    {
        var items = parent.Group("QuickItemSlot").Add<BattleQuickItem>();
        // The sides stay at 0 and the places at -258 and 258 are set inside them, because the
        // gauges' Entrance slides Left and Right themselves from 110 outside to 0.
        var (left, right) = (items.Object.Group("Left"), items.Object.Group("Right"));
        items.ActivePower = left.Group("ActivePower", (-X, Y));
        items.ActivePower.Icon("Glow", "glow/sun", default, 130).Object.Pulses(0.5f, 1, 0.6f);
        items.ActivePower.Icon("Disc", "disc", default, 78);
        items.ActivePower.Icon("Icon", "icon/rod_power", default, 62);
        items.ActivePower.SetActive(false);
        items.UsingPower = left.Presented("UsingPower", (-X, Y), Burst);
        items.UsingPower.Light("Light", 260);
        items.PowerItem = Slot(left, "102_Power_btn", -X, "amber", "rod_power", PrizeIds.PowerItem);
        items.QuickHookItem = Slot(right, "102_Hook_btn", X, "grape", "hook_power", PrizeIds.QuickHook);
        items.Object.SetActive(false);
        return items;

        Slot Slot(SceneObject side, string name, float x, string color, string icon, int item)
        {
            var button = side.Group(name, (x, Y)).Add<Button>();
            button.SetSize(Size, Size);
            (button.Skin, button.Pressed) = (ButtonSkins.Tile(color), pressed);
            button.Object.Icon("Icon", "icon/" + icon, (0, 8), 58);
            // The text is empty until SetIconState writes the stock or the price.
            var cost = button.Object.Sprite("Cost", "pill", (0, -35), 68, 26).Object.IconText("Label", "", default, Plain, "icon/bucks", 24, 60);
            button.Object.Label("Name", "", (0, -60), TextStyles.CaptionOver, 118).Says(texts => texts.GetConsumName(item));
            return new() { Button = button, Cost = cost };
        }
    }
}
