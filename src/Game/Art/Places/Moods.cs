using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Sky, light, water and air of each place by day or night.</summary>
static class Moods
{
    public static readonly Sky LagoonSky = new()
    {
        Top = Color.Hex("1F7FE0"), Middle = Color.Hex("55B4F5"), Horizon = Color.Hex("C8F0FB"),
        CloudLight = Color.Hex("FFFFFF"), CloudShade = Color.Hex("9CC4EA"), Clouds = (0.56f, 0.035f, 0.17f),
        Sun = (0.38f, 0.72f), SunGlow = 0.35f,
        Rock = Color.Hex("8D8F78"), Forest = Color.Hex("3F9A55"), Land = (330, 900), ForestLine = 0.95f, SnowLine = 9,
        Haze = Color.Hex("BFE9F7"), HazeAtSun = Color.Hex("E4F6F6"), Seed = 3,
    };
    public static readonly Light LagoonLight = new() { Sky = new(.52f, .62f, .74f), Ground = new(.44f, .50f, .42f), Sun = new(.72f, .66f, .50f) };

    public static readonly Sky LakeSky = new()
    {
        Top = Color.Hex("5C86E0"), Middle = Color.Hex("F7A9C4"), Horizon = Color.Hex("FFD9A6"),
        CloudLight = Color.Hex("FFE2DC"), CloudShade = Color.Hex("B08FD0"), Clouds = (0.36f, 0.20f, 0.09f),
        Sun = (-0.16f, 0.135f), SunGlow = 0.7f, SunColor = new(255, 226, 150),
        Rock = Color.Hex("6F6FB0"), Forest = Color.Hex("3F6F8F"), Land = (980, 1300),
        Haze = Color.Hex("F3B9CC"), HazeAtSun = Color.Hex("FFDC9E"), Seed = 5,
    };
    public static readonly Light LakeLight = new() { Sky = new(.60f, .58f, .72f), Ground = new(.36f, .36f, .46f), Sun = new(.75f, .50f, .30f) };

    public static readonly Sky HarbourSky = new()
    {
        Top = Color.Hex("2B2F78"), Middle = Color.Hex("B0579A"), Horizon = Color.Hex("FFAB5E"),
        CloudLight = Color.Hex("FFB27A"), CloudShade = Color.Hex("6A4790"), Clouds = (0.50f, 0.10f, 0.13f),
        Sun = (0.13f, 0.055f), SunGlow = 1, SunColor = new(255, 214, 120), SunSize = 0.045f, Stars = 0.25f,
        Rock = Color.Hex("5F4A78"), Forest = Color.Hex("4B4470"), Land = (420, 1300), SnowLine = 9,
        Haze = Color.Hex("E88A74"), HazeAtSun = Color.Hex("FFBD6A"), Seed = 8,
    };
    public static readonly Light HarbourLight = new() { Sky = new(.48f, .40f, .66f), Ground = new(.34f, .24f, .40f), Sun = new(.85f, .46f, .26f) };

    public static readonly Sky FjordSky = new()
    {
        Top = Color.Hex("0A1740"), Middle = Color.Hex("1B3D78"), Horizon = Color.Hex("4F86AD"),
        CloudLight = Color.Hex("A9C6EA"), CloudShade = Color.Hex("2C4A80"), Clouds = (0.30f, 0.16f, 0.07f),
        Sun = (0.10f, 0.235f), SunGlow = 0.45f, SunColor = new(170, 200, 245), SunSize = 0.048f, Moon = true, Stars = 1, NorthernLight = 0.55f,
        Rock = Color.Hex("5A6F9A"), Forest = Color.Hex("2C4A68"), Land = (620, 800), SnowLine = 0.12f, ForestLine = 0.1f,
        Haze = Color.Hex("47749C"), HazeAtSun = Color.Hex("7FA9C9"), Seed = 11,
    };
    public static readonly Light FjordLight = new() { Sky = new(.34f, .44f, .68f), Ground = new(.15f, .20f, .36f), Sun = new(.50f, .62f, .80f) };

    public static readonly Sky BlossomSky = new()
    {
        Top = Color.Hex("2F86E6"), Middle = Color.Hex("83C6F8"), Horizon = Color.Hex("FFE6EE"),
        CloudLight = Color.Hex("FFFAFC"), CloudShade = Color.Hex("A9B4EE"), Clouds = (0.46f, 0.16f, 0.12f),
        Sun = (-0.50f, 0.55f), SunGlow = 0.35f,
        Rock = Color.Hex("8F98B8"), Forest = Color.Hex("6FAE86"), Land = (760, 1500),
        Haze = Color.Hex("DFE9FA"), HazeAtSun = Color.Hex("FFF0EA"), Seed = 14,
    };
    public static readonly Light BlossomLight = new() { Sky = new(.62f, .62f, .74f), Ground = new(.46f, .44f, .46f), Sun = new(.66f, .58f, .48f) };

    public static readonly Sky AutumnSky = new()
    {
        Top = Color.Hex("2F6FC4"), Middle = Color.Hex("8FC0EA"), Horizon = Color.Hex("FFE6BD"),
        CloudLight = Color.Hex("FFF2DC"), CloudShade = Color.Hex("8FA3D0"), Clouds = (0.47f, 0.10f, 0.10f),
        Sun = (-0.12f, 0.30f), SunGlow = 0.7f,
        Rock = Color.Hex("7A74A4"), Forest = Color.Hex("D08A48"), Land = (760, 1200),
        Haze = Color.Hex("F0DCC4"), HazeAtSun = Color.Hex("FFE2A8"), Seed = 17,
    };
    public static readonly Light AutumnLight = new() { Sky = new(.54f, .54f, .68f), Ground = new(.42f, .34f, .30f), Sun = new(.92f, .66f, .36f) };
}
