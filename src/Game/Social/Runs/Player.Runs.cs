namespace Ostrelle.Game;

// What the server says of the player at the end of a duel or time attack.
public sealed partial class Player
{
    public void SetProgress(int level, int experience, int next, int total)
    {
        IsLevelUp = Rank < level - 1;
        if (IsLevelUp)
            Support.cancelAlarm(0);
        rankMan.SetCurRank(level - 1);
        (CurExp, NextExp, TotalExp) = (experience, next, total);
    }

    public void SetEnergy(int now, long time)
    {
        (energy, EnergyTime) = (now, time);
        SetEnergyAlarm();
    }
}
