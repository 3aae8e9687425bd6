namespace Ostrelle.Game;

/// <summary>When fish rage, from an id on: seconds of waiting, and percent chances of two or three rages in a row.</summary>
public sealed record CrazyRatio(int fGrade, int crazyTime, int crazyRandomTime, int crazy2Ratio, int crazy3Ratio);
