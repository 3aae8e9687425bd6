/*
 * Holds the recipes for the icons of currencies, rewards and ratings, each a list of parts around
 * the origin in a box of 68. The order within a list is the order of painting, so marks, scratches
 * and shine must follow the solid piece they lie on. IconPainter puts the outline behind solids
 * and tubes only; marks and scratches get none. Note and Ticket build the pieces that need a
 * common turn.
 */
using Ostrelle.Engine;
using static Ostrelle.Game.Art.IconPart;
using static Ostrelle.Game.Art.Palette;
using static Ostrelle.Game.Art.Shape;

namespace Ostrelle.Game.Art;

// What the player earns and spends.
static partial class Icons
{
    /// <summary>
    /// The letter on a bank note, dark enough to stand out from the cream circle beneath it.
    /// </summary>
    static readonly Color Print = Color.Hex("2F7D55");

    /// <summary>
    /// Each read builds a new dictionary, so a caller that looks up often should keep it; the parts
    /// themselves are made only when an entry is called. The empty star is a mark of 30 and the
    /// full one a solid of 28, because the outline adds about 3.4 around a solid and brings the two
    /// close in size. The half star cuts the solid at x = 0 and lays the left half over the empty
    /// one.
    /// </summary>
    static Dictionary<string, Func<IconPart[]>> Money => new()
    {
        ["coin"] = () =>
        [
            Solid(Circle(0, 0, 27.5f), Sun),
            Scratch(Circle(0, 0, 20), Sun.Darker(0.30f).WithAlpha(0.55f), 2),
            Mark(Svg(SmallFish).Scaled(0.98f), Color.Hex("B07730")),
            Mark(Circle(-8, -2, 1.5f), Sun),
            Shine(-14, -15),
        ],
        ["bucks"] = () =>
        [
            Solid(Box(-25, -23, 54, 36, 5).Turned(-7), Leaf.Darker(0.22f)),
            .. Note(-1, 4, -9),
        ],
        ["energy"] = () =>
        [
            Solid(Svg("M7,-26L-15,4L-2,4L-7,26L16,-6L3,-6Z").Fattened(4), Color.Hex("2FC3F2")),
        ],
        ["gotcha"] = () =>
        [
            Solid(Svg("M0,23L-9,20Q-28,9,-27,-5Q-27,-14,-18,-15Q-15,-25,-5.5,-22Q0,-28,5.5,-22Q15,-25,18,-15Q27,-14,27,-5Q28,9,9,20Z"), Grape),
            Scratch(Svg("M-3,14L-7,-14M3,14L7,-14M-7,14L-18,-5M7,14L18,-5"), Grape.Darker(0.42f).WithAlpha(0.75f), 2.2f),
            Solid(Circle(0, 17, 7.5f), Cream),
            Shine(-14, -11),
        ],
        ["friend"] = () =>
        [
            Solid(Svg("M0,26C-14,15,-28,4,-28,-9C-28,-19,-20,-25,-12,-25C-7,-25,-2,-22,0,-17C2,-22,7,-25,12,-25C20,-25,28,-19,28,-9C28,4,14,15,0,26Z"), Rose),
            Mark(Circle(-7, -3, 2.4f), Line),
            Mark(Circle(7, -3, 2.4f), Line),
            Scratch(Svg("M-5,4Q0,9,5,4"), Line, 2.2f),
            Shine(-16, -14),
        ],
        ["exp"] = () =>
        [
            Solid(SoftStar(0, 1, 28), Sky),
            Scratch(Lettering.Word("XP", 0, 3, 11, 54), Sky.Darker(0.7f), 7),
            Scratch(Lettering.Word("XP", 0, 3, 11, 54), Color.White, 3.4f),
        ],
        ["star"] = () => [Solid(SoftStar(0, 1, 28), Sun), Shine(-6, -10)],
        ["star0"] = () => [Mark(SoftStar(0, 1, 30), Color.Hex("D9C59A"))],
        ["star_half"] = () =>
        [
            Mark(SoftStar(0, 1, 30), Color.Hex("D9C59A")),
            Solid(SoftStar(0, 1, 28).And(Box(-40, -40, 40, 80)), Sun),
            Shine(-6, -10),
        ],
        ["ticket"] = () => Ticket(Grape, Mark(SoftStar(0, 0, 8), Color.White)),
        ["gold_ticket"] = () => Ticket(Sun, Mark(SoftStar(0, 0, 8), Color.White)),
        ["vip"] = () =>
        [
            Solid(Svg("M-17,-20L17,-20L28,-7L0,25L-28,-7Z"), Color.Hex("4FC3F0")),
            Scratch(Svg("M-27,-7L27,-7M-10,-7L0,24L10,-7L0,-19Z"), Color.White.WithAlpha(0.72f), 2),
            Shine(-14, -13, 0.8f),
        ],
    };

    /// <summary>One big and one small light, for glossy things.</summary>
    static IconPart Shine(float x, float y, float size = 1) =>
        Mark(Circle(x, y, 2.9f * size).Plus(Circle(x + 4.6f * size, y - 3.6f * size, 1.5f * size)), Color.White.WithAlpha(0.9f));

    /// <summary>A bank note around its middle.</summary>
    static IconPart[] Note(float x, float y, float turn) =>
    [
        Solid(Box(-27.5f, -17.5f, 55, 35, 5).Turned(turn).Moved(x, y), Leaf),
        Scratch(Box(-22, -12, 44, 24, 2).Turned(turn).Moved(x, y), Leaf.Lighter(0.62f), 1.8f),
        Mark(Circle(0, 0, 10).Turned(turn).Moved(x, y), Cream),
        Scratch(Lettering.Word("B", 0.4f, 0, 9.6f).Turned(turn).Moved(x, y), Print, 3),
        Mark(Circle(-15, 0, 1.9f).Plus(Circle(15, 0, 1.9f)).Turned(turn).Moved(x, y), Cream),
    ];

    /// <summary>
    /// The sign is passed upright around the origin and turned here by the same -14 degrees as
    /// paper and lines, so callers must not turn it themselves. The notches are cut while the paper
    /// is still level, when its short ends lie at x = -28 and 28.
    /// </summary>
    static IconPart[] Ticket(Color color, IconPart sign) =>
    [
        Solid(Box(-28, -15, 56, 30, 3).Minus(Circle(-28, 0, 5)).Minus(Circle(28, 0, 5)).Turned(-14), color),
        Scratch(Svg("M-17,-10L-17,10M17,-10L17,10").Turned(-14), color.Lighter(0.5f), 1.6f),
        sign with { Path = sign.Path.Turned(-14) },
    ];
}
