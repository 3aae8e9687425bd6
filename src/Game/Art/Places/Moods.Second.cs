/*
 * Completes the set of moods, mostly by copying a base mood and replacing what the other light
 * changes. Sky and Water are copied from the base's own, so a value not named there, such as Land,
 * Seed or Depth, follows the base and changes with it. Light and Air are made anew in each copy,
 * so a value left out there falls back to the type's default and not to the base. The terrain
 * colours are never replaced. Jungle and Volcano are built in full and then copied for their
 * nights, and the three helpers at the end make the styles for Drift.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>The other light of each place, and both lights of the last two.</summary>
static partial class Moods
{
    /// <summary>The tide itself gives light.</summary>
    public static readonly Mood LagoonNight = Lagoon with
    {
        Night = true,
        Sky = Lagoon.Sky with
        {
            Top = Color.Hex("0B1446"), Middle = Color.Hex("1E4486"), Horizon = Color.Hex("3F9DB0"),
            CloudLight = Color.Hex("8FB4E2"), CloudShade = Color.Hex("2A4A86"),
            Sun = (-0.07f, 0.25f), SunColor = new(176, 208, 245), SunGlow = 0.35f, SunSize = 0.040f, Moon = true, Stars = 1.1f,
            Rock = Color.Hex("3F5A7A"), Forest = Color.Hex("1F5A66"), Haze = Color.Hex("2F7590"), HazeAtSun = Color.Hex("6FB4C4"),
        },
        Light = new() { Sky = new(.36f, .50f, .72f), Ground = new(.16f, .28f, .40f), Sun = new(.46f, .58f, .70f), From = new(-0.5f, 0.7f, 0.25f) },
        Water = Lagoon.Water with
        {
            Deep = Color.Hex("0A2C66"), Shallow = Color.Hex("28D8D0"), Density = 0.75f, Clear = 1.2f, Wave = 0.28f, Smear = 1.1f,
            MirrorMost = 0.8f, Glitter = 0.9f, Lines = 0.75f,
        },
        Air = new() { Fog = (0.0036f, 40), Mist = 0.12f, MistColor = Color.Hex("7FD6E0"), Glow = 0.8f },
        Drift = Fireflies(Color.Hex("8FFFF0"), 5),
    };

    /// <summary>Calm enough to hold the stars twice.</summary>
    public static readonly Mood LakeNight = Lake with
    {
        Night = true,
        Sky = Lake.Sky with
        {
            Top = Color.Hex("0C0F3C"), Middle = Color.Hex("342F80"), Horizon = Color.Hex("8A74B8"),
            CloudLight = Color.Hex("A48FD6"), CloudShade = Color.Hex("3A3478"), Clouds = (0.20f, 0.20f, 0.07f),
            Sun = (-0.05f, 0.02f), SunColor = new(226, 178, 220), SunGlow = 0.42f, Stars = 2,
            Rock = Color.Hex("5A5AA0"), Forest = Color.Hex("2C4A78"), Haze = Color.Hex("6F62A8"), HazeAtSun = Color.Hex("B08FC4"),
        },
        Light = new() { Sky = new(.42f, .42f, .74f), Ground = new(.20f, .20f, .40f), Sun = new(.54f, .48f, .70f), From = new(-0.46f, 0.7f, 0.2f) },
        Water = Lake.Water with { Deep = Color.Hex("141F5C"), Shallow = Color.Hex("4A5FA8"), Wave = 0.06f, Glitter = 0.4f, Lines = 0.14f },
        Air = new() { Fog = (0.0050f, 16), Mist = 0.42f, MistColor = Color.Hex("A99ADC"), Glow = 0.75f },
    };

    /// <summary>
    /// Carries over Land, SnowLine, Veil and Seed from Harbour's sky, and Density 0.5, Clear 0,
    /// Depth 4.5, Smear 1.1 and MirrorMost 0.86 from its water, so tuning those by the evening
    /// light also alters this one. The air names no Mist or MistColor; as it is a new Air, these
    /// take the defaults of that type even if Harbour's are changed. Drift is not named either and
    /// stays whatever Harbour has.
    /// </summary>
    public static readonly Mood HarbourNight = Harbour with
    {
        Night = true,
        Sky = Harbour.Sky with
        {
            Top = Color.Hex("0A1038"), Middle = Color.Hex("27336F"), Horizon = Color.Hex("6A5A9A"),
            CloudLight = Color.Hex("8A86C4"), CloudShade = Color.Hex("2A2C62"), Clouds = (0.40f, 0.12f, 0.10f),
            Sun = (-0.13f, 0.27f), SunColor = new(240, 224, 200), SunGlow = 0.30f, SunSize = 0.034f, Moon = true, Stars = 1.2f,
            Rock = Color.Hex("34346A"), Forest = Color.Hex("2A2C5E"), Haze = Color.Hex("4A4888"), HazeAtSun = Color.Hex("7A70A8"),
        },
        Light = new() { Sky = new(.38f, .38f, .66f), Ground = new(.30f, .20f, .30f), Sun = new(.62f, .46f, .40f), From = new(-0.5f, 0.5f, 0.5f) },
        Water = Harbour.Water with { Deep = Color.Hex("141A48"), Shallow = Color.Hex("3F4A8A"), Wave = 0.22f, Glitter = 0.6f, Lines = 0.26f },
        Air = new() { Fog = (0.0026f, 30), Glow = 1 },
    };

    /// <summary>The same fjord under a pale winter sun.</summary>
    public static readonly Mood FjordDay = Fjord with
    {
        Sky = Fjord.Sky with
        {
            Top = Color.Hex("4A90D0"), Middle = Color.Hex("A4D0EC"), Horizon = Color.Hex("F0F4F4"),
            CloudLight = Color.Hex("FFFFFF"), CloudShade = Color.Hex("AAB8D2"), Clouds = (0.42f, 0.13f, 0.10f),
            Sun = (-0.20f, 0.40f), SunColor = new(255, 246, 226), SunGlow = 0.32f, SunSize = 0, Moon = false, Stars = 0, NorthernLight = 0,
            Rock = Color.Hex("6F7F9C"), Forest = Color.Hex("4F7480"), Haze = Color.Hex("D4E4F0"), HazeAtSun = Color.Hex("FBF6EA"),
        },
        Light = new() { Sky = new(.56f, .62f, .74f), Ground = new(.42f, .48f, .58f), Sun = new(.64f, .58f, .50f), From = new(-0.5f, 0.65f, 0.4f) },
        Water = Fjord.Water with { Deep = Color.Hex("1B5C86"), Shallow = Color.Hex("7CCACC"), Wave = 0.20f, Glitter = 0.6f, Lines = 0.20f },
        Air = new() { Fog = (0.0045f, 18), Mist = 0.30f, MistColor = Color.White, Glow = 0.25f },
        Drift = Falling("Particle/Soft", Color.White, 0.035f, 14),
    };

    /// <summary>
    /// The water names only five values, so Density 0.55, Depth 2.6, Wave 0.16, Smear 1.3 and
    /// MirrorMost 0.82 stay those of the day, while Clear drops from 0.6 to 0.2. The sky keeps Land
    /// and Seed. The petals are set here and not in Blossom, so they belong to this light alone. At
    /// 12 a second and lives of 6 to 9 seconds, some 72 to 108 are in the air at once, below the
    /// 150 that Falling allows.
    /// </summary>
    public static readonly Mood BlossomNight = Blossom with
    {
        Night = true,
        Sky = Blossom.Sky with
        {
            Top = Color.Hex("14184E"), Middle = Color.Hex("473F92"), Horizon = Color.Hex("C08FC4"),
            CloudLight = Color.Hex("C4A4DC"), CloudShade = Color.Hex("4A4088"), Clouds = (0.34f, 0.15f, 0.09f),
            Sun = (0.03f, 0.20f), SunColor = new(255, 214, 232), SunGlow = 0.42f, SunSize = 0.046f, Moon = true, Stars = 1,
            Rock = Color.Hex("5F5A9A"), Forest = Color.Hex("3A5A80"), Haze = Color.Hex("8A74B4"), HazeAtSun = Color.Hex("D8A8CC"),
        },
        Light = new() { Sky = new(.50f, .44f, .72f), Ground = new(.28f, .22f, .42f), Sun = new(.62f, .50f, .62f), From = new(-0.3f, 0.7f, 0.5f) },
        Water = Blossom.Water with { Deep = Color.Hex("23306F"), Shallow = Color.Hex("8A74C8"), Clear = 0.2f, Glitter = 0.9f, Lines = 0.26f },
        Air = new() { Fog = (0.0045f, 22), Mist = 0.26f, MistColor = Color.Hex("E0B4E0"), Glow = 0.85f },
        Drift = Falling("Particle/Petal", Color.Hex("FFC4E0"), 0.07f, 12),
    };

    /// <summary>The leaves burn once more before the night.</summary>
    public static readonly Mood AutumnDusk = Autumn with
    {
        Sky = Autumn.Sky with
        {
            Top = Color.Hex("3A2C66"), Middle = Color.Hex("C4566A"), Horizon = Color.Hex("FF9A48"),
            CloudLight = Color.Hex("FF9A6A"), CloudShade = Color.Hex("6F3A70"), Clouds = (0.44f, 0.13f, 0.10f),
            Sun = (0.02f, 0.075f), SunColor = new(255, 196, 110), SunGlow = 0.62f, SunSize = 0.050f, Stars = 0.2f,
            Rock = Color.Hex("6A4A78"), Forest = Color.Hex("8A4A4A"), Haze = Color.Hex("E07A5E"), HazeAtSun = Color.Hex("FFBE70"),
        },
        Light = new() { Sky = new(.52f, .38f, .56f), Ground = new(.36f, .22f, .30f), Sun = new(.90f, .48f, .26f), From = new(-0.6f, 0.5f, 0.15f) },
        Water = Autumn.Water with { Deep = Color.Hex("3A2A5E"), Shallow = Color.Hex("A8647A"), Clear = 0, Glitter = 1, Lines = 0.24f },
        Air = new() { Fog = (0.0042f, 20), Mist = 0.24f, MistColor = Color.Hex("FFB48A"), Glow = 0.9f },
        Drift = Falling("Particle/Petal", Color.Hex("FF9A3A"), 0.08f, 8),
    };

    /// <summary>Warm, green and damp.</summary>
    public static readonly Mood Jungle = new(
        new()
        {
            Top = Color.Hex("3E9AC8"), Middle = Color.Hex("9ADCC8"), Horizon = Color.Hex("F4F6C8"),
            CloudLight = Color.Hex("FFFFF0"), CloudShade = Color.Hex("9AC0B8"), Clouds = (0.46f, 0.12f, 0.12f),
            Sun = (-0.06f, 0.34f), SunColor = new(255, 246, 190), SunGlow = 0.45f,
            Rock = Color.Hex("7A8A72"), Forest = Color.Hex("3F8A52"), Land = (560, 700), ForestLine = 1.2f, SnowLine = 9, Veil = 0.95f,
            Haze = Color.Hex("C4E6CC"), HazeAtSun = Color.Hex("F6F4C4"), Seed = 23,
        },
        new() { Sky = new(.52f, .62f, .58f), Ground = new(.32f, .42f, .32f), Sun = new(.76f, .70f, .44f), From = new(-0.3f, 0.8f, 0.4f) },
        new()
        {
            Deep = Color.Hex("0E6A62"), Shallow = Color.Hex("7ED6A0"), Density = 0.62f, Clear = 0.35f, Depth = 3.0f,
            Wave = 0.15f, Smear = 1.3f, MirrorMost = 0.84f, Glitter = 0.5f, Lines = 0.18f, Bed = Color.Hex("C8B078"),
        },
        new() { Fog = (0.0062f, 18), Mist = 0.34f, MistColor = Color.Hex("EEF8D8"), Glow = 0.28f },
        new(Color.Hex("6A5A40"), Color.Hex("A88E60"), Color.Hex("4E8A3A"), Color.Hex("7CB84A"), Color.Hex("6F6A5A")))
    {
        // Drift is not among the five constructor arguments (sky, light, water, air, terrain
        // colours), so it is set in the initialiser. A size of 0.06 gives leaves between 0.042 and
        // 0.072. At 4 a second, with lives of 6 to 9 seconds, about 24 to 36 drift at once, the
        // sparsest use of Falling here. A copy made with "with" would inherit them unless it names
        // its own Drift, as the night does.
        Drift = Falling("Particle/Petal", Color.Hex("D6F07A"), 0.06f, 4),
    };

    /// <summary>
    /// Must stand below Jungle: static fields are initialised from top to bottom, and if the order
    /// were turned round, Jungle would still be null when it is copied here and the whole class
    /// would fail to initialise. The sky keeps Land, ForestLine, SnowLine, Veil and Seed, and the
    /// water keeps Density, Depth, Wave, Smear, MirrorMost and Bed. The fireflies replace the
    /// falling leaves and do not join them, since a mood holds one Drift. At 14 a second for 3 to 6
    /// seconds, about 42 to 84 are alive.
    /// </summary>
    public static readonly Mood JungleNight = Jungle with
    {
        Night = true,
        Sky = Jungle.Sky with
        {
            Top = Color.Hex("071B38"), Middle = Color.Hex("16506A"), Horizon = Color.Hex("5AA894"),
            CloudLight = Color.Hex("7AB8B0"), CloudShade = Color.Hex("1E4A5E"), Clouds = (0.30f, 0.15f, 0.08f),
            Sun = (0.05f, 0.26f), SunColor = new(214, 240, 214), SunGlow = 0.35f, SunSize = 0.038f, Moon = true, Stars = 1,
            Rock = Color.Hex("2F5258"), Forest = Color.Hex("1C5048"), Haze = Color.Hex("2F7670"), HazeAtSun = Color.Hex("7AB89A"),
        },
        Light = new() { Sky = new(.34f, .54f, .58f), Ground = new(.16f, .28f, .30f), Sun = new(.48f, .60f, .48f), From = new(-0.3f, 0.7f, 0.4f) },
        Water = Jungle.Water with { Deep = Color.Hex("0A3A4A"), Shallow = Color.Hex("3FA08A"), Clear = 0.1f, Glitter = 0.9f, Lines = 0.24f },
        Air = new() { Fog = (0.0060f, 18), Mist = 0.40f, MistColor = Color.Hex("7AC8A8"), Glow = 0.9f },
        Drift = Fireflies(Color.Hex("F4FF7A"), 14),
    };

    /// <summary>Black sand under a smoking mountain.</summary>
    public static readonly Mood Volcano = new(
        new()
        {
            Top = Color.Hex("3A2A5E"), Middle = Color.Hex("A0506A"), Horizon = Color.Hex("FFB070"),
            CloudLight = Color.Hex("FFB48A"), CloudShade = Color.Hex("5E3A62"), Clouds = (0.44f, 0.17f, 0.10f),
            Sun = (-0.24f, 0.10f), SunColor = new(255, 190, 120), SunGlow = 0.7f, SunSize = 0.04f, Stars = 0.2f,
            Rock = Color.Hex("5A3E58"), Forest = Color.Hex("5E4A50"), Land = (300, 1100), SnowLine = 9, Veil = 0.8f,
            Haze = Color.Hex("D0786A"), HazeAtSun = Color.Hex("FFC080"), Seed = 29,
        },
        new() { Sky = new(.50f, .42f, .58f), Ground = new(.42f, .24f, .24f), Sun = new(.84f, .50f, .34f), From = new(-0.6f, 0.55f, 0.3f) },
        new()
        {
            Deep = Color.Hex("23305E"), Shallow = Color.Hex("8A6A8A"), Density = 0.6f, Depth = 4.5f,
            Wave = 0.28f, Smear = 1.2f, MirrorMost = 0.85f, Glitter = 0.9f, Lines = 0.26f, Bed = Color.Hex("5A4658"),
        },
        new() { Fog = (0.0021f, 30), Mist = 0.18f, MistColor = Color.Hex("FFB894"), Glow = 0.85f },
        new(Color.Hex("2C2436"), Color.Hex("4E4258"), Color.Hex("6A6448"), Color.Hex("8A8452"), Color.Hex("4A3A50")))
    {
        // Ten embers a second living 3 to 6 seconds make about 30 to 60 at once; the night raises
        // the rate to 22 and so has 66 to 132. Both stay below the limit of 150 in Embers.
        // VolcanoNight copies this mood, so it too has to stay below it in the text. It also keeps
        // Density, Depth, Wave, Smear, MirrorMost and Bed of the water above, and Land, SnowLine,
        // Veil and Seed of the sky.
        Drift = Embers(10),
    };

    /// <summary>Only the fire in the mountain is left, and something glows below.</summary>
    public static readonly Mood VolcanoNight = Volcano with
    {
        Night = true,
        Sky = Volcano.Sky with
        {
            Top = Color.Hex("0D0A2C"), Middle = Color.Hex("332060"), Horizon = Color.Hex("9A3F62"),
            CloudLight = Color.Hex("B0567A"), CloudShade = Color.Hex("2A1E4E"), Clouds = (0.48f, 0.15f, 0.12f),
            Sun = (-0.26f, 0.27f), SunColor = new(255, 170, 150), SunGlow = 0.30f, SunSize = 0.036f, Moon = true, Stars = 0.9f,
            Rock = Color.Hex("3A2850"), Forest = Color.Hex("2E244A"), Haze = Color.Hex("642F5C"), HazeAtSun = Color.Hex("A8506A"),
        },
        Light = new() { Sky = new(.40f, .34f, .62f), Ground = new(.40f, .16f, .22f), Sun = new(.66f, .40f, .46f), From = new(-0.5f, 0.55f, 0.4f) },
        Water = Volcano.Water with { Deep = Color.Hex("160F3E"), Shallow = Color.Hex("6A3A8A"), Lines = 0.42f, Glitter = 0.8f },
        Air = new() { Fog = (0.0018f, 30), Mist = 0.22f, MistColor = Color.Hex("B0568A"), Glow = 1 },
        Drift = Embers(22),
    };

    /// <summary>
    /// Slow lights that fade in and then out. The end colour is the start colour at alpha 0, so the
    /// hue holds while they vanish. The rate is per mood, but the limit of 120 is fixed: with lives
    /// of up to 6 seconds, a rate above 20 could reach it and leave gaps. The rates in use are 5
    /// and 14. The area is wide and low, 12 by 2 by 9.
    /// </summary>
    static ParticleStyle Fireflies(Color color, float rate) => new()
    {
        Sprite = "Particle/Soft", Rate = rate, Loops = true, Life = (3, 6), Size = (0.05f, 0.12f), Speed = (0.05f, 0.3f), Spread = 1,
        Area = new(12, 2, 9), From = color, To = color.WithAlpha(0), FadeIn = 0.3f, Shines = true, Most = 120,
    };

    /// <summary>
    /// Petals, leaves or snow sinking with a slight slant along x. The given size is a middle value
    /// spread from 0.7 to 1.2 times: 0.035 gives 0.0245 to 0.042. The limit of 150 and the longest
    /// life of 9 seconds leave room for about 16 a second; the highest rate in use is the 14 of
    /// FjordDay, at most 126 alive. At these speeds a piece covers between 1.8 and nearly 5 metres
    /// in its life, so it fades out on the way and need not meet the ground.
    /// </summary>
    static ParticleStyle Falling(string sprite, Color color, float size, float rate) => new()
    {
        Sprite = sprite, Rate = rate, Loops = true, Life = (6, 9), Size = (size * 0.7f, size * 1.2f), Speed = (0.3f, 0.55f),
        Direction = new(0.35f, -1, 0.1f), Spread = 0.25f,
        Area = new(14, 5, 9), From = color, To = color.WithAlpha(0), FadeIn = 0.1f, Spin = 0.25f, Most = 150,
    };

    /// <summary>
    /// Sparks that climb, as the direction has a positive y where Falling has a negative one.
    /// Unlike the other two helpers, the end colour is not the start colour made clear but a redder
    /// one, so an ember changes hue as it ages. With lives of up to 6 seconds the limit of 150 is
    /// reached at about 25 a second; the night's 22 comes near it, so raise Most along with any
    /// higher rate.
    /// </summary>
    static ParticleStyle Embers(float rate) => new()
    {
        Sprite = "Particle/Soft", Rate = rate, Loops = true, Life = (3, 6), Size = (0.02f, 0.06f), Speed = (0.2f, 0.7f),
        Direction = new(0.3f, 1, 0), Spread = 0.5f,
        Area = new(14, 1, 10), From = Color.Hex("FFC05A"), To = Color.Hex("FF3A1E00"), FadeIn = 0.1f, Shines = true, Most = 150,
    };
}
