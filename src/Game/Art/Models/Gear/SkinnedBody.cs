using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

static class SkinnedBody
{
    /// <summary>
    /// A closed body along x that wears the flank part of a skin. Height and width are halves at a share of its length; sway
    /// lifts its middle line, and bow pushes a place of a share and a height away from the viewer, as a spoon is bent.
    /// </summary>
    public static void Skinned(
        this MeshData mesh, float from, float to, Func<float, float> height, Func<float, float> width,
        Func<float, float>? sway = null, Func<float, float, float>? bow = null) =>
        mesh.Grid(28, 40, (u, v) =>
        {
            var t = (1 - MathF.Cos(v * MathF.PI)) / 2;
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            var y = cos * Math.Max(0, height(t));
            return new(float.Lerp(from, to, t), y + (sway?.Invoke(t) ?? 0), sin * Math.Min(width(t), height(t)) + (bow?.Invoke(t, y) ?? 0));
        }, vertex => vertex with { Uv = SkinMap.Body((1 - MathF.Cos(vertex.Uv.Y * MathF.PI)) / 2, 1 - MathF.Abs(1 - 2 * vertex.Uv.X)) });
}
