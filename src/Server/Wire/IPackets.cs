namespace Ostrelle.Server;

/// <summary>The packets of one family of features.</summary>
public interface IPackets
{
    void Register(PacketTable packets);
}
