/*
 * Carries the answers about the aquarium and the time attack, from the fish in their slots to the
 * ranks and prizes. Each reply adds one data object to the inherited ret and error, and that
 * object exists from the start, so an unfilled answer still has its full shape. Rows such as
 * AquaSlotData are shared between replies, which means that a change to one changes the JSON of
 * each reply that lists it. Result_9010 and Result_9014 also hold their own refusal codes, which
 * are constants and so never become JSON keys.
 */
namespace Ostrelle.Protocol;

/// <summary>An aquarium: the player's (9001) or another's (9009).</summary>
public sealed class AquaInfoData : Result_JsonBase
{
    /// <summary>
    /// The type inside keeps the number 9001 although the record serves 9009 too; only the field
    /// name data shows in the JSON, not the name of the type.
    /// </summary>
    public Result_9001_Data data = new();

    public sealed class Result_9001_Data
    {
        public int aquaMax, aquaLimit;
        public List<Aqua_Slot_Price> aqua_extension_price_list = [];
        /// <summary>
        /// A row names its slot by position, so a reader should go by that and not by the row's
        /// place in the list.
        /// </summary>
        public List<AquaSlotData> aqua_list = [];
    }
}

public sealed class Aqua_Slot_Price
{
    public int position, bucks;
}

/// <summary>A fish that grows in the aquarium.</summary>
public sealed class AquaSlotData
{
    public int position, f_id, f_grade;
    /// <summary>
    /// This one is text, so it travels in quotes, while the prices below are bare numbers.
    /// </summary>
    public string f_base_we = "";
    public int f_grow_type, f_base_price, f_grow_price;
    public long start_time, end_time;
    public int b1_type, b1_value;
    public long b1_start_time, b1_end_time;
    public int b_reward, f_lock;
}

public sealed class Result_9002 : Result_JsonBase
{
    public Result_9002_Data data = new();

    public sealed class Result_9002_Data
    {
        public int energy;
        /// <summary>
        /// These are the same full rows as in the aquarium reply, unlike the list of the same name
        /// in Result_9015.
        /// </summary>
        public List<AquaSlotData> aqua_list = [];
    }
}

public sealed class Result_9003 : Result_JsonBase
{
    public Result_9003_Data data = new();

    public sealed class Result_9003_Data
    {
        public int useBucks, bucks;
    }
}

public sealed class Result_9004 : Result_JsonBase
{
    public Result_9004_Data data = new();

    public sealed class Result_9004_Data
    {
        public int b_reward, bucks, SC;
    }
}

public sealed class Result_9005 : Result_JsonBase
{
    public Result_9005_Data data = new();

    public sealed class Result_9005_Data
    {
        public int SC, bucks;
    }
}

public sealed class Result_9006 : Result_JsonBase
{
    public Result_9006_Data data = new();

    public sealed class Result_9006_Data
    {
        public int bucks;
    }
}

public sealed class Result_9007 : Result_JsonBase
{
    public Result_9007_Data data = new();

    public sealed class Result_9007_Data
    {
        public int f_lock;
    }
}

public sealed class Result_9010 : Result_JsonBase
{
    /// <summary>
    /// The codes belong to this reply alone: 3 is NoTriesLeft here but TooPoor in Result_9014, so
    /// ret can be read only together with the packet it answers.
    /// </summary>
    public const int Over = 2, NoTriesLeft = 3, NoEnergy = 4;

    public Result_9010_Data data = new();

    /// <summary>
    /// A reader of fishList steps through it by two: "12,3,40,1" is fish 12 of grade 3, then fish
    /// 40 of grade 1. An odd number of entries would leave an id without its grade.
    /// </summary>
    public sealed class Result_9010_Data
    {
        /// <summary>Pairs of fish id and grade: "id,grade,id,grade,..".</summary>
        public string fishList = "";
        public int challengeCount, maxChallenge;
        public long challengeIDX;
        public int myEnergy, useEnergy;
    }
}

public sealed class Result_9012 : Result_JsonBase
{
    public Result_9012_Data data = new();

    public sealed class Result_9012_Data
    {
        public int myLv, uExp, nExp, tExp, myEnergy;
        public long myEnergyTime;
        public int plusRP, myRP;
    }
}

/// <summary>The time attack's table, prizes and tries.</summary>
public sealed class Result_9013 : Result_JsonBase
{
    public Result_9013_Data data = new();

    public sealed class Result_9013_Data
    {
        public int myRank, myRound, myTime;
        public long startTime, endTime;
        /// <summary>
        /// challengeCount and maxChallenge come back in Result_9010 and Result_9014 as well, so the
        /// tries can be refreshed without asking for the whole table.
        /// </summary>
        public int challengeCount, maxChallenge, resetBucks, useEnergy;
        public List<TimeAttackRankData> rank_list = [];
        public List<TimeAttackRewardData> reward_list = [];
    }
}

public sealed class TimeAttackRankData
{
    public int ranking, uIndex;
    /// <summary>
    /// A row that sets no picture carries the text "0", not an empty string; so_userid and soType
    /// likewise start at -1, so a test for empty or zero does not find an unset value.
    /// </summary>
    public string profileURL = "0", nickName = "", country = "";
    public int userLv;
    public long userid;
    public string so_userid = "-1";
    public int soType = -1;
    public int round, time;
}

public sealed class TimeAttackRewardData
{
    public int st_rank, end_rank, rewardID, rewardCount, chPoint;
}

public sealed class Result_9014 : Result_JsonBase
{
    /// <summary>
    /// Over has the same number as in Result_9010, but 3 differs.
    /// </summary>
    public const int Over = 2, TooPoor = 3;

    public Result_9014_Data data = new();

    public sealed class Result_9014_Data
    {
        public int challengeCount, maxChallenge, myBucks;
    }
}

/// <summary>All grown fish have been sold; the list names the slots that keep theirs.</summary>
public sealed class Result_9015 : Result_JsonBase
{
    public Result_9015_Data data = new();

    public sealed class Result_9015_Data
    {
        public int SC, bucks;
        /// <summary>
        /// The key is aqua_list as in the aquarium reply, but a row holds a position and nothing
        /// about the fish. An empty list means that no slot keeps its fish; with rows for 2 and 5,
        /// every other slot has been emptied.
        /// </summary>
        public List<RemainPositionData> aqua_list = [];
    }
}

public sealed class RemainPositionData
{
    public int position;
}
