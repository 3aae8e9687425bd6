using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// Opens the lobby, and on each arrival brings up one thing after the other: the day's present, notices, an offer, a lesson.
/// </summary>
public sealed class SelectMapControl : UIControl
{
    public const int Ask = 0, Asked = 1, Answered = 2, PresentShown = 3, DayDone = 100;
    const int OfferPercent = 10;

    /// <summary>The lobby has opened and is at rest.</summary>
    const float RestAfter = 1.5f;

    bool checkNotice;
    bool bCheckTutorial;

    public AudioSource m_audio { get; set; } = null!;

    SelectMapUI selectMapUI => uiObject.Get<SelectMapUI>()!;

    public override void Created() => m_audio.Volume = SettingData.Instance.musicVolume;

    public override void Start()
    {
        Hub.CheckDailyFlow = Ask;
        // who turned back before the first cast has left them set
        Hub.m_bBlockCheck = Popups.bRankUpBlock = false;
        m_audio.GoOn();
        StartUI();
        SpecialPackageMgr.Instance?.InitCheck();
        Server.CheckChangeInfo();
        Server.CheckAlbumQuest();
        Hub.ReportUnreportedPurchase();
        After(RestAfter, PrepareShowcases);
    }

    /// <summary>What the album and the gear show first is there when they open.</summary>
    void PrepareShowcases()
    {
        var player = Player.Instance;
        string?[] models = [GlobalData.Instance().GetFishDataFromIndex(0)?.prefabPath, player.GetEquippedRodData()?.abPrefabPath, player.GetEquippedLureData()?.abPrefabPath];
        StartRoutine(Models.Prepare([.. models.OfType<string>()]));
    }

    public override void StartUI() => selectMapUI.StartUI();
    public override void EndUI() => selectMapUI.EndUI();

    /// <summary>It was midnight: a new present, as soon as nothing else is open.</summary>
    public void BeginDay()
    {
        if (Hub.CheckDailyFlow is DayDone or PresentShown)
            Hub.CheckDailyFlow = Ask;
    }

    public override void Update()
    {
        m_audio.Volume = SettingData.Instance.musicVolume;
        if (!Hub.bLoadingFadeOn && !Popups.IsGeneralPopupShown)
            WelcomePlayer();
    }

    void WelcomePlayer()
    {
        switch (Hub.CheckDailyFlow)
        {
            case Ask:
                Hub.CheckDailyFlow = Asked;
                Server.DailyConnectCheck();
                break;
            case Answered when !Hub.bShowDailyPopUp:
                Hub.CheckDailyFlow = DayDone;
                break;
            case Answered when Hub.GetGameMain.LoadingEnd && Hub.MayOpenByItself:
                Hub.CheckDailyFlow = PresentShown;
                Hub.bShowDailyPopUp = false;
                Hub.ShowDailyBonus(true);
                break;
            case DayDone when !bCheckTutorial && Hub.MayOpenByItself && AreNoticesRead() && IsOfferOver() && !Hub.m_bBlockCheck:
                bCheckTutorial = true;
                TutorialMgr.Instance?.CheckSelectMapTutorial();
                break;
        }
    }

    bool AreNoticesRead()
    {
        if (NoticeMgr.Instance is not { bEndNotice: false } notices)
            return true;
        if (!checkNotice)
            notices.nextNotice();
        checkNotice = true;
        return false;
    }

    bool IsOfferOver()
    {
        if (SpecialPackageMgr.Instance is not { } offers)
            return true;
        if (!offers.bIsCheck)
        {
            if (offers.bFirstView || ExtRandom.Percent() < OfferPercent)
                offers.CheckSpecialPackageList();
            else
                offers.bIsCheck = offers.bIsEndView = true;
        }
        return offers.bIsEndView;
    }
}
