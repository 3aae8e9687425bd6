using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// How the player gets off the result again, whatever the network does.
public sealed partial class VeskUI_Control
{
    const float EndTime = 1.5f;

    /// <summary>The result is over: the round goes on.</summary>
    public bool bResultEnd;

    bool bResultExpEvent, isSaleOver, m_bResultBtunMoveDone, isQuestChecked;

    /// <summary>A fish or a closed chest; the other finds are the player's at once.</summary>
    bool IsCatchUndecided => RoundState == eState.Result && !bResultExpEvent
        && FishManager.Instance!.fishId is < FishRules.FirstItem or FishRules.TreasureBox;

    /// <summary>Ends the result with the experience flying: 0 sold, 1 let go, 2 to the aquarium.</summary>
    public void ShowResultGetExp(int kind)
    {
        BlockCollider(true);
        if (bResultExpEvent)
            return;
        bResultExpEvent = true;
        VFX_GetReward_Exp.ShowEffectExp(BattleResult_grp!.Exp_sprite.Position);
        BattleResult_grp.Exp_Bar_Slider.Fill();
        BattleResult_grp.Tween_Result_fish.Leave(isSold: kind == 0);
        if (kind == 1)
            BattleResult_grp.Ribbon.ShowRelease();
        StartRoutine(ShowResultGetExpDelay(kind));
    }

    IEnumerator ShowResultGetExpDelay(int kind)
    {
        var end = Wait.Seconds(EndTime);
        isSaleOver = kind != 0;
        if (kind == 0)
        {
            // the server buys only what it knows to be caught
            yield return Wait.Until(() => !facebook_json.IsReportingCatch);
            facebook_json.Send(new(6005, GetSellFishResultPacket()) { Locks = true, Waits = true, OnReturn = OnSellReturn, OnNoReply = EndFailedSale });
        }
        yield return end;
        yield return Wait.Until(() => isSaleOver);
        bResultEnd = true;
    }

    Json_6005 GetSellFishResultPacket() => new()
    {
        getSC = m_iResultFishPrice,
        fishid = $"{GameData.Instance.fishdata.id}",
        fishwe = GameData.Instance.FishSize.ToString("F2"),
    };

    void OnSellReturn(string wwwdata)
    {
        var reply = Json.Read<Result_6005>(wwwdata);
        if (reply.ret != 1)
        {
            EndFailedSale();
            return;
        }
        GetPlayer.coins = reply.data.SC;
        VFX_GetReward_Coin.ShowEffectExp(BattleResult_grp!.FishPoint.Object.Position);
        isSaleOver = true;
    }

    /// <summary>The network may have told the player already.</summary>
    void EndFailedSale()
    {
        if (!popup_control.IsGeneralPopupShown)
            popup_control.ShowFailed();
        isSaleOver = true;
    }

    /// <summary>The catch has been counted for the stage, or needn't be.</summary>
    public void EndCheckMainQuest()
    {
        isQuestChecked = true;
        BattleResult_grp!.Tween_Result_fish.SetBtnMove();
        FreeButtons();
    }

    public void EndResultButtonMove()
    {
        m_bResultBtunMoveDone = true;
        FreeButtons();
    }

    void FreeButtons()
    {
        if (m_bResultBtunMoveDone && isQuestChecked)
            BattleResult_grp!.BlockCollider.SetActive(false);
    }

    /// <summary>The back key sells the fish, or takes the find. While the result is busy, it rests.</summary>
    bool CheckBackKeyResult()
    {
        if (BattleResult_grp!.BlockCollider.ActiveSelf || m_iBattle_Result_index != 0 || bResultExpEvent)
            return true;
        if (FishManager.Instance!.fishId >= FishRules.FirstItem)
            TakeFind();
        else if (!BattleResult_grp.GoNewFishPopup.Close())
            m_iBattle_Result_index = Sell;
        return true;
    }
}
