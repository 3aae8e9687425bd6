/*
 * Holds the bodies of the 7xxx requests for tournaments and duels. Tournament requests put their
 * own keys after the header, while the duel requests leave them unmarked and so in front. Some
 * records serve two packets with the same body, which leaves the choice of packet to the sender,
 * not to the type.
 */
using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

public sealed class Json_7101 : GameJsonDataHeader
{
    /// <summary>
    /// Shares the number 2 with Over in Json_7402, which is another answer to another request.
    /// </summary>
    public const int Closed = 2;

    [JsonPropertyOrder(AfterHeader)] public int mapNum;
}

/// <summary>Asks for a tournament's prizes: packet 7103 while it runs, 7107 when it is over.</summary>
public sealed class Json_7103 : GameJsonDataHeader
{
    [JsonPropertyOrder(AfterHeader)] public int mapNum;
}

public sealed class Json_7104 : GameJsonDataHeader
{
    [JsonPropertyOrder(AfterHeader)] public int mapNum, type;
}

public sealed class Json_7105 : GameJsonDataHeader
{
    [JsonPropertyOrder(AfterHeader)] public int type, tIndex;
}

public sealed class Json_7301 : GameJsonDataHeader
{
    [JsonPropertyOrder(AfterHeader)] public int type;
}

public sealed class Json_7304 : GameJsonDataHeader
{
    public int viewUserIndex;
}

public sealed class Json_7405 : GameJsonDataHeader
{
    public int bUserIndex;
}

/// <summary>One fish of a duel: packet 7406, or 7413 against a friend.</summary>
public sealed class Json_7406 : GameJsonDataHeader
{
    /// <summary>
    /// The long battleIndex names the duel, and Json_7407, Json_7408, Json_7409 and Json_7414
    /// repeat it, so each of them must send the same value for one duel.
    /// </summary>
    public long battleIndex;
    public int fishid, fishgrade;
    public string? fishwe;
    /// <summary>
    /// battleTime is an int in the duel requests, but a long in Json_2060.
    /// </summary>
    public int bSuccess, battleTime, reeling, powerUPFlag, comboCount;
}

public sealed class Json_7407 : GameJsonDataHeader
{
    public long battleIndex;
}

/// <summary>The end of a duel: packet 7408, or 7415 against a friend.</summary>
public sealed class Json_7408 : GameJsonDataHeader
{
    public long battleIndex;
    /// <summary>
    /// fishCount is sent once for the duel, while each fish has had its own Json_7406.
    /// </summary>
    public int bUserIndex, fishCount, battleTime;
}

public sealed class Json_7409 : GameJsonDataHeader
{
    public long battleIndex;
    public int bUserIndex;
}

public sealed class Json_7412 : GameJsonDataHeader
{
    public int bUserIndex;
}

public sealed class Json_7414 : GameJsonDataHeader
{
    public long battleIndex;
    public int bUserIndex, type;
}
