/*
 * Describes six places as Spot values: mounds, a terrain seed and a Furnish callback, which runs
 * with a Yard and a Mood when the landscape's shapes are asked for. The view goes towards negative
 * z, so -8 is near and -60 far, and x runs from left to right. Things stand at yard.On(x, z),
 * which follows the ground, or at Yard.Afloat(x, z, lift), which goes by the water; changing a
 * mound therefore lifts or lowers only the former. Many seeds are made from coordinates, so moving
 * a thing can also change its shape.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>
/// The places. The view is narrow (4.6 m to each side at 12 m, 19 m at 50 m): one tall thing stands left or right, a small one
/// opposite, and the middle stays free for the fish.
/// </summary>
static partial class Spots
{
    public static readonly Spot Lagoon = new(
        [
            new(-10.2f, -12.5f, 7.2f, 7.5f, 1.1f),
            new(12, -50, 14.5f, 7.5f, 2.8f),
            new(-17, -69, 13, 7, 2.6f),
        ], Seed: 3, (yard, mood) =>
        {
            var (dark, light) = (Color.Hex("1E7A3A"), Color.Hex("7CCB46"));
            // The foot stands far to the left at -5.6, and the lean of 2.5 carries the crown to x
            // = -3.1, so that it hangs into the picture from the side.
            yard.Props.Palm(yard.On(-5.6f, -10.8f), 4.4f, new(2.5f, 0.5f), 1);
            // Palms lean away from the middle of their group: those at 6.9 and 9.6 to the left,
            // those at 12.6 and 15.6 to the right, so that the crowns spread out instead of
            // covering each other.
            foreach (var (x, z, height, lean, seed) in ((float, float, float, float, int)[])
                [(9.6f, -51, 7.4f, -2.2f, 2), (6.9f, -49.5f, 5.0f, -2, 3), (12.6f, -51, 8.6f, 2.6f, 4), (15.6f, -49, 6.4f, 2.8f, 5),
                 (-19.6f, -68, 6.4f, -1.6f, 6), (-16, -69, 5.8f, 1.5f, 7), (-13.4f, -68, 4.4f, 1.6f, 8)])
                yard.Props.Palm(yard.On(x, z), height, new(lean, 0.4f), seed);
            // The remainder of 3 picks one of three rows, at z = -47.6, -48.9 and -50.2, while x
            // runs from 5.5 to 16.75.
            for (var bush = 0; bush < 16; bush++)
                yard.Props.Bush(yard.On(5.5f + bush * 0.75f, -47.6f - bush % 3 * 1.3f), 2.3f, bush, dark, light, width: 0.17f);
            for (var bush = 0; bush < 8; bush++)
                yard.Props.Bush(yard.On(-21 + bush * 1.2f, -66.2f), 2.3f, bush + 20, dark, light, width: 0.17f);
            yard.Props.StiltHut(Yard.Afloat(-14.2f, -61, 0.1f), 4, 2.6f);
            yard.Props.StiltHut(Yard.Afloat(-10.9f, -60, 0.1f), -3, 2.7f);
            yard.Props.SailingBoat(Yard.Afloat(4.6f, -84), 10, 7.6f, Color.White, Color.Hex("FF7A50"), Color.Hex("FFFFFF"));
            // Placed on the ground and not afloat, so the boat lies pulled up on the shore, lifted
            // by 0.12 to keep its hull from sinking in.
            yard.Props.RowingBoat(yard.On(-5.4f, -16.6f) + Vector3.UnitY * 0.12f, 8, 1.7f, Color.Hex("C8643E"));
            var (rock, rockLight) = (Color.Hex("7A6A5E"), Color.Hex("D8BE9A"));
            yard.Props.Rock(yard.On(5.6f, -46.8f), new(1.6f, 0.9f, 1.1f), 4, rock, rockLight);
            yard.Props.Rock(yard.On(-4.1f, -9.6f), new(0.50f, 0.55f, 0.45f), 6, rock, rockLight);
            foreach (var (x, z) in ((float, float)[])[(-4.6f, -12.2f), (-5.1f, -13.2f), (-5.6f, -14.2f), (-4.3f, -10.8f), (-6, -14.8f)])
                yard.Details.Grass(yard.On(x, z), 0.35f, (int)(x * 10 + z));
            // These rows, at z = -46 to -47, stand in front of the bushes, which begin at -47.6,
            // and cover their feet.
            for (var tuft = 0; tuft < 14; tuft++)
                yard.Details.Grass(yard.On(4 + tuft * 0.95f, -46 - tuft % 3 * 0.5f), 0.8f, tuft);
            yard.Details.Gulls(new(-0.4f, 6.2f, -60), 5, 1.5f, 3);
            if (mood.Night)
                Lanterns(yard, 5, 2);
        });

    public static readonly Spot Lake = new(
        [
            new(-12, -34, 7.5f, 10, 1.6f), new(-11, -20, 4, 4, 1.0f), new(-16, -58, 11, 8, 1.8f),
            new(18, -56, 12, 10, 2.4f), new(22, -80, 16, 12, 2.5f),
        ], Seed: 5, (yard, mood) =>
        {
            var (dark, light) = (Color.Hex("173B40"), Color.Hex("4E8A66"));
            // The seed is x * 7 cut to a whole number, so neighbours get different shapes: -9.6
            // gives -67 and -9.2 gives -64. Moving a pine sideways can therefore reshape it.
            foreach (var (x, z, height) in ((float, float, float)[])
                [(-9.6f, -30, 7.2f), (-12.2f, -33, 9), (-7.4f, -31, 4.8f), (-9.2f, -37, 6), (-14, -56, 8), (-17, -58, 9.5f), (-20, -60, 10),
                    (-12, -57, 6.5f), (-10.2f, -56, 5.5f),
                 (10.8f, -54, 7), (13, -55, 9.5f), (15.4f, -56, 11), (18, -57, 9), (20, -58, 12), (22.5f, -58, 10), (9.2f, -57, 5), (17, -52, 6)])
                yard.Props.Pine(yard.On(x, z), height, dark, light, (int)(x * 7));
            // Both ends have the same lift of 0.42, so the deck is level. It runs from the near
            // left towards the middle and stops at z = -13.6, just short of the rowing boat at
            // -14.2.
            yard.Props.Pier(Yard.Afloat(-4.3f, -5.6f, 0.42f), Yard.Afloat(-1.95f, -13.6f, 0.42f), 1.2f, 26, 4, 3);
            yard.Props.RowingBoat(Yard.Afloat(-0.55f, -14.2f), 8, 1.9f, Color.Hex("D8483A"));
            yard.Props.Rock(Yard.Afloat(-8.2f, -20.4f), new(0.9f, 0.5f, 0.7f), 3, Color.Hex("5A5078"), Color.Hex("B09AB8"));
            yard.Props.Reeds(Yard.Afloat(2.0f, -6.9f), 1.25f, 14, 0.42f, 2);
            // The lift of 0.012 keeps the water's surface from covering the lilies. They stay
            // between x = 1.55 and 3.05, to the right of the free middle.
            foreach (var (x, z, size, flower) in ((float, float, float, bool)[])
                [(2.05f, -5.9f, 0.34f, false), (2.35f, -6.7f, 0.34f, true), (1.55f, -7.2f, 0.27f, true), (1.75f, -9.6f, 0.36f, true),
                    (2.3f, -10.4f, 0.36f, false), (3.05f, -7.6f, 0.33f, false), (2.7f, -8.6f, 0.3f, false)])
                yard.Details.Lily(Yard.Afloat(x, z, 0.012f), size, (int)(x * 20), flower);
            yard.Details.Gulls(new(2.6f, 5.2f, -50), 4, 1.2f, 5);
            if (mood.Night)
                Lanterns(yard, 4, 6);
        });

    public static readonly Spot Harbour = new([new(13, -48, 5.6f, 3.6f, 0.8f)], Seed: 8, (yard, mood) =>
        {
            var stone = Color.Hex("6A4A78");
            // The quay's centre lies 0.15 above the water and it is 1.9 high, so its top is at 1.1
            // and its foot 0.8 below the surface. The deck height repeats this 1.1: change them
            // together, or houses and lamps will hover or sink in.
            yard.Props.Box(Yard.Afloat(-14, -36.5f, 0.15f), new(19, 1.9f, 8),
                MeshTools.Rise(Color.Hex("2E2350"), stone, Water.Level - 0.3f, Water.Level + 1.1f));
            // Eight posts from x = -14.2 to -4.75, standing 0.2 in front of the quay's face, which
            // is at z = -32.5.
            for (var pile = 0; pile < 8; pile++)
                yard.Props.Post(Yard.Afloat(-14.2f + pile * 1.35f, -32.3f), 1.05f, 0.11f, Color.Hex("4A3560"));
            // Afloat is called just for its Y: houses and lamps stand on the quay, where yard.On
            // would give the ground below it.
            var deck = Yard.Afloat(0, 0, 1.1f).Y;
            var roof = Color.Hex("7A4A80");
            yard.Props.House(new(-13.2f, deck, -36), 6, new(3.0f, 2.2f, 2.6f), Color.Hex("D09A90"), roof, yard.Halos);
            yard.Props.House(new(-9.9f, deck, -36), 3, new(2.7f, 3.3f, 2.6f), Color.Hex("7894DC"), roof, yard.Halos, rows: 2);
            yard.Props.House(new(-6.9f, deck, -36), 0, new(2.5f, 3.0f, 2.6f), Color.Hex("D0857A"), roof, yard.Halos, rows: 2);
            // Null until the first lamp stands, so three lamps get two strings between them.
            Vector3? before = null;
            foreach (var x in (float[])[-12.2f, -8.9f, -5.6f])
            {
                var lamp = new Vector3(x, deck, -33);
                yard.Props.Lamp(lamp, 2.0f, yard.Halos);
                if (before is { } last)
                    yard.Details.LightString(last + Vector3.UnitY * 1.7f, lamp + Vector3.UnitY * 1.7f, 8);
                // Set last: any earlier, the string would start and end at the same lamp.
                before = lamp;
            }
            // The right end repeats the first lamp's x of -12.2 and the 1.7 of the strings above,
            // so move them together. The left end leads on past the row of lamps.
            yard.Details.LightString(new(-15.5f, deck + 1.7f, -33), new(-12.2f, deck + 1.7f, -33), 8);
            yard.Props.FishingBoat(Yard.Afloat(-3.1f, -24), -4, 3.6f, Color.Hex("4A7AA8"), yard.Halos);
            yard.Props.FishingBoat(Yard.Afloat(5.9f, -34), -4, 4.1f, Color.Hex("D85A42"), yard.Halos);
            yard.Props.SailingBoat(Yard.Afloat(-0.7f, -58), 8, 4.6f, Color.Hex("D8B8E0"), Color.Hex("C8A0D8"), Color.Hex("8A7AC0"));
            yard.Props.Lighthouse(yard.On(12.6f, -47.5f), 9.4f, yard.Halos);
            var (dark, light) = (Color.Hex("4A3460"), Color.Hex("A8809A"));
            yard.Props.Rock(yard.On(9.9f, -45.8f), new(1.5f, 0.7f, 1), 2, dark, light);
            yard.Props.Rock(yard.On(15.4f, -45.6f), new(1.9f, 1.0f, 1.2f), 5, dark, light);
            yard.Props.Buoy(Yard.Afloat(1.9f, -15.7f), 1.05f, yard.Halos);
            // behind where a hooked fish swims
            yard.Props.Post(Yard.Afloat(3.6f, -8.9f), 1.12f, 0.135f, Color.Hex("C87A5C"), rope: true);
            yard.Props.Post(Yard.Afloat(3.15f, -6.9f), 1.18f, 0.130f, Color.Hex("C87A5C"), rope: true);
            yard.Details.Gulls(new(-3.2f, 6.4f, -45), 6, 1.2f, 4);
            // Fourteen lanterns share the same stretch from 9 to 35 that holds 4 to 9 in other
            // places, so they float less than 2 apart in depth on average.
            if (mood.Night)
                Lanterns(yard, 14, 3);
        });

    /// <summary>
    /// The callback does not read the mood, so this place is furnished alike by day and by night.
    /// </summary>
    public static readonly Spot Fjord = new(
        [
            new(-14, -34, 8, 5.5f, 1.0f), new(-15, -66, 10, 8, 2.6f),
            new(19, -58, 11.5f, 8, 3.6f), new(4.6f, -9.6f, 1.6f, 2.2f, 0.5f),
        ], Seed: 11, (yard, mood) =>
        {
            var (dark, light, snow) = (Color.Hex("1F3A5A"), Color.Hex("5A86A8"), Color.Hex("C8DCF4"));
            foreach (var (x, z, height) in ((float, float, float)[])
                [(-12.4f, -36, 4.6f), (-15, -64, 9), (-18.6f, -66, 10.5f), (-21.5f, -66, 9), (-12.6f, -65, 8), (-10.4f, -64, 6.2f),
                    (-8.6f, -65, 5.2f), (-24, -67, 11),
                 (9.6f, -52, 5.4f), (13.6f, -57, 8.6f), (16.6f, -57, 6.2f), (18.6f, -58, 9), (21.4f, -58, 8), (23.5f, -60, 10)])
                yard.Props.Pine(yard.On(x, z), height, dark, light, (int)(x * 7), snow);
            yard.Props.House(yard.On(-11.2f, -34) + Vector3.UnitY * 0.25f, 14, new(2.9f, 1.5f, 2.4f), Color.Hex("B08A50"),
                Color.Hex("5A3A50"), yard.Halos, snow: Color.White);
            // Set over the water and not on the ground; its 0.35 goes with the 0.34 of the pier
            // that starts beside it.
            yard.Props.House(Yard.Afloat(-7.9f, -30.2f, 0.35f), 8, new(2.7f, 1.5f, 2.4f), Color.Hex("B8383A"), Color.Hex("5A3A50"),
                yard.Halos, snow: Color.White);
            yard.Props.Pier(Yard.Afloat(-6.6f, -29.2f, 0.34f), Yard.Afloat(-4.3f, -28.4f, 0.34f), 0.8f, 12, 4, 3, Color.Hex("8A7A90"));
            yard.Props.RowingBoat(Yard.Afloat(-3.4f, -26.6f), 6, 1.5f, Color.Hex("6A7AA8"));
            var (rock, rockLight) = (Color.Hex("2C3E66"), Color.Hex("7A90B8"));
            yard.Props.Rock(Yard.Afloat(-5.5f, -14.9f, 0.05f), new(1.35f, 1.05f, 0.9f), 8, rock, rockLight, Color.White);
            yard.Props.Rock(Yard.Afloat(8.9f, -44.6f, 0.1f), new(1.9f, 1.0f, 1.2f), 5, rock, rockLight, Color.White);
            yard.Props.Rock(Yard.Afloat(3.35f, -7.3f, 0.15f), new(0.75f, 0.50f, 0.6f), 3, rock, rockLight, Color.White);
            yard.Props.Rock(Yard.Afloat(3.0f, -6.6f, 0.0f), new(0.42f, 0.26f, 0.4f), 7, rock, rockLight, Color.White);
            // behind where a hooked fish swims
            var post = Yard.Afloat(2.6f, -7.2f);
            yard.Props.Post(post, 1.42f, 0.105f, Color.Hex("8A6A64"), rope: true, snow: Color.Hex("EAF4FF"));
            // The arm leaves the post 0.12 below its top of 1.42 and bends to the left, towards
            // the middle of the view. Its end droops to -0.06, and the lantern hangs at that
            // height, so change both together.
            var arm = post + new Vector3(0, 1.30f, 0);
            yard.Props.Tube(MeshTools.Curve([arm, arm + new Vector3(-0.18f, 0.05f, 0), arm + new Vector3(-0.36f, 0.02f, 0),
                arm + new Vector3(-0.42f, -0.06f, 0)], 5), _ => 0.024f, 8, MeshTools.Plain(Color.Hex("7A5450")));
            yard.Props.Lantern(arm + new Vector3(-0.39f, -0.06f, 0), 0.34f, yard.Halos);
        });

    public static readonly Spot Blossom = new(
        [
            new(-14, -29, 9.2f, 8, 1.9f), new(-17, -56, 11, 8, 2.4f),
            new(15, -29, 9.4f, 7, 1.9f), new(17, -56, 11, 8, 2.6f),
        ], Seed: 14, (yard, mood) =>
        {
            var (dark, light) = (Color.Hex("E886B4"), Color.Hex("FFE4F0"));
            // The four trees at z = -32 and -33 carry 90 leaves a ball; the five beyond -34 get
            // 45.
            foreach (var (x, z, height, seed) in ((float, float, float, int)[])
                [(-9.2f, -32, 4.9f, 1), (-13, -50, 6.4f, 2), (-17.4f, -52, 7, 3), (-13.8f, -33, 5.6f, 4),
                 (10.4f, -33, 4.6f, 5), (12.8f, -36, 6.4f, 6), (10.6f, -52, 6.4f, 7), (15, -53, 7.5f, 8), (15.6f, -32, 5.4f, 9)])
                yard.Props.RoundTree(yard.On(x, z), height, dark, light, seed);
            foreach (var (x, z, height) in ((float, float, float)[])[(15.6f, -57, 8.6f), (-21.5f, -57, 8), (19, -58, 9), (12.2f, -58, 7)])
                yard.Props.Pine(yard.On(x, z), height, Color.Hex("2A6A54"), Color.Hex("6AB07A"), (int)x);
            // Both ends share one z and one lift, so the bridge crosses the view squarely and
            // level at its feet, over the open water between the mounds.
            yard.Props.ArchedBridge(Yard.Afloat(-5.6f, -33.5f, 0.45f), Yard.Afloat(7.6f, -33.5f, 0.45f), 1.55f, 1.7f);
            var (rock, rockLight, moss) = (Color.Hex("6A6480"), Color.Hex("C0B8CC"), Color.Hex("5F8F34"));
            yard.Props.Rock(Yard.Afloat(-3.75f, -9.2f), new(0.95f, 0.62f, 0.7f), 2, rock, rockLight, moss);
            yard.Props.Rock(Yard.Afloat(-3.15f, -8.0f), new(0.75f, 0.42f, 0.55f), 5, rock, rockLight, moss);
            yard.Props.Reeds(Yard.Afloat(-2.15f, -9.4f), 0.95f, 14, 0.42f, 4);
            foreach (var (x, z, size, flower) in ((float, float, float, bool)[])
                [(1.78f, -6.15f, 0.31f, false), (1.72f, -6.85f, 0.26f, true), (2.25f, -7.0f, 0.25f, true), (1.42f, -7.5f, 0.28f, true),
                    (2.6f, -7.8f, 0.27f, false), (1.85f, -9.9f, 0.33f, false), (2.2f, -10.5f, 0.30f, false)])
                yard.Details.Lily(Yard.Afloat(x, z, 0.012f), size, (int)(x * 20), flower);
            Tufts(yard, 60, 3, Color.Hex("8FD050"));
            yard.Details.Fallen(130, 0.052f, 6, Color.Hex("FFF2F8"), Color.Hex("FF9EC8"));
            if (mood.Night)
                Lanterns(yard, 9, 4, Color.Hex("FFA0C0"));
        });

    public static readonly Spot Autumn = new(
        [
            new(-14, -32, 10.5f, 9, 1.5f), new(-17, -66, 13, 9, 2.0f),
            new(16, -42, 9.5f, 8, 1.7f), new(18, -66, 13, 9, 2.6f),
        ], Seed: 17, (yard, mood) =>
        {
            (Color, Color)[] tones =
            [
                (Color.Hex("B8301E"), Color.Hex("FF7A3A")), (Color.Hex("C85A1A"), Color.Hex("FFA844")),
                    (Color.Hex("A82824"), Color.Hex("F4583A")), (Color.Hex("C8921E"), Color.Hex("FFD94E")),
            ];
            // The fourth number picks a pair from tones, so it has to be 0 to 3; another would
            // throw. The seed mixes x and z: (-9, -34) gives -61. That tree stands exactly on
            // RoundTree's limit and keeps its full leaves, while those behind it get half.
            foreach (var (x, z, height, tone) in ((float, float, float, int)[])
                [(-9, -34, 4.6f, 0), (-10.8f, -38, 5.6f, 2), (-7.6f, -40, 4.8f, 1), (-14.2f, -36, 6.4f, 0), (-16, -40, 7.6f, 3),
                 (10.4f, -50, 5, 1), (12.8f, -48, 5.2f, 0), (14, -55, 7, 3), (17.6f, -53, 7.8f, 2), (15.6f, -50, 6, 0)])
                yard.Props.RoundTree(yard.On(x, z), height, tones[tone].Item1, tones[tone].Item2, (int)(x * 3 + z));
            foreach (var (x, z, height) in ((float, float, float)[])
                [(-12.2f, -44, 7), (-14.6f, -46, 8.5f), (-17, -47, 8), (-11.6f, -30, 4.6f), (13, -58, 8), (17.2f, -57, 10),
                    (19.4f, -55, 10.5f), (21, -57, 9), (11.2f, -60, 7)])
                yard.Props.Pine(yard.On(x, z), height, Color.Hex("1E5A44"), Color.Hex("5E9A5A"), (int)x);
            yard.Props.House(yard.On(11.6f, -38.5f) + Vector3.UnitY * 0.1f, -6, new(3.3f, 1.9f, 2.6f), Color.Hex("B06A3A"),
                Color.Hex("8A6A9A"), yard.Halos, chimney: false);
            // Climbs from 0.30 at the water's end to 0.42 near the house, unlike the level piers
            // of the lake and the fjord.
            yard.Props.Pier(Yard.Afloat(5.1f, -30.4f, 0.30f), Yard.Afloat(9, -34.5f, 0.42f), 0.8f, 16, 4, 3, Color.Hex("B07A5A"));
            yard.Props.RowingBoat(Yard.Afloat(3.4f, -27.6f), 6, 1.5f, Color.Hex("3A9A8A"));
            var (rock, rockLight, moss) = (Color.Hex("5E5478"), Color.Hex("B8A4B0"), Color.Hex("C09A34"));
            yard.Props.Rock(Yard.Afloat(-3.35f, -8.2f), new(0.85f, 0.62f, 0.7f), 2, rock, rockLight, moss);
            yard.Props.Rock(Yard.Afloat(-2.85f, -7.1f), new(0.72f, 0.42f, 0.55f), 5, rock, rockLight, moss);
            yard.Props.Reeds(Yard.Afloat(-2.1f, -7.7f), 1.0f, 16, 0.42f, 7);
            Tufts(yard, 60, 4, Color.Hex("B8C04A"));
            yard.Details.Fallen(110, 0.054f, 9, Color.Hex("FFB02E"), Color.Hex("F4702A"));
            yard.Details.Gulls(new(0.6f, 5.4f, -50), 4, 1.2f, 3);
        });

    /// <summary>Grass where the ground is high enough for it.</summary>
    static void Tufts(Yard yard, int count, int seed, Color color)
    {
        var chance = new Chance(seed);
        // Failed tries leave count as it is, and the limit of 900 ends the search where high
        // ground is scarce, with fewer tufts than asked for.
        for (var tuft = 0; tuft < 900 && count > 0; tuft++)
        {
            // Only this stretch is tried, so land farther back than z = -42 stays without tufts.
            var (x, z) = (chance.Between(-16, 16), chance.Between(-42, -18));
            // Asks for more height than the 0.32 of the bushes in Thicket, which keeps the grass
            // further from the water's edge.
            if (!yard.IsDry(x, z, 0.45f))
                continue;
            yard.Details.Grass(yard.On(x, z), chance.Between(0.4f, 0.75f), tuft, color);
            count--;
        }
    }
}
