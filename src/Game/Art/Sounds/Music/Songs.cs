namespace Ostrelle.Game.Art;

/// <summary>
/// The long pieces, made to be heard for an hour. All but the dark waters keep to G and D and their minor neighbours, so that every
/// jingle fits over them. Names with BGM follow the music slider; those with BGM_2 belong to a moment of the fight, and the slider
/// does not start them.
/// </summary>
static partial class Songs
{
    public static readonly SoundRecipe[] All =
    [
        new("BGM_Title", -21, Title, IsMusic: true),
        new("BGM_Lobby", -21, Morning, IsMusic: true),
        new("BGM_LobbyEvening", -21, Evening, IsMusic: true),
        new("BGM_Waters", -25, Waters, IsMusic: true),
        new("BGM_WatersCold", -25, ColdWaters, IsMusic: true),
        new("BGM_WatersDark", -25, DarkWaters, IsMusic: true),
        new("BGM_2_Battle", -22, Battle, IsMusic: true),
        new("BGM_2_Result", -23, Result, IsMusic: true),
    ];
}
