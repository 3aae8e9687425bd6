/*
 * Paints a named sign as strokes in the caller's colours. Ways holds only centre lines, Names
 * lists the valid keys, and Paint scales the box of 40 to the canvas and strokes the chosen line
 * twice, outline first.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>White signs for round buttons, drawn with one fat pen.</summary>
static class GlyphArt
{
    /// <summary>In a box of 40 around the origin.</summary>
    static readonly Dictionary<string, string> Ways = new()
    {
        ["close"] = "M-9,-9L9,9M9,-9L-9,9",
        ["left"] = "M5,-11L-6,0L5,11",
        ["right"] = "M-5,-11L6,0L-5,11",
        ["up"] = "M-11,5L0,-6L11,5",
        ["down"] = "M-11,-5L0,6L11,-5",
        ["plus"] = "M0,-11L0,11M-11,0L11,0",
        ["minus"] = "M-11,0L11,0",
        ["check"] = "M-11,1L-3,9L12,-8",
        ["pause"] = "M-5.5,-9L-5.5,9M5.5,-9L5.5,9",
        ["play"] = "M-6,-10L10,0L-6,10Z",
        ["info"] = "M0,-1L0,11M0,-10L0.1,-10",
        ["refresh"] = "M-11,-2A11.5,11.5,0,0,1,9,-7M10,-13L10,-6L3,-6M11,2A11.5,11.5,0,0,1,-9,7M-10,13L-10,6L-3,6",
        ["search"] = "M-10,-3A7.5,7.5,0,1,1,5,-3A7.5,7.5,0,1,1,-10,-3ZM4,4L11,11",
        ["list"] = "M-10,-9L10,-9M-10,0L10,0M-10,9L10,9",
        ["question"] = "M-6,-7C-5,-13,8,-13,7,-5C6,0,0,0,0,5M0,12L0.1,12",
    };

    public static IEnumerable<string> Names => Ways.Keys;

    public static void Paint(SKCanvas canvas, float width, float height, string name, Color color, Color outline) =>
        Scenery.At(canvas, width / 2, height / 2, MathF.Min(width, height) / 40, () =>
        {
            // A name that is not in Ways throws here.
            var way = Shape.Svg(Ways[name]);
            // Signs with small curves or dots get a thinner pen, or their gaps would close up.
            var pen = name is "refresh" or "info" or "search" or "question" ? 4.8f : 6.4f;
            // Adds 1.8 on each side and sits 1 lower, so 0.8 shows above a level stroke and 2.8
            // below.
            canvas.Line(way.Moved(0, 1), outline, pen + 3.6f);
            canvas.Line(way, color, pen);
            if (name == "play")
                canvas.Fill(way, color);
        });
}
