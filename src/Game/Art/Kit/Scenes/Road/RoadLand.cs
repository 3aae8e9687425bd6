using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game.Art;

/// <summary>How the land beside one of the waters looks on the quest road.</summary>
/// <param name="Dusk">The light that falls on all that stands there when lamps and windows shine; none by day.</param>
sealed record RoadLand(Color[] Colors, RoadSights Sights, Color? Dusk)
{
    public Color Meadow => Colors[0];
    public Color Patch => Colors[1];
    public Color Shadow => Colors[2];
    public Color Beach => Colors[3];
    public Color WetBeach => Colors[4];
    public Color Foam => Colors[5];
    public Color Shallow => Colors[6];
    public Color Deep => Colors[7];
    public Color Way => Colors[8];
    public Color WayEdge => Colors[9];
    public Color Stone => Colors[10];
    public ReadOnlySpan<Color> Leaves => Colors.AsSpan(11);

    /// <summary>In the order of the colours above; from map 101 on.</summary>
    static readonly RoadLand[] Lands =
    [
        Of(RoadSights.Lagoon, "A6E27C D9F58F 2F7B52 FFF0C2 F5DA9C FFFFFF 93F5E8 1FB2D6 FBE6B6 C4965A 4FC46A 4DB868 3BA877"),
        Of(RoadSights.Lagoon, "2F8285 45A094 12405F A8C0C6 7FA3B4 8FF6F0 35C4D2 123F8C C3D3CC 4B7284 2FA9B0 7FE8A4 62D4B0", "A8C4F4"),
        Of(RoadSights.Lake, "BBD494 E3E6AE 44705F EBD9BA CDB694 FFF6EC F6CDBF 5C8FB8 F2DFBE A58262 5FAE86 3F8570 5A9A6C"),
        Of(RoadSights.Lake, "4C5896 6371B4 232A66 9A9AD0 7476BC D9D4FF 7A6EDC 251F70 BDBCE4 504C8C 5A9AE6 6C86C4 7C9CCE", "A2A6F0"),
        Of(RoadSights.Harbour, "EBBB98 F8D6AC 7A4A62 DDAE98 B98488 FFF0D2 FFC784 84509E F6DFC0 A06C62 EBA93E 9DA566 D98F62", "FFE4D2"),
        Of(RoadSights.Harbour, "4F4C8C 6663A6 221F54 8E7CB0 675C98 C9C4F4 6A68C0 1B1E5A DDBE98 5A4470 E39E52 5F8FC0 7A7CC8", "A9A4E8"),
        Of(RoadSights.Fjord, "E9F3FA FFFFFF 6C93B8 C6D8E6 9FBDD2 FFFFFF AEE4F2 2E7CB6 E6D9C6 A3998F 4FA6DC 4F8F9A 447F94"),
        Of(RoadSights.Fjord, "88A6D8 A9C2EA 2C4A8A 6A8ABE 4A6AA6 C6F6E4 4FD0B0 10296A C4D0EA 4F66A0 3FAFA8 6AA8D0 5F9AC8", "A4BAF2"),
        Of(RoadSights.Blossom, "B9E392 FFE2E8 5A8A62 F8E6CC E6C6AC FFFFFF A6F0DE 33AAC0 FDECDC C98E86 F583A4 FF9DBB FFB9CC"),
        Of(RoadSights.Blossom, "6460B2 8E7CD0 2E2A72 B09CDC 8A78C4 F4DCFF 9E7EEC 34267F E2D0F2 70559E C874CC FFB4DC F0A0E4", "BCAEF6"),
        Of(RoadSights.Autumn, "E2CF6C F5E594 86702E F0DAAC D3B47C FFFFFF A9E0D2 2C82AE F8E3B4 AC7240 E59A35 F0803C E85C34 F5B23C"),
        Of(RoadSights.Autumn, "BE6350 D8855C 5C2440 D39A78 A4626A FFDCC0 FF9A72 5E3482 F4CBA2 80404C B4567A E24E2E F07A30 C83A3A", "FFC4B4"),
        Of(RoadSights.Jungle, "78C65A A8DE6E 1F6440 D6C492 A99A66 F2FFE6 92E8BC 1A8C7C E6D4A6 8A6C44 43AE5E 37985A 5AB548"),
        Of(RoadSights.Jungle, "20685C 2F8668 0A3440 5F8F80 3F706C B4F6D4 34A88E 0A3C54 A9C2A0 355C50 35A578 3FAF7C 56C078", "94CCC4"),
        Of(RoadSights.Volcano, "9A7470 B68C80 4A2E48 6C5664 4C3A52 FFE0C8 F0A088 54488E DCC0AC 5C4050 DDA04C 7A9A50 968A4A", "FFDCCC"),
        Of(RoadSights.Volcano, "4E3868 644A80 1C1034 3C2A58 281A44 D8B4F8 8450C0 1C1048 B498BC 382450 3F9FB4 6FA89A 8A8AB0", "B49CE4"),
    ];

    public static int Count => Lands.Length;

    /// <summary>On which stage the road comes to which water: out along all of them, then home past them, and once more to the last.</summary>
    static readonly (int Stage, int Map)[] Waters =
    [
        .. Enumerable.Range(0, RoadRules.Maps).Select(static water => (RoadRules.StageOf(RoadRules.OpeningStages[water]) + 1, RoadRules.FirstMap + water)),
        (331, 115), (338, 114), (345, 113), (351, 112), (357, 111), (362, 110), (367, 109), (371, 108),
        (375, 107), (379, 106), (383, 105), (387, 104), (391, 103), (395, 102), (399, 101),
        (403, 112), (404, 113), (405, 114), (406, 115), (407, 116),
    ];

    /// <summary>The number of the water at a stage, which counts from 1.</summary>
    public static int MapAt(int stage) => Waters.Last(water => water.Stage <= Math.Max(stage, 1)).Map;

    public static RoadLand OfMap(int map) => Lands[map - 101];

    /// <summary>At a point of the road, where stages count from 0. Between the stages of two waters their lands mix.</summary>
    public static (RoadLand Here, RoadLand Next, float Share) At(float stage)
    {
        var before = (int)MathF.Floor(stage);
        var share = stage - before;
        return (OfMap(MapAt(before + 1)), OfMap(MapAt(before + 2)), share * share * (3 - 2 * share));
    }

    static RoadLand Of(RoadSights sights, string colors, string? dusk = null) =>
        new([.. colors.Split(' ').Select(Color.Hex)], sights, dusk is null ? null : Color.Hex(dusk));
}
