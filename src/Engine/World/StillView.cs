using System.Collections;
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// A landscape drawn once from the fishing spot, wide enough for all that a camera there can turn to: its picture, how far away
/// everything is, and what the water mirrors. Where the processor draws, this stands in for the land and all props.
/// </summary>
sealed class StillView
{
    const int Width = 1365, Height = 2048, Rows = 8, MirrorPart = 3;
    const float Angle = 95, Pitch = 10;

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
        var picture = new RenderTarget(Width, Height);
        var tile = new RenderTarget(Width, Height / Rows, samples: 4);
        for (var row = 0; row < Rows; row++)
        {
            DrawTile(place, landscape, painters.Models, tile, row, picture);
            yield return null;
        }
        tile.Free();
        var distances = new RenderTarget(Width, Height, format: Gl.R16F);
        DrawDistances(place, painters.Distances, distances);
        yield return null;
        var mirror = new RenderTarget(Width / MirrorPart, Height / MirrorPart);
        DrawMirror(place, landscape, painters.Mirrored, mirror);
        (Picture, Distances, Mirror) = (picture.Texture, distances.Texture, mirror.Texture);
        foreach (var target in (RenderTarget[])[picture, distances, mirror])
            target.Free(keepTexture: true);
    }

    public void Free()
    {
        foreach (var texture in (uint[])[Picture, Distances, Mirror])
            GlTexture.Free(texture);
    }

    void DrawTile(Landscape place, LandscapePainter landscape, ModelPainter models, RenderTarget tile, int row, RenderTarget whole)
    {
        using var state = new GlState();
        var part = view.Row(row, Rows);
        LandscapePainter.Frame(place, part, 0, fog: true).Upload();
        tile.Begin();
        tile.Clear();
        landscape.DrawBackdrop(place, part, mirrored: false);
        foreach (var shape in place.Made.All)
            models.Draw(shape, Matrix4x4.Identity);
        tile.CopyTo(whole, 0, row * tile.Height);
    }

    void DrawDistances(Landscape place, ModelPainter models, RenderTarget target)
    {
        using var state = new GlState();
        LandscapePainter.Frame(place, view, 0, fog: false).Upload();
        target.Begin();
        target.Clear(red: 3500);
        foreach (var shape in place.Made.All)
            models.Draw(shape, Matrix4x4.Identity);
    }

    void DrawMirror(Landscape place, LandscapePainter landscape, ModelPainter models, RenderTarget target)
    {
        using var state = new GlState();
        LandscapePainter.Frame(place, view, 0, fog: true).Upload();
        target.Begin();
        target.Clear();
        landscape.DrawBackdrop(place, view, mirrored: true);
        models.Draw(place.Made.Land, Matrix4x4.Identity);
        models.Draw(place.Made.Props, Matrix4x4.Identity);
    }
}

/// <summary>The three ways in which a still view draws the same shapes.</summary>
sealed record StillPainters(ModelPainter Models, ModelPainter Distances, ModelPainter Mirrored);
