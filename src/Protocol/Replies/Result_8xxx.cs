/*
 * Carries the answers about purchases and packages as plain public fields that become JSON. Each
 * reply inherits ret and error, whose order of -1 puts them ahead of data, and starts with a fresh
 * data object, so an answer that fills nothing in still goes out with zeros and empty lists, not
 * null. The field names are the JSON keys unless the serializer's options rename them.
 */
namespace Ostrelle.Protocol;

/// <summary>Bucks or a membership have been bought.</summary>
public sealed class Result_8001 : Result_JsonBase
{
    public Result_8001_Inner data = new();

    public sealed class Result_8001_Inner
    {
        /// <summary>
        /// isMember is a number because System.Text.Json writes a bool as true or false and by
        /// default reads no number into one.
        /// </summary>
        public int bucks, isMember;
        public long memberEndTime, memberFreeEndTime;
        public int remainDay, vipMax;
    }
}

/// <summary>The special package on offer.</summary>
public sealed class Result_8003 : Result_JsonBase
{
    public Result_8003_Data data = new();

    public sealed class Result_8003_Data
    {
        public int pIndex;
        public string URL = "";
        public int price;
        /// <summary>
        /// The rows need no pIndex, since they sit inside the one package they belong to;
        /// Result_8008 has several packages and links its rows by key.
        /// </summary>
        public List<ContentList> pList = [];
    }
}

public sealed class ContentList
{
    public int pID, pCount;
}

/// <summary>A package has been bought.</summary>
public sealed class Result_8004 : Result_JsonBase
{
    public Result_8004_Inner data = new();

    public sealed class Result_8004_Inner
    {
        /// <summary>Here <c>coin</c> does mean coins.</summary>
        public int bucks, energy, coin, add_bucks, add_energy, add_coin;
        /// <summary>
        /// Each of rod, line and lure has a long index and an int ID; the two are separate keys and
        /// must not be swapped.
        /// </summary>
        public long rodIndex, lineIndex, lureIndex;
        public int rodID, lineID, lureID, rodCount, lineCount, lureCount;
    }
}

/// <summary>The package shop.</summary>
public sealed class Result_8008 : Result_JsonBase
{
    public Result_8008_Data data = new();

    public sealed class Result_8008_Data
    {
        public long resetTime;
        /// <summary>
        /// The three lists are flat and meet in pIndex: a package with pIndex 7 has its contents in
        /// the pItemList rows with pIndex 7, one row for each pID.
        /// </summary>
        public List<PackageListData> package_list = [];
        public List<PackageItemData> pItemList = [];
        public List<BuyListData> buyList = [];
    }
}

public sealed class PackageListData
{
    public int pIndex, pType;
    public string pURL = "";
    /// <summary>
    /// buyCount also stands in BuyListData under the same pIndex; the records do not keep the two
    /// in step.
    /// </summary>
    public int price, useLv, maxCount, buyCount;
}

public sealed class PackageItemData
{
    public int pIndex, pID, pCount;
}

public sealed class BuyListData
{
    public int pIndex, buyCount;
}
