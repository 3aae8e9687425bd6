namespace Ostrelle.Game.Art;

/// <summary>A sound's name, how loud it is meant to be, and how it is made.</summary>
sealed record SoundRecipe(string Name, float Loudness, Func<Tape> Record);
