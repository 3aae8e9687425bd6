/*
 * Carries the contents of the 6000-range replies: fish records and rankings, missions and quests,
 * shop lists, and the totals after a catch. Each reply derives from Result_JsonBase; its data is
 * an object created with it, except in 6002 and 6006, where it is a list of rows put through a
 * converter. Nothing is calculated here, so the code that fills a reply has to keep related fields
 * in step. Field names are the JSON names unless an attribute gives another, and similar replies
 * don't always use the same names.
 */
using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

/// <summary>The best size of each species.</summary>
public sealed class Result_6002 : Result_JsonBase
{
    [JsonPropertyName("data"), JsonConverter(typeof(IndexedRows<Result_6002_Data>))]
    public List<Result_6002_Data> GetData = [];

    public sealed class Result_6002_Data
    {
        /// <summary>
        /// A long here, a text in 6007 and an int as f_id in the quest types, so an id has to be
        /// converted when it moves between these replies.
        /// </summary>
        public long fishid;
        public string fishrecord = "";
    }
}

public sealed class Result_6003 : Result_JsonBase
{
    public Result_6003_Data data = new();

    public sealed class Result_6003_Data
    {
        public int energy;
        public long energyTime;
        /// <summary>
        /// Three named fields and not the itemAmounts list of 6013 and 6023, so code that fills
        /// that list can't be reused here.
        /// </summary>
        public int item408, item409, item410;
    }
}

public sealed class Result_6005 : Result_JsonBase
{
    public Result_6005_Data data = new();

    public sealed class Result_6005_Data
    {
        public int SC;
    }
}

/// <summary>A size ranking of one species, best first (packets 6006 and 6024).</summary>
public sealed class Result_6006 : Result_JsonBase
{
    [JsonPropertyName("data"), JsonConverter(typeof(IndexedRows<Result_6006_Data>))]
    public List<Result_6006_Data> GetData = [];

    public sealed class Result_6006_Data
    {
        public string userid = "";
        /// <summary>
        /// Travels as nickName; firstname is only the C# name. The friends list (3002) sends its
        /// username under the same JSON name.
        /// </summary>
        [JsonPropertyName("nickName")] public string firstname = "";
        public string fishrecord = "", so_userid = "-1";
        public int soType = -1;
        /// <summary>
        /// Starts as an empty text, while the friend rows and the championship rows start at "0".
        /// Code that shows pictures from several replies meets both defaults.
        /// </summary>
        public string profileURL = "";
    }
}

public sealed class Result_6007 : Result_JsonBase
{
    public Result_6007_Data data = new();

    public sealed class Result_6007_Data
    {
        /// <summary>
        /// Both values are texts, so a number has to be formatted before it is stored; a format
        /// that follows the machine's culture could write a decimal comma.
        /// </summary>
        public string fishid = "", fishwe = "";
    }
}

public sealed class Result_6008 : Result_JsonBase
{
    public Result_6008_Data data = new();

    public sealed class Result_6008_Data
    {
        public int item408;
    }
}

public sealed class Result_6009 : Result_JsonBase
{
    public Result_6009_Data data = new();

    public sealed class Result_6009_Data
    {
        public int rCount;
    }
}

/// <summary>The seven daily missions.</summary>
public sealed class Result_6012 : Result_JsonBase
{
    public Result_6012_Data data = new();

    public sealed class Result_6012_Data
    {
        /// <summary>
        /// The digit ties the fields together: mProgress3 and getReward3 belong to the same
        /// mission. An eighth mission would need new fields, since there is no list to extend.
        /// </summary>
        public int mProgress1, mProgress2, mProgress3, mProgress4, mProgress5, mProgress6, mProgress7;
        public int getReward1, getReward2, getReward3, getReward4, getReward5, getReward6, getReward7;
        public int allChallengeProgress, getRewardAll;
    }
}

public sealed class Result_6013 : Result_JsonBase
{
    public Result_6013_Data data = new();

    public sealed class Result_6013_Data
    {
        /// <summary>
        /// Names one item by its number, while itemAmounts below is read by position from 408. For
        /// itemIndex 410 the matching amount is at position 2, that is 410 minus 408.
        /// </summary>
        public int itemIndex;
        /// <summary>The items held, from 408 up.</summary>
        public List<int> itemAmounts = [];
    }
}

public sealed class Result_6014 : Result_JsonBase
{
    public Result_6014_Data data = new();

    public sealed class Result_6014_Data
    {
        public int isMember, remainDay;
        public long memberEndTime, memberFreeEndTime;
    }
}

public sealed class Result_6015 : Result_JsonBase
{
    public Result_6015_Inner data = new();

    public sealed class Result_6015_Inner
    {
        /// <summary>
        /// One flat list for all tabs; a row says where it belongs through tabID, so the reader has
        /// to sort the rows into tabs.
        /// </summary>
        public List<BucksShopData> bucksStoreList = [];
        public int storeVer, eventFlag, energyBuyCount, energyBuyCountMax;
    }
}

public sealed class BucksShopData
{
    /// <summary>Tabs: 1 bucks, 2 coins, 3 energy, 10 membership.</summary>
    public int productID, tabID;
    public string productName = "";
    public int orderNum, subFrameSize, iconID, paySortID, payAmount, eventPayAmount, getSortID, getAmount;
    public int bonusAmount, eventAmount, hit, bonusPercent, eventPercent;
}

public sealed class Result_6016 : Result_JsonBase
{
    public Result_6016_Inner data = new();

    public sealed class Result_6016_Inner
    {
        public List<PackageData> packageStoreList = [];
        public int storeVer, eventFlag;
    }
}

public sealed class PackageData
{
    public int packageID;
    public string packageName = "";
    public int rodID, lineID, lureID, lureCount, bucks, eventBucks, sale;
}

public sealed class Result_6017 : Result_JsonBase
{
    public Result_6017_Inner data = new();

    public sealed class Result_6017_Inner
    {
        public int energyBuyCount, myBucks, myCoin, myEnergy;
    }
}

public sealed class Result_6018 : Result_JsonBase
{
    public Result_6018_Inner data = new();

    public sealed class Result_6018_Inner
    {
        public int myBucks, myCoin, rod_id;
        public long rod_index;
        public int line_id;
        public long line_index;
        public int lure_id;
        public long lure_index;
        /// <summary>
        /// The lure comes with a count, while the rod and line each have a coin field of their own
        /// instead.
        /// </summary>
        public int lure_count, plus_rod_coin, plus_line_coin;
    }
}

public sealed class Result_6019 : Result_JsonBase
{
    public Result_6019_Data data = new();

    public sealed class Result_6019_Data
    {
        public List<QuestData> questList = [];
    }
}

/// <summary>A quest of the road, and how far the player has come with it.</summary>
public sealed class QuestData
{
    /// <summary>
    /// Used by the list in 6019 and as the single questInfo of 6020, so both replies change with
    /// it. The goal and the progress are separate numbers, and nothing here limits questCount to
    /// goalCount.
    /// </summary>
    public int questID, rewardID, rewardCount, goalCount, questCount, endCount, qType, mapNum, f_id, f_grade;
    public float stat;
}

public sealed class Result_6020 : Result_JsonBase
{
    public Result_6020_Data data = new();

    public sealed class Result_6020_Data
    {
        /// <summary>
        /// The experience fields are called nextExp and totalExp here but nExp and tExp in 6023.
        /// The names are part of the JSON, so making them alike would break whoever reads the other
        /// spelling.
        /// </summary>
        public int SC, bucks, myLv, uExp, nextExp, totalExp, token, fPoint, myEnergy;
        public long myEnergyTime;
        /// <summary>
        /// Starts as an empty quest and not as null, so a reply that sets no quest still sends one
        /// with questID 0.
        /// </summary>
        public QuestData questInfo = new();
    }
}

public sealed class Result_6021 : Result_JsonBase
{
    public Result_6021_Data data = new();

    public sealed class Result_6021_Data
    {
        public int token, SC;
        public long resetTime;
        public int remainComCount, f_catch1, f_catch2, f_catch3;
    }
}

public sealed class Result_6022 : Result_JsonBase
{
    public Result_6022_Data data = new();

    public sealed class Result_6022_Data
    {
        public List<DailyAlbumGetData> album_list = [];
    }
}

/// <summary>
/// One row holds three fish side by side: f_id2, f_count2 and f_grade2 describe the second. Reply
/// 6021 numbers its catches in the same way, f_catch1 to f_catch3.
/// </summary>
public sealed class DailyAlbumGetData
{
    public int f_id1, f_count1, f_grade1, f_id2, f_count2, f_grade2, f_id3, f_count3, f_grade3;
    public long resetTimer;
    public int endDay, endCount;
}

/// <summary>What a catch has brought: the new totals.</summary>
public sealed class Result_6023 : Result_JsonBase
{
    public Result_6023_Data data = new();

    public sealed class Result_6023_Data
    {
        /// <summary>
        /// These are totals after the catch, so a reader replaces its values with them; adding them
        /// would count the old amounts twice.
        /// </summary>
        public int myLv, uExp, nExp, tExp, SC, bucks, myRing, album, worldRank;
        /// <summary>The items held, from 408 up.</summary>
        [JsonPropertyName("itemAmounts")] public List<int> itemAmount = [];
        public int myEnergy;
        public long myEnergyTime;
        public int rivalRank, rivalPoint, curRivalPoint;
    }
}

/// <summary>The star quest in hand (packets 6025 and 6026).</summary>
public sealed class Result_6025 : Result_JsonBase
{
    public Result_6025_Data data = new();

    public sealed class Result_6025_Data
    {
        public int starCount, token;
        /// <summary>
        /// Replies 6025 and 6026 share this shape. The quest object is created up front, so its
        /// fields can be set straight away.
        /// </summary>
        public StarQuestData questInfo = new();
    }
}

/// <summary>
/// Has a goal but no progress field, unlike QuestData; the reply holds starCount next to it.
/// </summary>
public sealed class StarQuestData
{
    public int questID, rewardID, rewardCount, goalCount;
}
