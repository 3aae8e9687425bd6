using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>A packet as the server knows it.</summary>
public sealed record Packet(Type Request, PacketKind Kind, Func<Account?, ShortHeader, Result_JsonBase> Answer)
{
    /// <summary>A change of its own, which is stored before this one begins.</summary>
    public Packet? First { get; init; }
}
