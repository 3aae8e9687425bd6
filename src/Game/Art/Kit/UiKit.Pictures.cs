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

        Add("picture/notice_welcome", PosterArt.Width, PosterArt.Height, PosterArt.Welcome);
        Poster("notice_contest", 105, "trophy", "contest_most", "contest_big", "bucks");
        Poster("notice_gold_fish", 101, "gold_fish_king", "gold_fish", "gotcha", "energy");
        Poster("offer_gear", 107, "gear_pack", "rod", "line", "reel");
        Poster("offer_items", 109, "item_pack", "line_guard", "scent", "clover");
        Poster("offer_wow", 111, "wow_pack", "bucks", "rod_power", "hook_power");

        Pack("pack_gear", Palette.Sea5, "gear_pack", "rod", "line", "ticket", "bucks");
        Pack("pack_items", Palette.Grape, "item_pack", "line_guard", "scent", "clover", "energy");
        Pack("pack_wow", Palette.Coral, "wow_pack", "rod_power", "hook_power", "bucks", "coin");
        Pack("pack_small", Palette.Leaf, "gift_sea", "coin", "energy");
    }

    static void Poster(string name, int map, string main, params string[] others) =>
        Add("picture/" + name, PosterArt.Width, PosterArt.Height, (c, w, h) => PosterArt.Feature(c, w, h, map, main, others));

    static void Pack(string name, Color color, params string[] things) =>
        Add("picture/" + name, 556, 150, (c, w, h) => PosterArt.Pack(c, w, h, color, things), 18);
}
