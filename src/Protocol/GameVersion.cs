namespace Ostrelle.Protocol;

/// <summary>Of client and server, which are built together: 103 reads 1.0.3.</summary>
public static class GameVersion
{
    public const int Number = 103;
}
