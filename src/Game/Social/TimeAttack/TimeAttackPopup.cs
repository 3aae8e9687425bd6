/*
 * Loads the state of the time attack and drives the window's four pages from it. Load stores the
 * answer in timeAttackRankingData, which the start page, the current ranking, the prizes and the
 * countdown read; the Last ranking is fetched anew at each press. Presses arrive in OnClickButton,
 * requests go through Ask, and a granted start hands the run to TimeAttackManager before the
 * window closes. Update counts down to endTime, then blocks the go button and later loads again.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The window of the time attack: the best three and the way to the water, the rankings, the prizes.</summary>
public sealed partial class TimeAttackPopup : Component, IBackKey, IDayWindow
{
    /// <summary>
    /// These are also tab positions, so they follow the order of the tabs in Build.
    /// </summary>
    const int StartPage = 0, CurrentPage = 1, LastPage = 2, PrizePage = 3;
    /// <summary>
    /// Current and Last are sent as the type of a ranking request; Cooldown is compared with the
    /// code of the reply.
    /// </summary>
    const int Current = 0, Last = 1, Cooldown = 2;
    const float ReloadAfter = 20;

    Result_9013.Result_9013_Data timeAttackRankingData = new();
    List<TimeAttackRankData> rows = [];
    bool m_bIsCooltime;
    float m_fReLoadTime;
    long shownSecond;

    public static TimeAttackPopup? Instance => Living<TimeAttackPopup>.One;

    static Player Player => Player.Instance;

    public void Load() => Ask(9013, new Json_9013 { type = Current }, reply =>
    {
        // A cooldown reply carries data as well, with the endTime for its countdown, so it isn't
        // treated as a failure.
        if (reply.Code is not (1 or Cooldown))
        {
            Close();
            Popup(PopupType.OK, MessageBook.Failed);
            return;
        }
        m_bIsCooltime = reply.Code == Cooldown;
        timeAttackRankingData = reply.Read<Result_9013>().data;
        // Starts the wait afresh, so an answer whose endTime has also passed isn't followed by
        // another request at once.
        m_fReLoadTime = 0;
        ShowStart();
    });

    public void BeginDay() => Load();

    /// <summary>The answer to whether the tries may be paid for.</summary>
    public void AfterReallyPopup(bool bYes)
    {
        if (bYes)
            Ask(9014, new(), OnReceiveReset);
    }

    public bool CheckBackKey()
    {
        if (Popups.IsGeneralPopupShown)
            return false;
        Close();
        return true;
    }

    public void OnClickButton(SceneObject button)
    {
        // In the cooldown the guarded tabs do nothing, which leaves the Last ranking as the one
        // tab that answers.
        switch (button.Name)
        {
            case "10_xBtn_popup": Close(); break;
            case "11_bt_go": GoTimeAttack(); break;
            case "11_bt_reset": ResetCount(); break;
            case "11_btn_home" when !m_bIsCooltime: ShowStart(); break;
            case "3_Current_Deactive" when !m_bIsCooltime: SetRankingTab(CurrentPage, timeAttackRankingData); break;
            case "3_Last_Deactive": LoadLast(); break;
            case "11_btn_reward" when !m_bIsCooltime: ShowReward(); break;
        }
    }

    void Close() => Objects.Destroy(Object);

    /// <summary>Every answer is a step of its own, also a refusal. Without any the window has nothing to show.</summary>
    void Ask(int packet, GameJsonDataHeader record, Action<Reply> answer) => Server.Ask(this, packet, record, answer, reply =>
    {
        if (reply is null)
            Close();
        else
            answer(reply);
    });

    // ---- the way to the water

    void GoTimeAttack()
    {
        // Spares a request that the known energy can't meet; the server's NoEnergy leads to the
        // same question.
        if (Player.energy < timeAttackRankingData.useEnergy)
            Popup(PopupType.YesNo, MessageBook.EnergyShort);
        else
            Ask(9010, new(), OnReceiveGoTimeAttack);
    }

    void OnReceiveGoTimeAttack(Reply reply)
    {
        if (reply.IsOk)
        {
            var run = reply.Read<Result_9010>().data;
            // Comes before Hub.GoTimeAttack, as it stores the fish to be played and the
            // challengeIDX that the later logs and the result are sent with.
            Hub.timeAttack_Manager.SetTimeAttackFish(run.challengeIDX, run.fishList);
            Player.energy = run.myEnergy;
            Close();
            Hub.GoTimeAttack();
            return;
        }
        Popup(reply.Code == Result_9010.NoEnergy ? PopupType.YesNo : PopupType.OK, reply.Code == Result_9010.NoEnergy ? MessageBook.EnergyShort : MessageBook.Failed);
        if (reply.Code == Result_9010.Over)
            Load();
    }

    void ResetCount()
    {
        if (Player.bucks < timeAttackRankingData.resetBucks)
            Popup(PopupType.YesNo, MessageBook.BucksShort);
        else
            Popups.OpenReallyPopup(1, timeAttackRankingData.resetBucks, $"{Texts.GetTimeAttack(6)} +{timeAttackRankingData.maxChallenge}", static yes => Instance?.AfterReallyPopup(yes));
    }

    void OnReceiveReset(Reply reply)
    {
        if (reply.IsOk)
        {
            var data = reply.Read<Result_9014>().data;
            (timeAttackRankingData.challengeCount, timeAttackRankingData.maxChallenge) = (data.challengeCount, data.maxChallenge);
            Player.bucks = Player.tempBucks = data.myBucks;
            SetResetBtn();
        }
        else if (reply.Code == Result_9014.Over)
            Load();
        else
            Popup(reply.Code == Result_9014.TooPoor ? PopupType.YesNo : PopupType.OK, reply.Code == Result_9014.TooPoor ? MessageBook.BucksShort : MessageBook.Failed);
    }

    static void Popup(PopupType type, int message) => Popups.ShowGeneralPopup(type, message);

    // ---- the pages

    void ShowStart()
    {
        ShowPage(StartPage);
        goInTime.SetActive(!m_bIsCooltime);
        goCoolTime.SetActive(m_bIsCooltime);
        SetRemainTime();
        if (m_bIsCooltime)
            return;
        var data = timeAttackRankingData;
        labMyRankingValue.Text = data.myRound < 0 ? Texts.GetNotRanked() : PersonCard.RankText(data.myRank);
        // The list's order gives the place; with two entries the third card gets null and shows as
        // vacant.
        for (var place = 0; place < rankerInfo.Length; place++)
            rankerInfo[place].Show(data.rank_list.ElementAtOrDefault(place));
        SetResetBtn();
    }

    void SetResetBtn()
    {
        var data = timeAttackRankingData;
        // With 2 of 3 tries used the go button shows; at 3 of 3 the reset button takes its place.
        // The label caps the count, so 4 of 3 would read 3/3.
        var canTry = data.challengeCount < data.maxChallenge;
        labEnterCount.Text = $"{Texts.GetTimeAttack(6)} {Math.Min(data.challengeCount, data.maxChallenge)}/{data.maxChallenge}";
        labEnergyCount.Text = $"-{data.useEnergy}";
        goGoBtn.Object.SetActive(canTry);
        goResetBtn.Object.SetActive(!canTry);
        goResetBtn.Caption().Text = GlobalData.Amount(data.resetBucks);
        labResetCount.Text = canTry ? "" : $"{Texts.GetTimeAttack(8)} · +{data.maxChallenge}";
        SelectMapPanel.Instance?.SetTimeAttack(data.myRound < 0 ? 0 : data.myRank, data.endTime);
    }

    void LoadLast() => Ask(9013, new Json_9013 { type = Last }, reply =>
    {
        if (reply.IsOk)
            SetRankingTab(LastPage, reply.Read<Result_9013>().data);
        else
            Popup(PopupType.OK, MessageBook.Failed);
    });

    void SetRankingTab(int page, Result_9013.Result_9013_Data data)
    {
        ShowPage(page);
        // RankItemChanged reads rows by index, so they must be in place before Init.
        rows = data.rank_list;
        labMyRecord.Text = data.myRound < 0
            ? Texts.GetNotRanked()
            : Hub.m_SourceTextData.Pair(Texts.GetYou(), $"{PersonCard.RankText(data.myRank)} · {data.myRound} · {TimeText(data.myTime)}");
        labEmptyRanking.Object.SetActive(rows.Count == 0);
        mDraggablePanel.Init(rows.Count, RankItemChanged);
    }

    void RankItemChanged(UIListItem item, int index) =>
        item.Target.Get<TimeAttackRankItem>()!.SetTimeAttackRankInfo(rows[index], index + 1, GetRewawrDataFromRanking(index + 1));

    TimeAttackRewardData? GetRewawrDataFromRanking(int ranking)
    {
        var rewards = timeAttackRankingData.reward_list;
        // Takes the first band whose end reaches the rank, so the bands must run from best to
        // worst. With ends 1, 3 and 10, rank 2 gets the second band and rank 50 the last one;
        // without bands the result is null.
        return rewards.Find(band => band.end_rank >= ranking) ?? rewards.LastOrDefault();
    }

    void ShowReward()
    {
        ShowPage(PrizePage);
        var prizes = timeAttackRankingData.reward_list;
        rewardList.Fill(list =>
        {
            // The last band is given -1 as its end, in line with GetRewawrDataFromRanking, where
            // it also covers the ranks beyond it.
            for (var i = 0; i < prizes.Count; i++)
                PrizeRow.Build(list, i, 350 - i * PrizeRow.Pitch, PersonCard.Width,
                    PrizeRow.Places(prizes[i].st_rank, i == prizes.Count - 1 ? -1 : prizes[i].end_rank), prizes[i].rewardID, prizes[i].rewardCount);
        });
    }

    void ShowPage(int page)
    {
        Tabs.Selected = page;
        startPage.SetActive(page == StartPage);
        rankingPage.SetActive(page is CurrentPage or LastPage);
        rewardList.Object.SetActive(page == PrizePage);
    }

    /// <summary>
    /// Turns 83456 into 83.46, the same form that TimeAttackBattleUI.WriteTime gives the running
    /// clock.
    /// </summary>
    public static string TimeText(int milliseconds) => (milliseconds / 1000f).ToString("F2", GlobalData.Numbers);

    // ---- the time that is left

    /// <summary>When the period ends nobody can start any more, and a little later the next one is asked for.</summary>
    public override void Update()
    {
        // No endTime is known before the first answer; while Server.IsAsked holds, returning here
        // also keeps Load from being called again each frame.
        if (timeAttackRankingData.endTime == 0 || Server.IsAsked)
            return;
        SetRemainTime();
        goGoBtn.IsDisabled = ServerClock.UtcNowMilliseconds >= timeAttackRankingData.endTime;
        // The seconds add up only after the end, as && skips the sum while the button is enabled.
        if (goGoBtn.IsDisabled && (m_fReLoadTime += GameTime.RealDelta) >= ReloadAfter)
            Load();
    }

    void SetRemainTime()
    {
        // Whole seconds, so the text is rebuilt once a second and not each frame: 5999 and 5001
        // milliseconds both give 5.
        var second = (timeAttackRankingData.endTime - ServerClock.UtcNowMilliseconds) / 1000;
        if (second == shownSecond)
            return;
        shownSecond = second;
        labRemainTime.Text = labCoolTimeValue.Text = GlobalData.getReminTimeHHMMSS(timeAttackRankingData.endTime);
    }
}
