using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What the older sender tells the server. Each kind has a packet and a record of its own.</summary>
public sealed record BucksRequest(int m_Jsonkind, int sIndex = 0, int sCoin = 0, int upgradeID = 0, int upgradeLV = 0, int repairID = 0, int repairDur = 0)
{
    public const int Sync = 0, Upgrade = 1, Repair = 2, User = 3, ItemBuy = 5;

    const string Comm = "IOS";
    const int Version = 20, Game = 1000000;

    /// <summary>As many as are chosen in the window that asks for it.</summary>
    public int Count { get; } = m_Jsonkind == ItemBuy && Living<ItemPurchasePopup>.One is { } window ? window.m_iItemCount : 1;

    public int Packet => 2000 + m_Jsonkind;

    public GameJsonData SetJsonData()
    {
        GameJsonData record = m_Jsonkind switch
        {
            Sync => new GameJsonData_Sync { sIndex = sIndex, sCoin = sCoin, chargeStr = sIndex == 0 ? "Bucks Sync" : "Buy Use Bucks Sync" },
            Upgrade => new GameJsonData_Upgrade { id = upgradeID, uplv = upgradeLV },
            Repair => new GameJsonData_Repair { id = repairID, dur = repairDur },
            ItemBuy => new GameJsonData_ItemBuy { itemindex = sIndex, itemcount = Count },
            _ => new GameJsonData(),
        };
        var player = GlobalData.Instance();
        (record.comm, record.facebookid, record.idfa) = (Comm, player.facebookID, player.mIDFA);
        (record.userIndex, record.gamever, record.gameid) = (player.userIndexID, Version, Game);
        record.time = ServerClock.UtcNowMilliseconds;
        return record;
    }
}
