namespace Ostrelle.Game;

/// <summary>The draws, by their numbers in the store.</summary>
public enum GOTCHA_TYPE
{
    NONE = 0,
    NORMAL10 = 1004001,
    PRESENTPOINT = 1004004,
    NORMAL = 1004100,
    SPECIAL = 1004102,
    SPECIAL5 = 1004103,
    NORMALRING = 1004104,
    SPECIALRING = 1004105,
}
