/*
 * Registers the icons, signs, grade badges, bingo tickets, avatars and fish, and maps the names
 * used by game rules to the icons that depict them. IconNames is that map; RegisterIcons turns
 * each entry into a sprite of its own, and the reward pictures in this class read the map as well.
 * Several names may share one icon, as "icon_1001" and "icon_1002" do, but a key may stand only
 * once in the initialiser's final result.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

public static partial class UiKit
{
    /// <summary>Names that the game's rules give to icons, and the icon behind each.</summary>
    static readonly Dictionary<string, string> IconNames = new()
    {
        ["con_q0"] = "mark_quest", ["con_rare"] = "mark_rare", ["con_boss"] = "mark_boss", ["con_epic"] = "mark_epic",
        ["con_new"] = "mark_new", ["con_big"] = "mark_big", ["con_contest"] = "mark_contest", ["con_daily"] = "mark_daily",
        ["con_goldfish0"] = "gold_fish", ["con_goldfish1"] = "gold_fish_king",
        ["sun_con"] = "sun", ["moon_con"] = "moon",
        ["contest_ico_contm"] = "contest_most", ["contest_ico_contb"] = "contest_big",
        ["mission_ico_com"] = "done", ["mission_ico_not"] = "open",
        ["shop_star_full"] = "star", ["shop_star_half"] = "star_half",
        ["ico_sp0"] = "gear_pack", ["ico_sp1"] = "item_pack", ["ico_sp2"] = "wow_pack",
        ["champs_tro0"] = "trophy_gold", ["champs_tro1"] = "trophy_silver", ["champs_tro2"] = "trophy_bronze",
        ["champs_tro3"] = "medal_blue", ["champs_tro4"] = "medal_green",

        ["ico_big_coin"] = "coin", ["ico_big_bucks"] = "bucks", ["ico_big_energy"] = "energy", ["ico_big_giftpoint"] = "friend",
        ["ico_big_ring"] = "gotcha", ["ico_big_xp"] = "exp", ["ico_big_member"] = "vip",
        ["ico_big_item0"] = "line_guard", ["ico_big_item1"] = "scent", ["ico_big_item2"] = "clover",
        ["ico_pow"] = "rod_power", ["ico_sethook"] = "hook_power",

        ["icon_100"] = "rod", ["icon_200"] = "line", ["icon_300"] = "lure", ["icon_800"] = "reel",
        ["icon_408"] = "line_guard", ["icon_409"] = "scent", ["icon_410"] = "clover", ["icon_411"] = "biscuit", ["icon_412"] = "oil",
        ["icon_413"] = "tonic", ["icon_414"] = "knot", ["icon_415"] = "wisdom", ["icon_416"] = "golden_hook", ["icon_417"] = "rod_power",
        ["icon_418"] = "hook_power", ["icon_419"] = "vip",
        ["icon_900"] = "coin", ["icon_901"] = "bucks", ["icon_902"] = "energy", ["icon_903"] = "friend", ["icon_904"] = "gotcha", ["icon_905"] = "exp",
        ["icon_1000"] = "ticket", ["icon_1001"] = "gold_ticket", ["icon_1002"] = "gold_ticket",

        ["crown_0"] = "crown", ["crown_1"] = "crown_silver", ["crown_2"] = "crown_bronze", ["crown_3"] = "medal_blue", ["crown_4"] = "medal_green",
    };

    /// <summary>
    /// The league icons run against their numbers: "ico_rival_g0" shows "league_4" and
    /// "ico_rival_g4" shows "league_0".
    /// </summary>
    static void RegisterIcons()
    {
        // Each icon gets a name under "icon/", whether or not the rules have a name for it.
        foreach (var name in Icons.Names)
            Icon("icon/" + name, name);
        // An alias is a full sprite with its own painter, not a link: "sun_con" and "icon/sun"
        // both paint the icon "sun".
        foreach (var (name, icon) in IconNames)
            Icon(name, icon);
        // the league numbered 0 is the highest
        for (var i = 0; i < 5; i++)
            Icon($"ico_rival_g{i}", $"league_{4 - i}");

        foreach (var name in GlyphArt.Names)
        {
            // The two versions of a sign differ only in their pair of colours: white with Ink at
            // 0.72 alpha here, and InkSoft with a clear second colour under "/ink".
            Add("sign/" + name, 34, 34, (c, w, h) => GlyphArt.Paint(c, w, h, name, Color.White, Palette.Ink.WithAlpha(0.72f)), 1);
            Add($"sign/{name}/ink", 34, 34, (c, w, h) => GlyphArt.Paint(c, w, h, name, Palette.InkSoft, Color.Clear), 1);
        }

        for (var i = 0; i < Palette.Grades.Length; i++)
        {
            var grade = i;
            // GradeArt.Names is read by the index of Palette.Grades, so it needs at least as many
            // entries, in the same order. A shorter list would throw here, during registration.
            Add("grade_" + GradeArt.Names[i], 48, 48, (c, w, h) => GradeArt.Paint(c, w, h, grade), 16);
            // The ticket is asked for inside the painter, so this happens on each painting and not
            // while registering.
            Add($"bingo_{i}", 58, 58, (c, w, h) => IconPainter.Paint(c, w, h, Icons.BingoTicket(grade)), 3);
        }

        for (var i = 0; i < AvatarArt.Count; i++)
        {
            // The painters keep this copy, as the loop variable has moved on to AvatarArt.Count by
            // the time the loop is over.
            var number = i;
            Add($"avatar/{i}", 56, 56, (c, w, h) => AvatarArt.Paint(c, w, h, number, false), 4);
            Add($"avatar/{i}/own", 56, 56, (c, w, h) => AvatarArt.Paint(c, w, h, number, true), 4);
        }
        Add("avatar/none", 56, 56, AvatarArt.Nobody, 4);

        Colored("fish/", 230, 160, BigFishArt.Paint, 4);

        // The number comes from the name, so there is no list to extend: "bshop_icon_19" paints
        // pile 19. A negative number, or a rest that is no int, gives null instead of a sprite.
        Sprites.RegisterFamily("bshop_icon_", rest => int.TryParse(rest, out var number) && number >= 0
            ? new(120, 84, (c, w, h) => PileArt.Paint(c, w, h, number), 3)
            : null);
    }

    /// <summary>
    /// The icon is looked up when the sprite is painted, so registering does not reveal a misspelt
    /// target in IconNames. The exclamation mark only quiets the compiler and checks nothing.
    /// </summary>
    static void Icon(string name, string icon) =>
        Add(name, 58, 58, (canvas, width, height) => IconPainter.Paint(canvas, width, height, Icons.Find(icon)!), 3);
}
