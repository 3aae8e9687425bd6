/*
 * Models small craft and a buoy from grids, boxes, tubes and balls, and joins them to the mesh of
 * a scene. The boats start from Hull, which returns a fresh mesh in local coordinates; the boat's
 * method adds the fittings there and appends the result to the caller's mesh through Placed.
 * Measures are mostly shares of a length or height, so one number scales a model. Lights go into
 * the caller's halos in world coordinates and must therefore follow the same placing as the mesh.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Hulls and what stands on them. All are built with the bow at +x around the origin, afloat at height 0, then put in place.</summary>
static class Boats
{
    /// <summary>Half a round below, sheer rising to the bow, a pale strake along the top and an inner shell.</summary>
    static MeshData Hull(float length, float width, float height, Color low, Color high, Color strake, Color inside, float floor)
    {
        var mesh = new MeshData();
        // Here u runs from stern to bow, and v from one rim down under the keel and up to the
        // other; scale shrinks the section for the inner shell.
        Vector3 Point(float u, float v, float scale)
        {
            var t = 2 * u - 1;
            // The beam narrows to nothing at both ends, where t is -1 or 1. Max holds the base at
            // 0 or above, because a fractional power of a slightly negative number is NaN; the
            // cosine below is guarded for the same reason.
            var beam = width / 2 * MathF.Pow(MathF.Max(1 - MathF.Pow(MathF.Abs(t), 2.2f), 0), 0.75f) * scale;
            // In shares of the height the rim lies at 0.55 amidships, at 0.55 + 0.12 = 0.67 at the
            // stern and at 0.55 + 0.30 + 0.12 = 0.97 at the bow.
            var rim = height * (0.55f + 0.30f * MathF.Pow(MathF.Max(t, 0), 2) + 0.12f * t * t);
            var (sin, cos) = MathF.SinCos((v - 0.5f) * MathF.PI);
            var keel = -height * 0.45f * (1 - 0.7f * MathF.Pow(MathF.Abs(t), 3));
            // The cosine is 0 at the rims and 1 at the keel, so it blends between those two
            // heights. Its power of 0.7 drops the sides sooner and gives a fuller belly.
            return new(t * length / 2, rim + (keel * scale - rim) * MathF.Pow(MathF.Max(cos, 0), 0.7f), sin * beam);
        }
        mesh.Grid(28, 16, (u, v) => Point(u, v, 1), vertex =>
        {
            // Counted from 0 at the keel to 1 at either rim, so both sides are painted alike.
            var up = MathF.Abs(vertex.Uv.Y - 0.5f) * 2;
            var color = Color.Mix(low, high, Noise.Step(0.35f, 0.8f, up));
            return vertex with { Color = Color.Mix(color, strake, Noise.Step(0.90f, 0.92f, up)) };
        });
        // Both shells meet at bow and stern, where the beam is 0; the small lift keeps them apart
        // there.
        mesh.Grid(28, 12, (u, v) => Point(u, v, 0.90f) + Vector3.UnitY * 0.004f,
            MeshTools.Rise(Color.Mix(inside, new(40, 20, 30), 0.55f), inside, -height * 0.4f, height * 0.7f));
        // A share of the height; 0 leaves the boat open. The half width of 0.44 stays within the
        // 0.45 that the inner shell has at its rim.
        if (floor > 0)
            mesh.Grid(20, 1, (u, v) => new((2 * u - 1) * length * 0.47f, height * floor,
                (2 * v - 1) * width * 0.44f * MathF.Pow(MathF.Max(1 - MathF.Pow(MathF.Abs(2 * u - 1), 2.2f), 0), 0.75f)),
                vertex => vertex with { Color = inside, Normal = Vector3.UnitY });
        return mesh;
    }

    /// <summary>
    /// The length sets beam and height as well, and turn is in degrees. Hull gets a floor of 0, so
    /// the benches stand in an open shell.
    /// </summary>
    public static void RowingBoat(this MeshData mesh, Vector3 at, float turn, float length, Color color, Color? strake = null)
    {
        var wood = Color.Hex("D89A5A");
        var boat = Hull(length, length * 0.30f, length * 0.16f, Color.Mix(color, new(30, 10, 30), 0.45f), color,
            strake ?? Color.Mix(color, Color.White, 0.45f), wood, 0);
        foreach (var x in (float[])[-0.22f, 0.04f, 0.27f])
            boat.Box(new(x * length, length * 0.075f, 0), new(length * 0.06f, length * 0.012f, length * 0.25f), MeshTools.Plain(Color.Hex("F0B469")));
        boat.Tube(new(-length * 0.32f, length * 0.13f, -length * 0.08f), new(length * 0.20f, length * 0.12f, length * 0.07f),
            length * 0.007f, 6, MeshTools.Plain(Color.Hex("F2C98A")));
        mesh.Append(boat, Placed(at, turn));
    }

    public static void FishingBoat(this MeshData mesh, Vector3 at, float turn, float length, Color color, ICollection<Halo> halos)
    {
        var boat = Hull(length, length * 0.30f, length * 0.20f, Color.Mix(color, new(20, 10, 40), 0.5f), color, Color.Hex("F4DCC8"),
            Color.Hex("B98A6A"), 0.36f);
        var (white, roof) = (Color.Hex("F6E4DC"), Color.Hex("D8543C"));
        var cabin = new Vector3(-length * 0.08f, length * 0.21f, 0);
        boat.Box(cabin, new Vector3(0.30f, 0.26f, 0.18f) * length,
            MeshTools.Rise(Color.Mix(white, new(120, 90, 140), 0.35f), white, 0, length * 0.3f));
        // The walls end 0.13 lengths above the cabin's middle and the slab is 0.03 thick, so 0.145
        // lays its underside right on them.
        boat.Box(cabin + Vector3.UnitY * length * 0.145f, new Vector3(0.35f, 0.03f, 0.23f) * length, MeshTools.Plain(roof));
        // The wall's face is at 0.09 lengths; 0.092 puts the windows just before it.
        foreach (var x in (float[])[-0.075f, 0.075f])
            boat.Window(cabin + new Vector3(x, 0.03f, 0.092f) * length, 0.10f * length, 0.10f * length, Vector3.UnitZ);
        boat.Tube(new Vector3(-0.22f, 0.1f, 0) * length, new Vector3(-0.22f, 0.62f, 0) * length, length * 0.010f, 6,
            MeshTools.Plain(Color.Hex("6A4650")));
        boat.Tube(new Vector3(-0.22f, 0.58f, 0) * length, new Vector3(0.34f, 0.30f, 0) * length, length * 0.005f, 5,
            MeshTools.Plain(Color.Hex("5A3E50")));
        foreach (var x in (float[])[0.16f, 0.22f, 0.28f])
            boat.Ball(new Vector3(x, 0.06f, 0.14f) * length, new(length * 0.028f), 10, 8,
                MeshTools.Rise(Color.Hex("D85A28"), Color.Hex("FF9A4A"), 0, length * 0.1f));
        mesh.Append(boat, Placed(at, turn));
        // The cabin's place is local, so it needs the matrix that moved the boat; without it the
        // glow would stay near the origin.
        halos.Add(new(Vector3.Transform(cabin + new Vector3(0, 0.02f, 0.14f) * length, Placed(at, turn)), Color.Hex("FFC86A60"), length * 0.22f));
    }

    public static void SailingBoat(this MeshData mesh, Vector3 at, float turn, float height, Color sail, Color jib, Color hull)
    {
        var boat = Hull(height * 0.62f, height * 0.16f, height * 0.10f, Color.Mix(hull, new(40, 40, 80), 0.4f), hull, Color.White,
            Color.Hex("C99A6A"), 0.5f);
        boat.Tube(new(0, 0, 0), new(0, height, 0), height * 0.007f, 6, MeshTools.Plain(Color.Hex("8A6A5A")));
        Sheet(-0.30f, 0.97f, 0.11f, sail);
        Sheet(0.28f, 0.82f, 0.09f, jib);
        mesh.Append(boat, Placed(at, turn));

        // A triangle with a belly: the width shrinks to 0 at the top, and the sign of foot tells
        // the side of the mast. For the mainsail the lower outer corner lies at x -0.012 - 0.30 =
        // -0.312 mast heights. The 0.012 clears the mast, whose radius is 0.007.
        void Sheet(float foot, float top, float belly, Color color) => boat.Grid(8, 10, (u, v) =>
        {
            var width = u * (1 - v);
            return new Vector3(0.012f * MathF.Sign(foot) + foot * width, 0.10f + (top - 0.10f) * v,
                belly * MathF.Sin(MathF.PI * u) * (1 - v) * 0.6f) * height;
        }, MeshTools.Rise(Color.Mix(color, new(120, 140, 200), 0.30f), color, 0, height * 0.8f));
    }

    /// <summary>A red and white mark that floats upright, with its lamp.</summary>
    public static void Buoy(this MeshData mesh, Vector3 at, float height, ICollection<Halo> halos)
    {
        var red = Color.Hex("F0452E");
        // Radius and height from the bottom up, in shares of the buoy's height. Points are doubled
        // at corners, so that the stretches on either side don't share one.
        ReadOnlySpan<Vector2> profile =
        [
            new(0, -0.12f), new(0.20f, -0.10f), new(0.25f, 0.02f), new(0.23f, 0.13f), new(0.12f, 0.17f), new(0.12f, 0.17f),
                new(0.10f, 0.36f), new(0.10f, 0.36f),
            new(0.075f, 0.56f), new(0.075f, 0.56f), new(0.05f, 0.78f), new(0.05f, 0.78f), new(0, 0.80f),
        ];
        var scaled = new Vector2[profile.Length];
        for (var i = 0; i < scaled.Length; i++)
            scaled[i] = profile[i] * height;
        // Positions are still local here, so dividing by the height gives the shares of the
        // profile again. The limits leave a margin around the rings at 0.36 and 0.56, which are to
        // be white.
        var buoy = new MeshData().Lathe(scaled, 18, vertex => vertex with
        {
            Color = vertex.Position.Y / height is > 0.35f and < 0.57f ? Color.Hex("FFF1E8") : Color.Mix(Color.Hex("A82C38"), red,
                vertex.Position.Y / height * 2 + 0.4f),
        });
        buoy.Ball(new(0, height * 0.86f, 0), new(height * 0.055f), 10, 8, MeshTools.Plain(Color.Hex("FFF0A0"), 1));
        mesh.Append(buoy, Placed(at, 0));
        halos.Add(new(at + Vector3.UnitY * height * 0.86f, Color.Hex("FFD87AA0"), height * 0.42f));
    }

    /// <summary>
    /// Vectors are multiplied from the left, so the turn comes first and the move second; the other
    /// way round, a prop would swing about the world's origin. At 90 degrees a bow at +x points to
    /// -z.
    /// </summary>
    public static Matrix4x4 Placed(Vector3 at, float turn) => Matrix4x4.CreateRotationY(turn * MathF.PI / 180) * Matrix4x4.CreateTranslation(at);
}
