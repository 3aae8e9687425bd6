/*
 * Registers the sprites for reels, tension and fever gauges, ropes, bursts, glows and other
 * effects under fixed names or colour families. Register runs it with the other groups, and it
 * paints nothing itself: each entry hands over a name, a natural size and a painter. Variants such
 * as "/lit" and "/on" share one painter, and a lambda fixes the flag, colour or number that tells
 * them apart.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

public static partial class UiKit
{
    static void RegisterFight()
    {
        for (var i = 0; i < ReelArt.Skins.Length; i++)
        {
            // A for loop has one variable for all its rounds, and the painters may run after it
            // ends. Without this copy they would all see the final value: with 3 skins, each would
            // ask for skin 3, one past the last. The names may use i, since they are built at
            // once.
            var skin = i;
            Add($"reel/{i}/rim", ReelArt.Size, ReelArt.Size, (c, w, h) => ReelArt.Rim(c, w, h, skin), 30);
            Add($"reel/{i}/disc", ReelArt.Size, ReelArt.Size, (c, w, h) => ReelArt.Disc(c, w, h, skin));
            Add($"reel/{i}/plate", ReelArt.Size, ReelArt.Size, (c, w, h) => ReelArt.Plate(c, w, h, skin));
            Add($"reel/{i}/crank", ReelArt.Size, ReelArt.Size, (c, w, h) => ReelArt.Crank(c, w, h, skin));
        }
        Add("reel/cap", 46, 46, ReelArt.Cap, 1);
        Add("reel/knob", 64, 64, ReelArt.Knob, 12);
        Add("reel/flames", ReelArt.Size * 1.25f, ReelArt.Size * 1.25f, ReelArt.Flames, 46);

        // The lit gauge has the same size and bleed as the plain one, so either can be drawn in
        // the same rectangle.
        Add("tension", 544, 34, (c, w, h) => GaugeArt.Tension(c, w, h, false), 12);
        Add("tension/lit", 544, 34, (c, w, h) => GaugeArt.Tension(c, w, h, true), 12);
        Add("fever", GaugeArt.FeverWidth, GaugeArt.FeverHeight, (c, w, h) => GaugeArt.Fever(c, w, h, false), 2);
        Add("fever/lit", GaugeArt.FeverWidth, GaugeArt.FeverHeight, (c, w, h) => GaugeArt.Fever(c, w, h, true), 2);
        Add("rope", 18, 320, (c, w, h) => GaugeArt.Rope(c, w, h, false), 2);
        Add("rope/lit", 18, 320, (c, w, h) => GaugeArt.Rope(c, w, h, true));
        Add("rope/fish", 46, 46, GaugeArt.RopeFish, 2);
        Add("meter", 112, 44, GaugeArt.Meter, 10);
        Add("slot", 42, 42, GaugeArt.Slot);
        Add("porthole", 88, 88, GaugeArt.Porthole, 8);

        // The plain name "burst" is fixed to Sea5, while the family below takes its colour from
        // the name. Both pass 480 as mostPixels, where Add would otherwise pass int.MaxValue.
        Add("burst", 640, 960, (c, w, h) => EffectArt.Burst(c, w, h, Palette.Sea5), mostPixels: 480);
        Colored("burst/", 640, 960, EffectArt.Burst, mostPixels: 480);
        Colored("band/", 640, 130, EffectArt.Band, 12);
        Add("rays", 400, 400, EffectArt.Rays, mostPixels: 320);
        Colored("showcase/", 268, 92, EffectArt.Showcase);
        // Index pairs each colour with its position, so the first becomes "showcase/box_0". A
        // foreach variable is new in each round, so the lambda can hold color without a copy.
        foreach (var (i, color) in Palette.TackleBoxes.Index())
            Add($"showcase/box_{i}", 268, 92, (canvas, width, height) => EffectArt.Showcase(canvas, width, height, color));
        Colored("vignette/", 640, 960, EffectArt.Vignette, EffectArt.VignetteSpill, mostPixels: 160);
        Add("top_shade", 640, 96, EffectArt.TopShade, mostPixels: 160);
        Colored("glow/", 200, 200, EffectArt.Glow, mostPixels: 128);
        Add("twinkle", 30, 30, (c, w, h) => EffectArt.Twinkle(c, w, h, Color.White));
        Colored("twinkle/", 30, 30, EffectArt.Twinkle);
        Add("confetti", 640, 380, EffectArt.Confetti, 6);
        Add("ripple", 120, 40, EffectArt.Ripple);
        Add("cast_spot", 84, 84, (c, w, h) => EffectArt.CastSpot(c, w, h, false));
        Add("cast_spot/on", 84, 84, (c, w, h) => EffectArt.CastSpot(c, w, h, true), 24);
        for (var i = 0; i < Palette.Grades.Length; i++)
        {
            // Copied for the same reason as skin above: the painter needs the grade of its own
            // round.
            var grade = i;
            Add($"cs_icon{i}", 40, 46, (c, w, h) => EffectArt.CastBonus(c, w, h, grade), 6);
        }
        Add("hand", 90, 90, EffectArt.Hand, 10);
        Add("swipe", 60, 110, EffectArt.Swipe, 4);
        Add("spotlight", 120, 60, EffectArt.Spotlight, 6);
        // Registered directly because Add has no parameter for HasNeighbours.
        Sprites.Register("focus", new(120, 60, EffectArt.Focus, 6) { HasNeighbours = true });
    }
}
