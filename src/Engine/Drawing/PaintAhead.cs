using System.Diagnostics;
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// Paints the sprites and letters of a coming screen while the loading picture is up or a fish still fights, a few in each
/// frame, so that the screen's first frame comes without a halt.
/// </summary>
public static class PaintAhead
{
    const double MillisecondsAFrame = 8;

    static readonly Queue<Action<Painter2D>> Waiting = [];
    static readonly Collector Collecting = new();

    internal static bool HasPainter { get; set; }

    /// <summary>All that the widgets below this object would draw, shown or not.</summary>
    public static void Add(SceneObject screen)
    {
        if (HasPainter)
            foreach (var widget in screen.AllInChildren<Widget>(includeHidden: true))
                widget.Draw(Collecting);
    }

    /// <summary>What every picture of a model needs.</summary>
    public static void AddModels()
    {
        if (!HasPainter)
            return;
        Waiting.Enqueue(static _ => ModelPictures.Rehearse(isSmooth: false));
        Waiting.Enqueue(static _ => ModelPictures.Rehearse(isSmooth: true));
    }

    internal static void Step(Painter2D painter)
    {
        var start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start).TotalMilliseconds < MillisecondsAFrame && !painter.IsBusy && Waiting.TryDequeue(out var paint))
            Guard.Run(painter, paint);
    }

    internal static void Forget()
    {
        Waiting.Clear();
        HasPainter = false;
    }

    sealed class Collector : IPainter2D
    {
        public void Sprite(SpriteArt art, in Matrix3x2 place, float width, float height, Color tint, in Part part)
        {
            var where = place;
            Waiting.Enqueue(painter => painter.Sprite(art, where, width, height, Color.White, Part.Whole));
        }

        public void Text(ReadOnlySpan<char> line, TextStyle style, in Matrix3x2 place, Color tint, TextAlign align)
        {
            var (text, where) = (line.ToString(), place);
            Waiting.Enqueue(painter => painter.Text(text, style, where, Color.White, TextAlign.Left));
        }

        public void Picture(Texture texture, in Matrix3x2 place, float width, float height, Color tint) { }
        public void Fill(in Matrix3x2 place, float width, float height, Color color) { }
        public void PushClip(float left, float bottom, float right, float top) { }
        public void PopClip() { }
    }
}
