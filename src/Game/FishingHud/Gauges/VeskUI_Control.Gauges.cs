using Ostrelle.Engine;

namespace Ostrelle.Game;

// What the fight shows: tension, the line's length, and who is on the hook.
public sealed partial class VeskUI_Control
{
    const float HighTension = 0.8f, ShakeFrom = 0.7f, Sway = 20;
    const double VibrateFrom = 0.95;
    const float NearLimit = 0.9f;

    public Class_TensionGauge_grp TensionGague_grp = null!;
    public SceneObject mReelData = null!;

    /// <summary>The device has vibrated for this height of tension.</summary>
    bool m_bWarningVib;

    /// <summary>What the line's meter shows, so that it is written only when it changes.</summary>
    (int Feet, int Limit, int Plus, int Unit) shownLine = (-1, 0, 0, 0);
    (int Feet, int Unit) shownMeter = (-1, 0);
    int shownFish;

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
        Root_RivalBattle_Pause_Btn.SetActive(NoUIBattle);
        RechargeClose();
        foreach (var root in (int[])[RootSelectMap, RootPrepare, RootPlayerInfo, RootSpare, RootResult])
            ShowRoot(root, false);
        m_iStore_TackleBox_Select_Index = -1;
    }

    public void ShowBattleGauge()
    {
        ShowRoot(RootGauges, true);
        ShowSetTheHookGague();
        MarkFish();
        SetTensionFishGrade(GameData.Instance.fishdata.level);
        TensionGague_grp.ShowBadges(m_bIndicateFish, BadgeSprite);
        TensionGague_grp.Enter();
    }

    public void ShowSetTheHookGague()
    {
        ShowRoot(RootHook, true);
        TensionGague_grp.FeverGauge.SetValue(GetPlayer.SetTheHookBarValue);
        TensionGague_grp.FeverGaugeFullGrp.ShowSlider();
    }

    // ---- the line

    public void ShowMeterFt(bool bShow)
    {
        TensionGague_grp.Meter_grp.SetActive(bShow);
        SetLineFeet(0);
    }

    /// <summary>The line's length in whole metres, and what it can hold. Near that the number flashes.</summary>
    public void SetLineFeet(int feet)
    {
        var limit = (int)(GetPlayer.GetEquippedLineData()?.SnapDistance ?? 0);
        var now = (feet, limit, GetPlayer.PlusLimit, SettingData.Instance.unitDistance);
        if (shownLine == now)
            return;
        shownLine = now;
        var unit = m_SourceTextData.GetFt();
        var plus = GetPlayer.PlusLimit < 1 || limit == 0 ? "" : $"({Digits(GetPlayer.PlusLimit)})";
        TensionGague_grp.Lable_Ft.Text = Digits(feet) + unit;
        TensionGague_grp.Lable_Limit_Ft.Text = $"{m_UI_SystemFont.GetLimit()} {Digits(limit)}{plus}{unit}";
        var part = limit == 0 ? 0 : (float)feet / limit;
        TensionGague_grp.ShowLine(part, isFlashing: part >= NearLimit);
    }

    /// <summary>The length of a cast, and how far the lure still is.</summary>
    public void SetLineFeetMeter(int feet)
    {
        if (shownMeter == (feet, SettingData.Instance.unitDistance))
            return;
        shownMeter = (feet, SettingData.Instance.unitDistance);
        TensionGague_grp.Label_Meter_Ft.Text = Digits(feet) + m_SourceTextData.GetFt();
    }

    string Digits(int metres) => GetDistanceValue(metres).ToString("D3");

    // ---- the tension

    /// <summary>1: the fish rages, and there is no pause until that is decided. 2: it is on guard, and the sign stays. 0: the sign goes.</summary>
    public void SetTensionBarGuard(int state)
    {
        Root_Battle_Pause_Btn.Get<Widget>()?.TakesInput = state != 1;
        if (state == 1)
            TensionGague_grp.crazyIndicator.StartCrazy();
        if (state != 0)
            return;
        TensionGague_grp.crazyIndicator.HideCrazy();
        BattleUI.Instance?.BlockCrazy_indicator.SetActive(false);
    }

    /// <summary>The tension's part of what the line holds.</summary>
    public void SetTensionValue(float v, bool isMakeSetTheHook)
    {
        var before = TensionGague_grp.Tension_gauge.FillAmount;
        TensionGague_grp.ShowTension(v);
        ShakeTensionBar(v, before);
        TensionGague_grp.Tension_warning.SetActive(v >= HighTension);
        if (v < VibrateFrom)
            m_bWarningVib = false;
        else if (!m_bWarningVib && SettingData.Instance.vibration == 1)
        {
            Platform.Vibrate();
            m_bWarningVib = true;
        }
    }

    public void ShakeTensionOnce() => TensionGague_grp.Jolt.Restart();

    /// <summary>Rising tension pulls the gauge down a little, falling lets it go.</summary>
    void ShakeTensionBar(float v, float before)
    {
        var moved = TensionGague_grp.goMoveGauge;
        var goal = v > before ? -Sway : 0;
        var y = moved.LocalPosition.Y;
        moved.LocalPosition = moved.LocalPosition with { Y = y + (goal - y) * MathF.Abs(v - before) };
        if (v > ShakeFrom)
            TensionGague_grp.Shake.SetShakeVal(v);
        else
            TensionGague_grp.Shake.ResetShakeVal();
    }

    // ---- the fish

    public void SetTensionFishGrade(int lv)
    {
        for (var i = 0; i < TensionGague_grp.FishGarde_grp.Length; i++)
            TensionGague_grp.FishGarde_grp[i].SetActive(i == lv);
    }

    /// <summary>The small picture beside the gauge. Kind 1 is a fish, 0 a thing, whose model has the given name.</summary>
    public void ShowOnGaugeFish(int kind, string name, int fishID)
    {
        var view = TensionGague_grp.FishPrf;
        view.Object.SetActive(true);
        if (shownFish == fishID)
            return;
        shownFish = fishID;
        var record = kind == 1 ? GlobalData.Instance().GetFishLoadPathFromID(fishID) : null;
        view.Model = record?.prefabPath ?? name;
        view.Rotation = record?.fishAlbumRotation ?? default;
    }

    public void ShowOffGaugeFish() => TensionGague_grp.FishPrf.Object.SetActive(false);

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

    // ---- what kind of trip it is

    public bool IsDecreaseDur() => IsNormalBattle;
    public bool IsCheckBattleEquip() => IsNormalBattle;
    public bool IsFreeFishing() => IsNormalBattle && !m_bIsBattleQuest && !m_bIsTournament;
}
