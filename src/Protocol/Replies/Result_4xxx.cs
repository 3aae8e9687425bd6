using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

/// <summary>Energy, money and what each kind of fishing costs.</summary>
public sealed class Result_4000 : Result_JsonBase
{
    public Result_4000_Data data = new();

    public sealed class Result_4000_Data
    {
        public int energy;
        public long energytime, curTime;
        /// <summary>Seconds until one point of energy is back.</summary>
        public int e_charge_time;
        /// <summary>Coins, bucks and gotcha points.</summary>
        public int gold, gem, ring;
        public List<EnergyCostData> energy_list = [];
    }

    public sealed class EnergyCostData
    {
        public int code, minusEnergy;
    }
}

public sealed class Result_4002 : Result_JsonBase
{
    public Result_4002_Data data = new();

    public sealed class Result_4002_Data
    {
        public int pCount;
        public string nBody = "", nLink = "";
    }
}

public sealed class Result_4003 : Result_JsonBase
{
    public Result_4003_Data data = new();

    public sealed class Result_4003_Data
    {
        public string nBody = "", nLink = "";
    }
}

public sealed class Result_4004 : Result_JsonBase
{
    [JsonPropertyName("data"), JsonConverter(typeof(IndexedRows<Result_4004_Data>))]
    public List<Result_4004_Data> GetData = [];

    public sealed class Result_4004_Data
    {
        public int pIndex, amount;
    }
}

/// <summary>The price table of everything that is sold.</summary>
public sealed class Result_4008 : Result_JsonBase
{
    [JsonPropertyName("data"), JsonConverter(typeof(IndexedRows<Result_4008_Data>))]
    public List<Result_4008_Data> storeData = [];

    /// <summary>Sale, price and place in the list of an item, by its shop index or its id; zeros when it isn't sold.</summary>
    public int[] GetStoreInfo_Sales_Price(int id)
    {
        var index = id < StoreIndex.Gear ? StoreIndex.OfGear(id) : id;
        var row = storeData.FindLast(row => row.shopindex == index);
        return row == null ? [0, 0, 0] : [row.sales, row.price, row.rangeIndex];
    }

    public sealed class Result_4008_Data
    {
        public int shopindex, sales, price, rangeIndex;
    }
}

public sealed class Result_4009 : Result_JsonBase
{
    public Result_4009_Data data = new();

    public sealed class Result_4009_Data
    {
        public int ver;
    }
}

/// <summary>The mailbox.</summary>
public sealed class Result_4010 : Result_JsonBase
{
    [JsonPropertyName("data"), JsonConverter(typeof(IndexedRows<Result_4010_Data>))]
    public List<Result_4010_Data> mailList = [];

    public void AddList(long mailIndex, int messageType, int rewardItemType, int rewardItemAmount, long expTime) => mailList.Add(new()
    {
        mailIndex = mailIndex,
        messageType = messageType,
        rewardItemType = rewardItemType,
        rewardItemAmount = rewardItemAmount,
        expTime = expTime,
    });

    public sealed class Result_4010_Data
    {
        public long mailIndex;
        public int messageType, rewardItemType, rewardItemAmount;
        public long expTime;
    }
}

/// <summary>A mail's reward has been paid (packet 4025); <c>rIndex</c> is the row of gear that came with it.</summary>
public sealed class Result_4011 : Result_JsonBase
{
    public Result_4011_Data data = new();

    public sealed class Result_4011_Data
    {
        public long rIndex;
    }
}

/// <summary>Attendance: <c>newMail</c> 1 when today's reward has just been sent.</summary>
public sealed class Result_4012 : Result_JsonBase
{
    public Result_4012_Data data = new();

    public sealed class Result_4012_Data
    {
        public int newMail, conCount;
    }
}

public sealed class Result_4013 : Result_JsonBase
{
    public Result_4013_Data data = new();

    public sealed class Result_4013_Data
    {
        /// <summary>1 for each lesson that is done.</summary>
        public List<int> helpList = [];
    }
}

/// <summary>The album quests, one for each fish.</summary>
public sealed class Result_4015 : Result_JsonBase
{
    public Result_4015_Inner data = new();

    public sealed class Result_4015_Inner
    {
        public List<Result_4015_Data> f_list = [];
    }

    public sealed class Result_4015_Data
    {
        public int fId;
        public string fName = "";
        public int fGoal, f_count, rewardId, rewardValue, get_reward;
    }
}

public sealed class Result_4016 : Result_JsonBase
{
    public Result_4016_Data data = new();

    public sealed class Result_4016_Data
    {
        public int get_count;
    }
}

/// <summary>The collection quest of each map, in the order of the maps; goal 0 when the map is finished.</summary>
public sealed class Result_4017 : Result_JsonBase
{
    public Result_4017_Data data = new();

    public sealed class Result_4017_Data
    {
        public List<SpotQuestData> q_list = [];
    }
}

public sealed class SpotQuestData
{
    public int qIndex, qGoal, rewardID, rewardValue;
}

/// <summary>The quest that follows a claimed one.</summary>
public sealed class Result_4018 : Result_JsonBase
{
    public SpotQuestData data = new();
}

/// <summary>The species caught on one map.</summary>
public sealed class Result_4019 : Result_JsonBase
{
    public Result_4019_Data data = new();

    public sealed class Result_4019_Data
    {
        public List<CaughtFishData> fish_list = [];
    }

    public sealed class CaughtFishData
    {
        public int f_id;
    }
}

/// <summary>The player, as the login (packet 4022) finds or creates him.</summary>
public sealed class Result_4020 : Result_JsonBase
{
    public Result_4020_Data data = new();

    public sealed class Result_4020_Data
    {
        public int userindex;
        /// <summary>The number of this machine's guest whose progress has just gone on as this player; 0 for nobody's.</summary>
        public int guestindex;
        public string nickName = "";
        /// <summary>The level counts from 1.</summary>
        public int userLv, userExp, nextExp, totalExp, message;
        /// <summary>Coins; <see cref="coin"/> holds the bucks.</summary>
        public int SC;
        public int energy;
        public long energyTime;
        public int gauge, coin, fPoint, token, vipUse;
        public long vipEndTime, vipFreeEndTime;
        public int remainDay, vipMax;
        public int item408, item409, item410, item411, item412, item413, item414, item415, item416, item417, item418;
        /// <summary>1 while the nickname is a temporary one.</summary>
        public int nickChangeAble;
        public int aos, ios, profileShowFlag;
        public string profileURL = "0";
        public int chargeCount;
    }
}

/// <summary>Who the guest is from now on.</summary>
public sealed class Result_4024 : Result_JsonBase
{
    public Result_4024_Data data = new();

    public sealed class Result_4024_Data
    {
        public int userindex, nickChangeAble;
        public string nickName = "";
    }
}

public sealed class Result_4101 : Result_JsonBase
{
    public Result_4101_Data data = new();

    public sealed class Result_4101_Data
    {
        /// <summary>Names and proves the player from now on.</summary>
        public string id = "";
    }
}

/// <summary>What the games service keeps for the player.</summary>
public sealed class Result_4103 : Result_JsonBase
{
    public Result_4103_Data data = new();

    public sealed class Result_4103_Data
    {
        public List<Mark> marks = [];
    }

    public sealed class Mark
    {
        public string name = "";
        public long value;
    }
}

/// <summary>A leaderboard of the games service.</summary>
public sealed class Result_4104 : Result_JsonBase
{
    public Result_4104_Data data = new();

    public sealed class Result_4104_Data
    {
        public List<ChampsRankData> list = [];
    }
}
