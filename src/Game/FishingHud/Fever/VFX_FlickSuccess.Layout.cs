/*
 * Builds the power mode gauge under the given parent and hands it back switched off, with its arc,
 * flame and percentage kept for SetValue.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class VFX_FlickSuccess
{
    public static VFX_FlickSuccess Build(SceneObject parent)
    {
        var gauge = parent.Group("FlickSuccess").Add<VFX_FlickSuccess>();
        // Opening finds Bar and PercentageGrp by name, so a new name here has to be changed there
        // too.
        var bar = gauge.Object.Group("Bar");
        bar.Arc("Bed", "fever");
        gauge.sprite_round_bar = bar.Arc("Round", "fever/lit");
        gauge.Flame = bar.Icon("Flame", "glow/amber", default, 110).Object;
        gauge.Flame.Icon("Icon", "icon/flame", (0, 5), 60);
        var percentage = gauge.Object.Area("PercentageGrp", (0, 214), 0, 0).Object;
        gauge.label_Percentage_Value = percentage.Label("Value", "", default, TextStyles.Bright with { Size = 34 });
        gauge.Object.SetActive(false);
        return gauge;
    }
}
