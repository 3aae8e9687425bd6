/*
 * Answers requests through packets.Open, whose handlers here receive no account; the replies are
 * built from the clock and constants.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>What the title asks before anybody has logged in.</summary>
public sealed class TitlePackets(GameClock clock) : IPackets
{
    /// <summary>
    /// The loopback address, which points the client to the machine it runs on itself.
    /// </summary>
    const string Address = "127.0.0.1";

    public void Register(PacketTable packets)
    {
        packets.Open<ShortHeader>(2003, _ => new Result_2003 { data = { serverTime = clock.Now } });
        packets.Open<ShortHeader>(2010, _ => new Result_2010 { data = { access = 1, curServerVer = GameVersion.Number } });
        packets.Open<ShortHeader>(2050, _ => new Result_2040 { data = { serverIP = Address } });
        packets.Open<ShortHeader>(2080, _ => new Result_2080 { data = { serverIP = Address, sStatus = 1 } });
        packets.Open<Json_2081>(2081, _ => new Result_2081());
    }
}
