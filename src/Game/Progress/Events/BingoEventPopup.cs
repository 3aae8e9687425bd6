/*
 * Runs the bingo window: choosing a board and a square, and claiming what the square gives. Show
 * opens the first tab when the pictures are in; ChangeTab refills the 25 squares from the event's
 * quest list and moves the focus, and SetTarget draws the focused one. A claim goes from
 * OnClickBuy through SendEndQuest to OnReceiveBingoReward, which stores the new tickets and done
 * list in the shared BingoEvent before redrawing. Squares must be refilled before SetTarget, as it
 * reads their goals.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The two bingo boards, the player's tickets, and what the chosen square wants and gives.</summary>
public sealed partial class BingoEventPopup : EventPopup
{
    const int Squares = 25, LastColumn = 4, LastRow = 20;
    const int RowText = 11, ColumnText = 12, BoardText = 13, TradeText = 8;

    int m_iTabIndex, m_iFocusIndex;

    public Picture Texture_body1 { get; set; } = null!;
    public Picture Texture_body2 { get; set; } = null!;
    public BingoEventItem[] bingoItems { get; set; } = [];
    public Label[] labMyTickets { get; set; } = [];
    public RewardIconMgr iconMgr { get; set; } = null!;

    /// <summary>Up to three kinds of tickets.</summary>
    public IconText[] targetItem { get; set; } = [];
    public Label targetitemBingo { get; set; } = null!;
    public Button InfoBtn { get; set; } = null!;
    public Button Receive { get; set; } = null!;
    public SceneObject goComplete { get; set; } = null!;
    public GearRewardInfo mGearReward { get; set; } = null!;

    protected override EventBase Event => Bingo;
    static BingoEvent Bingo => Events.mBingoEvent;
    BingoEventItem Focused => bingoItems[m_iFocusIndex];

    /// <summary>
    /// The addresses come with the event's answer, which is kept before the window is opened.
    /// </summary>
    public override void Created() => pictures = [(Texture_body1, Bingo.EventInfo.img1), (Texture_body2, Bingo.EventInfo.img2)];

    public void ChangeTab(int tab)
    {
        m_iTabIndex = tab;
        Texture_body1.Object.SetActive(tab == 0);
        Texture_body2.Object.SetActive(tab == 1);
        UpdateBingoItems();
        SetitemFocus(0);
    }

    /// <summary>Squares are named by their places.</summary>
    public void ClickItem(SceneObject go)
    {
        if (int.Parse(go.Name) is var place && place != m_iFocusIndex)
            SetitemFocus(place);
    }

    /// <summary>Tickets are gone when they are traded, so that is asked first.</summary>
    public void OnClickBuy(SceneObject button)
    {
        if (BingoQuestProgress.IsTicketSquare(Focused.Quest))
            Popups.ShowPopupWithReturn(PopupType.YesNo, Texts.GetBingo(TradeText), SendEndQuest,
                [.. BingoQuestProgress.Of(Focused.Quest, Bingo).Select(static ticket => ($"bingo_{ticket.TicketNum - 1}", GlobalData.Amount(ticket.GoalTicketCount)))]);
        else
            SendEndQuest(true);
    }

    public void OnClickHelp(SceneObject button) => Popups.ShowGeneralPopup(PopupType.OK, $"{Texts.GetBingo(6)}\n{Texts.GetBingo(7)}");
    public void OnClickGearReward(SceneObject button) => mGearReward.SetReward(Focused.Quest.RewardID);

    public override bool CheckBackKey() => mGearReward.Close() || base.CheckBackKey();

    protected override void Show() => ChangeTab(0);
    /// <summary>
    /// Update repeats this while the window stays open past the end, so the button goes off again
    /// even after SetTarget has turned it on.
    /// </summary>
    protected override void ShowEnd() => Receive.IsDisabled = true;

    void SendEndQuest(bool isSure)
    {
        // isSure is the answer of the yes/no popup. IsBusy drops a second claim and keeps the
        // player from closing the window until a reply, or the lack of one, releases it.
        if (!isSure || IsBusy)
            return;
        IsBusy = true;
        Bingo.SendBingoReward(Focused.Quest.QuestID, OnReceiveBingoReward, () => IsBusy = false);
    }

    void OnReceiveBingoReward(Reply reply)
    {
        // Released before the check, so that a refused claim doesn't leave the window locked.
        // IsGranted tells the player about a refusal itself.
        IsBusy = false;
        if (!IsGranted(reply))
            return;
        var claimed = reply.Read<Result_3025>().data;
        Bingo.Take(claimed);
        ShowWon((claimed.RewardID, claimed.RewardCount));
        UpdateBingoItems();
        SetTarget();
    }

    void UpdateBingoItems()
    {
        for (var i = 0; i < labMyTickets.Length; i++)
            labMyTickets[i].Text = $"{Bingo.GetBingoTicketCount(i + 1)}";
        // Each tab owns 25 quests in a row: square 3 of tab 1 reads entry 28. A missing entry
        // becomes an empty quest.
        for (var i = 0; i < bingoItems.Length; i++)
            bingoItems[i].ResetItem(Bingo.EventInfo.event_quest_list.ElementAtOrDefault(m_iTabIndex * Squares + i) ?? new(), Bingo);
    }

    void SetitemFocus(int place)
    {
        // Focused follows m_iFocusIndex, so the old square must lose its mark before the index
        // changes.
        Focused.goFocus.SetActive(false);
        m_iFocusIndex = place;
        Focused.goFocus.SetActive(true);
        SetTarget();
    }

    void SetTarget()
    {
        var (square, goals) = (Focused.Quest, Focused.mGoalList);
        iconMgr.SetIcon(square.RewardID, square.RewardCount);
        InfoBtn.Object.SetActive(square.RewardID is >= 100 and <= 299);
        goComplete.SetActive(Focused.m_bIsDone);
        Receive.Object.SetActive(!Focused.m_bIsDone);
        Receive.IsDisabled = !Focused.m_bIsReadyDone;

        var isTicketSquare = BingoQuestProgress.IsTicketSquare(square);
        for (var i = 0; i < targetItem.Length; i++)
        {
            targetItem[i].Object.SetActive(isTicketSquare && i < goals.Length);
            if (!targetItem[i].Object.ActiveSelf)
                continue;
            // Centres the rows around 0: three goals lie at 44, 0 and -44, two at 22 and -22, and
            // a single one at 0.
            targetItem[i].Object.LocalPosition = targetItem[i].Object.LocalPosition with { Y = ((goals.Length - 1) / 2f - i) * GoalPitch };
            targetItem[i].Icon.Name = $"bingo_{goals[i].TicketNum - 1}";
            targetItem[i].Text = Focused.m_bIsDone ? $"{goals[i].GoalTicketCount}" : $"{goals[i].TicketCount} / {goals[i].GoalTicketCount}";
        }
        targetitemBingo.Object.SetActive(!isTicketSquare);
        targetitemBingo.Text = LineText() + (Focused.m_bIsDone ? "" : $"\n{goals.Count(static goal => goal.IsMet)} / {goals.Length}");
    }

    /// <summary>
    /// The corner, place 24, ends both a row and a column, so it is tested first. Place 9 gets the
    /// row text, 22 the column text and 7 none.
    /// </summary>
    string LineText() => m_iFocusIndex == Squares - 1 ? Texts.GetBingo(BoardText)
        : m_iFocusIndex % 5 == LastColumn ? Texts.GetBingo(RowText)
        : m_iFocusIndex >= LastRow ? Texts.GetBingo(ColumnText)
        : "";
}
