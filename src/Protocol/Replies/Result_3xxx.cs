/*
 * Carries the contents of the 3000-range replies as plain data classes with almost no logic. A
 * reply derives from Result_JsonBase and keeps its content under the JSON name data; member names
 * double as JSON names unless an attribute overrides them, so renaming one changes what travels.
 * System.Text.Json passes over public fields unless IncludeFields is set, so the options used with
 * these classes have to set it. The data objects and lists start out created, which lets code fill
 * them in directly. Two replies differ: 3002 sends a list through a converter, and 3005 builds its
 * dictionary on each read.
 */
using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

public sealed class Result_3000 : Result_JsonBase
{
    public Result_3000_Data data = new();

    public sealed class Result_3000_Data
    {
        public int inviteCount, todayInviteCount, energy;
    }
}

/// <summary>A list of players: friends (3002), found players (3007), requests (3011) and contacts (3001).</summary>
public sealed class Result_3002 : Result_JsonBase
{
    /// <summary>
    /// A constant is static, so System.Text.Json leaves it out and it adds no key to the reply.
    /// Being negative, it can't be mistaken for a count of rows, which starts at 0.
    /// </summary>
    public const int NonePending = -1;

    /// <summary>
    /// Here data is the list itself and not an object with fields, and IndexedRows decides its JSON
    /// form. GetData is the name in C# only; without the name attribute the rows would travel under
    /// that name instead.
    /// </summary>
    [JsonPropertyName("data"), JsonConverter(typeof(IndexedRows<Result_3002_Data>))]
    public List<Result_3002_Data> GetData = [];

    /// <summary>
    /// One row type serves four replies, so a field that matters to just one of them keeps its
    /// default in the others.
    /// </summary>
    public sealed class Result_3002_Data
    {
        /// <summary>
        /// Travels as nickName; username exists only in C# code.
        /// </summary>
        [JsonPropertyName("nickName")] public string username = "";
        public int userLv, totalExp, message;
        /// <summary>
        /// Takes the JSON name fuserIndex, which is also the C# name of a field further down. That
        /// field must stay under JsonIgnore, because System.Text.Json throws when two members claim
        /// one JSON name.
        /// </summary>
        [JsonPropertyName("fuserIndex")] public int userIndex;
        /// <summary>
        /// The only store of this id. The friendid property reads and writes this same field, so
        /// the JSON carries one value under both names, and on reading, whichever name comes last
        /// wins.
        /// </summary>
        public string fuserid = "0";
        /// <summary>The day of the last gift sent, as yyyyMMdd.</summary>
        public int sendtime;
        /// <summary>
        /// A bool in C#, but NumberFlag decides how it looks in the JSON, so the attribute has to
        /// move with the field.
        /// </summary>
        [JsonConverter(typeof(NumberFlag))] public bool requestFriend;
        public long lastPacketTime;
        /// <summary>
        /// The default is the text "-1", while soType below uses the number -1, so a check for the
        /// default has to compare with the right type.
        /// </summary>
        public string so_userid = "-1";
        public int soType = -1;
        public string profileURL = "0";
        public int questID;
        public long myBIndex, otherBIndex, withBIndex, otherDelTime;

        /// <summary>The client's own copy of the index, for friends only.</summary>
        [JsonIgnore] public int fuserIndex;
        /// <summary>The finished duel with this friend, which the friends window asks for.</summary>
        [JsonIgnore] public Result_7414? battleData;

        /// <summary>The name under which requests (3011) send the id.</summary>
        public string friendid { get => fuserid; set => fuserid = value; }
    }
}

public sealed class Result_3003 : Result_JsonBase
{
    public Result_3003_Data data = new();

    public sealed class Result_3003_Data
    {
        public int fPoint, sendCount;
    }
}

/// <summary>The gift inbox and the number of gifts taken today.</summary>
public sealed class Result_3005 : Result_JsonBase
{
    /// <summary>
    /// Ignored because data already carries these rows; without the attribute they would be sent a
    /// second time under GetData.
    /// </summary>
    [JsonIgnore] public List<Result_3005_Data> GetData = [];
    /// <summary>
    /// Ignored for the same reason as the rows: it travels inside data, under the key getCount.
    /// </summary>
    [JsonIgnore] public int getCount;

    /// <summary>The form in which they travel: the rows and the count side by side.</summary>
    public Dictionary<string, object> data
    {
        // Builds a new dictionary on each read, so an entry added to the returned one is gone at
        // the next read; change GetData or getCount instead. With no setter, System.Text.Json by
        // default writes this property but doesn't fill it when reading.
        get
        {
            // Row keys are plain digits, so they can't collide with getCount. With getCount 3 and
            // two rows the keys are getCount, 0 and 1; with no rows, getCount stands alone.
            var all = new Dictionary<string, object> { ["getCount"] = getCount };
            for (var i = 0; i < GetData.Count; i++)
                all[i.ToString()] = GetData[i];
            return all;
        }
    }

    public sealed class Result_3005_Data
    {
        public long pIndex;
        public string sender = "";
        /// <summary>
        /// socialID is a number and socialID2 a text, and nothing keeps them in step: setting one
        /// leaves the other at its default.
        /// </summary>
        public long socialID, endTime;
        public string socialID2 = "-1";
        public int socialType = -1;
        public string profileURL = "0";
    }
}

public sealed class Result_3006 : Result_JsonBase
{
    public Result_3006_Data data = new();

    public sealed class Result_3006_Data
    {
        public int getItem, getCount, bucks, energy, ring;
    }
}

public sealed class Result_3009 : Result_JsonBase
{
    public Result_3009_Data data = new();

    public sealed class Result_3009_Data
    {
        public int gamefriendCount;
    }
}

public sealed class Result_3010 : Result_JsonBase
{
    public Result_3010_Data data = new();

    public sealed class Result_3010_Data
    {
        public int gamefriendCount;
    }
}

public sealed class Result_3013 : Result_JsonBase
{
    public Result_3013_Data data = new();

    public sealed class Result_3013_Data
    {
        public int fPoint, sendCount, fPointNow, sendCountNow;
    }
}

public sealed class Result_3014 : Result_JsonBase
{
    public Result_3014_Data data = new();

    public sealed class Result_3014_Data
    {
        public int getRing, getBucks, getEnergy, getCount, bucks, energy, ring;
    }
}

public sealed class Result_3015 : Result_JsonBase
{
    public Result_3015_Data data = new();

    public sealed class Result_3015_Data
    {
        public long startTime, endTime;
        public int eventRatio, eventCount, myECoin, getEventCoinReward;
        public string event_header_img = "", event_body_img = "";
        public int event_type;
        public List<EventRewardData> event_reward_list = [];
    }
}

public sealed class EventRewardData
{
    public int eventCoin, rewardID, rewardCount;
}

public sealed class Result_3016 : Result_JsonBase
{
    public Result_3016_Data data = new();

    public sealed class Result_3016_Data
    {
        public int myECoin, getEventCoinReward;
    }
}

public sealed class Result_3017 : Result_JsonBase
{
    public Result_3017_Data data = new();

    public sealed class Result_3017_Data
    {
        public int myECoin, getEventCoinReward, rewardID, rewardCount;
    }
}

/// <summary>The marble board.</summary>
public sealed class Result_3018 : Result_JsonBase
{
    public Result_3018_Data data = new();

    public sealed class Result_3018_Data
    {
        public long startTime, endTime, resetTime;
        public int maxDayDice, myStep, finishCount, myDice, dayGetDice;
        public string event_header_img = "", event_body_img = "";
        public List<MarbleStepReward> step_reward_list = [];
        public List<MarbleFinishReward> finish_reward_list = [];
    }
}

/// <summary>
/// Also the row type of roulette_reward_list in 3020, so renaming dStep changes the JSON of both
/// the marble board and the roulette.
/// </summary>
public sealed class MarbleStepReward
{
    public int dStep, rewardID, rewardCount;
}

/// <summary>
/// Shared by 3018 and 3020. Its finishCount belongs to one reward row; the field of the same name
/// in those replies is a separate value.
/// </summary>
public sealed class MarbleFinishReward
{
    public int finishCount, rewardID, rewardCount;
}

public sealed class Result_3019 : Result_JsonBase
{
    public Result_3019_Data data = new();

    public sealed class Result_3019_Data
    {
        public int step, myStep, myFinish, myDiceCount;
    }
}

/// <summary>The roulette.</summary>
public sealed class Result_3020 : Result_JsonBase
{
    public Result_3020_Data data = new();

    public sealed class Result_3020_Data
    {
        public long startTime, endTime, resetTime;
        public int maxDayRoulette, finishCount, myCount, dayGetCount;
        public string event_header_img = "", event_body_img = "";
        public List<MarbleStepReward> roulette_reward_list = [];
        public List<MarbleFinishReward> finish_reward_list = [];
    }
}

public sealed class Result_3021 : Result_JsonBase
{
    public Result_3021_Data data = new();

    public sealed class Result_3021_Data
    {
        public int point;
    }
}

public sealed class Result_3022 : Result_JsonBase
{
    public Result_3022_Data data = new();

    public sealed class Result_3022_Data
    {
        public int point, myFinish, myCount;
    }
}

/// <summary>The bingo board.</summary>
public sealed class Result_3023 : Result_JsonBase
{
    public Result_3023_Data data = new();

    public sealed class Result_3023_Data
    {
        public long startTime, endTime;
        public string img1 = "", img2 = "";
        public List<BingoTicketRatio> bingo_ticket_ratio = [];
        public List<BingoMyTicket> my_ticket = [];
        public List<BingoQuest> event_quest_list = [];
        public List<BingoEndQuest> end_quest_list = [];
    }
}

public sealed class BingoTicketRatio
{
    public int fGrade, Ratio, Ticket1, Ticket2, Ticket3, Ticket4, Ticket5, Ticket6, Ticket7;
}

/// <summary>
/// Seven separate fields and not a list, so code has to name each one and can't loop by position.
/// Replies 3023, 3024 and 3025 all use this row, and a change reaches all three.
/// </summary>
public sealed class BingoMyTicket
{
    public int Ticket1, Ticket2, Ticket3, Ticket4, Ticket5, Ticket6, Ticket7;
}

/// <summary>
/// These names begin with a capital, unlike questID in QuestData. System.Text.Json matches case
/// exactly by default, so the spelling here is part of the format.
/// </summary>
public sealed class BingoQuest
{
    public int QuestID, QuestType, Param1, Param2, Param3, Param4, Param5, Param6, Param7, Param8, RewardID, RewardCount;
}

/// <summary>
/// An object with one field, so quest 5 travels as {"QuestID":5} and not as a bare 5. Replies 3023
/// and 3025 share it.
/// </summary>
public sealed class BingoEndQuest
{
    public int QuestID;
}

public sealed class Result_3024 : Result_JsonBase
{
    public Result_3024_Data data = new();

    public sealed class Result_3024_Data
    {
        public List<BingoMyTicket> my_ticket = [];
    }
}

public sealed class Result_3025 : Result_JsonBase
{
    public Result_3025_Data data = new();

    public sealed class Result_3025_Data
    {
        public int RewardID, RewardCount;
        public List<BingoMyTicket> my_ticket = [];
        public List<BingoEndQuest> end_quest_list = [];
    }
}

/// <summary>The gold fish event; 801 and 802 are its two fish.</summary>
public sealed class Result_3026 : Result_JsonBase
{
    public Result_3026_Data data = new();

    public sealed class Result_3026_Data
    {
        public long startTime, endTime;
        public int F801, F802, myGoldFish, getEventReward;
        public string event_body_img = "";
        public List<GoldFishRewardData> event_reward_list = [];
    }
}

/// <summary>
/// One row holds two rewards, each an id with its count: rewardID goes with rewardCount, rewardID2
/// with rewardCount2.
/// </summary>
public sealed class GoldFishRewardData
{
    public int goldFish, rewardID, rewardCount, rewardID2, rewardCount2;
}

public sealed class Result_3027 : Result_JsonBase
{
    public Result_3027_Data data = new();

    public sealed class Result_3027_Data
    {
        public int myGoldFish, getEventReward;
    }
}

public sealed class Result_3028 : Result_JsonBase
{
    public Result_3028_Data data = new();

    public sealed class Result_3028_Data
    {
        public int myGoldFish, getEventReward, rewardID, rewardCount, rewardID2, rewardCount2;
    }
}

/// <summary>What a people service says about a player's picture.</summary>
public sealed class Result_GoogleProfile
{
    /// <summary>
    /// Unlike the replies above, this type has no Result_JsonBase and no data level. The Picture
    /// made here keeps image.url readable when the JSON has no image key, though an explicit null
    /// in the JSON would still replace it.
    /// </summary>
    public Picture image = new();

    public sealed class Picture
    {
        public string url = "";
    }
}
