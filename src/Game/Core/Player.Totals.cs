using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The totals that the server keeps, and how they reach the screen.
public sealed partial class Player
{
    /// <summary>May stand above <see cref="MaxEnergy"/>. The reminder that it is full follows every change.</summary>
    public int energy
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            SetEnergyAlarm();
        }
    }

    /// <summary>What a purchase or a prize leaves shows when its popup closes.</summary>
    public void SetPendingMoney(int coins, int bucks) => (tempCoins, tempBucks) = (coins, bucks);

    public void ShowPendingMoney() => (coins, bucks) = (tempCoins, tempBucks);

    /// <param name="level">Counted from 1.</param>
    public void SetProgress(int level, int experience, int next, int total)
    {
        IsLevelUp = Rank < level - 1;
        if (IsLevelUp)
            Support.cancelAlarm(0);
        rankMan.SetCurRank(level - 1);
        (CurExp, NextExp, TotalExp) = (experience, next, total);
    }

    public void SetEnergy(int now, long time) => (energy, EnergyTime) = (now, time);

    /// <summary>Counts a prize that the server has handed out, by <see cref="PrizeIds"/>.</summary>
    public void Credit(int kind, int count)
    {
        switch (kind)
        {
            case PrizeIds.PowerItem: QuickItemCount417 += count; break;
            case PrizeIds.QuickHook: QuickItemCount418 += count; break;
            case PrizeIds.Coins: coins += count; break;
            case PrizeIds.Bucks: bucks += count; break;
            case PrizeIds.Energy: energy += count; break;
            case PrizeIds.FriendPoints: Hub.firend_Manager.SetFriendship_Point(FriendPoint + count); break;
            case PrizeIds.GotchaPoints: GotchaPoint += count; break;
            case < 500: inventory.AddItemByID(kind, count); break;
        }
    }
}
