using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Ostrelle.Server;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>The network client and the model it fills, without a window or a screen.</summary>
[Collection("Game")]
public abstract class NetTest : IDisposable
{
    readonly string profile = Directory.CreateTempSubdirectory("ostrelle-net-").FullName;
    GameServer? server;

    protected NetTest()
    {
        GameLoop.Reset();
        Platform.UseProfile(profile);
        GameContent.Register();
        Scenes.LoadAlone("MainScene");
        GameLoop.Step(3);
        Player.Reset();
        Data.mIDFA = "a-test-machine";
        GlobalData.Str_Server_Ip = "127.0.0.1";
    }

    protected static GlobalData Data => GlobalData.Instance();
    protected static Player Player => Player.Instance;
    protected static VeskUI_Control Hub => VeskUI_Control.instance;
    protected static VeskFacebook_Json Net => Hub.facebook_json;

    /// <summary>Puts a real game server behind the client, with a new folder and free ports.</summary>
    protected void StartServer(Func<ServerOptions, ServerOptions>? choose = null)
    {
        var options = new ServerOptions(Directory.CreateDirectory(Path.Combine(profile, "server")).FullName) { FirstPort = 0 };
        server = GameServer.Start(choose?.Invoke(options) ?? options);
        ServerLink.Use(server.Ports, server.Key);
        Platform.Web = new WebRequests();
    }

    /// <summary>What the title and the login do: the checks, the login, and the questions that follow it.</summary>
    protected void StartGame()
    {
        Net.GetServerStateAndAd();
        Wait(() => Data.m_iServer_State_check_Step == 1);

        Data.userIndexID = LogIn().data.userindex;

        Net.Game_GetQuestList();
        Net.Energy_Sync();
        Net.GetDailyMissionList();
        Net.SetJsonData(5017, false);
        Wait(() => Net.get4008Complete && Net.result_Json_2040 != null);
    }

    /// <summary>The player as the server holds them.</summary>
    protected static Result_4020 LogIn()
    {
        Result_4020? login = null;
        // the title may be logging in, too
        Net.Send(new(4022, new Json_4022 { userid = "-1", socialType = -1, username = "0", firstname = "0", profileURL = "0" })
        {
            Locks = true, Waits = true, OnReturn = text => login = Json.Read<Result_4020>(text),
        });
        Wait(() => login != null);
        return login!;
    }

    /// <summary>No guide explains what a test does.</summary>
    protected static void SkipLessons()
    {
        for (var lesson = 0; lesson < TutorialMgr.Lessons; lesson++)
            TutorialMgr.Instance!.SetEndFlag(lesson, true);
        TutorialMgr.Instance!.CloseTutorial();
    }

    protected static void Wait(Func<bool> done)
    {
        for (var i = 0; !done(); i++)
        {
            Assert.True(i < 2000, "nothing happens any more");
            GameLoop.Step();
            if (i > 20)
                Thread.Sleep(2);
        }
    }

    public virtual void Dispose()
    {
        GameLoop.Reset();
        Platform.Web = new WebRequests();
        server?.Dispose();
        Directory.Delete(profile, recursive: true);
        GC.SuppressFinalize(this);
    }
}
