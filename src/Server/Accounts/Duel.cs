using System.Text.Json.Serialization;

namespace Ostrelle.Server;

/// <summary>A player's run in a duel. The other's run is made from his index, see <see cref="SimulatedPlayer"/>.</summary>
public sealed class Duel
{
    public long Index { get; set; }
    public int Opponent { get; set; }
    /// <summary>When it was started; it may end a day later.</summary>
    public int Day { get; set; }
    public bool IsWithFriend { get; set; }
    /// <summary>Fish landed in the run so far.</summary>
    public int Landed { get; set; }
    /// <summary>The reported result; -1 while the run goes on.</summary>
    public int Count { get; set; } = -1;
    /// <summary>Milliseconds to the last landed fish.</summary>
    public int Time { get; set; }
    public bool IsRetried { get; set; }

    /// <summary>Handed in, and with that decided and paid for.</summary>
    [JsonIgnore]
    public bool IsOver => Count >= 0;

    public int Outcome { get; set; }
    public int PointsWon { get; set; }
    public int TokensWon { get; set; }
}
