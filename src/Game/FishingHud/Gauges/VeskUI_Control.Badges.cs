using Ostrelle.Protocol;

namespace Ostrelle.Game;

// What is special about the fish on the hook, told by a row of badges.
public sealed partial class VeskUI_Control
{
    const int ContestBadge = 0, QuestBadge = 1, RareBadge = 2, SizeBadge = 3, DailyBadge = 4, GoldBadge = 5, BingoBadge = 6;

    /// <summary>Set at the beginning of a fight; the result shows them again.</summary>
    public bool[] m_bIndicateFish = new bool[7];

    /// <summary>1 when a larger one than ever is on the hook, 0 when it is the first of its kind.</summary>
    public int m_iIndicateKindNew;

    /// <summary>Once in each fight, as it also decides whether the fish brings a bingo ticket.</summary>
    void MarkFish()
    {
        var badges = m_bIndicateFish;
        Array.Clear(badges);
        var fish = GameData.Instance.fishdata;
        if (!IsNormalBattle || fish.id >= FishRules.FirstItem)
            return;
        var best = GetPlayer.GetBestFishSize(fish.index);
        badges[SizeBadge] = fish.id < 800 && best < fish.Size;
        m_iIndicateKindNew = best > 0 ? 1 : 0;
        badges[ContestBadge] = IsContestFish(fish.id);
        badges[RareBadge] = GlobalData.IsRareFish(fish.id);
        badges[BingoBadge] = EventManager.Instance?.mBingoEvent.MakeBingoEventFish(fish.level) == true;
        if (fish.id is FishRules.GoldFish or FishRules.BigGoldFish)
            badges[GoldBadge] = true;
        else if (m_bIsBattleQuest)
            badges[QuestBadge] = mainQuest_Mamanger.IsQuestFish(GameData.Instance.mapIndex, fish.level, fish.id);
        else
            badges[DailyBadge] = DailyAlbum.Instance?.isDailyFish(fish.id, fish.level) == true;
    }

    /// <summary>Some contests count every fish, others only one kind.</summary>
    bool IsContestFish(int fish) => m_bIsTournament && mTournamentDataMgr.CurrentTournament is { tIsOpen: true } contest
        && contest.tMap == GameData.Instance.mapIndex && (contest.tType is not (1 or 3) || contest.tFish == fish);

    string BadgeSprite(int badge) => badge switch
    {
        ContestBadge => "con_contest",
        QuestBadge => "con_q0",
        RareBadge => GameData.Instance.fishdata.id < FishRules.FirstBoss ? "con_rare" : "con_boss",
        SizeBadge => m_iIndicateKindNew == 0 ? "con_new" : "con_big",
        DailyBadge => "con_daily",
        GoldBadge => GameData.Instance.fishdata.id == FishRules.GoldFish ? "con_goldfish0" : "con_goldfish1",
        _ => $"bingo_{EventManager.Instance!.mBingoEvent.m_iBingoFishTicket - 1}",
    };
}
