/*
 * Holds two places as data: mounds, a terrain seed and a callback that fills a Yard. Setting the
 * fields builds nothing; the callbacks run when a landscape's shapes are asked for, and read
 * mood.Night to decide on lanterns. Thicket and Lanterns draw positions by chance and test them
 * with yard.IsDry before they place anything. Lanterns also serves Lagoon, Lake, Harbour and
 * Blossom.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>The two last places of the journey, and what a night adds anywhere.</summary>
static partial class Spots
{
    public static readonly Spot Jungle = new(
        [
            new(-11.5f, -20, 7.4f, 9, 1.3f), new(-15, -42, 10.5f, 9, 2.4f),
            new(13.5f, -34, 8.6f, 9, 2.2f), new(9, -62, 9, 8, 2.0f),
        ], Seed: 23, (yard, mood) =>
        {
            var (dark, light) = (Color.Hex("1C5A34"), Color.Hex("7CC04A"));
            // The tree at z = -24 is the only one nearer than RoundTree's limit of -34, so it gets
            // 60 leaves a ball and the others 30.
            foreach (var (x, z, height, seed) in ((float, float, float, int)[])
                [(-13.5f, -40, 9, 1), (-17.5f, -43, 11, 2), (-10.2f, -44, 7.5f, 3), (14.6f, -36, 9.5f, 4), (17.5f, -38, 11, 5),
                    (9.8f, -60, 8.5f, 6), (13, -64, 11, 7), (-11.6f, -24, 7.2f, 8)])
                yard.Props.RoundTree(yard.On(x, z), height, dark, light, seed, Color.Hex("6A5440"), leaves: 60);
            foreach (var (x, z, height, lean, seed) in ((float, float, float, float, int)[])
                [(-6.9f, -16.5f, 5.8f, 2.2f, 11), (9.4f, -30.5f, 6.6f, -2.4f, 12), (-7.6f, -38, 7, 2.2f, 13), (5.2f, -59, 7, -2, 14)])
                yard.Props.Palm(yard.On(x, z), height, new(lean, 0.5f), seed);
            yard.Props.Gate(yard.On(9.7f, -31) - Vector3.UnitY * 0.15f, -22, 4.2f, 3);
            yard.Props.Rock(yard.On(6.4f, -28.5f), new(0.9f, 0.6f, 0.7f), 3, Color.Hex("5A5A4E"), Color.Hex("B0AE90"), Color.Hex("6FA03C"));
            yard.Props.Rock(Yard.Afloat(-3.6f, -9.4f), new(0.9f, 0.55f, 0.7f), 7, Color.Hex("4E544A"), Color.Hex("A8A88A"), Color.Hex("6FA03C"));
            Thicket(yard, 70, 5, dark, light);
            yard.Props.Reeds(Yard.Afloat(-2.5f, -9.0f), 0.95f, 10, 0.34f, 5);
            foreach (var (x, z, size, flower) in ((float, float, float, bool)[])
                [(2.15f, -6.0f, 0.42f, true), (2.75f, -7.2f, 0.46f, false), (1.75f, -7.4f, 0.34f, false), (2.45f, -8.9f, 0.42f, true),
                    (3.2f, -9.6f, 0.40f, false)])
                yard.Details.Lily(Yard.Afloat(x, z, 0.012f), size, (int)(x * 20), flower);
            yard.Props.RowingBoat(Yard.Afloat(4.4f, -26), 12, 2, Color.Hex("8A6A3A"));
            if (mood.Night)
                Lanterns(yard, 5, 3, Color.Hex("B8FF8A"));
            else
                yard.Details.Gulls(new(-1, 6, -45), 4, 1.1f, 8);
        });

    public static readonly Spot Volcano = new(
        [
            new(-12.5f, -24, 7.5f, 6.5f, 1.2f), new(14, -46, 8.5f, 6, 1.6f), new(-15, -60, 9, 6, 1.5f),
        ], Seed: 29, (yard, mood) =>
        {
            // The foot lies 4 below the water, so its lower edge stays hidden, and the mouth ends
            // up about 75 above the surface.
            yard.Props.FireMountain(new(30, Water.Level - 4, -330), 82, yard.Halos);
            yard.Props.Skeleton(Yard.Afloat(-4.9f, -22.5f), 190, 10);
            var (dark, light) = (Color.Hex("2A2036"), Color.Hex("8A6A80"));
            var chance = new Chance(4);
            // Where the ground lies under water, the rock is lifted to the surface so that it
            // shows. The seed is x * 3 cut towards zero: -13.5 gives -40.
            foreach (var (x, z, size) in ((float, float, float)[])
                [(-13.5f, -27, 2.6f), (-10.5f, -25, 1.4f), (11.5f, -45, 2.2f), (15.5f, -47, 3.8f), (18.5f, -46, 2.6f), (-17, -61, 3.4f),
                    (-12.5f, -60, 2), (5.4f, -36, 0.9f)])
                yard.Props.Rock(yard.On(x, z) with { Y = MathF.Max(yard.On(x, z).Y, Water.Level) },
                    new Vector3(1, chance.Between(0.9f, 1.9f), 0.9f) * size, (int)(x * 3), dark, light);
            yard.Props.Rock(Yard.Afloat(3.55f, -8.2f), new(0.85f, 0.75f, 0.7f), 3, dark, light);
            yard.Props.Rock(Yard.Afloat(2.85f, -7.1f), new(0.45f, 0.32f, 0.4f), 6, dark, light);
            foreach (var (x, z, height, lean) in ((float, float, float, float)[])[(12.6f, -44.5f, 6, -1.8f), (-11.5f, -23, 5.2f, 1.6f)])
                yard.Props.Palm(yard.On(x, z), height, new(lean, 0.4f), (int)(x * 2));
            Tufts(yard, 26, 6, Color.Hex("A89A50"));
            if (mood.Night)
                Lanterns(yard, 6, 5, Color.Hex("FF7A5A"));
        });

    /// <summary>Broad leaves wherever the ground is dry.</summary>
    static void Thicket(Yard yard, int count, int seed, Color dark, Color light)
    {
        var chance = new Chance(seed);
        // Only a planted bush lowers count. The limit of 1500 tries ends the loop where little
        // ground is dry, and then fewer bushes stand than were asked for.
        for (var bush = 0; bush < 1500 && count > 0; bush++)
        {
            var (x, z) = (chance.Between(-19, 19), chance.Between(-58, -12));
            if (!yard.IsDry(x, z, 0.32f))
                continue;
            yard.Props.Bush(yard.On(x, z), chance.Between(1.0f, 2.1f), bush, dark,
                Color.Mix(light, Color.Hex("3F9A5A"), chance.Next() * 0.6f), leaves: 12, width: 0.19f, upright: 0.8f);
            count--;
        }
    }

    /// <summary>A few lights adrift left and right, the middle stays free.</summary>
    static void Lanterns(Yard yard, int count, int seed, Color? color = null)
    {
        var chance = new Chance(seed);
        for (var lantern = 0; lantern < count; lantern++)
        {
            // Cuts the stretch from 9 to 35 into count slices with one lantern in each: of 5, the
            // first floats 9 to 14.2 away and the last 29.8 to 35.
            var far = 9 + 26 * (lantern + chance.Next()) / count;
            // Even numbers go left and odd ones right, by 16 to 33% of the distance, so at 10 away
            // at least 1.6 stays free on both sides of the middle.
            var side = (lantern % 2 * 2 - 1) * chance.Between(0.16f, 0.33f) * far;
            // The test is turned round here: the ground has to lie more than 0.3 below the
            // surface. A position that fails is not replaced, so fewer than count may float.
            if (!yard.IsDry(side, -far, -0.3f))
                yard.Props.FloatingLantern(Yard.Afloat(side, -far, 0.02f), 0.24f, yard.Halos, color);
        }
    }
}
