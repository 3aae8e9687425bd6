/*
 * Runs the fish album: selecting a species, showing its goal, claiming its reward and fetching its
 * ranking. VeskUI_Control calls InitFishAlbum once after loading; from then on row presses and
 * page turns go through SelectItem, which refreshes everything shown. Rankings and claims are
 * answered later, so SetFishRankInfo checks that the species is still selected and EndClaim that
 * the panel still exists.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The catalogue of all species: what the player has caught of each, and what that pays.</summary>
public sealed partial class FishAlbum_Panel : Component
{
    /// <summary>Whoever leafs through the album quickly asks for one ranking only.</summary>
    const float RankingPause = 1;

    /// <summary>
    /// The index starts at -1 so that the first SelectItem(0) is not taken for a repeated selection
    /// and skipped.
    /// </summary>
    int m_iCurrentIndex = -1, m_iCurrentFishID, m_iMyRanking = -1;
    List<AlbumRankingData> ranking = [];
    AlbumRankPopup? rankingPopupScript;

    public static FishAlbum_Panel? instance => Living<FishAlbum_Panel>.One;

    static GlobalData Species => GlobalData.Instance();

    public void InitFishAlbum()
    {
        // Comes first, since SelectItem and ShowFirstPrize both read ItemCount.
        mScrollView.Init(Species.fishObjectList2.Length, ShowRow);
        SelectItem(0);
        ShowFirstPrize();
    }

    /// <summary>The red dot that leads here may mean a species far down the list.</summary>
    void ShowFirstPrize()
    {
        const int LinesAbove = 4;
        // Without any reached goal this gives 0, and the list stays at its top.
        var species = Enumerable.Range(0, mScrollView.ItemCount)
            .FirstOrDefault(static index => Player.Instance.albumQuest.getQuestDataFromID(Species.GetFishDataFromIndex(index)!.id).IsReached);
        var line = Math.Max(species / mScrollView.LineCount - LinesAbove, 0);
        mScrollView.MoveRelative(new(0, line * mScrollView.CellHeight));
        // Near the end of the list the step above can go too far; this takes back the excess.
        mScrollView.MoveRelative(mScrollView.ConstrainOffset());
    }

    public void SelectItem(int index)
    {
        // Pressing the selected row again must not hide the ranking and ask for it once more.
        if (index == m_iCurrentIndex)
            return;
        var fish = Species.GetFishDataFromIndex(index)!;
        (m_iCurrentIndex, m_iCurrentFishID) = (index, fish.id);
        // Only after the new index is stored, because ShowRow compares with it to mark the
        // selected row.
        mScrollView.Refresh();
        var best = Player.Instance.GetBestFishSize(fish.index);
        labFishName.Text = fish.Fishname;
        labPageValue.Text = $"{index + 1} / {mScrollView.ItemCount}";
        labWeightValue.Text = best > 0 ? $"{VeskUI_Control.GetWeightText(best)} {Hub.m_SourceTextData.GetLbs()}" : "-";
        labHabitatValue.Text = string.Join(", ", Species.GetFishAppearPlaces(fish).Where(static place => place.Length > 0));
        goRareIcon.SetActive(GlobalData.IsRareFish(fish.id));
        ShowFish(fish, best);
        SetMissionInfo();
        SendFishAlbumRank(fish.id, best);
    }

    /// <summary>Over the end of the album to its beginning, and back.</summary>
    public void Turn(int pages)
    {
        // Adding the count keeps the left side from going negative: from index 0 one page back
        // among 50 species is (0 - 1 + 50) % 50 = 49. This holds for steps back of up to
        // ItemCount.
        SelectItem((m_iCurrentIndex + pages + mScrollView.ItemCount) % mScrollView.ItemCount);
        mScrollView.Reveal(m_iCurrentIndex);
    }

    /// <summary>What the selected species pays; also after a claim, whatever came of it.</summary>
    public void SetMissionInfo()
    {
        // A species without a goal yields a quest with fId 0 and a huge goal, so the card is
        // hidden and the division below still works.
        var quest = Player.Instance.albumQuest.getQuestDataFromID(m_iCurrentFishID);
        goMission.SetActive(quest.fId != 0);
        labMission.Text = Texts.GetFishTank(12).Replace("##", $"{quest.f_count}").Replace("@@", $"{quest.fGoal}");
        Progress.Value = quest.f_count / (float)quest.fGoal;
        labRewardValue.Icon.Name = RewardIconMgr.NameOf(PrizeIds.OfQuest(quest.rewardId));
        labRewardValue.Text = GlobalData.Amount(quest.rewardValue);
        (btnReward.IsDisabled, btnReward.TakesInput) = (!quest.IsReached, quest.IsReached);
    }

    /// <summary>The album's button has a red dot while some species pays.</summary>
    public static void CheckIsExistComplete() => Hub.firend_Manager.SetAlbumQuestDot(Player.Instance.albumQuest.HasReward);

    public void OnClickReward(SceneObject button)
    {
        // Keeps a second press from sending the claim twice; SetMissionInfo decides anew whether
        // the button takes input.
        btnReward.TakesInput = false;
        Server.SendDoneAlbumQuest(m_iCurrentFishID, EndClaim);
    }

    /// <summary>The records of a species, in any order. The player may have turned to another one since.</summary>
    public void SetFishRankInfo(int fish, IEnumerable<AlbumRankingData> records)
    {
        if (fish != m_iCurrentFishID)
            return;
        ranking = [.. records.OrderByDescending(static record => record.fishrecord)];
        // -1 when the player is not among the records; his place is then hidden, and the popup
        // leaves out his row.
        m_iMyRanking = ranking.FindIndex(static record => record.firstname == GameMain.NICKNAME);
        goRanking.SetActive(true);
        goMyRanking.SetActive(m_iMyRanking >= 0);
        labMyRanking.Text = $"{Texts.GetYou()} {PersonCard.RankText(m_iMyRanking + 1)}";
    }

    public void OnClickRanking(SceneObject button)
    {
        // An open popup is closed first, so that there is never a second one that the field has
        // lost.
        CloseRanking();
        rankingPopupScript = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "AlbumRank", Hub.UI_Root_prefab_Popup).Get<AlbumRankPopup>()!;
        rankingPopupScript.ShowRanking(ranking, m_iMyRanking);
    }

    /// <summary>True when it was open.</summary>
    public bool CloseRanking()
    {
        // The popup's own button destroys it without telling the panel, so the field alone does
        // not prove that it is open.
        if (rankingPopupScript.Alive() is not { } popup)
            return false;
        Objects.DestroyNow(popup.Object);
        return true;
    }

    void ShowRow(UIListItem item, int index)
    {
        var fish = Species.GetFishDataFromIndex(index)!;
        item.Target.Get<AlbumItem>()!.ChangeInfo(index, fish, Player.Instance.albumQuest.getQuestDataFromID(fish.id), index == m_iCurrentIndex);
    }

    void ShowFish(RawFishData fish, float best)
    {
        // The count of catches decides, not the best weight: until the first catch the fish is a
        // silhouette without a grade.
        var isKnown = Player.Instance.albumQuest.getQuestDataFromID(fish.id).f_count > 0;
        sprGrade.Object.SetActive(isKnown);
        sprGrade.Name = GlobalData.getGradeSmallIconName(GlobalData.GetGrade(best, fish.baseSize, fish.level));
        (FishPoint.Model, FishPoint.Silhouette) = (fish.prefabPath, !isKnown);
        Turning.Begin(fish.fishAlbumRotation);
    }

    void SendFishAlbumRank(int fish, float best)
    {
        goRanking.SetActive(false);
        // Ends the pause begun for the species before, so its request is not sent. It stops other
        // routines of this component too, so one added later would end with the next selection.
        StopAllRoutines();
        After(RankingPause, () => Server.Game_GetFishRankInfo(fish, best, false, null));
    }

    void EndClaim()
    {
        if (IsDestroyed)
            return;
        SetMissionInfo();
        mScrollView.Refresh();
    }
}
