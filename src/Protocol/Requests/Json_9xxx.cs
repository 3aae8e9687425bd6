/*
 * Carries the bodies of game packets as plain data, each class adding its fields to
 * GameJsonDataHeader; no attribute sets a JSON name, so renaming a field changes the packet.
 */
using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

public sealed class Json_9002 : GameJsonDataHeader
{
    public int f_id, f_grade, f_grow_type, f_base_price;
    public string? f_base_we;
    public int f_base_exp;
}

/// <summary>Names an aquarium slot: packets 9003 to 9006.</summary>
public sealed class Json_9003 : GameJsonDataHeader
{
    public int position;
}

public sealed class Json_9007 : GameJsonDataHeader
{
    public int position, f_lock;
}

public sealed class Json_9009 : GameJsonDataHeader
{
    public int otherUserIndex;
}

public sealed class Json_9011 : GameJsonDataHeader
{
    public long challengeIDX;
    public int fishid, fishgrade;
    public string? fishwe;
    /// <summary>
    /// bSuccess is an int, so by default System.Text.Json takes a number here and fails on true or
    /// false.
    /// </summary>
    public int bSuccess, battleTime, reeling;
}

public sealed class Json_9012 : GameJsonDataHeader
{
    public long challengeIDX;
    public int fishCount, battleTime;
}

public sealed class Json_9013 : GameJsonDataHeader
{
    /// <summary>
    /// Members are written by ascending order number, 0 where none is set, so this value places
    /// type among the inherited ones.
    /// </summary>
    [JsonPropertyOrder(AfterHeader)] public int type;
}
