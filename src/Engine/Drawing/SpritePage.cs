using System.Runtime.InteropServices;

namespace Ostrelle.Engine;

/// <summary>
/// Where the sprites of one sheet lie. They have all sizes and come and go, so that a full sheet is full of gaps: room is then made
/// where nothing has been shown for longest, and only there.
/// </summary>
sealed class SpritePage(int width, int height, int firstRow = 0)
{
    /// <summary>Sides of a cell in pixels. Each sprite has cells of its own.</summary>
    const int Cell = 8;

    const long Free = -1;

    readonly int columns = width / Cell, rows = height / Cell;
    readonly List<Piece> pieces = [];

    /// <summary>For each cell how many are free from it on downwards; none where something lies.</summary>
    readonly short[] free = [.. Enumerable.Range(0, width / Cell * (height / Cell)).Select(cell => (short)(height / Cell - cell / (width / Cell)))];

    /// <param name="LastUse">The newest frame that showed any of what lies there.</param>
    public readonly record struct Place(int Left, int Top, long LastUse);

    /// <summary>In cells.</summary>
    readonly record struct Room(int Left, int Top, int Wide, int High)
    {
        public bool Overlaps(in Room other) =>
            Left < other.Left + other.Wide && other.Left < Left + Wide && Top < other.Top + other.High && other.Top < Top + High;
    }

    readonly record struct Piece(Room Room, PaintedSprite Sprite);

    /// <summary>The best place for a sprite of that size: the highest free one, or else the least missed.</summary>
    public Place Find(int wide, int high)
    {
        var (room, lastUse) = (new Room(0, 0, Cells(wide), Cells(high)), long.MaxValue);
        if (room.Wide <= columns && room.High <= rows && !FindFree(ref room, ref lastUse))
            FindOldest(ref room, ref lastUse);
        return new(room.Left * Cell, firstRow + room.Top * Cell, lastUse);
    }

    public void Put(PaintedSprite sprite)
    {
        var room = RoomOf(sprite.Left, sprite.Top, sprite.Width + 2 * sprite.Edge, sprite.Height + 2 * sprite.Edge);
        pieces.Add(new(room, sprite));
        Mark(room, isFree: false);
    }

    /// <summary>Takes away what lies there.</summary>
    public IReadOnlyList<PaintedSprite> Clear(in Place place, int wide, int high)
    {
        var room = RoomOf(place.Left, place.Top, wide, high);
        var gone = pieces.FindAll(piece => piece.Room.Overlaps(room));
        pieces.RemoveAll(gone.Contains);
        foreach (var piece in gone)
            Mark(piece.Room, isFree: true);
        return gone.ConvertAll(static piece => piece.Sprite);
    }

    bool FindFree(ref Room room, ref long lastUse)
    {
        for (var top = 0; top <= rows - room.High; top++)
            for (int column = 0, run = 0; column < columns; column++)
            {
                run = free[top * columns + column] >= room.High ? run + 1 : 0;
                if (run < room.Wide)
                    continue;
                (room, lastUse) = (room with { Left = column + 1 - run, Top = top }, Free);
                return true;
            }
        return false;
    }

    /// <summary>Where one of the old pieces lies, and around it nothing newer than needed.</summary>
    void FindOldest(ref Room room, ref long lastUse)
    {
        foreach (ref readonly var old in CollectionsMarshal.AsSpan(pieces))
        {
            if (old.Sprite.LastUse >= lastUse)
                continue;
            var wanted = room with { Left = Math.Min(old.Room.Left, columns - room.Wide), Top = Math.Min(old.Room.Top, rows - room.High) };
            if (Newest(wanted, lastUse) is var newest && newest < lastUse)
                (room, lastUse) = (wanted, newest);
        }
    }

    /// <summary>No more exact than needed: from <paramref name="most"/> on it is too new.</summary>
    long Newest(in Room room, long most)
    {
        var newest = Free;
        for (var i = pieces.Count - 1; i >= 0 && newest < most; i--) // the last ones came last
            if (pieces[i].Room.Overlaps(room))
                newest = Math.Max(newest, pieces[i].Sprite.LastUse);
        return newest;
    }

    void Mark(in Room room, bool isFree)
    {
        for (var column = room.Left; column < room.Left + room.Wide; column++)
        {
            for (var row = room.Top; row < room.Top + room.High; row++)
                free[row * columns + column] = (short)(isFree ? 1 : 0);
            for (var row = room.Top + room.High - 1; row >= 0; row--)
                if (free[row * columns + column] > 0)
                    free[row * columns + column] = (short)(1 + (row + 1 < rows ? free[(row + 1) * columns + column] : 0));
        }
    }

    Room RoomOf(int left, int top, int wide, int high) => new(left / Cell, (top - firstRow) / Cell, Cells(wide), Cells(high));

    static int Cells(int pixels) => (pixels + Cell - 1) / Cell;
}
