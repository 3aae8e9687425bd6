/*
 * Composes posters from a landscape, light and icons. Feature draws in fixed units of 566 by 900,
 * which Poster stretches to the target, while Pack works in the target's own units and takes its
 * measures from the height. Both go from back to front.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>Tall pictures of news and offers, and the wide ones of packs. They carry no words, so one serves every language.</summary>
static class PosterArt
{
    public const float Width = 566, Height = 900;

    /// <summary>One large thing in a burst of light, and smaller ones that belong to it.</summary>
    public static void Feature(SKCanvas canvas, float width, float height, int map, string main, params string[] others) => Poster(canvas, width, height, () =>
    {
        BackdropArt.Lobby(canvas, Width, Height, map);
        canvas.Glow(283, 300, 300, Color.Hex("FFF6D0").WithAlpha(0.9f), true);
        Scenery.At(canvas, 283 - 270, 300 - 270, 1, () => EffectArt.Rays(canvas, 540, 540));
        Scenery.At(canvas, 283, 300, 4.4f, () => IconPainter.Paint(canvas, Icons.Find(main)!, Palette.Line));
        EffectArt.Confetti(canvas, Width, 620);
        if (others.Length > 0)
            Pedestal(canvas, others);
    });

    /// <summary>A pack, and beside it what it holds.</summary>
    public static void Pack(SKCanvas canvas, float width, float height, Color color, string pack, string[] things)
    {
        // Leaves 3 units free at the top and the sides and 6 below, within the given size.
        const float edge = 3, shadow = 6;
        Scenery.At(canvas, edge, edge, 1, () => PanelArt.Banner(canvas, width - 2 * edge, height - edge - shadow, color));
        Show(pack, height * 0.62f, height * 0.82f);
        // At a height of 100 the pack is centred at 62 and the things at 147, 207 and so on.
        // Nothing shrinks to fit, so three things need a width of about 293.
        for (var i = 0; i < things.Length; i++)
            Show(things[i], height * (1.47f + 0.6f * i), height * 0.52f);

        void Show(string icon, float x, float size)
        {
            canvas.Glow(x, height / 2, size * 0.7f, Color.White.WithAlpha(0.5f));
            Scenery.At(canvas, x - size / 2, (height - size) / 2, 1, () => IconPainter.Paint(canvas, size, size, Icons.Find(icon)!));
        }
    }

    static void Pedestal(SKCanvas canvas, string[] things)
    {
        Scenery.At(canvas, 43, 690, 1, () => PanelArt.Framed(canvas, 480, 150));
        // Shares 450 units evenly around the middle at 283: three things stand at 133, 283 and
        // 433, and a single one at 283.
        for (var i = 0; i < things.Length; i++)
            Scenery.At(canvas, 283 + (i - (things.Length - 1) / 2f) * 450 / things.Length, 765, 1.7f, () => IconPainter.Paint(canvas, Icons.Find(things[i])!, Palette.Line));
    }

    static void Poster(SKCanvas canvas, float width, float height, Action draw)
    {
        canvas.Save();
        canvas.Scale(width / Width, height / Height);
        canvas.Inside(Shape.Box(0, 0, Width, Height, 28), draw);
        canvas.Restore();
    }
}
