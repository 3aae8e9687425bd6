namespace Ostrelle.Server;

/// <summary>What became of the players' progress since the last start.</summary>
public enum SavedProgress
{
    Intact,
    /// <summary>It was damaged or gone. The last good copy took its place.</summary>
    Restored,
    /// <summary>It was damaged, and there was no copy that could be read.</summary>
    Lost,
    /// <summary>Nobody knows the player who is signed in: the folder was emptied or moved, or they deleted their account.</summary>
    Missing,
}
