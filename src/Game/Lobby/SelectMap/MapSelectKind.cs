namespace Ostrelle.Game;

/// <summary>What the lobby shows: its menu, the maps to page through, or the road of stages.</summary>
public enum MapSelectKind { LOBBY = 0, SELECTMAP = 1, ROAD = 3 }
