using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>A package that is sold for money.</summary>
public sealed class PackageRow
{
    public int pIndex, pType, price, maxCount;
    public List<ContentList> items = [];
}
