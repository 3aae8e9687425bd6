using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Gives a corner its colour, glow and sway; place, normal and (u, v) are already in it.</summary>
public delegate Vertex Dress(Vertex vertex);

/// <summary>
/// Shapes from functions. Everything is one grid: a function (u, v) -> point, both from 0 to 1, whose normals come from
/// the differences between neighbours. Tubes, balls, boxes and fans are special cases of it. All add to the mesh and return it.
/// </summary>
public static class MeshTools
{
    public static Dress Plain(Color color, float glow = 0) => vertex => vertex with { Color = color, Glow = glow };

    /// <summary>From dark at the foot to light at the top, as every thing in the world is coloured.</summary>
    public static Dress Rise(Color foot, Color top, float low, float high) =>
        vertex => vertex with { Color = Color.Mix(foot, top, Math.Clamp((vertex.Position.Y - low) / (high - low), 0, 1)) };

    /// <summary>
    /// Columns run along u, rows along v. Where the first and last column meet the surface is smooth, and so is a row that
    /// shrinks to one point. Two rows in the same place make a hard edge.
    /// </summary>
    public static MeshData Grid(this MeshData mesh, int columns, int rows, Func<float, float, Vector3> point, Dress? dress = null)
    {
        var points = new Vector3[(columns + 1) * (rows + 1)];
        for (var row = 0; row <= rows; row++)
            for (var column = 0; column <= columns; column++)
                points[row * (columns + 1) + column] = point(column / (float)columns, row / (float)rows);
        return mesh.Grid(columns, rows, points, dress);
    }

    /// <summary>The same from points that are already known, row by row.</summary>
    public static MeshData Grid(this MeshData mesh, int columns, int rows, ReadOnlySpan<Vector3> points, Dress? dress = null)
    {
        var width = columns + 1;
        var normals = Normals(points, columns, rows);
        var first = mesh.Vertices.Count;
        for (var at = 0; at < points.Length; at++)
        {
            var uv = new Vector2(at % width / (float)columns, at / width / (float)rows);
            var vertex = new Vertex(points[at], normals[at], Color.White, uv);
            mesh.Vertices.Add(dress is null ? vertex : dress(vertex));
        }
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var corner = first + row * width + column;
                mesh.Piece(corner, corner + 1, corner + width + 1);
                mesh.Piece(corner, corner + width + 1, corner + width);
            }
        return mesh;
    }

    /// <summary>A triangle, unless a pole has made a line of it.</summary>
    static void Piece(this MeshData mesh, int a, int b, int c)
    {
        var (one, two, three) = (mesh.Vertices[a].Position, mesh.Vertices[b].Position, mesh.Vertices[c].Position);
        if (one != two && two != three && three != one)
            mesh.Triangle(a, b, c);
    }

    /// <summary>A tube along a path. The radius is a function of the share of the path's points, 0 to 1; flat ends when capped.</summary>
    public static MeshData Tube(this MeshData mesh, IReadOnlyList<Vector3> path, Func<float, float> radius, int sides = 8,
        Dress? dress = null, bool capped = false)
    {
        var last = path.Count - 1;
        var points = new Vector3[path.Count * (sides + 1)];
        var side = Vector3.Zero;
        for (var row = 0; row <= last; row++)
        {
            var along = Direction(path, row);
            side = Across(along, side);
            var other = Vector3.Cross(along, side);
            for (var column = 0; column <= sides; column++)
            {
                var (sin, cos) = MathF.SinCos(column % sides * MathF.Tau / sides);
                points[row * (sides + 1) + column] = path[row] + radius(row / (float)last) * (side * cos + other * sin);
            }
        }
        mesh.Grid(sides, last, points, dress);
        if (!capped)
            return mesh;
        var end = points.AsSpan(last * (sides + 1));
        end.Reverse();
        return mesh.Fan(path[0], points.AsSpan(0, sides + 1), dress).Fan(path[last], end, dress);
    }

    public static MeshData Tube(this MeshData mesh, Vector3 from, Vector3 to, float radius, int sides = 8, Dress? dress = null, bool capped = true) =>
        mesh.Tube([from, to], _ => radius, sides, dress, capped);

    /// <summary>An ellipsoid; v runs from the foot to the top.</summary>
    public static MeshData Ball(this MeshData mesh, Vector3 center, Vector3 radii, int columns = 16, int rows = 10, Dress? dress = null) =>
        mesh.Grid(columns, rows, (u, v) => center + radii * OnBall(u, v), dress);

    /// <summary>A body turned around the y axis: each point of the profile is (radius, height), from the foot up. A point given twice makes a hard edge.</summary>
    public static MeshData Lathe(this MeshData mesh, ReadOnlySpan<Vector2> profile, int sides = 16, Dress? dress = null)
    {
        var points = new Vector3[profile.Length * (sides + 1)];
        for (var at = 0; at < points.Length; at++)
        {
            var (sin, cos) = MathF.SinCos(at % (sides + 1) % sides * MathF.Tau / sides);
            var (radius, height) = (profile[at / (sides + 1)].X, profile[at / (sides + 1)].Y);
            points[at] = new(radius * cos, height, -radius * sin);
        }
        return mesh.Grid(sides, profile.Length - 1, points, dress);
    }

    public static MeshData Box(this MeshData mesh, Vector3 center, Vector3 size, Dress? dress = null)
    {
        var half = size / 2;
        foreach (var (normal, up) in BoxSides)
        {
            var right = Vector3.Cross(up, normal);
            mesh.Grid(1, 1, (u, v) => center + half * (normal + right * (2 * u - 1) + up * (2 * v - 1)), dress);
        }
        return mesh;
    }

    /// <summary>A flat or hollow sheet between a middle point and its rim.</summary>
    public static MeshData Fan(this MeshData mesh, Vector3 middle, ReadOnlySpan<Vector3> rim, Dress? dress = null)
    {
        var points = new Vector3[rim.Length * 2];
        points.AsSpan(0, rim.Length).Fill(middle);
        rim.CopyTo(points.AsSpan(rim.Length));
        return mesh.Grid(rim.Length - 1, 1, points, dress);
    }

    /// <summary>A smooth curve through all the points, in so many steps between two of them.</summary>
    public static List<Vector3> Curve(IReadOnlyList<Vector3> points, int steps)
    {
        var curve = new List<Vector3>((points.Count - 1) * steps + 1);
        for (var at = 0; at < points.Count - 1; at++)
            for (var step = 0; step < steps; step++)
                curve.Add(Between(
                    points[Math.Max(at - 1, 0)], points[at], points[at + 1], points[Math.Min(at + 2, points.Count - 1)],
                    step / (float)steps));
        curve.Add(points[^1]);
        return curve;
    }

    static readonly (Vector3 Normal, Vector3 Up)[] BoxSides =
    [
        (Vector3.UnitX, Vector3.UnitY), (-Vector3.UnitX, Vector3.UnitY),
        (Vector3.UnitZ, Vector3.UnitY), (-Vector3.UnitZ, Vector3.UnitY),
        (Vector3.UnitY, -Vector3.UnitZ), (-Vector3.UnitY, Vector3.UnitZ),
    ];

    static Vector3 OnBall(float u, float v)
    {
        var (sin, cos) = MathF.SinCos(u * MathF.Tau);
        var (ring, height) = MathF.SinCos(v * MathF.PI);
        return new(ring * cos, -height, -ring * sin);
    }

    static Vector3 Direction(IReadOnlyList<Vector3> path, int at)
    {
        var along = path[Math.Min(at + 1, path.Count - 1)] - path[Math.Max(at - 1, 0)];
        return along.LengthSquared() > 1e-14f ? Vector3.Normalize(along) : Vector3.UnitY;
    }

    /// <summary>Across the direction, and as near as possible to the side before, so that a tube never twists.</summary>
    static Vector3 Across(Vector3 along, Vector3 before)
    {
        var side = before - along * Vector3.Dot(along, before);
        if (side.LengthSquared() < 1e-6f)
            side = Vector3.Cross(along, MathF.Abs(along.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX);
        return Vector3.Normalize(side);
    }

    internal static Vector3 Between(Vector3 before, Vector3 from, Vector3 to, Vector3 after, float t) =>
        0.5f * (2 * from + (to - before) * t + (2 * before - 5 * from + 4 * to - after) * t * t + (3 * from - before - 3 * to + after) * t * t * t);

    static Vector3[] Normals(ReadOnlySpan<Vector3> points, int columns, int rows)
    {
        var width = columns + 1;
        var normals = new Vector3[points.Length];
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var at = row * width + column;
                var normal = Vector3.Cross(points[at + width + 1] - points[at], points[at + width] - points[at + 1]);
                normals[at] += normal;
                normals[at + 1] += normal;
                normals[at + width] += normal;
                normals[at + width + 1] += normal;
            }
        ClosePole(points[..width], normals.AsSpan(0, width));
        ClosePole(points[^width..], normals.AsSpan(rows * width));
        CloseSeam(points, normals, width);
        for (var at = 0; at < normals.Length; at++)
            normals[at] = normals[at].LengthSquared() > 0 ? Vector3.Normalize(normals[at]) : Vector3.UnitY;
        return normals;
    }

    static void CloseSeam(ReadOnlySpan<Vector3> points, Vector3[] normals, int width)
    {
        for (var first = 0; first < points.Length; first += width)
        {
            var last = first + width - 1;
            if (Same(points[first], points[last]))
                normals[first] = normals[last] = normals[first] + normals[last];
        }
    }

    static void ClosePole(ReadOnlySpan<Vector3> points, Span<Vector3> normals)
    {
        var sum = Vector3.Zero;
        for (var at = 0; at < points.Length; at++)
        {
            if (!Same(points[0], points[at]))
                return;
            sum += normals[at];
        }
        normals.Fill(sum);
    }

    static bool Same(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < 1e-12f;
}
