/*
 * Builds vector icons for places a button can open, such as mail, shop, aquarium and help, looked
 * up by string name. An entry of Places is a function that returns its IconPart array, so no shape
 * is built until that function is called. Simple icons list their parts inline, while Gear, Awning
 * and LittleFish work out shapes that repeat or have to scale together. Coordinates are centred on
 * (0, 0), negative y is up, and drawings reach roughly 30 units each way. Parts are listed from
 * back to front, so their order in an array is part of the picture.
 */
using Ostrelle.Engine;
using static Ostrelle.Game.Art.IconPart;
using static Ostrelle.Game.Art.Palette;
using static Ostrelle.Game.Art.Shape;

namespace Ostrelle.Game.Art;

// Where buttons lead to: shops, lists, people, options.
static partial class Icons
{
    /// <summary>
    /// Shared by the heads in "friends" and "add_friend", so that people keep one skin tone when
    /// either icon is edited.
    /// </summary>
    static readonly Color Skin = Color.Hex("FFDDB8");
    /// <summary>
    /// Used by the fish inside "aquarium" here and by the "fish" entry of Tackle; a change
    /// recolours both.
    /// </summary>
    static readonly Color OrangeFish = Color.Hex("FF914D");

    /// <summary>
    /// Each read makes a new dictionary, so adding to a returned one does not affect the next read.
    /// Entries are set through the indexer: a key written twice would not throw, the later one
    /// would replace the earlier. Hair in "friends" and "add_friend" is intersected with the same
    /// circle as the head, so both circles must be changed together or the hair leaves the skull.
    /// In "card" the picture, fish and text lines are all turned by -5 like the front card, which
    /// keeps them square to it. The back card turns about (3, 0), its own middle: -17 + 40 / 2 = 3.
    /// </summary>
    static Dictionary<string, Func<IconPart[]>> Places => new()
    {
        ["settings"] = () =>
        [
            Solid(Gear(28, 20, 8).Minus(Circle(0, 0, 7)), Color.Hex("8FA9BA")),
            Scratch(Circle(0, 0, 10.5f), Color.Hex("5D7C92"), 4),
        ],
        ["mail"] = () =>
        [
            Solid(Box(-28, -20, 56, 40, 6), Color.Hex("FBE7C0")),
            Scratch(Svg("M-25,-16L0,5L25,-16M-25,17L-8,1M25,17L8,1"), Color.Hex("5B4A43"), 1.8f),
            Solid(Circle(0, 4, 7.5f), Coral),
        ],
        ["friends"] = () =>
        [
            Solid(Svg("M0,24L0,10Q1,-1,14,-1Q29,-1,29,14L29,24Z"), Color.Hex("2FA5BE")),
            Solid(Circle(14, -10, 9.5f), Skin),
            Solid(Svg("M-29,25L-29,14Q-29,0,-9,0Q11,0,11,14L11,25Z"), Coral),
            Solid(Circle(-9, -11, 12), Skin),
            Mark(Circle(-9, -11, 12).And(Svg("M-22,-24L4,-24L4,-11Q-9,-21,-22,-11Z")), Color.Hex("8B5230")),
        ],
        ["add_friend"] = () =>
        [
            Solid(Svg("M-27,25L-27,14Q-27,0,-6,0Q15,0,15,14L15,25Z"), Sky),
            Solid(Circle(-6, -11, 12.5f), Skin),
            Mark(Circle(-6, -11, 12.5f).And(Svg("M-20,-25L8,-25L8,-11Q-6,-21,-20,-11Z")), Color.Hex("8B5230")),
            Solid(Svg("M14,-1L20,-1L20,5L26,5L26,11L20,11L20,17L14,17L14,11L8,11L8,5L14,5Z").Fattened(2), Leaf),
        ],
        ["box"] = () =>
        [
            Tube(Svg("M-9,-16L-9,-21Q-9,-25,-5,-25L5,-25Q9,-25,9,-21L9,-16"), Color.Hex("93A9B7"), 5),
            Solid(Box(-28, -15, 56, 39, 7), Coral),
            Solid(Box(-28, -15, 56, 15, 6), Coral),
            Solid(Box(-7, -5, 14, 12, 3), Sun),
            Mark(Circle(0, 1, 1.9f), Line),
        ],
        ["shop"] = () =>
        [
            Solid(Box(-23, -6, 46, 32, 3), Cream),
            Solid(Box(-17, 3, 14, 12, 2), Sea3),
            Solid(Box(3, 3, 13, 23, 2), Wood),
            .. Awning(),
        ],
        ["aquarium"] = () =>
        [
            Solid(Svg("M-15,-22L15,-22Q13,-17,18,-13Q29,-5,28,6Q26,24,12,25L-12,25Q-26,24,-28,6Q-29,-5,-18,-13Q-13,-17,-15,-22Z"), Color.Hex("CFF1F5")),
            Mark(Svg("M-25,-1Q-18,-6,-11,-1T3,-1T17,-1T25,-1Q28,14,19,20Q16,22,12,22L-12,22Q-24,20,-25,6Z"), Color.Hex("4DBFE8")),
            Solid(Box(-17, -26, 34, 6, 3), Color.Hex("E4F8FA")),
            .. LittleFish(0, 10, 0.78f, OrangeFish),
            Shine(-18, -3, 0.8f),
        ],
        ["album"] = () =>
        [
            Solid(Box(-19, -26, 45, 53, 6), Cream),
            Solid(Box(-25, -27, 47, 52, 6), Color.Hex("1F8FB0")),
            Mark(Svg("M-25,-21Q-25,-27,-19,-27L-15,-27L-15,25L-19,25Q-25,25,-25,19Z"), Sea7.WithAlpha(0.65f)),
            Mark(Svg(SmallFish).Scaled(0.8f).Moved(4, -6), Cream),
            Mark(Circle(-2.5f, -7.5f, 1.2f), Sea7),
            Scratch(Segment(-4, 12, 11, 12), Cream.WithAlpha(0.8f), 3),
        ],
        ["road"] = () =>
        [
            Solid(Svg("M-28,-17L-10,-23L9,-16L28,-23L28,17L9,24L-10,17L-28,23Z"), Color.Hex("A6D977")),
            Mark(Svg("M-10,-23L9,-16L9,24L-10,17Z"), Color.Hex("5FAE5C").WithAlpha(0.4f)),
            Scratch(Svg("M-19,14L-16,9M-9,4L-4,3M4,3L9,5"), Color.White, 3.6f),
            Solid(Svg("M10,9Q-1,-5,-1,-13A11,11,0,0,1,21,-13Q21,-5,10,9Z"), Coral),
            Mark(Circle(10, -13, 4.2f), Color.White),
        ],
        ["card"] = () =>
        [
            Solid(Box(-17, -25, 40, 50, 5).Turned(9, 3, 0), Cream),
            Solid(Box(-24, -25, 40, 50, 5).Turned(-5), Color.Hex("FFFBEF")),
            Solid(Box(-18, -19, 28, 22, 3).Turned(-5), Color.Hex("7ADCE0")),
            Mark(Svg(SmallFish).Scaled(0.68f).Moved(-4, -8).Turned(-5), Coral),
            Scratch(Svg("M-17,10L8,10M-17,17L0,17").Turned(-5), Color.Hex("D6B27A"), 3),
        ],
        ["news"] = () =>
        [
            Solid(Box(-17, 3, 11, 22, 2).Turned(-4), Color.Hex("FFC76B")),
            Solid(Svg("M-27,-3L16,-24L16,18L-27,8Z").Fattened(2), Coral),
            Solid(Box(13, -10, 12, 17, 5), Cream),
        ],
        ["bell"] = () =>
        [
            Solid(Circle(0, 20, 7), Coral),
            Solid(Svg("M0,-27Q17,-26,18,-6Q18,8,26,13Q28,18,24,18L-24,18Q-28,18,-26,13Q-18,8,-18,-6Q-17,-26,0,-27Z"), Sun),
            Shine(-8, -14),
        ],
        ["globe"] = () =>
        [
            Solid(Circle(0, 0, 27), Color.Hex("46AEEB")),
            Mark(Circle(0, 0, 26.4f).And(Svg("M-19,-24Q-4,-30,6,-24Q8,-18,1,-13Q2,-6,-5,-5Q-10,-3,-14,-9Q-22,-6,-26,-8ZM9,3Q18,-3,28,3L26,14Q20,25,12,22Q14,14,7,12Z")), Leaf),
            Shine(-13, -12),
        ],
        ["book"] = () =>
        [
            Solid(Svg("M0,-17Q-13,-25,-28,-19L-28,17Q-13,12,0,21Z"), Cream),
            Solid(Svg("M0,-17Q13,-25,28,-19L28,17Q13,12,0,21Z"), Cream),
            Scratch(Svg("M-20,-9Q-13,-12,-7,-8M-20,0Q-13,-3,-7,1M20,-9Q13,-12,7,-8M20,0Q13,-3,7,1"), Color.Hex("D2A860"), 2.8f),
        ],
        ["home"] = () =>
        [
            Solid(Box(-19, -4, 38, 29, 3), Cream),
            Solid(Box(-5, 6, 12, 19, 2), Wood),
            Solid(Svg("M0,-26L28,-1L22,4L0,-14L-22,4L-28,-1Z").Fattened(2), Coral),
        ],
        ["anchor"] = () =>
        [
            Tube(Svg("M0,-14L0,22M-12,-8L12,-8M-23,7Q-20,22,0,23Q20,22,23,7"), Steel, 6.5f),
            Tube(Circle(0, -20, 5), Steel, 5),
        ],
        ["exit"] = () =>
        [
            Solid(Box(-25, -26, 32, 52, 4), Wood),
            Mark(Circle(0, 1, 2.6f), Sun),
            Solid(Svg("M4,-5L14,-5L14,-13L28,0L14,13L14,5L4,5Z").Fattened(1.5f), Leaf),
        ],
        ["help"] = () =>
        [
            Solid(Svg("M-18,-25L18,-25Q28,-25,28,-15L28,5Q28,15,18,15L3,15L-9,26L-9,15L-18,15Q-28,15,-28,5L-28,-15Q-28,-25,-18,-25Z"), Sky),
            Scratch(Lettering.Word("?", 0, -5, 21), Color.White, 5),
        ],
    };

    /// <summary>
    /// Joins a disc and evenly spaced teeth into one outline, so the caller can cut the axle hole
    /// through all of it with a single Minus. "settings" calls it with outer 28, inner 20 and 8
    /// teeth.
    /// </summary>
    static SkiaSharp.SKPath Gear(float outer, float inner, int teeth)
    {
        // The disc is 1.5 larger than the inner radius given: 21.5 for an inner of 20, which
        // leaves teeth of 28 - 21.5 = 6.5 units showing.
        var gear = Circle(0, 0, inner + 1.5f);
        // A tooth is a bar from the centre up to the outer radius, so its foot lies inside the
        // disc at any angle and the union has no gap. The step is 360 / teeth, or 0, 45, 90 and so
        // on for 8. The float 360f keeps fractions for counts that do not divide evenly. With zero
        // teeth the loop is skipped and the plain disc comes back.
        for (var i = 0; i < teeth; i++)
            gear = gear.Plus(Box(-5.6f, -outer, 11.2f, outer, 4).Turned(i * 360f / teeth));
        return gear;
    }

    /// <summary>
    /// Yields the striped roof of "shop" lazily; the spread in that entry runs it to the end. It
    /// comes last there, so that the scallops hang over the top of the wall, which starts at y =
    /// -6.
    /// </summary>
    static IEnumerable<IconPart> Awning()
    {
        // Four strips of 13.5 units cover the width from -27 to 27 exactly, so the count, the step
        // and the start must change together.
        for (var i = 0; i < 4; i++)
        {
            // For i = 0 this gives -27 and -13.5, for i = 3 it gives 13.5 and 27. The top edge
            // uses 0.86 of both values, which slants the strips towards the middle. The arc's x
            // radius 6.75 is half a strip, so the lower edge is a half ellipse that dips from y =
            // -7 to 0. Even strips are Coral, odd ones off-white.
            var (left, right) = (-27 + 13.5f * i, -13.5f + 13.5f * i);
            yield return Solid(Svg(
                $"M{left * 0.86f},-25L{right * 0.86f},-25L{right},-7A6.75,7,0,0,1,{left},-7Z"), i % 2 == 0 ? Coral : Color.Hex("FFFDF6"));
        }
    }

    /// <summary>
    /// The outline is scaled before it is moved, so size does not stretch the offset. The eye is
    /// placed by the same size: for (0, 10) at 0.78 it lands at x = -6.24, y = 8.44 with radius
    /// 1.638, and stays on the head at other sizes.
    /// </summary>
    static IconPart[] LittleFish(float x, float y, float size, Color color) =>
    [
        Solid(Svg(SmallFish).Scaled(size).Moved(x, y), color),
        Mark(Circle(x - 8 * size, y - 2 * size, 2.1f * size), Line),
    ];
}
