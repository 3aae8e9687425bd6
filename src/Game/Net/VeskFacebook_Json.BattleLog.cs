using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The log of a fight: opened when the fish bites, counted while it fights, closed and sent when it is landed or lost.
public sealed partial class VeskFacebook_Json
{
    const int Landed = 1;

    float startRodDuration, startLineDuration, reelTurns;
    double segmentStart;

    /// <summary>The log of the running fight, or of the last one.</summary>
    public Json_2060 BattleLogJson { get; private set; } = new();

    /// <summary>Why the next fish is lost: 0 given up, 2 the line was too tight, 3 the fish got too far.</summary>
    public int m_iLogFailCause { get; set; }

    /// <summary>A catch is on its way to the server, which doesn't know it yet.</summary>
    public bool IsReportingCatch { get; private set; }

    /// <summary>A fight begins. What is on the hook may be a thing (900 and up): it has no grade, size or price.</summary>
    public void InitBattleLog(int fishid, int grade = 0, float size = 0, bool isBig = false, int price = 0)
    {
        var (rod, line) = (Player.GetEquippedRodData(), Player.GetEquippedLineData());
        var now = ServerClock.LocalNow;
        BattleLogJson = new()
        {
            fishid = fishid,
            fishgrade = grade,
            fishwe = fishid >= FishRules.FirstItem ? "0" : size.ToString("F2"),
            bigfishFlag = isBig ? 1 : 0,
            fishprice = price,
            rodIndex = rod?.longIndex ?? 0,
            rodUpgrade = (rod?.upgradeLevel ?? 0) + 1,
            rodName = $"{rod?.id ?? 0}",
            lineIndex = line?.longIndex ?? 0,
            lineUpgrade = (line?.upgradeLevel ?? 0) + 1,
            lineName = $"{line?.id ?? 0}",
            lureIndex = Player.GetEquippedLureData()?.longIndex ?? 0,
            mapIndex = Hub.selectMapControl.currStage,
            tournamentFlag = Hub.m_bIsBattleQuest ? 2 : Hub.m_bIsTournament ? 1 : 0,
            item409 = Player.UseOnePeromon ? 1 : 0,
            vipable = Player.IsVIP ? 1 : Player.IsFreeVIP ? 2 : 0,
            bIndex = $"{now:yyyyMMddHHmmss}{GlobalData.userIndexID:D10}",
            feverStPoint = (int)(Player.SetTheHookBarValue * 100),
        };
        (startRodDuration, startLineDuration) = (rod?.curDuration ?? 0, line?.curDuration ?? 0);
        reelTurns = 0;
        segmentStart = GameTime.RealNow;
    }

    /// <summary>The time of a fight is the sum of its running pieces, each in whole seconds.</summary>
    public void BattleLogPause() => BattleLogJson.battleTime += (int)(GameTime.RealNow - segmentStart);

    public void BattleLogResume() => segmentStart = GameTime.RealNow;

    public void BattleLogReeling(float cnt) => reelTurns += cnt;
    public void BattleLogUseItem408() => BattleLogJson.item408++;
    public void BattleLogUseItem410() => BattleLogJson.item410++;
    public void BattleLogUsePowerup() => BattleLogJson.powerUPFlag = 1;
    public void BattleLogAddFeverCount() => BattleLogJson.feverCount++;
    public void BattleLogGetFeverPoint(int point) => BattleLogJson.feverGetPoint += point;

    public void BattleLogUseCombo()
    {
        BattleLogJson.comboCount++;
        BattleLogJson.feverCount++;
    }

    public void BattleLogCrazeyResult(bool bSucc)
    {
        if (bSucc)
            BattleLogJson.crazySuc++;
        else
            BattleLogJson.crazyFail++;
    }

    /// <summary>Reports a catch: first the log, then the result. Both travel as they are now, whatever the next cast brings.</summary>
    public void Game_Fish_Catch(int getCoin, int getRing, int getBucks, int fishid, float fishlbs, int exp, int m408, int m409, int m410,
        int fishGrade, int isBigFish)
    {
        BattleLogSetResult(Landed, getCoin, getBucks, exp, m408, m409, m410);
        var result = Hub.m_bIsTournament ? new Json_7402 { mapNum = Hub.mTournamentDataMgr.CurrentTournament?.tMap ?? 0 } : new Json_6023();
        (result.getSC, result.getRing, result.getBucks) = (getCoin, getRing, getBucks);
        (result.fishid, result.fishwe, result.fishGrade, result.fishBig) = (fishid, fishlbs, fishGrade, isBigFish);
        (result.gExp, result.today) = (exp, nowDateToInt());
        result.getItems = [m408, m409, m410, 0, 0, 0, 0, 0, 0];

        var log = BattleLogJson.Copy();
        IsReportingCatch = true;
        var isOpen = false;
        Send(new(2020)
        {
            Apply = reply => isOpen = ApplyAdverts(reply),
            OnReturn = _ =>
            {
                if (isOpen)
                    SendLog(log, () => SendResult(result));
                else
                    EndReport();
            },
            OnNoReply = EndReport,
        });
    }

    void EndReport() => IsReportingCatch = false;

    /// <summary>In duels and time attacks their managers report each fish; here its log is only closed.</summary>
    public void RivalBattle_Fish_Catch(int getCoin, int getBucks, int exp, int m408, int m409, int m410) =>
        BattleLogSetResult(Landed, getCoin, getBucks, exp, m408, m409, m410);

    /// <summary>Every bite costs a lure, except in duels and time attacks. A lost fish has its log sent first.</summary>
    /// <param name="rIndex">The server's row of the lure.</param>
    public void Game_Lure_Destory(long rIndex, bool isFail)
    {
        if (isFail)
            BattleLogSetResult(m_iLogFailCause, 0, 0, 0, 0, 0, 0);
        if (RunOverlay.Current is { } run)
            run.Lose();
        else if (isFail)
            SendLog(BattleLogJson.Copy(), () => SendLure(rIndex));
        else
            SendLure(rIndex);
    }

    void BattleLogSetResult(int result, int coins, int bucks, int experience, int m408, int m409, int m410)
    {
        BattleLogPause();
        BattleLogResume();
        var log = BattleLogJson;
        if (Living<GameData>.One is { } fight)
            fight.battleTime = log.battleTime;
        (log.bSuccess, log.getSC, log.getBucks, log.gExp) = (result, coins, bucks, experience);
        (log.getitem408, log.getitem409, log.getitem410) = (m408, m409, m410);
        log.rodDur = (int)(startRodDuration + 1 - (Player.GetEquippedRodData()?.curDuration ?? 0));
        log.lineDur = (int)(startLineDuration + 1 - (Player.GetEquippedLineData()?.curDuration ?? 0));
        log.reeling = reelTurns is > 0 and < 1 ? 1 : (int)reelTurns;
        (log.str, log.ten) = (Player.Power, Player.Tension);
    }

    /// <summary>What follows matters more than the log: it goes out even when nobody understands the answer.</summary>
    void SendLog(Json_2060 log, Action next) => Send(new(2060, log) { OnReturn = _ => next(), OnNoReply = next });

    void SendResult(Json_6023 result)
    {
        result.gauge = (int)(Player.SetTheHookBarValue * 100);
        (result.rodIndex, result.rodDur, result.lineIndex, result.lineDur) = GearInUse();
        Send(new(result is Json_7402 ? 7402 : 6023, result) { OnReturn = _ => EndReport(), OnNoReply = EndReport });
    }

    void SendLure(long row)
    {
        var lure = new Json_6009 { rIndex = row };
        (lure.rodIndex, lure.rodDur, lure.lineIndex, lure.lineDur) = GearInUse();
        SetJsonData(6009, lure, false);
    }

    static (long Rod, int RodDuration, long Line, int LineDuration) GearInUse()
    {
        var (rod, line) = (Player.GetEquippedRodData(), Player.GetEquippedLineData());
        return (rod?.longIndex ?? 0, (int)(rod?.curDuration ?? 0), line?.longIndex ?? 0, (int)(line?.curDuration ?? 0));
    }
}
