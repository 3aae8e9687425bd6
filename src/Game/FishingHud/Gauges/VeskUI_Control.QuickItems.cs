using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The quick items of a fight. A lesson explains them, until the player has had enough of it.
public sealed partial class VeskUI_Control
{
    const int BurstStrength = 180;

    public void OnClickBattleQuickSlot(SceneObject go)
    {
        if (go.Name == "102_Hook_btn")
            UseQuickSetTheHook();
        else if (go.Name == "102_Power_btn")
            UseTempPower();
    }

    public void UseQuickSetTheHook()
    {
        if (!IsQuickItemExplained(LessonRules.FeverItem))
            StartQuickSetTheHook();
    }

    public void UseTempPower()
    {
        if (!IsQuickItemExplained(LessonRules.PowerItem))
            StartTempPower();
    }

    /// <summary>The lesson offers to use it itself.</summary>
    static bool IsQuickItemExplained(int lesson) =>
        TutorialMgr.Instance is { } lessons && !lessons.isEndTutorial(lesson) && lessons.QuickItemInfo(lesson == LessonRules.PowerItem);

    public void StartQuickSetTheHook()
    {
        var player = GetPlayer;
        if (!Pay(PrizeIds.QuickHook, player.QuickItemCount418, player.QuickItemPrice418))
            return;
        var slider = BattleUI.Instance!.slider;
        slider.Object.SetActive(false);
        slider.ShowOFFSetTheHook();
        player.SavedSetTheHookBarValue = player.SetTheHookBarValue;
        ShowFever();
        facebook_json.BattleLogUseCombo();
        player.PowerUpDistanceKeepTime = 1;
        TensionGague_grp.QuickItemSlot.UseHookItem();
    }

    public void StartTempPower()
    {
        var player = GetPlayer;
        if (!Pay(PrizeIds.PowerItem, player.QuickItemCount417, player.QuickItemPrice417))
            return;
        // on top of what was bought in the pause
        player.TempPowerUpStr += BurstStrength;
        facebook_json.BattleLogUsePowerup();
        player.PowerUpDistanceKeepTime = 2;
        TensionGague_grp.QuickItemSlot.UsePowerItem();
        SoundManager.Instance?.PlaySnd(SoundManager.eSoundIndex.UseItem, false);
    }

    /// <summary>One from the stock, or for bucks. The server's next answer has the right totals.</summary>
    bool Pay(int item, int stock, int price)
    {
        if (stock == 0 && GetPlayer.bucks < price)
            return false;
        GetPlayer.RemoveItemFromID(item, 1);
        if (stock == 0)
            GetPlayer.bucks -= price;
        return true;
    }
}
