using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

/// <summary>The requests of the older way to settle bucks. They know no country and no phone.</summary>
public class GameJsonData : ShortHeader;

public sealed class GameJsonData_Sync : GameJsonData
{
    [JsonPropertyOrder(AfterHeader)] public int sIndex, sCoin;
    [JsonPropertyOrder(AfterHeader)] public string? chargeStr;
}

public sealed class GameJsonData_Upgrade : GameJsonData
{
    [JsonPropertyOrder(AfterHeader)] public int id, uplv;
}

public sealed class GameJsonData_Repair : GameJsonData
{
    [JsonPropertyOrder(AfterHeader)] public int id, dur;
}

public sealed class GameJsonData_ItemBuy : GameJsonData
{
    [JsonPropertyOrder(AfterHeader)] public int itemindex, itemcount;
}
