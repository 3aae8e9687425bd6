/*
 * Draws one page of sample texts into a single frame of the given window and saves it as a
 * picture. Draw works downwards from two big titles over a line for each language to numbers and a
 * row of sizes, and y carries the height from one block to the next.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Driver;

/// <summary>A page to look at when anything about texts changes: all languages, styles and sizes.</summary>
static class TextPage
{
    static readonly Color Sea = Color.Hex("0E3A58");
    static readonly Color Ink = Color.Hex("143550");

    /// <summary>
    /// Each line is drawn with its Han style set. The European lines hold no Han characters, but
    /// the tuple needs a value.
    /// </summary>
    static readonly (HanStyle Han, string Line)[] Languages =
    [
        (HanStyle.Korean, "릴을 누르고 있으면 감깁니다"),
        (HanStyle.Japanese, "リールを長押しで巻き取る。"),
        (HanStyle.Simplified, "长按渔轮即可收线…"),
        (HanStyle.Traditional, "長按漁輪即可收線。"),
        (HanStyle.Japanese, "Удерживайте «катушку» — чтобы подмотать"),
        (HanStyle.Japanese, "Größe prüfen: völlig abgenutzt, Ärger, Öl, Übung"),
        (HanStyle.Japanese, "Ça te dirait, pêcheur ? Où est la forêt, Éloïse"),
        (HanStyle.Japanese, "¡Tu caña está rota! ¿Quieres arreglarla aquí?"),
        (HanStyle.Japanese, "Não, obrigado: três peixes, Ângela, às oito"),
    ];

    public static void Write(GameWindow window, string file)
    {
        // Drawing has to lie between the begin and the end of the frame, and the picture is taken
        // after the end.
        window.BeginFrame();
        Draw(window.Painter);
        window.EndFrame();
        File.WriteAllBytes(file, window.TakePicture());
    }

    static void Draw(IPainter2D painter)
    {
        painter.Fill(Matrix3x2.Identity, 640, 960, Color.Hex("4FA6B8"));
        var banner = new TextStyle(58, Color.White, Color.Hex("FFE07A"), Sea);
        var praise = new TextStyle(40, Color.White, Color.Hex("FFF6D8"), Color.Hex("7C2348"));
        painter.Text("23.49 m", banner, At(0, 415), Color.White, TextAlign.Center);
        painter.Text("Great catch!", praise, At(0, 352), Color.White, TextAlign.Center);

        // Y points up from the centre of 640 by 960. Nine lines of 62 take y from 292 to -266, and
        // the last row of sizes lands at -392, above the lower edge at -480.
        var (y, before) = (292f, Fonts.Han);
        foreach (var (han, line) in Languages)
        {
            Fonts.Han = han;
            painter.Text(line, new(24, Color.White, Outline: Sea), At(-300, y), Color.White, TextAlign.Left);
            painter.Text(line, new(15, Ink), At(-300, y - 27), Color.White, TextAlign.Left);
            y -= 62;
        }
        // The style is shared by the whole program, so it goes back to what it was before the
        // page.
        Fonts.Han = before;
        // Six columns and four rows of numbers from 259 to 182,396, to show digits and separators;
        // i = 7 stands in column 1 of row 1.
        for (var i = 0; i < 24; i++)
            painter.Text((259 + i * 7919).ToString("N0"), new(18, Color.White, Outline: Sea), At(-300 + i % 6 * 102, y - i / 6 * 24), Color.White, TextAlign.Left);
        for (var i = 0; i < 6; i++)
            painter.Text("Sizes from 11 to 21", new(11 + i * 2, Ink), At(-300 + i % 3 * 200, y - 102 - i / 3 * 24), Color.White, TextAlign.Left);
    }

    static Matrix3x2 At(float x, float y) => Matrix3x2.CreateTranslation(x, y);
}
