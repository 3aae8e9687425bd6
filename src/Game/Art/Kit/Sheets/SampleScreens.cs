/*
 * Lays out whole sample screens from named pieces and texts through a SheetPen. The measures are
 * absolute, for a screen of 640 by 960, or 1280 by 600 in Reels. Put takes a corner and a size,
 * Mid a centre and a size, and Cut repeats the box of a Put with the share of it to show. The
 * class keeps no state: calls paint in order, so backgrounds come first and badges last. Lobby is
 * built from TopBar, Modes and Dock and is drawn again under Options; Fight uses Fever, QuickItem
 * and Reel, and Reels repeats that same Reel.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Screens put together from the kit, to judge pieces side by side and to copy measures from. The texts are samples.</summary>
static class SampleScreens
{
    const TextAlign Center = TextAlign.Center, Right = TextAlign.Right;

    public static void Title(SheetPen pen)
    {
        pen.Put("backdrop/title", 0, 0, 640, 960);
        pen.Put("wordmark", 10, 84, 620, 178);
        pen.Mid("icon/globe", 566, 30, 34);
        pen.Text("EN", 588, 30, TextStyles.BodyOver);
        pen.Put("bar", 56, 848, 528, 26);
        // Same box as the bar, so that the filling sits exactly in it. The share, the float's
        // place and the text belong together: 56 + 528 * 0.62 = 383, where the float stands, and
        // the text says 62%.
        pen.Cut("liquid/sea", 56, 848, 528, 26, 0.62f);
        pen.Mid("float", 383, 861, 58);
        pen.Text("Checking the tackle box…", 60, 829, TextStyles.BodyOver);
        pen.Text("62%", 580, 829, TextStyles.BodyOver with { Top = Color.Hex("FFE68A") }, Right);
        pen.Text("Tip: ease off the reel when the line turns red.", 320, 904, TextStyles.OnDark with { Size = 17, Top = Palette.Sea1 }, Center);
    }

    public static void Lobby(SheetPen pen)
    {
        pen.Put("backdrop/105", 0, 0, 640, 960);
        TopBar(pen);
        pen.Put("ribbon/sea", 123, 98, 394, 78);
        pen.Text("Amber Harbour", 320, 128, TextStyles.BannerOn(Palette.Sea5) with { Size = 30 }, Center);
        pen.Put("chip/sky", 268, 176, 104, 26);
        pen.Text("Map 5 of 16", 320, 189, TextStyles.ButtonOn(Palette.Sky) with { Size = 14.5f }, Center);
        (string Icon, string Text)[] side = [("mail", "Mail"), ("news", "News"), ("card", "Daily card"), ("road", "Quests"), ("gift", "Offer"), ("settings", "Options")];
        for (var i = 0; i < side.Length; i++)
        {
            // The first three entries go down the left side and the rest down the right: entry 4
            // lands at 598, 140 + 78 * 1 = 218.
            var (x, y) = (i < 3 ? 42 : 598, 140 + 78 * (i % 3));
            pen.Mid("disc", x, y, 52);
            pen.Mid("icon/" + side[i].Icon, x, y - 3, 46);
            pen.Text(side[i].Text, x, y + 31, TextStyles.CaptionOver, Center);
        }
        // The badges sit 20 right of and 20 above the centre of their disc, here the first at 42,
        // 140, and the plain dot at the fourth. They don't follow the list, so reordering it means
        // moving them.
        pen.Mid("dot/number", 62, 120, 27);
        pen.Text("3", 62, 120, TextStyles.OnDark with { Size = 15 }, Center);
        pen.Mid("dot", 618, 120, 19);
        pen.Mid("round/sun", 38, 470, 58);
        pen.Mid("sign/left", 38, 467, 40);
        pen.Mid("round/sun", 602, 470, 58);
        pen.Mid("sign/right", 602, 467, 40);
        // Nine pips 15 apart put the fifth at 260 + 60 = 320, the middle of the screen.
        for (var i = 0; i < 9; i++)
            pen.Mid(i == 2 ? "pip/on" : "pip", 260 + 15 * i, 571, 11);
        pen.Put("glass", 85, 589, 470, 62);
        pen.Mid("icon/fish", 122, 619, 46);
        pen.Text("Species found", 152, 607, TextStyles.OnDarkSoft);
        pen.Text("12 / 18", 430, 607, TextStyles.OnDark, Right);
        pen.Put("bar", 152, 622, 280, 16);
        // The share stands for the count above it: 12 / 18 is about 0.66.
        pen.Cut("liquid/leaf", 152, 622, 280, 16, 0.66f);
        pen.Button("sea", 445, 598, 100, 45, "Guide");
        pen.Button("coral", 150, 668, 340, 82, "Go fishing", "icon/rod");
        Modes(pen);
        Dock(pen);
    }

    static void TopBar(SheetPen pen)
    {
        pen.Put("top_shade", 0, 0, 640, 96);
        pen.Put("pill", 46, 21, 140, 34);
        pen.Text("Marina", 78, 31, TextStyles.OnDark with { Size = 15 });
        pen.Put("bar", 78, 42, 96, 8);
        pen.Cut("liquid/sun", 78, 42, 96, 8, 0.6f);
        // Comes after the pill and the bar because it covers the pill's left end: it reaches from
        // 11 to 73, and the pill starts at 46.
        pen.Mid("avatar/0", 42, 40, 62);
        pen.Put("chip/sun", 21, 58, 42, 21);
        pen.Text("24", 42, 68.5f, TextStyles.ButtonOn(Palette.Sun) with { Size = 14 }, Center);
        // Each entry gives its pill's left edge and width, and the rest is measured from them. For
        // the coins, 201 and 145, the icon lies at 218, the number ends at 310 and the plus button
        // is centred at 330. The number stops 36 short of the edge because the button takes up the
        // last 31.
        foreach (var (icon, text, x, width) in new[] { ("coin", "128,450", 201f, 145f), ("bucks", "1,230", 357f, 122f), ("energy", "46/60", 495f, 131f) })
        {
            pen.Put("pill", x, 20, width, 36);
            pen.Mid("icon/" + icon, x + 17, 38, 42);
            pen.Text(text, x + width - 36, 38.5f, TextStyles.OnDark, Right);
            pen.Mid("round/leaf", x + width - 16, 37.5f, 30);
            pen.Mid("sign/plus", x + width - 16, 36.5f, 20);
        }
    }

    static void Modes(SheetPen pen)
    {
        (string Color, string Icon, string Text, string Info)[] modes =
            [("sun", "contest", "Contest", "ends 1:42:08"), ("grape", "duel", "Rivals", "Lake, no. 12"), ("leaf", "clock", "Time attack", "best 4,820"), ("slate", "trophy", "Friend duel", "from stage 40")];
        for (var i = 0; i < modes.Length; i++)
        {
            var (color, icon, text, info) = modes[i];
            // Tiles are 143 wide and 154 apart, which leaves gaps of 11; 71.5 in the lines below
            // is half a tile.
            var x = 15.5f + 154 * i;
            pen.Put("tile/" + color, x, 762, 143, 104);
            pen.Mid("icon/" + icon, x + 71.5f, 796, 56);
            // One name does two jobs: it picks the tile's picture and looks up the colour from
            // which the text styles are made. A new mode needs a name that both the tiles and the
            // palette know.
            Palette.TryGet(color, out var own);
            pen.Text(text, x + 71.5f, 831, TextStyles.ButtonOn(own) with { Size = 17.5f }, Center);
            pen.Text(info, x + 71.5f, 849, TextStyles.ButtonOn(own) with { Size = 13 }, Center);
        }
        // Marks the last tile as locked: that one spans 477.5 to 620.5, so the lock sits in its
        // upper right corner.
        pen.Mid("icon/lock", 606, 776, 32);
    }

    static void Dock(SheetPen pen)
    {
        pen.Put("dock", 0, 872, 640, 88);
        (string Icon, string Text)[] menu = [("box", "Gear"), ("shop", "Store"), ("aquarium", "Aquarium"), ("gotcha", "Lucky draw"), ("album", "Album"), ("friends", "Friends")];
        for (var i = 0; i < menu.Length; i++)
        {
            // The step of 105.2 puts the sixth icon at 583, which leaves 57 on the right as on the
            // left.
            pen.Mid("icon/" + menu[i].Icon, 57 + 105.2f * i, 903, 58);
            pen.Text(menu[i].Text, 57 + 105.2f * i, 942, TextStyles.CaptionOver with { Size = 15.5f }, Center);
        }
        // Belongs to the fourth entry, whose icon is centred at 57 + 3 * 105.2 = 372.6; a change
        // in the menu's order has to move it.
        pen.Mid("dot/number", 397, 884, 27);
        pen.Text("1", 397, 884, TextStyles.OnDark with { Size = 15 }, Center);
    }

    public static void Fight(SheetPen pen)
    {
        pen.Put("water", 0, 0, 640, 960);
        pen.Put("glass", 14, 14, 392, 50);
        pen.Mid("icon/road", 42, 38, 40);
        pen.Text("Catch 3 striped bass, grade B or better", 72, 29, TextStyles.OnDark with { Size = 15.5f });
        pen.Put("bar", 72, 42, 252, 14);
        pen.Cut("liquid/sun", 72, 42, 252, 14, 0.34f);
        pen.Mid("round/sea", 546, 40, 54);
        pen.Mid("icon/camera", 546, 37, 34);
        pen.Mid("round/coral", 604, 40, 54);
        pen.Mid("sign/pause", 604, 37, 38);
        pen.Put("tension", 72, 100, 544, 34);
        pen.Cut("tension/lit", 72, 100, 544, 34, 0.7f);
        // Each mark is a share of the gauge's length, added to its left edge at 72, so a mark of
        // 0.5 would stand at 344. The gauge's box and these two numbers have to change together.
        // The fifth grade is drawn larger than the others.
        for (var i = 0; i < 7; i++)
            pen.Mid("grade_" + GradeArt.Names[i], 72 + 544 * GaugeArt.GradeMarks[i], 154, i == 4 ? 38 : 29);
        pen.Text("LINE TENSION", 116, 87, TextStyles.CaptionOver);
        pen.Text("Ease off!", 602, 87, TextStyles.Bright with { Size = 16 }, Right);
        pen.Mid("float", 457, 117, 42);
        pen.Mid("porthole", 56, 120, 88);
        pen.Put("fish/sea", 20, 95, 72, 50);
        pen.Put("chip/rose", 29, 165, 54, 26);
        pen.Text("Rare", 56, 178, TextStyles.ButtonOn(Palette.Rose) with { Size = 14.5f }, Center);
        foreach (var (icon, text, y) in new[] { ("line_guard", "x 3", 226f), ("scent", "0:45", 284f), ("clover", "on", 342f) })
        {
            pen.Mid("slot", 36, y, 42);
            pen.Mid("icon/" + icon, 36, y - 2, 36);
            pen.Text(text, 36, y + 20, TextStyles.CaptionOver, Center);
        }
        pen.Put("rope", 593, 240, 18, 320);
        // The lit rope is laid over the plain one in the same box, and a clip shows it from y 460
        // down, where the fish is put. SKRect takes left, top, right and bottom, not a size.
        // Without the Restore the clip would cut everything that follows.
        pen.Canvas.Save();
        pen.Canvas.ClipRect(new(580, 460, 620, 570));
        pen.Put("rope/lit", 593, 240, 18, 320);
        pen.Canvas.Restore();
        pen.Mid("rope/fish", 602, 460, 46);
        pen.Mid("icon/reel", 602, 566, 36);
        pen.Put("meter", 479, 438, 112, 44);
        pen.Text("23.4", 491, 460, TextStyles.Value with { Size = 25 });
        pen.Text("m", 555, 463, TextStyles.Soft with { Size = 16 });
        pen.Put("hint", 196, 532, 248, 34);
        pen.Text("Hold the reel to wind in", 320, 549, TextStyles.OnDark with { Size = 17 }, Center);
        Fever(pen, 0.62f);
        // Centred on 320, 792, the point that Fever also measures from, and drawn after it so that
        // the reel lies on top where they meet.
        Reel(pen, 0, 320, 792, 136, 30, false);
        QuickItem(pen, "amber", "rod_power", 62, "Power", "20");
        QuickItem(pen, "grape", "hook_power", 578, "Quick fever", "x 4");
        pen.Button("leaf", 21, 872, 88, 56, "Auto");
        pen.Button("sea", 532, 872, 86, 56, "Lure");
    }

    static void Fever(SheetPen pen, float amount)
    {
        // The gauge hangs on the reel's centre at 320, 792: half its width to the left and
        // FeverDrop above. These numbers are written out here, so moving the reel in Fight means
        // changing them too.
        var (left, top) = (320 - GaugeArt.FeverWidth / 2, 792 - GaugeArt.FeverDrop);
        pen.Put("fever", left, top, GaugeArt.FeverWidth, GaugeArt.FeverHeight);
        pen.Cut("fever/lit", left, top, GaugeArt.FeverWidth, GaugeArt.FeverHeight, GaugeArt.FeverShare(amount));
        // The same amount goes through FeverShare for the lit part and through FeverPoint for the
        // flame, which keeps the two together. The point counts from the reel's centre with y
        // upwards, hence the minus below.
        var (x, y) = GaugeArt.FeverPoint(amount);
        pen.Mid("glow/amber", 320 + x, 792 - y, 90);
        pen.Mid("icon/flame", 320 + x, 788 - y, 50);
        pen.Text("FEVER", 306, 590, TextStyles.Bright with { Size = 17, Outline = Palette.Sea9 }, Center);
        pen.Text("+12", 424, 609, TextStyles.Bright, Center);
    }

    /// <summary>
    /// Takes the middle of the item as x; the heights are fixed. The pill starts at 690 while the
    /// tile ends at 707, so it overlaps the tile's lower edge and has to come after it.
    /// </summary>
    static void QuickItem(SheetPen pen, string color, string icon, float x, string name, string count)
    {
        pen.Put("tile/" + color, x - 39, 629, 78, 78);
        pen.Mid("icon/" + icon, x, 660, 58);
        pen.Put("pill", x - 28, 690, 56, 26);
        pen.Text(count, x, 703, TextStyles.OnDark with { Size = 15 }, Center);
        pen.Text(name, x, 727, TextStyles.CaptionOver, Center);
    }

    static void Reel(SheetPen pen, int skin, float x, float y, float r, float angle, bool power)
    {
        // Behind the layers, and wider than their 2 * r, so that the flames show around the rim.
        if (power)
            pen.Mid("reel/flames", x, y, r * 2.5f);
        foreach (var layer in new[] { "rim", "disc", "plate", "crank" })
        {
            // Saved and restored for every layer, so that the turn of the disc doesn't carry over
            // to the plate, which stands still like the rim. The turn is about the reel's centre,
            // not the canvas origin.
            pen.Canvas.Save();
            if (layer is "disc" or "crank")
                pen.Canvas.RotateDegrees(angle, x, y);
            pen.Mid($"reel/{skin}/{layer}", x, y, 2 * r);
            pen.Canvas.Restore();
        }
        pen.Mid("reel/cap", x, y, r * 0.34f);
        // The knob is moved round to the crank's end but not turned itself, so its picture stays
        // upright. With y pointing down, 30 degrees lies to the lower right, the same way round as
        // RotateDegrees: at r 136 it goes KnobReach * 136 * 0.87 to the right and half of
        // KnobReach * 136 down.
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        pen.Mid("reel/knob", x + ReelArt.KnobReach * r * cos, y + ReelArt.KnobReach * r * sin, r * 0.47f);
    }

    public static void Reels(SheetPen pen)
    {
        pen.Put("water", 0, 0, 1280, 600);
        // Two rows of five: the column picks the skin, and the second row shows the same skins
        // with flames. For i = 7 that is skin 2 at 640, 440, turned by 310 degrees.
        for (var i = 0; i < 10; i++)
            Reel(pen, i % 5, 140 + i % 5 * 250, i < 5 ? 150 : 440, 106, 30 + 40 * i, i > 4);
    }

    public static void Result(SheetPen pen)
    {
        pen.Put("burst", 0, 0, 640, 960);
        pen.Put("confetti", 0, 70, 640, 310);
        pen.Put("ribbon/coral", 62, 28, 516, 100);
        pen.Text("Great catch!", 320, 66, TextStyles.Banner with { Size = 42 }, Center);
        // Tilts just the fish, by 7 degrees against the clock around a point near its middle; the
        // Restore brings the pieces after it back to level.
        pen.Canvas.Save();
        pen.Canvas.RotateDegrees(-7, 320, 245);
        pen.Put("fish/sun", 150, 130, 340, 236);
        pen.Canvas.Restore();
        pen.Mid("grade_s", 556, 222, 102);
        foreach (var (x, y, size) in new[] { (96f, 195f, 56f), (486f, 150f, 48f), (80f, 318f, 34f), (560f, 325f, 44f) })
            pen.Mid("twinkle", x, y, size);
        // Runs to 382 + 640 = 1022, past the screen's end at 960, so the page's lower edge is out
        // of sight.
        pen.Put("page/result", 14, 382, 612, 640);
        pen.Put("chip/leaf", 98, 382, 68, 31);
        pen.Text("NEW", 132, 397.5f, TextStyles.ButtonOn(Palette.Leaf) with { Size = 17 }, Center);
        pen.Text("Golden Striped Bass", 320, 422, TextStyles.Head, Center);
        for (var i = 0; i < 5; i++)
            pen.Mid(i < 4 ? "icon/star" : "icon/star0", 266 + 27 * i, 455, 28);
        foreach (var (icon, name, value, x) in new[] { ("scale", "Weight", "3.42 kg", 38f), ("ruler", "Length", "58.6 cm", 328f) })
        {
            pen.Put("card", x, 484, 274, 66);
            pen.Mid("icon/" + icon, x + 34, 514, 46);
            pen.Text(name, x + 64, 503, TextStyles.Caption with { Size = 15 });
            pen.Text(value, x + 64, 527, TextStyles.Value with { Size = 25 });
        }
        var rewards = new[] { ("coin", "+ 640", "Coins"), ("exp", "+ 416", "Experience"), ("gotcha", "+ 5", "Shells"), ("gift", "x 1", "Bonus item") };
        for (var i = 0; i < rewards.Length; i++)
        {
            // Boxes 134 wide at steps of 143 leave gaps of 9 and end at 601, in line with the card
            // below.
            var x = 38 + 143 * i;
            pen.Put("inset", x, 564, 134, 74);
            pen.Mid("icon/" + rewards[i].Item1, x + 67, 590, 46);
            pen.Text(rewards[i].Item2, x + 67, 622, TextStyles.Value with { Size = 19 }, Center);
            pen.Text(rewards[i].Item3, x + 67, 650, TextStyles.Caption, Center);
        }
        pen.Put("card", 38, 666, 564, 110);
        pen.Text("Best among friends", 58, 686, TextStyles.Caption with { Size = 16 });
        // Highlights the third place and goes before the loop so that it lies behind the avatar
        // and texts: for i = 2 the avatar is at 72 + 224 = 296, within 266 to 374.
        pen.Put("notice/sun", 266, 700, 108, 70);
        for (var i = 0; i < 5; i++)
        {
            pen.Mid($"avatar/{new[] { 6, 3, 0, 9, 4 }[i]}", 72 + 112 * i, 733, 50);
            // Falls by 0.54 from place to place, so the values keep the order of the ranks: 5.10,
            // 4.56, 4.02 and so on.
            pen.Text($"{5.1f - 0.54f * i:0.00}", 100 + 112 * i, 742, TextStyles.Value with { Size = 16 });
            pen.Text($"{i + 1}.", 100 + 112 * i, 723, TextStyles.Caption);
        }
        pen.Mid("icon/crown", 72, 706, 26);
        pen.Button("leaf", 38, 796, 176, 72, "Release", "icon/fish");
        pen.Button("sky", 232, 796, 176, 72, "To tank", "icon/aquarium");
        pen.Button("coral", 426, 796, 176, 72, "Sell", "icon/coin");
    }

    public static void Gear(SheetPen pen)
    {
        pen.Put("water", 0, 0, 640, 960);
        pen.Mid("round/coral", 40, 41, 54);
        pen.Mid("sign/left", 40, 38, 40);
        pen.Text("Gear", 77, 41, TextStyles.HeadOver);
        var tabs = new[] { ("rod", "Rods"), ("line", "Lines"), ("lure", "Lures"), ("reel", "Reels") };
        // Laid before the tabs, because the open one has to cover its upper edge: that tab ends at
        // 92 + 60 = 152, two past the page's top, while the others stop at 149.
        pen.Put("page", 10, 150, 620, 800);
        for (var i = 0; i < tabs.Length; i++)
        {
            var x = 18 + 152 * i;
            pen.Put(i == 0 ? "tab/on" : "tab", x, i == 0 ? 92 : 101, 147, i == 0 ? 60 : 48);
            pen.Mid("icon/" + tabs[i].Item1, x + 46, 125, 30);
            pen.Text(tabs[i].Item2, x + 65, 126, i == 0 ? TextStyles.Body with { Size = 19 } : TextStyles.OnDark with { Top = Palette.Sea1, Size = 19 });
        }
        pen.Put("card/selected", 134, 168, 372, 375);
        pen.Put("showcase/sea", 146, 180, 348, 214);
        pen.Mid("icon/rod", 320, 285, 190);
        pen.Mid("grade_b", 176, 210, 58);
        pen.Text("Lantern Pike +6", 320, 420, TextStyles.Head, Center);
        for (var i = 0; i < 5; i++)
            pen.Mid(i < 3 ? "icon/star" : "icon/star0", 270 + 25 * i, 449, 26);
        pen.Text("Durability", 168, 480, TextStyles.Caption with { Size = 16 });
        pen.Text("34 / 120", 472, 480, TextStyles.Bad, Right);
        pen.Put("bar/sand", 166, 492, 308, 15);
        // Matches the text above: 34 / 120 is about 0.28.
        pen.Cut("liquid/amber", 166, 492, 308, 15, 0.28f);
        pen.Put("card", 28, 580, 584, 216);
        for (var i = 0; i < 4; i++)
        {
            // Fills two columns row by row; i / 2 is a whole-number division, so i = 3 gives 80 +
            // 285 = 365 and 628 + 50 = 678.
            var (x, y) = (80 + 285 * (i % 2), 628 + 50 * (i / 2));
            pen.Mid("icon/" + new[] { "flame", "reel", "shield", "hook" }[i], x - 21, y + 9, 30);
            pen.Text(new[] { "Power", "Winding", "Tension limit", "Hook chance" }[i], x, y, TextStyles.Caption with { Size = 15 });
            pen.Text(new[] { "248", "1.20", "186", "70%" }[i], x + 180, y, TextStyles.Value with { Size = 17 }, Right);
            pen.Text(new[] { "+36", "±0", "+22", "±0" }[i], x + 228, y, TextStyles.Good, Right);
            pen.Put("bar/sand", x, y + 12, 228, 10);
            // The longer green filling has to come first. The blue one then covers it up to 0.62,
            // and the green that stays visible, from 0.62 to 0.74, reads as the gain.
            pen.Cut("liquid/leaf", x, y + 12, 228, 10, 0.74f);
            pen.Cut("liquid/sky", x, y + 12, 228, 10, 0.62f);
        }
        pen.Put("notice/sun", 45, 722, 550, 58);
        pen.Mid("icon/star", 74, 750, 34);
        pen.Text("Bonus: +8% coins from every fish of grade B or better", 98, 751, TextStyles.Body with { Size = 16, Top = Color.Hex("7A4A10") });
        pen.Button("coral", 28, 812, 232, 92, "Equip", "icon/rod");
        foreach (var (color, icon, text, x) in new[] { ("sun", "wrench", "Repair", 274f), ("leaf", "up", "Upgrade", 388f), ("cancel", "tag", "Sell", 502f) })
        {
            pen.Put("button/" + color, x, 812, 106, 92);
            pen.Mid("icon/" + icon, x + 53, 842, 48);
            Palette.TryGet(color, out var own);
            pen.Text(text, x + 53, 880, TextStyles.ButtonOn(own) with { Size = 17 }, Center);
        }
    }

    public static void Options(SheetPen pen)
    {
        // The lobby is painted in full and then veiled, so changes to it show here too. The veil
        // goes directly to the canvas, and its paint holds native memory, which the using frees.
        Lobby(pen);
        using (var veil = new SkiaSharp.SKPaint { Color = Palette.Veil.Skia() })
            pen.Canvas.DrawRect(0, 0, 640, 960, veil);
        pen.Put("panel", 36, 96, 568, 768);
        pen.Text("Options", 320, 130, TextStyles.Title, Center);
        pen.Mid("round/coral", 570, 126, 48);
        pen.Mid("sign/close", 570, 123, 34);
        pen.Put("divider", 61, 290, 518, 2);
        pen.Put("divider", 61, 464, 518, 2);
        var rows = new[] { ("music", "Music"), ("sound", "Sounds"), ("bell", "Notices"), ("friends", "Public profile"), ("reel", "Vibration"), ("scale", "Weight"), ("globe", "Language") };
        for (var i = 0; i < rows.Length; i++)
        {
            // Two extra gaps of 12 split the rows into groups of two, three and two: row 1 lies at
            // 260 and row 2 at 326, with the divider at 290 between them.
            var y = 206 + 54 * i + (i > 1 ? 12 : 0) + (i > 4 ? 12 : 0);
            pen.Mid("icon/" + rows[i].Item1, 80, y, 38);
            pen.Text(rows[i].Item2, 110, y, TextStyles.Body);
            // The row's index decides its control: sliders for 0 and 1, switches for 2 to 4, the
            // unit choice for 5 and the language field for 6. Reordering the rows means changing
            // these tests as well.
            if (i < 2)
            {
                pen.Put("bar/slider", 270, y - 8, 240, 17);
                pen.Cut("liquid/" + (i == 0 ? "sky" : "leaf"), 270, y - 8, 240, 17, i == 0 ? 0.7f : 0.45f);
                // The float marks the end of the filling, as in the second row: 270 + 240 * 0.45 =
                // 378.
                pen.Mid("float", i == 0 ? 434 : 378, y, 41);
                pen.Text(i == 0 ? "70" : "45", 560, y, TextStyles.Soft, Right);
            }
            else if (i < 5)
            {
                pen.Put(i == 3 ? "switch/off" : "switch/on", 472, y - 20, 90, 40);
                // The label stands 15 to one side of the switch's middle at 517, to the right for
                // OFF and to the left for ON.
                pen.Text(i == 3 ? "OFF" : "ON", i == 3 ? 532 : 501, y, TextStyles.ButtonOn(i == 3 ? Palette.Slate : Palette.Leaf) with { Size = 14 }, Center);
            }
            else if (i == 5)
            {
                pen.Put("inset", 342, y - 20, 220, 40);
                pen.Put("segment", 345, y - 17, 104, 34);
                pen.Text("kg", 397, y, TextStyles.ButtonOn(Palette.Sea5) with { Size = 18 }, Center);
                pen.Text("lb", 507, y, TextStyles.Soft, Center);
            }
            else
            {
                pen.Put("field", 340, y - 22, 222, 44);
                pen.Text("English", 360, y, TextStyles.Body);
                pen.Mid("sign/down/ink", 540, y, 32);
            }
        }
        pen.Button("sea", 64, 660, 250, 64, "Link account", "icon/friends");
        pen.Button("sea", 326, 660, 250, 64, "Help", "icon/mail");
        pen.Button("cancel", 64, 734, 250, 64, "Terms", "icon/book");
        pen.Button("coral", 326, 734, 250, 64, "Sign out");
    }

    public static void Road(SheetPen pen)
    {
        const int Current = 8;
        // The road is measured upwards from its foot, which lies four steps below the screen's
        // lower edge, as if scrolled up. Raising the 4 brings later stages into view, and the
        // range of the stage loop has to follow.
        var foot = 960 + 4 * RoadArt.Step;
        // Pieces stack upwards from the foot: piece 0 ends there, and piece 1 ends where piece 0
        // begins.
        for (var piece = 0; piece < 2; piece++)
            pen.Put($"road/{piece}", 0, foot - (piece + 1) * RoadArt.PieceHeight, RoadArt.Width, RoadArt.PieceHeight);
        // Counts down so that the stages nearer the viewer are painted over the ones further up
        // the road.
        for (var stage = 12; stage >= 4; stage--)
        {
            var (x, up) = RoadArt.Stage(stage);
            var (y, size) = (foot - up, stage == Current ? 88 : 74);
            var color = stage < Current ? "leaf" : stage == Current ? "coral" : "slate";
            if (stage == Current)
                pen.Mid("glow/paper", x, y, 170);
            // The disc is flatter than it is wide, and y marks the middle of its upper face
            // without the 9 added below: at size 88 it starts 35.2 above y and is 79.4 high.
            pen.Put("stage_disc/" + color, x - size / 2f, y - size * 0.4f, size, size * 0.8f + 9);
            Palette.TryGet(color, out var own);
            if (stage > Current)
                pen.Mid("icon/lock", x, y - 8, 38);
            // Stages count from 0 but are shown from 1, so the current one reads 9. Locked stages
            // have a smaller number, set lower to clear the lock.
            pen.Text($"{stage + 1}", x, stage > Current ? y + 20 : y, TextStyles.ButtonOn(own) with { Size = stage > Current ? 19 : 26 }, Center);
            // The stage test sits in the loop's condition, so the stars appear on finished stages
            // and the loop doesn't run for the others.
            for (var i = 0; i < 3 && stage < Current; i++)
                pen.Mid("icon/star", x - 23 + 23 * i, y + 33, 26);
            if (stage != Current)
                continue;
            // The pin points from the avatar to the disc. The avatar's lower edge lies at y - 53,
            // five below the pin's top, so it is drawn second to hide the joint.
            pen.Put("pin", x - 10, y - 58, 20, 16);
            pen.Mid("avatar/0", x, y - 88, 70);
        }
        // The heading comes after the road, which passes beneath it.
        pen.Put("top_shade", 0, 0, 640, 96);
        pen.Put("ribbon/sea", 143, 14, 354, 72);
        pen.Text("Quest road", 320, 41, TextStyles.BannerOn(Palette.Sea5) with { Size = 28 }, Center);
        pen.Mid("round/coral", 40, 41, 54);
        pen.Mid("sign/left", 40, 38, 40);
        pen.Button("sky", 21, 882, 178, 60, "My place");
    }
}
