/*
 * Builds the column of consumable icons and the pulsing marks over them, all hidden at first.
 * SetBuffIcon later counts, lights and shows the slots by their place in BuffIconView_Grp, and
 * does nothing while that array is empty.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class VeskUI_Control
{
    const float BuffX = -284, BuffTop = 254, BuffPitch = 58;

    /// <summary>Down the left edge; those that work in this very cast glow.</summary>
    public void BuildBuffs(SceneObject menus)
    {
        BuffIconView_Grp = [.. BuffItems.Select((item, place) => BuildBuff(menus, item, place))];
        // Not in column order: index 0 is the line guard, which stands at place 2, so its mark
        // lies at Y 254 - 2 * 58 + 18 = 156.
        Buff_Middle_grp = [Mark(LineGuard), Mark(Scent), Mark(Clover)];

        SceneObject Mark(int place)
        {
            var mark = menus.Icon($"Buff_{BuffItems[place]}", "twinkle/sun", (BuffX + 18, BuffTop - place * BuffPitch + 18), 32).Object;
            mark.Pulses(0.5f, 1, 0.4f);
            mark.SetActive(false);
            return mark;
        }
    }

    static ItemBuffIcon BuildBuff(SceneObject menus, int item, int place)
    {
        var slot = menus.Sprite($"BuffIcon_{item}", "slot", (BuffX, BuffTop - place * BuffPitch), 46, 46);
        var icon = slot.Object.Add<ItemBuffIcon>();
        (slot.TakesInput, slot.Pressed) = (true, icon.OnClickIcon);
        icon.sprLight = slot.Object.Icon("Light", "glow/sun", default, 78).Object;
        icon.sprIcon = slot.Object.Icon("Icon", $"icon_{item}", (0, 3), 40);
        icon.labCount = slot.Object.Label("Count", "", (0, -20), TextStyles.CaptionOver);
        slot.Object.SetActive(false);
        return icon;
    }
}
