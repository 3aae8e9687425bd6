/*
 * Samples a distance field on a regular grid and adds its zero surface to a mesh. Surface first
 * fills the table of values, then has Crossing place one vertex in each cell that the surface
 * cuts, and last has Faces join the four cells around each cut grid edge. Values and vertex
 * numbers share one index, x first, then y, then z, and the faces need all vertices to exist.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>A distance to a surface: below 0 inside, above outside.</summary>
delegate float Field(Vector3 at);

/// <summary>Turns a distance field into a mesh, for soft things that grow into each other: one corner in each cell that the surface crosses.</summary>
static class FieldMesh
{
    /// <summary>
    /// The field is called from several threads at once, so it must not change shared state. Keep
    /// the surface at least a cell away from the box's borders: faces are not built along them, and
    /// the mesh would stay open there.
    /// </summary>
    public static MeshData Surface(this MeshData mesh, Field field, Vector3 low, Vector3 high, float cell, Dress dress)
    {
        var size = (high - low) / cell;
        // Counts samples, not cells, and rounds down: a side of 1 with cells of 0.3 gives samples
        // at 0, 0.3, 0.6 and 0.9.
        var (columns, rows, layers) = ((int)size.X + 1, (int)size.Y + 1, (int)size.Z + 1);
        var values = new float[columns * rows * layers];
        // Each layer writes its own slice of the array, so no lock is needed.
        Parallel.For(0, layers, z =>
        {
            for (var y = 0; y < rows; y++)
                for (var x = 0; x < columns; x++)
                    values[(z * rows + y) * columns + x] = field(low + new Vector3(x, y, z) * cell);
        });

        // How far the index moves for one step along x, y and z.
        ReadOnlySpan<int> steps = [1, columns, columns * rows];
        // Uncut cells keep 0, which is also a valid vertex number. That does no harm, since Faces
        // reads only cells around a cut edge, and these have a vertex.
        var corners = new int[values.Length];
        for (var z = 0; z < layers - 1; z++)
            for (var y = 0; y < rows - 1; y++)
                for (var x = 0; x < columns - 1; x++)
                {
                    var at = (z * rows + y) * columns + x;
                    if (Crossing(values, at, steps) is not { } inside)
                        continue;
                    var point = low + (new Vector3(x, y, z) + inside) * cell;
                    // Must be taken before the vertex is added, so that the count is its number.
                    corners[at] = mesh.Vertices.Count;
                    mesh.Vertices.Add(dress(new(point, Slope(field, point, cell * 0.5f), Color.White)));
                }
        for (var z = 1; z < layers - 1; z++)
            for (var y = 1; y < rows - 1; y++)
                for (var x = 1; x < columns - 1; x++)
                    Faces(mesh, values, corners, (z * rows + y) * columns + x, steps);
        return mesh;
    }

    /// <summary>The middle of the places where the surface cuts the cell's twelve edges.</summary>
    static Vector3? Crossing(float[] values, int at, ReadOnlySpan<int> steps)
    {
        var (sum, count) = (Vector3.Zero, 0);
        for (var axis = 0; axis < 3; axis++)
            for (var edge = 0; edge < 4; edge++)
            {
                var (one, two) = ((axis + 1) % 3, (axis + 2) % 3);
                // The two bits of the edge number pick one of the four parallel edges: for the x
                // axis, edge 3 starts one step up in y and one in z.
                var from = at + (edge & 1) * steps[one] + (edge >> 1) * steps[two];
                var (a, b) = (values[from], values[from + steps[axis]]);
                // An exact 0 counts as outside. Past this test the signs differ, so a - b cannot
                // be 0 below.
                if (a < 0 == b < 0)
                    continue;
                var place = Vector3.Zero;
                // Where a straight line between both values meets 0: -1 and 3 give 0.25 of the
                // edge.
                place[axis] = a / (a - b);
                place[one] = edge & 1;
                place[two] = edge >> 1;
                sum += place;
                count++;
            }
        return count == 0 ? null : sum / count;
    }

    /// <summary>An edge of the grid that the surface cuts is surrounded by four cells, which make two triangles.</summary>
    static void Faces(MeshData mesh, float[] values, int[] corners, int at, ReadOnlySpan<int> steps)
    {
        for (var axis = 0; axis < 3; axis++)
        {
            var inside = values[at] < 0;
            if (inside == values[at + steps[axis]] < 0)
                continue;
            var (one, two) = (steps[(axis + 1) % 3], steps[(axis + 2) % 3]);
            var (a, b, c, d) = (corners[at - one - two], corners[at - two], corners[at], corners[at - one]);
            // The four cells go around the edge in a ring; which end is inside decides the
            // direction, so the triangles all face the same way relative to the surface.
            if (!inside)
                (b, d) = (d, b);
            mesh.Triangle(a, b, c);
            mesh.Triangle(a, c, d);
        }
    }

    static Vector3 Slope(Field field, Vector3 at, float step)
    {
        var slope = new Vector3(
            field(at + Vector3.UnitX * step) - field(at - Vector3.UnitX * step),
            field(at + Vector3.UnitY * step) - field(at - Vector3.UnitY * step),
            field(at + Vector3.UnitZ * step) - field(at - Vector3.UnitZ * step));
        // Differences along the axes point to growing values, hence outwards. A flat spot has no
        // direction, and normalizing it would give NaN, so up stands in.
        return slope.LengthSquared() > 0 ? Vector3.Normalize(slope) : Vector3.UnitY;
    }
}
