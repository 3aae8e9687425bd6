/*
 * Puts the name, price, count and switch of each fishing item behind one type. All is the fixed
 * table, and an item's place in it picks the branch in every property: 0 to 2 go through the
 * inventory, 3 and 4 have their own fields in Player. No counts or switches are kept here; they
 * are read from Player on each call.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What helps while fishing. The first three are switched on for the next casts, the others are used in a fight by hand.</summary>
public sealed class PlayItem
{
    const int Consumables = 3;

    public static readonly PlayItem[] All =
    [
        new(0, PrizeIds.ReelItem, StoreIndex.Consumables), new(1, PrizeIds.Pheromone, StoreIndex.Consumables + 1), new(2, PrizeIds.LuckyItem, StoreIndex.Consumables + 2),
        new(3, PrizeIds.PowerItem, StoreIndex.PowerItem), new(4, PrizeIds.QuickHook, StoreIndex.QuickHook),
    ];

    readonly int place;

    PlayItem(int place, int id, int shopIndex) => (this.place, Id, ShopIndex) = (place, id, shopIndex);

    public int Id { get; }

    /// <summary>Its place in the price table.</summary>
    public int ShopIndex { get; }
    public bool CanBeSwitchedOn => place < Consumables;

    static Player Player => Player.Instance;

    public string Name => Texts.GetConsumName(Id);
    /// <summary>
    /// Place 3 reads text 8 and place 4 reads text 10, two apart.
    /// </summary>
    public string Info => CanBeSwitchedOn ? Texts.GetConsumInfo(Id) : Texts.GetReady_Prepare(8 + 2 * (place - Consumables));

    /// <summary>In bucks.</summary>
    public int Price => place switch
    {
        3 => Player.QuickItemPrice417,
        4 => Player.QuickItemPrice418,
        _ => Hub.Consumables_bucks[place],
    };

    public int Count => place switch
    {
        3 => Player.QuickItemCount417,
        4 => Player.QuickItemCount418,
        _ => Player.inventory.GetItemCountFromID(Id),
    };

    /// <summary>Only what is there can be on.</summary>
    public bool IsOn
    {
        // With a count of zero this is false even if the player's flag is still set.
        get => Count > 0 && place switch { 0 => Player.UseReelItem, 1 => Player.UsePeromon, 2 => Player.UseLuckyItem, _ => false };
        set
        {
            // Switching on an item that has run out becomes switching it off, and that is what
            // gets reported.
            var isOn = value && Count > 0;
            switch (place)
            {
                case 0: Player.UseReelItem = isOn; break;
                case 1: Player.UsePeromon = isOn; break;
                case 2: Player.UseLuckyItem = isOn; break;
                // Fight items leave here, before ChangeUseItemState, because they have no switch.
                default: return;
            }
            Player.ChangeUseItemState(GlobalData.Instance().userIndexID, place, isOn);
        }
    }
}
