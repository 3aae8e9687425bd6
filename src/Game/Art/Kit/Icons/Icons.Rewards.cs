/*
 * Builds the icons for store items, dice faces, leagues, trophies, medals and gifts, keyed by name
 * in Rewards. One-off items list their parts in the entry, while families that differ by colour or
 * number pass those to a helper: Crest and Dice add parts by rule, and Gift recolours a fixed
 * drawing. Trophy, Medal and Crown are shared with the entries of Things, so a change to one of
 * them shows in both sets. Nothing is cached; calling an entry's function builds its parts anew.
 */
using Ostrelle.Engine;
using static Ostrelle.Game.Art.IconPart;
using static Ostrelle.Game.Art.Palette;
using static Ostrelle.Game.Art.Shape;

namespace Ostrelle.Game.Art;

// Items of the store, leagues, ranks and dice.
static partial class Icons
{
    /// <summary>
    /// The three metals serve leagues 0 to 2 as well as trophies and crowns, and Gold also colours
    /// "golden_hook" and two gold icons of Signs. These initialisers read no other field of the
    /// class. Keep it so, since the language does not fix the order in which initialisers in
    /// separate files of a partial class run.
    /// </summary>
    static readonly Color Gold = Color.Hex("FFC02E"), SilverMetal = Color.Hex("C3D0D9"), Bronze = Color.Hex("D98E52");

    /// <summary>
    /// In "clover" the leaf's point is at (0, 0), so turning by 45, 135, 225 and 315 degrees fans
    /// four leaves around one spot; the move comes after the turn to keep that spot common. "knot"
    /// lays ring two over ring one, then redraws a piece of ring one on top so they look linked:
    /// the arc's centre -5 and radius 9 match that ring's right end, -25 + 29 - 9. "wow_pack"
    /// shrinks a finished Gift about the origin to 0.7, so its lid of 56 becomes 39.2 and the star
    /// shows around it.
    /// </summary>
    static Dictionary<string, Func<IconPart[]>> Rewards => new()
    {
        ["line_guard"] = () =>
        [
            Solid(Box(-22, -17, 27, 34), Color.Hex("2FA0BC")),
            Scratch(Svg("M-21,-8L4,-5M-21,0L4,3M-21,8L4,11"), Sea1.WithAlpha(0.85f), 2.2f),
            Solid(Box(-27, -25, 37, 10, 4), Color.Hex("F6CF78")),
            Solid(Box(-27, 15, 37, 10, 4), Color.Hex("F6CF78")),
            Solid(Svg("M12,-9Q18,-5,26,-5L26,6Q25,17,12,23Q-1,17,-2,6L-2,-5Q6,-5,12,-9Z"), Sky),
            Mark(Svg("M12,-4Q17,-1,21,-1L21,6Q20,13,12,18Z"), Color.White.WithAlpha(0.35f)),
        ],
        ["scent"] = () =>
        [
            Solid(Box(-6, -27, 12, 11, 3), Coral),
            Solid(Svg("M-8,-17L8,-17L8,-11Q21,-3,21,10Q21,26,0,26Q-21,26,-21,10Q-21,-3,-8,-11Z"), Color.Hex("F3E4FF")),
            Mark(Svg("M-18,7Q-9,2,0,7T18,7Q19,23,0,23Q-19,23,-18,7Z"), Grape),
            Solid(Svg("M0,-4Q8,6,8,11A8,8,0,0,1,-8,11Q-8,6,0,-4Z"), Rose),
            Shine(-11, 0, 0.8f),
        ],
        ["clover"] = () =>
        [
            Tube(Svg("M0,4Q2,18,9,25"), Leaf.Darker(0.2f), 4.5f),
            .. Enumerable.Range(0, 4).Select(i => Solid(Svg("M0,0C-8,-5,-14,-11,-14,-17C-14,-24,-6,-27,0,-21C6,-27,14,-24,14,-17C14,-11,8,-5,0,0Z").Scaled(0.86f).Turned(90 * i + 45).Moved(0, -2), Leaf)),
        ],
        ["biscuit"] = () =>
        [
            Solid(Seal(0, 0, 26, 12, 0.05f), Color.Hex("F0BE74")),
            Mark(Svg(SmallFish).Scaled(0.95f), Color.Hex("B87B3A")),
            Mark(Circle(-11, -14, 1.8f).Plus(Circle(12, -13, 1.8f)).Plus(Circle(-11, 14, 1.8f)).Plus(Circle(11, 14, 1.8f)), Color.Hex("B87B3A")),
        ],
        ["tonic"] = () =>
        [
            Solid(Box(-7, -28, 14, 10, 3), Line.Lighter(0.3f)),
            Solid(Svg("M-9,-19L9,-19L9,-12L17,-3L17,21Q17,26,12,26L-12,26Q-17,26,-17,21L-17,-3L-9,-12Z"), Coral),
            Solid(Box(-12, -1, 24, 18, 3), Cream),
            Mark(Svg("M3,1L-6,9L-1,9L-3,15L6,7L1,7Z"), Coral),
        ],
        ["knot"] = () =>
        [
            Tube(Box(-25, -9, 29, 18, 9).Turned(-30), Steel, 6),
            Tube(Box(-4, -9, 29, 18, 9).Turned(-30), Color.Hex("8FB0C2"), 6),
            Tube(Arc(-5, 0, 9, 200, 70).Turned(-30), Steel, 6),
        ],
        ["wisdom"] = () =>
        [
            Solid(Circle(0, 0, 25), Color.Hex("A9E3F6")),
            Mark(SoftStar(0, 1, 14), Color.White),
            Shine(-12, -12, 1.2f),
        ],
        ["golden_hook"] = () =>
        [
            Tube(Svg("M9,-13L9,9A12.5,12.5,0,0,1,-16,9L-16,5M-16,5L-9,10"), Gold, 6.5f),
            Tube(Circle(9, -19, 5.5f), Gold, 4),
            Solid(Twinkle(19, 12, 9).Fattened(1.6f), Color.White),
        ],
        ["dice"] = () => Dice(5),
        ["dice_1"] = () => Dice(1),
        ["dice_2"] = () => Dice(2),
        ["dice_3"] = () => Dice(3),
        ["dice_4"] = () => Dice(4),
        ["dice_5"] = () => Dice(5),
        ["dice_6"] = () => Dice(6),
        ["stamp"] = () =>
        [
            Scratch(Circle(0, 0, 25), Coral.WithAlpha(0.92f), 4),
            Scratch(Circle(0, 0, 19.5f), Coral.WithAlpha(0.92f), 1.8f),
            Mark(Svg(SmallFish).Scaled(0.92f).Turned(-14), Coral.WithAlpha(0.92f)),
        ],
        ["league_0"] = () => Crest(Bronze, 0),
        ["league_1"] = () => Crest(SilverMetal, 1),
        ["league_2"] = () => Crest(Gold, 2),
        ["league_3"] = () => Crest(Sky, 3),
        ["league_4"] = () => Crest(Grape, 4),
        ["trophy_gold"] = () => Trophy(Gold),
        ["trophy_silver"] = () => Trophy(SilverMetal),
        ["trophy_bronze"] = () => Trophy(Bronze),
        ["medal_blue"] = () => Medal(Color.Hex("7FC6F0"), Sky, Coral, Mark(SoftStar(0, -8, 9), Sky)),
        ["medal_green"] = () => Medal(Color.Hex("9AD8A0"), Leaf, Sun, Mark(SoftStar(0, -8, 9), Leaf)),
        ["crown_silver"] = () => Crown(SilverMetal),
        ["crown_bronze"] = () => Crown(Bronze),
        ["gift_sea"] = () => Gift(Sea5, Cream),
        ["gift_coral"] = () => Gift(Coral, Cream),
        ["gift_violet"] = () => Gift(Grape, Sun),
        ["gift_gold"] = () => Gift(Sun, Coral),
        ["gear_pack"] = () =>
        [
            Solid(Box(-26, 2, 52, 24, 5), Coral),
            Tube(Segment(21, -25, -7, 3), Color.Hex("3FBBD6"), 6),
            Solid(Circle(-15, -9, 9), Color.Hex("F6CF78")),
            Solid(Circle(-15, -9, 4), Color.Hex("2FA0BC")),
            Solid(Box(-28, 0, 56, 10, 4), Coral.Lighter(0.15f)),
            Solid(Box(-6, 4, 12, 11, 3), Sun),
        ],
        ["item_pack"] = () =>
        [
            Solid(Svg("M-7,-14Q-20,-22,-10,-27Q0,-24,10,-27Q20,-22,7,-14Z"), Grape),
            Solid(Svg("M-9,-13L9,-13Q28,2,25,17Q23,26,12,26L-12,26Q-23,26,-25,17Q-28,2,-9,-13Z"), Grape),
            Tube(Segment(-9, -13, 9, -13), Sun, 4.5f),
            Mark(SoftStar(0, 8, 11), Sun),
        ],
        ["wow_pack"] = () =>
        [
            Solid(Star(0, 1, 29, 12, 0.8f), Sun),
            .. Gift(Rose, Sun).Select(part => part.By(SkiaSharp.SKMatrix.CreateScale(0.7f, 0.7f))),
        ],
    };

    /// <summary>A crest with one wave more for each league; the two highest wear a star.</summary>
    static IconPart[] Crest(Color color, int grade)
    {
        // The second outline is a smaller shield in a fixed colour, so the league's colour remains
        // as a rim about 25 - 18 = 7 units wide at the sides.
        List<IconPart> parts =
        [
            Solid(Svg("M0,-26Q12,-19,25,-20L25,-2Q23,17,0,27Q-23,17,-25,-2L-25,-20Q-12,-19,0,-26Z"), color),
            Solid(Svg("M0,-18Q9,-13,18,-13L18,-2Q16,12,0,19Q-16,12,-18,-2L-18,-13Q-9,-13,0,-18Z"), Sea5),
        ];
        // Draws grade + 1 waves, 5.6 units apart and centred on y = 1 whatever their number. Grade
        // 0 puts one at 1, grade 1 puts two at -1.8 and 3.8, grade 4 runs from -10.2 to 12.2. The
        // division by 2f must stay in floats: whole numbers would push odd grades off centre.
        for (var i = 0; i <= grade; i++)
            parts.Add(Scratch(Svg("M-10,0Q-5,-4,0,0T10,0").Moved(0, 1 + (i - grade / 2f) * 5.6f), Color.White, 2.4f));
        // True for grades 3 and 4 of those in use. The star sits at the shield's top point and is
        // added last, so it covers the edge there.
        if (grade > 2)
            parts.Add(Solid(SoftStar(0, -24, 8.5f), Sun));
        return [.. parts];
    }

    /// <summary>
    /// Faces 1 to 5 are matched by number; the last case takes 6 and also any other value, so a
    /// face out of range shows six pips and does not throw. The plain "dice" entry is the same
    /// drawing as "dice_5".
    /// </summary>
    static IconPart[] Dice(int face)
    {
        // The body has to be the first part, because the pips are appended after it and lie on
        // top.
        List<IconPart> parts = [Solid(Box(-24, -24, 48, 48, 11), Color.Hex("FFFDF6"))];
        // The order matters, as the next line picks by index: 0 is the centre, 1 and 2 are one
        // diagonal, 3 and 4 the other, 5 and 6 the middles of the left and right sides.
        var pips = new (float X, float Y)[] { (0, 0), (-12, -12), (12, 12), (12, -12), (-12, 12), (-12, 0), (12, 0) };
        // Face 3 takes the centre and one diagonal, face 5 adds the other diagonal, and six drops
        // the centre for the two side pips.
        int[] shown = face switch { 1 => [0], 2 => [1, 2], 3 => [0, 1, 2], 4 => [1, 2, 3, 4], 5 => [0, 1, 2, 3, 4], _ => [1, 2, 3, 4, 5, 6] };
        // A single pip is drawn larger, radius 7 against 4.8, and in Coral where the others are
        // Ink.
        parts.AddRange(shown.Select(i => Mark(Circle(pips[i].X, pips[i].Y, face == 1 ? 7 : 4.8f), face == 1 ? Coral : Ink)));
        return [.. parts];
    }

    /// <summary>
    /// The lid is 56 wide against 50 for the box, so it juts out 3 units on each side. The ribbon
    /// runs from y = -12 to 26, where the box ends, and must follow both boxes to stay visible. The
    /// bow's loops are mirror images: a change to one needs the same change with x negated in the
    /// other.
    /// </summary>
    static IconPart[] Gift(Color box, Color ribbon) =>
    [
        Solid(Box(-25, -6, 50, 32, 4), box),
        Solid(Box(-28, -13, 56, 14, 4), box),
        Solid(Box(-6, -12, 12, 38), ribbon),
        Solid(Svg("M-2,-13Q-24,-13,-23,-22Q-21,-31,-9,-24Q-3,-20,-2,-13Z"), ribbon),
        Solid(Svg("M2,-13Q24,-13,23,-22Q21,-31,9,-24Q3,-20,2,-13Z"), ribbon),
    ];
}
