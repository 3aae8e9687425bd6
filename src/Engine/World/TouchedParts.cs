using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// Which parts of a picture the moving things may touch, in squares. Only there edges want smoothing, which costs a processor as
/// much as the rest of the world.
/// </summary>
sealed class TouchedParts
{
    /// <summary>Sides of a square in pixels, and how far beside a thing its soft edge may reach.</summary>
    const int Side = 32, Edge = 3;

    readonly List<PixelClip> touched = [], others = [];
    bool[] squares = [];
    int width, height, columns;
    Matrix4x4 toPicture;
    float lowest;
    bool isAsking;
    (bool Touched, bool Others) found;

    /// <param name="lowest">What lies deeper is hidden, as by water.</param>
    public void Begin(in ViewPoint view, int width, int height, float lowest = float.MinValue)
    {
        this.lowest = lowest;
        (this.width, this.height, columns) = (width, height, (width + Side - 1) / Side);
        toPicture = ViewPoint.ToPicture * view.View * view.Projection;
        var count = columns * ((height + Side - 1) / Side);
        if (squares.Length != count)
            squares = new bool[count];
        Array.Clear(squares);
    }

    /// <summary>Something lies in this box of the game's world.</summary>
    public void Add(in Bounds box)
    {
        Span<Vector3> corners = stackalloc Vector3[8];
        for (var corner = 0; corner < corners.Length; corner++)
            corners[corner] = box.Corner(corner);
        Add(corners);
    }

    /// <summary>Something lies between these points of the game's world.</summary>
    public void Add(ReadOnlySpan<Vector3> corners)
    {
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        var (isBehind, isBefore, isHidden) = (false, false, true);
        foreach (var corner in corners)
        {
            isHidden &= corner.Y < lowest;
            var seen = Vector4.Transform(corner, toPicture);
            if (seen.W < ViewPoint.Near)
                isBehind = true;
            else
                (isBefore, low, high) = (true, Vector2.Min(low, Place(seen, seen.W)), Vector2.Max(high, Place(seen, seen.W)));
        }
        if (!isBefore || isHidden)
            return;
        if (isBehind) // it comes towards the viewer and leaves the picture somewhere between these
            foreach (var corner in corners)
            {
                var place = Place(Vector4.Transform(corner, toPicture), ViewPoint.Near);
                (low, high) = (Vector2.Min(low, place), Vector2.Max(high, place));
            }
        Mark(low, high);
    }

    /// <summary>Whether it can be seen on touched parts, and whether on others.</summary>
    public (bool Touched, bool Others) Find(WorldThing thing)
    {
        (isAsking, found) = (true, default);
        thing.Try(this, static (thing, parts) => thing.Touch(parts));
        isAsking = false;
        return found;
    }

    /// <summary>The whole picture in few rectangles.</summary>
    public (IReadOnlyList<PixelClip> Touched, IReadOnlyList<PixelClip> Others) Divide()
    {
        touched.Clear();
        others.Clear();
        for (var row = 0; row * Side < height; row++)
            for (int from = 0, to; from < columns; from = to)
            {
                var isTouched = squares[row * columns + from];
                for (to = from + 1; to < columns && squares[row * columns + to] == isTouched;)
                    to++;
                var (left, bottom) = (from * Side, row * Side);
                new PixelClip(left, bottom, Math.Min(to * Side, width) - left, Math.Min(bottom + Side, height) - bottom).AddTo(isTouched ? touched : others);
            }
        return (touched, others);
    }

    Vector2 Place(Vector4 seen, float away) => (new Vector2(seen.X, seen.Y) / away + Vector2.One) / 2 * new Vector2(width, height);

    void Mark(Vector2 low, Vector2 high)
    {
        var (left, right) = (Square(low.X - Edge, width), Square(high.X + Edge, width));
        var (bottom, top) = (Square(low.Y - Edge, height), Square(high.Y + Edge, height));
        if (high.X < -Edge || high.Y < -Edge || low.X > width + Edge || low.Y > height + Edge)
            return;
        for (var row = bottom; row <= top; row++)
        {
            var reached = squares.AsSpan(row * columns + left, right - left + 1);
            if (isAsking)
                found = (found.Touched || reached.Contains(true), found.Others || reached.Contains(false));
            else
                reached.Fill(true);
        }
    }

    static int Square(float pixel, int pixels) => (int)Math.Clamp(pixel, 0, pixels - 1) / Side;
}
