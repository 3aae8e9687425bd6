namespace Ostrelle.Protocol;

/// <summary>The numbers of the daily missions.</summary>
public static class MissionRules
{
    public const int First = 20000;

    /// <summary>Counted from 0: the last one, which counts the claims of the others.</summary>
    public const int Claims = 7;
}
