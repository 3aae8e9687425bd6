/*
 * Runs the lobby against a canned server that takes the place of the platform's web access and
 * records the packets sent to it. A reply comes either when a test calls Answer or from Replies,
 * which is filled beforehand. Open changes to the lobby and steps until its arrival has begun;
 * packet 4012 then asks for the day's present, and CheckDailyFlow tells how far the arrival has
 * come. The other tests turn pages, change views and set the last quest to see what opens.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>The lobby's scene without a window, before a server that answers when it is told to.</summary>
public sealed class LobbyTest : NetTest
{
    readonly CannedServer server = new();

    public LobbyTest() => Platform.Web = server;

    static SelectMapPanel Lobby => SelectMapPanel.Instance!;

    /// <summary>Whatever becomes of the day's present, the notices have their turn.</summary>
    [Theory]
    [InlineData("""{"ret":1,"data":{"newMail":1,"conCount":3}}""")]
    [InlineData("""{"ret":0,"data":{"newMail":0,"conCount":3}}""")]
    [InlineData("""{"ret":1}""")]
    [InlineData("[]")]
    public void Every_arrival_comes_to_its_end(string attendance)
    {
        // Without notices to show, bEndNotice depends on whether the arrival gets as far as their
        // turn.
        NoticeMgr.Instance!.setNotice([]);
        Open();
        Assert.Equal((1, false), (Hub.CheckDailyFlow, NoticeMgr.Instance.bEndNotice));

        server.Answer(4012, attendance);
        GameLoop.Step(5);
        // At 3 the window of the present is up and holds the flow until it is closed. Answers that
        // bring no window must reach 100 by themselves, even a bare list or one without data.
        if (Hub.CheckDailyFlow == 3)
            Hub.DestoryDailyBonusEvent();
        GameLoop.Step(5);

        Assert.Equal((100, true), (Hub.CheckDailyFlow, NoticeMgr.Instance.bEndNotice));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_waits_behind_a_window_comes_when_it_closes_but_not_along_to_the_water(bool leaves)
    {
        var window = OpenBehindWindow();
        window.SetActive(false);
        if (leaves)
            Hub.ChangeSelectMapToBattleMap();
        GameLoop.Step(5);
        // The answer came while the window was open, so the present is still owed. It appears if
        // the player stays and is dropped if he has left for the water.
        Assert.Equal(!leaves, Living<DailyBonusEvent>.One is not null);
    }

    [Fact]
    public void A_stamp_that_had_no_time_to_be_seen_is_new_at_the_next_arrival()
    {
        var window = OpenBehindWindow();
        // Sets the flow back to asking, as a new arrival would. The second answer has newMail 0,
        // so the mailbox in the message can only come from the first one, which nobody has seen.
        Hub.CheckDailyFlow = SelectMapControl.Ask;
        GameLoop.Step(3);
        server.Answer(4012, """{"ret":2,"data":{"newMail":0,"conCount":3}}""");
        GameLoop.Step(3);

        window.SetActive(false);
        GameLoop.Step(3);
        Assert.Contains("mailbox", Living<DailyBonusEvent>.One!.lowerMessage.Text);
    }

    /// <summary>A new stamp has come meanwhile.</summary>
    SceneObject OpenBehindWindow()
    {
        var window = StageInfoPopup.Instance!.goQuestInfo;
        Open();
        // The window opens after the lobby has asked and before the answer comes, so the present
        // finds the screen taken.
        window.SetActive(true);
        GameLoop.Step(3);
        server.Answer(4012, """{"ret":1,"data":{"newMail":1,"conCount":3}}""");
        GameLoop.Step(5);
        return window;
    }

    /// <summary>The lobby under the store must not try its luck too.</summary>
    [Fact]
    public void One_visit_of_ten_to_the_store_brings_an_offer()
    {
        ExtRandom.Seed(7);
        server.Replies[4012] = """{"ret":2,"data":{"newMail":0,"conCount":3}}""";
        server.Replies[8003] = """{"ret":2}""";
        Open();
        GameLoop.Step(20);
        // Counted after the lobby has had its 20 steps, so a request from the arrival itself is
        // left out.
        var before = Offers();
        for (var visit = 0; visit < 400; visit++)
        {
            SpecialPackageMgr.Instance!.ShowSpecialPack();
            GameLoop.Step(3);
        }
        // One in ten of 400 visits makes about 40. If the lobby tried its luck as well there would
        // be about 80, above the upper limit. The seed keeps the count the same from run to run.
        Assert.InRange(Offers() - before, 20, 60);

        int Offers() => server.Packets.Count(static packet => packet == 8003);
    }

    /// <summary>Nobody could close the first of two posters.</summary>
    [Fact]
    public void An_offer_that_lobby_and_store_ask_for_at_once_comes_once()
    {
        server.Replies[8003] = """{"ret":1,"data":{"pIndex":1,"price":33000,"URL":"offer.png","pList":[]}}""";
        Open();
        var offers = SpecialPackageMgr.Instance!;
        offers.CheckSpecialPackageList();
        offers.CheckSpecialPackageList();
        GameLoop.Step(20);
        Assert.NotNull(Living<SpecialPackageItem>.One);
        // One close must leave nothing behind; with two posters, one would remain.
        offers.OnClickClose(null!);
        Assert.Null(Living<SpecialPackageItem>.One);
    }

    [Fact]
    public void A_message_holds_the_arrival_back()
    {
        // The message must be up before the lobby opens, since the lobby asks for the present
        // within the first frames.
        Hub.popup_control.ShowGeneralPopup(PopupType.OK, 32);
        Open();
        Assert.DoesNotContain(4012, server.Packets);

        Hub.popup_control.HideGeneralPopup();
        GameLoop.Step(2);
        Assert.Contains(4012, server.Packets);
    }

    [Fact]
    public void Pages_go_round_and_a_foreign_map_shows_the_first()
    {
        // Stage 200 is not among the lobby's maps, so the lobby falls back to 101.
        Hub.selectMapControl.currStage = 200;
        Open();
        Assert.Equal(101, Lobby.m_iCurrnetMapIndex);

        // False turns back and true turns on. Going back from the first map leads round to 116,
        // which is still locked, and one page on leads to 101 again.
        Hub.ChangeSelectMapPage(false);
        Assert.Equal((116, false), (Lobby.m_iCurrnetMapIndex, Lobby.mapItem.goButtonDay.TakesInput));
        Hub.ChangeSelectMapPage(true);
        Assert.Equal((101, true), (Lobby.m_iCurrnetMapIndex, Lobby.mapItem.goButtonDay.TakesInput));
    }

    /// <summary>At midnight the league ends, and with it the invitation.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_turns_back_from_a_duel_finds_the_maps_as_they_were(bool isMidnight)
    {
        Open();
        // The first turn leads from 101 to 102. If the way back kept that place, the next turn
        // shows 103; a lobby that had started over would show 102.
        Hub.ChangeSelectMapPage(true);
        Hub.GoRivalBattle();
        if (isMidnight)
            Hub.Prepare_grp.m_PrepareWindow.BeginDay();
        else
            Hub.ShowOFF_Prepare();
        Assert.False(Hub.IsRootShown(VeskUI_Control.RootPrepare));
        Hub.ChangeSelectMapPage(true);
        Assert.Equal(103, Lobby.m_iCurrnetMapIndex);
    }

    [Fact]
    public void A_water_that_the_road_has_opened_can_be_entered_at_once()
    {
        Open();
        Hub.ChangeSelectMapPage(true);
        Assert.False(Lobby.mapItem.goButtonDay.TakesInput);

        // Index 1 belongs to the second map, 102, which is on show. ChangeView must follow, as it
        // brings the button up to date with the quest.
        Hub.mainQuest_Mamanger.lastQuestID = Hub.mainQuest_Mamanger.openMapQuestNumber[1];
        Lobby.ChangeView(MapSelectKind.SELECTMAP);
        Assert.True(Lobby.mapItem.goButtonDay.TakesInput);
    }

    [Theory]
    [InlineData(2, "")]
    [InlineData(3, "free")]
    [InlineData(10, "free contest")]
    [InlineData(39, "free contest rival")]
    [InlineData(40, "free contest rival attack")]
    public void Modes_open_along_the_road(int cleared, string open)
    {
        Open();
        // Quest numbers start from 1000, so 39 cleared makes 1039 and leaves the time attack
        // locked, while 1040 opens it. The locks follow when RefreshModes is called.
        Hub.mainQuest_Mamanger.lastQuestID = 1000 + cleared;
        Lobby.RefreshModes();

        (string, ModeLock)[] modes = [("free", Lobby.freeFisningGrp), ("contest", Lobby.contestGrp), ("rival", Lobby.rivalGrp), ("attack", Lobby.timeAttackGrp)];
        Assert.Equal(open, string.Join(' ', modes.Where(mode => !mode.Item2.goLock.ActiveSelf).Select(mode => mode.Item1)));
    }

    /// <summary>The back key leads from the road and the maps to the menu, also when it comes in the middle of a change.</summary>
    [Theory]
    [InlineData(MapSelectKind.ROAD, 2)]
    [InlineData(MapSelectKind.ROAD, 80)]
    [InlineData(MapSelectKind.SELECTMAP, 2)]
    [InlineData(MapSelectKind.SELECTMAP, 80)]
    public void The_menu_comes_back(MapSelectKind view, int frames)
    {
        Open();
        Lobby.ChangeView(view);
        // Two frames leave the change of view half done, 80 let it finish; the back key must lead
        // to the same menu from both.
        GameLoop.Step(frames);
        Lobby.CheckBackKey();
        GameLoop.Step(80);

        Assert.Equal(0, Lobby.goLobby.LocalPosition.X);
        Assert.True(Lobby.goMapBG.ActiveSelf && Hub.Root_Side_Menu.ActiveSelf);
        Assert.False(Lobby.goMapInfo.ActiveSelf || Lobby.roadGrp.root.ActiveSelf || Hub.RoadMenuGrp.root.ActiveSelf);
    }

    /// <summary>Also at the first view, when they have never faded out.</summary>
    [Fact]
    public void The_maps_fade_in_from_nothing()
    {
        Open();
        Lobby.ChangeView(MapSelectKind.SELECTMAP);
        Wait(static () => Lobby.goMapInfo.ActiveSelf);
        // Read as soon as the maps become active: an alpha near 1 here would mean that they flash
        // up before they fade in.
        Assert.InRange(Lobby.goMapInfo.Get<Widget>()!.Alpha, 0, 0.5f);
    }

    [Theory]
    [InlineData(1, 0, 1, 1, -1, true)]
    [InlineData(1, 2, 0, 1, 1, false)]
    [InlineData(1, 3, 4, 4, 2, false)]
    [InlineData(3, 0, 0, 1, 3, false)]
    [InlineData(3, 1, 1, 1, 4, false)]
    public void Stages_show_their_stars_and_what_can_be_claimed(int type, int stars, int count, int goal, int mark, bool prize)
    {
        var quest = new QuestData { qType = type, endCount = stars, questCount = count, goalCount = goal };
        // endCount carries the stars. For type 1 without stars, a count of 1 that meets its goal
        // of 1 gives mark -1 and a prize; with 3 stars and 4 of 4 the mark is 2 and nothing is
        // left to claim. In the rows of type 3 even a goal that is met brings no prize.
        Assert.Equal((mark, prize), (RoadPoint.Mark(quest), RoadPoint.HasPrize(quest)));
    }

    static void Open()
    {
        // The change of scene does not take effect at once, so the panel is awaited first. The
        // three steps after it let the arrival begin.
        GameMain.Instance!.ChangeScene(GameMain.SceneNum.MapSelect);
        Wait(() => SelectMapPanel.Instance is not null);
        GameLoop.Step(3);
    }
}
