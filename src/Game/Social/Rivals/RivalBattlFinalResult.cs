using System.Collections;
using System.Globalization;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>How a duel has ended: the fish of both sides light up one after the other, then it is said who has won.</summary>
public sealed partial class RivalBattlFinalResult : Component, IBackKey
{
    const int Won = 1, Drawn = 2, Lights = 12;
    const float BothStep = 0.2f, OneStep = 0.12f;

    RivalBattleResultData battleResult = new();
    Action<int> closed = static _ => { };
    bool m_bCanClose;

    static RivalManager Duel => Hub.rival_Manager;

    public static RivalBattlFinalResult? Instance => Living<RivalBattlFinalResult>.One;

    /// <param name="afterClose">Gets the outcome: 0 lost, 1 won, 2 a draw.</param>
    public static void Open(RivalBattleResultData result, Action<int> afterClose)
    {
        if (Instance is null)
            AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "RivalBattlFinalResult", Hub.UI_Root_prefab_Popup).Get<RivalBattlFinalResult>()!
                .ShowWin(result, afterClose);
    }

    void ShowWin(RivalBattleResultData result, Action<int> afterClose)
    {
        (battleResult, closed) = (result, afterClose);
        Player.Instance.GotchaPoint = result.myToken;
        my.Show(Duel.battleResultMyInfo, result.myCount, result.myTime);
        other.Show(Duel.battleResultOtherInfo, result.otherCount, result.otherTime);
        StartRoutine(Present());
    }

    IEnumerator Present()
    {
        yield return Wait.Seconds(0.5f);
        var (mine, others) = (Math.Min(battleResult.myCount, Lights), Math.Min(battleResult.otherCount, Lights));
        for (var light = 0; light < Math.Max(mine, others); light++)
        {
            if (light < mine)
                my.LightUp(light);
            if (light < others)
                other.LightUp(light);
            Duel.PlaySound(SoundNum.EFF_LIGHTON);
            yield return Wait.Seconds(light < others ? BothStep : OneStep);
        }
        my.ShowTime();
        other.ShowTime();
        Duel.PlaySound(SoundNum.EFF_ROUNDON);
        yield return Wait.Seconds(0.6f);
        ShowOutcome();
    }

    void ShowOutcome()
    {
        var isWon = battleResult.result == Won;
        labOutcome.Text = Hub.m_UI_SystemFont.GetRival(isWon ? 38 : battleResult.result == Drawn ? 40 : 39);
        banner.Name = isWon ? "ribbon/sun" : battleResult.result == Drawn ? "ribbon/sky" : "ribbon/slate";
        icon.Name = isWon ? "icon/trophy_gold" : battleResult.result == Drawn ? "icon/medal_blue" : "icon/medal_green";
        my.MarkWinner(isWon);
        other.MarkWinner(battleResult.result == 0);
        rays.SetActive(isWon);
        labPoint.Text = Duel.IsFriendBattle ? "" : "+" + GlobalData.Amount(battleResult.getPoint) + " P";
        labGotchaPoint.Text = "+" + GlobalData.Amount(battleResult.myGetToken);
        outcome.SetActive(true);
        Duel.PlaySound(isWon ? SoundNum.EFF_WIN : SoundNum.EFF_LOSE);
        m_bCanClose = true;
    }

    public void CloseWin(SceneObject button)
    {
        if (!m_bCanClose)
            return;
        m_bCanClose = false;
        Objects.Destroy(Object);
        closed(battleResult.result);
    }

    /// <summary>Nothing else hears the key while the board is there.</summary>
    public bool CheckBackKey()
    {
        CloseWin(Object);
        return true;
    }
}
