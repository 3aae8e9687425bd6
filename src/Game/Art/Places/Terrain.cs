using System.Numerics;
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>A hill or a shoal: its shore is an ellipse around (X, Z), Height is its top above the water.</summary>
readonly record struct Mound(float X, float Z, float Width, float Length, float Height);

/// <summary>The ground of a place, as a function and as a mesh. The water's shallows and foam come from the same function.</summary>
sealed class Terrain(IReadOnlyList<Mound> mounds, float depth, TerrainColors colors, int seed)
{
    const int Columns = 150, Rows = 230;

    static readonly Material Grain = new() { Skin = PaintGrain, SkinSize = 256, Repeats = true };

    /// <summary>Height above the water, below 0 under it.</summary>
    public float Height(float x, float z)
    {
        var rough = Noise.Fractal(x * 0.32f, z * 0.32f, 3, seed) - 0.5f;
        var height = -depth;
        foreach (var mound in mounds)
        {
            var away = new Vector2((x - mound.X) / mound.Width, (z - mound.Z) / mound.Length).Length();
            var inside = 1 - away + rough * 0.42f * MathF.Min(1, 5 / mound.Width + 0.25f);
            if (inside > -1)
                height = MathF.Max(height, inside > 0
                    ? 0.45f * inside + mound.Height * Noise.Step(0.12f, 0.95f, inside) + rough * 0.25f * inside
                    : inside * MathF.Max(2.8f, mound.Width * 0.25f));
        }
        return height;
    }

    /// <summary>The point on the ground in the world.</summary>
    public Vector3 At(float x, float z) => new(x, Water.Level + Height(x, z), z);

    /// <summary>Fine near the viewer and coarse far away, as the picture needs it.</summary>
    public ModelPart Mesh()
    {
        var points = new Vector3[(Columns + 1) * (Rows + 1)];
        Parallel.For(0, Rows + 1, row =>
        {
            var distance = 1.2f * MathF.Exp(row * MathF.Log(130) / Rows);
            for (var column = 0; column <= Columns; column++)
                points[row * (Columns + 1) + column] = At((column * 2f / Columns - 1) * (distance * 0.66f + 1.5f), 2.4f - distance);
        });
        var mesh = new MeshData().Grid(Columns, Rows, points, Paint);
        DropSunken(mesh);
        return new("land", mesh, Grain);
    }

    Vertex Paint(Vertex vertex)
    {
        var point = vertex.Position;
        var height = point.Y - Water.Level;
        var up = MathF.Abs(vertex.Normal.Y);
        var patch = Noise.Fractal(point.X * 0.5f, point.Z * 0.5f, 3, seed + 9) - 0.5f;
        var color = Color.Mix(colors.Wet, colors.Sand, Noise.Step(0.02f, 0.16f, height));
        color = Color.Mix(color, colors.Grass, Noise.Step(0.35f, 0.65f, height + patch * 0.5f));
        color = Color.Mix(color, colors.High, Noise.Step(0.7f, 2.4f, height + patch * 1.6f));
        color = Color.Mix(color, colors.Rock, Noise.Step(0.80f, 0.62f, up));
        return vertex with { Color = color, Uv = new Vector2(point.X, point.Z) / 4.5f };
    }

    static void DropSunken(MeshData mesh)
    {
        const float Hidden = Water.Level - 0.5f;
        var kept = new List<int>(mesh.Indices.Count);
        for (var i = 0; i < mesh.Indices.Count; i += 3)
        {
            var corners = mesh.Indices.GetRange(i, 3);
            if (corners.Exists(corner => mesh.Vertices[corner].Position.Y > Hidden))
                kept.AddRange(corners);
        }
        mesh.Indices.Clear();
        mesh.Indices.AddRange(kept);
    }

    /// <summary>Soft strokes, lighter and darker, that meet across the edges.</summary>
    static void PaintGrain(SKCanvas canvas, float size)
    {
        canvas.Clear(new SKColor(228, 228, 228));
        var chance = new Chance(5);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, size / 130);
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = blur };
        for (var stroke = 0; stroke < 420; stroke++)
        {
            var light = chance.Next() > 0.5f;
            paint.Color = (light ? SKColors.White : new SKColor(120, 120, 130)).WithAlpha((byte)chance.Between(30, 110));
            var (x, y, width) = (chance.Next() * size, chance.Next() * size, chance.Between(0.01f, 0.07f) * size);
            for (var side = 0; side < 9; side++)
                canvas.DrawOval(x + (side % 3 - 1) * size, y + (side / 3 - 1) * size, width, width * 0.4f, paint);
        }
    }
}

/// <summary>From the waterline upwards; rock shows on slopes.</summary>
sealed record TerrainColors(Color Wet, Color Sand, Color Grass, Color High, Color Rock);
