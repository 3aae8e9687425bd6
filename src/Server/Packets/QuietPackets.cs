using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Features that are closed at present. Each gets the answer with which its screen shows that nothing is there, so that none waits.</summary>
public sealed class QuietPackets(GameClock clock) : IPackets
{
    const int Over = 2;
    const int NonePending = -1;
    const int PlayersInLeagueGroup = 20;

    /// <summary>Refused without a line in the log: there is nothing wrong with asking.</summary>
    static readonly int[] Closed =
    [
        3003, 3006, 3008, 3009, 3010, 3013, 3014, 3024, 3027, 4024,
        7401, 7403, 7405, 7406, 7407, 7408, 7409, 7410, 7411, 7412, 7413, 7414, 7415,
        8004, 9009, 9010, 9011, 9012, 9013, 9014,
    ];

    static readonly int[] EndedEvents = [3018, 3019, 3020, 3021, 3022, 3023, 3025, 3026, 3028, 7101, 7402, 8003];

    public void Register(PacketTable packets)
    {
        foreach (var number in Closed)
            packets.Ask(number, _ => new Result_Code { ret = NonePending });
        foreach (var number in EndedEvents)
            packets.Ask(number, _ => new Result_Code { ret = Over });

        packets.Ask(3002, _ => new Result_3002());
        packets.Ask(3005, _ => new Result_3005());
        packets.Ask(3007, _ => new Result_3002());
        packets.Ask(3011, _ => new Result_Code { ret = NonePending });
        foreach (var number in new[] { 7100, 7106, 7200 })
            packets.Ask(number, _ => new Result_7100());
        packets.Ask(7103, _ => new Result_7103());
        packets.Ask(7107, _ => new Result_7103());
        packets.Ask(7104, _ => new Result_7104());
        packets.Ask(7105, _ => new Result_7105());
        packets.Ask(7301, _ => new Result_7301 { data = { endTime = clock.NextDay } });
        packets.Ask(7302, _ => new Result_7302());
        packets.Ask(7303, _ => new Result_7303());
        packets.Ask(7404, _ => new Result_7404 { data = { max_user = PlayersInLeagueGroup, groupIDX = [] } });
        packets.Ask(8008, _ => new Result_8008 { data = { resetTime = clock.NextDay } });
    }
}
