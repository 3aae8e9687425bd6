/*
 * Paints a fish facing left in the one colour it is given, deriving outline, fins and markings
 * from it. All outlines share one set of coordinates, about 230 by 160 around the origin, which
 * Paint fits into the canvas. The order carries the drawing: rear fins and their rays, body, Skin
 * clipped to the body, side fin, and Face on top.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>A whole fish in one of the palette's colours, for posters and for places where no model can stand.</summary>
static class BigFishArt
{
    const string Body = "M-98,4C-88,-22,-48,-46,0,-44C36,-42,58,-22,74,-9L74,10C56,24,30,40,-8,42C-50,43,-86,30,-98,4Z";
    const string Tail = "M70,-10C80,-18,90,-36,101,-48Q109,-53,107,-42C102,-24,99,-12,100,-2C102,14,108,28,108,38Q106,46,97,38C86,30,78,18,70,10Z";
    const string Back = "M-30,-40C-26,-62,-4,-76,20,-76Q28,-76,27,-68C26,-58,32,-48,42,-32Z";
    const string BellyFins = "M-32,40C-34,54,-26,68,-12,72Q-2,72,-4,62Q-6,50,-4,40ZM14,36C18,50,30,62,50,60Q58,56,52,48Q46,36,46,24Z";

    /// <summary>
    /// The fish reaches from about -98 to 108, so its middle lies right of the origin; the shift to
    /// the left makes up for it.
    /// </summary>
    public static void Paint(SKCanvas canvas, float width, float height, Color color) =>
        Scenery.At(canvas, width / 2 - width * 0.04f, height / 2, MathF.Min(width / 230, height / 160), () =>
        {
            var line = color.Darker(0.78f);
            var fin = Color.Mix(Color.Hex("FF9A62"), color, 0.08f);
            // Painted before the body, which hides their roots: the tail begins at x = 70 and the
            // body ends at 74.
            foreach (var part in new[] { Tail, Back, BellyFins })
                Fin(canvas, Shape.Svg(part), fin, line);
            canvas.Line(Shape.Svg("M78,-7L99,-36M80,1L96,0M78,7L98,28M-12,-46Q-6,-58,6,-68M6,-44Q10,-56,20,-66M-20,44L-14,62M26,40L40,54"), fin.Darker(0.4f).WithAlpha(0.6f), 2.6f);
            var body = Shape.Svg(Body);
            canvas.Line(body, line, 6.5f);
            canvas.Fill(body, Painting.Across(0, -44, 0, 42, color, color.Lighter(0.18f), Palette.Cream, Color.Hex("FFF9E6")));
            // Scales, stripes and shade run past the outline, so Skin relies on this clip.
            canvas.Inside(body, () => Skin(canvas, body, color, line));
            Fin(canvas, Shape.Svg("M-32,8C-16,2,4,12,14,26Q-12,34,-26,22Q-34,14,-32,8Z"), Color.Hex("FF9A62"), line);
            Face(canvas, line);
        });

    static void Fin(SKCanvas canvas, SKPath fin, Color color, Color line)
    {
        canvas.Line(fin, line, 6);
        canvas.Fill(fin, color.Lighter(0.16f), color);
    }

    static void Skin(SKCanvas canvas, SKPath body, Color color, Color line)
    {
        canvas.Line(Shape.Svg("M-30,-44Q-24,-24,-27,-10M-12,-46Q-6,-24,-10,-8M6,-46Q12,-26,8,-10M24,-42Q30,-24,26,-10M42,-34Q46,-22,42,-10"), color.Darker(0.5f).WithAlpha(0.5f), 6);
        // Odd rows start 5.5 later, half the step of 11, so that the scales interlock like roof
        // tiles. The nine rows run from y = -36 to 40, which covers the body's height.
        for (var row = 0; row < 9; row++)
            for (var x = -38f + row % 2 * 5.5f; x < 72; x += 11)
                canvas.Line(Shape.Arc(x, -36 + row * 9.5f, 5.5f, -70, 140), line.WithAlpha(0.16f), 1.8f);
        // Shades what the body no longer covers when moved up by 9, a band along the belly.
        canvas.Fill(body.Moved(-2, -9).Outside(), color.Darker(0.5f).WithAlpha(0.26f));
        canvas.Line(Shape.Svg("M-66,-27Q-30,-40,12,-37M24,-35L34,-32"), Color.White.WithAlpha(0.62f), 5);
    }

    static void Face(SKCanvas canvas, Color line)
    {
        canvas.Line(Shape.Svg("M-50,-30Q-36,-4,-46,24"), line.WithAlpha(0.65f), 3.6f);
        canvas.Fill(Shape.Circle(-56, 14, 8.5f), Color.Hex("FF8A78").WithAlpha(0.5f));
        canvas.Line(Shape.Svg("M-94,8Q-80,17,-70,8"), line, 3.6f);
        canvas.Fill(Shape.Circle(-69, -10, 13), line);
        canvas.Fill(Shape.Circle(-69, -10, 10.5f), Color.White);
        canvas.Fill(Shape.Circle(-69.5f, -9, 7), Palette.Ink);
        canvas.Fill(Shape.Circle(-72, -12, 2.7f).Plus(Shape.Circle(-66.5f, -6, 1.3f)), Color.White);
    }
}
