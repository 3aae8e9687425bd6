using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What many screens share: the watch over the network, reminders, the player's card, sound on and off.</summary>
public sealed partial class VeskUI_Control
{
    const int GachaAlarm = 1, TournamentAlarm = 2;

    public SceneObject PlayerInfoPoint = null!;
    public SceneObject? TempPlayerInfo_frefab2;
    public long GetFaceBookUserID_Long { get; set; } = -1;
    public string GetUserFirstName { get; set; } = "";

    bool isNetError;
    float tempSoundVolume;

    /// <summary>Without a server the fight rests; the notice goes away by itself when the server answers again.</summary>
    public void CheckNetworkReachable()
    {
        var isReachable = facebook_json.IsServerReachable;
        if (isReachable && isNetError)
            popup_control.HideGeneralPopup();
        if (!isReachable && !isNetError)
        {
            popup_control.ShowGeneralPopup(PopupType.None, MessageBook.Failed);
            if (IsInBattle && StateManager.Instance is { gameState: eState.Lure or eState.Battle })
                PauseBattle();
        }
        isNetError = !isReachable;
    }

    public void CancelTournamentAlram() => Support.cancelAlarm(TournamentAlarm);
    public void CancelGotchaAlram() => Support.cancelAlarm(GachaAlarm);

    /// <summary>Reminds of the next tournament, unless that is at night.</summary>
    public void SetTournamentAlram()
    {
        var delay = Platform.Preferences.GetInt("ARSTATE", 1) == 0 || mainQuest_Mamanger.lastQuestID < RoadRules.OpensContests
            ? null
            : TournamentDelay(ServerClock.LocalNow.TimeOfDay, mTournamentDataMgr.tTimeList);
        if (delay is { } seconds)
            Support.setAlarm(TournamentAlarm, seconds, m_SourceTextData.GetTournamentAlarmMsg());
        else
            CancelTournamentAlram();
    }

    /// <summary>Reminds when the special draw is free again, moved out of the night.</summary>
    public void SetGotchaAlram()
    {
        if (Platform.Preferences.GetInt("ARSTATE", 1) == 0)
        {
            CancelGotchaAlram();
            return;
        }
        var remain = ReddotManager.Instance!.specialGotchaTime - ServerClock.UtcNowMilliseconds;
        Support.setAlarm(GachaAlarm, GachaDelay(ServerClock.LocalNow, remain), m_SourceTextData.GetGotchaAlarmMsg());
    }

    /// <summary>Seconds until the next start, none before the day's first one or when it falls into the night. Start times are HHMMSS, rising.</summary>
    public static int? TournamentDelay(TimeSpan now, IReadOnlyList<int> starts)
    {
        var running = -1;
        for (var i = 0; i < starts.Count; i++)
            if (now >= TimeOfDay(starts[i]))
                running = i;
        if (running < 0)
            return null;
        var target = TimeOfDay(starts[(running + 1) % starts.Count]);
        if (target.Hours is < 8 or > 21)
            return null;
        var delay = (int)(target - now).TotalSeconds;
        return delay < 0 ? delay + 86400 : delay;

        static TimeSpan TimeOfDay(int time) => new(time / 10000, time / 100 % 100, time % 100);
    }

    public static int GachaDelay(DateTime now, long remainMilliseconds)
    {
        var wait = remainMilliseconds >= 0 ? remainMilliseconds : 1_800_000;
        var delay = (int)(wait / 1000) + 30;
        return now.AddMilliseconds(wait).Hour switch
        {
            <= 7 and var hour => delay + (8 - hour) * 3600,
            >= 22 and var hour => delay + (24 - hour) * 3600 + 28800,
            _ => delay,
        };
    }

    /// <summary>Bucks that were earned outside the game, as a decimal number.</summary>
    public void SetMessageGame(string message)
    {
        if (!int.TryParse(message, out var bucks))
            return;
        if (bucks > 0)
        {
            popup_control.BaseBucksSync(bucks);
            popup_control.ShowTrialPay_earned(bucks);
        }
        AD_GameSoundOnOff(true);
    }

    /// <summary>Silent while an advert plays, and as before afterwards.</summary>
    public void AD_GameSoundOnOff(bool play)
    {
        var settings = SettingData.Instance;
        if (!play)
        {
            tempSoundVolume = settings.soundVolume;
            settings.soundVolume = settings.musicVolume = 0;
        }
        else if (tempSoundVolume > 0)
            settings.soundVolume = settings.musicVolume = tempSoundVolume;
        settings.ApplyVolumes();
    }

    public void CreatePlayerInfo()
    {
        if (TempPlayerInfo_frefab2.Alive() is null)
            TempPlayerInfo_frefab2 = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/NrUI/", "12_playerInfo_Panel2", PlayerInfoPoint);
    }

    public void ShowPlayerInfo()
    {
        CreatePlayerInfo();
        ShowRoot(RootPlayerInfo, true);
        ShopInvenMgr.Instance?.CloseAll();
        if (IsRootShown(RootTournament))
            tournamentMgr.ViewTargetFish(false);
        RechargeClose();
    }

    public void ClosePlayerInfo()
    {
        ShowRoot(RootPlayerInfo, false);
        DestoryPlayerInfo();
        if (IsRootShown(RootTournament))
            tournamentMgr.ViewTargetFish(true);
    }

    public void DestoryPlayerInfo()
    {
        Objects.Destroy(TempPlayerInfo_frefab2);
        TempPlayerInfo_frefab2 = null;
    }

    public void ShowFriendPointPopup() => firend_Manager.ShowFriendPoints();

    /// <summary>After the fade-in: the window from which the last duel or time attack was started opens again.</summary>
    public void ReopenAfterLoading()
    {
        if (rival_Manager.OpenAfterLoading)
        {
            GetPlayer.RestoreUseItem();
            rival_Manager.OpenAfterLoading = false;
            if (rival_Manager.IsFriendBattle)
                Friend_Panel.OpenFriendPanel();
            else
                rival_Manager.ShowRivalPopup();
        }
        if (timeAttack_Manager.OpenAfterLoading)
        {
            GetPlayer.RestoreUseItem();
            timeAttack_Manager.OpenAfterLoading = false;
            popup_control.OpenTimeAttackPopup();
        }
    }
}
