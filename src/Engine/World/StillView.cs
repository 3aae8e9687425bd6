using System.Collections;
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// A landscape drawn once from the fishing spot: its picture, how far away everything is, and what the water mirrors. Where the
/// processor draws, this stands in for the land and all props.
/// </summary>
sealed class StillView(StillFrame frame)
{
    const int MirrorPart = 3, DistancePart = 2;

    /// <summary>The distance where there is only sky.</summary>
    const float Nothing = 3500;

    /// <summary>Rows that the pictures have beyond the horizon: the mirror's for its waves, the land's to meet the water.</summary>
    const int MirrorSpare = 40, Spare = 2;

    /// <summary>So many triangles are drawn in one step of a loading screen.</summary>
    const int Piece = 12000;

    public static readonly Vector3 Spot = new(0, 1.5f, 1.5f);

    readonly ViewPoint view = new(
        Matrix4x4.CreateFromQuaternion(Angles.ToRotation(new(frame.Down, 180, 0))) * Matrix4x4.CreateTranslation(Spot), frame.Angle, frame.Width / (float)frame.Height);

    public uint Picture { get; private set; }
    public uint Distances { get; private set; }
    public uint Mirror { get; private set; }

    /// <summary>Waves bend the mirror picture by a share of its height, as much as that of the whole view.</summary>
    public float Smear { get; } = StillFrame.Whole.Reach / frame.Reach;

    /// <summary>From a direction to the place in the pictures.</summary>
    public Matrix4x4 FromWay => (view.View with { Translation = Vector3.Zero }) * view.Projection;

    public IEnumerator Bake(Landscape place, LandscapePainter landscape, StillPainters painters)
    {
        var picture = new RenderTarget(frame.Width, frame.Height, hasDepth: false);
        yield return null;
        var band = new RenderTarget(frame.Width, frame.Height / frame.Bands, samples: 4);
        yield return null;
        for (var bottom = 0; bottom < frame.Height; bottom += band.Height)
        {
            for (var steps = Draw(place, landscape, new(band, frame.Height, bottom), painters.Models); steps.MoveNext();)
                yield return null;
            Resolve(band, picture, bottom);
        }
        band.Free();
        var distances = new RenderTarget(frame.Width / DistancePart, frame.Height / DistancePart, format: Gl.R16F);
        for (var steps = Draw(place, null, new(distances, distances.Height, 0), painters.Distances); steps.MoveNext();)
            yield return null;
        var mirror = new RenderTarget(frame.Width / MirrorPart, frame.Height / MirrorPart);
        for (var steps = Draw(place, landscape, new(mirror, mirror.Height, 0), painters.Mirrored, isMirrored: true); steps.MoveNext();)
            yield return null;
        (Picture, Distances, Mirror) = (picture.Texture, distances.Texture, mirror.Texture);
        foreach (var target in (RenderTarget[])[picture, distances, mirror])
            target.Free(keepTexture: true);
    }

    public void Free()
    {
        foreach (var texture in (uint[])[Picture, Distances, Mirror])
            GlTexture.Free(texture);
    }

    /// <summary>One of the pictures or a band of it, a piece in each step. Without a painter for landscapes it has no sky.</summary>
    IEnumerator Draw(Landscape place, LandscapePainter? sky, Band band, ModelPainter painter, bool isMirrored = false)
    {
        Clear(band.Target, red: sky is null ? Nothing : 0);
        yield return null;
        if (sky is not null)
            DrawSky(place, sky, band, isMirrored);
        yield return null;
        foreach (var part in isMirrored ? [place.Made.Land, place.Made.Props] : place.Made.All)
            for (var first = 0; first < part.Mesh.Indices.Count; first += Piece * 3)
            {
                Draw(place, band, painter, part, first);
                yield return null;
            }
    }

    static void Resolve(RenderTarget band, RenderTarget picture, int bottom)
    {
        using var state = new GlState();
        band.ResolveInto(picture, bottom);
    }

    static void Clear(RenderTarget target, float red)
    {
        using var state = new GlState();
        target.Begin();
        target.Clear(red);
        WorldView.Finish(); // much memory is touched for the first time: a step of its own
    }

    /// <summary>Below the horizon the picture is left to the water, and above it there is no mirror picture.</summary>
    void DrawSky(Landscape place, LandscapePainter landscape, Band band, bool isMirrored)
    {
        using var state = new GlState();
        Begin(place, band);
        var horizon = (int)(band.Whole * (0.5f + 0.5f * MathF.Tan(frame.Down * MathF.PI / 180) / frame.Reach));
        var (low, high) = isMirrored ? (0, horizon + MirrorSpare) : (horizon - Spare, band.Whole);
        (low, high) = (Math.Max(low - band.Bottom, 0), Math.Min(high - band.Bottom, band.Target.Height));
        if (low >= high)
            return;
        Gl.Clip(0, low, band.Target.Width, high - low);
        landscape.DrawBackdrop(place, view, isMirrored);
        Gl.Off(Gl.ScissorTest);
        WorldView.Finish();
    }

    void Draw(Landscape place, Band band, ModelPainter painter, ModelPart part, int first)
    {
        using var state = new GlState();
        Begin(place, band);
        Gl.On(Gl.ClipDistance); // what lies under water is the water's affair
        painter.Draw(part, first, Piece * 3);
        Gl.Off(Gl.ClipDistance);
        WorldView.Finish(); // or one later step would wait for all of them
    }

    void Begin(Landscape place, Band band)
    {
        band.Target.BeginPart(band.Whole, band.Bottom);
        LandscapePainter.Frame(place, view, 0).Upload();
    }

    /// <summary>The rows of a picture that are being drawn, and how many it has as a whole.</summary>
    readonly record struct Band(RenderTarget Target, int Whole, int Bottom);
}

/// <summary>What a still view takes in.</summary>
/// <param name="Angle">Its height in degrees.</param>
/// <param name="Down">How many degrees below the horizon its middle lies.</param>
/// <param name="Bands">Smoothing takes eight times the memory, so the picture is drawn in so many parts.</param>
sealed record StillFrame(int Width, int Height, float Angle, float Down, int Bands)
{
    /// <summary>All that a camera at the fishing spot can turn to.</summary>
    public static readonly StillFrame Whole = new(1365, 2048, 95, 10, Bands: 4);

    public float Reach => MathF.Tan(Angle * MathF.PI / 360);
}

/// <summary>The three ways in which a still view draws the same shapes.</summary>
sealed record StillPainters(ModelPainter Models, ModelPainter Distances, ModelPainter Mirrored);
