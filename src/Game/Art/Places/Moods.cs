/*
 * Holds six base moods, each put together from a sky, a light, a water, an air and a set of
 * terrain colours. Places pairs them with a spot and a map number, and the other lights are copies
 * of them that replace only some values, so a change here can reach two looks. The fields are
 * shared instances, and Places.Namesake compares them by reference: two maps count as alike only
 * if they name the same field, not if their values are equal.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Sky, light, water and air of each place by day or night.</summary>
static partial class Moods
{
    /// <summary>
    /// LagoonNight keeps Clouds, Land, ForestLine, Veil, SnowLine and Seed of this sky, but of the
    /// water only Depth, since it names the other values itself. SunColor is left to the default of
    /// SkyLook here, while the night sets its own.
    /// </summary>
    public static readonly Mood Lagoon = new(
        new SkyLook
        {
            Top = Color.Hex("1F7FE0"), Middle = Color.Hex("55B4F5"), Horizon = Color.Hex("C8F0FB"),
            CloudLight = Color.Hex("FFFFFF"), CloudShade = Color.Hex("9CC4EA"), Clouds = (0.56f, 0.035f, 0.17f),
            Sun = (0.38f, 0.72f), SunGlow = 0.35f,
            Rock = Color.Hex("8D8F78"), Forest = Color.Hex("3F9A55"), Land = (230, 900), ForestLine = 1.4f, Veil = 1, SnowLine = 9,
            Haze = Color.Hex("BFE9F7"), HazeAtSun = Color.Hex("E4F6F6"), Seed = 3,
        },
        new Light { Sky = new(.52f, .62f, .74f), Ground = new(.44f, .50f, .42f), Sun = new(.72f, .66f, .50f), From = new(-0.22f, 0.86f, 0.3f) },
        new Water
        {
            Deep = Color.Hex("0B86B8"), Shallow = Color.Hex("5FE6D6"), Density = 0.42f, Clear = 0.9f, Depth = 2.1f,
            Wave = 0.42f, Smear = 1, MirrorMost = 0.72f, Glitter = 0.6f, Lines = 0.34f,
        },
        new Air { Fog = (0.0032f, 40), Mist = 0, MistColor = Color.Hex("FFFFFF"), Glow = 0.10f },
        new TerrainColors(Color.Hex("B4A784"), Color.Hex("FBE8B8"), Color.Hex("5AA53C"), Color.Hex("8FCB4A"), Color.Hex("A89878")));

    /// <summary>
    /// The stillest water of the six: the lowest Wave with the highest Smear and MirrorMost.
    /// LakeNight lowers Wave further to 0.06 but inherits the other two, so its reflection of the
    /// stars depends on the 0.93 given here.
    /// </summary>
    public static readonly Mood Lake = new(
        new SkyLook
        {
            Top = Color.Hex("5C86E0"), Middle = Color.Hex("F7A9C4"), Horizon = Color.Hex("FFD9A6"),
            CloudLight = Color.Hex("FFE2DC"), CloudShade = Color.Hex("B08FD0"), Clouds = (0.36f, 0.20f, 0.09f),
            Sun = (-0.16f, 0.135f), SunGlow = 0.5f, SunColor = new(255, 226, 150),
            Rock = Color.Hex("6F6FB0"), Forest = Color.Hex("3F6F8F"), Land = (980, 1300),
            Haze = Color.Hex("F3B9CC"), HazeAtSun = Color.Hex("FFDC9E"), Seed = 5,
        },
        new Light { Sky = new(.60f, .58f, .72f), Ground = new(.36f, .36f, .46f), Sun = new(.75f, .50f, .30f), From = new(-0.46f, 0.6f, -0.15f) },
        new Water
        {
            Deep = Color.Hex("23608A"), Shallow = Color.Hex("5FA8A4"), Density = 0.8f, Clear = 0, Depth = 4.5f,
            Wave = 0.1f, Smear = 1.5f, MirrorMost = 0.93f, Glitter = 0.7f, Lines = 0.16f,
        },
        new Air { Fog = (0.0055f, 16), Mist = 0.62f, MistColor = Color.Hex("FFE0D4"), Glow = 0.35f },
        new TerrainColors(Color.Hex("786E60"), Color.Hex("A79A86"), Color.Hex("71915A"), Color.Hex("A9B96A"), Color.Hex("7A7080")));

    /// <summary>
    /// Shown on two maps, 105 and 200, so a change is seen on both. As they share this one
    /// instance, Namesake(200) finds 105, the first entry with it.
    /// </summary>
    public static readonly Mood Harbour = new(
        new SkyLook
        {
            Top = Color.Hex("2B2F78"), Middle = Color.Hex("B0579A"), Horizon = Color.Hex("FFAB5E"),
            CloudLight = Color.Hex("FFB27A"), CloudShade = Color.Hex("6A4790"), Clouds = (0.50f, 0.10f, 0.13f),
            Sun = (0.13f, 0.055f), SunGlow = 0.75f, SunColor = new(255, 214, 120), SunSize = 0.045f, Stars = 0.25f,
            Rock = Color.Hex("5F4A78"), Forest = Color.Hex("4B4470"), Land = (230, 1500), SnowLine = 9, Veil = 0.9f,
            Haze = Color.Hex("E88A74"), HazeAtSun = Color.Hex("FFBD6A"), Seed = 8,
        },
        new Light { Sky = new(.48f, .40f, .66f), Ground = new(.34f, .24f, .40f), Sun = new(.85f, .46f, .26f), From = new(-0.57f, 0.56f, 0.15f) },
        new Water
        {
            Deep = Color.Hex("2A2C66"), Shallow = Color.Hex("55589A"), Density = 0.5f, Clear = 0, Depth = 4.5f,
            Wave = 0.34f, Smear = 1.1f, MirrorMost = 0.86f, Glitter = 1, Lines = 0.35f,
        },
        new Air { Fog = (0.0028f, 30), Mist = 0, MistColor = Color.Hex("FFFFFF"), Glow = 0.95f },
        new TerrainColors(Color.Hex("635267"), Color.Hex("8A7390"), Color.Hex("6A6A80"), Color.Hex("8A7A90"), Color.Hex("5F4A70")));

    /// <summary>
    /// Here the dark light is the base and the day is the copy. FjordDay therefore has to switch
    /// off Moon, Stars and NorthernLight by name; anything of the night added to this sky must be
    /// cleared there too, or it will show by day. The low SnowLine and ForestLine serve both
    /// lights.
    /// </summary>
    public static readonly Mood Fjord = new(
        new SkyLook
        {
            Top = Color.Hex("0A1740"), Middle = Color.Hex("1B3D78"), Horizon = Color.Hex("4F86AD"),
            CloudLight = Color.Hex("A9C6EA"), CloudShade = Color.Hex("2C4A80"), Clouds = (0.30f, 0.16f, 0.07f),
            Sun = (0.10f, 0.235f), SunGlow = 0.45f, SunColor = new(170, 200, 245), SunSize = 0.048f, Moon = true, Stars = 1, NorthernLight = 0.55f,
            Rock = Color.Hex("5A6F9A"), Forest = Color.Hex("2C4A68"), Land = (620, 800), SnowLine = 0.12f, ForestLine = 0.1f,
            Haze = Color.Hex("47749C"), HazeAtSun = Color.Hex("7FA9C9"), Seed = 11,
        },
        new Light { Sky = new(.34f, .44f, .68f), Ground = new(.15f, .20f, .36f), Sun = new(.50f, .62f, .80f), From = new(-0.40f, 0.63f, 0.05f) },
        new Water
        {
            Deep = Color.Hex("0B2450"), Shallow = Color.Hex("1F5A7A"), Density = 0.6f, Clear = 0, Depth = 4.5f,
            Wave = 0.27f, Smear = 1.2f, MirrorMost = 0.85f, Glitter = 1.25f, Lines = 0.35f,
        },
        new Air { Fog = (0.005f, 16), Mist = 0.34f, MistColor = Color.Hex("7FA9D6"), Glow = 0.9f },
        new TerrainColors(Color.Hex("5A6373"), Color.Hex("7D8AA0"), Color.Hex("D9E6F5"), Color.Hex("F2F8FF"), Color.Hex("5A6A8A")));

    /// <summary>
    /// Names no SunColor, SunSize or Stars, so these come from SkyLook's defaults; BlossomNight
    /// sets all three. Land and Seed are passed on to it, and so are the terrain colours.
    /// </summary>
    public static readonly Mood Blossom = new(
        new SkyLook
        {
            Top = Color.Hex("2F86E6"), Middle = Color.Hex("83C6F8"), Horizon = Color.Hex("FFE6EE"),
            CloudLight = Color.Hex("FFFAFC"), CloudShade = Color.Hex("A9B4EE"), Clouds = (0.46f, 0.16f, 0.12f),
            Sun = (-0.50f, 0.55f), SunGlow = 0.35f,
            Rock = Color.Hex("8F98B8"), Forest = Color.Hex("6FAE86"), Land = (760, 1500),
            Haze = Color.Hex("DFE9FA"), HazeAtSun = Color.Hex("FFF0EA"), Seed = 14,
        },
        new Light { Sky = new(.62f, .62f, .74f), Ground = new(.46f, .44f, .46f), Sun = new(.66f, .58f, .48f), From = new(-0.51f, 0.72f, 0.35f) },
        new Water
        {
            Deep = Color.Hex("1F7F8F"), Shallow = Color.Hex("7FD6B4"), Density = 0.55f, Clear = 0.6f, Depth = 2.6f,
            Wave = 0.16f, Smear = 1.3f, MirrorMost = 0.82f, Glitter = 0.4f, Lines = 0.16f,
        },
        new Air { Fog = (0.0045f, 22), Mist = 0.16f, MistColor = Color.Hex("FFFFFF"), Glow = 0.28f },
        new TerrainColors(Color.Hex("9C937E"), Color.Hex("D9CDB0"), Color.Hex("7FB84E"), Color.Hex("A9D866"), Color.Hex("9A94A8")));

    /// <summary>
    /// AutumnDusk takes over Land and Seed, the terrain colours, and Density, Depth, Wave, Smear
    /// and MirrorMost of the water. As maps 112 and 201 both use that copy, changing one of these
    /// values here reaches three maps, not just 111. The sun's second value falls from 0.30 here to
    /// 0.075 there.
    /// </summary>
    public static readonly Mood Autumn = new(
        new SkyLook
        {
            Top = Color.Hex("2F6FC4"), Middle = Color.Hex("8FC0EA"), Horizon = Color.Hex("FFE6BD"),
            CloudLight = Color.Hex("FFF2DC"), CloudShade = Color.Hex("8FA3D0"), Clouds = (0.47f, 0.10f, 0.10f),
            Sun = (-0.12f, 0.30f), SunGlow = 0.45f,
            Rock = Color.Hex("7A74A4"), Forest = Color.Hex("D08A48"), Land = (760, 1200),
            Haze = Color.Hex("F0DCC4"), HazeAtSun = Color.Hex("FFE2A8"), Seed = 17,
        },
        new Light { Sky = new(.54f, .54f, .68f), Ground = new(.42f, .34f, .30f), Sun = new(.92f, .66f, .36f), From = new(-0.5f, 0.6f, 0.15f) },
        new Water
        {
            Deep = Color.Hex("174F78"), Shallow = Color.Hex("5F9F8F"), Density = 0.6f, Clear = 0.3f, Depth = 3.2f,
            Wave = 0.24f, Smear = 1.2f, MirrorMost = 0.84f, Glitter = 0.9f, Lines = 0.16f,
        },
        new Air { Fog = (0.0045f, 20), Mist = 0.2f, MistColor = Color.Hex("FFE9CC"), Glow = 0.4f },
        new TerrainColors(Color.Hex("856E52"), Color.Hex("B99A72"), Color.Hex("A8A24A"), Color.Hex("D0B04A"), Color.Hex("8A7A8A")));
}
