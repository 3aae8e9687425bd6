/*
 * Checks which fish FishSelect picks when its rolls are fixed numbers instead of chance. Choose
 * queues the rolls, runs the choice on map 101 and reads the outcome back from FishManager and
 * GameData as a short text. Tests first change what the choice depends on, such as scent drops,
 * the quest, the map's fish list or the wanted fish.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>What bites, with every percent roll said beforehand.</summary>
public sealed class FishChoiceTest : FishingTest
{
    public FishChoiceTest() => GoTo(101);

    [Theory]
    [InlineData(-1, "60 40 0 0 0 0 0", "60 40 0 0 0 0 0")]
    [InlineData(1, "60 40 0 0 0 0 0", "50 50 0 0 0 0 0")]
    [InlineData(1, "0 95 5 0 0 0 0", "0 100 0 0 0 0 0")]
    [InlineData(6, "100 0 0 0 0 0 0", "90 0 0 0 0 0 10")]
    [InlineData(0, "100 0 0 0 0 0 0", "100 0 0 0 0 0 0")]
    public void A_casting_spot_moves_ten_percent_to_its_grade(int favoured, string shares, string expected)
    {
        // Shares takes running sums behind three zeros: "60 40 0" becomes 0, 0, 0, 60, 100, 100.
        var rising = new List<int> { 0, 0, 0 };
        foreach (var share in shares.Split(' '))
            rising.Add(rising[^1] + int.Parse(share));
        Assert.Equal(expected, string.Join(' ', FishChoice.Shares(rising, favoured)));
    }

    /// <summary>The first roll says what kind of catch it is, the second its grade.</summary>
    [Theory]
    [InlineData(1, 0, "902 0")]
    [InlineData(3, 0, "901 0")]
    [InlineData(6, 0, "900 0")]
    [InlineData(7, 59, "501 0")]
    [InlineData(11, 60, "501 1")]
    [InlineData(12, 99, "fish 2")]
    public void Rolls_decide(int kind, int grade, string expected) => Assert.Equal(expected, Choose(kind, grade));

    /// <summary>
    /// Without drops a first roll of 11 is still a rare fish and 12 is not. With them 12 can be one
    /// if the last roll is under 50, and 17 can't even at 0.
    /// </summary>
    [Theory]
    [InlineData(false, 12, 0, "fish 0")]
    [InlineData(true, 12, 49, "501 0")]
    [InlineData(true, 16, 50, "fish 0")]
    [InlineData(true, 17, 0, "fish 0")]
    public void Scent_drops_bring_half_as_many_rare_fish_again(bool isUsed, int kind, int scent, string expected)
    {
        Player.UseOnePeromon = isUsed;
        Assert.Equal(expected, Choose(kind, 0, 99, scent));
    }

    [Fact]
    public void The_fish_of_the_quest_bites_as_often_as_the_quest_says()
    {
        Hub.mainQuest_Mamanger.SetQuestData("""{"ret":1,"data":{"questList":[{"questID":1001,"f_id":3,"stat":30,"mapNum":101}]}}""");
        Hub.m_bIsBattleQuest = true;
        // With a stat of 30 a roll of 29 brings the quest's fish; 30 misses, and the first roll of
        // 0 then decides as usual.
        Assert.Equal("fish 0", Choose(0, 0, 29, 29));
        Assert.Equal(3, FishManager.Instance!.fishId);
        Assert.Equal("902 0", Choose(0, 0, 30));
    }

    [Fact]
    public void A_lure_brings_its_best_where_no_rare_fish_live()
    {
        Data.GetMapFishList(101)!.RemoveAll(GlobalData.IsRareFish);
        // A first roll of 7 would be a rare fish; an ordinary one comes instead, at grade 2
        // although the grade roll is 0.
        Assert.Equal("fish 2", Choose(7, 0));
        Data.GetMapFishList(101)!.Clear();
        Assert.False(new FishChoice { W = () => 50 }.FishSelect());
    }

    /// <summary>For trying out a fight; the first lure brings no finer fish than grade 2.</summary>
    [Theory]
    [InlineData(1, "fish 0")]
    [InlineData(2, "501 0")]
    [InlineData(4, "501 0")]
    [InlineData(5, "fish 0")]
    public void The_next_fish_can_be_asked_for(int wanted, string expected)
    {
        BattleUI.Instance!.checkNewFish = wanted;
        // A first roll of 50 is an ordinary fish, so a 501 here can only come from the wish.
        Assert.Equal(expected, Choose(50, 0));
    }

    static string Choose(params int[] rolls)
    {
        var left = new Queue<int>(rolls);
        // Rolls beyond the queued ones are 99.
        Assert.True(new FishChoice { W = () => left.TryDequeue(out var roll) ? roll : 99 }.FishSelect());
        var (id, hooked) = (FishManager.Instance!.fishId, GameData.Instance.fishdata);
        Assert.Equal(hooked.hp, FishManager.Instance.fishData!.hp);
        return $"{(id < 500 ? "fish" : id)} {hooked.level}";
    }
}
