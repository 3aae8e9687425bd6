/*
 * Shows the stored options in the panel's controls and writes each change back. Enabling loads the
 * values first and attaches the handlers after that. Volumes take effect at once and are saved
 * when a slider settles; the notice and gift switches go straight to the preferences, while the
 * profile switch and the removal of the account wait for the server through Ask. Closing runs
 * through CheckBackKey, which saves, destroys the panel and sets the reminders by the stored
 * switch.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The options: how the game sounds and speaks, what others may see, and the account.</summary>
public sealed partial class Setting_Phone_Panel : Component, IBackKey
{
    const int Guest = -1;

    public Slider Music { get; set; } = null!;
    public Slider Effects { get; set; } = null!;
    public Toggle Notices { get; set; } = null!;
    public Toggle Gifts { get; set; } = null!;
    public Toggle PublicProfile { get; set; } = null!;
    public Segments Units { get; set; } = null!;
    public SceneObject LangSelectPopup { get; set; } = null!;
    public SceneObject TermsPopup { get; set; } = null!;

    static SettingData Settings => SettingData.Instance;
    static GlobalData Account => GlobalData.Instance();

    /// <summary>Shows what is stored; the handlers follow afterwards, so that showing changes nothing.</summary>
    public override void OnEnabled()
    {
        Music.Value = Settings.musicVolume;
        Effects.Value = Settings.soundVolume;
        // Notices and gifts count as on until a choice has been stored, since the fallback is 1.
        Notices.Value = Platform.Preferences.GetInt("ARSTATE", 1) == 1;
        Gifts.Value = Platform.Preferences.GetInt("MSG_ONOFF", 1) == 1;
        PublicProfile.Value = Platform.EncryptedPreferences.GetInt("ProfileOpen_ONOFF") == 1;
        // The stored unit counts from 1 and the segments from 0, so unit 2 selects segment 1.
        Units.Selected = Settings.unitWeight - 1;
        Music.Changed = SettingOnValueChange_Music;
        Effects.Changed = SettingOnValueChange_SFX;
        // The change handlers only set and apply the volume; saving waits for this, so a drag
        // doesn't store every step.
        Music.Settled = Effects.Settled = static _ => Settings.SaveData();
        Notices.Changed = SettingOnValueChange_Notification;
        Gifts.Changed = SettingOnValueChange_MessageOnOff;
        PublicProfile.Changed = SendProfileOnOff;
        Units.Changed = _ => Hub.ChangeUnit();
    }

    /// <summary>What lies on top closes first; the last press stores the options.</summary>
    public bool CheckBackKey()
    {
        // The first Close that returns true ends the press, so the panel itself stays and nothing
        // is saved yet.
        if (LangSelectPopup.Close() || TermsPopup.Close())
            return true;
        Settings.SaveData();
        Objects.Destroy(Object);
        SetReminders();
        return true;
    }

    public void OnClick_Setting(SceneObject button)
    {
        switch (button.Name)
        {
            // The panel's own cross and those of its popups share the back key's path, so a popup
            // closes before the panel does.
            case "2_X_btn" or "LangXBtn" or "TermXBtn": CheckBackKey(); break;
            case "6_LanguageBtn": LangSelectPopup.SetActive(true); break;
            case "TermBtn": TermsPopup.SetActive(true); break;
            case "AskBtn": Account.SendMail(); break;
            case "LoginBtn": LinkAccount(); break;
            case "LogOutBtn": SocialMgr.Instance?.SignOutGame(); break;
            case "UpdateBtn": GlobalData.GoUpdate(); break;
            case "9_UnRegistBtn": Popups.ShowPopupWithReturn(PopupType.YesNo, Texts.GetLocalString(36), Unregister); break;
        }
    }

    /// <summary>The panel is built anew, so that every word of it changes.</summary>
    public void OnClickLanguage(SceneObject button)
    {
        // The number after the last underscore is the language: a name ending in "_3" gives 3. A
        // name that ends in anything but a number raises here.
        var slot = int.Parse(button.Name.Split('_')[^1]);
        Settings.SaveData();
        Platform.EncryptedPreferences.SetInt("APPLanguage", slot);
        Platform.EncryptedPreferences.Save();
        Hub.ChangeLanuage(slot);
        Popups.ShowSetting();
    }

    /// <summary>The customers' page also answers while the server doesn't.</summary>
    public static void SendAsk() => Support.ShowNoticeLinkPage(GlobalData.CustomerPage);

    static void SettingOnValueChange_Music(ProgressBar slider)
    {
        Settings.musicVolume = slider.Value;
        Settings.ApplyVolumes();
    }

    static void SettingOnValueChange_SFX(ProgressBar slider)
    {
        Settings.soundVolume = slider.Value;
        Settings.ApplyVolumes();
    }

    /// <summary>
    /// Only stores the choice; the energy alarm follows it in SetReminders, when the panel closes.
    /// </summary>
    static void SettingOnValueChange_Notification(Toggle toggle) => Platform.Preferences.SetInt("ARSTATE", toggle.Value ? 1 : 0);

    static void SettingOnValueChange_MessageOnOff(Toggle toggle)
    {
        var msg = toggle.Value ? 1 : 0;
        Platform.Preferences.SetInt("MSG_ONOFF", msg);
        // Waits lets this leave after a request that holds the lock instead of being dropped. The
        // empty Apply takes the place of what 4007 would otherwise do with the reply.
        Server.Send(new(4007, new Json_4007 { msg = msg }) { Locks = true, Waits = true, Apply = _ => { } });
    }

    /// <summary>Only what the server has accepted is kept.</summary>
    void SendProfileOnOff(Toggle toggle)
    {
        var flag = toggle.Value ? 1 : 0;
        Ask(2004, new Json_2004 { agreeFlag = flag }, reply =>
        {
            // A refusal and a missing answer (null) both end here, because Ask hands over the same
            // action for both.
            if (reply?.IsOk != true)
            {
                // The handler is off while the switch turns back; otherwise that change would send
                // another request.
                toggle.Changed = null;
                toggle.Value = !toggle.Value;
                toggle.Changed = SendProfileOnOff;
                return;
            }
            Platform.EncryptedPreferences.SetInt("ProfileOpen_ONOFF", flag);
            Platform.EncryptedPreferences.Save();
            GameMain.NICKNAME = reply.Data.Text("nickName");
            GameMain.Instance!.IsTempNickName = reply.Data.Int("make_nick") == 0;
        });
    }

    /// <summary>An account that has progress of its own goes on with that.</summary>
    void LinkAccount() => AccountLink.SendChangeToGameCenter(this, static code =>
    {
        switch (code)
        {
            case AccountLink.Linked:
                Popups.ShowSetting();
                Popups.ShowGeneralPopup(PopupType.OK, 126);
                break;
            case AccountLink.HasProgress:
                AccountLink.Switch();
                break;
            default:
                Popups.ShowFailed();
                break;
        }
    });

    void Unregister(bool yes)
    {
        if (!yes)
            return;
        Ask(2095, new Json_2095 { playerId = "0" }, reply =>
        {
            // No answer counts as not gone: the player reads text 23 and stays signed in.
            var isGone = reply?.IsOk == true;
            Popups.ShowPopupWithReturn(PopupType.OK, Texts.GetPopup_Setting(isGone ? 22 : 23), _ =>
            {
                // Signing out waits until the message has been answered, so the player can read it
                // first.
                if (isGone)
                    SocialMgr.Instance?.SignOutGame();
            });
        });
    }

    /// <summary>
    /// The same action serves as done and as refused, so the caller handles every outcome itself
    /// and the usual failure popup stays away. It isn't called once the panel is gone.
    /// </summary>
    void Ask(int packet, ShortHeader record, Action<Reply?> answered) => Server.Ask(this, packet, record, answered, answered);

    static void SetReminders()
    {
        if (Platform.Preferences.GetInt("ARSTATE", 1) != 0)
            Player.Instance.SetEnergyAlarm();
        else
            Support.cancelAlarm(0);
        Hub.SetTournamentAlram();
        Hub.SetGotchaAlram();
    }
}
