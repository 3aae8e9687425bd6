using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The run of a time attack, and what the server hears of it.</summary>
public sealed class TimeAttackManager : Component
{
    long challengeIDX;

    public bool m_bisTimeAttackBattle;
    public bool OpenAfterLoading;

    public FishRun Run { get; } = new();

    static int Time => TimeAttackBattleUI.Instance!.GetBattleTime();

    /// <summary>The server has counted a try and says which fish will bite.</summary>
    public void SetTimeAttackFish(long idx, string fishList)
    {
        challengeIDX = idx;
        Run.Begin(fishList);
    }

    public void InitBattle() => Run.Restart();
    public int GetTimeAttackFishID() => Run.Fish;
    public int GetTimeAttackFishGrade() => Run.Grade;

    public void CatchTimeAttackFish()
    {
        Run.Land(Time);
        Server.RivalBattle_Fish_Catch(0, 0, 0, 0, 0, 0);
        SendLog();
    }

    public void FailTimeAttackBattleFish()
    {
        Run.currentBattleLogTime = Time;
        SendLog();
    }

    /// <param name="done">Whatever the answer is, the player goes home.</param>
    public void SendResult(Action done) =>
        Server.Send(new(9012, GetResultPacket())
        {
            Locks = true,
            Waits = true,
            Apply = reply =>
            {
                if (reply.IsOk)
                    Apply(reply.Read<Result_9012>().data);
                done();
            },
            OnNoReply = done,
        });

    Json_9012 GetResultPacket() => new() { challengeIDX = challengeIDX, fishCount = Run.Landed, battleTime = Run.currentBattleLastTime };

    static void Apply(Result_9012.Result_9012_Data data)
    {
        Player.Instance.SetProgress(data.myLv, data.uExp, data.nExp, data.tExp);
        Player.Instance.SetEnergy(data.myEnergy, data.myEnergyTime);
        Player.Instance.GotchaPoint = data.myRP;
    }

    void SendLog()
    {
        var log = Server.BattleLogJson;
        Server.Send(new(9011, new Json_9011
        {
            challengeIDX = challengeIDX, fishid = log.fishid, fishgrade = log.fishgrade, fishwe = log.fishwe, bSuccess = log.bSuccess,
            battleTime = Run.currentBattleLogTime, reeling = log.reeling,
        }) { Locks = true, Waits = true });
    }
}
