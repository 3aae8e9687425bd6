using Ostrelle.Engine;

namespace Ostrelle.Game;

// What the fight shows, and what reels add.
public sealed partial class VeskUI_Control
{
    public Class_TensionGauge_grp TensionGague_grp = null!;

    /// <summary>The marks of items 408, 409 and 410 in the middle of the screen.</summary>
    public SceneObject[] Buff_Middle_grp = [];
    public SceneObject mReelData = null!;

    /// <summary>The rod is ready: the menus of the water, without the lobby's bar.</summary>
    public void ShowBattleBase()
    {
        ShowSelectMap();
        ShowRoot(RootGauges, false);
        ShowUpUI(RechargePurchase.Instance is { IsActive: true });
    }

    public void ShowBattleCast()
    {
        ShowUpUI(false);
        SetButtonView(0);
    }

    public void ShowBattleLure()
    {
        SetButtonView(0);
        Root_Battle_Pause_Btn.SetActive(!NoUIBattle && !TutorialMgr.IsPlayingTutorial);
        RechargeClose(false);
        foreach (var root in (int[])[RootSelectMap, RootPrepare, RootPlayerInfo, RootSpare, RootResult])
            ShowRoot(root, false);
        m_iStore_TackleBox_Select_Index = -1;
    }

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

    /// <summary>Lets go of the small fish beside the gauge: the next cast brings another.</summary>
    public void ClearGaugeFish() { }

    public void SetBuffIcon(int item, bool isFishing) { }
    public void ShowBuffCount(int item, int count) { }

    /// <summary>A bonus of the chosen reel skin: 0 power, 1 tension, 2 fever points, 3 seconds of power mode, 4 reeling, 5 experience.</summary>
    public float GetReelPlus(int kind) => mReelData.Children.ElementAtOrDefault(SettingData.Instance.reelSkinType)?.Get<ReelData>() is not { } reel ? 0
        : kind switch
        {
            0 => reel.powerPlus,
            1 => reel.tensionPlus,
            2 => reel.flickActionPlus,
            3 => reel.flickTimePlus,
            4 => reel.reelPerfPlus,
            5 => reel.expGetPlus,
            _ => 0,
        };

    public bool IsDecreaseDur() => IsNormalBattle;
    public bool IsCheckBattleEquip() => IsNormalBattle;
    public bool IsFreeFishing() => IsNormalBattle && !m_bIsBattleQuest && !m_bIsTournament;
}
