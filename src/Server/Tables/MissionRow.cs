using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>A daily mission: what it pays, and how often the task must be done.</summary>
public sealed record MissionRow(int Id, int RewardKind, int RewardAmount, int Goal)
{
    /// <summary>From 0, in <see cref="MissionCard"/>.</summary>
    public int Place => Id - MissionRules.First;
}
