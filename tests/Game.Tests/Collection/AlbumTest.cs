/*
 * Plays the album's claims and the daily card against a canned server. An entry in Replies answers
 * its packet number whenever it is asked, while Answer hands over one reply at a chosen moment,
 * which lets a test look at the state in between. GameLoop.Step must run after a request or an
 * answer before its effect can be checked. DailyAlbumData.Draw is also tested by itself, without
 * the server.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>The fish album and the daily card.</summary>
public sealed class AlbumTest : NetTest
{
    readonly CannedServer server = new();

    public AlbumTest() => Platform.Web = server;

    [Fact]
    public void A_claim_pays_and_raises_the_goal()
    {
        // Two rewards of 10 fish each are taken, so the goal now is 3 * 10 = 30, and 35 fish reach
        // it. After the third claim it is 40, which 35 do not.
        server.Replies[4015] = """{"ret":1,"data":{"f_list":[{"fId":1,"fName":"","fGoal":10,"f_count":35,"rewardId":0,"rewardValue":100,"get_reward":2}]}}""";
        server.Replies[4016] = """{"ret":1,"data":{"get_count":3}}""";
        Net.ReqAlbumQuest();
        GameLoop.Step(3);
        var quest = Player.albumQuest.getQuestDataFromID(1);
        Assert.Equal((30, true), (quest.fGoal, quest.IsReached));

        FishAlbum_Panel.instance!.OnClickReward(FishAlbum_Panel.instance.Object);
        GameLoop.Step(3);
        Assert.Equal((40, false, 100), (quest.fGoal, quest.IsReached, Player.coins));
    }

    /// <summary>
    /// The range runs from 15 below the number caught to 5 above it, cut off at 1 and 99: 60 gives
    /// 45 to 65, and 99 gives 84 to 99.
    /// </summary>
    [Theory]
    [InlineData(60, 45, 65)]
    [InlineData(1, 1, 6)]
    [InlineData(99, 84, 99)]
    public void The_card_asks_for_fish_that_the_player_is_ready_for(int caught, int lowest, int highest)
    {
        var species = Enumerable.Range(1, 99).ToArray();
        // One card that happens to fit would prove little, so many are drawn.
        for (var i = 0; i < 50; i++)
        {
            var card = DailyAlbumData.Draw(species, caught);
            Assert.Equal(3, card.Distinct().Count());
            Assert.All(card, id => Assert.InRange(id, lowest, highest));
        }
    }

    /// <summary>
    /// With 10 caught only species 1 is within range. The card is filled up with the next higher
    /// ones, 40 and 50, and 90 is left out.
    /// </summary>
    [Fact]
    public void Where_few_species_are_near_the_next_ones_serve() => Assert.Equal([1, 40, 50], DailyAlbumData.Draw([1, 40, 50, 90], 10).Order());

    /// <summary>The login waits for the card, and the first one of the day has yet to be drawn.</summary>
    [Fact]
    public void The_first_card_of_the_day_lets_the_login_go_on()
    {
        Hub.mainQuest_Mamanger.lastQuestID = 1025;
        server.Replies[6022] = """{"ret":2}""";
        DailyAlbum.Instance!.CheckDailyAlbum(-2, 0);
        GameLoop.Step(3);
        // The reply to 6022 had no card, so the check stays open until 6021 has brought a new one.
        Assert.False(DailyAlbum.isCheckDailyAlbum);

        server.Answer(6021, """{"ret":1,"data":{"token":5,"SC":0,"resetTime":1,"remainComCount":3}}""");
        GameLoop.Step(3);
        Assert.Equal((true, false), (DailyAlbum.isCheckDailyAlbum, DailyAlbum.Instance.IsActive));
    }

    /// <summary>
    /// The card has fish 1 already and lacks 2, for which the reply has no count. The last row
    /// catches the lacking fish too, but no cards are left for the day.
    /// </summary>
    [Theory]
    [InlineData(2, 3, true)]
    [InlineData(1, 3, false)]
    [InlineData(2, 0, false)]
    public void The_card_opens_for_a_fish_that_it_still_lacked(int caught, int cardsLeft, bool opens)
    {
        Hub.mainQuest_Mamanger.lastQuestID = 1025;
        server.Replies[6022] = """{"ret":1,"data":{"album_list":[{"f_id1":1,"f_count1":1,"f_id2":2,"f_id3":3,"endCount":LEFT}]}}""".Replace("LEFT", $"{cardsLeft}");
        GameMain.Instance!.ChangeScene(GameMain.SceneNum.Battle);
        // The card is asked for only once the battle scene has come to rest, so that the catch is
        // reported while the player is idle on the water.
        Wait(() => StateManager.Instance is { gameState: eState.Idle });
        DailyAlbum.Instance!.CheckDailyAlbum(-2, 0);
        GameLoop.Step(3);
        DailyAlbum.Instance.CheckDailyAlbum(caught, 0);
        GameLoop.Step(20);
        Assert.Equal(opens, DailyAlbum.Instance.IsActive);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    public void The_red_dot_means_a_full_card_that_still_pays(int cardsLeft, bool isLit)
    {
        Hub.mainQuest_Mamanger.lastQuestID = 1025;
        // All three fish are caught in both cases, so only the number of cards left can decide
        // about the dot.
        server.Replies[6022] = """{"ret":1,"data":{"album_list":[{"f_id1":1,"f_count1":1,"f_id2":2,"f_count2":1,"f_id3":3,"f_count3":1,"endCount":LEFT}]}}""".Replace("LEFT", $"{cardsLeft}");
        DailyAlbum.Instance!.CheckDailyAlbum(-2, 0);
        GameLoop.Step(3);
        Assert.Equal(isLit, Hub.RedDot_DailyAlbum[0].ActiveSelf);
    }

    /// <summary>On the road's trips the card can't be opened.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void On_the_water_the_menu_has_a_red_dot_only_for_what_it_holds(bool isStage)
    {
        (Hub.m_bIsBattleQuest, Hub.mainQuest_Mamanger.lastQuestID) = (isStage, 1025);
        Hub.SetButtonView(2);
        // With the mission's dot out and the album's lit, the dot on the chest button can come
        // only from the album.
        Hub.RedDot_DailyMission[1].SetActive(false);
        Hub.RedDot_DailyAlbum[1].SetActive(true);
        GameLoop.Step();
        Assert.Equal(!isStage, Hub.Root_Menu_Sub_Battle.FindDeep("WaterChest_btn")!.FindDeep("RedDot")!.ActiveSelf);
    }

    /// <summary>At midnight the game and the player may ask at once.</summary>
    [Fact]
    public void A_new_day_has_one_card()
    {
        Hub.mainQuest_Mamanger.lastQuestID = 1025;
        DailyAlbum.Instance!.CheckDailyAlbum(-2, 0);
        DailyAlbum.Instance.CheckDailyAlbum(-1, 0);
        // Both questions are still open here and both hear that there is no card. Only the first
        // answer may lead to a draw.
        server.Answer(6022, """{"ret":2}""");
        server.Answer(6022, """{"ret":2}""");
        GameLoop.Step(3);
        Assert.Single(server.Packets, 6021);
    }
}
