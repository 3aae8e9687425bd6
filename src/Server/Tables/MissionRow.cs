namespace Ostrelle.Server;

/// <summary>A daily mission: what it pays, and how often the task must be done.</summary>
public sealed record MissionRow(int Id, int RewardKind, int RewardAmount, int Goal)
{
    public const int FirstId = 20000;
    /// <summary>Counts the claims of the other seven.</summary>
    public const int ClaimsId = 20007;

    /// <summary>From 0, in <see cref="MissionCard"/>.</summary>
    public int Place => Id - FirstId;
}
