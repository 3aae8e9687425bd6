namespace Ostrelle.Game;

/// <summary>So many catches of a species pay a reward, and the same number again the next one.</summary>
/// <param name="rewardId">0 coins, 1 bucks.</param>
public sealed record AlbumQuestData(int fId, int baseGoal, int f_count, int rewardId, int rewardValue)
{
    /// <summary>Rewards taken so far.</summary>
    public int get_reward { get; set; }
    public int fGoal => baseGoal * (get_reward + 1);
    public bool IsReached => f_count >= fGoal;
}
