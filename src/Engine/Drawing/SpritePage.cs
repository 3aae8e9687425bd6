using System.Runtime.InteropServices;

namespace Ostrelle.Engine;

/// <summary>
/// Where the sprites of one sheet lie. They have all sizes and come and go, so that a full sheet is full of gaps: room is then made
/// where nothing has been shown for longest, and only there.
/// </summary>
sealed class SpritePage(int width, int height, int firstRow = 0)
{
    const long Free = -1;

    readonly List<Piece> pieces = [];

    /// <param name="LastUse">The newest frame that showed any of what lies there.</param>
    public readonly record struct Place(int Left, int Top, long LastUse);

    readonly record struct Piece(int Left, int Top, int Right, int Bottom, PaintedSprite Sprite)
    {
        public bool Overlaps(int left, int top, int right, int bottom) => Left < right && left < Right && Top < bottom && top < Bottom;
    }

    /// <summary>The best place for a piece of that size: free, or else the least missed one.</summary>
    public Place Find(int wide, int high)
    {
        var best = new Place(0, firstRow, long.MaxValue);
        if (wide > width || high > height)
            return best;
        Try(0, firstRow);
        foreach (ref readonly var piece in CollectionsMarshal.AsSpan(pieces))
        {
            Try(piece.Right, piece.Top);
            Try(piece.Left, piece.Bottom);
            Try(0, piece.Bottom);
            Try(piece.Right, firstRow);
            Try(piece.Left, piece.Top);
        }
        return best;

        void Try(int left, int top)
        {
            var isHigher = top < best.Top || top == best.Top && left < best.Left;
            if (left + wide > width || top + high > firstRow + height || best.LastUse == Free && !isHigher)
                return;
            var newest = Newest(left, top, left + wide, top + high, best.LastUse);
            if (newest < best.LastUse || newest == best.LastUse && isHigher)
                best = new(left, top, newest);
        }
    }

    public void Put(PaintedSprite sprite) =>
        pieces.Add(new(sprite.Left, sprite.Top, sprite.Left + sprite.Width + 2 * sprite.Edge, sprite.Top + sprite.Height + 2 * sprite.Edge, sprite));

    /// <summary>Takes away what lies there.</summary>
    public IReadOnlyList<PaintedSprite> Clear(in Place place, int wide, int high)
    {
        var (left, top) = (place.Left, place.Top);
        var gone = pieces.FindAll(piece => piece.Overlaps(left, top, left + wide, top + high));
        pieces.RemoveAll(gone.Contains);
        return gone.ConvertAll(static piece => piece.Sprite);
    }

    /// <summary>No more exact than needed: what is newer than <paramref name="most"/> is too new.</summary>
    long Newest(int left, int top, int right, int bottom, long most)
    {
        var newest = Free;
        foreach (ref readonly var piece in CollectionsMarshal.AsSpan(pieces))
            if (piece.Overlaps(left, top, right, bottom) && piece.Sprite.LastUse > newest)
            {
                newest = piece.Sprite.LastUse;
                if (newest > most)
                    break;
            }
        return newest;
    }
}
