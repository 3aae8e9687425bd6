using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The contests of the day: which is the player's, whether it is open, and how long until that changes.</summary>
public sealed partial class TournamentDataMgr : Component
{
    const int SecondsADay = 86400;
    const float PauseWhenOver = 60, PauseBetween = 3;

    long m_lEndTime;
    bool m_bTimerOn, m_bUpdateTimerOn;
    float m_fUpdateTime;

    public IReadOnlyList<int> tTimeList = [];

    /// <summary>The chosen one, running or finished.</summary>
    public TournamentData? CurrentTournament;
    public TOURNAMENT_STATUS mStatus;

    /// <summary>Places in the lists below; -1 for none.</summary>
    public int m_iMyTournamentIndex = -1, m_iMyTournamentResultIndex = -1;
    public List<TournamentData> Schedule { get; private set; } = [];
    public List<TournamentData> Finished { get; private set; } = [];

    static int LocalTime
    {
        get
        {
            var now = ServerClock.LocalNow;
            return now.Hour * 10000 + now.Minute * 100 + now.Second;
        }
    }

    public override void Created() => tTimeList = [.. ContestRules.StartHours.Select(static hour => GlobalData.GetLocalTime(hour * 10000)).Order()];

    public TournamentData? GetMyTournamentData() => m_iMyTournamentIndex < 0 ? null : Schedule[m_iMyTournamentIndex];

    /// <summary>Renews whether the player's contest is open.</summary>
    public bool IsTournamentTime() => GetMyTournamentData() is { } own && (own.tIsOpen = IsOpen(own, LocalTime));

    /// <summary>The same for the one that is fished now.</summary>
    public bool CheckCurrentTournamentTime() =>
        Hub.m_bIsTournament && CurrentTournament is { tIsOpen: true } chosen && (chosen.tIsOpen = IsOpen(chosen, LocalTime));

    /// <summary>The contest that the player fishes in has ended. It stays so when the next one runs already.</summary>
    public bool IsCurrentOver => Hub.m_bIsTournament && (!CheckCurrentTournamentTime() || GetMyTournamentData() is { } own && own.tIndex != CurrentTournament!.tIndex);

    public string GetRemainTimeString() => GlobalData.getReminTimeHHMMSS(m_lEndTime);

    public void SetCurrentTournament(int index)
    {
        CurrentTournament = Schedule[index];
        CurrentTournament.tIsOpen = IsOpen(CurrentTournament, LocalTime);
    }

    public void SetCurrentTournamentResult(int index) => CurrentTournament = Finished[index];

    /// <summary>Outside <see cref="ContestRules.Zone"/> some end after midnight.</summary>
    public static bool IsOpen(TournamentData contest, int time) => contest.tStTime < contest.tEndTime
        ? time >= contest.tStTime && time < contest.tEndTime
        : time >= contest.tStTime || time < contest.tEndTime;

    /// <summary>Seconds until it ends or, while it is closed, begins. Negative when it is over for this day.</summary>
    public static int SecondsLeft(TournamentData contest, int time)
    {
        var isOpen = IsOpen(contest, time);
        var left = Seconds(isOpen ? contest.tEndTime : contest.tStTime) - Seconds(time);
        return isOpen && left < 0 ? left + SecondsADay : left;
    }

    static int Seconds(int time) => time / 10000 * 3600 + time / 100 % 100 * 60 + time % 100;

    void SetRamainTime()
    {
        if (GetMyTournamentData() is not { } own)
            return;
        var status = IsTournamentTime() ? TOURNAMENT_STATUS.Open : TOURNAMENT_STATUS.Close;
        var left = SecondsLeft(own, LocalTime);
        if (left < 0 && VeskFacebook_Json.nowDateToInt() < -own.tDay)
            left += SecondsADay;
        else if (left < 0)
            status = TOURNAMENT_STATUS.Ready;
        m_lEndTime = ServerClock.UtcNowMilliseconds + left * 1000L;
        (m_bTimerOn, m_bUpdateTimerOn) = (true, false);
        if (status == mStatus)
            return;
        mStatus = status;
        SelectMapPanel.Instance?.SetContestMenu();
    }

    /// <summary>When the time is up the schedule is asked for anew, a little later so that the server has it. An open window shows it at once.</summary>
    public override void Update()
    {
        if (!m_bTimerOn)
            return;
        if (!m_bUpdateTimerOn)
        {
            m_bUpdateTimerOn = ServerClock.UtcNowMilliseconds >= m_lEndTime;
            m_fUpdateTime = 0;
            return;
        }
        m_fUpdateTime += GameTime.RealDelta;
        if (m_fUpdateTime >= (mStatus == TOURNAMENT_STATUS.Ready ? PauseWhenOver : PauseBetween))
            RequestTournamentList(Hub.IsRootShown(VeskUI_Control.RootTournament));
    }
}
