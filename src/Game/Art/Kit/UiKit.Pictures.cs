/*
 * Registers the large event pictures, the vista, a notice poster, and offer and pack pictures
 * whose names carry reward numbers. Fixed pictures go through Add. Offers and packs go through
 * Holding, which registers a family, reads the numbers from the rest of the name and turns them
 * into icon names by way of IconNames.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

public static partial class UiKit
{
    static void RegisterPictures()
    {
        Add("picture/wheel", EventArt.Size, EventArt.Size, EventArt.Wheel, 10);
        Add("picture/marble", EventArt.Size, EventArt.Size, EventArt.Marble);
        Add("picture/bingo", EventArt.Size, EventArt.Size, (c, w, h) => EventArt.Bingo(c, w, h, Palette.Sea5));
        Add("picture/bingo_special", EventArt.Size, EventArt.Size, (c, w, h) => EventArt.Bingo(c, w, h, Palette.Grape));
        Add("picture/gold_fish", 520, 260, EventArt.GoldFish);
        Add("picture/gold_bar", 520, 230, (c, w, h) => GoldBarArt.Body(c, w, h, isWinter: false));
        Add("picture/gold_bar_winter", 520, 230, (c, w, h) => GoldBarArt.Body(c, w, h, isWinter: true));
        Add("picture/gold_bar_title", 540, 60, (c, w, h) => GoldBarArt.Title(c, w, h, isWinter: false));
        Add("picture/gold_bar_lights", 540, 60, (c, w, h) => GoldBarArt.Title(c, w, h, isWinter: true));

        Add("vista", VistaArt.Width, VistaArt.Height, VistaArt.Paint, 4);

        Add("picture/notice_gold_fish", PosterArt.Width, PosterArt.Height,
            (c, w, h) => PosterArt.Feature(c, w, h, 101, "gold_fish_king", "gold_fish", "gotcha", "energy"));
        // The offers ignore the icons found, so their picture is the same for all contents, yet
        // the name must still hold at least one reward with a known icon.
        Holding("offer_gear", PosterArt.Width, PosterArt.Height, (c, w, h, _) => PosterArt.Feature(c, w, h, 107, "gear_pack"));
        Holding("offer_level", PosterArt.Width, PosterArt.Height, (c, w, h, _) => PosterArt.Feature(c, w, h, 103, "trophy"));
        Pack("pack_gear", Palette.Sea5, "gear_pack");
        Pack("pack_items", Palette.Grape, "item_pack");
        Pack("pack_wow", Palette.Coral, "wow_pack");
    }

    /// <summary>
    /// Fixes the colour and the main icon of a pack, and passes on the icons of its contents.
    /// </summary>
    static void Pack(string name, Color color, string icon) =>
        Holding(name, 556, 150, (c, w, h, things) => PosterArt.Pack(c, w, h, color, icon, things));

    /// <summary>The name says what is inside: "pack_gear_901_112" holds the rewards 901 and 112.</summary>
    static void Holding(string name, float width, float height, Action<SKCanvas, float, float, string[]> paint) =>
        Sprites.RegisterFamily($"picture/{name}_", contents =>
        {
            // A part that is no number, or whose reward name is missing from IconNames, becomes
            // null here. Order and duplicates are kept.
            var things = contents.Split('_').Select(static id => int.TryParse(id, out var reward) ? IconNames.GetValueOrDefault(RewardIconMgr.NameOf(reward)) : null);
            // OfType drops the nulls, so one unknown reward does not spoil the picture; only when
            // none is known does the family return null. The array is made once and shared by
            // later paintings, so painters should not change it.
            return things.OfType<string>().ToArray() is { Length: > 0 } found ? new(width, height, (c, w, h) => paint(c, w, h, found)) : null;
        });
}
