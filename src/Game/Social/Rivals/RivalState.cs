namespace Ostrelle.Game;

/// <summary>Where the player stands in the rival league.</summary>
public enum RivalState { NoRival, Rival, WaitResult }
