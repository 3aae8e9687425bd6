/*
 * Plays the closing scene of a time attack in a timed order. Open loads the prefab, hands over the
 * ranking, the shells and the closing action, and only then starts Present. That routine shows the
 * player's board, lights a lamp for each landed fish, reveals the time and, after a pause, calls
 * ShowPlace. Close runs the action that the caller gave.
 */
using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>How a time attack has ended: the landed fish, and the place that the player holds now.</summary>
public sealed class TimeAttackFinish : RunFinale
{
    const int First = 1, LastWithTrophy = 3;
    /// <summary>
    /// Seconds from one lamp to the next, so five landed fish take 0.9 seconds.
    /// </summary>
    const float Step = 0.18f;

    Result_9013.Result_9013_Data ranking = new();
    Action closed = static () => { };
    DuelBoard my = null!;
    int shells;

    static FishRun Run => Hub.timeAttack_Manager.Run;

    [Template("Assets/AB_Prefab/Popup2/TimeAttackFinish")]
    static SceneObject Build()
    {
        var root = Ui.Rising("TimeAttackFinish").Object;
        var board = root.Add<TimeAttackFinish>();
        root.Veil();
        board.BuildOutcome(root, top: 196, bottom: -146);
        board.my = DuelBoard.Build(root, "My", 0, "panel_bare/sky", RunRules.TimeAttackFish);
        return root;
    }

    /// <param name="ranking">With this run in it.</param>
    public static void Open(Result_9013.Result_9013_Data ranking, int shells, Action closed)
    {
        var board = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "TimeAttackFinish", Hub.UI_Root_prefab_Popup).Get<TimeAttackFinish>()!;
        (board.ranking, board.shells, board.closed) = (ranking, shells, closed);
        board.StartRoutine(board.Present());
    }

    protected override void Close() => closed();

    IEnumerator Present()
    {
        // Null when the player isn't in the list; only the picture depends on it, as the name
        // comes from GameMain.
        var own = ranking.rank_list.Find(static row => PersonCard.IsPlayer(row.uIndex));
        my.Show(new() { nickName = GameMain.NICKNAME, profileURL = own?.profileURL ?? "" }, Run.Landed, TimeAttackPopup.TimeText(Run.currentBattleLastTime));
        yield return Wait.Seconds(Opening);
        for (var light = 0; light < Run.Landed; light++)
        {
            my.LightUp(light);
            Hub.rival_Manager.PlaySound(SoundNum.EFF_LIGHTON);
            yield return Wait.Seconds(Step);
        }
        my.ShowTime();
        Hub.rival_Manager.PlaySound(SoundNum.EFF_ROUNDON);
        yield return Wait.Seconds(Suspense);
        ShowPlace();
    }

    /// <summary>The best try of the day counts; another one isn't celebrated again.</summary>
    void ShowPlace()
    {
        // The ranking holds the try that counts for the player; if its fish and time both equal
        // this run's, the run is celebrated. At rank 2 isGreat is then true and isRecord false, so
        // the heading is the place; at rank 1 the heading is Texts.GetResult(8) and the place
        // moves to the later text.
        var isBest = (ranking.myRound, ranking.myTime) == (Run.Landed, Run.currentBattleLastTime);
        var isGreat = isBest && ranking.myRank <= LastWithTrophy;
        var isRecord = isBest && ranking.myRank == First;
        var place = PersonCard.RankText(ranking.myRank);
        my.MarkWinner(isGreat);
        ShowOutcome(isRecord ? Texts.GetResult(8) : place, PersonCard.Trophy(ranking.myRank), isRecord ? "sun" : "sky", isGreat, isRecord ? place : "", shells);
        if (isGreat)
            Hub.rival_Manager.PlaySound(SoundNum.EFF_WIN);
    }
}
