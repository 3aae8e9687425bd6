using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>What the panorama of a place shows: sky, clouds, sun or moon, and the land too far away to reach.</summary>
public sealed record SkyLook
{
    public required Color Top { get; init; }
    public required Color Middle { get; init; }
    public required Color Horizon { get; init; }

    public required Color CloudLight { get; init; }
    public required Color CloudShade { get; init; }

    /// <summary>How much of the sky is clouded, where their flat undersides lie and how high they tower, as shares of their distance.</summary>
    public required (float Cover, float Base, float Height) Clouds { get; init; }

    /// <summary>In radians from the middle of the view to the right, and up.</summary>
    public required (float Side, float Up) Sun { get; init; }
    public Color SunColor { get; init; } = new(255, 244, 214);
    public float SunGlow { get; init; } = 0.6f;

    /// <summary>Radius of the disc in radians; 0 hides it.</summary>
    public float SunSize { get; init; }
    public bool Moon { get; init; }
    public float Stars { get; init; }
    public float NorthernLight { get; init; }

    public required Color Rock { get; init; }
    public required Color Forest { get; init; }
    public Color Snow { get; init; } = new(250, 250, 255);

    /// <summary>Height of the far land in metres and how far away it begins.</summary>
    public required (float Height, float Start) Land { get; init; }

    /// <summary>Shares of the land's height: forest ends, snow begins.</summary>
    public float ForestLine { get; init; } = 0.35f;
    public float SnowLine { get; init; } = 0.45f;

    /// <summary>How much haze lies before the far land; 1 is a hot day by the sea.</summary>
    public float Veil { get; init; } = 0.4f;

    public required Color Haze { get; init; }
    public required Color HazeAtSun { get; init; }
    public int Seed { get; init; }

    public Vector3 SunAt => new(
        MathF.Sin(Sun.Side) * MathF.Cos(Sun.Up),
        MathF.Sin(Sun.Up),
        -MathF.Cos(Sun.Side) * MathF.Cos(Sun.Up));
}
