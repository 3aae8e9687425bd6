namespace Ostrelle.Server;

/// <summary>What one of the seven stamps pays.</summary>
public sealed class AttendanceRow
{
    public int day, rewardItemType, rewardItemAmount;
}
