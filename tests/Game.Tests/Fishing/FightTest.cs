/*
 * Plays fights tick by tick with a scripted Angler and checks whether, when and why they end. A
 * test equips the player, enters a map and hooks a fish, then steps the game loop until the state
 * leaves Battle. Play repeats this for numbered seeds, so a fight runs the same way on each run,
 * and returns to Idle before the next one. Gear, quest progress and the current fight live in
 * shared game objects, so rages and gear are set before the hook.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>Hundreds of fights, played through the reel. They guard every number that the feel of a fight hangs on.</summary>
public sealed class FightTest : FishingTest
{
    /// <summary>Gear that the road has brought by then, and the lowest grade that its lures often bring.</summary>
    public static TheoryData<int, int, int, int> Trips => new()
    {
        { 101, 101, 201, 0 }, { 105, 107, 207, 1 }, { 110, 113, 213, 1 }, { 116, 119, 218, 2 },
    };

    [Theory, MemberData(nameof(Trips))]
    public void Only_who_holds_and_lets_go_lands_the_fish(int map, int rod, int line, int grade)
    {
        Equip(rod, line);
        LetFishRage();
        GoTo(map);

        // Angler's limits are parts of the tension that the line bears. At 34 landed fish, at
        // least 31 must take 15 to 40 seconds, since 30 / 34 is only 0.88.
        var landed = Play(map, grade, 40, new(letGo: 0.8f, holdAgain: 0.3f, delay: 12));
        Assert.InRange(landed.Count, 34, 40);
        Assert.InRange(landed.Count(time => time is >= 15 and <= 40) / (float)landed.Count, 0.9f, 1);
        // A limit of 2 is twice what the line bears, so this hand never lets go. The fail cause is
        // read after ten fights and belongs to the last.
        Assert.Empty(Play(map, grade, 10, new(letGo: 2, holdAgain: 1)));
        Assert.Equal(2, Net.m_iLogFailCause);
        // Tension would have to fall below zero before this hand took hold again, so it winds once
        // at most.
        Assert.Empty(Play(map, grade, 10, new(holdAgain: -1)));
        Assert.Equal(3, Net.m_iLogFailCause);
    }

    /// <summary>Strong fish run, but the leap comes first.</summary>
    [Theory, MemberData(nameof(Trips))]
    public void Who_takes_hold_late_still_has_a_fight(int map, int rod, int line, int grade)
    {
        Equip(rod, line);
        LetFishRage();
        GoTo(map);
        foreach (var fish in Data.GetMapFishListNormal(map)!.Concat(Data.GetMapFishListRare(map)!))
            for (var seed = 1; seed <= 4; seed++)
            {
                ExtRandom.Seed(seed);
                Hook(fish, grade + 1);
                var room = LineLeft;
                // Nobody holds the reel for these 2.5 seconds. If 50 was left at the hook, more
                // than 20 must still be left.
                GameLoop.Step((int)(2.5f * GameTime.TicksPerSecond));
                Assert.True(State == eState.Battle && LineLeft > 0.4f * room, $"fish {fish} has taken the line");
                GoOnTo(eState.Idle);
            }
    }

    static float LineLeft => MapManager.Instance!.mapSetting!.lineSnapDistance - GameData.Instance.Distance;

    /// <summary>Beginners can't lose by tension: the fight stands still until they let go.</summary>
    [Fact]
    public void In_the_first_quests_the_line_holds()
    {
        GoTo(101);
        Hook(fish: 1, grade: 0);
        // Fight can go on with the same fish afterwards, because 20 seconds at the limit neither
        // break the line nor end the battle.
        Reel(seconds: 20);
        Assert.Equal((eState.Battle, (float)Player.Tension), (State, GameData.Instance.Tension));

        var landed = Fight(new());
        Assert.Equal(eState.Catch, State);
        Assert.InRange(landed, 5, 40);
    }

    /// <summary>It lets go before the line breaks, and blocks each rage.</summary>
    [Fact]
    public void A_members_reel_lands_fish_by_itself()
    {
        LetFishRage();
        GoTo(101);
        (Player.IsVIP, Player.VipEndTime, Hub.MemberShipGrp.SetAutoOn) = (true, long.MaxValue, true);
        for (var seed = 1; seed <= 10; seed++)
        {
            ExtRandom.Seed(seed);
            // Remainders by 5 and by 3 pair up differently for each of the ten seeds: seed 1 gives
            // fish 2 at grade 1, seed 5 gives fish 1 at grade 2.
            Hook(fish: 1 + seed % 5, grade: seed % 3);
            BattleUI.Instance!.SetVipAuto();
            for (var frames = 0; State == eState.Battle; frames++)
            {
                Assert.True(frames < 60 * GameTime.TicksPerSecond, "the fight has no end");
                GameLoop.Step();
            }
            Assert.Equal((eState.Catch, 0), (State, Net.BattleLogJson.crazyFail));
            GoOnTo(eState.Idle);
        }
        // a membership that was a gift ends, too
        (Player.IsVIP, Player.IsFreeVIP, Player.VipEndTime, Player.VipFreeEndTime) = (false, true, 0, ServerClock.UtcNowMilliseconds - 1);
        GameLoop.Step();
        Assert.False(Player.IsTotalVIP);
    }

    [Fact]
    public void Each_line_guard_saves_the_line_once()
    {
        // Past this quest the beginners' protection is gone, so a line that is held too long can
        // break.
        Hub.mainQuest_Mamanger.lastQuestID = 1010;
        GoTo(101);
        Player.SetItem(408, 2);
        Player.UseReelItem = true;
        Hook(fish: 1, grade: 6);
        new Angler().Hold();
        var (saved, wasShown) = (0, false);
        for (var frames = 0; State == eState.Battle; frames++)
        {
            Assert.True(frames < 60 * GameTime.TicksPerSecond, "the fight has no end");
            GameLoop.Step();
            var isShown = BattleUI.Instance!.ReelIcon.ActiveSelf;
            // Counts the moments at which the icon appears, not the frames it stays: off, on, on,
            // off, on makes two.
            saved += isShown && !wasShown ? 1 : 0;
            wasShown = isShown;
        }
        Assert.Equal((eState.Failed, 2, 2), (State, saved, Net.BattleLogJson.item408));
        Assert.Equal(0, Player.inventory.GetItemCountFromID(408));
    }

    static void Reel(float seconds)
    {
        // The hand is never asked to play here, so it holds until LetGo; the tick after that lets
        // the game see the release.
        var hand = new Angler(letGo: 2);
        hand.Hold();
        GameLoop.Step((int)(seconds * GameTime.TicksPerSecond));
        hand.LetGo();
        GameLoop.Step();
    }

    /// <summary>The times of the fights that were won.</summary>
    static List<float> Play(int map, int grade, int fights, Angler hand)
    {
        var fish = Data.GetMapFishListNormal(map)!;
        var times = new List<float>();
        for (var seed = 1; seed <= fights; seed++)
        {
            ExtRandom.Seed(seed);
            // Seeds 1 to 5 add 0, 0, 1, 2 and 0 to the grade, so three fights in five are at the
            // lowest.
            Hook(fish[seed % fish.Count], grade + Math.Max(seed % 5 - 2, 0));
            var time = Fight(hand);
            if (State == eState.Catch)
                times.Add(time);
            GoOnTo(eState.Idle);
        }
        return times;
    }
}
