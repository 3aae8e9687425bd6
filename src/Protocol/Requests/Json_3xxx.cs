/*
 * Holds the bodies of the 3xxx requests, mostly those about friends, gifts and invitations.
 * Unmarked fields go before the inherited header and those marked AfterHeader go behind it. The
 * refusal codes are set for each request separately, so a value of ret has no meaning without the
 * request it answers.
 */
using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

public sealed class Json_3000 : GameJsonDataHeader
{
    /// <summary>
    /// userid is text here but a long in Json_3005 and Json_3006, so it is quoted in one JSON and
    /// bare in the others.
    /// </summary>
    public string? userid, friendID;
    public int today;
}

public sealed class Json_3001 : GameJsonDataHeader
{
    public string? friendsID;
}

public sealed class Json_3003 : GameJsonDataHeader
{
    public const int SentAlready = 2, TakesNoGifts = 3, NoMoreToday = 4, NoSuchPlayer = -1;

    public int fuserIndex, today;
}

public sealed class Json_3005 : GameJsonDataHeader
{
    public long userid;
    public int today;
}

public sealed class Json_3006 : GameJsonDataHeader
{
    /// <summary>
    /// The same refusal is 4 in Json_3003 and Json_3013.
    /// </summary>
    public const int NoMoreToday = -2;

    public long userid, pIndex;
    public int today;
}

public sealed class Json_3007 : GameJsonDataHeader
{
    [JsonPropertyOrder(AfterHeader)] public string? nickname;
}

public sealed class Json_3008 : GameJsonDataHeader
{
    public const int TheirListFull = -1, NoSuchPlayer = -2, ListFull = -3, AskedAlready = -4;

    [JsonPropertyOrder(AfterHeader)] public int fuserIndex;
}

public sealed class Json_3009 : GameJsonDataHeader
{
    /// <summary>
    /// The numbers do not match those of Json_3008: -3 means that the other player's list is full
    /// here, but that the own list is full there.
    /// </summary>
    public const int RequestGone = -1, ListFull = -2, TheirListFull = -3;

    [JsonPropertyOrder(AfterHeader)] public int fuserIndex, type;
}

public sealed class Json_3010 : GameJsonDataHeader
{
    [JsonPropertyOrder(AfterHeader)] public int fuserIndex;
}

public sealed class Json_3013 : GameJsonDataHeader
{
    public const int NoMoreToday = 4, NoSuchPlayer = -1;

    /// <summary>
    /// today follows the header here, while Json_3003 sends it in front.
    /// </summary>
    [JsonPropertyOrder(AfterHeader)] public int today;
}

public sealed class Json_3014 : GameJsonDataHeader
{
    public int today;
}

public sealed class Json_3022 : GameJsonDataHeader
{
    public int point;
}

public sealed class Json_3024 : GameJsonDataHeader
{
    public int ticketType;
}

public sealed class Json_3025 : GameJsonDataHeader
{
    public int QuestID;
}
