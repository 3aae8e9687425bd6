namespace Ostrelle.Game;

/// <summary>Whether contests can be entered now.</summary>
public enum TOURNAMENT_STATUS { None, Open, Close, Ready }
