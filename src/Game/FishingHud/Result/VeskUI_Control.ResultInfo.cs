/*
 * Handles what follows from a catch beyond its own figures. ShowBadges runs while the result is
 * being filled, pins the badges and tells the missions and events. BattleResultTournament is
 * called later by the last line of the opening timeline; it shows the player's place and then
 * celebrates a record. ShowResultRank fills the strip from the list of rivals or of friends.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// What the catch means to others: its badges, the player's place, and the best of its species.
public sealed partial class VeskUI_Control
{
    /// <summary>
    /// The panel must be active already, because enabling it clears the badges, and its next Update
    /// plays those pinned here. The index also picks the piece and its timeline, so it must stay
    /// below BadgeCount.
    /// </summary>
    void ShowBadges(FishData fish)
    {
        for (var badge = 0; badge < m_bIndicateFish.Length; badge++)
            if (m_bIndicateFish[badge])
                BattleResult_grp!.Tween_Result_fish.AddBadge(badge, BadgeSprite(badge));
        TellEvents(fish);
    }

    /// <summary>Who counts such fish hears of it.</summary>
    void TellEvents(FishData fish)
    {
        // One fish can carry several badges, so each flag is tested by itself.
        if (m_bIndicateFish[RareBadge])
            mDailyMissionEvent.CheckDailyMission(MissionRules.RareFish);
        if (m_bIndicateFish[DailyBadge])
        {
            mDailyMissionEvent.CheckDailyMission(MissionRules.DailyFish);
            DailyAlbum.Instance?.CheckDailyAlbum(fish.id, fish.level);
        }
        if (m_bIndicateFish[GoldBadge])
            EventManager.Instance?.mGoldFishEvent.CatchGoldFish(fish.id);
        if (m_bIndicateFish[BingoBadge])
            EventManager.Instance?.mBingoEvent.CatchBingoEventFish();
    }

    /// <summary>All lines of the result are in: the player's place, and a record's celebration.</summary>
    public void BattleResultTournament()
    {
        var result = BattleResult_grp!;
        if (!m_bIsTournament)
            result.GoWorldRank.ShowWorld();
        else if (mTournamentDataMgr.CurrentTournament is { tIsOpen: true } contest)
            result.GoWorldRank.ShowContest(contest.tType, contest.myRanking, contest.myScore);
        else
        {
            // The celebration waits for the answer to this message, so that the two windows don't
            // open together. Hence the return below, without which it would come twice.
            popup_control.ShowPopupWithReturn(PopupType.OK, MessageBook.ContestClosed, _ => CelebrateFish());
            m_bIsTournament = false;
            ChooseEnergyCode();
            return;
        }
        CelebrateFish();
    }

    void CelebrateFish()
    {
        // isFirstCatch is set only for a record, so it may be read only once _isNew is known to be
        // true.
        if (BattleResult_grp!.Tween_Result_fish._isNew)
            BattleResult_grp.GoNewFishPopup.ShowPopup(isFirstCatch, isFirstCatch ? FishRules.FirstCatchBucks : FishRules.RecordShells);
    }

    public void ShowResultRank(bool isRivalTap)
    {
        BattleResult_grp!.RankTabs.Selected = isRivalTap ? 0 : 1;
        facebook_json.SetFishRankInfo(BattleResult_grp, isRivalTap ? result_RankList_rival : result_RankList_friend);
    }

    public void ChooseRankTab(int tab) => ShowResultRank(tab == 0);
}
