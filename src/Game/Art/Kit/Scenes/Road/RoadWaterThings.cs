/*
 * Builds the pictures for the water beside the road, with the same ground, body and light painters
 * as RoadThings. Small things to scatter come first, then larger scenes, among them groups that
 * set trees, huts and rocks from RoadThings on an island or deck made here. Wake replaces the
 * land's shadow under things that float or stand in water. RoadThings takes nothing from this
 * class, so its fields are ready when they are read here; within this class, parts must stay above
 * the groups that use them.
 */
using Ostrelle.Engine;
using SkiaSharp;
using static Ostrelle.Game.Art.RoadThing;
using static Ostrelle.Game.Art.RoadThings;

namespace Ostrelle.Game.Art;

/// <summary>All that swims beside the quest road or stands in the water.</summary>
static class RoadWaterThings
{
    // ---- scattered over the water

    public static readonly RoadThing Ripple = new(static (canvas, land, _) =>
        canvas.Line(Shape.Svg("M-20,0Q-12,-7,-4,0M4,6Q12,-1,20,6"), land.Foam.WithAlpha(0.8f), 3));

    public static readonly RoadThing Lilies = new(static (canvas, land, random) =>
    {
        // Where the land has a dusk, the leaves take on more of the water: 0.42 of land.Deep
        // instead of 0.1.
        var leaf = Color.Mix(Color.Hex("5DB85A"), land.Deep, land.Dusk is null ? 0.1f : 0.42f);
        // The notch runs from the middle of a leaf out to x + size, so it reaches the rim of small
        // and large leaves alike.
        foreach (var (x, y, size) in new[] { (-17f, 0f, 13f), (9f, -8f, 11f), (14f, 8f, 14f) })
            canvas.Fill(Shape.Oval(x, y, size, size * 0.46f).Minus(Shape.Polygon(x, y, x + size, y - 6, x + size, y + 1)), leaf.Lighter(0.14f), leaf);
        var petal = Color.Mix(Color.Hex("FFB8D2"), land.Foam, 0.3f);
        // About half of the clumps get a flower. It sits at (14, 3), on the last leaf, and must
        // move with it.
        if (random.Next(2) == 0)
            canvas.Fill(Shape.Star(14, 3, 8, 7, 0.6f), petal.Lighter(0.4f), petal);
    });

    public static readonly RoadThing Reeds = new(static (canvas, land, _) => canvas.Line(Shape.Svg("M-18,3Q0,9,18,3"), land.Foam.WithAlpha(0.6f), 2.4f), static (canvas, _, _) =>
    {
        foreach (var (x, top) in new[] { (-10f, -34f), (0f, -44f), (9f, -30f) })
        {
            // Stems lean outwards because x grows by 1.3 towards the top, and the head stays close
            // to the stem: for x -10 the stem ends at -13, and the head runs from -12.5 to -12.
            canvas.Line(Shape.Segment(x, 3, x * 1.3f, top), Color.Hex("6FA04E"), 2.6f);
            canvas.Line(Shape.Segment(x * 1.25f, top + 2, x * 1.2f, top + 12), Color.Hex("8A5534"), 6);
        }
    });

    public static readonly RoadThing Mist = new(static (canvas, land, _) =>
        canvas.Fill(Shape.Box(-52, -6, 84, 9, 4.5f).Plus(Shape.Box(-24, 5, 80, 8, 4)), land.Foam.WithAlpha(0.34f)));

    /// <summary>Stars in the water, at night only.</summary>
    public static readonly RoadThing Glimmer = new(Light: static canvas =>
    {
        foreach (var (x, y, size) in new[] { (-22f, 4f, 7f), (4f, -12f, 10f), (26f, 8f, 5f) })
        {
            canvas.Glow(x, y, size * 2.2f, Color.White.WithAlpha(0.3f), true);
            canvas.Fill(Shape.Twinkle(x, y, size), Color.White.WithAlpha(0.85f));
        }
    });

    /// <summary>
    /// The wake is given as half the length of the hull, which reaches 24 to each side.
    /// </summary>
    public static readonly RoadThing Sail = new(Wake(24), static (canvas, _, _) =>
    {
        canvas.Fill(Shape.Polygon(-2, -50, -2, -9, -22, -9), Color.White, Color.Hex("E4E9F2"));
        canvas.Fill(Shape.Polygon(2, -46, 2, -9, 20, -9), Palette.Coral.Lighter(0.2f), Palette.Coral);
        canvas.Fill(Shape.Svg("M-24,-7L24,-7Q19,4,10,4L-11,4Q-20,4,-24,-7Z"), Color.Hex("C98850"), Color.Hex("8F5A3C"));
    });

    public static readonly RoadThing Buoy = new(null, static (canvas, _, random) => Scenery.Buoy(canvas, 0, 0, 1, random.Next(2) == 0 ? Palette.Coral : Palette.Sun));

    public static readonly RoadThing Lantern = new(Wake(10), static (canvas, _, _) =>
    {
        // The light's pane of 13 is centred at y -9 and spans -15.5 to -2.5, inside this box.
        canvas.Fill(Shape.Box(-9, -17, 18, 17, 3), Color.Hex("FFE2A8"), Color.Hex("FFA24E"));
        canvas.Fill(Shape.Box(-12, -2, 24, 4, 2).Plus(Shape.Box(-10, -20, 20, 4, 2)), Wood);
    }, static canvas => Window(canvas, 0, -9, 13));

    public static readonly RoadThing Floe = new(static (canvas, land, _) =>
    {
        // Nearly the same outline, 3 to 5 lower and darker, goes first; what the upper one leaves
        // uncovered looks like the edge of the ice.
        canvas.Fill(Shape.Polygon(-30, 4, -20, -8, 6, -10, 28, -3, 22, 9, -10, 11).Fattened(4), Color.Mix(land.Beach, land.Deep, 0.3f));
        canvas.Fill(Shape.Polygon(-30, 0, -20, -11, 6, -13, 28, -6, 22, 4, -10, 6).Fattened(4), land.Patch);
    });

    /// <summary>
    /// Takes only the body of DarkRock, so that a wake stands in place of its shadow. The body
    /// still draws its own random scale.
    /// </summary>
    public static readonly RoadThing DarkReef = new(Wake(24), DarkRock.Body);

    public static readonly RoadThing Steam = new(static (canvas, land, _) =>
    {
        // Each puff is filled on its own, so the faint foam looks denser where the first two
        // overlap.
        foreach (var (x, y, size) in new[] { (0f, 0f, 13f), (9f, -17f, 10f), (1f, -32f, 7f) })
            canvas.Fill(Shape.Circle(x, y, size), land.Foam.WithAlpha(0.22f));
    });

    // ---- one in each bay

    public static readonly RoadThing Angler = new(null, static (canvas, _, _) => Scenery.Boat(canvas, -24, 8, 96));

    public static readonly RoadThing Isle = new(static (canvas, land, _) =>
    {
        // Each oval is smaller and a little higher than the one before, which leaves a rim of it
        // in view. The green top reaches 56 to each side, a measure for the offsets of what a
        // group sets on it.
        canvas.Fill(Shape.Oval(0, 4, 74, 28), land.Foam.WithAlpha(0.6f));
        canvas.Fill(Shape.Oval(0, 0, 67, 23), land.WetBeach);
        canvas.Fill(Shape.Oval(0, -2, 65, 21), land.Beach);
        canvas.Fill(Shape.Oval(0, -6, 56, 17), land.Patch, land.Meadow);
    });

    static readonly RoadThing Lighthouse = new(null, static (canvas, _, _) => Scenery.Lighthouse(canvas, 0, 0, 132), static canvas =>
    {
        // Lamp and glow share the middle (0, -110). It belongs to a tower drawn at 132 and must
        // follow if that changes.
        canvas.Fill(Shape.Box(-8, -117, 16, 14), Color.Hex("FFF0A0"));
        canvas.Glow(0, -110, 78, LampLight.WithAlpha(0.8f), true);
    });

    static readonly RoadThing Stilts = new(Wake(34), static (canvas, _, _) =>
    {
        // The posts go first so that the deck hides their tops.
        canvas.Line(Shape.Svg("M-24,-14L-24,6M0,-14L0,9M24,-14L24,6"), Wood.Darker(0.3f), 5);
        canvas.Fill(Shape.Box(-38, -20, 76, 8, 2), Color.Hex("D99A5E"), Wood);
    });

    static readonly RoadThing Pier = new(null, static (canvas, _, _) =>
    {
        canvas.Line(Shape.Svg("M-70,6L-70,16M-30,6L-30,18M10,6L10,18M38,6L38,16"), Wood.Darker(0.3f), 6);
        // The deck runs 190 to the left but only 46 to the right, so the origin lies near its
        // right end.
        canvas.Fill(Shape.Box(-190, -10, 236, 18, 3), Color.Hex("E0A86E"), Wood);
        for (var x = -180; x < 40; x += 14)
            canvas.Line(Shape.Segment(x, -8, x, 6), Color.Hex("8A5534").WithAlpha(0.45f), 1.6f);
    });

    static readonly RoadThing Rowboat = new(Wake(30), static (canvas, _, _) =>
    {
        // The dark inside goes first; the hull then covers all of it but the part above its own
        // curved rim.
        canvas.Fill(Shape.Svg("M-31,-11Q0,-17,31,-11L24,-5L-24,-5Z"), Color.Hex("7A4634"));
        canvas.Fill(Shape.Svg("M-32,-12Q0,-4,32,-12Q27,4,16,4L-16,4Q-27,4,-32,-12Z"), Color.Hex("FF9A7E"), Color.Hex("D85A48"));
    });

    static readonly RoadThing Span = new(null, static (canvas, _, _) => Scenery.At(canvas, 0, 0, 1.25f, () => Scenery.Bridge(canvas, 0, 0)));

    static readonly RoadThing Iceberg = new(null, static (canvas, _, _) => Scenery.Iceberg(canvas, 0, 0, 1));

    public static readonly RoadThing Ribs = new(Wake(86), static (canvas, _, _) =>
    {
        foreach (var (x, size) in new[] { (-66f, 0.62f), (-36f, 0.86f), (-2f, 1f), (32f, 0.88f), (62f, 0.62f) })
        {
            // Scaling comes before moving, so that x stays as listed and is not scaled too.
            var rib = Shape.Svg("M-8,4Q-22,-48,16,-78Q0,-44,8,4Z").Scaled(size).Moved(x, 0);
            canvas.Fill(rib, Color.Hex("FFF4DC"), Color.Hex("D9B8A8"));
        }
    });

    public static readonly RoadThing PalmIsle = Group((Isle, 0, 0, 1), (Palm, -28, -8, 1), (Palm, 8, -12, 1.25f), (Bush, 32, -4, 0.9f));
    public static readonly RoadThing PineIsle = Group((Isle, 0, 0, 1), (Pine, -32, -8, 1), (Pine, 0, -14, 1.3f), (Pine, 30, -6, 0.95f), (Rock, -8, 4, 0.7f));
    public static readonly RoadThing TreeIsle = Group((Isle, 0, 0, 1), (Tree, -26, -8, 1.1f), (Tree, 20, -10, 1.3f), (Petals, 0, 2, 0.9f));
    public static readonly RoadThing SnowIsle = Group((Isle, 0, 0, 1), (SnowPine, -34, -8, 1.1f), (SnowHouse, 4, -6, 0.9f), (SnowPine, 38, -4, 0.9f));
    public static readonly RoadThing LighthouseIsle = Group((Isle, 0, 0, 1), (Tree, -34, -6, 0.85f), (Lighthouse, 8, -8, 1));
    public static readonly RoadThing RuinIsle = Group((Isle, 0, 0, 1), (Palm, -42, -6, 0.95f), (Pyramid, 8, -6, 0.72f), (Fern, -14, 4, 0.9f));
    /// <summary>
    /// At half size the crater reaches 63 to each side. The island is enlarged so that its beach,
    /// 65 * 1.1 or 71.5, still surrounds it.
    /// </summary>
    public static readonly RoadThing CraterIsle = Group((Isle, 0, 0, 1.1f), (Crater, 0, -6, 0.5f), (DarkRock, -44, 2, 0.8f));
    public static readonly RoadThing BridgeIsle = Group((Isle, 34, 0, 0.9f), (Tree, 54, -8, 1.2f), (Span, -48, 6, 1), (Tree, 22, -4, 0.9f));
    /// <summary>
    /// The top of the deck lies at 4 - 20 * 1.1 = -18, so the hut at -17 stands on it and must
    /// follow any change to the stilts.
    /// </summary>
    public static readonly RoadThing StiltHut = Group((Stilts, 0, 4, 1.1f), (Hut, 0, -17, 1.15f));
    public static readonly RoadThing Jetty = Group((Pier, 10, 0, 1), (Rowboat, 34, 34, 1), (Reeds, 84, 10, 1));
    public static readonly RoadThing Fleet = Group((Sail, -20, -26, 1.25f), (Sail, 42, 2, 1.5f), (Lantern, -28, 26, 1), (Buoy, 2, 30, 0.9f));
    public static readonly RoadThing Icebergs = Group((Iceberg, 20, -6, 1.15f), (Iceberg, -44, 20, 0.6f), (Floe, 40, 34, 0.9f));

    /// <summary>
    /// The width is measured from the middle to one side. Oval and foam line grow with it but keep
    /// a fixed part, so that small things still show a wake: the oval's half height is 7.8 for 24
    /// and 5 for 10.
    /// </summary>
    static RoadPainter Wake(float width) => (canvas, land, _) =>
    {
        canvas.Fill(Shape.Oval(0, 3, width, width * 0.2f + 3), land.Deep.WithAlpha(0.35f));
        canvas.Line(Shape.Svg($"M{-width},3Q0,{width * 0.36f + 8},{width},3"), land.Foam.WithAlpha(0.75f), 2.6f);
    };
}
