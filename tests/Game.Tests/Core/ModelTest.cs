/*
 * Pins down the rules of the game's data that need no scene: gear, tables, grades, saved options,
 * countdowns, names and notices. Expected values are written out as numbers, so a change of
 * rounding or of a limit shows up here. The constructor sets a fixed clock and no gap to the
 * server before it loads the options, and Dispose puts a fresh clock back, since Platform.Clock is
 * shared with other tests.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

public sealed class ModelTest : NetTest
{
    readonly SetClock clock = new(new(2026, 3, 1, 12, 0, 0));

    public ModelTest()
    {
        (Platform.Clock, ServerClock.TimeGap) = (clock, 0);
        SettingData.Instance.LoadData();
    }

    public override void Dispose()
    {
        base.Dispose();
        Platform.Clock = new();
    }

    static Inventory Gear => Player.inventory;

    [Fact]
    public void Rod_power_grows_in_single_precision()
    {
        var rod = new RodData { powerBase = 100, powerOffset = 10 };
        // The levels are -1 to 4: below zero counts as zero, and the steps are 12, 13, 14 and 15.
        Assert.Equal([100, 100, 112, 125, 139, 154], Enumerable.Range(-1, 6).Select(rod.getPowerByLevel));
        // The steps grow by 3 from 36 to 60, but the tenth is 62 and not 63. Exact arithmetic or a
        // wider type would break this.
        Assert.Equal(100 + 36 + 39 + 42 + 45 + 48 + 51 + 54 + 57 + 60 + 62, new RodData { powerBase = 100, powerOffset = 30 }.getPowerByLevel(10));
    }

    /// <summary>
    /// Two limits pull against each other. A rod of power 1000 with ten levels makes nine steps,
    /// which must add at least 27, and its whole gain must lie between 40 and 120.
    /// </summary>
    [Fact]
    public void Every_upgrade_is_felt_and_all_together_add_little()
    {
        foreach (var rod in Gear.rodList)
            Check(rod, rod.getPowerByLevel);
        foreach (var line in Gear.lineList)
            Check(line, line.getTensionByLevel);

        static void Check(GearData gear, Func<int, int> strength)
        {
            var levels = Enumerable.Range(0, gear.maxLevel).Select(strength).ToList();
            Assert.All(levels.Zip(levels.Skip(1)), step => Assert.True(step.Second >= step.First + 3, $"{gear.id} hardly gains"));
            Assert.InRange(levels[^1] / (float)levels[0], 1.04f, 1.12f);
        }
    }

    [Fact]
    public void The_first_copy_is_owned_the_others_are_spares_and_sorting_keeps_what_is_equipped()
    {
        Gear.AddRodByID(105, 5001, 3);
        Gear.AddRodByID(105, 6000, 1);
        Gear.AddRodByID(102, 5002, 1);
        Gear.EquipRodByID(105);
        Gear.SortRod();
        var rod = Gear.GetEquipRodData()!;
        // Four copies came in, so three are spares, and the later index 6000 does not replace
        // 5001. Sorting puts rod 102 first, which moves the equipped one to place 1.
        Assert.Equal((105, 5001L, 3, 1), (rod.id, rod.longIndex, rod.curCount, Gear.m_iEquipRodIndex));
        Assert.True(Gear.CheckCanUpgrade());
        rod.upgradeLevel = rod.maxLevel - 1;
        Assert.False(Gear.CheckCanUpgrade()); // or the red dot would never go out
        Assert.Equal(0, Gear.RemoveItemByID(408, 500));
        // Equipping the defaults must not take away a rod that is already in hand.
        Gear.EquipDefalult();
        Assert.Equal(105, Gear.m_iEquipRodID);
    }

    [Fact]
    public void A_broken_download_gives_way_to_the_packaged_table()
    {
        // In turn: no object, no rows, a row that is too short, a row that is no array, and text
        // that breaks off. None may throw or leave the list short.
        foreach (var text in new[] { "[1]", "{}", "{\"1\": [1, 2]}", "{\"1\": 5}", "{" })
        {
            Data.downDataFish = text;
            Data.LoadFishData();
            Assert.True(Data.fishObjectList2.Length >= 80);
        }
        Assert.Equal((42, "FS_801"), (Data.GetFishLoadPathFromID(801)!.id, Data.GetFishLoadPathFromID(801)!.name));
        Assert.Equal(5, Data.GetMapFishListNormal(101)!.Count);
        Assert.Equal(0.8f, Data.GetFishLoadPathFromID(1)!.baseSize);
    }

    /// <summary>
    /// 45 percent of the base size costs one grade and 44 costs two, while 115 percent gains one.
    /// The last two rows show the ends of the scale: 6 is not exceeded, and 1 does not fall below
    /// 0.
    /// </summary>
    [Theory]
    [InlineData(45, 100, 3, 2)]
    [InlineData(44, 100, 3, 1)]
    [InlineData(115, 100, 3, 4)]
    [InlineData(150, 100, 6, 6)]
    [InlineData(10, 100, 1, 0)]
    public void Catches_grade_by_their_size(float size, float baseSize, int grade, int expected) =>
        Assert.Equal(expected, GlobalData.GetGrade(size, baseSize, grade));

    [Fact]
    public void Options_survive_and_a_damaged_record_counts_as_missing()
    {
        var settings = SettingData.Instance;
        const string key = "-1/option";
        // The whole record is compared, so a changed order, size or default of a field fails here;
        // records that players have saved depend on that layout.
        Assert.Equal("AACAPwAAgD8AAAAAAACMw2ZmZj8AAAAAAQAAAAAAAAABAAAAAAAAAAAAAAA=", Platform.Preferences.GetText(key));
        settings.musicVolume = 0.25f;
        settings.SaveData();
        // Changed in memory only, so that the 0.25 below can come from nowhere but the record.
        settings.musicVolume = 1;
        settings.LoadData();
        Assert.Equal(0.25f, settings.musicVolume);
        // The first is no Base64 at all; the second is valid but holds just three bytes, too few
        // for a record.
        foreach (var damaged in new[] { "!", "AACA" })
        {
            Platform.Preferences.SetText(key, damaged);
            settings.LoadData();
            Assert.Equal(1, settings.musicVolume);
        }
    }

    [Fact]
    public void Countdowns_name_the_two_largest_units()
    {
        // The moment that lies this far from the fixed clock, in milliseconds since 1970. Negative
        // parts give a moment in the past.
        long In(int days, int hours, int minutes, int seconds) =>
            (long)(clock.UtcNow - DateTime.UnixEpoch + new TimeSpan(days, hours, minutes, seconds)).TotalMilliseconds;
        var words = Hub.m_SourceTextData;
        // From a day on, days, hours and minutes are named and the 4 seconds dropped. Under a
        // minute the seconds stand alone.
        Assert.Equal($"1{words.Get_TimeName(0)} 02{words.Get_TimeName(1)} 03{words.Get_TimeName(2)}", GlobalData.GetRemainTime(In(1, 2, 3, 4), false));
        Assert.Equal($"59{words.Get_TimeName(3)}", GlobalData.GetRemainTime(In(0, 0, 0, 59), false));
        // Here a day is counted as 24 more hours, hence 26. A moment that has passed gives zeros
        // in the one form and empty text in the other.
        Assert.Equal(("26:05:09", "0:00:00", ""), (GlobalData.getReminTimeHHMMSS(In(1, 2, 5, 9)),
            GlobalData.getReminTimeHHMMSS(In(0, 0, 0, -9)), GlobalData.getReminTimeHHMM(In(0, 0, 0, -9))));
    }

    [Fact]
    public void A_rise_of_three_levels_is_not_celebrated_at_the_title()
    {
        var levels = Player.rankMan;
        levels.SetCurRank(3);
        Assert.Equal(3, levels.Rank);
        Assert.False(levels.NextRankUp());
    }

    [Fact]
    public void Nicknames_lose_their_pictures()
    {
        // Pictures made of two UTF-16 units, flags made of four and single-unit symbols all go.
        Assert.Equal("FishKing", PemryString.RemoveEmojiString("Fish\U0001F600King\U0001F1F0\U0001F1F7\u2600\u2605"));
        Assert.Equal("\u00A9\u3042\uD83D", PemryString.RemoveEmojiString("\u00A9\u3042\u2665\uD83D"));
        GameMain.NICKNAME = "낚시왕";
        Assert.Equal("낚시왕", GameMain.NICKNAME);
    }

    /// <summary>
    /// The times are written as hhmmss in one number. From 13:20 to 180000, which is 18:00, it is 4
    /// h 40 min or 16800 seconds. At 21:00 all four have passed, so there is nothing to announce.
    /// </summary>
    [Theory]
    [InlineData(13, 20, 180000, 16800)]
    [InlineData(13, 20, 183000, 18600)]
    [InlineData(21, 0, 180000, null)]
    public void The_next_tournament_is_announced_by_day(int hour, int minute, int third, int? seconds) =>
        Assert.Equal(seconds, VeskUI_Control.TournamentDelay(new(hour, minute, 0), [0, 120000, third, 200000]));

    [Fact]
    public void The_free_draw_waits_for_the_morning()
    {
        // The draw is ready in 2400 seconds, at 23:40. With 30 seconds and nine hours on top, the
        // notice comes at 08:40:30 in the morning.
        Assert.Equal(2400 + 30 + 28800 + 3600, VeskUI_Control.GachaDelay(new(2026, 1, 1, 23, 0, 0), 2_400_000));
        // A draw that is ready already is announced half an hour and 30 seconds later.
        Assert.Equal(1830, VeskUI_Control.GachaDelay(new(2026, 1, 1, 12, 0, 0), -1));
    }
}
