namespace Ostrelle.Game;

/// <summary>The pages of the championship.</summary>
public enum Champs_Type { Weekly, Hof, LastWeek }
