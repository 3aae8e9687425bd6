/*
 * Builds the icons for prizes, contests, tools and the actions of buttons, keyed by name in
 * Things. Crown, Trophy and Medal draw the award shapes from colours passed in; Rewards calls the
 * same helpers for its silver, bronze and coloured versions. Gift is borrowed the other way, from
 * the helpers beside Rewards. Reading Things only sets up names and functions, and the shapes are
 * made when a function is called.
 */
using Ostrelle.Engine;
using static Ostrelle.Game.Art.IconPart;
using static Ostrelle.Game.Art.Palette;
using static Ostrelle.Game.Art.Shape;

namespace Ostrelle.Game.Art;

// Prizes, contests and the things that buttons do.
static partial class Icons
{
    /// <summary>
    /// Path text for the outer flame, shared by "flame" at full size and "rod_power" at 0.56. As a
    /// constant it needs no initialiser at run time, so it does not depend on the order in which
    /// static fields are set. The inner flame is separate and is fitted to this outline by
    /// eye-level numbers in both entries, so check both after a change.
    /// </summary>
    const string Flame = "M-2,-29Q4,-15,12,-10Q25,2,19,15Q13,27,0,27Q-16,27,-20,13Q-23,0,-13,-10Q-12,-3,-7,-2Q-9,-18,-2,-29Z";

    /// <summary>
    /// The shackle of "lock" ends at y = 0 on both sides, behind a body that starts at -5, while in
    /// "unlock" the right end stops at (10, -17) and hangs free. "scale" lists the fish before the
    /// pan, so the pan hides its lower part. In "duel" the second rod crosses over the first, and
    /// each grip follows its own rod to cover the end. "tag" strokes the same sign at 8 and then at
    /// 4, leaving an edge of 2. "ruler" turns the body and the ticks by the same -33; changing one
    /// alone would slide the marks off the wood.
    /// </summary>
    static Dictionary<string, Func<IconPart[]>> Things => new()
    {
        ["crown"] = () => Crown(Sun),
        ["gift"] = () => Gift(Sky, Sun),
        ["lock"] = () =>
        [
            Tube(Svg("M-13,0L-13,-10A13,13,0,0,1,13,-10L13,0"), Steel, 7),
            Solid(Box(-22, -5, 44, 31, 7), Sun),
            Mark(Circle(0, 7, 4.6f).Plus(Svg("M-2,8L2,8L3.4,18L-3.4,18Z")), Line),
        ],
        ["unlock"] = () =>
        [
            Tube(Svg("M-13,0L-13,-13A12,12,0,0,1,10,-17"), Steel, 7),
            Solid(Box(-22, -5, 44, 31, 7), Leaf),
            Mark(Circle(0, 7, 4.6f).Plus(Svg("M-2,8L2,8L3.4,18L-3.4,18Z")), Line),
        ],
        ["trophy"] = () => Trophy(Sun),
        ["contest"] = () => Medal(Sun, Coral, Sky, Scratch(Lettering.Word("1", -2, -8, 13), Color.Hex("9A5B2E"), 4.4f)),
        ["contest_most"] = () => Medal(Sun, Coral, Sky,
            Mark(Svg(SmallFish).Scaled(0.46f).Moved(-1, -13), Sea7), Mark(Svg(SmallFish).Scaled(0.46f).Moved(1, -4), Coral)),
        ["contest_big"] = () => Medal(Sun, Grape, Leaf, Mark(Svg(SmallFish).Scaled(0.8f).Moved(0, -8), Sea7)),
        ["duel"] = () =>
        [
            Scratch(Svg("M-21,-22Q-29,-8,-17,6M21,-22Q29,-8,17,6"), Color.White, 2),
            Tube(Segment(21, -23, -14, 15), Color.Hex("F6CF78"), 6),
            Solid(Box(-27, 11, 17, 15, 6), Coral),
            Tube(Segment(-21, -23, 14, 15), Color.Hex("8FDDEA"), 6),
            Solid(Box(10, 11, 17, 15, 6), Color.Hex("2FA5BE")),
        ],
        ["clock"] = () =>
        [
            Solid(Box(-5, -30, 10, 9, 3), Color.Hex("7F9AAC")),
            Solid(Box(-4, -29, 8, 7, 2).Turned(42), Color.Hex("7F9AAC")),
            Solid(Circle(0, 3, 24), Coral),
            Solid(Circle(0, 3, 16.5f), Cream),
            Scratch(Svg("M0,-7L0,4L7,8"), Line, 4),
        ],
        ["camera"] = () =>
        [
            Solid(Box(-10, -24, 20, 14, 4), Color.Hex("7F9AAC")),
            Solid(Box(-28, -16, 56, 40, 8), Color.Hex("93ABBA")),
            Solid(Circle(0, 4, 13), Color.Hex("D9E6EC")),
            Solid(Circle(0, 4, 8.5f), Color.Hex("3E86B8")),
            Mark(Circle(-3, 1, 2.4f), Color.White),
            Mark(Circle(20, -8, 2.4f), Coral),
        ],
        ["wrench"] = () =>
            [Solid(Svg("M-21,17L3,-7Q-1,-20,11,-25Q15,-26,18,-25L10,-17L12,-10L19,-8L27,-16Q29,-3,19,1Q13,3,8,1L-16,25Q-24,27,-21,17Z").Fattened(2), Color.Hex("9DB4C3"))],
        ["up"] = () => [Solid(Svg("M0,-27L25,-1L12,-1L12,25L-12,25L-12,-1L-25,-1Z").Fattened(1.5f), Leaf), Shine(-6, -10, 0.9f)],
        ["down"] = () => [Solid(Svg("M0,27L25,1L12,1L12,-25L-12,-25L-12,1L-25,1Z").Fattened(1.5f), Coral)],
        ["tag"] = () =>
        [
            Solid(Svg("M-9,-25L20,-25Q26,-25,26,-19L25,2Q24,6,19,10L-1,25Q-6,28,-9,23L-27,0Q-29,-4,-26,-8L-16,-21Q-13,-25,-9,-25Z"), Leaf),
            Mark(Circle(16, -14, 4.2f), Color.White),
            Scratch(Lettering.Word("$", -3, 1, 16), Print, 8),
            Scratch(Lettering.Word("$", -3, 1, 16), Color.White, 4),
        ],
        ["chest"] = () =>
        [
            Solid(Box(-27, -2, 54, 27, 5), Wood),
            Solid(Svg("M-27,0L-27,-10Q-27,-24,-13,-24L13,-24Q27,-24,27,-10L27,0Z"), Wood),
            Solid(Box(-28, -5, 56, 7, 1), Sun),
            Solid(Box(-6.5f, -8, 13, 15, 3.5f), Sun),
            Mark(Circle(0, 0, 2), Line),
        ],
        ["shield"] = () =>
        [
            Solid(Svg("M0,-27Q12,-20,25,-20L25,-2Q23,16,0,27Q-23,16,-25,-2L-25,-20Q-12,-20,0,-27Z"), Sky),
            Mark(Svg("M0,-20Q9,-15,18,-14L18,-2Q16,11,0,19Z"), Color.White.WithAlpha(0.35f)),
        ],
        ["flame"] = () =>
        [
            Solid(Svg(Flame), Color.Hex("FF6A3D")),
            Mark(Svg("M2,-6Q4,2,10,8Q13,21,1,23Q-11,22,-9,10Q-7,5,-4,8Q-3,0,2,-6Z"), Color.Hex("FFCB3D")),
        ],
        ["magnet"] = () =>
        [
            Solid(Svg("M-25,-24L-9,-24L-9,2A9,9,0,0,0,9,2L9,-24L25,-24L25,2A25,24,0,0,1,-25,2Z"), Coral),
            Solid(Box(-25, -25, 16, 13, 2), Color.Hex("FDFDFA")),
            Solid(Box(9, -25, 16, 13, 2), Color.Hex("FDFDFA")),
        ],
        ["scale"] = () =>
        [
            Solid(Box(-5, 2, 10, 11), Color.Hex("93ABBA")),
            Solid(Box(-23, 9, 46, 17, 5), Coral),
            Mark(Circle(0, 17.5f, 3.8f), Color.White),
            Solid(Svg(SmallFish).Scaled(1.05f).Moved(2, -17), Color.Hex("3FB2D4")),
            Solid(Svg("M-27,-12L27,-12Q24,5,8,5L-8,5Q-24,5,-27,-12Z"), Color.Hex("EFF5F7")),
        ],
        ["ruler"] = () =>
        [
            Solid(Box(-28, -10, 56, 20, 4).Turned(-33), Color.Hex("F5CE78")),
            Scratch(Svg("M-19,-8L-19,-2M-9.5,-8L-9.5,1M0,-8L0,-2M9.5,-8L9.5,1M19,-8L19,-2").Turned(-33), Color.Hex("9A6B2E"), 2.6f),
        ],
        ["music"] = () =>
        [
            Solid(Svg("M-14,-17L23,-26L23,-13L-14,-4Z"), Sky),
            Solid(Box(-14, -14, 6, 31), Sky),
            Solid(Box(17, -21, 6, 32), Sky),
            Solid(Circle(-17, 16, 9.5f), Sky),
            Solid(Circle(14, 11, 9.5f), Sky),
        ],
        ["sound"] = () =>
        [
            Solid(Svg("M-26,-9L-15,-9L3,-24L3,24L-15,9L-26,9Z").Fattened(1.5f), Leaf),
            Tube(Svg("M12,-11Q18,0,12,11"), Leaf, 4.5f),
            Tube(Svg("M20,-18Q30,0,20,18"), Leaf, 4.5f),
        ],
        ["heart"] = () => [Solid(Svg("M0,26C-14,15,-28,4,-28,-9C-28,-19,-20,-25,-12,-25C-7,-25,-2,-22,0,-17C2,-22,7,-25,12,-25C20,-25,28,-19,28,-9C28,4,14,15,0,26Z"), Coral), Shine(-16, -14)],
        ["present_box"] = () =>
        [
            Solid(Box(-25, -8, 50, 34, 4), Rose),
            Solid(Box(-28, -15, 56, 14, 4), Rose),
            Solid(Box(-6, -14, 12, 40), Cream),
            Mark(Svg("M0,20C-6,15,-11,10,-11,5C-11,1,-8,-1,-5,-1C-3,-1,-1,0,0,2C1,0,3,-1,5,-1C8,-1,11,1,11,5C11,10,6,15,0,20Z").Moved(0, 1), Coral),
        ],
    };

    /// <summary>
    /// Only the metal takes the colour; the three balls stay Sky and Coral. Their centres are set
    /// by hand to the points of the outline, (-24, -13) and (24, -13) exactly and the middle one a
    /// unit above (0, -20), so moving a point means moving its ball.
    /// </summary>
    static IconPart[] Crown(Color color) =>
    [
        Solid(Svg("M-24,-13L-11,0L0,-20L11,0L24,-13L20,22L-20,22Z").Fattened(1.5f), color),
        Solid(Circle(0, -21, 6.2f), Sky),
        Solid(Circle(-24, -13, 5.2f), Coral),
        Solid(Circle(24, -13, 5.2f), Coral),
    ];

    /// <summary>
    /// Handles come first so that the cup covers their inner ends. The stem spans y = 4 to 17,
    /// overlapping the cup, which ends at 9, and the base, which starts at 16, so no gap shows
    /// between them. The stem is a darker shade of the given colour, while the base is Wood and the
    /// star white for every trophy.
    /// </summary>
    static IconPart[] Trophy(Color color) =>
    [
        Tube(Svg("M-14,-16L-25,-16Q-25,0,-11,2M14,-16L25,-16Q25,0,11,2"), color, 5),
        Solid(Box(-4, 4, 8, 13), color.Darker(0.2f)),
        Solid(Box(-14, 16, 28, 10, 3), Wood),
        Solid(Svg("M-18,-25L18,-25Q19,9,0,9Q-19,9,-18,-25Z"), color),
        Mark(SoftStar(0, -11, 7.5f), Color.White),
    ];

    /// <summary>
    /// The two ribbon tails start at y = 5 and the disc reaches down to -8 + 20 = 12, so the disc,
    /// drawn after them, hides their upper ends. The Cream face leaves a coloured rim of 20 - 13 =
    /// 7 units. Signs are placed in icon coordinates, not relative to the medal, so callers centre
    /// them near (0, -8) and keep within 13 units of it. Several may be passed, as "contest_most"
    /// does with its two fish; with none the face stays blank.
    /// </summary>
    static IconPart[] Medal(Color color, Color left, Color right, params IconPart[] signs) =>
    [
        Solid(Svg("M-12,5L-19,26L-10,22L-4,28L1,8Z"), left),
        Solid(Svg("M12,5L19,26L10,22L4,28L-1,8Z"), right),
        Solid(Circle(0, -8, 20), color),
        Solid(Circle(0, -8, 13), Cream),
        .. signs,
    ];
}
