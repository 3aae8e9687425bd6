/*
 * Shows the rival league on four pages, of which ShowPart keeps one active. Open picks the first
 * view; all but the rules begin with a numbered server request through Ask, whose handler fills
 * the state and then shows the page. viewKind records the current step, and Back reads it to go
 * from the result to the last duels, the next league and the current table. The tables live in
 * rankingData, which the 7401 answer replaces as a whole; beforeLeague and nextLeague must be set
 * by the 7403 answer before ShowNextLeague compares them.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// The window of the rival league: the player's group with its duels, the world, the rules. When a league has ended, its result,
/// the duels of it and the next league come first, one after the other.
/// </summary>
public sealed partial class RivalPopup : Component, IBackKey, IDayWindow
{
    /// <summary>
    /// The first two are matched with bIndex in battle_time_list; the third is the lowest place, 3,
    /// that still gets the paper and the winning sound.
    /// </summary>
    const int SendWindow = 1, AnswerWindow = 2, LastWithFireworks = 3;
    const float FirstLook = 0.7f, TurnTime = 1.1f;

    RivalViewKind viewKind;
    /// <summary>
    /// Begins as an empty object and not as null, because ShowRivalDesc reads it even when the
    /// window opens on the rules and no table has been received.
    /// </summary>
    Result_7401.Result_7401_Data rankingData = new();
    /// <summary>
    /// Points at either the group's list or the world list of rankingData; RankItemChanged looks up
    /// its rows here by index.
    /// </summary>
    List<RivalRankData> rows = [];
    int beforeLeague, nextLeague;
    /// <summary>
    /// The state of both time windows when the rows last got their battleKind. Update compares
    /// against them to notice that a window has opened or closed.
    /// </summary>
    bool canSend, canAnswer;
    long shownSecond;

    public SceneObject popupRoot = null!;

    public static RivalPopup? Instance => Living<RivalPopup>.One;

    static RivalManager League => Hub.rival_Manager;

    public void Open(RivalViewKind view)
    {
        switch (view)
        {
            case RivalViewKind.Result: ShowResult(); break;
            case RivalViewKind.Desc: ShowRivalDesc(); break;
            default: ShowCurrentRanking(); break;
        }
    }

    public void ClosePopup() => Objects.Destroy(Object);

    /// <summary>The league is over; its end is told by the way in.</summary>
    public void BeginDay() => ClosePopup();

    /// <summary>
    /// With popupRoot inactive the key is reported as unused. Otherwise it does the same as the
    /// button, so it also walks through the steps of a league's end.
    /// </summary>
    public bool CheckBackKey()
    {
        if (!popupRoot.ActiveSelf)
            return false;
        Back();
        return true;
    }

    public void OnClickButton(SceneObject button)
    {
        switch (button.Name)
        {
            case "10_xBtn_popup" or "10_Ok_Btn": Back(); break;
            case "10_Info_btn": ShowRivalDesc(); break;
            // The two ranking tabs switch between lists that came in the same answer, so changing
            // tabs needs no request while the group list has rows.
            case "3_deActiveRival": ShowRanking(RivalViewKind.RivalRank); break;
            case "3_deActiveWorld": ShowRanking(RivalViewKind.WorldRank); break;
            case "10_GetRP_btn": OnClickGetRP(); break;
        }
    }

    /// <summary>The steps of a league's end lead on to the new league; everything else closes the window.</summary>
    void Back()
    {
        switch (viewKind)
        {
            case RivalViewKind.Result: ShowLastBattle(); break;
            case RivalViewKind.LastBattle: ShowNextLeague(); break;
            case RivalViewKind.ChangeLeague or RivalViewKind.TodayLeague: ShowCurrentRanking(); break;
            default: ClosePopup(); break;
        }
    }

    void ShowCurrentRanking() => Ask(7401, OnReceiveRanking);
    void ShowResult() => Ask(7403, OnReceiveResult);
    void ShowLastBattle() => Ask(7410, OnReceiveLastBattle);
    void OnClickGetRP() => Ask(7411, OnReceiveRP);

    /// <summary>Every answer is a step of its own, also a refusal. Without any the window has nothing to show.</summary>
    void Ask(int packet, Action<Reply> answer) => Server.Ask(this, packet, null, answer, reply =>
    {
        // A missing reply closes the window here, so the handlers never get null. A refusal does
        // reach them, and each must look at IsOk before it reads the data.
        if (reply is null)
            ClosePopup();
        else
            answer(reply);
    });

    // ---- the league of today

    void OnReceiveRanking(Reply reply)
    {
        const int computing = 2;
        // Tested ahead of IsOk, so that this code leads to the waiting step and not to a closed
        // window. Back then closes it, as WaitRsult has no step after it.
        if (reply.Code == computing)
        {
            ShowStep(RivalViewKind.WaitRsult, "icon/clock", Texts.GetRival(12), "");
            return;
        }
        if (!reply.IsOk)
        {
            ClosePopup();
            return;
        }
        // The new data must be in place before the time windows are checked, and canSend and
        // canAnswer before the loop below, because BattleKind reads all three.
        rankingData = reply.Read<Result_7401>().data;
        League.battleUseEnergy = rankingData.battleUseEnergy;
        League.SetPlace(rankingData.myRank, rankingData.myScore);
        (canSend, canAnswer) = (IsCanBattle(SendWindow), IsCanBattle(AnswerWindow));
        // Places come first: SetReward looks up the prize by row.ranking.
        SetRanks(rankingData.list);
        foreach (var row in rankingData.list)
        {
            SetReward(row);
            row.battleKind = BattleKind(row.uIndex);
        }
        // The world list is numbered by position alone, so it relies on the order in which the
        // server sends it; equal scores get different places.
        for (var i = 0; i < rankingData.total_list.Count; i++)
            rankingData.total_list[i].ranking = i + 1;
        // Done after the loop, so the player's row already carries its place, prize and
        // battleKind. Find gives null if the group has no such row.
        League.SetBattleResultUserInfo(rankingData.list.Find(static row => PersonCard.IsPlayer(row.uIndex)));
        ShowRanking(RivalViewKind.RivalRank);
    }

    /// <summary>Who has no points yet shares the first place without.</summary>
    public static void SetRanks(List<RivalRankData> list)
    {
        // Expects the list sorted by falling score. Scores 50, 30, 0, 0 give index 2, so empty is
        // 3 and the places are 1, 2, 3, 3. If everybody has points, FindIndex gives -1 and empty
        // is 0, which is then not used.
        var empty = list.FindIndex(static row => row.score <= 0) + 1;
        for (var i = 0; i < list.Count; i++)
            list[i].ranking = list[i].score > 0 ? i + 1 : empty;
    }

    static void SetReward(RivalRankData row)
    {
        // A place without a prize gives null and becomes 0 and 0; the row hides its prize when the
        // count is 0.
        var reward = League.getRewards(row.ranking);
        (row.rewardID, row.rewardCount) = (reward?.rerawdID ?? 0, reward?.rewardCount ?? 0);
    }

    /// <summary>
    /// Combines the player's duel with the rival's. If only the rival has fought, the row is
    /// ReceiveBattle while the answer window is open and ExpiredTime after it. If only the player
    /// has, it is RequestBattle regardless of time. With both, viewResult 1 shows the outcome, and
    /// other values give ViewResult.
    /// </summary>
    RivalBattleKind BattleKind(int user)
    {
        var mine = rankingData.my_att_user_list.Find(duel => duel.uIndex == user);
        return KindOf(mine, rankingData.other_att_user_list.Exists(duel => duel.uIndex == user), canSend, canAnswer);
    }

    /// <param name="mine">The player's duel with that rival, if it was fought.</param>
    public static RivalBattleKind KindOf(BattleUserData? mine, bool hasOther, bool canSend, bool canAnswer) => (mine, hasOther) switch
    {
        (null, false) => canSend ? RivalBattleKind.NoBattle : RivalBattleKind.ExpiredTime,
        (null, true) => canAnswer ? RivalBattleKind.ReceiveBattle : RivalBattleKind.ExpiredTime,
        (_, false) => RivalBattleKind.RequestBattle,
        ({ viewResult: 1 }, _) => Outcome(mine.winFlag),
        _ => RivalBattleKind.ViewResult,
    };

    static RivalBattleKind Outcome(int winFlag) => winFlag switch
    {
        0 => RivalBattleKind.EndBattle_Lose,
        1 => RivalBattleKind.EndBattle_WIN,
        2 => RivalBattleKind.EndBattle_Draw,
        _ => RivalBattleKind.NoBattle,
    };

    /// <summary>
    /// Both ends count as inside, in UTC milliseconds of the server clock. A window that is not in
    /// the list is closed.
    /// </summary>
    bool IsCanBattle(int window) => rankingData.battle_time_list.Exists(time =>
        time.bIndex == window && time.stTime <= ServerClock.UtcNowMilliseconds && time.endTime >= ServerClock.UtcNowMilliseconds);

    void ShowRanking(RivalViewKind view)
    {
        // With no group rows held, as when the window opened on the rules, the table is requested
        // first, and its answer calls this method again for the rivals' tab.
        if (rankingData.list.Count == 0)
        {
            ShowCurrentRanking();
            return;
        }
        var isWorld = view == RivalViewKind.WorldRank;
        // viewKind and rows have to be set before the panel is initialised, since RankItemChanged
        // takes the data and the choice of duel buttons from them.
        viewKind = view;
        ShowPart(rankingPage, isWorld ? 1 : 0);
        rows = isWorld ? rankingData.total_list : rankingData.list;
        if (isWorld)
            myRecord.ShowWorld(rankingData.myTotalRank, rankingData.myScore);
        else
            myRecord.showInfo();
        ShowShells();
        mDraggablePanel.Init(rows.Count, RankItemChanged);
        if (!isWorld)
            TutorialMgr.Instance?.StartTutorial(LessonRules.League);
    }

    /// <summary>
    /// Called again after shells are collected, so the number and the disabled state follow
    /// battle_round; at 0 there is nothing to press for.
    /// </summary>
    void ShowShells()
    {
        goGetRP.Caption().Text = $"{rankingData.battle_round}";
        goGetRP.IsDisabled = rankingData.battle_round <= 0;
    }

    void RankItemChanged(UIListItem item, int index) =>
        item.Target.Get<RivalRankItem>()!.SetInfo(rows[index], hasDuels: viewKind == RivalViewKind.RivalRank);

    /// <summary>The outcome brings points, so the table is asked for anew.</summary>
    public void ViewDuel(RivalRankData rival) => League.SendRequestFinalResult(rival, GetMyAttBattleIndex(rival.uIndex), _ =>
    {
        // The answer may arrive after the window was destroyed; Alive() then gives null and
        // nothing is requested.
        if (this.Alive() is not null)
            ShowCurrentRanking();
    });

    /// <summary>The player's duel with that rival, -1 for none.</summary>
    long GetMyAttBattleIndex(int userIndex) => rankingData.my_att_user_list.Find(duel => duel.uIndex == userIndex)?.battleIndex ?? -1;

    /// <summary>The time for duels runs out before the player's eyes.</summary>
    public override void Update()
    {
        // Whole seconds, so the work below runs at most once a second although Update is called
        // far more often.
        var second = ServerClock.UtcNowMilliseconds / 1000;
        if (second == shownSecond || viewKind is not (RivalViewKind.RivalRank or RivalViewKind.WorldRank))
            return;
        shownSecond = second;
        labRemainTime.Text = rankingData.battle_time_list.Count > 0 ? GlobalData.getReminTimeHHMMSS(rankingData.battle_time_list[0].endTime) : "0:00:00";
        var (send, answer) = (IsCanBattle(SendWindow), IsCanBattle(AnswerWindow));
        // Rows are only worked out again when a window has opened or closed. When the send window
        // ends, for example, a NoBattle row becomes ExpiredTime and Refresh takes its new state to
        // the screen.
        if (send == canSend && answer == canAnswer)
            return;
        (canSend, canAnswer) = (send, answer);
        foreach (var row in rankingData.list)
            row.battleKind = BattleKind(row.uIndex);
        mDraggablePanel.Refresh();
    }

    void OnReceiveRP(Reply reply)
    {
        if (!reply.IsOk)
        {
            Popups.ShowFailed();
            return;
        }
        // battle_round and myToken are new totals and overwrite the old values; getToken is only
        // the gain, and is used for the popup alone.
        var data = reply.Read<Result_7411>().data;
        (rankingData.battle_round, Player.Instance.GotchaPoint) = (data.battle_round, data.myToken);
        Popups.ShowRewardPopup(PrizeIds.GotchaPoints, data.getToken);
        ShowShells();
    }

    // ---- the end of the last league

    void OnReceiveResult(Reply reply)
    {
        if (!reply.IsOk)
        {
            ClosePopup();
            return;
        }
        var data = reply.Read<Result_7403>().data;
        (beforeLeague, nextLeague) = (data.lastLeague, League.getLeagueGrade(data.newRivalGroup));
        // Without a group in the ended league there is no result to tell. Making both leagues
        // equal sends ShowNextLeague into its TodayLeague branch, so no shield turns.
        if (data.rivalGroup == 0)
        {
            beforeLeague = nextLeague;
            ShowNextLeague();
            return;
        }
        viewKind = RivalViewKind.Result;
        ShowPart(resultPage, -1);
        (sprTrophy.Name, labLeagueName.Text) = (PersonCard.Trophy(data.myRank), $"{Texts.GetRival(14)} · {Texts.GetRival(6 + beforeLeague)}");
        labResult.Text = ResultText(data.myRank, data.myScore);
        // A prize needs points as well as a place: with a score of 0 the amount, the mailbox note
        // and the paper stay hidden, even at rank 1.
        var isPaid = data.rewardCount > 0 && data.myScore > 0;
        labRewardCount.Object.SetActive(isPaid);
        labInMailbox.Object.SetActive(isPaid);
        resultPaper.SetActive(isPaid && data.myRank <= LastWithFireworks);
        if (resultPaper.ActiveSelf)
            League.PlaySound(SoundNum.EFF_WIN);
        (labRewardCount.Icon.Name, labRewardCount.Text) = (PrizeRow.Icon(data.rewardID), "+" + GlobalData.Amount(data.rewardCount));
        SetRanks(data.list);
        resultTable.Init(data.list.Count, (item, index) => item.Target.Get<RivalRankItem>()!.SetInfo(data.list[index], hasDuels: false));
    }

    void OnReceiveLastBattle(Reply reply)
    {
        // A refusal skips this step and does not close the window, so the player still learns the
        // next league.
        if (!reply.IsOk)
        {
            ShowNextLeague();
            return;
        }
        var duels = reply.Read<Result_7410>().data.my_info;
        ShowStep(RivalViewKind.LastBattle, "icon/duel", Texts.GetRival(27), "");
        // Must follow ShowStep, which hides this group and the prize for all steps.
        lastBattles.SetActive(true);
        (labWinCount.Text, labDrawCount.Text, labLoseCount.Text) = ($"{duels.winCount}", $"{duels.drawCount}", $"{duels.loseCount}");
        stepPrize.Object.Parent!.SetActive(true);
        (stepPrize.Icon.Name, stepPrize.Text) = ("icon/gotcha", $"+{duels.getToken}");
    }

    void ShowNextLeague()
    {
        if (beforeLeague == nextLeague)
        {
            ShowLeague(RivalViewKind.TodayLeague, nextLeague);
            return;
        }
        // The old league is shown first. The tween then runs from 0 to 1 through TurnShield, and
        // ShowNewLeague finishes the step.
        ShowLeague(RivalViewKind.ChangeLeague, beforeLeague);
        Tweens.Value(stepIcon.Object, 0, 1, TurnShield, new(TurnTime, FirstLook, Eases.CubicInOut, Done: ShowNewLeague));
    }

    /// <summary>
    /// The league number selects both picture and name: league 2 uses ico_rival_g2 and rival text
    /// 8.
    /// </summary>
    void ShowLeague(RivalViewKind view, int league) => ShowStep(view, $"ico_rival_g{league}", Texts.GetRival(6 + league), Texts.GetRival(5));

    /// <summary>Three half turns; the new shield shows itself when the old one stands on its edge.</summary>
    void TurnShield(float way)
    {
        // The width is |cos 3πw|: 1 at the start and end, 0 at w = 1/6, 1/2 and 5/6. The floor of
        // 0.04 keeps a thin edge visible there.
        stepIcon.Object.LocalScale = new(MathF.Max(MathF.Abs(MathF.Cos(3 * MathF.PI * way)), 0.04f), 1, 1);
        // At 0.5 the shield is on its second edge, so the change of picture is not noticed. The
        // old name goes too, and ShowNewLeague writes the new one.
        if (way < 0.5f)
            return;
        stepIcon.Name = $"ico_rival_g{nextLeague}";
        stepText.Text = "";
    }

    /// <summary>The league numbered 0 is the highest.</summary>
    void ShowNewLeague()
    {
        // From league 2 to 1 is a rise: the name goes on the ribbon, with paper and a bouncing
        // shield. From 1 to 2 the name stands in the plain text and the ribbon is hidden.
        var isHigher = nextLeague < beforeLeague;
        var name = Texts.GetRival(6 + nextLeague);
        (stepText.Text, stepRibbon.Text) = (isHigher ? "" : name, name);
        stepRibbon.Object.Parent!.SetActive(isHigher);
        stepPaper.SetActive(isHigher);
        if (isHigher)
            Tweens.Value(stepIcon.Object, 1.5f, 1, size => stepIcon.Object.LocalScale = new(size), new(0.5f, Ease: Eases.ElasticOut));
        League.PlaySound(isHigher ? SoundNum.EFF_WIN : SoundNum.EFF_LOSE);
    }

    void ShowStep(RivalViewKind view, string icon, string text, string title)
    {
        viewKind = view;
        ShowPart(stepPage, -1);
        // A turn still running would go on writing to the shield, so it is stopped before the
        // scale is put back to 1. The extras are hidden here, and callers switch on what they need
        // afterwards.
        Tweens.Stop(stepIcon.Object);
        stepIcon.Object.LocalScale = new(1);
        stepPaper.SetActive(false);
        stepRibbon.Object.Parent!.SetActive(false);
        lastBattles.SetActive(false);
        stepPrize.Object.Parent!.SetActive(false);
        (stepIcon.Name, stepText.Text, stepTitle.Text) = (icon, text, title);
    }

    static string ResultText(int rank, int score) => $"{PersonCard.RankText(rank)} · {GlobalData.Amount(score)} P";

    // ---- the rules

    void ShowRivalDesc()
    {
        viewKind = RivalViewKind.Desc;
        ShowPart(descPage, 2);
        var (lastRank, lastScore) = (rankingData.lastTotalRank, rankingData.lastScore);
        lastLeagueIcon.Name = $"ico_rival_g{League.myLeagueGrade}";
        // A last place of 0 means there is none to tell, and a fixed text replaces it.
        labLastText.Text = lastRank > 0 ? Hub.m_SourceTextData.Pair(Texts.GetRival(1), $"{Texts.GetRival(16)} {ResultText(lastRank, lastScore)}") : Texts.GetRival(3);
        var table = League.allRewardList;
        rewardTable.Init(table.Count, (item, index) => item.Target.Get<RivalRewardItem>()!.SetInfo(table[index]));
    }

    /// <summary>
    /// Tabs are 0 for rivals, 1 for the world and 2 for the rules; -1 hides the whole bar.
    /// </summary>
    void ShowPart(SceneObject part, int tab)
    {
        Tabs.Selected = tab;
        // the end of a league leads on by its own button
        Tabs.Object.SetActive(tab >= 0);
        foreach (var page in (SceneObject[])[rankingPage, resultPage, stepPage, descPage])
            page.SetActive(page == part);
    }
}
