namespace Ostrelle.Game;

/// <summary>One reminder: what to say, and when.</summary>
public sealed record AlramData(string msg, DateTime fireTime);
