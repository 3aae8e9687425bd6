using Ostrelle.Engine;

namespace Ostrelle.Game;

public sealed partial class VeskUI_Control
{
    /// <summary>The card is full: on its buttons in the lobby and on the water.</summary>
    public SceneObject[] RedDot_DailyAlbum = [];

    /// <summary>From the daily card straight to the water where the fish lives.</summary>
    public void goDailyAlbumMap(int mapID)
    {
        DailyAlbum.Instance?.CheckBackKey();
        selectMapControl.currStage = mapID;
        m_bIsTournament = m_bIsBattleQuest = false;
        m_bBlockCheck = true;
        if (!IsInBattle)
        {
            OnClickGoFishing();
            return;
        }
        ChooseEnergyCode();
        GetGameMain.IsChagneBattleMap = true;
        GetGameMain.ChangeScene(GameMain.SceneNum.Battle);
    }
}
