/*
 * Sets an icon and a glow for each light along the fever arc, under the names that the Flash
 * timeline looks for.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class VFX_SetTheHook_GaugeFull
{
    /// <summary>Along the arc; the object stands in the reel's middle.</summary>
    public void BuildLights()
    {
        var over = Object.Area("OverLight", default, 0, 0).Object;
        for (var i = 0; i < Lights; i++)
        {
            // The middle of each equal part: five lights stand at 0.1, 0.3, 0.5, 0.7 and 0.9.
            var place = GaugeArt.FeverPoint((i + 0.5f) / Lights);
            Object.Icon($"Light_{i}", "twinkle/sun", place, 76);
            over.Icon("Glow", "glow/sun", place, 150);
        }
    }
}
