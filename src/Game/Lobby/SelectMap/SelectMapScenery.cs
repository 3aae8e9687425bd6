using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What moves before the painted maps: the boat, the light on the water, and what falls or glows in the air.</summary>
static class SelectMapScenery
{
    static readonly ParticleStyle Glints = new()
    {
        Sprite = "Particle/Spark", Rate = 9, Duration = 10, Loops = true, Area = new(620, 360, 0), Speed = (0, 0),
        Life = (0.7f, 1.4f), Size = (14, 36), Growth = 0.2f, From = Color.White, To = Color.White.WithAlpha(0.3f), Most = 20,
    };

    static readonly ParticleStyle Fireflies = new()
    {
        Sprite = "Particle/Soft", Rate = 3, Duration = 10, Loops = true, Area = new(600, 420, 0), Speed = (6, 18), Spread = 1,
        Life = (3, 6), Size = (10, 22), Growth = 0.3f, From = Color.Hex("FFF3A0"), Most = 24,
    };

    /// <summary>Maps with an odd number lie in daylight; the next one is the same place at night.</summary>
    static readonly Dictionary<int, ParticleStyle> Air = new()
    {
        [109] = Falling("FFC3D3"), [110] = Falling("FFC3D3"), [111] = Falling("F59A45"), [112] = Falling("F59A45"),
    };

    public static void Build(SceneObject background)
    {
        background.Shower("Glints", (0, -130), Glints);
        background.Sprite("Boat", "boat", (0, 0)).Object.Add<FloatSway>().Strength = 0.4f;
    }

    public static void BuildAir(SceneObject map, int number)
    {
        if (Air.TryGetValue(number, out var falling))
            map.Shower("Air", (60, 500), falling);
        if (number < 200 && number % 2 == 0)
            map.Shower("Fireflies", (0, -60), Fireflies);
    }

    public static SceneObject Shower(this SceneObject parent, string name, (float X, float Y) at, ParticleStyle style)
    {
        var shower = parent.Group(name, at);
        shower.Add<ParticleSystem>().Style = style;
        shower.Add<ScreenParticles>();
        return shower;
    }

    static ParticleStyle Falling(string color) => new()
    {
        Sprite = "Particle/Petal", Rate = 2.5f, Duration = 10, Loops = true, Area = new(700, 10, 0), Direction = new(-0.35f, -1, 0), Spread = 0.15f,
        Speed = (45, 80), Life = (9, 14), Size = (10, 17), Spin = 0.25f, From = Color.Hex(color), To = Color.Hex(color).WithAlpha(0.2f), Most = 40,
    };
}
