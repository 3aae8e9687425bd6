using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// What the player has just received, and the way of it to the counters.
public sealed partial class VeskUI_Popup_Control
{
    bool m_bRewardPopup_AfterEff;

    public Popup_Reward Popup_Reward = null!;

    /// <summary>0 coins, 1 bucks, 2 experience, 3 to 5 items 408 to 410, 6 energy, 10 membership, 11 gacha points, 12 a present by mail.</summary>
    public int m_iRewardPopup_icon_num = 3;
    public string m_strRewardPopup_value = "";

    /// <summary>The callers' numbers for energy and friend points stand the other way round.</summary>
    public void SetRewardPopupIcon(int kind) => m_iRewardPopup_icon_num = kind switch { 7 => 6, 6 => 7, _ => kind };
    public void SetRewardPopup_Value(string str) => m_strRewardPopup_value = str;

    /// <param name="isEff">The reward flies to its counter when it is collected, and the new totals show then.</param>
    public void ShowRewardPopup(bool isEff)
    {
        m_bRewardPopup_AfterEff = isEff;
        Popup_Reward.Show(m_iRewardPopup_icon_num, m_strRewardPopup_value);
    }

    public void OnClickReward_030(SceneObject button)
    {
        Popup_Reward.Collect.TakesInput = false;
        var effect = m_iRewardPopup_icon_num switch
        {
            0 => Hub.VFX_GetReward_Coin,
            1 => Hub.VFX_GetReward_Bucks,
            2 => Hub.VFX_GetReward_Exp,
            6 => Hub.VFX_GetReward_Energy,
            _ => null,
        };
        if (!m_bRewardPopup_AfterEff || effect is null)
        {
            Popup_Reward.Object.SetActive(false);
            return;
        }
        Popup_Reward.ShowCollected();
        effect.ShowEffect(button.Position with { Z = 0 });
        StartRoutine(Close_PopupReward());
    }

    /// <summary>The chest of the fishing round; the higher the level, the more it holds.</summary>
    public void ShowRewardWindow(int state)
    {
        var coins = GetMissionClearRewardValue();
        m_iRewardPopup_icon_num = 0;
        m_strRewardPopup_value = Number(coins);
        Server.Game_Fish_Catch(coins, 0, 0, FishRules.TreasureBox, 0, 0, 0, 0, 0, 0, 0);
        ShowRewardPopup(true);
    }

    public static int GetMissionClearRewardValue() => FishRules.TreasureCoins(Player.Rank + 1);

    IEnumerator Close_PopupReward()
    {
        yield return Wait.Seconds(1.5f);
        Popup_Reward.Object.SetActive(false);
        ChangeTempPlayerCoinsBucks();
        Server.Energy_Sync();
        if (SpecialPackageMgr.Instance is { rewardAfterBuy: true } package)
            package.GetPackageItem();
    }
}
