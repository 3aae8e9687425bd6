/*
 * Plays the game without a window against a GameServer of its own, from the title scene on. The
 * constructor sets up profile, content, server and link, and only then loads the title, because
 * the login starts from there. Tests set a fault on the shared FaultyWeb before the packet in
 * question is sent, then step until a state is reached, with a limit in game seconds. Presses call
 * a widget's Pressed directly, so where reach matters UiTree.Hit is asked as well. Game, platform
 * and global data are static, which is why Dispose puts them back.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Server;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>From the title to the lobby and about in it, as a player would, with the real server.</summary>
[Collection("Game")]
public sealed class LoginTest : IDisposable
{
    const int ExitQuestion = 81;

    readonly string folder = Directory.CreateTempSubdirectory("ostrelle-login-").FullName;
    readonly GameServer server;
    readonly FaultyWeb web = new();

    public LoginTest()
    {
        GameLoop.Reset();
        Platform.UseProfile(Path.Combine(folder, "player"));
        GameContent.Register();
        // The first port is given as 0, so the ports in use, and the key, are read back from the
        // started server for the link.
        server = GameServer.Start(new ServerOptions(folder) { FirstPort = 0 });
        ServerLink.Use(server.Ports, server.Key);
        Platform.Web = web;
        Scenes.LoadAlone("Title_New");
    }

    /// <summary>
    /// The map panel can exist while the title is still loaded, so both are asked.
    /// </summary>
    static bool IsInLobby => SelectMapPanel.Instance is not null && !Scenes.IsLoaded("TitleScene");
    static VeskUI_Popup_Control Popups => VeskUI_Control.instance.popup_control;
    static bool IsAskedToLeave => Popups is { IsGeneralPopupShown: true, m_iGeneral_kind: ExitQuestion };

    /// <summary>The button that leaves the game, if the player can see and reach it.</summary>
    static Widget? WayOut => UiTree.Shown.FirstOrDefault(widget => widget.Object.Name is "2_ok_btn" or "3_positive_btn_ok"
        && UiTree.Hit(new Vector2(widget.Object.Position.X, widget.Object.Position.Y)) == widget);

    [Theory]
    [InlineData(2080, Fault.Dead, 4)]
    [InlineData(2080, Fault.Silent, 14)]
    [InlineData(2003, Fault.Refusing, 4)]
    [InlineData(2081, Fault.Garbled, 4)]
    [InlineData(2010, Fault.Refusing, 8)]
    [InlineData(4022, Fault.Silent, 18)]
    [InlineData(5003, Fault.Garbled, 8)]
    [InlineData(5002, Fault.Refusing, 8)]
    [InlineData(7404, Fault.Refusing, 8)]
    public void A_server_that_fails_is_told_and_can_be_left(int packet, Fault fault, int seconds)
    {
        (web.Packet, web.Fault) = (packet, fault);
        // A silent packet gets 10 seconds more than one that fails at once, 14 against 4 and 18
        // against 8, because nothing is told before the request's own limit has run out.
        StepUntil(() => WayOut is not null, seconds);

        // WayOut has already made sure that a press at this place would reach the button.
        WayOut!.Pressed!(WayOut.Object);
        Assert.True(GameLoop.IsQuitting);
    }

    /// <summary>The player may take their time to read about it.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(0, true)]
    public void An_update_can_wait_unless_the_server_insists(int access, bool isForced)
    {
        (web.Packet, web.Fault) = (2010, Fault.Refusing);
        // ACCESS is filled in by Replace, so the braces of the JSON need no escaping. An access of
        // 0 is the forced update, 1 the one that can wait.
        web.Refusal = """{"ret":1,"error":0,"data":{"adStatus":0,"access":ACCESS,"fbStatus":0,"curServerVer":104}}""".Replace("ACCESS", $"{access}");
        StepUntil(() => Living<Maintenance>.One is not null, 8);
        // Forty seconds of game time, in which no general popup may come up over the notice.
        Wait(40);
        Assert.False(Popups.IsGeneralPopupShown);

        PressEscape();
        // Escape on a forced update quits the game; otherwise it only closes the notice, and the
        // login goes on to the lobby.
        Assert.Equal(isForced, GameLoop.IsQuitting);
        if (!isForced)
            StepUntil(() => IsInLobby, 4);
    }

    [Theory]
    [InlineData(80, "GoCafeBtn", "https://example.org/news")]
    [InlineData(81, "GoAsk", "https://example.org/customer/")]
    public void The_notice_that_the_server_rests_leads_to_its_page(int code, string button, string page)
    {
        GlobalData.CustomerPage = "https://example.org/customer/";
        var opened = new List<string>();
        // An opened page lands in the list.
        Platform.Links = new(opened.Add);
        (web.Packet, web.Fault) = (2010, Fault.Refusing);
        // Both rows send the news address, but only code 80 leads there. Code 81 has to take the
        // CustomerPage set above.
        web.Refusal = """{"ret":CODE,"error":0,"data":{"server_msg":"Rest","server_long_msg":"Soon back","start_time":1,"end_time":2,"URL":"https://example.org/news"}}""".Replace("CODE", $"{code}");
        StepUntil(() => Living<Maintenance>.One is not null, 8);
        Wait(1);

        var link = UiTree.Shown.First(widget => widget.Object.Name == button);
        // Nothing may cover the button, or the direct call below would prove nothing about a real
        // press.
        Assert.Same(link, UiTree.Hit(new Vector2(link.Object.Position.X, link.Object.Position.Y)));
        link.Pressed!(link.Object);
        Assert.Equal([page], opened);
    }

    [Fact]
    public void The_title_leads_to_the_lobby_again_and_again()
    {
        for (var visit = 0; visit < 2; visit++)
        {
            StepUntil(() => IsInLobby, 12);
            // Sorted by name, so the order in which the scenes were loaded doesn't matter.
            Assert.Equal(["MainScene", "SceneMapSelect_New"], Scenes.Names.Where(Scenes.IsLoaded).Order());
            SocialMgr.Instance!.SignOutGame();
            StepUntil(() => Title.Instance is not null && GameMain.Instance is null, 1);
        }
    }

    /// <summary>
    /// Goes to the lobby four times: as a guest who then makes an account, as a new guest after
    /// signing out, as that same guest after leaving an unanswered question, and at last with the
    /// account. Nickname and login_SocialType tell who is playing; the type is -1 for a guest and 2
    /// with the account.
    /// </summary>
    [Fact]
    public void An_account_brings_the_progress_back()
    {
        StepUntil(() => IsInLobby, 12);
        var name = GameMain.NICKNAME;
        AccountForm.Send(web, "NewAccountBtn");
        StepUntil(() => Popups.IsGeneralPopupShown, 5);
        Assert.Equal(126, Popups.m_iGeneral_kind);
        Assert.Equal(name, GameMain.NICKNAME);

        SocialMgr.Instance!.SignOutGame();
        StepUntil(() => GameMain.Instance is null, 1);
        StepUntil(() => IsInLobby, 12);
        Assert.Equal((false, -1), (SocialMgr.Instance!.IsGameCenterConnect(), GlobalData.Instance().login_SocialType));
        var guest = GameMain.NICKNAME;
        Assert.NotEqual(name, guest);

        // who leaves the game at the question whether to switch has not said yes
        AccountForm.SendFromOffer(web, "SignInBtn");
        StepUntil(() => Popups.IsGeneralPopupShown, 5);
        // Loading the title leaves the question unanswered, so the next login must still bring the
        // guest.
        Scenes.LoadAlone("Title_New");
        StepUntil(() => GameMain.Instance is null, 1);
        StepUntil(() => IsInLobby, 12);
        Assert.Equal((guest, -1), (GameMain.NICKNAME, GlobalData.Instance().login_SocialType));

        AccountForm.Send(web, "SignInBtn");
        // The sign-in leaves the lobby by itself, which is seen by GameMain going away.
        StepUntil(() => GameMain.Instance is null, 5);
        StepUntil(() => IsInLobby, 12);
        Assert.Equal((name, 2), (GameMain.NICKNAME, GlobalData.Instance().login_SocialType));
    }

    /// <summary>Nobody knows then whether the request or only its answer was lost.</summary>
    [Theory]
    [InlineData(Fault.Dead)]
    [InlineData(Fault.Unheard)]
    public void A_link_without_an_answer_is_found_out_by_the_login(Fault fault)
    {
        StepUntil(() => IsInLobby, 12);
        var name = GameMain.NICKNAME;
        // Saved before the link is tried, to show that the settings come through the new login
        // too.
        SettingData.Instance.soundVolume = 0.3f;
        SettingData.Instance.SaveData();
        (web.Packet, web.Fault) = (4024, fault);
        // With Dead, packet 4024 never gets to the server; with Unheard the server receives it.
        // Either way the game goes back to the title by itself, and the next login must end with
        // the same name and type 2.
        AccountForm.Send(web, "NewAccountBtn");
        StepUntil(() => GameMain.Instance is null, 5);
        StepUntil(() => IsInLobby, 12);
        Assert.Equal((name, 2, 0.3f), (GameMain.NICKNAME, GlobalData.Instance().login_SocialType, SettingData.Instance.soundVolume));
    }

    /// <summary>Another request may hold the lock by then.</summary>
    [Theory]
    [InlineData(5017)]
    [InlineData(4013)]
    public void A_late_answer_does_not_stop_the_login(int packet)
    {
        // Each round delays the answer by one tick more, so that it falls into a different moment
        // of the login.
        for (var ticks = 1; ticks <= 5; ticks++)
        {
            (web.Packet, web.Fault, web.Ticks) = (packet, Fault.Late, ticks);
            StepUntil(() => IsInLobby, 12);
            SocialMgr.Instance!.SignOutGame();
            StepUntil(() => GameMain.Instance is null, 1);
        }
    }

    [Fact]
    public void Escape_closes_one_thing_at_a_time()
    {
        StepUntil(() => IsInLobby, 12);
        // With the lessons marked as ended, no tutorial gets in the way of the presses and keys
        // below.
        for (var lesson = 0; lesson < TutorialMgr.Lessons; lesson++)
            TutorialMgr.Instance!.SetEndFlag(lesson, true);
        // This window opens unasked and has to be closed before the lobby is bare.
        StepUntil(() => Living<DailyBonusEvent>.One is not null, 5);
        PressEscape();
        Assert.Null(Living<DailyBonusEvent>.One);

        string[] ways =
        [
            "167_info_btn", "166_Plus_btn_coin", "160_Inven_btn", "160_Shop_btn", "162_Aqua_btn", "160_Gacha_btn", "197_album_btn", "197_friend_btn",
            "197_inbox_btn", "164_Mission_btn", "197_package1_btn", "164_Chams_btn", "197_etc_btn", "7_Btn_Road",
        ];
        // Per button, the first Escape closes what it opened, the second brings the question
        // whether to leave and the third takes that back. The next round thus starts from the bare
        // lobby again.
        foreach (var way in ways)
        {
            var button = UiTree.Shown.First(widget => widget.Object.Name == way);
            button.Pressed!(button.Object);
            Wait(1.5f);
            PressEscape();
            Assert.False(IsAskedToLeave, $"{way} was still open");
            PressEscape();
            Assert.True(IsAskedToLeave, $"{way} took more than one key");
            PressEscape();
            Assert.False(IsAskedToLeave, way);
        }
    }

    [Fact]
    public void A_film_earns_its_bucks_and_then_rests()
    {
        StepUntil(() => IsInLobby, 12);
        var hub = VeskUI_Control.instance;
        hub.mainQuest_Mamanger.lastQuestID = 1010;
        // The button's visibility is settled by this call, so it is made again after the film
        // before the button is checked.
        hub.SetButtonView(1);
        var (button, bucks) = (hub.SubMenuFreeBucksBtn, Player.Instance.bucks);
        Assert.True(button.ActiveSelf);

        hub.OnClick_FreeBucks(button);
        StepUntil(() => Player.Instance.bucks > bucks, 10);
        hub.SetButtonView(1);
        Assert.False(button.ActiveSelf);
    }

    /// <summary>
    /// The key goes down and up in different ticks, and a second passes for windows to close.
    /// </summary>
    void PressEscape()
    {
        Input.Post(new(InputKind.KeyDown, Key: Key.Escape));
        web.Step();
        Input.Post(new(InputKind.KeyUp, Key: Key.Escape));
        Wait(1);
    }

    /// <summary>
    /// A part of a tick counts as a whole one: a time worth 2.5 ticks makes 3 steps.
    /// </summary>
    void Wait(float seconds)
    {
        for (var tick = 0; tick < seconds * GameTime.TicksPerSecond; tick++)
            web.Step();
    }

    /// <summary>
    /// The condition is asked before the first step and again after the last, so a state already
    /// reached costs no tick.
    /// </summary>
    void StepUntil(Func<bool> isDone, int seconds)
    {
        for (var tick = 0; !isDone(); tick++)
        {
            Assert.True(tick < seconds * GameTime.TicksPerSecond, $"nothing has come of it in {seconds} seconds");
            web.Step();
        }
    }

    public void Dispose()
    {
        // The game is reset before its server goes, and the folder is deleted last, when the
        // server no longer uses it.
        GameLoop.Reset();
        Platform.Web = new WebRequests();
        Platform.Links = new();
        GlobalData.CustomerPage = "";
        server.Dispose();
        Directory.Delete(folder, true);
    }
}
