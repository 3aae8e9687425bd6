using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Features that are closed at present. Each gets the answer with which its screen shows that nothing is there, so that none waits.</summary>
public sealed class QuietPackets(GameClock clock) : IPackets
{
    const int Over = 2;
    const int NonePending = -1;

    /// <summary>Refused without a line in the log: there is nothing wrong with asking.</summary>
    static readonly int[] Closed =
    [
        3024, 3027, 4024, 8004,
    ];

    static readonly int[] EndedEvents = [3018, 3019, 3020, 3021, 3022, 3023, 3025, 3026, 3028, 8003];

    public void Register(PacketTable packets)
    {
        foreach (var number in Closed)
            packets.Ask(number, _ => new Result_Code { ret = NonePending });
        foreach (var number in EndedEvents)
            packets.Ask(number, _ => new Result_Code { ret = Over });

        packets.Ask(8008, _ => new Result_8008 { data = { resetTime = clock.NextDay } });
    }
}
