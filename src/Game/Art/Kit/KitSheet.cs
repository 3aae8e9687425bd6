using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>Contact sheets of the interface art, painted without a window.</summary>
public static partial class KitSheet
{
    public static readonly Dictionary<string, (float Width, float Height, Action<SKCanvas> Paint)> Pages = new()
    {
        ["icons"] = (900, 820, IconPage),
        ["kit"] = (800, 1025, KitPage),
        ["title"] = (640, 960, c => { Put(c, "backdrop/title", 0, 0, 640, 960); Put(c, "wordmark", 10, 84, 620, 178); }),
        ["lobby"] = (640, 960, c => Put(c, "backdrop/105", 0, 0, 640, 960)),
        ["places"] = (1510, 972, PlacePage),
        ["word"] = (640, 260, c => { c.Clear(new(0x6C, 0xB0, 0xDC)); Put(c, "wordmark", 10, 30, 620, 178); }),
    };

    static void PlacePage(SKCanvas canvas)
    {
        foreach (var (map, i) in Enumerable.Range(101, 18).Append(200).Append(201).Select((map, i) => (map, i)))
            Put(canvas, $"backdrop/{map}", i % 7 * 216, i / 7 * 324, 214, 321);
    }

    static void IconPage(SKCanvas canvas)
    {
        canvas.Clear(new(0xE0, 0xF2, 0xF2));
        var i = 0;
        foreach (var name in Icons.Names)
        {
            Put(canvas, "icon/" + name, 10 + i % 11 * 80, 8 + i / 11 * 88, 68, 68);
            Write(canvas, name, 44 + i % 11 * 80, 80 + i / 11 * 88, TextStyles.Caption with { Size = 11 });
            i++;
        }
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
        Put(canvas, "float", 380, 580, 40, 40);
        Put(canvas, "bar", 500, 590, 260, 26);
        Put(canvas, "liquid/sea", 500, 590, 160, 26);
        Put(canvas, "float", 630, 573, 58, 58);
        Put(canvas, "bar/sand", 20, 640, 240, 14);
        Put(canvas, "liquid/leaf", 20, 640, 180, 14);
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
        Put(canvas, "dock", 0, 937, 640, 88);
        Put(canvas, "float", 680, 920, 90, 90);
    }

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
        var path = font.GetTextPath(text, new SKPoint(x - font.MeasureText(text) / 2, y + 0.345f * style.Size));
        if (style.Outline is { } outline)
        {
            canvas.Line(path.Moved(0, style.Drop * style.Size), outline, style.OutlineWidth * style.Size);
            canvas.Line(path, outline, style.OutlineWidth * style.Size);
        }
        canvas.Fill(path, style.Top, style.Bottom ?? style.Top);
    }
}
