using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

/// <summary>
/// What every reply starts with. As it travels, <c>ret</c> 1 is success and 0 a refusal; what an answer leaves at 0 goes out as 1. Other
/// codes are constants of the request's record, of the reply's where the request has none, and of <see cref="EventRules"/> for all events.
/// </summary>
public class Result_JsonBase
{
    [JsonPropertyOrder(-1)] public int ret, error;
}

/// <summary>A reply that says no more than its code.</summary>
public sealed class Result_Code : Result_JsonBase
{
    public sealed class Nothing;

    public Nothing data = new();
}

/// <summary>A maintenance notice, which may answer any packet (codes 80, 81 and 90).</summary>
public sealed class Result_90 : Result_JsonBase
{
    public Result_90_Data data = new();

    public sealed class Result_90_Data
    {
        public long start_time, end_time;
        public string server_msg = "", server_long_msg = "", URL = "";
    }
}
