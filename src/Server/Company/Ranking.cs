namespace Ostrelle.Server;

/// <summary>The results of a contest, best first: the higher score, then the shorter time.</summary>
public sealed class Ranking(IEnumerable<Standing> standings)
{
    public IReadOnlyList<Standing> Rows { get; } = [.. standings.OrderByDescending(row => row.Score).ThenBy(row => row.Time)];

    /// <summary>From 1; 0 for somebody who took no part.</summary>
    public int PlaceOf(Account account) => Rows.TakeWhile(row => row.Index != account.Index).Count() is var before && before < Rows.Count ? before + 1 : 0;
}
