using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

delegate void RoadPainter(SKCanvas canvas, RoadLand land, Random random);

/// <summary>Something beside the quest road, with its foot at 0, 0.</summary>
/// <param name="Ground">What lies flat, in the colours of the land.</param>
/// <param name="Body">What stands, in its colours by day.</param>
/// <param name="Light">What shines where it is dark.</param>
sealed record RoadThing(RoadPainter? Ground = null, RoadPainter? Body = null, Action<SKCanvas>? Light = null)
{
    /// <summary>How far all of them reach at most: up from the foot, and down.</summary>
    public const float Height = 230, Depth = 60;

    static readonly SKRect Reach = new(-200, -Height, 200, Depth);

    /// <summary>Several as one, from back to front.</summary>
    public static RoadThing Group(params (RoadThing Thing, float X, float Y, float Size)[] parts)
    {
        return new(
            (canvas, land, random) => Each(canvas, thing => thing.Ground?.Invoke(canvas, land, random)),
            (canvas, land, random) => Each(canvas, thing => thing.Body?.Invoke(canvas, land, random)),
            canvas => Each(canvas, thing => thing.Light?.Invoke(canvas)));

        void Each(SKCanvas canvas, Action<RoadThing> paint)
        {
            foreach (var (thing, x, y, size) in parts)
                Scenery.At(canvas, x, y, size, () => paint(thing));
        }
    }

    public void Paint(SKCanvas canvas, float x, float y, RoadLand land, Random random) => Scenery.At(canvas, x, y, 1, () =>
    {
        Ground?.Invoke(canvas, land, random);
        if (land.Dusk is not { } dusk)
        {
            Body?.Invoke(canvas, land, random);
            return;
        }
        using var filter = SKColorFilter.CreateBlendMode(dusk.Skia(), SKBlendMode.Modulate);
        using var tint = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(Reach, tint);
        Body?.Invoke(canvas, land, random);
        canvas.Restore();
        Light?.Invoke(canvas);
    });
}
