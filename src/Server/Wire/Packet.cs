using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>A packet as the server knows it.</summary>
public sealed record Packet(Type Request, PacketKind Kind, Func<Account?, ShortHeader, Result_JsonBase> Answer);
