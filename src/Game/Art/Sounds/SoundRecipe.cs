namespace Ostrelle.Game.Art;

/// <summary>
/// A sound's name, how loud it is meant to be (LUFS), and how it is made. A piece of music is measured as a whole, an effect by
/// its strongest moment.
/// </summary>
sealed record SoundRecipe(string Name, float Loudness, Func<Tape> Record, bool IsMusic = false);
