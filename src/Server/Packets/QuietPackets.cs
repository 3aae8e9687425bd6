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

    static readonly int[] EndedEvents = [3018, 3019, 3020, 3021, 3022, 3023, 3025, 3026, 3028, 7101, 7402, 8003];

    public void Register(PacketTable packets)
    {
        foreach (var number in Closed)
            packets.Ask(number, _ => new Result_Code { ret = NonePending });
        foreach (var number in EndedEvents)
            packets.Ask(number, _ => new Result_Code { ret = Over });

        foreach (var number in new[] { 7100, 7106, 7200 })
            packets.Ask(number, _ => new Result_7100());
        packets.Ask(7103, _ => new Result_7103());
        packets.Ask(7107, _ => new Result_7103());
        packets.Ask(7104, _ => new Result_7104());
        packets.Ask(7105, _ => new Result_7105());
        packets.Ask(7301, _ => new Result_7301 { data = { endTime = clock.NextDay } });
        packets.Ask(7302, _ => new Result_7302());
        packets.Ask(7303, _ => new Result_7303());
        packets.Ask(8008, _ => new Result_8008 { data = { resetTime = clock.NextDay } });
    }
}
