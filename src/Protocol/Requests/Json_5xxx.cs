/*
 * Holds the bodies of the 5xxx requests, which deal with gear, shops and draws. Several are split
 * around the header: what is unmarked goes before it, and today, marked AfterHeader, goes behind
 * it. The number in a type's name is not always that of its packet, so look at the sender before
 * matching the two.
 */
using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

public sealed class Json_5000 : GameJsonDataHeader
{
    public int type, id, rtype;
}

public sealed class Json_5001 : GameJsonDataHeader
{
    public int type, id, utype;
}

public sealed class Json_5002 : GameJsonDataHeader
{
    public int type;
}

public sealed class Json_5003 : GameJsonDataHeader
{
    public int type;
    /// <summary>
    /// This index is a long, unlike the int id of Json_5000 and Json_5001.
    /// </summary>
    public long rIndex;
}

/// <summary>Buys gear; goes out as packet 5014.</summary>
public sealed class Json_5004 : GameJsonDataHeader
{
    /// <summary>
    /// The JSON runs type, rID, btype, bcount and shopindex, then the header, then today.
    /// </summary>
    public int type, rID, btype, bcount, shopindex;
    [JsonPropertyOrder(AfterHeader)] public int today;
}

public sealed class Json_5005 : GameJsonDataHeader
{
    public int shopindex, itemID;
    [JsonPropertyOrder(AfterHeader)] public int today;
}

public sealed class Json_5006 : GameJsonDataHeader
{
    public int type, shopindex, bcount, ucount;
    [JsonPropertyOrder(AfterHeader)] public int today;
}

public sealed class Json_5008 : GameJsonDataHeader
{
    public int shopindex;
    [JsonPropertyOrder(AfterHeader)] public int today;
}

public sealed class Json_5009 : GameJsonDataHeader
{
    public int rid, lid, rtype;
}

public sealed class Json_5010 : GameJsonDataHeader
{
    public long lureIndex;
    /// <summary>
    /// battleIndex is text here, but a long in the duel requests such as Json_7406.
    /// </summary>
    public string? battleIndex;
}

public sealed class Json_5011 : GameJsonDataHeader
{
    public int rodID, lineID;
}

/// <summary>A gacha draw; goes out as packet 5022.</summary>
public sealed class Json_5015 : GameJsonDataHeader
{
    public const int TooPoor = 2;

    /// <summary>
    /// With the mark on all three, nothing stands before the header, unlike in Json_5004.
    /// </summary>
    [JsonPropertyOrder(AfterHeader)] public int shopindex, today, free;
}

public sealed class Json_5018 : GameJsonDataHeader
{
    public int mapIndex;
    [JsonPropertyOrder(AfterHeader)] public int today;
}

public sealed class Json_5020 : GameJsonDataHeader
{
    public int type, rID, scount;
}

public sealed class Json_5024 : GameJsonDataHeader
{
    /// <summary>
    /// 2 is TooPoor as in Json_5015; the other two codes are known to this request only.
    /// </summary>
    public const int TooPoor = 2, SoldOut = 3, Changed = 4;

    [JsonPropertyOrder(AfterHeader)] public int bType;
}
