/*
 * Builds the small signs for catches, weather and states, keyed by name in Signs. The "mark_"
 * entries hand a colour and one or more parts to Catch, which sets them on a common disc, so that
 * family keeps one size. The two gold fish start from the shared Fish drawing of Tackle, and the
 * other icons are spelled out in place. Shapes are made when an entry's function is called, not
 * when the dictionary is read.
 */
using Ostrelle.Engine;
using SkiaSharp;
using static Ostrelle.Game.Art.IconPart;
using static Ostrelle.Game.Art.Palette;
using static Ostrelle.Game.Art.Shape;

namespace Ostrelle.Game.Art;

// Marks of a catch, weather and other small signs. They must read at 24 units.
static partial class Icons
{
    /// <summary>
    /// "done" strokes the same tick twice, dark at width 11 and then white at 6.5, which leaves a
    /// dark edge of 2.25 on each side; both paths must stay equal. The rays of "sun" stand 45
    /// degrees apart and start at radius 19, just beyond the disc of 17. "gold_fish_king" moves the
    /// fish down 6 units to make room for the crown. The body in "rage" repeats the outline used by
    /// Fish, and "blocked" that of "shield", so a reshaping there does not carry over by itself.
    /// </summary>
    static Dictionary<string, Func<IconPart[]>> Signs => new()
    {
        ["sun"] = () =>
        [
            .. Enumerable.Range(0, 8).Select(i => Solid(Svg("M-5,-19L0,-29L5,-19Z").Fattened(1.5f).Turned(45 * i), Color.Hex("FFB02E"))),
            Solid(Circle(0, 0, 17), Sun),
            Shine(-7, -6, 0.9f),
        ],
        ["moon"] = () =>
        [
            Solid(Circle(-2, 0, 26).Minus(Circle(12, -8, 21)), Color.Hex("FFE38A")),
            Solid(SoftStar(15, -7, 9), Sky),
        ],
        ["done"] = () => [Solid(Circle(0, 0, 26), Leaf), Scratch(Svg("M-11,1L-3,9L12,-8"), Leaf.Darker(0.6f), 11), Scratch(Svg("M-11,1L-3,9L12,-8"), Color.White, 6.5f)],
        ["open"] = () => [Solid(Circle(0, 0, 26), Color.Hex("D9CCAE")), Scratch(Svg("M-9,0L9,0"), Color.White, 6.5f)],
        ["warning"] = () =>
        [
            Solid(Svg("M0,-24L26,21L-26,21Z").Fattened(6), Sun),
            Scratch(Svg("M0,-9L0,7"), Line, 6),
            Mark(Circle(0, 15.5f, 3.4f), Line),
        ],
        ["mark_quest"] = () => Catch(Coral, Scratch(Lettering.Word("!", 0, 0, 23), Color.White, 8)),
        ["mark_rare"] = () => Catch(Rose, Mark(Svg("M-9,-12L9,-12L16,-4L0,14L-16,-4Z"), Color.White)),
        ["mark_boss"] = () => Catch(Color.Hex("7A4FD0"), Mark(Svg("M-15,-9L-7,-1L0,-13L7,-1L15,-9L12,12L-12,12Z").Fattened(2), Sun)),
        ["mark_epic"] = () => Catch(Color.Hex("E0529E"), Mark(SoftStar(0, 0, 16), Sun)),
        ["mark_new"] = () => Catch(Leaf, Mark(Twinkle(0, 0, 20).Fattened(2.5f), Color.White)),
        ["mark_big"] = () => Catch(Sky, Mark(Svg("M0,-16L15,0L7,0L7,14L-7,14L-7,0L-15,0Z").Fattened(2), Color.White)),
        ["mark_contest"] = () => Catch(Sun, Mark(Svg("M-10,-14L10,-14Q11,4,0,5Q-11,4,-10,-14ZM-3,4L3,4L3,9L9,9L9,14L-9,14L-9,9L-3,9Z"), Color.White)),
        ["mark_daily"] = () => Catch(Sea5, Mark(Box(-11, -15, 22, 30, 4), Color.White), Mark(Svg(SmallFish).Scaled(0.55f).Moved(0, -2), Coral)),
        ["gold_bar"] = () =>
        [
            Solid(Svg("M-17,-13L17,-13L27,16L-27,16Z").Fattened(3), Gold),
            Mark(Svg("M-15,-13L15,-13L18,-3L-18,-3Z").Fattened(1), Gold.Lighter(0.55f)),
            Mark(SoftStar(0, 7, 7), Gold.Darker(0.35f)),
            Shine(-13, -9),
        ],
        ["gold_fish"] = () => Fish(Sun),
        ["gold_fish_king"] = () =>
        [
            .. Fish(Gold).Select(part => part.By(SKMatrix.CreateTranslation(0, 6))),
            Solid(Svg("M-20,-14L-14,-8L-8,-18L-2,-8L4,-14L2,-3L-18,-3Z"), Coral),
        ],
        ["rage"] = () =>
        [
            Solid(Svg("M-27,0C-18,-19,5,-18,14,-5L25,-15Q28,-16,27,-12Q23,0,27,12Q28,16,25,15L14,5C5,18,-18,19,-27,0Z"), Color.Hex("F0483E")),
            Mark(Circle(-13, 0, 4.6f), Color.White),
            Mark(Circle(-14, 0.5f, 2.3f), Line),
            Scratch(Svg("M-20,-8L-7,-4"), Line, 3.2f),
            Scratch(Svg("M-19,-20L-23,-27M-7,-21L-7,-29M5,-19L10,-26"), Sun, 4),
        ],
        ["blocked"] = () =>
        [
            Solid(Svg("M0,-27Q12,-20,25,-20L25,-2Q23,16,0,27Q-23,16,-25,-2L-25,-20Q-12,-20,0,-27Z"), Leaf),
            Scratch(Svg("M-11,-1L-3,8L12,-9"), Color.White, 7),
        ],
    };

    /// <summary>
    /// The disc goes first and the signs follow in the order given, so later ones cover earlier
    /// ones. A sign should fit within radius 27 of (0, 0); nothing clips it to the disc.
    /// </summary>
    static IconPart[] Catch(Color color, params IconPart[] sign) => [Solid(Circle(0, 0, 27), color), .. sign];
}
