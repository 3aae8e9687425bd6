/*
 * Plays out the end of a duel. Open loads the popup; ShowWin keeps the result and the callback,
 * fills both boards and starts Present, which lights the fish one by one, shows the times, pauses
 * and calls ShowWinner. Closing hands the outcome number to the callback. Names and faces come
 * from RivalManager's two battleResult infos, so these must be set before Open.
 */
using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>How a duel has ended: the fish of both sides, and who has won.</summary>
public sealed class RivalBattlFinalResult : RunFinale
{
    /// <summary>
    /// A draw is 2, the third entry of Outcomes; it equals neither constant, so then no side is
    /// marked as winner.
    /// </summary>
    const int Lost = 0, Won = 1;
    const float BothStep = 0.2f, OneStep = 0.12f;

    /// <summary>By outcome: the words' number, the ribbon's colour, what stands on it.</summary>
    static readonly (int Text, string Color, string Icon)[] Outcomes =
        [(39, "slate", "icon/medal_green"), (38, "sun", "icon/trophy_gold"), (40, "sky", "icon/medal_blue")];

    RivalBattleResultData battleResult = new();
    Action<int> closed = static _ => { };
    DuelBoard my = null!, other = null!;

    static RivalManager Duel => Hub.rival_Manager;

    public static RivalBattlFinalResult? Instance => Living<RivalBattlFinalResult>.One;

    [Template("Assets/AB_Prefab/Popup2/RivalBattlFinalResult")]
    static SceneObject Build()
    {
        var root = Ui.Rising("RivalBattlFinalResult").Object;
        var board = root.Add<RivalBattlFinalResult>();
        root.Veil();
        board.BuildOutcome(root, top: 280, bottom: -270);
        board.my = DuelBoard.Build(root, "My", 96, "panel_bare/sky", RunRules.DuelFish);
        board.other = DuelBoard.Build(root, "Other", -124, "panel_bare/coral", RunRules.DuelFish);
        return root;
    }

    /// <param name="afterClose">Gets the outcome: 0 lost, 1 won, 2 a draw.</param>
    public static void Open(RivalBattleResultData result, Action<int> afterClose)
    {
        // While a board is open, a second call does nothing and its afterClose isn't called.
        if (Instance is null)
            AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "RivalBattlFinalResult", Hub.UI_Root_prefab_Popup).Get<RivalBattlFinalResult>()!
                .ShowWin(result, afterClose);
    }

    protected override void Close() => closed(battleResult.result);

    void ShowWin(RivalBattleResultData result, Action<int> afterClose)
    {
        (battleResult, closed) = (result, afterClose);
        // The total is replaced, not added to; what this duel brought is myGetToken, which
        // ShowWinner displays.
        Player.Instance.GotchaPoint = result.myToken;
        my.Show(Duel.battleResultMyInfo, result.myCount, RivalManager.TimeText(result.myTime));
        other.Show(Duel.battleResultOtherInfo, result.otherCount, RivalManager.TimeText(result.otherTime));
        StartRoutine(Present());
    }

    IEnumerator Present()
    {
        yield return Wait.Seconds(Opening);
        // The boards were built with DuelFish lights, so larger counts are cut to keep LightUp
        // within them.
        var (mine, others) = (Math.Min(battleResult.myCount, RunRules.DuelFish), Math.Min(battleResult.otherCount, RunRules.DuelFish));
        for (var light = 0; light < Math.Max(mine, others); light++)
        {
            if (light < mine)
                my.LightUp(light);
            if (light < others)
                other.LightUp(light);
            Duel.PlaySound(SoundNum.EFF_LIGHTON);
            // With 5 fish against 3, three steps take 0.2 s and two take 0.12 s, 0.84 s in all.
            yield return Wait.Seconds(light < mine && light < others ? BothStep : OneStep);
        }
        my.ShowTime();
        other.ShowTime();
        Duel.PlaySound(SoundNum.EFF_ROUNDON);
        yield return Wait.Seconds(Suspense);
        ShowWinner();
    }

    void ShowWinner()
    {
        // The result is the index here, so it has to be 0, 1 or 2; another number would throw.
        var (text, color, icon) = Outcomes[battleResult.result];
        var isWon = battleResult.result == Won;
        my.MarkWinner(isWon);
        other.MarkWinner(battleResult.result == Lost);
        ShowOutcome(Texts.GetRival(text), icon, color, isWon,
            Duel.IsFriendBattle ? "" : $"+{GlobalData.Amount(battleResult.getPoint)} P", battleResult.myGetToken);
        Duel.PlaySound(isWon ? SoundNum.EFF_WIN : SoundNum.EFF_LOSE);
    }
}
