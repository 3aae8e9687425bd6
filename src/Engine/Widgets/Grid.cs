using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Lays its children out in cells when asked to; hidden ones take no place.</summary>
public sealed class Grid : Component
{
    public float CellWidth { get; set; } = 100;
    public float CellHeight { get; set; } = 100;

    /// <summary>Cells in a line before the next begins; 0 puts everything in one line.</summary>
    public int LineCount { get; set; }
    public bool IsVertical { get; set; }
    public bool SortsByName { get; set; }
    public bool IsCentered { get; set; }

    public override void Start() => Reposition();

    public void Reposition()
    {
        var shown = Object.Children.Where(child => child.ActiveSelf);
        var cells = (SortsByName ? shown.OrderBy(child => child.Name, StringComparer.Ordinal) : shown).ToArray();
        var line = LineCount > 0 ? LineCount : Math.Max(cells.Length, 1);
        var start = IsCentered ? -(Math.Min(line, cells.Length) - 1) / 2f : 0;
        for (var i = 0; i < cells.Length; i++)
        {
            var along = start + i % line;
            var across = i / line;
            cells[i].LocalPosition = IsVertical
                ? new Vector3(across * CellWidth, -along * CellHeight, cells[i].LocalPosition.Z)
                : new Vector3(along * CellWidth, -across * CellHeight, cells[i].LocalPosition.Z);
        }
    }
}
