using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// A list of any length with as many objects as fit on the screen. While the player scrolls, what leaves at one end comes in at the
/// other and is filled from its new data row.
/// </summary>
public sealed class UIDraggablePanel2 : ScrollView
{
    public delegate void ChangeIndexDelegate(UIListItem item, int index);

    readonly List<UIListItem> items = [];
    ChangeIndexDelegate? fill;

    /// <summary>Copied for every row; it can stay hidden itself.</summary>
    public SceneObject Template { get; set; } = null!;
    public float CellWidth { get; set; } = 100;
    public float CellHeight { get; set; } = 84;

    /// <summary>Cells side by side in a line; lines follow in the direction that the list moves in.</summary>
    public int LineCount { get; set; } = 1;

    /// <summary>Lies below the list and shows while there are so few rows that it has room.</summary>
    public Widget? Foot { get; set; }

    public int ItemCount { get; private set; }
    public IReadOnlyList<UIListItem> Items => items;

    float Pitch => MovesHorizontally ? CellWidth : CellHeight;
    float Window => MovesHorizontally ? ClipSize.X : ClipSize.Y;
    int Lines => (ItemCount + LineCount - 1) / LineCount;
    Vector2 FirstCell => ClipCenter + new Vector2(CellWidth - ClipSize.X, ClipSize.Y - CellHeight) / 2;

    public override (Vector2 Low, Vector2 High) Bounds
    {
        get
        {
            var size = MovesHorizontally ? new Vector2(Lines * CellWidth, LineCount * CellHeight) : new(LineCount * CellWidth, Lines * CellHeight);
            var corner = FirstCell + new Vector2(-CellWidth, CellHeight) / 2;
            return (corner - new Vector2(0, size.Y), corner + new Vector2(size.X, 0));
        }
    }

    public void Init(int count, ChangeIndexDelegate callback)
    {
        RemoveAll();
        ItemCount = count;
        fill = callback;
        Foot?.Object.SetActive(Lines * CellHeight + Foot.Height <= ClipSize.Y);
        var fitting = ((int)MathF.Ceiling(Window / Pitch) + 1) * LineCount;
        for (var i = Math.Min(count, fitting); i > 0; i--)
        {
            var target = Objects.AddCopy(Template, Object);
            target.SetActive(true);
            items.Add(new(target));
        }
        ResetPosition();
        ShowRows();
    }

    /// <summary>The same list with a row more or less stays where it was scrolled.</summary>
    public void Renew(int count, ChangeIndexDelegate callback)
    {
        var place = ClipOffset;
        Init(count, callback);
        ReturnTo(place);
    }

    /// <summary>Scrolls no further than it takes to see that row.</summary>
    public void Reveal(int row)
    {
        StopMoving();
        var (scrolled, top) = (-ClipOffset.Y, row / LineCount * CellHeight);
        MoveRelative(new(0, Math.Clamp(scrolled, top + CellHeight - ClipSize.Y, top) - scrolled));
        MoveRelative(ConstrainOffset()); // it may have been pulled too far and on its way back
    }

    public void RemoveAll()
    {
        foreach (var item in items)
            Objects.DestroyNow(item.Target);
        items.Clear();
        ItemCount = 0;
    }

    /// <summary>Fills the shown rows anew, where they stand.</summary>
    public void Refresh()
    {
        foreach (var item in items)
            item.Index = -1;
        ShowRows();
    }

    public override void MoveRelative(Vector2 way)
    {
        base.MoveRelative(way);
        ShowRows();
    }

    /// <summary>Rows keep their object as long as they are on the screen, so only new ones are filled.</summary>
    void ShowRows()
    {
        if (items.Count == 0)
            return;
        var scrolled = MovesHorizontally ? ClipOffset.X : -ClipOffset.Y;
        var last = Math.Max(Lines - (items.Count + LineCount - 1) / LineCount, 0);
        var first = Math.Clamp((int)(scrolled / Pitch), 0, last) * LineCount;
        for (var row = first; row < first + items.Count; row++)
        {
            var item = items[row % items.Count];
            var isThere = row < ItemCount;
            item.Target.SetActive(isThere);
            if (!isThere || item.Index == row)
                continue;
            item.Index = row;
            PutInCell(item);
            fill!(item, row);
        }
    }

    void PutInCell(UIListItem item)
    {
        var (line, place) = (item.Index / LineCount, item.Index % LineCount);
        var cell = FirstCell + (MovesHorizontally ? new Vector2(line * CellWidth, -place * CellHeight) : new(place * CellWidth, -line * CellHeight));
        item.Target.LocalPosition = new(cell, 0);
    }
}
