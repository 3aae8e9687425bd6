/*
 * Adds the moving things in front of the backdrops. BuildBoat puts down the glints and then the
 * swaying boat; BuildAir looks up a map's number in Air. Both make their particles through Shower.
 * Glowing and Falling pair a starting point with a style, so that an entry in Air needs little
 * more than a colour.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What moves before the pictures of the maps: the boat, the light on the water, and what falls or glows in the air.</summary>
static class SelectMapScenery
{
    /// <summary>
    /// A speed of 0 leaves each glint where it appears. Rate times the longest Life, 9 × 1.4 =
    /// 12.6, stays below Most; raise Most along with either.
    /// </summary>
    static readonly ParticleStyle Glints = new()
    {
        Sprite = "Particle/Spark", Rate = 9, Duration = 10, Loops = true, Area = new(620, 360, 0), Speed = (0, 0),
        Life = (0.7f, 1.4f), Size = (14, 36), Growth = 0.2f, From = Color.White, To = Color.White.WithAlpha(0.3f), Most = 20,
    };

    /// <summary>What floats over a water, and where it comes from.</summary>
    static readonly Dictionary<int, ((float X, float Y) From, ParticleStyle Style)> Air = new()
    {
        [102] = Glowing("8FFFF0"), [107] = Falling("FFFFFF", "Particle/Soft"),
        [109] = Falling("FFC3D3"), [110] = Falling("FFC3D3"), [111] = Falling("F59A45"), [112] = Falling("F59A45"),
        [114] = Glowing("F4FF7A"), [115] = Glowing("FFA04A"), [116] = Glowing("FFA04A"), [RoadRules.TimeAttackMap] = Falling("F59A45"),
    };

    public static Sprite BuildBoat(SceneObject background)
    {
        background.Shower("Glints", (0, -130), Glints);
        var boat = background.Sprite("Boat", "boat", (0, 0));
        boat.Object.Add<FloatSway>().Strength = 0.4f;
        return boat;
    }

    /// <summary>
    /// A number without an entry in Air, such as 103, gets no particles at all.
    /// </summary>
    public static void BuildAir(SceneObject map, int number)
    {
        if (Air.TryGetValue(number, out var floating))
            map.Shower("Air", floating.From, floating.Style);
    }

    public static SceneObject Shower(this SceneObject parent, string name, (float X, float Y) at, ParticleStyle style)
    {
        var shower = parent.Group(name, at);
        shower.Add<ParticleSystem>().Style = style;
        shower.Add<ScreenParticles>();
        return shower;
    }

    /// <summary>
    /// Rate times the longest Life is 3 × 6 = 18, below Most at 24.
    /// </summary>
    static ((float X, float Y) From, ParticleStyle Style) Glowing(string color) => ((0, -60), new()
    {
        Sprite = "Particle/Soft", Rate = 3, Duration = 10, Loops = true, Area = new(600, 420, 0), Speed = (6, 18), Spread = 1,
        Life = (3, 6), Size = (10, 22), Growth = 0.3f, From = Color.Hex(color), Most = 24,
    });

    /// <summary>
    /// Starts high up in a strip only 10 high and drifts 0.35 to the left for each 1 down, which
    /// the 60 to the right partly makes up for. Rate times the longest Life is 2.5 × 14 = 35, below
    /// Most at 40.
    /// </summary>
    static ((float X, float Y) From, ParticleStyle Style) Falling(string color, string sprite = "Particle/Petal") => ((60, 500), new()
    {
        Sprite = sprite, Rate = 2.5f, Duration = 10, Loops = true, Area = new(700, 10, 0), Direction = new(-0.35f, -1, 0), Spread = 0.15f,
        Speed = (45, 80), Life = (9, 14), Size = (10, 17), Spin = 0.25f, From = Color.Hex(color), To = Color.Hex(color).WithAlpha(0.2f), Most = 40,
    });
}
