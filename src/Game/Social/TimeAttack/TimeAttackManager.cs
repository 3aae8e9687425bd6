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

    /// <param name="done">Gets the shells that the run brought; none when the server didn't take it.</param>
    public void SendResult(Action<int?> done) =>
        Server.Send(new(9012, GetResultPacket())
        {
            Locks = true,
            Waits = true,
            Apply = reply => done(reply.IsOk ? Apply(reply.Read<Result_9012>().data) : null),
            OnNoReply = () => done(null),
        });

    /// <param name="done">Gets the ranking of today, if there is an answer.</param>
    public static void AskRanking(Action<Result_9013.Result_9013_Data?> done) => Server.Send(new(9013, new Json_9013())
    {
        Locks = true,
        Waits = true,
        Apply = reply => done(reply.IsOk ? reply.Read<Result_9013>().data : null),
        OnNoReply = () => done(null),
    });

    Json_9012 GetResultPacket() => new() { challengeIDX = challengeIDX, fishCount = Run.Landed, battleTime = Run.currentBattleLastTime };

    static int Apply(Result_9012.Result_9012_Data data)
    {
        Player.Instance.SetProgress(data.myLv, data.uExp, data.nExp, data.tExp);
        Player.Instance.SetEnergy(data.myEnergy, data.myEnergyTime);
        Player.Instance.GotchaPoint = data.myRP;
        return data.plusRP;
    }

    void SendLog()
    {
        var log = Server.BattleLogJson;
        var record = new Json_9011
        {
            challengeIDX = challengeIDX, fishid = log.fishid, fishgrade = log.fishgrade, fishwe = log.fishwe, bSuccess = log.bSuccess,
            battleTime = Run.currentBattleLogTime, reeling = log.reeling,
        };
        Server.Send(new(9011, record) { Locks = true, Waits = true });
    }
}
