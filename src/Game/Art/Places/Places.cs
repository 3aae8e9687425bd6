using System.Collections;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>
/// The fishing maps as landscapes, by number. A map is made on its first visit and stays until the player goes to another.
/// </summary>
public static class Places
{
    static readonly (int Map, Spot Spot, Mood Mood)[] Maps =
    [
        (101, Spots.Lagoon, Moods.Lagoon), (102, Spots.Lagoon, Moods.LagoonNight),
        (103, Spots.Lake, Moods.Lake), (104, Spots.Lake, Moods.LakeNight),
        (105, Spots.Harbour, Moods.Harbour), (106, Spots.Harbour, Moods.HarbourNight),
        (107, Spots.Fjord, Moods.FjordDay), (108, Spots.Fjord, Moods.Fjord),
        (109, Spots.Blossom, Moods.Blossom), (110, Spots.Blossom, Moods.BlossomNight),
        (111, Spots.Autumn, Moods.Autumn), (112, Spots.Autumn, Moods.AutumnDusk),
        (113, Spots.Jungle, Moods.Jungle), (114, Spots.Jungle, Moods.JungleNight),
        (115, Spots.Volcano, Moods.Volcano), (116, Spots.Volcano, Moods.VolcanoNight),
        (200, Spots.Harbour, Moods.Harbour), (201, Spots.Autumn, Moods.AutumnDusk),
    ];

    static readonly Dictionary<int, Landscape> Known = [];
    static Landscape? latest;

    public static IEnumerable<int> Numbers => Maps.Select(map => map.Map);

    /// <summary>The landscape of a map, ready or not. An unknown number gets the first map's.</summary>
    public static Landscape Of(int map)
    {
        if (Known.TryGetValue(map, out var known))
            return known;
        var found = Array.Find(Maps, entry => entry.Map == map);
        if (found.Spot is null)
        {
            Log.Warning($"no place belongs to map {map}");
            found = Maps[0];
        }
        return Known[map] = found.Mood.Make(found.Spot);
    }

    /// <summary>The first map that looks the same: duels and time attacks are held on waters of the road. Its number is 0 for a map without a place.</summary>
    public static int Namesake(int map)
    {
        var mood = Array.Find(Maps, entry => entry.Map == map).Mood;
        return Array.Find(Maps, entry => ReferenceEquals(entry.Mood, mood)).Map;
    }

    /// <summary>How white looks there.</summary>
    public static Color LightOn(int map) => Array.Find(Maps, entry => entry.Map == map).Mood?.Light.OnWhite ?? Color.White;

    /// <summary>Makes a map, a piece in each step: for loading screens.</summary>
    public static IEnumerator Build(int map)
    {
        var place = Of(map);
        if (latest != place)
            latest?.Free();
        latest = place;
        return place.Build();
    }
}
