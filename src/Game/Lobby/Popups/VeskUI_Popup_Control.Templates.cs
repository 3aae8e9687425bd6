using Ostrelle.Engine;

namespace Ostrelle.Game;

// Popups that are made when they are needed and end when they are closed.
public sealed partial class VeskUI_Popup_Control
{
    public SceneObject? PopupPoint;
    public VFX_Spend? spendBucks, spendCoins;
    public bool IsCheckQuest;

    /// <summary>0 plain, 1 in a fight, 2 the lure may be lost, 3 more power is offered.</summary>
    public int pause_show_state;

    /// <summary>The pause ends: back to the shore, or with the cast given up.</summary>
    public bool pause_end, pause_end_destory_lure;

    public void CelebrateRank(int before, int now) { }
    public bool IsQuestInfoShown => false;
    public void SetLocalizeChange(int kind) { }
    public void BaseBucksSync(int bucks) { }
    public void OpenTimeAttackPopup() => ComingSoon.Show();
    public void ShowSetting() => ComingSoon.Show();
    public bool ShowExitPopup() => false;
    public bool SetPopupKeyEvent() => false;
    public bool CheckSettingBackKey() => false;
    public bool CheckBackKeyQuest_030() => false;
    public bool CheckBackKeySellFish() => false;
    public bool CheckBackKeySellFish_SelectMap() => false;
    public bool CheckBackKeySellFish_BattleMapAniPlay() => false;
    public bool CheckBackKeyUpgradeFishTank() => false;
    void StartPowerUp() { }
}
