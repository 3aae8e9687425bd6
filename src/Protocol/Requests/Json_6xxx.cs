/*
 * Holds the bodies of the 6xxx requests, among them rankings, the bucks store, quests and the
 * result of a catch. Most extend the full header, but Json_6013 and Json_6023 take the short one
 * and so send no phone or country keys. Json_7402 builds on Json_6023 and slips one key into the
 * middle of it, which is why the order numbers there leave a gap.
 */
using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

public sealed class Json_6003 : GameJsonDataHeader
{
    public int item1, item2, fishing_type;
}

public sealed class Json_6005 : GameJsonDataHeader
{
    public int getSC;
    public string? fishid, fishwe;
}

/// <summary>Asks for the size rankings of a species: packets 6006 and 6024.</summary>
public sealed class Json_6006 : GameJsonDataHeader
{
    /// <summary>
    /// world below is left out of the JSON while it is 0, so a comparison with friends sends only
    /// fishid and the header.
    /// </summary>
    public int fishid;

    /// <summary>1 for the album, which compares with everybody; a catch is compared with friends.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)] public int world;
}

public sealed class Json_6007 : GameJsonDataHeader
{
    public string? fishid, fishwe;
}

public sealed class Json_6009 : GameJsonDataHeader
{
    public long rIndex, nrIndex, rodIndex;
    public int rodDur;
    public long lineIndex;
    public int lineDur;
}

public sealed class Json_6013 : ShortHeader
{
    [JsonPropertyOrder(AfterHeader)] public int useItem;
}

public sealed class Json_6015 : GameJsonDataHeader
{
    /// <summary>
    /// -1 says here that the list is still the same, but in Json_6017 and Json_6018 that it is out
    /// of date; the two must not share one handler.
    /// </summary>
    public const int SameList = -1;

    [JsonPropertyOrder(AfterHeader)] public int storeVer, eventFlag;
}

public sealed class Json_6016 : GameJsonDataHeader
{
    [JsonPropertyOrder(AfterHeader)] public int storeVer, eventFlag;
}

public sealed class Json_6017 : GameJsonDataHeader
{
    public const int OldList = -1;

    [JsonPropertyOrder(AfterHeader)] public int storeVer, eventFlag, productID, tabID;
}

public sealed class Json_6018 : GameJsonDataHeader
{
    public const int OldList = -1, TooPoor = 2;

    [JsonPropertyOrder(AfterHeader)] public int storeVer, eventFlag, packageID;
}

public sealed class Json_6020 : GameJsonDataHeader
{
    /// <summary>A claim that is refused so needs no message.</summary>
    public const int NotReached = 6;

    /// <summary>
    /// These three go before the header and today goes after it.
    /// </summary>
    public int qID, qCount, qEnd;
    [JsonPropertyOrder(AfterHeader)] public int today;
}

public sealed class Json_6021 : GameJsonDataHeader
{
    [JsonPropertyOrder(AfterHeader)] public int today, fid1, fid2, fid3, RewardValue, complete;
}

public sealed class Json_6022 : GameJsonDataHeader
{
    public const int NoCardToday = 2;

    [JsonPropertyOrder(AfterHeader)] public int fid, today, f_grade;
}

/// <summary>The result of a catch.</summary>
public class Json_6023 : ShortHeader
{
    /// <summary>
    /// This makes 5, while today and the fields before it have 3. The free 4 is the place for a
    /// subclass's key.
    /// </summary>
    protected const int AfterToday = AfterHeader + 2;

    [JsonPropertyOrder(AfterHeader)] public int getSC, getRing, getBucks, fishid;
    /// <summary>
    /// A number here, while Json_2060, Json_6005 and Json_6007 send fishwe as text.
    /// </summary>
    [JsonPropertyOrder(AfterHeader)] public float fishwe;
    [JsonPropertyOrder(AfterHeader)] public int gauge;
    [JsonPropertyOrder(AfterHeader)] public long rodIndex;
    [JsonPropertyOrder(AfterHeader)] public int rodDur;
    [JsonPropertyOrder(AfterHeader)] public long lineIndex;
    [JsonPropertyOrder(AfterHeader)] public int lineDur;
    /// <summary>Items won, from 408 up.</summary>
    [JsonPropertyOrder(AfterHeader)] public int[] getItems = new int[9];
    /// <summary>
    /// In getItems above, the index is the item's number less 408: entry 0 counts item 408 and
    /// entry 8 counts item 416. Entries left at 0 are still sent, so the array keeps its nine
    /// places.
    /// </summary>
    [JsonPropertyOrder(AfterHeader)] public int today;
    [JsonPropertyOrder(AfterToday)] public int gExp, fishGrade, fishBig;
}

/// <summary>The same in a tournament.</summary>
public sealed class Json_7402 : Json_6023
{
    /// <summary>The catch is paid, and the contest has ended.</summary>
    public const int Over = 2;

    /// <summary>
    /// 5 - 1 gives 4, so the keys run today, mapNum, gExp. The object has to be serialized as
    /// Json_7402: System.Text.Json goes by the declared type, and as a Json_6023 it would lose
    /// mapNum.
    /// </summary>
    [JsonPropertyOrder(AfterToday - 1)] public int mapNum;
}

public sealed class Json_6026 : GameJsonDataHeader
{
    public int qID;
}
