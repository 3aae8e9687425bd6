/*
 * Computes one square tile on the processor when Texture is first read, uploads it and keeps its
 * id for later reads. Make first fills a grid through Height, which adds up five layers of Hills,
 * then takes slopes from neighbours in that grid and the net of light from Edge. The tile has no
 * seam because indices wrap by remainder, cells come in whole numbers and the sines run whole
 * periods; a change must keep all three.
 */
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// The one texture all water is made of, repeating in both directions: slope of small waves (red, green), their height (blue)
/// and, as alpha, the edges between cells: the net of light.
/// </summary>
static unsafe class Ripples
{
    const int Size = 512;
    const int Cells = 9;
    static uint texture;

    public static uint Texture => texture != 0 ? texture : texture = Make();

    static uint Make()
    {
        var heights = new float[Size * Size];
        Parallel.For(0, Size, y =>
        {
            for (var x = 0; x < Size; x++)
                heights[y * Size + x] = Height(x / (float)Size, y / (float)Size);
        });
        var pixels = new Color[Size * Size];
        Parallel.For(0, Size, y =>
        {
            for (var x = 0; x < Size; x++)
            {
                var right = heights[y * Size + (x + 1) % Size] - heights[y * Size + (x + Size - 1) % Size];
                var up = heights[(y + 1) % Size * Size + x] - heights[(y + Size - 1) % Size * Size + x];
                // A difference of 0.01 becomes 0.6 and is stored as 153; beyond 0.05 either way it
                // is cut off.
                pixels[y * Size + x] = new(Pack(0.5f + right * 10), Pack(0.5f + up * 10), Pack(heights[y * Size + x]),
                    Pack(Edge(x / (float)Size, y / (float)Size)));
            }
        });
        uint made;
        fixed (Color* first = pixels)
            made = GlTexture.Make(Size, Size, Gl.Rgba8, Gl.Rgba, Gl.UnsignedByte, first, mips: true, repeat: true);
        // Crisp waves far out on a graphics card, the cheapest reading for the light renderer.
        if (WorldView.HasCard)
            Gl.TexParameter(Gl.Texture2D, Gl.Anisotropy, 16);
        else if (WorldView.IsLight)
            Gl.TexParameter(Gl.Texture2D, Gl.MinFilter, Gl.LinearMipNearest);
        return made;
    }

    /// <summary>
    /// The weights 0.5 to 0.03125 add up to 0.96875, so the sum stays below 1 and Pack cuts
    /// nothing.
    /// </summary>
    static float Height(float x, float y)
    {
        var (sum, size, cells) = (0f, 0.5f, 6);
        for (var octave = 0; octave < 5; octave++)
        {
            sum += size * Hills(x * cells, y * cells, cells, octave);
            size *= 0.5f;
            cells *= 2;
        }
        return sum;
    }

    static float Hills(float x, float y, int cells, int seed)
    {
        var (column, row) = ((int)x, (int)y);
        var (u, v) = (Soft(x - column), Soft(y - row));
        // The last cell leans on the first: of 6 cells, column 5 has 0 as its next.
        var (next, above) = ((column + 1) % cells, (row + 1) % cells);
        return float.Lerp(
            float.Lerp(Noise.Hash(column, row, seed), Noise.Hash(next, row, seed), u),
            float.Lerp(Noise.Hash(column, above, seed), Noise.Hash(next, above, seed), u), v);
    }

    /// <summary>1 on the edge between two cells, 0 well inside. Bent, so that no edge is straight.</summary>
    static float Edge(float x, float y)
    {
        var bend = new Vector2(MathF.Sin(y * MathF.Tau * 3) + 0.5f * MathF.Sin((x + y) * MathF.Tau * 5),
            MathF.Sin(x * MathF.Tau * 3 + 1) + 0.5f * MathF.Sin((x - y) * MathF.Tau * 5));
        var at = new Vector2(x, y) * Cells + bend * 0.16f;
        // Bending can push the place below 0, where a plain cast would round up.
        var (column, row) = ((int)MathF.Floor(at.X), (int)MathF.Floor(at.Y));
        var (nearest, home) = (9f, Vector2.Zero);
        for (var neighbour = 0; neighbour < 25; neighbour++)
        {
            var point = Point(column + neighbour % 5 - 2, row + neighbour / 5 - 2);
            var distance = Vector2.DistanceSquared(at, point);
            if (distance < nearest)
                (nearest, home) = (distance, point);
        }
        // With home known, this measures to the line halfway between home and each other point,
        // not to the points. Home itself is skipped, as its zero vector cannot be normalized.
        var edge = 9f;
        for (var neighbour = 0; neighbour < 25; neighbour++)
            if (Point(column + neighbour % 5 - 2, row + neighbour / 5 - 2) - home is var way && way.LengthSquared() > 1e-6f)
                edge = MathF.Min(edge, Vector2.Dot(home + way / 2 - at, Vector2.Normalize(way)));
        return 1 - Math.Clamp(edge * 4.2f, 0, 1);
    }

    /// <summary>The middle of a cell.</summary>
    static Vector2 Point(int column, int row)
    {
        // Only the randomness wraps, not the position: column -1 gets the numbers of (-1 + 18) % 9
        // = 8 but stays left of column 0.
        var (wrappedColumn, wrappedRow) = ((column + 2 * Cells) % Cells, (row + 2 * Cells) % Cells);
        return new(column + 0.1f + 0.8f * Noise.Hash(wrappedColumn, wrappedRow, 31), row + 0.1f + 0.8f * Noise.Hash(wrappedColumn, wrappedRow, 32));
    }

    /// <summary>
    /// Slope and curvature are 0 at both ends, so the stored slopes have no kink between cells.
    /// </summary>
    static float Soft(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    static byte Pack(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
