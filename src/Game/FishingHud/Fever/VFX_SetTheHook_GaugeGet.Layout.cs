/*
 * Builds one carrier of points, switched off: the sign at the start, the flame that flies and the
 * sign at the goal.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class VFX_SetTheHook_GaugeGet
{
    public static VFX_SetTheHook_GaugeGet Build(SceneObject parent, string name)
    {
        var effect = parent.Group(name).Add<VFX_SetTheHook_GaugeGet>();
        effect.Sounds = effect.Object.Add<AudioSource>();
        // Origin is placed at the launch and Goal only when the points are credited, and each
        // fades by itself, so they are two groups.
        effect.Origin = effect.Object.Area("Origin", default, 0, 0).Object;
        effect.Origin.Icon("Glow", "glow/sun", default, 80);
        effect.Goal = effect.Object.Area("Goal", default, 0, 0).Object;
        effect.Goal.Light("Flare", 150);
        effect.Point = effect.Object.Icon("Point", "icon/flame", default, 44).Object;
        // Landing moves GetPoint_Label by its name.
        effect.Labels =
        [
            effect.Origin.Label("GetPoint_Gauge_Label", "", (0, -44), TextStyles.Bright),
            effect.Goal.Label("GetPoint_Label", "", (30, 0), TextStyles.Bright with { Size = 30 }),
        ];
        effect.Object.SetActive(false);
        return effect;
    }
}
