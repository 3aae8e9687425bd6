using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>A word that brings presents, once for each player.</summary>
public sealed class CouponRow
{
    public string code = "";
    public List<Result_4004.Result_4004_Data> presents = [];
}
