using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>Who meets a boss with the gear that the road has brought by then lands it more often than not, but never for certain.</summary>
public sealed class BossTest : FishingTest
{
    const int Fights = 20;

    [Theory]
    [InlineData(701, 102, 103, 202, 305)]
    [InlineData(702, 104, 106, 205, 307)]
    [InlineData(703, 106, 109, 208, 309)]
    [InlineData(704, 108, 111, 210, 310)]
    [InlineData(705, 110, 114, 213, 313)]
    [InlineData(706, 112, 116, 214, 314)]
    [InlineData(707, 114, 117, 216, 314)]
    [InlineData(708, 116, 120, 218, 316)]
    public void A_boss_is_a_fight(int boss, int map, int rod, int line, int lure)
    {
        Equip(rod, line);
        Player.inventory.AddLureByID(lure, 4, 100);
        Player.inventory.EquipLureByID(lure);
        LetFishRage();
        GoTo(map);

        var landed = 0;
        for (var seed = 1; seed <= Fights; seed++)
        {
            ExtRandom.Seed(seed);
            Hook(boss, GradeOf(seed * 37 % 100));
            Fight(new(delay: 10) { Surprise = 40, MissedRage = 4 });
            landed += State == eState.Catch ? 1 : 0;
            GoOnTo(eState.Idle);
        }
        Assert.InRange(landed, Fights * 0.6, Fights * 0.9);
    }

    /// <summary>As the lure attracts them.</summary>
    static int GradeOf(int percent) => Player.GetEquippedLureData()!.targetPercentNew.Skip(3).TakeWhile(share => share <= percent).Count();
}
