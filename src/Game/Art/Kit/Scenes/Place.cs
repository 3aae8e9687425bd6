/*
 * Turns a map number into the colours, trees, landmarks and falling things of a painted place. Of
 * halves the distance from map 101 to choose one of the nine Days, so maps 101 and 102 share the
 * first and 119 comes round to it again. Even maps then go through AtNight, which builds a new
 * Place on each call; 112, 200 and 201 are caught before that rule. Days must stand above Ember
 * and Title, since static fields are filled in the order they are written and both copy an entry
 * of it.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

enum Grove { Round, Pine, SnowPine, Palm }

enum Landmark { None, Lighthouse, Houses, Hut, Bridge, Ruin, Volcano, Iceberg }

/// <summary>What tells one painted place from another. Every second map is the night of the one before it, only 112 an evening.</summary>
sealed record Place(Color[] Colors, Grove Grove, Landmark Left, Landmark Right, bool Peaks = false, bool Night = false, Color? Falling = null)
{
    /// <summary>
    /// A palette needs ten entries in just this order, as these names and the two night tables go
    /// by position.
    /// </summary>
    public Color SkyTop => Colors[0];
    public Color SkyLow => Colors[1];
    public Color Far => Colors[2];
    public Color Near => Colors[3];
    public Color Grass => Colors[4];
    public Color Shore => Colors[5];
    public Color WaterTop => Colors[6];
    public Color WaterMid => Colors[7];
    public Color WaterDeep => Colors[8];
    public Color Leaf => Colors[9];

    public static readonly Color Firefly = Color.Hex("FFF3A0");

    /// <summary>In the order of the colours above.</summary>
    static readonly Place[] Days =
    [
        new(Read("3FA9EE D9F6E4 7CCBD8 4FB3A8 8FD47A FFF0C8 8DF0E4 35C3D0 0F6E9C 4DB868"), Grove.Palm, Landmark.Hut, Landmark.None),
        new(Read("9A8FD0 FBE6DC A79CC4 7F8FA8 8CB487 D9D2B0 D8CFE2 6F8FB8 2A4A78 2F6A58"), Grove.Pine, Landmark.None, Landmark.Hut, Peaks: true),
        new(Read("7A4FA8 FFB648 9A6A8C 6E4F86 6A5A7C B07A78 F0A878 7A4FA0 2B2A72 4A4A72"), Grove.Round, Landmark.Houses, Landmark.Lighthouse),
        new(Read("7FC2F2 F4FBFF B4D2E8 9CC1DC EDF6FB D3E6F2 B8ECF4 4FAFD4 1A5F96 4F9A96"), Grove.SnowPine, Landmark.Houses, Landmark.None, Peaks: true, Falling: Color.White),
        new(Read("7CC0F0 FFE6E8 B9B7D8 90BDB0 A8D98A F6E3C6 A6ECE2 45B7C4 1B6F95 FF9DBB"), Grove.Round, Landmark.None, Landmark.Bridge, Falling: Color.Hex("FFC3D3")),
        new(Read("5F9BD6 FFE2B0 B79BB0 A98F78 D8B85E EBD3A2 A2DCD6 3C9DB5 184F78 F0803C"), Grove.Round, Landmark.Hut, Landmark.None, Peaks: true, Falling: Color.Hex("F59A45")),
        new(Read("4FB7D8 E4F7C8 7FC0A4 4E9E78 6DBB5F C9B98A 93E3C8 2FA08F 0E4F5C 37985A"), Grove.Palm, Landmark.Ruin, Landmark.None),
        new(Read("8B6FB8 FFC9A0 8C6C94 6E5470 9A9A62 6C5A62 9CC9D8 3F7FA6 1E3F6C 5C8F55"), Grove.Palm, Landmark.None, Landmark.Volcano),
        new(Read("7FC2F2 F4FBFF B4D2E8 9CC1DC EDF6FB D3E6F2 B8ECF4 4FAFD4 1A5F96 4F9A96"), Grove.SnowPine, Landmark.Hut, Landmark.Iceberg, Peaks: true, Falling: Color.White),
    ];

    static readonly Color[] NightColors = Read("0E1B52 5566C0 2F3F88 1E3A72 1F4A78 5E79A8 3F6FC0 1C3F8A 0B1E50 1B4470");
    /// <summary>
    /// The share of the night colour in the mix: the top of the sky gives up 0.86 of its own, shore
    /// and leaves only 0.55.
    /// </summary>
    static readonly float[] NightShares = [0.86f, 0.72f, 0.72f, 0.68f, 0.62f, 0.55f, 0.62f, 0.66f, 0.70f, 0.55f];

    /// <summary>
    /// Copies all but the colours from the sixth day, so Night stays false and F59A45 goes on
    /// falling.
    /// </summary>
    static readonly Place Ember = Days[5] with { Colors = Read("D8565A FFC04A A0506A 7A3F62 B0563A B9704A FFB070 9A4A78 3A2460 E8502A") };

    public static readonly Place Title = Days[2] with { Colors = Read("3A86D2 F8E9B8 7FAECB 5FA9AA 84CB78 FFF1CF 8AE5E0 2BA6C5 0F567F 4FA673") };

    /// <summary>Map 101 and up, 200 for duels and 201 for time attacks.</summary>
    public static Place Of(int map) => map switch
    {
        200 => Days[2],
        112 or 201 => Ember,
        _ when map % 2 == 1 => Days[(map - 101) / 2 % Days.Length],
        _ => Days[(map - 101) / 2 % Days.Length].AtNight(),
    };

    /// <summary>
    /// A place that already has something falling keeps it at night; the others get fireflies.
    /// </summary>
    Place AtNight() => this with
    {
        Night = true,
        Colors = [.. Colors.Select((color, i) => Color.Mix(color, NightColors[i], NightShares[i]))],
        Falling = Falling ?? Firefly,
    };

    static Color[] Read(string colors) => [.. colors.Split(' ').Select(Color.Hex)];
}
