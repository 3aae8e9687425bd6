/*
 * Builds the icons for fishing gear, keyed by name in Tackle, together with the fish and ticket
 * drawings that go with them. Fish is the common full-size fish: "fish" uses it here and the gold
 * fish of Signs recolour it. SmallReel draws the reel in a colour of the caller's choice, and
 * BingoTicket picks its colour by kind. Rods and hooks are mostly strokes laid over each other, so
 * the order of parts decides which piece crosses in front.
 */
using Ostrelle.Engine;
using static Ostrelle.Game.Art.IconPart;
using static Ostrelle.Game.Art.Palette;
using static Ostrelle.Game.Art.Shape;

namespace Ostrelle.Game.Art;

// Rods, reels and all that hangs on a line.
static partial class Icons
{
    /// <summary>
    /// The line in "rod" is one path stroked at 5.5 and then in white at 2, so 1.75 of the darker
    /// colour shows on either side. "rod_power" scales the flames about the origin and only then
    /// moves them to the corner; in the other order the offset would shrink too. Its inner flame
    /// repeats the path from the "flame" entry of Things, while the outer one shares the Flame
    /// constant. "bingo_ticket" always shows kind 2, but BingoTicket is open to other callers and
    /// uses kind directly as an index, so it must lie within Grades.
    /// </summary>
    static Dictionary<string, Func<IconPart[]>> Tackle => new()
    {
        ["fish"] = () => Fish(OrangeFish),
        ["rod"] = () =>
        [
            Scratch(Svg("M22,-23Q28,-6,23,9"), Line, 5.5f),
            Scratch(Svg("M22,-23Q28,-6,23,9"), Color.White, 2),
            Tube(Segment(21, -24, -8, 7), Color.Hex("3FBBD6"), 6.5f),
            Tube(Segment(-9, 8, -23, 23), Wood, 9),
            Solid(Circle(-4, 7, 8.5f), Color.Hex("9FB5C2")),
            Solid(Circle(22, 10, 5), Coral),
        ],
        ["line"] = () =>
        [
            Solid(Box(-17, -20, 34, 40), Color.Hex("2FA0BC")),
            Scratch(Svg("M-16,-11L16,-7M-16,-3L16,1M-16,5L16,9"), Sea1.WithAlpha(0.85f), 2.4f),
            Solid(Box(-24, -27, 48, 12, 5), Color.Hex("F6CF78")),
            Solid(Box(-24, 15, 48, 12, 5), Color.Hex("F6CF78")),
        ],
        ["lure"] = () =>
        [
            Tube(Svg("M-14,10Q-17,21,-8,21Q-3,21,-1,15M9,10Q6,21,15,20Q20,19,22,13"), Color.Hex("DCE6EB"), 2.6f),
            Tube(Circle(26, -5, 2), Steel, 2.6f),
            Solid(Svg("M-27,2C-20,-15,6,-18,23,-8Q29,-3,25,2C12,14,-14,16,-27,2Z"), Sun),
            Mark(Svg("M-27,2C-20,-15,6,-18,23,-8Q27,-5,26,-3Q0,-7,-27,2Z"), Coral),
            Scratch(Svg("M2,-4Q5,2,2,8M10,-4Q13,1,10,6"), Color.Hex("8A4B2A"), 2.6f),
            Mark(Circle(-15, -1, 5), Color.White),
            Scratch(Circle(-15, -1, 5), Line, 1.4f),
            Mark(Circle(-15, -1, 2.4f), Line),
        ],
        ["hook"] = () =>
        [
            Tube(Svg("M11,-13L11,9A12.5,12.5,0,0,1,-14,9L-14,5M-14,5L-7,10"), Steel, 6.5f),
            Tube(Circle(11, -19, 5.5f), Steel, 4),
            Solid(Twinkle(-11, -14, 12).Fattened(2), Sun),
        ],
        ["reel"] = () => SmallReel(Color.Hex("2596B4")),
        ["oil"] = () =>
        [
            Solid(Box(-6, -27, 12, 10, 2), Coral),
            Solid(Svg("M-10,-18L10,-18Q19,-12,19,-3L19,20Q19,26,13,26L-13,26Q-19,26,-19,20L-19,-3Q-19,-12,-10,-18Z"), Sun),
            Mark(Svg("M0,-4Q9,7,9,12A9,9,0,0,1,-9,12Q-9,7,0,-4Z"), Cream),
        ],
        ["hook_power"] = () =>
        [
            Tube(Svg("M4,-17L4,7A11,11,0,0,1,-18,7L-18,3M-18,3L-11,8"), Steel, 6),
            Tube(Circle(4, -22, 4.5f), Steel, 3.6f),
            Solid(Svg("M17,-14L7,5L15,5L12,22L27,-1L18,-1Z").Fattened(2), Sun),
        ],
        ["rod_power"] = () =>
        [
            Tube(Segment(22, -24, -8, 7), Color.Hex("3FBBD6"), 6.5f),
            Tube(Segment(-9, 8, -22, 22), Wood, 9),
            Solid(Svg(Flame).Scaled(0.56f).Moved(11, 10), Color.Hex("FF6A3D")),
            Mark(Svg("M2,-6Q4,2,10,8Q13,21,1,23Q-11,22,-9,10Q-7,5,-4,8Q-3,0,2,-6Z").Scaled(0.5f).Moved(11, 11), Color.Hex("FFCB3D")),
        ],
        ["can"] = () =>
        [
            Solid(Svg("M-18,-17L18,-17L18,20Q0,29,-18,20Z"), Color.Hex("93ABBA")),
            Solid(Svg("M-18,-7Q0,0,18,-7L18,11Q0,18,-18,11Z"), Coral),
            Mark(Svg(SmallFish).Scaled(0.62f).Moved(0, 5), Cream),
            Solid(Oval(0, -18, 18, 7), Color.Hex("C6D5DD")),
            Solid(Svg("M-16,-20L-12,-29L18,-24L17,-18Z"), Steel),
        ],
        ["pearl"] = () =>
        [
            Solid(Svg("M-27,1Q-25,-25,0,-25Q25,-25,27,1Z"), Color.Hex("F2A2B8")),
            Scratch(Svg("M0,-21L0,-2M-11,-19L-6,-2M11,-19L6,-2M-20,-12L-12,-2M20,-12L12,-2"), Rose.Darker(0.25f), 2),
            Solid(Svg("M-27,3Q0,14,27,3Q24,23,0,24Q-24,23,-27,3Z"), Color.Hex("F2A2B8")),
            Solid(Circle(0, 2, 10), Color.Hex("FFFDF6")),
            Mark(Circle(-3, -1, 2.8f), Color.White),
        ],
        ["bingo_ticket"] = () => BingoTicket(2),
    };

    /// <summary>Seven kinds of ticket, in the colours of the grades.</summary>
    public static IconPart[] BingoTicket(int kind) => Ticket(Grades[kind], Mark(Svg(SmallFish).Scaled(0.75f), Color.White));

    /// <summary>
    /// The fish faces left with its nose at x = -27. Only the body takes the colour given. The
    /// white glint is set one unit up and left of the eye's centre and comes last, or the eye would
    /// hide it.
    /// </summary>
    static IconPart[] Fish(Color color) =>
    [
        Solid(Svg("M-27,0C-18,-19,5,-18,14,-5L25,-15Q28,-16,27,-12Q23,0,27,12Q28,16,25,15L14,5C5,18,-18,19,-27,0Z"), color),
        Mark(Circle(-15, -3, 3.5f), Line),
        Mark(Circle(-16, -4, 1.1f), Color.White),
    ];

    /// <summary>
    /// The reel is centred on (-1, 2), not on the origin, so the holes are turned about that point;
    /// without it they would drift off the disc. Six holes stand 60 degrees apart, starting at 30.
    /// With their centres 16 units out and a radius of 4 they cover the ring from 12 to 20, clear
    /// of the hub at 7.5 and the rim at 24.5. The crank and its knob come last, over the hub.
    /// </summary>
    static IconPart[] SmallReel(Color color) =>
    [
        Solid(Box(-5, -30, 10, 12, 3), Color.Hex("7F9AAC")),
        Solid(Circle(-1, 2, 24.5f), color),
        .. Enumerable.Range(0, 6).Select(i => Mark(Circle(-1, 2 - 16, 4).Turned(60 * i + 30, -1, 2), color.Darker(0.5f))),
        Solid(Circle(-1, 2, 7.5f), Sun),
        Tube(Segment(0, 2, 19, 18), Color.Hex("F1F6F8"), 5.5f),
        Solid(Circle(20, 19, 7.5f), Coral),
    ];
}
