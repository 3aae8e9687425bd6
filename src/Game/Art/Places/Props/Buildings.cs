/*
 * Builds houses, a stilt hut, a lighthouse and a bridge out of simple shapes and adds them to the
 * mesh of a scene. House, StiltHut and Lighthouse fill a mesh of their own around the origin and
 * append it with Boats.Placed, while ArchedBridge works straight in world coordinates between its
 * two ends. Window draws onto whatever mesh it gets, so houses, the tower and boats use it before
 * they are placed. House and Lighthouse also add halos, which have to be given in world
 * coordinates.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Houses, huts, the lighthouse and the bridge. Built around the origin with the front towards the viewer.</summary>
static class Buildings
{
    static readonly Color Lit = Color.Hex("FFE27A");

    /// <summary>A framed pane that shines by itself.</summary>
    public static void Window(this MeshData mesh, Vector3 at, float width, float height, Vector3 front, Color? frame = null, bool lit = true)
    {
        // With a front of +z this gives +x. The front must not be vertical, or the cross product
        // is zero and can't be normalised; it should have length 1, since it also serves as normal
        // and scales the depths.
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, front));
        var pane = lit ? Lit : Color.Hex("7088A8");
        // A flat rectangle, its middle moved by x and y from that of the window. Depth counts in
        // window heights along the front. Glow also tints the lower edge orange; with 0 the colour
        // stays even.
        void Pane(float x, float y, float w, float h, float depth, Color color, float glow) => mesh.Grid(1, 1,
            (u, v) => at + right * (x + (u - 0.5f) * w) + Vector3.UnitY * (y + (v - 0.5f) * h) + front * depth * height,
            vertex => vertex with
            {
                Color = Color.Mix(Color.Mix(color, Color.Hex("FF9A3C"), glow * 0.45f), color, vertex.Uv.Y),
                Normal = front,
                Glow = glow
            });
        var edge = frame ?? Color.Hex("F6DCB8");
        // Four layers, each set before the one it covers: frame at 0.02, pane at 0.05, the two
        // bars at 0.08. At equal depths they would fight for the same pixels.
        Pane(0, 0, width * 1.22f, height * 1.20f, 0.02f, edge, 0);
        Pane(0, 0, width, height, 0.05f, pane, lit ? 1 : 0);
        Pane(0, 0, width * 0.08f, height, 0.08f, edge, 0);
        Pane(0, height * 0.08f, width, height * 0.07f, 0.08f, edge, 0);
    }

    /// <summary>Walls, a gable towards the viewer, a roof with a pale edge, lit windows.</summary>
    public static void House(this MeshData mesh, Vector3 at, float turn, Vector3 size, Color wall, Color roof, ICollection<Halo> halos,
        int rows = 1, Color? snow = null, bool chimney = true)
    {
        // The size holds width, wall height and depth, and the house stands on at. There must be
        // one row at least, as the halos divide by rows.
        var house = new MeshData();
        var (half, top) = (size.X / 2, size.Y);
        // For a width of 2 and walls of 1.5 the ridge lies at 1.5 + 0.84 = 2.34. The dress spans
        // this whole height, so that walls and gables share one run of colour.
        var peak = top + size.X * 0.42f;
        var foot = Color.Mix(wall, new(30, 14, 50), 0.45f);
        var dress = MeshTools.Rise(foot, Color.Mix(wall, Color.White, 0.08f), 0, peak);
        house.Box(new(0, top / 2, 0), size, dress);
        // At v 1 both upper corners meet in the peak, which turns the grid into a triangle. Front
        // and back use the same order of points, so the normal is set by hand to face outwards.
        foreach (var z in (float[])[size.Z / 2, -size.Z / 2])
            house.Grid(1, 1, (u, v) => new((2 * u - 1) * half * (1 - v), top + (peak - top) * v, z), vertex =>
                dress(vertex with { Normal = Vector3.UnitZ * MathF.Sign(z) }));
        var edge = snow ?? Color.Mix(roof, Color.White, 0.55f);
        foreach (var side in (int[])[-1, 1])
        {
            // Slope points from the ridge down to the eave and normal stands upright on it; side
            // mirrors both for the other half of the roof.
            var slope = Vector3.Normalize(new(side * half, top - peak, 0));
            var normal = Vector3.Normalize(new(side * (peak - top), half, 0));
            var over = size.X * 0.09f;
            // From the ridge at u 0 to the eave at u 1, lifted off the slope by lift. With a width
            // of 2 the slope measures √(1² + 0.84²) ≈ 1.31, and the overhang adds 0.18.
            Vector3 Roof(float u, float v, float lift) =>
                new Vector3(0, peak, (2 * v - 1) * (size.Z / 2 + over)) + slope * u * (new Vector2(half, peak - top).Length() + over) + normal * lift;
            var thick = size.X * (snow is null ? 0.035f : 0.085f);
            house.Grid(1, 1, (u, v) => Roof(u, v, thick), MeshTools.Plain(snow ?? roof));
            house.Grid(1, 1, (u, v) => Roof(u, v, 0), MeshTools.Plain(Color.Mix(roof, new(20, 10, 40), 0.5f)));
            // These two strips close the gap between upper and lower face, at the front end and
            // along the eave. The back end gets none, so a turn should keep the front in view.
            house.Grid(1, 1, (u, v) => Roof(u, 1, v * thick), MeshTools.Plain(edge, snow is null ? 0 : 0.2f));
            house.Grid(1, 1, (u, v) => Roof(1, u, v * thick), MeshTools.Plain(edge, snow is null ? 0 : 0.2f));
        }
        // Centred at ridge height and 0.42 widths tall, it reaches 0.21 widths down, which is just
        // where the slope is halfway to the wall.
        if (chimney)
            house.Box(new(half * 0.5f, peak, -size.Z * 0.15f), new(size.X * 0.12f, size.X * 0.42f, size.X * 0.12f),
                MeshTools.Plain(Color.Mix(roof, new(40, 20, 40), 0.35f)));
        var pane = size.X * 0.17f;
        // The remainder leaves some panes dark: in row 1 the left one (3), in row 2 the right one
        // (7 % 4 = 3). Row 0 gives 0 and 1, so both its windows are lit, as the halos below rely
        // on.
        for (var row = 0; row < rows; row++)
            foreach (var x in (float[])[-0.24f, 0.24f])
                house.Window(new(x * size.X, top * (row + 0.52f) / rows, size.Z / 2), pane, pane * 1.2f, Vector3.UnitZ,
                    lit: (row * 3 + (x > 0 ? 1 : 0)) % 4 != 3);
        house.Window(new(0, top + (peak - top) * 0.33f, size.Z / 2), pane * 0.6f, pane * 0.75f, Vector3.UnitZ);
        var place = Boats.Placed(at, turn);
        mesh.Append(house, place);
        // Both halos belong to the lowest row and hang a little before the front wall, at 0.55 of
        // the depth instead of 0.5.
        halos.Add(new(Vector3.Transform(new(-0.24f * size.X, top * 0.5f / rows, size.Z * 0.55f), place), Color.Hex("FFB84A70"), size.X * 0.30f));
        halos.Add(new(Vector3.Transform(new(0.24f * size.X, top * 0.5f / rows, size.Z * 0.55f), place), Color.Hex("FFB84A70"), size.X * 0.30f));
    }

    /// <summary>A hut with a thatched roof on stilts over the water.</summary>
    public static void StiltHut(this MeshData mesh, Vector3 at, float turn, float size)
    {
        var hut = new MeshData();
        var (straw, wood) = (Color.Hex("F2C56A"), Color.Hex("8A5A36"));
        // The platform's top is at 0.34 + 0.03 = 0.37 sizes, which is also where the walls begin:
        // 0.66 - 0.29.
        hut.Box(new(0, 0.34f * size, 0), new Vector3(1.25f, 0.06f, 1.0f) * size, MeshTools.Plain(Color.Hex("A87242")));
        hut.Box(new(0, 0.66f * size, 0), new Vector3(0.92f, 0.58f, 0.7f) * size,
            MeshTools.Rise(Color.Hex("A8743C"), Color.Hex("F0BE72"), 0.3f * size, size));
        hut.Box(new(0.05f * size, 0.60f * size, 0.355f * size), new Vector3(0.20f, 0.42f, 0.01f) * size, MeshTools.Plain(Color.Hex("6E4226")));
        // Six stilts, which go half a size below at, so at belongs at the water's surface.
        foreach (var x in (float[])[-0.55f, 0, 0.55f])
            foreach (var z in (float[])[-0.42f, 0.42f])
                hut.Tube(new(x * size, -0.5f * size, z * size), new(x * size, 0.34f * size, z * size), 0.028f * size, 6, MeshTools.Plain(wood));
        hut.Grid(24, 7, (u, v) =>
        {
            // The eighth of a turn puts the roof's four corners on columns 0, 6, 12 and 18; the
            // number of columns must stay a multiple of 4 for that.
            var (sin, cos) = MathF.SinCos((u + 0.125f) * MathF.Tau);
            // Stretches the circle to a square: 1 at the middle of a side, 1.41 at a corner. The
            // cap of 1.3 below rounds the corners off.
            var square = 1 / MathF.Max(MathF.Abs(sin), MathF.Abs(cos));
            var reach = 0.52f * MathF.Pow(1 - v, 1.35f) * MathF.Min(square, 1.3f) + 0.006f;
            // Points with an odd number along the eave hang 0.03 lower, for a ragged fringe. The
            // 0.006 in reach keeps the tip from shrinking to a single point.
            return new Vector3(cos * reach * 1.25f, 0.88f + 0.62f * v - (v == 0 ? 0.03f * ((int)(u * 24) % 2) : 0), sin * reach) * size;
        }, vertex => vertex with
        {
            Color = Color.Mix(Color.Mix(straw, Color.Hex("9A6A30"), 0.45f), straw,
            vertex.Uv.Y * 0.7f + 0.3f * ((int)(vertex.Uv.X * 24 + 0.5f) % 2))
        });
        mesh.Append(hut, Boats.Placed(at, turn));
    }

    /// <summary>
    /// The height is that of the whole tower: the shaft takes 0.78 of it and the lantern with its
    /// roof the other 0.22.
    /// </summary>
    public static void Lighthouse(this MeshData mesh, Vector3 at, float height, ICollection<Halo> halos)
    {
        var tower = new MeshData();
        var (red, white) = (Color.Hex("F0452E"), Color.Hex("FFF0E6"));
        const int Bands = 6;
        // Each band is a lathe of its own, so red and white meet in a hard line. Its upper radius
        // equals the lower one of the next band, which leaves no step.
        for (var band = 0; band < Bands; band++)
        {
            var (low, high) = (band / (float)Bands, (band + 1) / (float)Bands);
            float Radius(float t) => height * (0.120f - 0.040f * t);
            var color = band % 2 == 0 ? white : red;
            tower.Lathe([new(Radius(low), low * height * 0.78f), new(Radius(high), high * height * 0.78f)], 24, MeshTools.Plain(color));
        }
        var deck = height * 0.78f;
        tower.Lathe([new(0, deck), new(height * 0.115f, deck), new(height * 0.115f, deck), new(height * 0.115f, deck + height * 0.02f),
            new(height * 0.115f, deck + height * 0.02f), new(0, deck + height * 0.02f)], 20, MeshTools.Plain(Color.Hex("7A4A52")));
        tower.Lathe([new(height * 0.058f, deck + height * 0.02f), new(height * 0.058f, deck + height * 0.115f)], 12,
            MeshTools.Plain(Color.Hex("FFF3B0"), 1));
        // The posts stand at 0.062 heights, just outside the glass at 0.058, and end a little
        // above the roof's lower edge.
        for (var post = 0; post < 6; post++)
        {
            var (sin, cos) = MathF.SinCos(post * MathF.Tau / 6);
            var outside = new Vector3(cos, 0, sin) * height * 0.062f;
            tower.Tube(outside + Vector3.UnitY * deck, outside + Vector3.UnitY * (deck + height * 0.12f), height * 0.005f, 5,
                MeshTools.Plain(Color.Hex("B8584A")));
        }
        tower.Lathe([new(height * 0.088f, deck + height * 0.115f), new(height * 0.045f, deck + height * 0.165f),
            new(0.001f, deck + height * 0.22f)], 16, MeshTools.Rise(Color.Hex("C83A30"), Color.Hex("FF8A5A"), deck, deck + height * 0.2f));
        // The shaft's radius at this height plus 0.002, so that the window lies just before the
        // wall. For y 0.30 that is 0.122 - 0.0154 ≈ 0.107 heights.
        foreach (var (y, lit) in ((float, bool)[])[(0.30f, true), (0.50f, true)])
            tower.Window(new(0.01f * height, y * height, height * (0.122f - 0.04f * y / 0.78f)), height * 0.030f, height * 0.045f,
                Vector3.UnitZ, lit: lit);
        tower.Box(new(0, height * 0.05f, height * 0.118f), new Vector3(0.06f, 0.10f, 0.012f) * height, MeshTools.Plain(Color.Hex("7A4038")));
        mesh.Append(tower, Boats.Placed(at, 0));
        halos.Add(new(at + Vector3.UnitY * height * 0.85f, Color.Hex("FFE08AD0"), height * 0.30f));
    }

    /// <summary>A red bridge in one arch from bank to bank.</summary>
    public static void ArchedBridge(this MeshData mesh, Vector3 from, Vector3 to, float rise, float width)
    {
        var (red, light, dark) = (Color.Hex("E03A2A"), Color.Hex("FF6A48"), Color.Hex("8E1F2A"));
        // Half the width, level and across the bridge. The ends must not coincide or lie straight
        // above each other, or there is no such direction.
        var side = Vector3.Normalize(Vector3.Cross(to - from, Vector3.UnitY)) * width / 2;
        // A parabola on top of the straight line: nothing is added at the ends, three quarters of
        // rise at t 0.25 and all of it in the middle.
        Vector3 Deck(float t) => Vector3.Lerp(from, to, t) + Vector3.UnitY * rise * (1 - MathF.Pow(2 * t - 1, 2));
        mesh.Grid(24, 1, (u, v) => Deck(u) + side * (2 * v - 1), MeshTools.Plain(Color.Hex("F0A45A")));
        const int Posts = 9;
        foreach (var edge in (int[])[-1, 1])
        {
            // The 25 points match the 24 columns of the deck, so the rails bend where it bends.
            List<Vector3> Rail(float up) => [.. Enumerable.Range(0, 25).Select(i => Deck(i / 24f) + side * edge + Vector3.UnitY * up)];
            mesh.Tube(Rail(-0.06f), _ => 0.10f, 6, MeshTools.Plain(red));
            mesh.Tube(Rail(0.62f), _ => 0.045f, 6, MeshTools.Plain(light));
            mesh.Tube(Rail(0.34f), _ => 0.030f, 6, MeshTools.Plain(light));
            for (var post = 0; post < Posts; post++)
            {
                // Nine posts fall on every third point of the rails, 24 / 8 = 3. With a count that
                // doesn't divide so, posts would stand beside the bends.
                var foot = Deck(post / (Posts - 1f)) + side * edge;
                mesh.Tube(foot - Vector3.UnitY * 0.1f, foot + Vector3.UnitY * 0.78f, 0.052f, 6, MeshTools.Plain(red));
                mesh.Ball(foot + Vector3.UnitY * 0.82f, new(0.075f), 8, 6, MeshTools.Plain(Color.Hex("FFD05A")));
            }
        }
        // Four piles, each from just under the deck straight down to 1 below the water, so that
        // their ends stay hidden.
        foreach (var t in (float[])[0.22f, 0.77f])
            foreach (var edge in (float[])[-0.8f, 0.8f])
                mesh.Tube(Deck(t) + side * edge - Vector3.UnitY * 0.1f, (Deck(t) + side * edge) with { Y = Water.Level - 1 }, 0.11f, 10,
                    MeshTools.Rise(dark, red, Water.Level, from.Y + rise));
    }
}
