/*
 * Turns a successful login reply into game state before the lobby opens. OnGameLoginComplete calls
 * Apply when ret is 1, then starts WaitPackets, which holds the scene change until the start data
 * is there. Apply sets the player's number, lets Fill copy the amounts, and ends with
 * AskForTheStart, which sends requests and stores flags on the device.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

public sealed partial class FaceBookID_Login_UI
{
    /// <summary>The order matters: options are kept under the player's number, and the model is emptied before it is filled.</summary>
    void Apply(Result_4020.Result_4020_Data login)
    {
        var player = Player.Instance;
        Hub.MemberShipGrp.SetVip(login.vipUse == 1, login.vipEndTime, login.vipFreeEndTime);
        player.VipRemainDays = login.remainDay;
        player.VipEnergy = ClubRules.EnergyADay(login.vipMax);
        // A guest number above zero goes to AccountLink together with the new number, before
        // userIndexID changes below.
        if (login.guestindex > 0)
            AccountLink.CatchUp(login.guestindex, login.userindex);
        Shared.userIndexID = login.userindex;
        // Created loaded the settings before this login gave a number, so they are loaded again
        // and the volume is handed on.
        SettingData.Instance.LoadData();
        FileIO.Instance()!.AchivementLoad();
        SoundManager.Instance?.SetVolume(SettingData.Instance.soundVolume);
        Sound.Clicks.Volume = SettingData.Instance.soundVolume;
        player.Reset();
        Fill(player, login);
        GameMain.Instance!.IsTempNickName = login.nickChangeAble == 1;
        AskForTheStart(login, player);
    }

    static void Fill(Player player, Result_4020.Result_4020_Data login)
    {
        // Rank counts from zero: userLv 1 becomes Rank 0.
        player.rankMan.Rank = login.userLv - 1;
        (player.CurExp, player.NextExp, player.TotalExp) = (login.userExp, login.nextExp, login.totalExp);
        // Mind the reply's names: SC fills the coins, while coin fills the bucks.
        player.coins = player.tempCoins = login.SC;
        player.bucks = player.tempBucks = login.coin;
        player.SetTheHookBarValue = login.gauge / 100f;
        player.ChargeCount = login.chargeCount;
        int[] items = [login.item408, login.item409, login.item410, login.item411, login.item412, login.item413, login.item414,
            login.item415, login.item416, login.item417, login.item418];
        // Place decides the id: item408 goes to FirstItem and item418 to FirstItem + 10, so the
        // array must keep its order.
        for (var i = 0; i < items.Length; i++)
            player.SetItem(PrizeIds.FirstItem + i, items[i]);
        (player.energy, player.EnergyTime) = (login.energy, login.energyTime);
        Hub.firend_Manager.SetFriendship_Point(login.fPoint);
        player.GotchaPoint = login.token;
    }

    void AskForTheStart(Result_4020.Result_4020_Data login, Player player)
    {
        Server.Game_GetQuestList();
        Server.Energy_Sync();
        Server.GetDailyMissionList();
        Hub.bShowDailyPopUp = false;
        Server.GetChampTopRankerList();
        Server.GetNowPlayMission();
        player.LoadUseItemState(Shared.userIndexID);
        player.CheckEnergy = true;
        GameMain.NICKNAME = login.nickName;
        SocialMgr.Instance!.myProfilURL = login.profileURL;
        Platform.EncryptedPreferences.SetInt("ProfileOpen_ONOFF", login.profileShowFlag);
        GetMapList();
        Hub.rival_Manager.RequestRewardData();
        Shared.SaveLoginInfo();
        Hub.mTournamentDataMgr.RequestTournamentList(false);
        Platform.Preferences.SetInt("MSG_ONOFF", login.message);
        // Saving comes last so that it takes in the nickname too, which its setter puts into
        // Preferences without saving.
        Platform.Preferences.Save();
        Platform.EncryptedPreferences.Save();
    }

    static void GetMapList() => Server.SetJsonData(5017, false);
}
