namespace Ostrelle.Server;

/// <summary>Draws the fish of a duel or a time attack: from the newest waters on the player's road, and better from round to round.</summary>
public sealed class FishList(GameTables tables, Road road)
{
    const int Waters = 3;
    const int Grades = 4;

    /// <summary>Pairs of fish and grade, as the packets carry them.</summary>
    public string Draw(Account account, int rounds)
    {
        var maps = road.MapsReached(account).TakeLast(Waters).ToArray();
        var fish = tables.Fish.Values.Where(fish => !fish.IsRare && maps.Any(fish.LivesOn)).Select(fish => fish.Id).ToArray();
        return string.Join(',', Random.Shared.GetItems(fish, rounds).Select((id, round) => $"{id},{round * Grades / rounds}"));
    }
}
