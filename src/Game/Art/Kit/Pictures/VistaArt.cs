/*
 * Paints a small bay in fixed units of 480 by 190, which Paint stretches to the target, going from
 * the sky to the water, the islet and the boat.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>A quiet bay as a vignette, for paper that would be empty otherwise.</summary>
static class VistaArt
{
    public const float Width = 480, Height = 190;

    public static void Paint(SKCanvas canvas, float width, float height)
    {
        canvas.Save();
        canvas.Scale(width / Width, height / Height);
        Scenery.Cloud(canvas, 122, 54, 84, Color.White, Palette.Sea1);
        Scenery.Gull(canvas, 236, 44, 11);
        Scenery.Gull(canvas, 268, 58, 8);
        var bay = Shape.Oval(240, 142, 226, 40);
        canvas.Fill(bay, Palette.Sea3.Lighter(0.3f), Palette.Sea5.Lighter(0.35f));
        // Inside keeps the waves within the oval, as their box is wider than the bay.
        canvas.Inside(bay, () => canvas.Waves(new(0, 112, Width, 186), 0.5f, 40));
        Islet(canvas, 372, 126);
        Scenery.Boat(canvas, 186, 146, 112);
        canvas.Restore();
    }

    /// <summary>
    /// Three ovals, each smaller and higher than the one before, leave rims of foam and sand around
    /// the grass. x and y are the middle of the sand.
    /// </summary>
    static void Islet(SKCanvas canvas, float x, float y)
    {
        canvas.Fill(Shape.Oval(x, y + 3, 66, 15), Color.White.WithAlpha(0.6f));
        canvas.Fill(Shape.Oval(x, y, 60, 13), Color.Hex("F3DDA0"));
        canvas.Fill(Shape.Oval(x, y - 4, 52, 10), Color.Hex("A9DE83"), Color.Hex("5DB871"));
        Scenery.RoundTree(canvas, x - 28, y - 4, 38, Palette.Leaf);
        Scenery.Lighthouse(canvas, x + 12, y - 6, 96);
    }
}
