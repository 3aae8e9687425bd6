using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

/// <summary>The part of the header that every request carries.</summary>
public class ShortHeader
{
    /// <summary>Keys stand before the header unless they are marked with this.</summary>
    protected const int AfterHeader = 3;

    [JsonPropertyOrder(1)] public string? comm, facebookid, idfa;
    [JsonPropertyOrder(1)] public int userIndex, gamever, gameid;
    [JsonPropertyOrder(1)] public long time;
}

/// <summary>The header of nearly every request; many requests are nothing else.</summary>
public class GameJsonDataHeader : ShortHeader
{
    [JsonPropertyOrder(2)] public string? phoneNum, countrycode, coCode;
}
