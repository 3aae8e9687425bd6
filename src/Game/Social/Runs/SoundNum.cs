namespace Ostrelle.Game;

/// <summary>The sounds of duels and time attacks; their clips have the same names.</summary>
public enum SoundNum { EFF_VS, EFF_SUCC, EFF_ROUND, EFF_LIGHTON, EFF_ROUNDON, EFF_WIN, EFF_LOSE }
