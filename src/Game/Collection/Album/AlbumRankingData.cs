namespace Ostrelle.Game;

/// <summary>An angler's record of one species.</summary>
/// <param name="fishrecord">In kilograms.</param>
public sealed record AlbumRankingData(string firstname, float fishrecord, string profileURL);
