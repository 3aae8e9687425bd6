/*
 * Adds wire shapes to a mesh as extension methods that return the mesh for chaining. Ring and Hook
 * lay out a path of points and hand it to Tube; Treble joins one ring and three hooks.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Wire things: rings, single hooks and trebles.</summary>
static class Hooks
{
    /// <summary>A ring around an axis.</summary>
    public static MeshData Ring(this MeshData mesh, Vector3 middle, Vector3 axis, float radius, float wire, Dress dress, int steps = 18)
    {
        // The helper direction must not be parallel to the axis, or the cross product is zero; an
        // axis close to Y takes X instead.
        var side = Vector3.Normalize(Vector3.Cross(axis, MathF.Abs(axis.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
        var up = Vector3.Normalize(Vector3.Cross(side, axis));
        var path = new List<Vector3>();
        for (var step = 0; step <= steps; step++)
        {
            // The modulo makes the last point equal the first, which closes the ring without a gap
            // from rounding.
            var (sin, cos) = MathF.SinCos(step % steps * MathF.Tau / steps);
            path.Add(middle + (side * cos + up * sin) * radius);
        }
        return mesh.Tube(path, _ => wire, 6, dress);
    }

    /// <summary>Hangs from its eye along "down" and opens towards "out".</summary>
    public static MeshData Hook(this MeshData mesh, Vector3 eye, Vector3 down, Vector3 out_, float length, float wire, Dress dress)
    {
        var radius = length * 0.24f;
        var path = new List<Vector3> { eye, eye + down * length * 0.35f };
        for (var step = 0; step <= 10; step++)
        {
            // The bend sweeps a little more than half a circle, about 187 degrees, so the point
            // leans back towards the shank.
            var (sin, cos) = MathF.SinCos(step / 10f * MathF.PI * 1.04f);
            path.Add(eye + down * (length - radius + sin * radius) + out_ * radius * (1 - cos));
        }
        var point = path[^1] - down * length * 0.22f - out_ * length * 0.015f;
        path.Add(Vector3.Lerp(path[^1], point, 0.6f));
        path.Add(point);
        mesh.Tube(path, v => wire * (v > 0.86f ? Math.Max(0.05f, (1 - v) / 0.14f) : 1), 7, dress);
        // Two points were added after the bend, so path[^3] is its end, and the barb starts 55
        // percent of the way from there to the point.
        var barb = Vector3.Lerp(path[^3], point, 0.55f);
        return mesh.Tube([barb, barb + (down * 0.9f - out_ * 0.6f) * length * 0.09f], v => wire * 0.7f * (1 - 0.9f * v), 5, dress);
    }

    /// <summary>Three hooks back to back on one shank, hanging from a ring.</summary>
    public static MeshData Treble(this MeshData mesh, Vector3 at, Vector3 down, float length, Dress dress)
    {
        var wire = length * 0.036f;
        down = Vector3.Normalize(down);
        mesh.Ring(at, Vector3.UnitZ, length * 0.10f, wire * 0.8f, dress);
        var eye = at + down * length * 0.10f;
        // The hooks spread in the plane of side and Z, so "down" must not run along Z.
        var side = Vector3.Normalize(Vector3.Cross(down, Vector3.UnitZ));
        for (var at_ = 0; at_ < 3; at_++)
        {
            var (sin, cos) = MathF.SinCos(at_ * MathF.Tau / 3 + 0.5f);
            mesh.Hook(eye, down, side * cos + Vector3.UnitZ * sin, length, wire, dress);
        }
        return mesh;
    }
}
