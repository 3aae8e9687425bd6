using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>A thin smooth line through some points of the world, equally wide whether near or far: the fishing line.</summary>
public sealed class LineRenderer3D : WorldThing
{
    /// <summary>Half the width of a line at a distance of one metre, with its soft edge.</summary>
    const float Thin = 0.0013f;

    static Shader? shader;

    QuadMesh? mesh;
    int segments;
    bool isCurrent;
    Vector3[] points = [];

    /// <summary>1 is the width of a fishing line.</summary>
    public float Width { get; set; } = 1;
    public Color Color { get; set; } = Color.White;

    /// <summary>Lays an open, smooth curve through the anchors, which are points of the world. To be called when they have moved.</summary>
    public void SetPoints(ReadOnlySpan<Vector3> anchors, int segments)
    {
        if (points.Length != segments + 1)
            points = new Vector3[segments + 1];
        this.segments = anchors.Length > 1 ? segments : 0;
        isCurrent = false;
        for (var i = 0; i <= this.segments; i++)
            points[i] = OnCurve(anchors, i / (float)segments);
    }

    /// <summary>The mesh belongs to one line, never to its copies.</summary>
    public override void Created() => (mesh, isCurrent) = (null, false);

    public override void OnDestroyed() => mesh?.Free();

    internal override void Draw(in WorldRound round)
    {
        if (!round.SeeThrough || segments == 0)
            return;
        shader ??= new("line.vert", "line.frag");
        shader.Use();
        shader.Set("place", ViewPoint.ToPicture);
        shader.Set("width", new Vector4(Thin * Width, 0, 0, 0));
        if (mesh is null || mesh.Corners.Length < segments * 2 + 2)
        {
            mesh?.Free();
            mesh = new(segments, joined: true);
        }
        if (!isCurrent)
            Fill(mesh.Corners);
        isCurrent = Moment.IsNewest;
        mesh.Draw(segments);
    }

    internal override void Touch(TouchedParts parts)
    {
        for (var i = 0; i < segments; i++)
            parts.Add(points.AsSpan(i, 2));
    }

    void Fill(MeshBuffer.Packed[] corners)
    {
        Span<Vector3> shown = stackalloc Vector3[segments + 1];
        points.AsSpan(0, segments + 1).CopyTo(shown);
        Moment.Show(this, shown);
        for (var i = 0; i <= segments; i++)
        {
            var along = shown[Math.Min(i + 1, segments)] - shown[Math.Max(i - 1, 0)];
            var way = along.LengthSquared() > 1e-10f ? Vector3.Normalize(along) : Vector3.UnitY;
            corners[i * 2] = MeshBuffer.Packed.Of(new(shown[i], way, Color, new(-1, 0)));
            corners[i * 2 + 1] = MeshBuffer.Packed.Of(new(shown[i], way, Color, new(1, 0)));
        }
    }

    static Vector3 OnCurve(ReadOnlySpan<Vector3> anchors, float share)
    {
        var along = share * (anchors.Length - 1);
        var at = Math.Clamp((int)along, 0, anchors.Length - 2);
        return MeshTools.Between(anchors[Math.Max(at - 1, 0)], anchors[at], anchors[at + 1], anchors[Math.Min(at + 2, anchors.Length - 1)],
            along - at);
    }
}
