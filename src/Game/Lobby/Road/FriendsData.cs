namespace Ostrelle.Game;

/// <summary>A friend who stands at a stage.</summary>
/// <param name="picture">The number of the profile picture.</param>
public sealed record FriendsData(string id, int socialType, string picture);
