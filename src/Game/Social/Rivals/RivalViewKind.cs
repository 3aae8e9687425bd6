namespace Ostrelle.Game;

/// <summary>What the rival window shows.</summary>
public enum RivalViewKind { None, RivalRank, WorldRank, Result, Desc, ChangeLeague, TodayLeague, WaitRsult, LastBattle }
