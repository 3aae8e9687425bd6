using static Ostrelle.Game.Art.RoadThings;
using static Ostrelle.Game.Art.RoadWaterThings;

namespace Ostrelle.Game.Art;

/// <summary>What stands beside the quest road: by day and by night the same.</summary>
/// <param name="Inland">One at a time, where the road swings far from the left edge.</param>
/// <param name="Bays">One at a time, where the water reaches far into the land.</param>
/// <param name="Ground">Scattered over the land; what is there often stands here often.</param>
/// <param name="Afloat">Scattered over the water.</param>
sealed record RoadSights(RoadThing[] Inland, RoadThing[] Bays, RoadThing[] Ground, RoadThing[] Afloat)
{
    public static readonly RoadSights Lagoon = new(
        [Huts, PalmGrove], [PalmIsle, Angler, StiltHut],
        [Palm, Palm, Palm, Palm, Palm, Flowers, Tuft, Rock, Bush], [Ripple, Glimmer, Sail, Glimmer]);

    public static readonly RoadSights Lake = new(
        [Camp, PineGrove], [Jetty, Angler, PineIsle],
        [Pine, Pine, Pine, Pine, Pine, Pine, Tuft, Rock, Flowers], [Lilies, Glimmer, Mist, Glimmer, Reeds, Glimmer]);

    public static readonly RoadSights Harbour = new(
        [Village, Village], [LighthouseIsle, Fleet, Angler],
        [House, House, House, Tree, Tree, Tree, Tree, Crates, Tuft, Bush], [Buoy, Lantern, Sail, Lantern]);

    public static readonly RoadSights Fjord = new(
        [Peak, SnowVillage], [Icebergs, Angler, SnowIsle],
        [SnowPine, SnowPine, SnowPine, SnowPine, SnowPine, SnowPine, SnowRock, SnowHouse, SnowPine, Snowman, SnowRock], [Floe, Glimmer, Floe, Ripple]);

    public static readonly RoadSights Blossom = new(
        [Shrine, BlossomGrove], [BridgeIsle, Angler, BridgeIsle],
        [Tree, Tree, Tree, Tree, Tree, Flowers, Flowers, Bush, Petals], [Lilies, Petals, Glimmer, Petals, Reeds]);

    public static readonly RoadSights Autumn = new(
        [Farm, TreeGrove], [Jetty, TreeIsle, Angler],
        [Tree, Tree, Tree, Tree, Tree, Pumpkins, Petals, Tuft, Bush], [Petals, Lilies, Reeds, Petals]);

    public static readonly RoadSights Jungle = new(
        [Temple, Columns], [RuinIsle, Angler, PalmIsle],
        [Palm, Palm, Palm, Tree, Tree, Tree, Tree, Tree, Palm, Column, Mushrooms, Fern, Bush, Fireflies, Fireflies, Fireflies], [Lilies, Lilies, Reeds, Ripple]);

    public static readonly RoadSights Volcano = new(
        [Crater, LavaPools], [Ribs, CraterIsle, Angler],
        [Palm, DarkRock, DarkRock, Embers, DarkRock, Palm, Tuft, Embers], [Steam, DarkReef, Steam]);
}
