using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// The title: picks the language, asks the server whether it is up, sets the clock and the version straight, loads the
/// resident scene behind a bar of at least four seconds, and hands over to the login.
/// </summary>
public sealed partial class Title : Component
{
    const int Korean = 0, English = 1;

    static readonly Dictionary<string, int> SystemLanguages = new()
    {
        ["Korean"] = Korean, ["ChineseSimplified"] = 2, ["ChineseTraditional"] = 3, ["Japanese"] = 4,
        ["German"] = 5, ["French"] = 6, ["Spanish"] = 7, ["Portuguese"] = 8,
    };

    TextTable texts = null!;
    long checkStartTime;

    public Widget sprBg { get; set; } = null!;

    /// <summary>The opening; its last call is <see cref="FinishTitleAni"/>, without which the game never starts.</summary>
    public SceneObject goOpening { get; set; } = null!;
    public AudioSource audio_bgm { get; set; } = null!;
    public SceneObject TitleAni { get; set; } = null!;

    /// <summary>The player has pressed something: pictures that only take time are cut short.</summary>
    bool isHurried;

    public static Title? Instance => Living<Title>.One;

    public override void Start()
    {
        ChooseLanguage();
        GlobalData.Str_Server_Ip = GlobalData.SERVER_URL;
        ShowVersion();
        progressBar.SetActive(false);
        StartRoutine(Open());
    }

    public override void Update()
    {
        if (isHurried || Input.Touches.Count == 0 && Input.Typed.Count == 0)
            return;
        isHurried = true;
        Tweens.StopTree(sprBg.Object);
        FadeIn();
    }

    public override void OnDestroyed() => GameTime.Scale = 1;

    public string GetStringByKey(string key) => texts[key];

    void ChooseLanguage()
    {
        var stored = Platform.EncryptedPreferences.GetInt("APPLanguage", -1);
        GlobalData.AppLanguage = stored >= 0 && stored < GlobalData.LangCode.Length
            ? stored
            : SystemLanguages.GetValueOrDefault(Platform.Device.Language, English);
        GlobalData.AppContryCode = Support.GetContryCode();
        texts = TextTable.Load("Data/Title/");
    }

    IEnumerator Open()
    {
        sprBg.Alpha = 0;
        yield return Wait.EndOfFrame;
        // nobody has logged in, but who turned music or sound off means this, too
        audio_bgm.Volume = Splash.GetSavedVolume();
        Sound.Clicks.Volume = Platform.EncryptedPreferences.GetFloat("T_SOUND_VOL", 1);
        FadeIn();
        for (var time = 0f; time < 1.5f && !isHurried; time += GameTime.RealDelta)
            yield return Wait.NextFrame;
        goOpening.SetActive(true);
        audio_bgm.Play();
    }

    void FadeIn() => Tweens.Fade(sprBg.Object, 1, new(isHurried ? 0.2f : 2, Ease: Eases.ExpoOut));

    public void FinishTitleAni()
    {
        ShowProgressText("check_version");
        Ask(2080, new GameJsonDataHeader(), OnServerAlive);
    }

    void OnServerAlive(string text)
    {
        var reply = Json.Read<Result_2080>(text);
        if (reply is { ret: 1, data.sStatus: 0 })
            ShowServerDown(reply.data.message);
        else if (reply is { ret: 1, data.sStatus: 1 })
            TellNews(CheckTerms);
        else
            ShowPopup(NetworkFailure);
    }

    /// <summary>The terms panel goes on with <see cref="ServerTimeSync"/> once they are agreed.</summary>
    void CheckTerms()
    {
        if (GlobalData.AppLanguage == Korean && Platform.EncryptedPreferences.GetInt("AgreeTerm") == 0)
            Packaged.Copy("TermNPolicy", TitleAni.Parent);
        else
            ServerTimeSync();
    }

    public void ServerTimeSync() => Ask(2003, new GameJsonDataHeader(), text =>
    {
        if (Json.Read<Result_2003>(text).data.serverTime is not (> 0 and var serverTime))
        {
            ShowPopup(NetworkFailure);
            return;
        }
        ServerClock.TimeGap += serverTime - checkStartTime;
        Ask(2081, new Json_2081 { type = 1 }, OnVersionChecked);
    });

    void OnVersionChecked(string text)
    {
        if (Json.Read<Result_2081>(text).ret == 1)
            StartRoutine(LoadMainScene());
        else
            ShowPopup(NetworkFailure);
    }

    /// <summary>The network manager doesn't exist yet. Whatever goes wrong, the player reads about it.</summary>
    void Ask(int packet, GameJsonDataHeader header, Action<string> answer)
    {
        checkStartTime = ServerClock.UtcNowMilliseconds;
        (header.idfa, header.facebookid, header.userIndex, header.gamever) = ("-1", "-1", -1, GlobalData.ClientVersion);
        (header.phoneNum, header.countrycode, header.coCode) = ("-1", Support.GetContryCode(), GlobalData.AppContryCode);
        StartRoutine(Send(new(GlobalData.Str_Server_Ip, packet, Json.Write(header)), answer));
    }

    IEnumerator Send(ServerCall call, Action<string> answer)
    {
        yield return call.Run();
        try
        {
            if (call.IsAnswered)
                answer(call.Read());
            else
                ShowPopup(NetworkFailure);
        }
        catch (Exception exception)
        {
            Log.Error(exception, "the title can't read the server's answer");
            ShowPopup(NetworkFailure);
        }
    }
}
