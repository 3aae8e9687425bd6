/*
 * Strokes a named sign from a table of centred path strings into a box of any size; the two public
 * painters only choose the colours and leave the rest to Draw.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>The plain white signs of round buttons and fields. Their box is 24 wide.</summary>
static class SignArt
{
    public static readonly IReadOnlyDictionary<string, string> Outlines = new Dictionary<string, string>
    {
        ["close"] = "M-6.5,-6.5L6.5,6.5M6.5,-6.5L-6.5,6.5",
        ["plus"] = "M-7.5,0L7.5,0M0,-7.5L0,7.5",
        ["minus"] = "M-7.5,0L7.5,0",
        ["left"] = "M4,-8L-4,0L4,8",
        ["right"] = "M-4,-8L4,0L-4,8",
        ["up"] = "M-8,4L0,-4L8,4",
        ["down"] = "M-8,-4L0,4L8,-4",
        ["check"] = "M-8,0.5L-2.5,6L8,-6",
    };

    /// <summary>White with a dark edge, for coloured buttons.</summary>
    public static void OnColor(SKCanvas canvas, float width, float height, string sign) => Draw(canvas, width, height, sign, Color.White, Palette.Ink.WithAlpha(0.62f));

    /// <summary>Ink alone, for paper.</summary>
    public static void OnPaper(SKCanvas canvas, float width, float height, string sign) => Draw(canvas, width, height, sign, Palette.InkSoft, null);

    /// <summary>
    /// The sign must be a key of Outlines, as the lookup throws otherwise. The canvas is still
    /// moved and scaled on return, so the caller puts Save and Restore around the call.
    /// </summary>
    static void Draw(SKCanvas canvas, float width, float height, string sign, Color color, Color? edge)
    {
        canvas.Translate(width / 2, height / 2);
        canvas.Scale(MathF.Min(width, height) / 24);
        var path = Shape.Svg(Outlines[sign]);
        // The edge goes first because it is the wider stroke: 8 under 4.2 leaves 1.9 units of dark
        // on either side.
        if (edge is { } dark)
            canvas.Line(path, dark, 8);
        canvas.Line(path, color, 4.2f);
    }
}
