using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>The colours of the interface. Their shades come from <see cref="Lighter"/> and <see cref="Darker"/>.</summary>
public static class Palette
{
    public static readonly Color Ink = Color.Hex("143550");
    public static readonly Color InkSoft = Color.Hex("55748A");
    public static readonly Color Line = Color.Hex("17324F");

    public static readonly Color Sea9 = Color.Hex("0E3A58");
    public static readonly Color Sea7 = Color.Hex("13688F");
    public static readonly Color Sea5 = Color.Hex("1E9DBD");
    public static readonly Color Sea3 = Color.Hex("74D6DF");
    public static readonly Color Sea1 = Color.Hex("D8F4F2");

    public static readonly Color Paper = Color.Hex("FFF8E7");
    public static readonly Color PaperLow = Color.Hex("F7EBCF");
    public static readonly Color Edge = Color.Hex("E3CFA4");
    public static readonly Color Sand = Color.Hex("EFDFBB");

    public static readonly Color Coral = Color.Hex("FF7658");
    public static readonly Color Sun = Color.Hex("FFC534");
    public static readonly Color Leaf = Color.Hex("55C26B");
    public static readonly Color Sky = Color.Hex("3CAEF2");
    public static readonly Color Grape = Color.Hex("9A7BEB");
    public static readonly Color Rose = Color.Hex("FF7FA3");
    public static readonly Color Slate = Color.Hex("A9B8BF");
    public static readonly Color Cancel = Color.Hex("7FA3B5");

    public static readonly Color Steel = Color.Hex("B9C9D3");
    public static readonly Color Wood = Color.Hex("C98850");
    public static readonly Color Cream = Color.Hex("FFF1D6");
    public static readonly Color Belly = Color.Hex("2489B4");

    /// <summary>Drawn behind a window to push the scene back.</summary>
    public static readonly Color Veil = Color.Hex("0A2C46").WithAlpha(0.62f);

    static readonly Color WarmWhite = Color.Hex("FFF7D7");
    static readonly Color ColdShade = Color.Hex("0B3A66");
    static readonly Color WarmShade = Color.Hex("50214D");

    /// <summary>The grades E, D, C, B, A, S and SS. The last one is shown as a run of four colours.</summary>
    public static readonly Color[] Grades =
        [.. new[] { "8FA6B4", "5FC06C", "39A7EC", "9A7BEB", "FF7658", "FFB92B", "FF6F91" }.Select(Color.Hex)];

    public static readonly Color[] Rainbow = [.. new[] { "FFD84D", "FF6F91", "9A6BFF", "45C8F5" }.Select(Color.Hex)];

    /// <summary>The tackle boxes, from the simplest to the finest.</summary>
    public static readonly Color[] TackleBoxes =
        [.. new[] { "007EC9", "199A8F", "199A2F", "90C712", "FFE000", "FF9900", "9A1919", "FF00CE" }.Select(Color.Hex)];

    static readonly Dictionary<string, Color> Names = new()
    {
        ["coral"] = Coral, ["sun"] = Sun, ["leaf"] = Leaf, ["sky"] = Sky, ["grape"] = Grape, ["rose"] = Rose,
        ["sea"] = Sea5, ["deep"] = Sea7, ["cancel"] = Cancel, ["slate"] = Slate, ["paper"] = Paper, ["amber"] = Color.Hex("FF8A4C"),
    };

    public static bool TryGet(string name, out Color color) => Names.TryGetValue(name, out color);

    public static Color Lighter(this Color color, float share = 0.38f) => Color.Mix(color, WarmWhite with { A = color.A }, share);

    /// <summary>Turns the hue on the way down, which keeps coral and yellow from going brown.</summary>
    public static Color Darker(this Color color, float share = 0.42f) =>
        Color.Mix(color, (color.B > color.R ? ColdShade : WarmShade) with { A = color.A }, share);
}
