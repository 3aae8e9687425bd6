using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// Paints the mountains of a panorama. The viewer never moves far, so every column of the picture is one walk away from
/// the viewer: what rises above everything before it is seen.
/// </summary>
sealed class FarLand(SkyLook sky, Light light)
{
    public const int Width = Panorama.Width, Height = 512;
    const int Samples = 2;

    /// <summary>A stretch of a column lower than this waits for the next one: not worth a colour of its own.</summary>
    const float LeastRise = 0.3f;

    const float Farthest = 14000;

    readonly (float Height, float Start) land = sky.Land;
    readonly Vector3 lightFrom = Vector3.Normalize(new(sky.SunAt.X - 0.75f, sky.SunAt.Y + 0.35f, 0.45f));
    readonly Vector3 rock = sky.Rock.ToVector3(), forest = sky.Forest.ToVector3(), snow = sky.Snow.ToVector3();
    readonly Vector3 haze = sky.Haze.ToVector3(), hazeAtSun = sky.HazeAtSun.ToVector3();

    /// <summary>Rows from the panorama's foot upwards; colours carry their alpha, which is soft along the ridges.</summary>
    public Color[] Paint()
    {
        var picture = new Color[Width * Height];
        Parallel.For(0, Width, column =>
        {
            Span<Vector4> sums = stackalloc Vector4[Height];
            sums.Clear();
            for (var sample = 0; sample < Samples; sample++)
                Walk(Panorama.Side((column + (sample + 0.5f) / Samples) / Width), sums);
            for (var row = 0; row < Height; row++)
            {
                var color = Vector4.Min(sums[row] / Samples, Vector4.One) * 255;
                picture[row * Width + column] = new((byte)color.X, (byte)color.Y, (byte)color.Z, (byte)color.W);
            }
        });
        return picture;
    }

    /// <summary>Each pixel takes every piece of land by the share of its height that it covers, so ridges come out smooth.</summary>
    void Walk(float side, Span<Vector4> column)
    {
        var way = new Vector2(MathF.Sin(side), -MathF.Cos(side));
        var filled = 0f;
        for (var distance = land.Start; distance < Farthest && filled < Height; distance = distance * 1.006f + 2)
        {
            var top = MathF.Min(Panorama.Row(MathF.Atan(HeightAt(way * distance, 6) / distance)), Height);
            if (top - filled < LeastRise)
                continue;
            for (var row = (int)filled; row < top; row++)
            {
                var low = MathF.Max(filled, row);
                var cover = MathF.Min(top, row + 1) - low;
                // The slope began a step earlier, where it was lower.
                var share = (low + cover / 2 - filled) / (top - filled);
                column[row] += new Vector4(Shade(way * (distance - (1 - share) * (distance * 0.006f + 2))), 1) * cover;
            }
            filled = top;
        }
    }

    Vector3 Shade(Vector2 at)
    {
        var distance = at.Length();
        var reach = 4 + distance * 0.0015f;
        var height = HeightAt(at, 8);
        var slope = new Vector2(HeightAt(at + new Vector2(reach, 0), 8) - height, HeightAt(at + new Vector2(0, reach), 8) - height) / reach;
        var normal = Vector3.Normalize(new(-slope.X, 1, -slope.Y));

        var share = height / land.Height + 0.10f * (Noise.Fractal(at.X / 160, at.Y / 160, 3, sky.Seed + 40) - 0.5f);
        var color = Vector3.Lerp(forest, rock,
            Math.Max(Noise.Step(sky.ForestLine - 0.1f, sky.ForestLine + 0.1f, share), Noise.Step(0.72f, 0.52f, normal.Y)));
        color = Vector3.Lerp(color, snow, Noise.Step(sky.SnowLine - 0.08f, sky.SnowLine + 0.08f, share) * Noise.Step(0.42f, 0.66f, normal.Y));

        var sun = Noise.Step(-0.15f, 0.85f, Vector3.Dot(normal, lightFrom));
        color *= Vector3.Lerp(light.Ground, light.Sky, normal.Y / 2 + 0.5f) + light.Sun * sun;

        var view = Vector3.Normalize(new(at.X, height, at.Y));
        var towardsSun = MathF.Pow(Math.Max(Vector3.Dot(view, sky.SunAt), 0), 5);
        var air = Vector3.Lerp(haze, hazeAtSun, towardsSun);
        var far = 1 - MathF.Exp(-sky.Veil * (distance / 6000 + 0.15f));
        var foot = MathF.Exp(-height / (0.03f * land.Height + 4));
        return Vector3.Clamp(Vector3.Lerp(color, air, 1 - (1 - far) * (1 - foot)), Vector3.Zero, Vector3.One);
    }

    /// <summary>Sharp ridges around a valley that stays open in front of the viewer and ends at mountains far behind.</summary>
    float HeightAt(Vector2 at, int octaves)
    {
        var distance = at.Length();
        var rise = Noise.Step(land.Start, land.Start * 3.2f, distance);
        if (rise <= 0)
            return 0;
        var valley = 60 + 0.052f * distance;
        var side = MathF.Sign(at.X);
        var winding = (Noise.Value(at.Y / 900, side * 3.3f, sky.Seed + 60) - 0.5f) * 1.7f
            + (Noise.Value(at.Y / 260, side * 5.1f, sky.Seed + 61) - 0.5f) * 0.5f;
        var wall = Noise.Step(0.55f, 2.5f, MathF.Abs(at.X) / valley + winding);
        var open = MathF.Max(wall, 0.55f * Noise.Step(4200, 7500, distance));
        if (open <= 0)
            return 0;
        var (sum, weight, size, place) = (0f, 1f, 0.5f, at / (land.Height * 1.25f + 150));
        for (var octave = 0; octave < octaves; octave++)
        {
            var ridge = 1 - MathF.Abs(2 * Noise.Value(place.X, place.Y, sky.Seed + octave) - 1);
            ridge *= ridge * weight;
            sum += ridge * size;
            weight = Math.Clamp(ridge * 1.9f, 0.12f, 1);
            size *= 0.52f;
            place = new Vector2(place.X * 1.62f + place.Y * 1.18f, place.Y * 1.62f - place.X * 1.18f) + new Vector2(13.7f, 5.1f);
        }
        return land.Height * open * rise * (0.08f + 1.45f * MathF.Pow(sum, 1.35f));
    }
}
