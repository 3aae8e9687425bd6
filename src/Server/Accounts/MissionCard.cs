namespace Ostrelle.Server;

/// <summary>The eight daily missions of one day. A new day starts a new card.</summary>
public sealed class MissionCard
{
    public int[] Counts { get; set; } = new int[8];
    public bool[] Claimed { get; set; } = new bool[8];
}
