namespace Ostrelle.Server;

/// <summary>What a packet needs and may do.</summary>
public enum PacketKind
{
    /// <summary>Needs no player.</summary>
    Open,
    /// <summary>Needs no player but time; others are answered meanwhile.</summary>
    Slow,
    /// <summary>Looks at a player.</summary>
    Ask,
    /// <summary>Changes a player.</summary>
    Change,
}
