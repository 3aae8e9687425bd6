using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>A package that is sold for money.</summary>
public sealed class PackageRow
{
    public int pIndex, pType, price, maxCount;
    public string picture = "";
    public List<ContentList> items = [];
}
