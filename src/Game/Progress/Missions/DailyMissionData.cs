namespace Ostrelle.Game;

/// <summary>A daily mission as its table has it.</summary>
/// <param name="Prize">One of <see cref="Protocol.PrizeIds"/>.</param>
public sealed record DailyMissionData(int Prize, int Reward, int Goal);
