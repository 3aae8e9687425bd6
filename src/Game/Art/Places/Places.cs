using System.Collections;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>The fishing maps as sceneries, by number. A map is made on its first visit and shared by all later ones.</summary>
public static class Places
{
    static readonly (int Map, Place Place, Mood Mood)[] Maps =
    [
        (101, PlaceList.Lagoon, Moods.Lagoon),
        (103, PlaceList.Lake, Moods.Lake),
        (105, PlaceList.Harbour, Moods.Harbour),
        (107, PlaceList.Fjord, Moods.Fjord),
        (109, PlaceList.Blossom, Moods.Blossom),
        (111, PlaceList.Autumn, Moods.Autumn),
    ];

    static readonly Dictionary<int, Scenery> Known = [];

    public static IEnumerable<int> Numbers => Maps.Select(map => map.Map);

    /// <summary>The scenery of a map, ready or not. An unknown number gets the first map's.</summary>
    public static Scenery Of(int map)
    {
        if (Known.TryGetValue(map, out var known))
            return known;
        var found = Array.Find(Maps, entry => entry.Map == map);
        if (found.Place is null)
        {
            Log.Warning($"no place belongs to map {map}");
            found = Maps[0];
        }
        return Known[map] = found.Mood.Make(found.Place);
    }

    /// <summary>Makes a map, a piece in each step: for loading screens.</summary>
    public static IEnumerator Build(int map) => Of(map).Build();
}
