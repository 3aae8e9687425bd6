using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// A request with all that belongs to it. Its reply is applied with what stands here, whatever has been asked since.
/// </summary>
public sealed class PacketItem(int number, ShortHeader? record = null)
{
    public int Number => number;

    /// <summary>The body; the header is filled in when it leaves.</summary>
    public ShortHeader Record { get; } = record ?? new GameJsonDataHeader();

    /// <summary>No other request leaves before an answer has come.</summary>
    public bool Locks { get; init; }

    /// <summary>
    /// For a request that locks: when another one holds the lock, this one leaves after it. Otherwise it would be dropped, as a press that
    /// came too soon. What doesn't lock always waits.
    /// </summary>
    public bool Waits { get; init; }

    /// <summary>Applies the reply in place of what the packet's number stands for.</summary>
    public Action<Reply>? Apply { get; init; }

    /// <summary>The caller's own part, after the reply has been applied.</summary>
    public VeskFacebook_Json.OnServerReturn? OnReturn { get; init; }

    /// <summary>It ended without a reply: dropped, failed or unreadable. For screens that are blocked until then.</summary>
    public Action? OnNoReply { get; init; }
}
