using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The window of the contests: those of now on one page, the last ones on the other. Entering leads to the water.</summary>
public sealed partial class TournamentMgr : Component, IBackKey
{
    const int SchedulePage = 0, ResultPage = 1;

    public SceneObject Page { get; set; } = null!;
    public PageTabs Tabs { get; set; } = null!;
    public ScrollView mGridSchedule { get; set; } = null!;
    public ScrollView mGridResult { get; set; } = null!;
    public Label labEmptySchedule { get; set; } = null!;

    static TournamentDataMgr Contests => Hub.mTournamentDataMgr;

    /// <summary>Opens with the schedule. When new contests come into the open window, its page stays.</summary>
    public void showTournament()
    {
        var page = Hub.IsRootShown(VeskUI_Control.RootTournament) ? Tabs.Selected : SchedulePage;
        Hub.ShowRoot(VeskUI_Control.RootTournament, true);
        Contests.IsTournamentTime();
        Tabs.Tabs[ResultPage].Object.SetActive(Contests.Finished.Count > 0);
        labEmptySchedule.Object.SetActive(Contests.Schedule.Count == 0);
        mGridSchedule.Fill(static rows =>
        {
            foreach (var contest in Contests.Schedule)
                TournamentItem.Build(rows, contest, Contests.m_iMyTournamentIndex);
        });
        mGridResult.Fill(static rows =>
        {
            foreach (var contest in Contests.Finished)
                TournamentResultItem.Build(rows, contest);
        });
        ShowPage(page);
    }

    public void OnClickTournament(SceneObject button)
    {
        if (button.Name == "10_xBtn_tournament")
            QuitTournamentMgr();
        else
            ShowPage(button.Name == "2_Result_deActive" ? ResultPage : SchedulePage);
    }

    public void QuitTournamentMgr()
    {
        Hub.ShowRoot(VeskUI_Control.RootTournament, false);
        mGridSchedule.Fill(static _ => { });
        mGridResult.Fill(static _ => { });
    }

    public bool CheckBackKey()
    {
        if (!Hub.IsRootShown(VeskUI_Control.RootTournament))
            return false;
        QuitTournamentMgr();
        return true;
    }

    /// <summary>To the waters of the chosen contest; the server has the last word.</summary>
    public void GoTournament()
    {
        var contest = Contests.CurrentTournament!;
        QuitTournamentMgr();
        Hub.selectMapControl.currStage = contest.tMap;
        Hub.m_bIsTournament = contest.tIsOpen = true;
        Hub.m_bIsBattleQuest = false;
        Player.Instance.BeforeTournamentRanking = 0;
        QuestPopup.ResetShowQuest();
        Hub.OnClickGoFishing();
    }

    /// <summary>The fish in the rows rest while another window covers them.</summary>
    public void ViewTargetFish(bool on) => mGridSchedule.Object.SetActive(on && Tabs.Selected == SchedulePage);

    void ShowPage(int page)
    {
        Tabs.Selected = page;
        mGridSchedule.Object.SetActive(page == SchedulePage);
        mGridResult.Object.SetActive(page == ResultPage);
        labEmptySchedule.Object.SetActive(page == SchedulePage && Contests.Schedule.Count == 0);
        (page == SchedulePage ? mGridSchedule : mGridResult).ResetPosition();
    }
}
