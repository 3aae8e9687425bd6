/*
 * Connects names to painters for the whole interface: Register runs the five groups once, and the
 * helpers below wrap painters into sprites. Add makes a single sprite with a fixed name. Colored
 * and Pressable make families, whose lambdas get the rest of a name after the prefix and return a
 * sprite, or null if it makes no sense.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>Makes all art of the interface known by name. README.md beside this file lists the names.</summary>
public static partial class UiKit
{
    /// <summary>A sample of most families, since a family has no list of names.</summary>
    public static readonly string[] FamilySamples =
    [
        .. new[] { "button", "tile", "round" }.SelectMany(shape => new[] { "", "/hover", "/pressed", "/disabled" }.Select(state => $"{shape}/coral{state}")),
        .. new[] { "panel", "panel_bare", "notice", "banner", "liquid", "chip", "ribbon", "showcase", "stage_disc", "fish", "glow", "twinkle", "vignette", "burst", "band" }.Select(shape => shape + "/sea"),
        "road/0", "road/51", "bshop_icon_0", "bshop_icon_5", "bshop_icon_19",
    ];

    static bool isRegistered;

    public static void Register()
    {
        // Later calls return here, so callers need not know whether the art has been registered.
        if (isRegistered)
            return;
        // Set before the groups run, so a call to Register from within one of them would return at
        // once and not start over.
        isRegistered = true;
        RegisterWidgets();
        RegisterIcons();
        RegisterFight();
        RegisterScenes();
        RegisterPictures();
    }

    /// <summary>
    /// A sprite's own painter knows no colour. These two signatures let one method serve the whole
    /// palette, with the lambdas in Colored and Pressable supplying the missing arguments.
    /// </summary>
    delegate void ColorPainter(SKCanvas canvas, float width, float height, Color color);
    delegate void StatePainter(SKCanvas canvas, float width, float height, Color color, PressState state);

    static void Add(string name, float width, float height, SpritePainter paint, float bleed = 0, int mostPixels = int.MaxValue) =>
        Sprites.Register(name, new(width, height, paint, bleed) { MostPixels = mostPixels });

    /// <summary>One piece in every colour of the palette: "chip/coral".</summary>
    static void Colored(string prefix, float width, float height, ColorPainter paint, float bleed = 0, int mostPixels = int.MaxValue) =>
        Sprites.RegisterFamily(prefix, rest => Palette.TryGet(rest, out var color)
            ? new(width, height, (canvas, w, h) => paint(canvas, w, h, color), bleed) { MostPixels = mostPixels }
            : null);

    /// <summary>A colour, and a state behind it: "button/coral/pressed".</summary>
    static void Pressable(string prefix, float width, float height, StatePainter paint) =>
        Sprites.RegisterFamily(prefix, rest =>
        {
            // Split returns at least one word even for an empty rest, so words[0] exists.
            var words = rest.Split('/');
            var state = PressState.Normal;
            // "coral" stays Normal, "coral/pressed" becomes Pressed in upper or lower case, and
            // "coral/pressed/x" is refused for its third word. An unknown colour is refused before
            // the state is read.
            if (!Palette.TryGet(words[0], out var color) || words.Length > 2 || words.Length == 2 && !Enum.TryParse(words[1], true, out state))
                return null;
            return new(width, height, (canvas, w, h) => paint(canvas, w, h, color, state), ButtonArt.Bleed);
        });
}
