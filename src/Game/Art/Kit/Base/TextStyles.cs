using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>
/// How the game writes. On paper texts are plain ink; over scenes and colours they are white with a dark outline.
/// <c>with { Size = .. }</c> gives another size.
/// </summary>
public static class TextStyles
{
    static readonly Color Warm = Color.Hex("FFF6D8");

    public static readonly TextStyle Banner = BannerOn(Palette.Coral);
    public static readonly TextStyle Title = BannerOn(Palette.Sea5) with { Size = 30 };

    public static readonly TextStyle Head = new(28, Palette.Ink);
    public static readonly TextStyle Body = new(18, Palette.Ink);
    public static readonly TextStyle Soft = new(18, Palette.InkSoft);
    public static readonly TextStyle Caption = new(14, Palette.InkSoft);
    public static readonly TextStyle Value = new(22, Palette.Ink);
    public static readonly TextStyle Good = new(16, Color.Hex("2C8C5A"));
    public static readonly TextStyle Bad = new(16, Color.Hex("D8433F"));

    public static readonly TextStyle HeadOver = Over(30);
    public static readonly TextStyle BodyOver = Over(18);
    public static readonly TextStyle CaptionOver = Over(14) with { OutlineWidth = 0.26f };

    /// <summary>White without an outline, for dark panes and wells.</summary>
    public static readonly TextStyle OnDark = new(18, Color.White);
    public static readonly TextStyle OnDarkSoft = new(15, Palette.Sea1);

    /// <summary>Numbers that the player should see at once: points, fever, warnings.</summary>
    public static readonly TextStyle Bright = new(24, Color.Hex("FFF3A0"), Palette.Sun, Color.Hex("8A2E22"), 0.26f);

    public static readonly TextStyle Button = ButtonOn(Palette.Coral);
    public static readonly TextStyle ButtonDisabled = new(24, Color.Hex("F4F7F8"), null, Palette.Slate.Darker(0.66f));

    /// <summary>Large, on a ribbon or in the band of a window of that colour.</summary>
    public static TextStyle BannerOn(Color color) => new(40, Color.White, Warm, color.Darker(0.72f), 0.20f, 0.07f);

    /// <summary>On a button or chip of that colour.</summary>
    public static TextStyle ButtonOn(Color color) => new(24, Color.White, null, color.Darker(0.72f));

    static TextStyle Over(float size) => new(size, Color.White, null, Palette.Sea9);
}
