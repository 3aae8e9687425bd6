/*
 * Keeps the player's consumables: counts go either to two counters here or to the inventory, and
 * using an item up also tells the server and, for some, lights a mark on the hub. The choices for
 * the next casts can be set aside with SaveUseItem and brought back with RestoreUseItem, guarded
 * by one flag. Apart from these, a list of slot marks is loaded from the preferences, changed in
 * memory and written back, in that order.
 */
using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Consumables: what is held, what is chosen for the next casts, and what works just now.</summary>
public sealed partial class Player
{
    const string UseItemKey = "VeskUseItemState";
    const int UseItemSlots = 9;

    /// <summary>
    /// Null until LoadUseItemState has run; before that, changes and saves do nothing. Changes
    /// write "1" for on and "0" for off.
    /// </summary>
    string[]? mUseItemState;
    bool isSavedUseItem;
    (bool Peromon, bool Lucky, bool Reel) savedUse;

    public bool UsePeromon { get; set; }
    public bool UseLuckyItem { get; set; }
    public bool UseReelItem { get; set; }
    public bool UseOnePeromon { get; set; }
    public bool UseOneLuckyItem { get; set; }

    // nothing in the game switches these on; fights and the older aquarium ask for them
    public bool UseLineCoating { get; set; }
    public bool UseStrengthBooster { get; set; }
    public bool UseTensionBooster { get; set; }
    public bool UseEXPBooster { get; set; }
    public bool UseCoinBooster { get; set; }
    public bool StrengthBooster { get; set; }
    public bool TensionBooster { get; set; }

    public int QuickItemCount417, QuickItemPrice417;
    public int QuickItemCount418, QuickItemPrice418;

    /// <summary>
    /// Sets the count outright, where Credit adds to it. The two quick items bypass the inventory
    /// and the buff display.
    /// </summary>
    public void SetItem(int itemID, int quantity)
    {
        switch (itemID)
        {
            case PrizeIds.PowerItem:
                QuickItemCount417 = quantity;
                break;
            case PrizeIds.QuickHook:
                QuickItemCount418 = quantity;
                break;
            default:
                inventory.SetItemData(itemID, quantity);
                VeskUI_Control.instance?.ShowBuffCount(itemID, quantity);
                break;
        }
    }

    /// <summary>Uses an item up on the water and tells the server. Gives what is left; 0 for the quick items, which count themselves.</summary>
    public int RemoveItemFromID(int itemID, int num)
    {
        // The counters of the quick items stay untouched here, so their 0 does not mean that none
        // are left.
        var left = itemID is PrizeIds.PowerItem or PrizeIds.QuickHook ? 0 : inventory.RemoveItemByID(itemID, num);
        if (itemID == PrizeIds.LuckyItem)
        {
            Hub.Buff_Middle_grp[2].SetActive(true);
            UseOneLuckyItem = true;
            Server.BattleLogUseItem410();
        }
        else if (itemID == PrizeIds.ReelItem)
            BlinkReelBuff(Hub.Buff_Middle_grp[0]);
        Server.UseUserItemType(itemID);
        return left;
    }

    /// <summary>Duels and time attacks are fished without items; the choices wait until the next ordinary trip.</summary>
    public void SaveUseItem()
    {
        // A second call would copy the cleared switches over the saved ones, so it is ignored
        // until a restore.
        if (isSavedUseItem)
            return;
        savedUse = (UsePeromon, UseLuckyItem, UseReelItem);
        UsePeromon = UseLuckyItem = UseReelItem = false;
        isSavedUseItem = true;
    }

    public void RestoreUseItem()
    {
        if (!isSavedUseItem)
            return;
        (UsePeromon, UseLuckyItem, UseReelItem) = savedUse;
        isSavedUseItem = false;
    }

    public void LoadUseItemState(int useIndex)
    {
        var stored = Platform.Preferences.GetText(UseItemKey + useIndex, "0");
        // A lone "0" stands for nothing stored and becomes nine slots, all off. Otherwise the text
        // decides the length: "1,0,1" gives three slots, with 0 and 2 on.
        mUseItemState = stored == "0" ? [.. Enumerable.Repeat("0", UseItemSlots)] : stored.Split(',');
    }

    public void ChangeUseItemState(int useIndex, int itemSlotIndex, bool isUse)
    {
        if (mUseItemState is not null && itemSlotIndex >= 0 && itemSlotIndex < mUseItemState.Length)
            mUseItemState[itemSlotIndex] = isUse ? "1" : "0";
    }

    /// <summary>
    /// Writes the list that was loaded last, so pass the index it was loaded with.
    /// </summary>
    public void SaveUseItemSate(int useIndex)
    {
        if (mUseItemState is null)
            return;
        Platform.Preferences.SetText(UseItemKey + useIndex, string.Join(',', mUseItemState));
        Platform.Preferences.Save();
    }

    void BlinkReelBuff(SceneObject mark)
    {
        // A lit mark goes dark now and the routine lights it again after 0.1 seconds; a dark one
        // is simply lit. The test must come before the switch below, which reverses what it reads.
        if (mark.ActiveSelf)
            StartRoutine(WaitAndPrint(0.1f));
        mark.SetActive(!mark.ActiveSelf);
    }

    static IEnumerator WaitAndPrint(float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        Hub.Buff_Middle_grp[0].SetActive(true);
    }
}
