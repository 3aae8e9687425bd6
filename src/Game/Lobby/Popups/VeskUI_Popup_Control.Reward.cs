using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// What the player has just received, and the way of it to the counters.
public sealed partial class VeskUI_Popup_Control
{
    bool m_bRewardPopup_AfterEff;

    public Popup_Reward Popup_Reward = null!;

    public int m_iRewardPopup_icon_num = PrizeIds.ReelItem;
    public string m_strRewardPopup_value = "";

    /// <param name="prize">One of <see cref="PrizeIds"/>.</param>
    public void SetRewardPopupIcon(int prize) => m_iRewardPopup_icon_num = prize;
    public void SetRewardPopup_Value(string str) => m_strRewardPopup_value = str;

    public void ShowRewardPopup(int prize, int amount, bool isEff = true)
    {
        SetRewardPopupIcon(prize);
        SetRewardPopup_Value(Number(amount));
        ShowRewardPopup(isEff);
    }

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
            PrizeIds.Coins => Hub.VFX_GetReward_Coin,
            PrizeIds.Bucks => Hub.VFX_GetReward_Bucks,
            PrizeIds.Experience => Hub.VFX_GetReward_Exp,
            PrizeIds.Energy => Hub.VFX_GetReward_Energy,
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
        Server.Game_Fish_Catch(coins, 0, 0, FishRules.TreasureBox, 0, 0, 0, 0, 0, 0, 0);
        ShowRewardPopup(PrizeIds.Coins, coins);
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
