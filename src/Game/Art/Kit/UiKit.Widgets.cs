/*
 * Registers the everyday pieces of the interface: buttons, panels, cards, bars, switches, chips,
 * tabs and small marks. Buttons come as families that read a colour and a state from the name;
 * other coloured pieces read only a colour, and the rest have one fixed name. The sizes are the
 * natural ones passed to the sprite, while the painters work from the width and height they are
 * given.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

public static partial class UiKit
{
    static void RegisterWidgets()
    {
        // The three shapes differ in painter and natural size; Pressable gives them all
        // ButtonArt.Bleed and the same reading of names.
        Pressable("button/", 180, 64, ButtonArt.Long);
        Pressable("tile/", 143, 104, ButtonArt.Tile);
        Pressable("round/", 68, 68, ButtonArt.Round);

        // "panel" without a colour is the Sea5 window, and "panel/" takes any palette colour. Size
        // and bleed match, so one can replace the other without moving anything.
        Add("panel", 536, 420, (c, w, h) => PanelArt.Window(c, w, h, Palette.Sea5), PanelArt.Bleed);
        Colored("panel/", 536, 420, PanelArt.Window, PanelArt.Bleed);
        Add("panel_bare", 536, 420, (c, w, h) => PanelArt.Bare(c, w, h, Palette.Sea5), PanelArt.Bleed);
        Colored("panel_bare/", 536, 420, PanelArt.Bare, PanelArt.Bleed);
        Add("page", 620, 800, PanelArt.Page, 24);
        Add("page/result", 616, 600, PanelArt.Result, 30);
        Add("water", 640, 960, PanelArt.Water);
        Add("card", 280, 120, PanelArt.Card, 12);
        Add("card/selected", 280, 120, PanelArt.Selected, 16);
        Add("inset", 180, 60, PanelArt.Inset);
        Add("glass", 280, 80, PanelArt.Glass);
        Add("hint", 248, 34, PanelArt.Hint);
        Add("field", 222, 44, PanelArt.Field);
        Add("framed", 226, 106, PanelArt.Framed, 24);
        Add("bubble", 280, 70, PanelArt.Bubble, 26);
        Colored("notice/", 550, 58, PanelArt.Notice);
        Colored("banner/", 588, 132, PanelArt.Banner, 18);

        // The dark well and the liquid share 320 by 24, so both can be drawn in one rectangle; the
        // liquid keeps its own distance from the edge. The well needs a bleed of 3 for its line,
        // which lies partly outside its box.
        Add("bar", 320, 24, BarArt.DarkWell, 3);
        Add("bar/sand", 320, 12, BarArt.SandWell, 1);
        Add("bar/slider", 240, 18, BarArt.SliderWell, 2);
        Colored("liquid/", 320, 24, BarArt.Liquid);
        // These two names carry no palette colour, so the colour is fixed here: Sky for b and Sun
        // for y.
        Add("gageD_bar_b", 320, 24, (c, w, h) => BarArt.Liquid(c, w, h, Palette.Sky));
        Add("gageD_bar_y", 320, 24, (c, w, h) => BarArt.Liquid(c, w, h, Palette.Sun));

        Add("float", 44, 44, FloatArt.Paint, 20);
        Add("float/icon", 128, 128, FloatArt.Icon);
        Add("switch/on", 90, 40, (c, w, h) => ChipArt.Switch(c, w, h, true), 16);
        Add("switch/off", 90, 40, (c, w, h) => ChipArt.Switch(c, w, h, false), 16);

        Colored("chip/", 90, 26, ChipArt.Chip, 6);
        Colored("ribbon/", 390, 76, ChipArt.Ribbon, 18);
        Add("dot", 18, 18, ChipArt.RedDot, 6);
        Add("pill", 130, 36, ChipArt.Pill);
        Add("disc", 52, 52, ChipArt.Disc);
        Add("tab", 150, 50, ChipArt.IdleTab, 3);
        // The active tab is 9 taller than the idle one, so whoever lays them out must allow for
        // two heights.
        Add("tab/on", 150, 59, ChipArt.ActiveTab, 3);
        Add("dock", 640, 88, ChipArt.Dock, 14);
        Add("divider", 518, 2, ChipArt.Divider);
        // The two pips differ in colour and in the flag given to the painter, not in size.
        Add("pip", 12, 12, (c, w, h) => ChipArt.Pip(c, w, h, Palette.Sea1.WithAlpha(0.85f), false));
        Add("pip/on", 12, 12, (c, w, h) => ChipArt.Pip(c, w, h, Palette.Sun, true));
    }
}
