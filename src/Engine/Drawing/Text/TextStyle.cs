namespace Ostrelle.Engine;

public enum TextAlign { Left, Center, Right }

/// <summary>How a text is painted. Widths are shares of the text size.</summary>
public sealed record TextStyle(float Size, Color Top, Color? Bottom = null, Color? Outline = null, float OutlineWidth = 0.20f, float Drop = 0.05f);
