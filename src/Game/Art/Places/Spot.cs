using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>The lie of a land and what stands on it. Two maps share one, each with its own mood.</summary>
sealed record Spot(IReadOnlyList<Mound> Mounds, int Seed, Action<Yard, Mood> Furnish);

/// <summary>The light and colours of a place at one time of the day.</summary>
sealed record Mood(SkyLook Sky, Light Light, Water Water, Air Air, TerrainColors Ground)
{
    /// <summary>Lanterns float on the water.</summary>
    public bool Night { get; init; }

    /// <summary>What floats in the air: petals, snow, fireflies.</summary>
    public ParticleStyle? Drift { get; init; }

    public Landscape Make(Spot place)
    {
        var terrain = new Terrain(place.Mounds, Water.Depth, Ground, place.Seed);
        return new()
        {
            Sky = Sky, Light = Light, Water = Water, Air = Air, Drift = Drift,
            Ground = terrain.Height,
            Shapes = () =>
            {
                var yard = new Yard(terrain);
                place.Furnish(yard, this);
                return yard.Finish();
            },
        };
    }
}
