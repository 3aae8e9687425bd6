/*
 * Stacks full-width shelves down the page without gaps, in order of Top, with pieces side by side
 * on each. TryAdd lets Best choose a shelf, cuts it to height if it is empty, and takes the left
 * end of the first span that fits. Remove gives the span back and joins it with what it touches,
 * then does the same for shelves once one is empty.
 */
namespace Ostrelle.Engine;

/// <summary>
/// Finds room for rectangles on a page and takes them back. The page is cut into shelves of different heights;
/// empty shelves join, so that the room of small pieces can serve a large one later.
/// </summary>
sealed class ShelfPacker(int pageWidth, int pageHeight)
{
    sealed class Shelf(int top, int height, int pageWidth)
    {
        public readonly int Top = top;
        public int Height = height;
        /// <summary>
        /// Sorted by Left, with touching spans joined; Empty relies on that, and a full shelf has
        /// none.
        /// </summary>
        public readonly List<(int Left, int Width)> Free = [(0, pageWidth)];

        public bool Empty => Free.Count == 1 && Free[0].Width == pageWidth;
        public int FirstFit(int width) => Free.FindIndex(span => span.Width >= width);
    }

    readonly List<Shelf> shelves = [new(0, pageHeight, pageWidth)];

    public bool TryAdd(int width, int height, out int left, out int top)
    {
        (left, top) = (0, 0);
        var index = Best(width, height);
        if (index < 0)
            return false;
        var shelf = shelves[index];
        if (shelf.Empty)
            Cut(index, height);
        var span = shelf.FirstFit(width);
        (left, var room) = shelf.Free[span];
        top = shelf.Top;
        if (room == width)
            shelf.Free.RemoveAt(span);
        else
            shelf.Free[span] = (left + width, room - width);
        return true;
    }

    public void Remove(int left, int top, int width)
    {
        // Top alone identifies the shelf, so the caller must hand back exactly what TryAdd gave.
        var index = shelves.FindIndex(s => s.Top == top);
        var free = shelves[index].Free;
        var at = free.FindIndex(span => span.Left > left);
        at = at < 0 ? free.Count : at;
        free.Insert(at, (left, width));
        // The right side goes first, as joining on the left removes the span at this index. With
        // (0,10) and (30,70) free, returning (10,20) gives (10,90), then (0,100).
        JoinSpans(free, at);
        JoinSpans(free, at - 1);
        if (shelves[index].Empty)
        {
            JoinShelves(index);
            JoinShelves(index - 1);
        }
    }

    /// <summary>A used shelf that wastes little, else the lowest empty one, else any.</summary>
    int Best(int width, int height)
    {
        var (best, bestCost) = (-1, int.MaxValue);
        for (var i = 0; i < shelves.Count; i++)
        {
            var shelf = shelves[i];
            if (shelf.Height < height || shelf.FirstFit(width) < 0)
                continue;
            var waste = shelf.Height - height;
            // Three bands: at height 20 a used shelf may waste up to 9, so one of 28 costs 8;
            // empty ones cost pageHeight more, looser used ones twice that.
            var cost = shelf.Empty ? pageHeight + waste : waste <= 4 + height / 4 ? waste : 2 * pageHeight + waste;
            if (cost < bestCost)
                (best, bestCost) = (i, cost);
        }
        return best;
    }

    void Cut(int index, int height)
    {
        var shelf = shelves[index];
        var rest = shelf.Height - height;
        // A thin rest stays with the shelf: 30 cut for 24 stays 30, but for 20 becomes 20 and 10.
        if (rest < 8)
            return;
        shelf.Height = height;
        shelves.Insert(index + 1, new(shelf.Top + height, rest, pageWidth));
    }

    static void JoinSpans(List<(int Left, int Width)> free, int at)
    {
        if (at < 0 || at + 1 >= free.Count || free[at].Left + free[at].Width != free[at + 1].Left)
            return;
        free[at] = (free[at].Left, free[at].Width + free[at + 1].Width);
        free.RemoveAt(at + 1);
    }

    void JoinShelves(int at)
    {
        if (at < 0 || at + 1 >= shelves.Count || !shelves[at].Empty || !shelves[at + 1].Empty)
            return;
        shelves[at].Height += shelves[at + 1].Height;
        shelves.RemoveAt(at + 1);
    }
}
