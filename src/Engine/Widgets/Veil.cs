namespace Ostrelle.Engine;

/// <summary>A plain coloured rectangle: dimmers, fades, covers that take presses.</summary>
public sealed class Veil : Widget
{
    public override void Draw(IPainter2D painter) => painter.Fill(DrawPlace, Width, Height, DrawColor);
}
