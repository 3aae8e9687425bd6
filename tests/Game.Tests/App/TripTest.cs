using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>Onto the water and back, by the game's own scene changes.</summary>
public sealed class TripTest : NetTest
{
    public TripTest() => Platform.Web = new CannedServer();

    [Fact]
    public void The_end_of_a_contest_leads_back_to_the_lobby()
    {
        Hub.m_bIsTournament = true;
        GameMain.Instance!.ChangeScene(GameMain.SceneNum.Battle);
        GameLoop.Step(200);
        Assert.True(Hub.popup_control.IsGeneralPopupShown);

        Hub.popup_control.SetPopup_KeyPressEvent("3_positive_btn_ok");
        GameLoop.Step(200);
        Assert.Equal(GameMain.SceneNum.MapSelect, GameMain.Instance!.CurrentScene);
    }
}
