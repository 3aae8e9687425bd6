using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The consumables that work for the next casts: a column at the left edge.
public sealed partial class VeskUI_Control
{
    const int All = -1, Scent = 0, Clover = 1, LineGuard = 2;

    // by place in the column
    static readonly int[] BuffItems = [PrizeIds.Pheromone, PrizeIds.LuckyItem, PrizeIds.ReelItem];

    public ItemBuffIcon[] BuffIconView_Grp = [];

    /// <summary>The marks of reel item, pheromone and lucky item while one works in this very cast.</summary>
    public SceneObject[] Buff_Middle_grp = [];

    /// <summary>A place in the column, or -1 for all.</summary>
    public void SetBuffIcon(int kind, bool isOn)
    {
        var isIdle = StateManager.Instance is { gameState: eState.Idle };
        for (var place = 0; place < BuffIconView_Grp.Length; place++)
        {
            if (kind != All && kind != place)
                continue;
            var count = GetPlayer.inventory.GetItemCountFromID(BuffItems[place]);
            BuffIconView_Grp[place].SetCount(count);
            BuffIconView_Grp[place].Show(isOn && IsBuffUsed(place, count), isIdle);
        }
    }

    /// <summary>With the fight they end, and their marks with them.</summary>
    public void EndBuffs()
    {
        SetBuffIcon(All, false);
        HideBuffMarks();
    }

    public void HideBuffMarks()
    {
        foreach (var mark in Buff_Middle_grp)
            mark.SetActive(false);
    }

    public void ShowBuffCount(int item, int count)
    {
        if (Array.IndexOf(BuffItems, item) is var place and >= 0)
            BuffIconView_Grp.ElementAtOrDefault(place)?.SetCount(count);
    }

    /// <summary>The last one still shows while it works; then its choice ends.</summary>
    bool IsBuffUsed(int place, int count)
    {
        var player = GetPlayer;
        var isUsed = place switch
        {
            Scent => player.UsePeromon || player.UseOnePeromon,
            Clover => player.UseLuckyItem || player.UseOneLuckyItem,
            LineGuard => player.UseReelItem && count > 0,
            _ => false,
        };
        if (count > 0)
            return isUsed;
        if (place == Scent)
            player.UsePeromon = false;
        else if (place == Clover)
            player.UseLuckyItem = false;
        return isUsed;
    }
}
