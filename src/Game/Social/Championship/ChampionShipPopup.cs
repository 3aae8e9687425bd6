/*
 * Shows the championship table of this week or the last, or the hall of fame. Opening or choosing
 * a tab sends a request, and the tab is switched only when the reply reaches SetTab. SetTab stores
 * the rows, ranks them and fills the list, which calls RankItemChanged for its items. ShowWeek
 * also keeps the end of the week, which ShowHall needs later.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The weekly championship: this week's table, the last one, and the hall of fame.</summary>
public sealed partial class ChampionShipPopup : Component, IBackKey, IDayWindow
{
    const int ThisWeek = 1, LastWeek = 2;

    List<ChampsRankData> rows = [];
    int myRank;
    /// <summary>
    /// Set by each week's reply. The popup opens with this week, so the value is there before the
    /// hall can be chosen.
    /// </summary>
    long mLEndWeekly;

    public PageTabs Tabs { get; set; } = null!;
    public UIDraggablePanel2 mDraggablePanel { get; set; } = null!;
    public SceneObject goInfo { get; set; } = null!;
    public Label labMyRanking { get; set; } = null!;
    public Label labMyScore { get; set; } = null!;
    public Label labNoRecord { get; set; } = null!;
    public Label labExpireTime { get; set; } = null!;
    public Label labNoHof { get; set; } = null!;

    public static ChampionShipPopup? Instance => Living<ChampionShipPopup>.One;

    public static void OpenChampionShip()
    {
        // While a popup is living, a second call does nothing.
        if (Instance is null)
            AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "ChampionShipPopup", Hub.UI_Root_prefab_Popup).Get<ChampionShipPopup>()!.AskForWeek(ThisWeek);
    }

    public void OnClickButton(SceneObject button)
    {
        switch (button.Name)
        {
            case "10_xBtn_popup": ClosePopup(); break;
            case "10_Info_btn": goInfo.SetActive(true); break;
            case "2_ok_btn": goInfo.SetActive(false); break;
            default: ChooseTab((Champs_Type)Array.FindIndex(Tabs.Tabs, tab => tab.Object == button)); break;
        }
    }

    public void ClosePopup() => Objects.Destroy(Object);

    public bool CheckBackKey()
    {
        // If Close gives true, the info window has used up the key and the popup stays. The key
        // counts as handled either way.
        if (!goInfo.Close())
            ClosePopup();
        return true;
    }

    /// <summary>Equal scores share a place.</summary>
    public static void SetRanks(List<ChampsRankData> list)
    {
        // Compares neighbours only, so the list has to come sorted by score. Scores 100, 90, 90,
        // 80 get the places 1, 2, 2, 4.
        for (var i = 0; i < list.Count; i++)
            list[i].ranking = i > 0 && list[i].score == list[i - 1].score ? list[i - 1].ranking : i + 1;
    }

    /// <summary>
    /// Goes straight to Load, because ChooseTab would ignore the tab that is already open.
    /// </summary>
    public void BeginDay() => Load((Champs_Type)Tabs.Selected);

    void ChooseTab(Champs_Type tab)
    {
        if ((int)tab != Tabs.Selected)
            Load(tab);
    }

    void Load(Champs_Type tab)
    {
        if (tab == Champs_Type.Hof)
            Ask(7302, new GameJsonDataHeader(), ShowHall);
        else
            AskForWeek(tab == Champs_Type.Weekly ? ThisWeek : LastWeek);
    }

    void AskForWeek(int week) => Ask(7301, new Json_7301 { type = week }, reply => ShowWeek(reply, week));

    /// <summary>
    /// Any failure closes the popup, even when an older table was showing. The failure notice
    /// appears only if there was a reply.
    /// </summary>
    void Ask(int packet, GameJsonDataHeader record, Action<Reply> show) => Server.Ask(this, packet, record, show, reply =>
    {
        ClosePopup();
        if (reply is not null)
            Popups.ShowFailed();
    });

    void ShowWeek(Reply reply, int week)
    {
        var data = reply.Read<Result_7301>().data;
        mLEndWeekly = data.endTime;
        // The first championship has no week before it: with times at 1 the tab is hidden, from 2
        // on it shows.
        Tabs.Tabs[(int)Champs_Type.LastWeek].Object.SetActive(data.times > 1);
        if (week == ThisWeek)
            labExpireTime.Text = GlobalData.getReminTime(mLEndWeekly);
        SetTab(week == ThisWeek ? Champs_Type.Weekly : Champs_Type.LastWeek, data.list, data.myRank, data.myScore);
    }

    void ShowHall(Reply reply)
    {
        var data = reply.Read<Result_7302>().data;
        SetTab(Champs_Type.Hof, data.list, data.myRank, data.myPoint);
        if (rows.Count > 0)
            return;
        // This has to follow SetTab, which empties labNoHof and may switch labNoRecord on for a
        // player without points.
        labNoHof.Text = Texts.GetChamp(6).Replace("{0}", GlobalData.GetRemainTime(mLEndWeekly, false));
        labNoRecord.Object.SetActive(false);
    }

    void SetTab(Champs_Type tab, List<ChampsRankData> list, int rank, int score)
    {
        (rows, myRank, Tabs.Selected) = (list, rank, (int)tab);
        SetRanks(rows);
        // A score of 0 counts as no record: rank and score stay blank and labNoRecord takes their
        // place.
        labMyRanking.Text = score > 0 ? PersonCard.RankText(rank) : "";
        labMyScore.Text = score > 0 ? GlobalData.Amount(score) : "";
        labNoRecord.Object.SetActive(score <= 0);
        labExpireTime.Object.SetActive(tab == Champs_Type.Weekly);
        labNoHof.Text = "";
        // Comes after rows and the places are set, since the list reads both by index through
        // RankItemChanged.
        mDraggablePanel.Init(rows.Count, RankItemChanged);
    }

    void RankItemChanged(UIListItem item, int index) => item.Target.Get<ChanpionRankItem>()!.SetInfo(rows[index], myRank);
}
