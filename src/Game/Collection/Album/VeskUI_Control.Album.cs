/*
 * Opens, turns, pays and closes the fish album. OpenFishAlbum only requests the goals;
 * ShowFishAlbum then builds a new panel, which reads them from the player. The field may still
 * hold a destroyed panel, so its uses go through Alive.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The fish album is made when its list has come, and ends when it is closed.
public sealed partial class VeskUI_Control
{
    FishAlbum_Panel? album;

    public void ShowFishAlbum()
    {
        RechargeClose();
        CreateFishAlbum();
    }

    void CreateFishAlbum()
    {
        Objects.DestroyNow(album.Alive()?.Object);
        ShowRoot(RootFishAlbum, true);
        album = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/NrUI/", "13_FishAlbum_Panel", Root_grp[RootFishAlbum]).Get<FishAlbum_Panel>()!;
        album.InitFishAlbum();
    }

    /// <summary>The server has paid. It keeps its own totals; these catch up.</summary>
    public void RewardAlbumQuest(int fishID, int claims)
    {
        var quest = GetPlayer.albumQuest.getQuestDataFromID(fishID);
        // Sets the total, not one more, which also moves the goal: with a base of 5, two claims
        // make it 15.
        quest.get_reward = claims;
        var prize = PrizeIds.OfQuest(quest.rewardId);
        if (prize == PrizeIds.Bucks)
            GetPlayer.bucks += quest.rewardValue;
        else
            GetPlayer.coins += quest.rewardValue;
        popup_control.ShowRewardPopup(prize, quest.rewardValue, isEff: false);
    }

    void OpenFishAlbum() => facebook_json.ReqAlbumQuest();

    void TurnFishAlbum(int pages) => album.Alive()?.Turn(pages);

    bool CheckBackKeyFishAlbum()
    {
        if (album.Alive() is not { } panel)
            return false;
        // The back key closes one layer at a time: first the ranking, and the album with the next
        // press.
        if (panel.CloseRanking())
            return true;
        // Claims may have used up the last reward, so the red dot is brought up to date on
        // leaving.
        FishAlbum_Panel.CheckIsExistComplete();
        DestoryFishAlbum();
        return true;
    }

    void DestoryFishAlbum()
    {
        Objects.DestroyNow(album.Alive()?.Object);
        ShowRoot(RootFishAlbum, false);
    }
}

public sealed partial class FriendEvent
{
    public SceneObject go_dot_album = null!;

    public void SetAlbumQuestDot(bool on) => go_dot_album.SetActive(on);
}
