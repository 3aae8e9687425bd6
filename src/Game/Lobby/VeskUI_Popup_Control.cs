/*
 * Gives callers a popup controller whose methods here have no effect: the void ones return at
 * once, and the bool ones answer false, as does IsQuestInfoShown. The one state kept here is
 * IsCheckQuest, a plain field that callers set and read directly.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The popup controller: the general popup with its answer, and the feature popups.</summary>
public sealed partial class VeskUI_Popup_Control : Component
{
    public bool IsCheckQuest;
    public void CelebrateRank(int before, int now) { }
    public bool IsQuestInfoShown => false;
    public void SetLocalizeChange(int kind) { }
    /// <summary>
    /// Takes the number of a message; the overload below takes the finished text.
    /// </summary>
    public void ShowGeneralPopup(PopupType type, int message) { }
    public void ShowGeneralPopup(PopupType type, string text) { }
    public void HideGeneralPopup() { }
    public void ShowTrialPay_earned(int bucks) { }
    public void BaseBucksSync(int bucks) { }
    public void OpenTimeAttackPopup() { }
    public bool ShowExitPopup() => false;
    public bool SetPopupKeyEvent() => false;
    public bool CheckSettingBackKey() => false;
    public bool CheckBackKeyQuest_030() => false;
    public bool CheckBackKeySellFish() => false;
    public bool CheckBackKeySellFish_SelectMap() => false;
    public bool CheckBackKeySellFish_BattleMapAniPlay() => false;
    public bool CheckBackKeyUpgradeFishTank() => false;
}
