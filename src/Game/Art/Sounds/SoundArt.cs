using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>All sounds of the game. They are made by code, each when it is first heard.</summary>
public static class SoundArt
{
    internal static IEnumerable<SoundRecipe> Recipes =>
        [.. FishingSounds.All, .. InterfaceSounds.All, .. Jingles.All, .. PlaceSounds.All, .. Songs.All];

    /// <summary>Makes the sounds known by their names. Nothing is computed yet.</summary>
    public static void Register()
    {
        foreach (var recipe in Recipes)
            AudioClips.Register(new AudioClip(recipe.Name, () => recipe.Record().Finish(recipe.Loudness, recipe.IsMusic), Tape.Rate));
        Sound.ClickClip = AudioClips.Get("Click");
    }

    /// <summary>Makes the short sounds beside the game, one after the other, so that none is late when it is first heard.</summary>
    public static void Prepare() => Task.Run(() =>
    {
        foreach (var recipe in FishingSounds.All.Concat(InterfaceSounds.All).Concat(Jingles.All))
            _ = AudioClips.Get(recipe.Name).Samples;
    });
}
