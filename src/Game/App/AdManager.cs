/*
 * Runs a film for a screen and passes on how it ended. ShowAd notes what the film is for, and
 * finishAD uses that note to tell the tank, the draw or the server, then loads the next film. The
 * time of the last film for bucks is kept in the preferences, so the wait between films outlasts a
 * restart.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Short films that earn bucks, a free draw or a faster tank. Whatever becomes of one, the screen that asked is told.</summary>
public sealed partial class AdManager : SceneSingleton<AdManager>
{
    const int FreeBucks = 0, FreeDraw = 1, TankGrowth = 2;
    const string LastFilmKey = "ADVIEW";

    int adStatus;
    int m_iAdTime;
    int m_iAfterAction;
    long m_lLastAdTime;

    /// <summary>Bucks for a film that was seen to its end.</summary>
    public int ADRewardValue { get; set; }

    public override void Created()
    {
        // A text that is no number leaves 0, which reads as a film seen long ago.
        long.TryParse(Platform.EncryptedPreferences.GetText(LastFilmKey, "0"), out m_lLastAdTime);
        // seen while the clock was ahead
        if (m_lLastAdTime > ServerClock.UtcNowMilliseconds)
            RememberFilm(ServerClock.UtcNowMilliseconds);
        LoadAd();
    }

    public void SetAdStatus(int status, int adTime)
    {
        // A repeated status changes nothing, the wait included.
        if (status != adStatus)
            (adStatus, m_iAdTime) = (status, adTime);
    }

    public bool IsAdOn() => adStatus != 0;
    public bool GetIsReady(bool noCheckTime) => (noCheckTime || IsTime()) && Platform.Adverts.IsReady;

    public void ShowAd(int afterAction)
    {
        m_iAfterAction = afterAction;
        if (!Platform.Adverts.IsReady)
        {
            // With no film to show, the asking screen still gets its answer, as for an unfinished
            // one.
            finishAD(false);
            return;
        }
        // Blocks the screen during the film; finishAD lifts it however the film ends.
        Hub.blockPanel.SetActive(true);
        Platform.Adverts.Show(end => finishAD(end == AdvertEnd.Completed));
    }

    static void LoadAd() => Platform.Adverts.Load(_ => { });

    /// <summary>
    /// Milliseconds become whole seconds, rounded down: with a wait of 60, 59,999 ms counts as 59
    /// and is still too early.
    /// </summary>
    bool IsTime() => (ServerClock.UtcNowMilliseconds - m_lLastAdTime) / 1000 >= m_iAdTime;

    void RememberFilm(long time)
    {
        m_lLastAdTime = time;
        Platform.EncryptedPreferences.SetText(LastFilmKey, time.ToString());
    }

    void finishAD(bool finished)
    {
        Hub.blockPanel.SetActive(false);
        switch (m_iAfterAction)
        {
            case TankGrowth:
                FishTankToAquaPanel.Instance?.FinishAD(finished);
                break;
            case FreeDraw:
                GotchaUI.Instance?.AfterShowAd(finished);
                break;
            // Only a completed film for bucks starts the wait anew and asks for the reward. A
            // skipped one matches no case.
            case FreeBucks when finished:
                RememberFilm(ServerClock.UtcNowMilliseconds);
                Server.SetJsonData(2030, false);
                break;
        }
        LoadAd();
    }
}
