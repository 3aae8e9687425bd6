using System.Collections;
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// A landscape drawn once from the fishing spot, wide enough for all that a camera there can turn to: its picture, how far away
/// everything is, and what the water mirrors. Where the processor draws, this stands in for the land and all props.
/// </summary>
sealed class StillView
{
    const int Width = 1365, Height = 2048, MirrorPart = 3;
    const float Angle = 95, Pitch = 10;

    /// <summary>The distance where there is only sky.</summary>
    const float Nothing = 3500;

    const int Stripes = 4;

    /// <summary>Rows that the pictures have beyond the horizon: the mirror's for its waves, the land's to meet the water.</summary>
    const int MirrorSpare = 40, Spare = 2;

    /// <summary>So many triangles are drawn in one step of a loading screen.</summary>
    const int Piece = 12000;

    public static readonly Vector3 Spot = new(0, 1.5f, 1.5f);

    readonly ViewPoint view = new(
        Matrix4x4.CreateFromQuaternion(Angles.ToRotation(new(Pitch, 180, 0))) * Matrix4x4.CreateTranslation(Spot), Angle, Width / (float)Height);

    public uint Picture { get; private set; }
    public uint Distances { get; private set; }
    public uint Mirror { get; private set; }

    /// <summary>From a direction to the place in the pictures.</summary>
    public Matrix4x4 FromWay => (view.View with { Translation = Vector3.Zero }) * view.Projection;

    public IEnumerator Bake(Landscape place, LandscapePainter landscape, StillPainters painters)
    {
        var picture = new RenderTarget(Width, Height, samples: 4);
        yield return null;
        var distances = new RenderTarget(Width, Height, format: Gl.R16F);
        var mirror = new RenderTarget(Width / MirrorPart, Height / MirrorPart);
        (RenderTarget, ModelPainter)[] rounds = [(picture, painters.Models), (distances, painters.Distances), (mirror, painters.Mirrored)];
        foreach (var (target, painter) in rounds)
        {
            Clear(target, red: target == distances ? Nothing : 0);
            yield return null;
            for (var stripe = 0; stripe < Stripes && target != distances; stripe++)
            {
                DrawSky(place, landscape, target, mirrored: target == mirror, stripe);
                yield return null;
            }
            foreach (var part in target == mirror ? [place.Made.Land, place.Made.Props] : place.Made.All)
                for (var first = 0; first < part.Mesh.Indices.Count; first += Piece * 3)
                {
                    Draw(place, target, painter, part, first);
                    yield return null;
                }
        }
        Resolve(picture);
        (Picture, Distances, Mirror) = (picture.Texture, distances.Texture, mirror.Texture);
        foreach (var target in (RenderTarget[])[picture, distances, mirror])
            target.Free(keepTexture: true);
    }

    public void Free()
    {
        foreach (var texture in (uint[])[Picture, Distances, Mirror])
            GlTexture.Free(texture);
    }

    static void Resolve(RenderTarget target)
    {
        using var state = new GlState();
        target.Resolve();
    }

    static void Clear(RenderTarget target, float red)
    {
        using var state = new GlState();
        target.Begin();
        target.Clear(red);
        WorldView.Finish(); // much memory is touched for the first time: a step of its own
    }

    /// <summary>A part of the sky. Below the horizon the picture is left to the water, and above it there is no mirror picture.</summary>
    void DrawSky(Landscape place, LandscapePainter landscape, RenderTarget target, bool mirrored, int stripe)
    {
        using var state = new GlState();
        target.Begin();
        LandscapePainter.Frame(place, view, 0, fog: true).Upload();
        var horizon = (int)(target.Height * (0.5f + 0.5f * MathF.Tan(Pitch * MathF.PI / 180) / MathF.Tan(Angle * MathF.PI / 360)));
        var (low, high) = mirrored ? (0, horizon + MirrorSpare) : (horizon - Spare, target.Height);
        var height = (high - low + Stripes - 1) / Stripes;
        Gl.Clip(0, low + stripe * height, target.Width, height);
        landscape.DrawBackdrop(place, view, mirrored);
        Gl.Off(Gl.ScissorTest);
    }

    void Draw(Landscape place, RenderTarget target, ModelPainter painter, ModelPart part, int first)
    {
        using var state = new GlState();
        target.Begin();
        LandscapePainter.Frame(place, view, 0, fog: true).Upload();
        Gl.On(Gl.ClipDistance); // what lies under water is the water's affair
        painter.Draw(part, first, Piece * 3);
        Gl.Off(Gl.ClipDistance);
    }
}

/// <summary>The three ways in which a still view draws the same shapes.</summary>
sealed record StillPainters(ModelPainter Models, ModelPainter Distances, ModelPainter Mirrored);
