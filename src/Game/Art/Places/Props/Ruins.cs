/*
 * Builds props from boxes, tubes, grids and leaves and adds them to a mesh the caller owns. Gate
 * and Skeleton model around their own origin in a separate mesh, which Boats.Placed moves and
 * turns on Append, so their colours go by the height above their own foot. FireMountain and
 * FloatingLantern write straight to world positions and also add halos, for smoke and light, to
 * the collection passed in.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>What others left behind: mossy gates, bones of something huge, a mountain of fire; and lanterns that still burn.</summary>
static class Ruins
{
    /// <summary>Two carved pillars under a heavy beam, one corner broken off, with moss on all that lies flat.</summary>
    public static void Gate(this MeshData mesh, Vector3 at, float turn, float height, int seed)
    {
        // Modelled around the origin because Weathered reads the height from the vertex: placed in
        // the world first, the gate would change its shade with the ground it stands on.
        var gate = new MeshData();
        var chance = new Chance(seed);
        var (stone, dark, moss) = (Color.Hex("B8AE94"), Color.Hex("5A584E"), Color.Hex("6FA03C"));
        Vertex Weathered(Vertex vertex)
        {
            var color = Color.Mix(dark, stone,
                Math.Clamp(0.25f + vertex.Position.Y / height * 0.6f + 0.25f * Noise.Fractal(vertex.Position.X * 3, vertex.Position.Y * 3,
                    2, seed), 0, 1));
            return vertex with { Color = Color.Mix(color, moss, Noise.Step(0.7f, 0.95f, vertex.Normal.Y) * 0.9f) };
        }
        foreach (var side in (int[])[-1, 1])
            for (var block = 0; block < 6; block++)
            {
                var wide = 0.26f - 0.012f * block;
                // Blocks sit 0.15 apart but are 0.138 high, which leaves joints of 0.012. The
                // sixth ends at 0.894, just below the beam, whose underside is at 0.905.
                gate.Box(new Vector3(side * 0.42f + chance.Between(-0.01f, 0.01f), 0.075f + block * 0.15f, 0) * height,
                    new Vector3(wide, 0.138f, wide) * height, Weathered);
            }
        gate.Box(new Vector3(-0.06f, 0.97f, 0) * height, new Vector3(1.24f, 0.13f, 0.32f) * height, Weathered);
        // Reaches from -0.62 to 0.34 while the beam below goes on to 0.56, so the right end steps
        // down: that is the missing corner.
        gate.Box(new Vector3(-0.14f, 1.09f, 0) * height, new Vector3(0.96f, 0.11f, 0.26f) * height, Weathered);
        gate.Box(new Vector3(0, 1.20f, 0) * height, new Vector3(0.22f, 0.13f, 0.24f) * height, Weathered);
        for (var vine = 0; vine < 11; vine++)
        {
            var top = new Vector3(chance.Between(-0.62f, 0.5f), 0.92f, 0.17f) * height;
            var length = chance.Between(0.14f, 0.46f) * height;
            gate.Tube([top, top + new Vector3(0.01f, -0.5f, 0.02f) * length, top - Vector3.UnitY * length], t =>
                height * 0.008f * (1.2f - t), 4, MeshTools.Plain(Color.Hex("4E7A2E")));
            for (var leaf = 0; leaf < 7; leaf++)
            {
                var point = top - Vector3.UnitY * length * (leaf + 0.5f) / 7;
                var way = new Vector3(leaf % 2 * 2 - 1, -0.7f, 0.5f) * height * 0.035f;
                gate.Leaf(point, point - Vector3.UnitY * height * 0.014f, point + way, Vector3.UnitZ, Color.Hex("3F7A2E"),
                    Color.Hex("8FC84A"), 0.01f);
            }
        }
        mesh.Append(gate, Boats.Placed(at, turn));
    }

    /// <summary>Ribs that rise out of the shallows.</summary>
    public static void Skeleton(this MeshData mesh, Vector3 at, float turn, float length)
    {
        var bones = new MeshData();
        var (bone, foot) = (Color.Hex("FFF2DC"), Color.Hex("8A6A72"));
        var dress = MeshTools.Rise(foot, bone, -length * 0.02f, length * 0.24f);
        const int Ribs = 8;
        for (var rib = 0; rib < Ribs; rib++)
        {
            var t = rib / (Ribs - 1f);
            // The sine's argument runs from 2.8 to 0.5, so the ribs measure about 0.10 of the
            // length at one end, 0.26 near the middle and 0.11 at the other.
            var size = length * 0.30f * MathF.Sin(0.5f + 2.3f * (1 - t)) * (1 - 0.25f * t);
            var x = length * (t - 0.35f);
            foreach (var side in (int[])[-1, 1])
                bones.Tube(MeshTools.Curve(
                    [new(x, -0.1f * size, side * size * 0.25f), new(x + size * 0.10f, size * 0.30f, side * size * 0.62f),
                        new(x + size * 0.16f, size * 0.85f, side * size * 0.50f), new(x + size * 0.05f, size * 1.18f, side * size * 0.12f)], 5),
                    u => length * 0.014f * (1.25f - u), 7, dress);
        }
        mesh.Append(bones, Boats.Placed(at, turn));
    }

    /// <summary>A far mountain with a glowing mouth and streams of fire, and its smoke.</summary>
    public static void FireMountain(this MeshData mesh, Vector3 at, float height, ICollection<Halo> halos)
    {
        var (rock, ash, fire) = (Color.Hex("33243E"), Color.Hex("7A5468"), Color.Hex("FFB03A"));
        mesh.Grid(130, 64, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            // Noise is read along a circle and not along u, so that the slope at u = 1 meets the
            // one at u = 0 without a seam.
            var ridge = (Noise.Fractal(6 + 5 * cos, 6 + 5 * sin, 4, 5) - 0.5f) * (1.15f - v) * 1.5f + 0.10f * Noise.Value(9 + 8 * cos,
                9 + 8 * sin, 8);
            var radius = 0.16f + 1.35f * MathF.Pow(1 - v, 1.7f) * (1 + ridge * 0.55f);
            // Above 0.97 the surface drops by 0.03 heights instead of swelling, which hollows the
            // mouth.
            var rim = v > 0.97f ? -0.03f : 0.03f * Noise.Value(cos * 4 + 9, sin * 4 + 9, 2) * v;
            return at + new Vector3(cos * radius, v + rim, sin * radius) * height;
        }, vertex =>
        {
            var (u, v) = (vertex.Uv.X, vertex.Uv.Y);
            // Near u = 0.25 the sine is 1, so the streams run down the +Z side, which faces the
            // viewer. The two thinner ones start at the top and fade out on the way down, below v
            // = 0.5 and 0.7.
            var stream = Stream(u, v, 0.235f, 0.020f) + Stream(u, v, 0.285f, 0.012f) * Noise.Step(0.42f, 0.5f, v) + Stream(u, v, 0.19f,
                0.010f) * Noise.Step(0.62f, 0.7f, v);
            var glow = Math.Clamp(stream + Noise.Step(0.93f, 0.985f, v), 0, 1);
            return vertex with { Color = Color.Mix(Color.Mix(rock, ash, v), Color.Mix(Color.Hex("FF4A1E"), fire, v), glow), Glow = glow };
        });
        // The sideways offset grows with the square of the number, so the smoke bends as it
        // climbs: puff 8 stands 0.32 heights aside and 1.46 up.
        for (var puff = 0; puff < 9; puff++)
            halos.Add(new(at + new Vector3(0.02f * puff * puff * 0.25f, 1.06f + 0.05f * puff, 0) * height,
                Color.Mix(Color.Hex("C0401E60"), Color.Hex("5A344C30"), puff / 8f), height * (0.17f + 0.04f * puff)));
    }

    static float Stream(float u, float v, float where, float width)
    {
        // Two sines of different pace make the stream wander. The step's edges run from high to
        // low, so it falls with distance: at a width of 0.020 it is full within 0.008 of the
        // middle and gone at 0.020.
        var middle = where + 0.018f * MathF.Sin(v * 17) + 0.008f * MathF.Sin(v * 41);
        return Noise.Step(width, width * 0.4f, MathF.Abs(u - middle));
    }

    /// <summary>A paper lantern adrift on a little raft.</summary>
    public static void FloatingLantern(this MeshData mesh, Vector3 at, float size, ICollection<Halo> halos, Color? color = null)
    {
        var light = color ?? Color.Hex("FFC05A");
        mesh.Box(at, new Vector3(0.9f, 0.12f, 0.9f) * size, MeshTools.Plain(Color.Hex("6A4238")));
        // The height above the raft picks the colour, from whitened light at the foot to a redder
        // one at the top.
        mesh.Box(at + Vector3.UnitY * size * 0.5f, new Vector3(0.62f, 0.85f, 0.62f) * size, vertex => vertex with
        {
            Color = Color.Mix(Color.Mix(light, Color.White, 0.45f), Color.Mix(light, Color.Hex("E0502A"), 0.4f),
                Math.Clamp((vertex.Position.Y - at.Y) / size, 0, 1)),
            Glow = 1,
        });
        mesh.Box(at + Vector3.UnitY * size * 0.95f, new Vector3(0.72f, 0.06f, 0.72f) * size, MeshTools.Plain(Color.Hex("7A4A3A")));
        halos.Add(new(at + Vector3.UnitY * size * 0.5f, light.WithAlpha(0.7f), size * 2.2f));
    }
}
