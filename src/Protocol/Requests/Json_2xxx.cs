/*
 * Holds the bodies of the 2xxx requests, each a header plus its own fields. The place of a key
 * depends on its order: unmarked fields have order 0 and come before the header, whose parts have
 * 1 and 2, while those marked AfterHeader have 3 and follow it. Removing or adding the mark
 * therefore moves a key in the JSON.
 */
using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

public sealed class Json_2000 : GameJsonDataHeader
{
    /// <summary>
    /// GameJsonData_Sync has the same three keys, but sends them after its header, and that header
    /// lacks the phone and country fields.
    /// </summary>
    public int sIndex, sCoin;
    public string? chargeStr;
}

public sealed class Json_2002 : GameJsonDataHeader
{
    /// <summary>
    /// A constant is not serialized; it is the value of ret that the answer to this request may
    /// hold.
    /// </summary>
    public const int NameTaken = 2;

    public string? nickName;
}

public sealed class Json_2004 : GameJsonDataHeader
{
    [JsonPropertyOrder(AfterHeader)] public int agreeFlag;
}

public sealed class Json_2005 : GameJsonDataHeader
{
    public int itemindex, itemcount;
}

/// <summary>The log of one fight, counted while it runs.</summary>
public sealed class Json_2060 : GameJsonDataHeader
{
    /// <summary>
    /// Each line has the same order, which ranks groups of keys and not the keys within one.
    /// Sorting these fields by type could therefore move keys in the JSON.
    /// </summary>
    [JsonPropertyOrder(AfterHeader)] public int getSC, getBucks, fishid, fishgrade;
    [JsonPropertyOrder(AfterHeader)] public string? fishwe;
    [JsonPropertyOrder(AfterHeader)] public int bigfishFlag;
    [JsonPropertyOrder(AfterHeader)] public long rodIndex;
    [JsonPropertyOrder(AfterHeader)] public int rodDur, rodUpgrade;
    [JsonPropertyOrder(AfterHeader)] public long lineIndex;
    [JsonPropertyOrder(AfterHeader)] public int lineDur, lineUpgrade;
    [JsonPropertyOrder(AfterHeader)] public long lureIndex;
    [JsonPropertyOrder(AfterHeader)] public int gExp, mapIndex, reeling, tournamentFlag, powerUPFlag, comboCount, autoswipe;
    [JsonPropertyOrder(AfterHeader)] public int item408, item409, item410, getitem408, getitem409, getitem410, vipable, bSuccess;
    [JsonPropertyOrder(AfterHeader)] public string? bIndex;
    [JsonPropertyOrder(AfterHeader)] public long battleTime, fishprice;
    [JsonPropertyOrder(AfterHeader)] public int str, ten;
    [JsonPropertyOrder(AfterHeader)] public string? rodName, lineName;
    /// <summary>
    /// Copy is shallow, which is enough while the fields are numbers and immutable strings:
    /// counting on in the running log leaves the copy as it was. An array or list added here would
    /// be shared by both.
    /// </summary>
    [JsonPropertyOrder(AfterHeader)] public int feverCount, feverStPoint, feverGetPoint, crazySuc, crazyFail;

    /// <summary>The log as it stands now, for a report that leaves later.</summary>
    public Json_2060 Copy() => (Json_2060)MemberwiseClone();
}

public sealed class Json_2070 : GameJsonDataHeader
{
    public int today;
}

public sealed class Json_2081 : GameJsonDataHeader
{
    [JsonPropertyOrder(AfterHeader)] public int type;
    [JsonPropertyOrder(AfterHeader)] public string? signKey;
}

public sealed class Json_2082 : GameJsonDataHeader
{
    public string? profileNum;
}

public sealed class Json_2095 : GameJsonDataHeader
{
    public string? playerId;
}
