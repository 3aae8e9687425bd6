using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// From the end of the title to the lobby: server checks, sign-in, login, and the wait for what the lobby needs. Every wait
/// has an end: a server that falls silent gives a message, not a frozen picture.
/// </summary>
public sealed partial class FaceBookID_Login_UI : Component
{
    const int Checked = 1, SigningIn = 1000, LoggingIn = 1001;
    const int Guest = -1, NeverSignedIn = -2;
    const float LongestWait = 30;

    /// <summary>Gear and league: the lobby can't open without them, and nobody else tells of their refusal.</summary>
    static readonly int[] Needed = [5002, 5003, 7404];

    public AudioSource m_audio { get; set; } = null!;
    public Label nickErrorMsg { get; set; } = null!;

    public static FaceBookID_Login_UI? Instance => Living<FaceBookID_Login_UI>.One;

    static GlobalData Shared => GlobalData.Instance();

    public override void Created()
    {
        nickErrorMsg.Object.SetActive(false);
        SettingData.Instance.LoadData();
        m_audio.Volume = SettingData.Instance.musicVolume;
    }

    public void StartLogin()
    {
        Server.GetServerStateAndAd();
        Hub.blockPanel.SetActive(true);
        StartRoutine(WatchTheClock());
    }

    public override void Update()
    {
        if (Input.WasReleased(Key.Escape))
        {
            TakeBackKey();
            return;
        }
        switch (Shared.m_iServer_State_check_Step)
        {
            case Checked:
                SignIn();
                break;
            case SigningIn when SocialMgr.Instance is not { bFinishSignIn: false }:
                LogIn();
                break;
        }
    }

    /// <summary>An open notice or message takes the key; else it means to leave the game.</summary>
    static void TakeBackKey()
    {
        if (!Popups.SetPopupKeyEvent())
            Popups.ShowExitPopup();
    }

    void SignIn()
    {
        if (Shared.mIDFA.Length == 0)
            Shared.mIDFA = Support.GetIDFA();
        AccountLink.ForgetQuestion();
        if (Platform.EncryptedPreferences.GetInt("LoginType", NeverSignedIn) == Guest)
        {
            LogIn();
            return;
        }
        SocialMgr.Instance!.SignInGameCenter();
        Shared.m_iServer_State_check_Step = SigningIn;
    }

    void LogIn()
    {
        Shared.m_iServer_State_check_Step = LoggingIn;
        StartRoutine(LoginGame());
    }

    IEnumerator LoginGame()
    {
        yield return Wait.EndOfFrame;
        var isSignedIn = SocialMgr.Instance!.IsGameCenterConnect();
        Shared.login_SocialType = isSignedIn ? 2 : Guest;
        Shared.facebookID = isSignedIn ? SocialMgr.Instance.GetGameCenterID() : "-1";
        Hub.blockPanel.SetActive(true);
        while (ShopInvenMgr.Instance?.shopInven is null || !Shared.bLoadFishData)
            yield return Wait.EndOfFrame;
        Server.SetJsonData(4022, new Json_4022
        {
            userid = Shared.facebookID, socialType = Shared.login_SocialType, username = isSignedIn ? Shared.facebookNAME : "0", firstname = "0",
            today = VeskFacebook_Json.nowDateToInt(), profileURL = "0",
        }, true, OnGameLoginComplete);
    }

    void OnGameLoginComplete(string text)
    {
        Platform.EncryptedPreferences.SetInt("LoginType", Shared.login_SocialType);
        Platform.EncryptedPreferences.Save();
        var reply = Json.Read<Result_4020>(text);
        switch (reply.ret)
        {
            case 1:
                Apply(reply.data);
                StartRoutine(WaitPackets());
                break;
            case Json_4022.NameTaken:
                StartRoutine(SayNameIsTaken());
                break;
            case Json_4022.UnknownPlayer:
                // that account was deleted, from another profile perhaps
                SocialMgr.Instance!.Signout();
                LogIn();
                break;
            default:
                Popups.ShowGeneralPopup(PopupType.OK, MessageBook.ConnectionLost);
                break;
        }
    }

    /// <summary>The lobby needs notices, the daily album's check and the league's prizes.</summary>
    IEnumerator WaitPackets()
    {
        yield return Wait.EndOfFrame;
        yield return Wait.Until(() => Server.result_Json_2040 is not null && DailyAlbum.isCheckDailyAlbum && Hub.rival_Manager.IsInitRival);
        Hub.blockPanel.SetActive(false);
        Objects.Destroy(Scenes.FindByTag("MapCamera"));
        GameMain.Instance!.ChangeScene(GameMain.SceneNum.MapSelect);
    }

    public static void OnRefused(int packet)
    {
        if (Instance is not null && Needed.Contains(packet))
            Popups.ShowGeneralPopup(PopupType.OK, MessageBook.ConnectionLost);
    }

    /// <summary>Wherever it hangs, the player gets to know and can leave. The time in which they read something doesn't count.</summary>
    static IEnumerator WatchTheClock()
    {
        var waited = 0f;
        while (waited < LongestWait)
        {
            yield return Wait.NextFrame;
            if (Living<Maintenance>.One is null && !Popups.IsGeneralPopupShown)
                waited += GameTime.RealDelta;
        }
        if (GameMain.Instance is { CurrentScene: GameMain.SceneNum.Logo, Changed: false })
            Popups.ShowGeneralPopup(PopupType.OK, MessageBook.ConnectionLost);
    }

    IEnumerator SayNameIsTaken()
    {
        Hub.blockPanel.SetActive(false);
        nickErrorMsg.Text = Hub.m_SourceTextData.GetGotchaTime("DuplicateNick");
        nickErrorMsg.Object.SetActive(true);
        yield return Wait.RealSeconds(1.5f);
        nickErrorMsg.Object.SetActive(false);
        Popups.ShowGeneralPopup(PopupType.OK, MessageBook.ConnectionLost);
    }
}
