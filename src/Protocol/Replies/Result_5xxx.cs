/*
 * Carries the contents of the 5000-range replies, which deal with gear, gacha draws, maps and the
 * gear shop. Each reply derives from Result_JsonBase and holds a data object created along with
 * it, except 5002, whose data is a list of rows put through a converter. There is no logic here:
 * code sets the fields, and their names become the JSON names. Several replies share a row or body
 * type, so a change to one of those alters more than one reply.
 */
using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

public sealed class Result_5000 : Result_JsonBase
{
    public Result_5000_Data data = new();

    public sealed class Result_5000_Data
    {
        /// <summary>
        /// In the login reply (4020) SC is coins and coin is bucks. Replies such as 5004 write
        /// bucks by its own name, so check which name a reply uses before copying a balance into
        /// it.
        /// </summary>
        public int SC, coin;
    }
}

public sealed class Result_5001 : Result_JsonBase
{
    public Result_5001_Data data = new();

    public sealed class Result_5001_Data
    {
        public int SC, coin, curCount, getToken, token;
    }
}

/// <summary>All the gear that the player owns.</summary>
public sealed class Result_5002 : Result_JsonBase
{
    /// <summary>
    /// The converter works on the whole list, so data has no room for a value beside the rows; such
    /// a value would need another reply shape.
    /// </summary>
    [JsonPropertyName("data"), JsonConverter(typeof(IndexedRows<Result_5002_Data>))]
    public List<Result_5002_Data> GetData = [];

    public sealed class Result_5002_Data
    {
        /// <summary>"0" rod, "1" line, "2" lure, "3" reel skin.</summary>
        public string rType = "0";
        /// <summary>
        /// The number of this owned row, kept apart from rID. It is a long while rID is an int, so
        /// mixing them up may compile without a warning in one direction.
        /// </summary>
        public long rIndex;
        /// <summary>The level counts from 1.</summary>
        public int rID, rLv, rDur, rCount;
    }
}

/// <summary>The rows of the gear in use.</summary>
public sealed class Result_5003 : Result_JsonBase
{
    public Result_5003_Data data = new();

    public sealed class Result_5003_Data
    {
        /// <summary>
        /// These are row numbers, long like rIndex in 5002, and not gear ids. A fresh object has 0
        /// in all four.
        /// </summary>
        public long rodIndex, lineIndex, lureIndex, reelIndex;
    }
}

/// <summary>Gear has been bought (packet 5014).</summary>
public sealed class Result_5004 : Result_JsonBase
{
    public Result_5004_Data data = new();

    public sealed class Result_5004_Data
    {
        public long rIndex;
        public int rCount, SC, bucks;
    }
}

public sealed class Result_5005 : Result_JsonBase
{
    public Result_5005_Data data = new();

    public sealed class Result_5005_Data
    {
        public long rodIndex;
        public int rodID, rodDur;
        public long lineIndex;
        public int lineID, lineDur;
        public long lureIndex;
        /// <summary>
        /// The lure has a count where the rod and line have an id and a durability. Items 408 to
        /// 410 are named fields here, while 5006 sends its items as a list.
        /// </summary>
        public int lureCount, item408, item409, item410, bucks;
    }
}

public sealed class Result_5006 : Result_JsonBase
{
    public Result_5006_Data data = new();

    public sealed class Result_5006_Data
    {
        /// <summary>
        /// The itemAmounts list below goes by position: item 408 is at 0, so item 411 is at 3. An
        /// item with none held still needs its 0, or all later ones shift.
        /// </summary>
        public int SC, energy, bucks;
        /// <summary>The items held, from 408 up.</summary>
        public List<int> itemAmounts = [];
    }
}

public sealed class Result_5008 : Result_JsonBase
{
    public Result_5008_Data data = new();

    public sealed class Result_5008_Data
    {
        public int fishTank, tempUpgrade, SC, bucks;
    }
}

public sealed class Result_5009 : Result_JsonBase
{
    public Result_5009_Data data = new();

    public sealed class Result_5009_Data
    {
        public int SC, coin;
    }
}

public sealed class Result_5010 : Result_JsonBase
{
    public Result_5010_Data data = new();

    public sealed class Result_5010_Data
    {
        public int coin;
    }
}

/// <summary>A gacha draw (packets 5022 and 5019, and the tickets of 4025).</summary>
public sealed class Result_5015 : Result_JsonBase
{
    public GotchaResultInner data = new();

    public sealed class Result_5015_Inner_Inner
    {
        public int gacha_get_id, gacha_get_value;
        public string gacha_get_name = "";
        public long gacha_get_index;
    }
}

/// <summary>
/// The body of both 5015 and 5019, so a field added for one appears in the other too. Its rows use
/// the type nested in Result_5015.
/// </summary>
public sealed class GotchaResultInner
{
    public List<Result_5015.Result_5015_Inner_Inner> items = [];
    public int SC, bucks, pPoint;
    public long t1000_time, t1001_time;
    public int gaPoint, token;
}

/// <summary>Prices, grades and next free draws of the gacha screen.</summary>
public sealed class Result_5016 : Result_JsonBase
{
    public Result_5016_Inner data = new();

    public sealed class Result_5016_Inner
    {
        public long t1000_time, t1001_time;
        public int no_token, ad_token, ad_bucks, no_bucks, ad_6_bucks, token, n_type1, n_type2, a_type1, a_type2, list_on;
        public List<int> screenList = [];
    }
}

public sealed class Result_5017 : Result_JsonBase
{
    public Result_5017_Inner data = new();

    public sealed class Result_5017_Inner
    {
        public List<Result_5017_Inner_Inner> map_list = [];
    }

    /// <summary>
    /// Reply 5018 uses this row for its own map_list, so both replies list maps in the same form.
    /// </summary>
    public sealed class Result_5017_Inner_Inner
    {
        public int mapIndex, opened;
    }
}

public sealed class Result_5018 : Result_JsonBase
{
    public Result_5018_Inner data = new();

    public sealed class Result_5018_Inner
    {
        public int bucks;
        public List<Result_5017.Result_5017_Inner_Inner> map_list = [];
    }
}

public sealed class Result_5019 : Result_JsonBase
{
    public GotchaResultInner data = new();
}

public sealed class Result_5020 : Result_JsonBase
{
    public Result_5020_Data data = new();

    public sealed class Result_5020_Data
    {
        public int rCount, SC;
    }
}

public sealed class Result_5021 : Result_JsonBase
{
    public Result_5021_Data data = new();

    /// <summary>
    /// With a ratio of 30, gear priced at 200 sells for 60. The value is a whole percent, so divide
    /// by 100 after multiplying, or integer division gives 0.
    /// </summary>
    public sealed class Result_5021_Data
    {
        /// <summary>Percent of the price that a sale pays.</summary>
        public int ratio;
    }
}

/// <summary>The gear shop's offers.</summary>
public sealed class Result_5023 : Result_JsonBase
{
    public Result_5023_Inner data = new();

    public sealed class Result_5023_Inner
    {
        /// <summary>
        /// One limit for the whole reply, while buy_count is kept per offer in GearItem; nothing
        /// here compares the two.
        /// </summary>
        public int s_equip_buy_max;
        public long resetTime;
        public List<GearItem> equip_list = [];
    }
}

public sealed class GearItem
{
    public int eIndex, price, buy_count;
}

public sealed class Result_5024 : Result_JsonBase
{
    public Result_5024_Inner data = new();

    public sealed class Result_5024_Inner
    {
        public int myCoin, myBuyCount, equipPrice;
        public long equipIndex;
        public int equipCount, equipLv;
    }
}
