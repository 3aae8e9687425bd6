using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The boards on which a catch is compared with those of others.</summary>
public sealed class Records(GameTables tables)
{
    /// <summary>The player and some others with their heaviest fish of a species, best first. The others' records never change.</summary>
    public Result_6006 Board(Account account, int fishId, IEnumerable<SimulatedPlayer> others)
    {
        if (!tables.Fish.TryGetValue(fishId, out var fish))
            return new();
        var rows = others.Select(other => (other.Name, other.Index, other.Avatar, Weight: fish.BaseSize * (0.8f + 0.7f * other.Luck(fishId).NextSingle()))).ToList();
        if (account.Album.TryGetValue(fishId, out var own))
            rows.Add((account.Nickname, account.Index, account.Avatar, own.Best));

        return new()
        {
            GetData = [.. rows.OrderByDescending(row => row.Weight).Select(row => new Result_6006.Result_6006_Data
            {
                userid = row.Index.ToString(), firstname = row.Name,
                fishrecord = row.Weight.ToString("F2"),
                profileURL = row.Avatar.ToString(),
            })],
        };
    }

    /// <summary>The place among everybody who fishes here.</summary>
    public int WorldRank(Account account) => 1 + SimulatedPlayer.All.Count(other => other.Level > account.Level);
}
