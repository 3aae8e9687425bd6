namespace Ostrelle.Game;

/// <summary>The quest of a map: so many species to catch there. A goal of 0 says that the map has no more.</summary>
/// <param name="rewardID">0 coins, 1 bucks.</param>
public sealed record SpotAlbumQuestData(int qIndex, int qGoal, int rewardID, int rewardValue);
