using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

public sealed class Json_4000 : GameJsonDataHeader
{
    public long userid;
}

public sealed class Json_4002 : GameJsonDataHeader
{
    public int today, region;
}

public sealed class Json_4007 : GameJsonDataHeader
{
    public int msg;
}

public sealed class Json_4008 : GameJsonDataHeader
{
    public int today;
}

/// <summary>Takes one mail's reward; goes out as packet 4025.</summary>
public sealed class Json_4011 : GameJsonDataHeader
{
    public const int TakenAlready = 2, Expired = 3;

    public long mailIndex;
}

public sealed class Json_4012 : GameJsonDataHeader
{
    /// <summary>Whole hours of the player's offset from UTC, times 100.</summary>
    public int UTC;
}

public sealed class Json_4014 : GameJsonDataHeader
{
    public int helpNum;
}

public sealed class Json_4016 : GameJsonDataHeader
{
    public int fid;
}

public sealed class Json_4018 : GameJsonDataHeader
{
    public int qIndex;
}

public sealed class Json_4019 : GameJsonDataHeader
{
    public int mapIndex;
}

public sealed class Json_4020 : GameJsonDataHeader
{
    public long userid;
    public string? username, firstname;
    public int today;
    [JsonPropertyOrder(AfterHeader)] public string? nickName;
}

public sealed class Json_4022 : GameJsonDataHeader
{
    public const int NameTaken = 2, UnknownPlayer = 3;

    public string? userid;
    public int socialType;
    public string? username, firstname;
    public int today;
    [JsonPropertyOrder(AfterHeader)] public string? nickName, profileURL;
}

public sealed class Json_4023 : GameJsonDataHeader
{
    public int socialType;
    public string? socialID, userid;
}

public sealed class Json_4024 : GameJsonDataHeader
{
    public const int HasProgress = 2;

    public string? userid;
    public int socialType;
    public string? username, firstname;
}

/// <summary>Signs in to the games service, or asks for a new account there.</summary>
public sealed class Json_4101 : GameJsonDataHeader
{
    public const int WrongPassword = 2, NameTaken = 3;

    public string? name, password;
    public int isNew;
}

/// <summary>An achievement's progress or a score: added to what was, or kept when it is the highest.</summary>
public sealed class Json_4102 : GameJsonDataHeader
{
    public string? mark;
    public long value;
    public int adds;
}

public sealed class Json_4104 : GameJsonDataHeader
{
    public string? mark;
}

public sealed class Json_4105 : GameJsonDataHeader
{
    public const int Unknown = 2, Used = 3;

    public string? coupon;
}
