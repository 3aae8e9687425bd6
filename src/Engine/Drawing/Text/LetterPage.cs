namespace Ostrelle.Engine;

/// <summary>Where the letters of one sheet lie: in rows of different heights, one beside the other. They go only all together.</summary>
sealed class LetterPage(int width, int height, int firstRow = 0)
{
    readonly List<Row> rows = [];
    int used;

    record struct Row(int Top, int Height, int Used);

    public bool TryAdd(int wide, int high, out int left, out int top)
    {
        (left, top) = (0, 0);
        var row = Find(wide, high, most: high + high / 4 + 4);
        if (row < 0 && used + high <= height && wide <= width)
        {
            row = rows.Count;
            rows.Add(new(firstRow + used, high, 0));
            used += high;
        }
        if (row < 0)
            row = Find(wide, high, most: height);
        if (row < 0)
            return false;
        (left, top) = (rows[row].Used, rows[row].Top);
        rows[row] = rows[row] with { Used = left + wide };
        return true;
    }

    /// <summary>The lowest row that has room and is high enough, but no higher than that; or -1.</summary>
    int Find(int wide, int high, int most)
    {
        var best = -1;
        for (var i = 0; i < rows.Count; i++)
            if (rows[i].Height >= high && rows[i].Height <= most && rows[i].Used + wide <= width && (best < 0 || rows[i].Height < rows[best].Height))
                best = i;
        return best;
    }
}
