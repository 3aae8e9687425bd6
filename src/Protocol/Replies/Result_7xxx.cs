/*
 * Carries the contents of the 7000-range replies: tournaments, the championship, the league and
 * its duels, and duels between friends. Each reply derives from Result_JsonBase and wraps its
 * content in a data object that is created with it. Ranking rows, player details and duel logs are
 * types of their own that several replies share, so changing one changes the JSON of all its
 * users. Reply 7404 is the odd one: its prize lists travel under numbered keys through extension
 * data, and a second form of them stays out of the JSON.
 */
using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

/// <summary>The tournaments that run now or begin next (7100, 7200), or those that ended last (7106).</summary>
public sealed class Result_7100 : Result_JsonBase
{
    public Result_7100_Data data = new();

    public sealed class Result_7100_Data
    {
        public int myTournament;
        public List<TournamentData> list = [];
    }
}

/// <summary>A tournament; its times of day are HHMMSS.</summary>
public sealed class TournamentData
{
    /// <summary>
    /// The times of day are ints, so leading zeros vanish: 09:05:00 is 90500 and 00:30:00 is 3000.
    /// Pad to six digits before cutting out hours and minutes, and don't subtract two of them to
    /// get a duration.
    /// </summary>
    public int tKind, tIndex, tMap, tFish, tType, tDay, tStTime, tEndTime;
    public bool tIsOpen;
    public int myRanking;
    public float myScore;
    public bool tIsResult;
}

public sealed class Result_7101 : Result_JsonBase
{
    public Result_7101_Data data = new();

    public sealed class Result_7101_Data
    {
        public int getEnergy, myEnergy;
    }
}

/// <summary>A tournament's prizes (7103, 7107); each row names the last rank that gets it.</summary>
public sealed class Result_7103 : Result_JsonBase
{
    public Result_7103_Data data = new();

    public sealed class Result_7103_Data
    {
        public List<TournamentPrizeData> list = [];
    }

    /// <summary>
    /// A row holds only the end of its band; the start follows from the row before. With rows for
    /// ranks 1, 3 and 10, rank 2 gets the second row and rank 4 the third, so the rows have to be
    /// read in rising order.
    /// </summary>
    public sealed class TournamentPrizeData
    {
        public int rRank, rewardId, rReward;
    }
}

public sealed class Result_7104 : Result_JsonBase
{
    public Result_7104_Data data = new();

    public sealed class Result_7104_Data
    {
        public int myRank;
        /// <summary>
        /// Tournament scores are floats, while the championship and league replies keep myScore as
        /// an int.
        /// </summary>
        public float myScore;
        public List<TournamentRankData> list = [];
    }

    public sealed class TournamentRankData
    {
        public string userName = "";
        public int userLv;
        public float score;
        public string country = "", profileURL = "0";
    }
}

public sealed class Result_7105 : Result_JsonBase
{
    public Result_7105_Data data = new();

    public sealed class Result_7105_Data
    {
        public int myRank;
        public float myScore;
    }
}

/// <summary>The championship's week.</summary>
public sealed class Result_7301 : Result_JsonBase
{
    public Result_7301_Data data = new();

    public sealed class Result_7301_Data
    {
        public List<ChampsRankData> list = [];
        public int times;
        public long endTime;
        public int myRank, myScore;
    }
}

/// <summary>
/// The row of the championship replies 7301, 7302 and 7303 and of the leaderboard in 4104. It has
/// both uIndex, an int, and userid, a long; they are separate values and neither is derived from
/// the other.
/// </summary>
public sealed class ChampsRankData
{
    public int uIndex, ranking;
    public string nickName = "", country = "";
    public int userLv;
    public long userid;
    public int goldCount, silverCount, bronzeCount, score;
    public string so_userid = "-1";
    public int soType = -1;
    public string profileURL = "0";
}

/// <summary>The championship's hall of fame.</summary>
public sealed class Result_7302 : Result_JsonBase
{
    public Result_7302_Data data = new();

    public sealed class Result_7302_Data
    {
        public List<ChampsRankData> list = [];
        public int myRank, myPoint;
    }
}

public sealed class Result_7303 : Result_JsonBase
{
    public Result_7303_Data data = new();

    public sealed class Result_7303_Data
    {
        public List<ChampsRankData> list = [];
        public int times;
        public string updateDay = "";
    }
}

public sealed class Result_7304 : Result_JsonBase
{
    public Result_7304_Data data = new();

    public sealed class Result_7304_Data
    {
        /// <summary>
        /// The rod and line have a level beside their id; the lure and reel have an id only.
        /// </summary>
        public int userLv, rodID, rodLv, lineID, lineLv, lureID, reelID;
    }
}

/// <summary>The league: its tables, duels and times.</summary>
public sealed class Result_7401 : Result_JsonBase
{
    public Result_7401_Data data = new();

    public sealed class Result_7401_Data
    {
        /// <summary>
        /// Two lists of the same row type, each created separately, so adding a row to one doesn't
        /// add it to the other.
        /// </summary>
        public List<RivalRankData> list = [], total_list = [];
        public int times;
        public long endTime;
        public int myRank, myScore, rivalGroup, myTotalRank, lastTotalRank, lastScore, battleUseEnergy, battle_round;
        public List<BattleUserData> my_att_user_list = [], other_att_user_list = [];
        public List<BattleTimeData> battle_time_list = [];
    }
}

public sealed class RivalRankData
{
    public int ranking, uIndex;
    public string nickName = "", country = "";
    public int userLv;
    public long userid;
    public string so_userid = "-1";
    public int soType = -1;
    public int goldCount, silverCount, bronzeCount, score;
    public string profileURL = "0";
    public int rewardID, rewardCount;
    /// <summary>
    /// A row that leaves this unset says NoBattle, since that is the enum's zero value.
    /// </summary>
    public RivalBattleKind battleKind;
    public long battleIndex;
}

/// <summary>
/// System.Text.Json writes an enum as its number unless a converter says otherwise, and the numbers
/// here follow from the order. A new member belongs at the end: one inserted after NoBattle would
/// turn ReceiveBattle from 1 into 2 for a reader that still has the old list.
/// </summary>
public enum RivalBattleKind
{
    NoBattle,
    ReceiveBattle,
    RequestBattle,
    ViewResult,
    /// <summary>
    /// The outcomes are 4 for a win, 5 for a loss and 6 for a draw, counted from NoBattle at 0.
    /// </summary>
    EndBattle_WIN,
    EndBattle_Lose,
    EndBattle_Draw,
    ExpiredTime,
}

public sealed class BattleUserData
{
    public int uIndex;
    public string nickName = "";
    public long battleIndex;
    public int winFlag, viewResult;
}

/// <summary>When duels may be sent (1) and answered (2).</summary>
public sealed class BattleTimeData
{
    /// <summary>
    /// Says which span the row describes: 1 for sending duels, 2 for answering them. Look a row up
    /// by this value and not by its place in the list.
    /// </summary>
    public int bIndex;
    public long stTime, endTime;
}

/// <summary>What a catch in a tournament has brought.</summary>
public sealed class Result_7402 : Result_JsonBase
{
    public Result_7402_Data data = new();

    public sealed class Result_7402_Data
    {
        /// <summary>
        /// Has the fields of 6023 plus myScore and myRank for the tournament, so a total added to
        /// one catch reply probably has to be added to the other as well.
        /// </summary>
        public int myLv, uExp, nExp, tExp, SC, bucks, myRing, album;
        public float myScore;
        public int myRank, worldRank, rivalRank, rivalPoint, curRivalPoint;
        /// <summary>The items held, from 408 up.</summary>
        [JsonPropertyName("itemAmounts")] public List<int> itemAmount = [];
        public int myEnergy;
        public long myEnergyTime;
    }
}

/// <summary>How the last league ended for the player.</summary>
public sealed class Result_7403 : Result_JsonBase
{
    public Result_7403_Data data = new();

    public sealed class Result_7403_Data
    {
        public List<RivalRankData> list = [];
        public int myRank, myScore, rivalGroup, myTotalRank, newRivalGroup, rewardID, rewardCount, lastLeague;
    }
}

/// <summary>The league's grades and their prizes.</summary>
public sealed class Result_7404 : Result_JsonBase
{
    public Result_7404_Data data = new();

    public sealed class Result_7404_Data
    {
        public int max_user;
        /// <summary>
        /// Bands below is extension data: its entries are written next to max_user and groupIDX, as
        /// "0":[..],"1":[..], with no Bands key around them. On reading, every key that matches no
        /// member lands there, by default as a JsonElement that still has to be turned into
        /// RewardBandData rows. Left null, it adds nothing.
        /// </summary>
        public List<int> groupIDX = [];
        /// <summary>A list of <see cref="RewardBandData"/> for each grade, under the keys "0", "1" and so on.</summary>
        [JsonExtensionData] public Dictionary<string, object>? Bands;
        /// <summary>The same, as the client keeps it.</summary>
        [JsonIgnore] public GroupRewardInfo[] groupRewardInfo = [];
    }

    /// <summary>
    /// Doesn't name its grade, because the key it is stored under does. Taking a row out of Bands
    /// without keeping that key loses the grade.
    /// </summary>
    public sealed class RewardBandData
    {
        public int stRank, endRank, rewardID, rewardCount;
    }
}

/// <summary>
/// Wraps the rows of one grade. A new array of this class holds nulls, so each place needs its own
/// object before rows can be added to its list.
/// </summary>
public sealed class GroupRewardInfo
{
    public List<RivalRewardData> list = [];
}

/// <summary>
/// The client's form of a prize band. It carries groupID itself, so a row still tells its grade
/// once it is away from the dictionary key.
/// </summary>
public sealed class RivalRewardData
{
    public bool IsLeagueInfo;
    public int groupID, stRank, endRank, rerawdID, rewardCount;
}

/// <summary>A duel begins (packets 7405 and 7412).</summary>
public sealed class Result_7405 : Result_JsonBase
{
    /// <summary>
    /// Constants are static and don't appear in the JSON, so the packet carries a value only if
    /// code puts it into a field.
    /// </summary>
    public const int Ended = 2, FoughtAlready = 3, NoEnergy = 4;

    public Result_7405_Data data = new();

    /// <summary>
    /// fishList is read two entries at a time: "12,3,15,1" means fish 12 of grade 3, then fish 15
    /// of grade 1. The number of entries therefore has to be even, and a missing one would shift
    /// every pair after it.
    /// </summary>
    public sealed class Result_7405_Data
    {
        public long battleIndex;
        public int other_battle;
        /// <summary>Pairs of fish id and grade: "id,grade,id,grade,..".</summary>
        public string fishList = "";
        public int useEnergy, myEnergy;
        public BattleUserInfo my_user_info = new(), b_user_info = new();
        public List<BattleLog> b_user_battle_log = [];
    }
}

public sealed class BattleUserInfo
{
    public bool bExistLog;
    public int ranking, uIndex;
    public string nickName = "", country = "";
    public int userLv;
    public long userid;
    public string so_userid = "-1";
    public int soType = -1;
    public int score, bestRound, bestTime, fCount, bTime;
    public string profileURL = "0";
}

/// <summary>One fish of a duel.</summary>
public sealed class BattleLog
{
    /// <summary>
    /// Used for duels in the league and between friends alike (7405, 7408 and 7414), so a new field
    /// shows up in all of them.
    /// </summary>
    public int round, f_id, bTime, battleSuccess;
}

public sealed class Result_7407 : Result_JsonBase
{
    public Result_7407_Data data = new();

    public sealed class Result_7407_Data
    {
        public int bucks;
    }
}

/// <summary>How a duel ended (packets 7408, 7409 and 7415, and the view of 7414).</summary>
public sealed class Result_7408 : Result_JsonBase
{
    public RivalBattleResultData data = new();
}

/// <summary>
/// Both sides of the duel are told from the receiver's point of view, as my and other. The same
/// duel therefore needs a second object with the sides swapped for the opponent.
/// </summary>
public sealed class RivalBattleResultData
{
    public int viewResult, result, getPoint, myRivalPoint, myToken, myGetToken, myCount, myTime;
    public int otherGetPoint, otherRivalPoint, otherCount, otherTime, otherGetToken, battle_round;
    public int myLv, plusExp, uExp, nExp, tExp, myEnergy;
    public long myEnergyTime;
    public List<BattleLog> my_battle_log = [], other_battle_log = [];
}

public sealed class Result_7410 : Result_JsonBase
{
    public Result_7410_Data data = new();

    public sealed class Result_7410_Data
    {
        public LastBattleData my_info = new();
    }
}

public sealed class LastBattleData
{
    public int winCount, loseCount, drawCount, getToken, getRivalPoint;
}

public sealed class Result_7411 : Result_JsonBase
{
    public Result_7411_Data data = new();

    public sealed class Result_7411_Data
    {
        public int battle_round, getToken, myToken;
    }
}

/// <summary>A duel between friends.</summary>
public sealed class Result_7414 : Result_JsonBase
{
    /// <summary>
    /// The type is this class's own nested Result_7404_Data and not the one inside Result_7404.
    /// From outside it has to be written as Result_7414.Result_7404_Data.
    /// </summary>
    public Result_7404_Data data = new();

    public sealed class Result_7404_Data
    {
        /// <summary>
        /// Matches RivalBattleResultData without its four rival point fields: getPoint,
        /// myRivalPoint, otherGetPoint and otherRivalPoint. The two classes have no common base, so
        /// a duel has to be copied field by field from one to the other.
        /// </summary>
        public int viewResult, result, myToken, myGetToken, myCount, myTime, otherCount, otherTime, otherGetToken, battle_round;
        public int myLv, plusExp, uExp, nExp, tExp, myEnergy;
        public long myEnergyTime;
        public List<BattleLog> my_battle_log = [], other_battle_log = [];
    }
}
