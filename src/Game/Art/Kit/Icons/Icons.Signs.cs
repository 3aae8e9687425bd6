using Ostrelle.Engine;
using static Ostrelle.Game.Art.IconPart;
using static Ostrelle.Game.Art.Palette;
using static Ostrelle.Game.Art.Shape;

namespace Ostrelle.Game.Art;

// Weather, dice and other small signs.
static partial class Icons
{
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
    };
}
