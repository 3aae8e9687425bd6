namespace Ostrelle.Game;

/// <summary>The fish of one map, in the order of the fish table.</summary>
public sealed class MapFishList
{
    public List<int> fishList { get; } = [];
}
