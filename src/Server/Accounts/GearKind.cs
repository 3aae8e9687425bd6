namespace Ostrelle.Server;

/// <summary>The four slots of a player's tackle, numbered as the packets number them.</summary>
public enum GearKind
{
    Rod = 0,
    Line = 1,
    Lure = 2,
    Reel = 3,
}
