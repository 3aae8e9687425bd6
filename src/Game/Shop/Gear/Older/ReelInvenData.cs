namespace Ostrelle.Game;

/// <summary>A reel that is the player's, with its place among all reels.</summary>
public sealed record ReelInvenData(int index, ReelData rData);
