using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The window of daily presents: made when it is wanted, gone when it is closed.</summary>
public sealed partial class VeskUI_Control
{
    public void ShowDailyBonus(bool isEffect)
    {
        Objects.Destroy(Living<DailyBonusEvent>.One?.Object);
        var window = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/NrUI/", "DailyBonus_Panel", UI_Root_prefab_Popup).Get<DailyBonusEvent>()!;
        // the lobby has asked before anyone can; without an answer there are no stamps yet
        window.Show(facebook_json.result_Json_4012?.data ?? new(), isEffect);
    }

    public void DestoryDailyBonusEvent()
    {
        Objects.Destroy(Living<DailyBonusEvent>.One?.Object);
        // left open over midnight, it has the next one waiting behind it
        if (CheckDailyFlow == SelectMapControl.PresentShown)
            CheckDailyFlow = SelectMapControl.DayDone;
    }
}
