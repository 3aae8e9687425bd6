using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Ties the player's progress to an account of the games service.</summary>
static class AccountLink
{
    /// <summary>What the server answers; everything else is a refusal.</summary>
    public const int Linked = 1, HasProgress = Json_4024.HasProgress;

    const int Guest = -1, Member = 2;
    const string AskedKey = "AskedToSwitch";

    static GlobalData Account => GlobalData.Instance();
    static SocialMgr Games => SocialMgr.Instance!;

    /// <summary>Signs the player in first. Nothing is heard of those who change their mind.</summary>
    public static void SendChangeToGameCenter(Component asker, Action<int> answer) => Games.ConnectGameCenter(isConnected =>
    {
        if (!isConnected)
            return;
        if (asker.Alive() is null)
        {
            Games.Signout();
            return;
        }
        var record = new Json_4024 { userid = Games.GetGameCenterID(), socialType = Member, username = Games.PlayerName, firstname = "0" };
        Server.Ask(asker, 4024, record, Take, Take);

        void Take(Reply? reply)
        {
            if (reply is null)
            {
                // nobody knows whether it was linked: the login finds out
                Scenes.LoadAlone("Title_New");
                return;
            }
            if (reply.Code == Linked)
                GoOnAs(reply.Read<Result_4024>().data);
            else if (reply.Code == HasProgress)
                KeepAsked(true);
            else
                ChangeAccountFail();
            answer(reply.Code);
        }
    });

    /// <summary>The other progress of that account takes the place of this one, which stays on this machine.</summary>
    public static void Switch()
    {
        SaveLogin(Member);
        Scenes.LoadAlone("Title_New");
    }

    /// <summary>Who left the game at the question whether to switch has not said yes.</summary>
    public static void ForgetQuestion()
    {
        if (Platform.EncryptedPreferences.GetInt(AskedKey) == 1)
            ChangeAccountFail();
    }

    /// <summary>Back to being a guest.</summary>
    public static void ChangeAccountFail()
    {
        Games.Signout();
        SaveLogin(Guest);
    }

    /// <summary>The link was made without this game hearing of it. What the machine keeps for the guest follows now.</summary>
    public static void CatchUp(int guest, int player)
    {
        Account.userIndexID = guest;
        SettingData.Instance.LoadData();
        FileIO.Instance()!.AchivementLoad();
        Player.Instance.LoadUseItemState(guest);
        TakeNumber(player);
    }

    /// <summary>The same player under another number. What this machine keeps by that number comes along.</summary>
    static void TakeNumber(int player)
    {
        var unreported = VeskUI_Control.Unreported;
        VeskUI_Control.Unreported = [];
        Account.userIndexID = player;
        VeskUI_Control.Unreported = [.. VeskUI_Control.Unreported, .. unreported];
        FileIO.Instance()!.SetUserData();
        FileIO.Instance()!.AchivementSave();
        SettingData.Instance.SaveData();
        Player.Instance.SaveUseItemSate(player);
    }

    static void GoOnAs(Result_4024.Result_4024_Data player)
    {
        TakeNumber(player.userindex);
        (GameMain.NICKNAME, GameMain.Instance!.IsTempNickName) = (player.nickName, player.nickChangeAble == 1);
        SaveLogin(Member);
        Games.PostScore(0, Player.Instance.TotalExp);
    }

    static void SaveLogin(int type)
    {
        (Account.facebookID, Account.login_SocialType) = (type == Guest ? "-1" : Games.GetGameCenterID(), type);
        Platform.EncryptedPreferences.SetInt("LoginType", type);
        Account.SaveLoginInfo();
        KeepAsked(false);
    }

    static void KeepAsked(bool isAsked)
    {
        Platform.EncryptedPreferences.SetInt(AskedKey, isAsked ? 1 : 0);
        Platform.EncryptedPreferences.Save();
    }
}
