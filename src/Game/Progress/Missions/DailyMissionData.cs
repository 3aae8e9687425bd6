namespace Ostrelle.Game;

/// <summary>A daily mission as its table has it.</summary>
/// <param name="RewardKind">0 coins, 1 experience, 2 shells, 3 energy.</param>
public sealed record DailyMissionData(int RewardKind, string Reward, int Goal);
