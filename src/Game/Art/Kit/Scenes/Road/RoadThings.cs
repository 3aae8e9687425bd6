/*
 * Builds the pictures beside the road, each a RoadThing made of up to three painters: ground, body
 * and light. Ground and body painters get the canvas, the colours of the land and a Random; light
 * painters get the canvas alone and add what glows at night. Pictures are drawn around the origin
 * with negative y upwards, so that a group can place them by offset and scale. Static fields are
 * set from top to bottom, so simple things must stand above the groups that take them.
 */
using Ostrelle.Engine;
using SkiaSharp;
using static Ostrelle.Game.Art.RoadThing;

namespace Ostrelle.Game.Art;

/// <summary>All that stands beside the quest road, in simple shapes.</summary>
static class RoadThings
{
    static readonly Color Lava = Color.Hex("FF7A3D"), LavaCore = Color.Hex("FFD25A");
    /// <summary>
    /// Boulder takes Granite and Basalt as plain arguments while the static fields are being set,
    /// so both must stay above Rock and DarkRock. Colours used only inside a painter are read
    /// later, when it paints.
    /// </summary>
    static readonly Color Straw = Color.Hex("E9B95C"), Granite = Color.Hex("B9BFC2"), Basalt = Color.Hex("8A5F6C");
    public static readonly Color LampLight = Color.Hex("FFD27A"), Wood = Color.Hex("A8704A");
    /// <summary>
    /// House picks with random.Next(3), so the two must change together: a fourth roof would not
    /// come up, and with only two the index 2 would throw.
    /// </summary>
    static readonly Color[] Roofs = [Palette.Coral, Palette.Sky, Palette.Sun];

    // ---- plants

    public static readonly RoadThing Tree = Plant(0.42f, static (canvas, leaf, height, _) => Scenery.RoundTree(canvas, 0, 0, height, leaf));
    /// <summary>
    /// Pines are a fifth taller than the height Plant draws, so 52 to 73 becomes about 62 to 88,
    /// while the shadow keeps the width set by the first argument.
    /// </summary>
    public static readonly RoadThing Pine = Plant(0.36f, static (canvas, leaf, height, _) => Scenery.Pine(canvas, 0, 0, height * 1.2f, leaf));
    public static readonly RoadThing SnowPine = Plant(0.36f, static (canvas, leaf, height, _) => Scenery.Pine(canvas, 0, 0, height * 1.2f, leaf, snow: true));
    /// <summary>
    /// After the leaf and the height, a third draw gives Scenery.Palm either 9 or -8 as its last
    /// argument, with even chances.
    /// </summary>
    public static readonly RoadThing Palm = Plant(0.34f, static (canvas, leaf, height, random) => Scenery.Palm(canvas, 0, 0, height * 1.35f, leaf, random.Next(2) == 0 ? 9 : -8));

    public static readonly RoadThing Bush = new(Shade(24, 6), static (canvas, land, random) =>
    {
        // The land must have at least one leaf colour: for an empty array random.Next(0) gives 0
        // and the index throws. Plant relies on the same.
        var leaf = land.Leaves[random.Next(land.Leaves.Length)];
        // Two of the circles reach down to y 1, for instance -9 + 10, so the box cuts off what
        // lies below 0 and gives the bush a flat foot.
        var bush = Shape.Circle(-12, -9, 10).Plus(Shape.Circle(2, -14, 13)).Plus(Shape.Circle(15, -8, 9)).Minus(Shape.Box(-30, 0, 60, 20));
        canvas.Fill(bush, Painting.Diagonal(bush.TightBounds, leaf.Lighter(0.24f), leaf.Darker(0.14f)));
        canvas.Fill(Shape.Circle(-3, -18, 4), Color.White.WithAlpha(0.22f));
    });

    public static readonly RoadThing Fern = new(Shade(20, 5), static (canvas, land, _) =>
    {
        // The leaves go in mirrored pairs from the outside in, so that the upright one is painted
        // last and lies over the others. Each path starts at the origin, which makes a turn swing
        // the leaf about its root.
        foreach (var (turn, tone) in new[] { (-62f, 0.2f), (62f, 0.2f), (-32f, 0.06f), (32f, 0.06f), (0f, 0f) })
            canvas.Fill(Shape.Svg("M0,0Q-8,-16,0,-32Q8,-16,0,0Z").Turned(turn), land.Leaves[0].Darker(tone).Lighter(0.16f));
    });

    public static readonly RoadThing Tuft = new(static (canvas, land, _) => Blades(canvas, land));

    public static readonly RoadThing Flowers = new(static (canvas, land, random) =>
    {
        Blades(canvas, land);
        // One draw for the whole clump, so its three flowers share a colour.
        var petal = new[] { Color.White, Palette.Rose.Lighter(0.3f), Palette.Sun.Lighter(0.4f) }[random.Next(3)];
        foreach (var (x, y) in new[] { (11f, -12f), (-10f, -16f), (1f, -20f) })
        {
            canvas.Fill(Shape.Circle(x, y, 4.2f), petal);
            canvas.Fill(Shape.Circle(x, y, 1.7f), Palette.Sun.Darker(0.1f));
        }
    });

    public static readonly RoadThing Petals = new(static (canvas, land, random) =>
    {
        // Each petal takes three draws, for turn, x and y in that order. The colours go round by
        // the remainder: with four leaves, petals 0, 4 and 8 match.
        for (var i = 0; i < 9; i++)
            canvas.Fill(Shape.Oval(0, 0, 4.6f, 2.6f).Turned(random.Next(180)).Moved(random.Next(-34, 34), random.Next(-15, 15)), land.Leaves[i % land.Leaves.Length].Lighter(0.25f).WithAlpha(0.9f));
    });

    public static readonly RoadThing Pumpkins = new(Shade(22, 6), static (canvas, _, _) =>
    {
        foreach (var (x, size) in new[] { (-9f, 9f), (9f, 11f) })
        {
            // The stem goes first so that the fruit hides its foot. For size 11 it begins at
            // -16.5, while the fruit reaches up to about -18.
            canvas.Line(Shape.Segment(x, -size * 1.5f, x + 2, -size * 2), Color.Hex("5F8A45"), 3);
            canvas.Fill(Shape.Oval(x, -size * 0.8f, size * 1.15f, size * 0.85f), Color.Hex("FFB04A"), Color.Hex("E87A2A"));
            canvas.Line(Shape.Oval(x, -size * 0.8f, size * 0.45f, size * 0.8f), Color.Hex("C85F22").WithAlpha(0.6f), 1.6f);
        }
    });

    public static readonly RoadThing Mushrooms = new(Shade(16, 5), static (canvas, _, _) =>
    {
        foreach (var (x, size) in new[] { (-8f, 8f), (7f, 12f) })
        {
            canvas.Fill(Shape.Box(x - size * 0.25f, -size * 1.2f, size * 0.5f, size * 1.2f, 2), Palette.Cream);
            // The cap is drawn for a size of 1 and scaled before it is moved, so that its offset
            // is not scaled too. For size 12 it starts at -12 and covers the top of the stalk,
            // which ends at -14.4.
            canvas.Fill(Shape.Svg("M-1,0Q-1,-1.1,0,-1.1Q1,-1.1,1,0Z").Scaled(size).Moved(x, -size), Palette.Coral.Lighter(0.1f), Palette.Coral.Darker(0.1f));
            canvas.Fill(Shape.Circle(x - size * 0.3f, -size * 1.5f, size * 0.2f), Color.White);
        }
    }, static canvas => canvas.Glow(2, -14, 32, Color.Hex("8FFFD0").WithAlpha(0.5f), true));

    /// <summary>At night only.</summary>
    public static readonly RoadThing Fireflies = new(Light: static canvas =>
    {
        foreach (var (x, y) in new[] { (-30f, -20f), (-8f, -46f), (16f, -12f), (34f, -38f) })
        {
            canvas.Glow(x, y, 13, Place.Firefly.WithAlpha(0.6f), true);
            canvas.Fill(Shape.Circle(x, y, 2.6f), Place.Firefly);
        }
    });

    // ---- stones

    public static readonly RoadThing Rock = Boulder(Granite);
    public static readonly RoadThing DarkRock = Boulder(Basalt);

    public static readonly RoadThing SnowRock = new(Shade(22, 6), static (canvas, _, random) =>
    {
        Stone(canvas, Color.Hex("8FA6C0"), random);
        canvas.Fill(Shape.Svg("M-16,-12Q-10,-25,2,-24Q14,-22,17,-9Q10,-14,5,-9Q-2,-15,-7,-9Q-12,-13,-16,-12Z"), Color.White);
    });

    public static readonly RoadThing Column = new(Shade(16, 5), static (canvas, _, random) =>
    {
        // The height runs from 26 to 51 and moves only the shaft and the top slab. The green line
        // stays where it is and, reaching no higher than about -21, fits even the shortest column.
        var (stone, height) = (Color.Hex("CFC8A6"), random.Next(26, 52));
        canvas.Fill(Shape.Box(-8, -height, 16, height, 2), Painting.Across(-8, 0, 8, 0, stone.Lighter(0.3f), stone.Darker(0.26f)));
        canvas.Fill(Shape.Box(-12, -6, 24, 7, 2).Plus(Shape.Box(-11, -height - 3, 22, 7, 2)), stone);
        canvas.Line(Shape.Svg("M-9,-18Q0,-12,8,-21"), Color.Hex("5FA052"), 3.4f);
    });

    // ---- what people put there

    public static readonly RoadThing House = new(Shade(42, 11),
        static (canvas, _, random) => Scenery.House(canvas, 0, 0, 64, Roofs[random.Next(3)]), static canvas => Window(canvas, -10.9f, -17.3f, 11.5f));

    public static readonly RoadThing Cabin = new(Shade(42, 11),
        static (canvas, _, _) => Scenery.House(canvas, 0, 0, 64, Color.Hex("B8573C")), static canvas => Window(canvas, -10.9f, -17.3f, 11.5f));

    /// <summary>
    /// Takes the ground and light of Cabin, which must be declared above: otherwise it would still
    /// be null here and the read would throw. The shared window fits because this house is drawn at
    /// the same place and size.
    /// </summary>
    public static readonly RoadThing SnowHouse = new(Cabin.Ground, static (canvas, _, _) =>
    {
        Scenery.House(canvas, 0, 0, 64, Color.Hex("C8503F"));
        canvas.Fill(Shape.Polygon(-33, -30, -15, -61, 21.5f, -61, 33, -30, 22, -35, 12, -30, 0, -36, -12, -30, -22, -35).Fattened(2), Color.White, Color.Hex("D9E9F6"));
    }, Cabin.Light);

    public static readonly RoadThing Hut = new(Shade(34, 9), static (canvas, _, _) =>
    {
        canvas.Fill(Shape.Box(-19, -24, 38, 24, 2), Color.Hex("D9A06A"), Color.Hex("B87A4A"));
        // The door spans -6 to 6 and -18 to 0. The light is a square of 9 centred at (0, -10), so
        // it shines from inside the door.
        canvas.Fill(Shape.Box(-6, -18, 12, 18, 3), Color.Hex("6B4430"));
        canvas.Fill(Shape.Svg("M-30,-20Q-12,-34,0,-52Q12,-34,30,-20Q15,-24,0,-20T-30,-20Z"), Straw.Lighter(0.3f), Straw.Darker(0.14f));
    }, static canvas => Window(canvas, 0, -10, 9));

    public static readonly RoadThing Crates = new(Shade(26, 7), static (canvas, _, _) =>
    {
        // The two lower crates start at y -18. The third starts at -35 and is 17 high, so it ends
        // at -18, right on top of them.
        foreach (var (x, y) in new[] { (-20f, -18f), (0f, -18f), (-10f, -35f) })
        {
            canvas.Fill(Shape.Box(x, y, 18, 17, 2), Color.Hex("E0A868"), Color.Hex("B87C48"));
            canvas.Line(Shape.Segment(x + 3, y + 14, x + 15, y + 3), Color.Hex("8A5534").WithAlpha(0.7f), 2);
        }
    });

    public static readonly RoadThing Tent = new(Shade(40, 10), static (canvas, _, _) =>
    {
        canvas.Fill(Shape.Polygon(-36, 0, -4, -44, 14, 0), Color.Hex("FFB35C"), Palette.Coral);
        canvas.Fill(Shape.Polygon(-4, -44, 36, -6, 14, 0), Palette.Coral.Darker(0.3f));
        // The glow is centred at (-9, -8), inside this opening, and has to follow if the tent
        // changes shape.
        canvas.Fill(Shape.Polygon(-20, 0, -5, -30, 2, 0), Color.Hex("6B3F4A"));
    }, static canvas => canvas.Glow(-9, -8, 26, LampLight.WithAlpha(0.7f), true));

    /// <summary>
    /// Fire and logs are painted as ground, without a shadow; the null leaves the body empty so
    /// that the glow lands in the place of the light.
    /// </summary>
    public static readonly RoadThing Campfire = new(static (canvas, _, _) =>
    {
        canvas.Line(Shape.Svg("M-11,2L11,-3M-11,-3L11,2"), Wood, 5);
        canvas.Fill(Shape.Svg("M0,-26Q11,-12,8,-5Q5,0,0,0Q-6,0,-8,-5Q-10,-12,0,-26Z"), LavaCore, Lava);
    }, null, static canvas => canvas.Glow(0, -9, 62, Lava.WithAlpha(0.75f), true));

    public static readonly RoadThing Snowman = new(Shade(18, 6), static (canvas, _, _) =>
    {
        canvas.Fill(Shape.Circle(0, -13, 14).Plus(Shape.Circle(0, -33, 10)), Color.White, Color.Hex("C8DDEF"));
        canvas.Fill(Shape.Box(-9, -44, 18, 4, 2).Plus(Shape.Box(-6, -55, 12, 13, 2)), Color.Hex("3F5570"));
        canvas.Line(Shape.Svg("M-8,-25Q0,-21,8,-25M6,-24L8,-14"), Palette.Coral, 4);
        canvas.Fill(Shape.Circle(-3.5f, -35, 1.6f).Plus(Shape.Circle(3.5f, -35, 1.6f)), Palette.Ink);
        canvas.Fill(Shape.Polygon(0, -33, 10, -31, 0, -29.5f), Color.Hex("FF9A3D"));
    });

    public static readonly RoadThing Gate = new(Shade(50, 9), static (canvas, _, _) =>
    {
        canvas.Line(Shape.Svg("M-30,0L-27,-62M30,0L27,-62M-34,-50L34,-50"), Color.Hex("E0503F"), 7.5f);
        canvas.Fill(Shape.Svg("M-50,-76Q0,-64,50,-76L46,-63Q0,-54,-46,-63Z"), Color.Hex("E0503F"), Color.Hex("A8342F"));
        canvas.Line(Shape.Svg("M-50,-76Q0,-64,50,-76"), Color.Hex("3F3A55"), 5);
    });

    public static readonly RoadThing LampPost = new(Shade(9, 3), static (canvas, _, _) =>
    {
        canvas.Line(Shape.Segment(0, 0, 0, -40), Color.Hex("5A4A5A"), 4);
        // The lamp spans y -54 to -40. Its middle, -47, is where the light centres its pane.
        canvas.Fill(Shape.Box(-6, -54, 12, 14, 3), Palette.Cream);
        canvas.Fill(Shape.Polygon(-9, -53, 0, -61, 9, -53), Color.Hex("5A4A5A"));
    }, static canvas => Window(canvas, 0, -47, 9));

    // ---- places that one knows from afar

    public static readonly RoadThing Peak = new(Shade(120, 22), static (canvas, _, _) =>
    {
        Mountain(canvas, "M-122,0Q-84,-40,-62,-92L-46,-80L-8,-168L30,-104L50,-120Q86,-40,124,0Q0,16,-122,0Z", Color.Hex("8FA9CC"), Color.Hex("C8DAEA"));
        // The snow repeats corners of the outline above, such as (-8, -168), (30, -104) and (50,
        // -120). If the outline changes alone, the snow no longer meets the edge of the mountain.
        canvas.Fill(Shape.Svg("M-8,-168L30,-104L22,-92L8,-106L-4,-86L-18,-104L-34,-98ZM-62,-92L-46,-80L-58,-62L-66,-72L-78,-62ZM50,-120L71,-80L60,-84L50,-72L38,-86Z"), Color.White);
    });

    public static readonly RoadThing Crater = new(Shade(124, 22), static (canvas, _, _) =>
    {
        Mountain(canvas, "M-126,0Q-70,-36,-32,-138L32,-138Q70,-36,126,0Q0,16,-126,0Z", Color.Hex("8E5F6C"), Color.Hex("B58884"));
        Scenery.Cloud(canvas, 8, -160, 84, Color.Hex("B49CB0").WithAlpha(0.9f), Color.Hex("FFB489").WithAlpha(0.8f));
    }, static canvas =>
    {
        // The lava belongs to the light, so without it only the mountain and its smoke are seen.
        // The oval reaches 31 to each side, just inside the rim, which runs from -32 to 32.
        canvas.Glow(0, -140, 84, Lava.WithAlpha(0.8f), true);
        canvas.Fill(Shape.Oval(0, -138, 31, 7), LavaCore);
        var stream = Shape.Svg("M-8,-136Q-18,-100,-4,-74T-26,-8M14,-136Q18,-108,34,-84");
        // The broad line goes first; the narrow one then leaves 3.5 of it showing on either side.
        canvas.Line(stream, Lava, 11);
        canvas.Line(stream, LavaCore, 4);
    });

    public static readonly RoadThing LavaPool = new(static (canvas, land, _) =>
    {
        // The ovals go from large to small, since each covers the middle of the one before and
        // leaves a rim.
        canvas.Fill(Shape.Oval(0, 0, 58, 21), land.Shadow);
        canvas.Fill(Shape.Oval(0, 1, 49, 15), Lava);
        canvas.Fill(Shape.Oval(-4, 3, 34, 9), LavaCore);
    }, null, static canvas => canvas.Glow(0, 0, 84, Lava.WithAlpha(0.55f), true));

    /// <summary>
    /// An entry gives a thing, its x and y offset and its scale. The larger pool here reaches 58 *
    /// 0.42, about 24, to each side.
    /// </summary>
    public static readonly RoadThing Embers = Group((LavaPool, -8, 0, 0.42f), (LavaPool, 22, 9, 0.24f));

    /// <summary>
    /// Only the ruin is drawn at twice its size. Shadow and glow stand outside that scaling and are
    /// given in final units.
    /// </summary>
    public static readonly RoadThing Pyramid = new(Shade(84, 14), static (canvas, _, _) => Scenery.At(canvas, 0, 0, 2, () => Scenery.Ruin(canvas, 0, 0)),
        static canvas => canvas.Glow(0, -14, 34, LampLight.WithAlpha(0.7f), true));

    public static readonly RoadThing Huts = Group((Palm, -62, -26, 1), (Hut, -8, -24, 1.15f), (Palm, 62, -12, 1.1f), (Hut, 34, 14, 1), (Campfire, -30, 18, 0.8f));
    public static readonly RoadThing PalmGrove = Group((Palm, -46, -22, 1.1f), (Palm, 8, -34, 1.3f), (Palm, 52, -14, 1), (Palm, -16, 8, 1.2f), (Flowers, 34, 14, 1.1f), (Bush, -58, 12, 1));
    public static readonly RoadThing PineGrove = Grove(Pine);
    public static readonly RoadThing TreeGrove = Grove(Tree);
    public static readonly RoadThing BlossomGrove = Group((Tree, -56, -20, 1.2f), (Tree, 0, -32, 1.5f), (Tree, 58, -14, 1.3f), (Petals, -20, 8, 1.2f), (Petals, 30, 14, 1.2f));
    public static readonly RoadThing Camp = Group((Pine, -64, -24, 1.2f), (Pine, -24, -36, 1.3f), (Pine, 62, -22, 1.2f), (Tent, 6, 0, 1.1f), (Campfire, -40, 16, 1));
    public static readonly RoadThing Village = Group((House, -62, -34, 0.95f), (House, 2, -42, 1.05f), (House, 64, -28, 0.95f), (LampPost, -30, -6, 1), (House, 32, 18, 1), (Crates, -58, 20, 1));
    public static readonly RoadThing SnowVillage = Group((SnowPine, -76, -26, 1.2f), (SnowHouse, -28, -26, 1), (SnowPine, 16, -34, 1.3f), (SnowHouse, 48, -2, 1.05f), (LampPost, 4, 12, 1), (Snowman, -40, 20, 1));
    public static readonly RoadThing Shrine = Group((Tree, -72, -20, 1.4f), (Tree, 70, -26, 1.4f), (Gate, 0, 0, 1.25f), (Petals, 0, 16, 1.3f), (LampPost, -52, 14, 0.9f), (LampPost, 56, 14, 0.9f));
    public static readonly RoadThing Farm = Group((Tree, -66, -20, 1.3f), (Cabin, -8, -14, 1.2f), (Tree, 54, -22, 1.4f), (Pumpkins, 42, 14, 1.1f), (Petals, -46, 16, 1.2f));
    public static readonly RoadThing Temple = Group((Palm, -88, -18, 1.2f), (Pyramid, 0, -8, 1), (Palm, 88, -10, 1.2f), (Fern, -54, 14, 1.2f), (Column, 58, 18, 0.9f));
    public static readonly RoadThing Columns = Group((Tree, -50, -28, 1.4f), (Column, -14, -22, 1.2f), (Column, 24, -28, 1.2f), (Column, 58, -14, 1.1f), (Fern, 6, 4, 1.2f), (Column, -48, 14, 1));
    public static readonly RoadThing LavaPools = Group((LavaPool, -24, -28, 1), (DarkRock, 52, -26, 1.3f), (LavaPool, 34, 18, 0.7f), (DarkRock, -62, 14, 1.2f));

    /// <summary>
    /// Gives one layout to whichever tree is handed in. The back row, at y -24, -38 and -22, is
    /// listed before the front row. It runs while the fields are being set, so that tree must be
    /// declared above.
    /// </summary>
    static RoadThing Grove(RoadThing tree) =>
        Group((tree, -58, -24, 1.1f), (tree, -6, -38, 1.35f), (tree, 50, -22, 1.15f), (tree, -32, 8, 1.2f), (tree, 24, 14, 1), (Bush, 66, 12, 1));

    /// <summary>
    /// The shadow is fixed when the thing is made, from 62, near the middle of the heights drawn
    /// later for each painting. Tree's 0.42 gives about 26 by 7 to each side, whatever height comes
    /// up. Arguments are evaluated from left to right, so the leaf is drawn before the height;
    /// swapping them would change the picture that a given random sequence yields.
    /// </summary>
    static RoadThing Plant(float shade, Action<SKCanvas, Color, float, Random> paint) => new(Shade(62 * shade, 62 * shade * 0.28f),
        (canvas, land, random) => paint(canvas, land.Leaves[random.Next(land.Leaves.Length)], random.Next(52, 74), random));

    static RoadThing Boulder(Color color) => new(Shade(22, 6), (canvas, _, random) => Stone(canvas, color, random));

    /// <summary>
    /// Width and height are measured from the middle, so Shade(22, 6) is 44 across.
    /// </summary>
    static RoadPainter Shade(float width, float height) => (canvas, land, _) => canvas.Fill(Shape.Oval(0, 0, width, height), land.Shadow.WithAlpha(0.3f));

    /// <summary>
    /// One draw sets the scale for stone and gleam together, from 0.8 to just under 1.3.
    /// </summary>
    static void Stone(SKCanvas canvas, Color color, Random random) => Scenery.At(canvas, 0, 0, 0.8f + 0.5f * random.NextSingle(), () =>
    {
        canvas.Fill(Shape.Svg("M-18,-2Q-20,-14,-9,-21Q4,-26,13,-17Q21,-8,17,0Q0,5,-18,-2Z"), color.Lighter(0.25f), color.Darker(0.2f));
        canvas.Fill(Shape.Svg("M-12,-12Q-8,-19,1,-20Q-2,-13,-12,-12Z"), Color.White.WithAlpha(0.35f));
    });

    /// <summary>
    /// Takes no draw, so Flowers can call it first without shifting the random sequence that picks
    /// its petals.
    /// </summary>
    static void Blades(SKCanvas canvas, RoadLand land) =>
        canvas.Line(Shape.Svg("M-7,-8L-3,0L0,-11L3,0L8,-9"), Color.Mix(land.Leaves[0], land.Meadow, 0.35f), 3.4f);

    static void Mountain(SKCanvas canvas, string outline, Color top, Color foot)
    {
        var mountain = Shape.Svg(outline);
        canvas.Fill(mountain, top, foot);
        // Darkens what lies right of a slanting edge from (4, -190) to (36, 30), kept within the
        // outline. The polygon ends at x 150, so a wider mountain would show an unshaded strip.
        canvas.Inside(mountain, () => canvas.Fill(Shape.Polygon(4, -190, 150, -190, 150, 30, 36, 30), Color.Hex("2E2A5E").WithAlpha(0.18f)));
    }

    /// <summary>
    /// The point is the middle of the pane, so the box is shifted back by half its size. The glow
    /// grows with the pane: 9 gives about 31.
    /// </summary>
    public static void Window(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Fill(Shape.Box(x - size / 2, y - size / 2, size, size, 1.6f), Color.Hex("FFE694"));
        canvas.Glow(x, y, size * 3.4f, LampLight.WithAlpha(0.62f), true);
    }
}
