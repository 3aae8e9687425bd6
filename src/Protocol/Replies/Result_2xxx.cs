namespace Ostrelle.Protocol;

public sealed class Result_2000 : Result_JsonBase
{
    public const int TooPoor = 2;

    public Result_2000_Data data = new();

    public sealed class Result_2000_Data
    {
        public int coin;
    }
}

/// <summary>The words that a nickname may not hold.</summary>
public sealed class Result_2001 : Result_JsonBase
{
    public Result_2001_Inner data = new();

    public sealed class Result_2001_Inner
    {
        public int version;
        public List<Result_2001_InnerInner> WordList = [];
    }

    public sealed class Result_2001_InnerInner
    {
        public string word = "";
    }
}

public sealed class Result_2002 : Result_JsonBase
{
    public Result_2002_Data data = new();

    public sealed class Result_2002_Data
    {
        public string nickName = "";
    }
}

public sealed class Result_2003 : Result_JsonBase
{
    public Result_2003_Data data = new();

    public sealed class Result_2003_Data
    {
        public long serverTime;
    }
}

public sealed class Result_2004 : Result_JsonBase
{
    public Result_2004_Data data = new();

    public sealed class Result_2004_Data
    {
        public string nickName = "";
        /// <summary>0 marks the nickname as a temporary one.</summary>
        public int make_nick;
    }
}

/// <summary>Whether the player may enter, and the newest client version.</summary>
public sealed class Result_2010 : Result_JsonBase
{
    public Result_2010_Data data = new();

    public sealed class Result_2010_Data
    {
        public int adStatus, access, fbStatus, curServerVer;
    }
}

public sealed class Result_2020 : Result_JsonBase
{
    public Result_2020_Data data = new();

    public sealed class Result_2020_Data
    {
        public int adStatus, freeBucks, adTime;
    }
}

public sealed class Result_2030 : Result_JsonBase
{
    public Result_2030_Data data = new();

    public sealed class Result_2030_Data
    {
        public int bucks;
    }
}

/// <summary>Answers 2040 with the notices, 2050 with the server's address and 2060 with the code alone.</summary>
public sealed class Result_2040 : Result_JsonBase
{
    public Result_2040_Data data = new();

    public sealed class Result_2040_Data
    {
        public List<NoticeData> notice = [];
        public string serverIP = "";
    }

    public sealed class NoticeData
    {
        public int nIndex;
        public string bodyURL = "";
        public int action;
        public string redirectURL = "";
        public long stTime, endTime;
    }
}

/// <summary>The lobby's status: red dots, hot time, catches per map, league, rage ratios, time attack.</summary>
public sealed class Result_2070 : Result_JsonBase
{
    public Result_2070_Data data = new();

    public sealed class Result_2070_Data
    {
        public int mailCount, fInviteCount, fMessageCount;
        public long end_hot_time;
        public int hot_time_energy, original_energy, rare_fish_ratio;
        /// <summary>Species caught, for each map.</summary>
        public List<int> spot_fish = [];
        public int rivalGroup, rivalRank, rivalPoint, rivalResult, rivalTimes;
        public long rivalEndTime;
        public int rareCrazy2Ratio;
        public List<FishRageData> fish_List = [];
        public int challengeCount, maxChallenge, timeAttackRank;
        public long timeAttackEndTime;
    }

    public sealed class FishRageData
    {
        public int fGrade, crazyTime, crazyRandomTime, crazy2Ratio, crazy3Ratio;
    }
}

/// <summary>Whether the server is up; <c>sStatus</c> 0 shows the message and stops.</summary>
public sealed class Result_2080 : Result_JsonBase
{
    public Result_2080_Inner data = new();

    public sealed class Result_2080_Inner
    {
        public string serverIP = "", message = "";
        public int sStatus;
    }
}

public sealed class Result_2081 : Result_JsonBase
{
    public Result_2081_Data data = new();

    public sealed class Result_2081_Data
    {
        public List<AssetInfo> asset_list = [];
    }
}

/// <summary>A file that the title screen downloads.</summary>
public sealed class AssetInfo
{
    public int assetVer, fileID, size;
    public string URL = "";
}
