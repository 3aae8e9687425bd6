namespace Ostrelle.Game;

// What the fight shows, and what reels add.
public sealed partial class VeskUI_Control
{
    public Class_TensionGauge_grp TensionGague_grp = null!;

    public void ShowBattleBase() => ShowSelectMap();
    public void ShowBattleCast() => ShowRoot(RootUpperBar, false);
    public void ShowBattleLure() => Root_Battle_Pause_Btn.SetActive(!NoUIBattle);
    public void ShowBattleGauge() => ShowRoot(RootGauges, true);
    public void ShowSetTheHookGague() => ShowRoot(RootHook, true);
    public static bool IsRareFish(int fishID) => GlobalData.IsRareFish(fishID);

    public void ShowMeterFt(bool bShow) => SetLineFeet(0);

    /// <summary>The line's length in whole metres.</summary>
    public void SetLineFeet(int feet) { }
    public void SetLineFeetMeter(int feet) { }

    /// <summary>1 starts the rage's sign, 0 hides it.</summary>
    public void SetTensionBarGuard(int state)
    {
        if (state == 1)
            TensionGague_grp.crazyIndicator.StartCrazy();
        else if (state == 0)
            TensionGague_grp.crazyIndicator.HideCrazy();
    }

    /// <summary>The tension's part of what the line holds.</summary>
    public void SetTensionValue(float v, bool isMakeSetTheHook) => TensionGague_grp.Tension_gauge.FillAmount = v;
    public void ShakeTensionOnce() { }
    public void SetTensionFishGrade(int lv) { }
    public void ShowOnGaugeFish(int kind, string name, int fishID) { }
    public void ShowOffGaugeFish() { }

    public bool IsDecreaseDur() => IsNormalBattle;
    public bool IsCheckBattleEquip() => IsNormalBattle;
    public bool IsFreeFishing() => IsNormalBattle && !m_bIsBattleQuest && !m_bIsTournament;
}
