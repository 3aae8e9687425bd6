using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>Onto the water and back, by the game's own scene changes.</summary>
public sealed class TripTest : NetTest
{
    readonly CannedServer server = new();

    public TripTest() => Platform.Web = server;

    /// <summary>It is told after the answer to whatever the player has just paid, which would take its place.</summary>
    [Fact]
    public void The_end_of_a_contest_leads_back_to_the_lobby()
    {
        const int paid = 5000;
        Hub.m_bIsTournament = true;
        GameMain.Instance!.ChangeScene(GameMain.SceneNum.Battle);
        Net.Send(new(paid) { Locks = true, Apply = static _ => { } });
        GameLoop.Step(200);
        Assert.False(Hub.popup_control.IsGeneralPopupShown);
        server.Answer(paid, """{"ret":1}""");
        GameLoop.Step(4);
        Assert.True(Hub.popup_control.IsGeneralPopupShown);

        Hub.popup_control.SetPopup_KeyPressEvent("3_positive_btn_ok");
        GameLoop.Step(200);
        Assert.Equal(GameMain.SceneNum.MapSelect, GameMain.Instance!.CurrentScene);
    }
}
