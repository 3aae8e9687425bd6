/*
 * Lays out sprites on pages of fixed size, so that they can be looked at side by side. Pages gives
 * the size and the painter for a page's name, and the painters use literal coordinates in that
 * page's units. Sprites go through Put, which finds them by name, and captions go through Write,
 * which draws letters as filled paths. Later calls paint over earlier ones, so the order of lines
 * within a painter is the order of layers.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>Contact sheets of the interface art, painted without a window.</summary>
public static partial class KitSheet
{
    /// <summary>
    /// The sizes depend on the coordinates in the painters. "places" is 1510 wide because its
    /// seventh column starts at 6 * 216 and is 214 wide, and 972 high for three rows of 324.
    /// Whoever moves the outermost pieces has to adjust the size here.
    /// </summary>
    public static readonly Dictionary<string, (float Width, float Height, Action<SKCanvas> Paint)> Pages = new()
    {
        ["icons"] = (1140, 1090, IconPage),
        ["kit"] = (800, 1025, KitPage),
        ["title"] = (640, 960, c => { Put(c, "backdrop/title", 0, 0, 640, 960); Put(c, "wordmark", 10, 84, 620, 178); }),
        ["lobby"] = (640, 960, c => Put(c, "backdrop/105", 0, 0, 640, 960)),
        ["fight"] = (640, 960, FightPage),
        ["reels"] = (1280, 600, ReelPage),
        ["road"] = (1340, 960, RoadPage),
        ["places"] = (1510, 972, PlacePage),
        ["word"] = (640, 260, c => { c.Clear(new(0x6C, 0xB0, 0xDC)); Put(c, "wordmark", 10, 30, 620, 178); }),
    };

    static void ReelPage(SKCanvas canvas)
    {
        canvas.Clear(new(0x22, 0x86, 0xA8));
        // i % 5 picks both the skin and the column, and from i = 5 on the reels move to the lower
        // row and have power. So i = 7 is skin 2 at x 640, y 440, turned by 310 degrees.
        for (var i = 0; i < 10; i++)
            Reel(canvas, i % 5, 140 + i % 5 * 250, i < 5 ? 150 : 440, 106, 30 + 40 * i, i > 4);
    }

    /// <summary>
    /// x and y are the middle of the reel, r is its radius, and angle is in degrees. Each part is
    /// sized from r, so the sheets can show the reel large or small.
    /// </summary>
    static void Reel(SKCanvas canvas, int skin, float x, float y, float r, float angle, bool power)
    {
        // The flames reach a quarter of the radius past the reel and are painted first, so that it
        // covers their middle.
        if (power)
            Put(canvas, "reel/flames", x - r * 1.25f, y - r * 1.25f, r * 2.5f, r * 2.5f);
        foreach (var layer in new[] { "rim", "disc", "plate", "crank" })
        {
            canvas.Save();
            // The disc and the crank turn about the reel's middle, while rim and plate stand
            // still. Put alone could not do this, since it only moves a sprite.
            if (layer is "disc" or "crank")
                canvas.RotateDegrees(angle, x, y);
            Put(canvas, $"reel/{skin}/{layer}", x - r, y - r, 2 * r, 2 * r);
            canvas.Restore();
        }
        var (cap, knob) = (r * 0.17f, r * 0.235f);
        Put(canvas, "reel/cap", x - cap, y - cap, 2 * cap, 2 * cap);
        // The knob follows the crank's end but is not turned itself, so its picture stays upright.
        // As y grows downwards, adding the sine gives the same clockwise turn as RotateDegrees: at
        // 90 degrees the knob is straight below the middle.
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        Put(canvas, "reel/knob", x + ReelArt.KnobReach * r * cos - knob, y + ReelArt.KnobReach * r * sin - knob, 2 * knob, 2 * knob);
    }

    static void FightPage(SKCanvas canvas)
    {
        Put(canvas, "backdrop/103", 0, 0, 640, 960);
        Put(canvas, "vignette/amber", 0, 0, 640, 960);
        Put(canvas, "top_shade", 0, 0, 640, 96);
        Put(canvas, "tension", 72, 100, 544, 34);
        // The lit gauge is painted at full size and cut by the clip, so it lines up with the dark
        // one beneath. It shows 456 - 72 = 384 of 544, about 71 percent, and the float below has
        // its middle at 457, next to the cut.
        canvas.Save();
        canvas.ClipRect(new(0, 0, 456, 960));
        Put(canvas, "tension/lit", 72, 100, 544, 34);
        canvas.Restore();
        // The marks are shares of the gauge's 544 units; subtracting 14 centres a badge of 28 on
        // its mark.
        for (var i = 0; i < 7; i++)
            Put(canvas, "grade_" + GradeArt.Names[i], 72 + 544 * GaugeArt.GradeMarks[i] - 14, 140, 28, 28);
        Put(canvas, "float", 436, 95, 42, 42);
        Put(canvas, "porthole", 12, 76, 88, 88);
        Put(canvas, "icon/fish", 28, 92, 56, 56);
        for (var i = 0; i < 3; i++)
            Put(canvas, "slot", 15, 205 + 58 * i, 42, 42);
        Put(canvas, "rope", 593, 240, 18, 320);
        Put(canvas, "rope/lit", 593, 240, 18, 320);
        Put(canvas, "meter", 478, 437, 112, 46);
        Put(canvas, "fever", 320 - 196, 792 - 196, 392, 172);
        // The fever box starts at 124, and FeverShare turns the fill of 0.66 into the share of its
        // width to leave visible. FeverPoint below takes the same 0.66, so both must change
        // together or the flame leaves the end of the fill.
        canvas.Save();
        canvas.ClipRect(new(0, 0, 320 - 196 + 392 * GaugeArt.FeverShare(0.66f), 960));
        Put(canvas, "fever/lit", 320 - 196, 792 - 196, 392, 172);
        canvas.Restore();
        // The point counts from the reel's middle with y up, hence the minus in the next line. 22
        // is half the flame's width, and 26 lifts it 4 above its centre.
        var (x, y) = GaugeArt.FeverPoint(0.66f);
        Put(canvas, "icon/flame", 320 + x - 22, 792 - y - 26, 44, 44);
        Reel(canvas, 0, 320, 792, 136, 30, false);
        Put(canvas, "tile/amber", 23, 630, 78, 78);
        Put(canvas, "icon/flame", 33, 632, 58, 58);
        for (var i = 0; i < 5; i++)
            Put(canvas, i == 2 ? "cast_spot/on" : "cast_spot", 70 + 84 * i, 330, 84, 84);
        Put(canvas, "cs_icon3", 92, 326, 40, 46);
        Put(canvas, "hand", 330, 470, 90, 90);
        Put(canvas, "swipe", 250, 440, 60, 110);
        Put(canvas, "ripple", 120, 470, 110, 36);
        Put(canvas, "spotlight", 100, 530, 120, 50);
    }

    static void RoadPage(SKCanvas canvas)
    {
        // Two pieces above each other, and then later places side by side.
        Put(canvas, "road/1", 0, 480 - RoadArt.PieceHeight, 640, RoadArt.PieceHeight);
        Put(canvas, "road/0", 0, 480, 640, RoadArt.PieceHeight);
        for (var stage = 4; stage < 13; stage++)
        {
            // The height counts upwards from the foot of the lower piece, at 480 + PieceHeight,
            // and is therefore subtracted. Stages 4 to 7 get leaf discs, 8 a larger coral one, and
            // 9 to 12 slate.
            var (x, up) = RoadArt.Stage(stage);
            var size = stage == 8 ? 88 : 74;
            Put(canvas, "stage_disc/" + (stage < 8 ? "leaf" : stage == 8 ? "coral" : "slate"), x - size / 2f, 480 + RoadArt.PieceHeight - up - size / 2f, size, size * 0.9f);
        }
        // Shows the pieces 3, 9, 15 and so on up to 45, four to a row, to the right of the strip
        // of 640. The last column ends at 1336, just inside the page.
        for (var i = 0; i < 8; i++)
            Put(canvas, $"road/{i * 6 + 3}", 652 + i % 4 * 172, i / 4 * 480, 168, 168 / 640f * RoadArt.PieceHeight * 2);
    }

    static void PlacePage(SKCanvas canvas)
    {
        // Maps 101 to 118, then 200 and 201, make twenty pictures, seven to a row. Map 201 has i =
        // 19 and so falls in column 5 of row 2, counted from zero.
        foreach (var (map, i) in Enumerable.Range(101, 18).Append(200).Append(201).Select((map, i) => (map, i)))
            Put(canvas, $"backdrop/{map}", i % 7 * 216, i / 7 * 324, 214, 321);
    }

    static void IconPage(SKCanvas canvas)
    {
        canvas.Clear(new(0xE0, 0xF2, 0xF2));
        var i = 0;
        // Ten rows of 14 fit above the buttons at 890, which is room for 140 names. The next row
        // would begin at 888 and run into them.
        foreach (var name in Icons.Names)
        {
            Put(canvas, "icon/" + name, 10 + i % 14 * 80, 8 + i / 14 * 88, 68, 68);
            Write(canvas, name, 44 + i % 14 * 80, 80 + i / 14 * 88, TextStyles.Caption with { Size = 11 });
            i++;
        }
        // Even places get coral and odd ones sea. At 74 units each, 15 signs fit the width of the
        // page.
        foreach (var (name, n) in GlyphArt.Names.Select((name, n) => (name, n)))
        {
            Put(canvas, "round/" + (n % 2 == 0 ? "coral" : "sea"), 10 + n * 74, 890, 60, 60);
            Put(canvas, "sign/" + name, 23 + n * 74, 900, 34, 34);
        }
        for (var n = 0; n < 7; n++)
            Put(canvas, $"bingo_{n}", 10 + n * 60, 985, 56, 56);
        for (var n = 0; n < 5; n++)
            Put(canvas, $"bshop_icon_{new[] { 0, 2, 5, 9, 14 }[n]}", 450 + n * 130, 980, 120, 84);
    }

    static void KitPage(SKCanvas canvas)
    {
        canvas.Clear(new(0xC4, 0xE6, 0xEA));
        (string Color, string Text)[] rows = [("coral", "Main"), ("leaf", "Confirm"), ("sky", "Info"), ("sun", "Offer"), ("grape", "Special"), ("sea", "Menu"), ("cancel", "Cancel")];
        var y = 14f;
        foreach (var (color, text) in rows)
        {
            var x = 14f;
            foreach (var state in new[] { "", "/hover", "/pressed", "/disabled" })
            {
                Put(canvas, "button/" + color + state, x, y, 84, 29);
                Palette.TryGet(color, out var found);
                // The pressed label sits 2.5 units lower than the others. The with expression
                // changes a copy, so the shared style keeps its own size.
                Write(canvas, text, x + 42, y + (state == "/pressed" ? 16 : 13.5f), (state == "/disabled" ? TextStyles.ButtonDisabled : TextStyles.ButtonOn(found)) with { Size = 12 });
                x += 92;
            }
            y += 36;
        }
        Put(canvas, "panel", 410, 20, 340, 250);
        Write(canvas, "Panel", 580, 52, TextStyles.Title);
        Put(canvas, "round/coral", 693, 27, 46, 46);
        Put(canvas, "card", 20, 290, 140, 90);
        Put(canvas, "card/selected", 175, 290, 140, 90);
        Put(canvas, "inset", 330, 290, 140, 90);
        Put(canvas, "glass", 485, 290, 140, 90);
        Put(canvas, "bubble/dark", 640, 290, 150, 60);
        // The open tab starts 9 units higher and is 9 units taller, so all four end at 459 and
        // stand on one line.
        for (var i = 0; i < 4; i++)
            Put(canvas, i == 1 ? "tab/on" : "tab", 20 + i * 152, i == 1 ? 400 : 409, 148, i == 1 ? 59 : 50);
        Put(canvas, "ribbon/coral", 20, 480, 300, 70);
        Write(canvas, "Ribbon", 170, 510, TextStyles.Banner with { Size = 28 });
        Put(canvas, "ribbon/sea", 340, 480, 390, 76);
        Write(canvas, "Lantern Cove", 535, 512, TextStyles.BannerOn(Palette.Sea5) with { Size = 32 });
        Put(canvas, "switch/on", 20, 580, 90, 40);
        Put(canvas, "switch/off", 130, 580, 90, 40);
        Put(canvas, "bar/slider", 240, 592, 240, 18);
        Put(canvas, "liquid/sky", 240, 592, 160, 18);
        // The float's middle is at 400, exactly where the liquid of 160 ends on the bar that
        // starts at 240.
        Put(canvas, "float", 380, 580, 40, 40);
        Put(canvas, "bar", 500, 590, 260, 26);
        Put(canvas, "liquid/sea", 500, 590, 160, 26);
        Put(canvas, "float", 630, 573, 58, 58);
        Put(canvas, "bar/sand", 20, 640, 240, 14);
        Put(canvas, "liquid/leaf", 20, 640, 180, 14);
        // Covers the first 140 of the leaf liquid's 180 units, so that 40 of leaf remain visible
        // as a second amount.
        Put(canvas, "liquid/sky", 20, 640, 140, 14);
        Put(canvas, "bar", 280, 636, 200, 24);
        Put(canvas, "liquid/sun", 280, 636, 150, 24);
        Put(canvas, "pill", 510, 634, 130, 36);
        Put(canvas, "icon/coin", 500, 632, 40, 40);
        Write(canvas, "128,450", 582, 652, TextStyles.OnDark);
        Put(canvas, "round/leaf", 617, 637, 30, 30);
        for (var i = 0; i < 7; i++)
            Put(canvas, "grade_" + GradeArt.Names[i], 20 + i * 62, 680, 56, 56);
        Put(canvas, "dot", 470, 690, 18, 18);
        Put(canvas, "dot/number", 500, 690, 27, 27);
        Put(canvas, "chip/leaf", 540, 690, 60, 26);
        Write(canvas, "New", 570, 703, TextStyles.ButtonOn(Palette.Leaf) with { Size = 15 });
        Put(canvas, "chip/rose", 610, 690, 60, 26);
        Put(canvas, "banner/grape", 470, 730, 310, 66);
        for (var i = 0; i < 12; i++)
            Put(canvas, $"avatar/{i}" + (i == 0 ? "/own" : ""), 20 + i % 6 * 72, 750 + i / 6 * 72, 66, 66);
        Put(canvas, "avatar/none", 460, 822, 66, 66);
        Put(canvas, "framed", 550, 820, 226, 80);
        // The dock fills the lowest 88 units, and 937 + 88 is the page's height of 1025.
        Put(canvas, "dock", 0, 937, 640, 88);
        Put(canvas, "float", 680, 920, 90, 90);
    }

    /// <summary>
    /// x and y are the upper left corner, and the sprite paints from its own zero. Restore undoes
    /// whatever it did to the canvas, so the next one starts from the page's coordinates.
    /// </summary>
    static void Put(SKCanvas canvas, string name, float x, float y, float width, float height)
    {
        canvas.Save();
        canvas.Translate(x, y);
        Sprites.Get(name).Paint(canvas, width, height);
        canvas.Restore();
    }

    /// <summary>Sheets write for themselves, since the engine's letters need a window.</summary>
    static void Write(SKCanvas canvas, string text, float x, float y, TextStyle style)
    {
        using var face = SKTypeface.FromFamilyName("NanumSquareRound", SKFontStyleWeight.ExtraBold, SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
        using var font = new SKFont(face, style.Size) { Hinting = SKFontHinting.None };
        // x is the middle of the text, found from its measured width. y is roughly the middle of
        // the letters, as the baseline goes 0.345 of the size lower, about 4.1 units at size 12.
        var path = font.GetTextPath(text, new SKPoint(x - font.MeasureText(text) / 2, y + 0.345f * style.Size));
        // The dropped outline comes first, then the outline in place, and the fill last, which
        // covers the inner half of the strokes. Drop and width are shares of the size, so a style
        // keeps its look when only Size is changed.
        if (style.Outline is { } outline)
        {
            canvas.Line(path.Moved(0, style.Drop * style.Size), outline, style.OutlineWidth * style.Size);
            canvas.Line(path, outline, style.OutlineWidth * style.Size);
        }
        // A style without a Bottom gets the same colour at both ends, which makes the fill plain.
        canvas.Fill(path, style.Top, style.Bottom ?? style.Top);
    }
}
