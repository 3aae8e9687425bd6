/*
 * Sends the requests for the player's gear and applies their replies to Player.inventory, the
 * pending money and the open screens. A reply is matched with its request through reply.Sent,
 * which gives back the record that was sent, such as the id to mend. At the start the list (5002)
 * leads through ApplyGear to the question of what is in use (5003), and ApplyEquipped then asks
 * for the prices. A purchase or a recovered lure also ends in Equip_change, so that the server
 * learns what is now worn. If a request listed in ChangeGear gets no answer, isGearUncertain is
 * set and CheckUncertainGear reads the list again.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Rods, lines, lures and reels: owned, worn, mended, improved, bought.
public sealed partial class VeskFacebook_Json
{
    /// <summary>
    /// The same numbers stand in the rType of the server's rows and in the type of a purchase, so
    /// they can't be renumbered here alone.
    /// </summary>
    const int Rod = 0, Line = 1, Lure = 2, Reel = 3;

    /// <summary>No kind at all: the start of the game only asks what is in use, and goes on to the prices.</summary>
    const int StartUp = -1;

    /// <summary>
    /// Indexed by reel id minus GearRules.FirstReel. The first reel has no bit; the others combine
    /// in Player.MaxReelType, so owning the reels at 1 and 3 gives 1 | 4 = 5.
    /// </summary>
    static readonly int[] ReelBits = [0, 1, 2, 4, 8];

    /// <summary>Repairs, upgrades, purchases, boxes and presents: the server may have done and charged what it could not answer.</summary>
    static readonly HashSet<int> ChangeGear = [4025, 5000, 5001, 5005, 5009, 5010, 5014, 5019, 5020, 5022, 5024, 6018, 8004, 8007];

    /// <summary>One of them was never answered.</summary>
    bool isGearUncertain;

    public void Equip_Repair(int m_type, int m_id, int m_rtype) =>
        SendWork(5000, new Json_5000 { type = m_type, id = m_id, rtype = m_rtype });

    public void Equip_RepairAll(int m_rid, int m_lid, int m_rtype) =>
        SendWork(5009, new Json_5009 { rid = m_rid, lid = m_lid, rtype = m_rtype });

    public void Equip_Upgrade(int m_type, int m_id, int m_rtype) =>
        SendWork(5001, new Json_5001 { type = m_type, id = m_id, utype = m_rtype });

    /// <summary>
    /// The reply goes to ApplyGear, whatever m_type is, and so also sets off the equip request and
    /// the price request after it.
    /// </summary>
    public void Equip_List(int m_type) => SetJsonData(5002, new Json_5002 { type = m_type }, false);

    /// <param name="rindex">The server's row of the gear, not its id.</param>
    public void Equip_change(int m_type, long rindex) =>
        // the screen has shown it already, so it must not be dropped
        Send(new(5003, new Json_5003 { type = m_type, rIndex = rindex }) { Locks = true, Waits = true });

    /// <summary>
    /// Packet 5014 carries a Json_5004 record, and ApplyGearPurchase must read it back as that
    /// type. The request locks but doesn't wait, so Send drops it while another lock is held.
    /// </summary>
    public void Equip_Buy(int m_type, int rID, int buyType, int buyCount, int shopIndex) => SetJsonData(5014, new Json_5004
    {
        type = m_type,
        rID = rID,
        btype = buyType,
        bcount = buyCount,
        shopindex = shopIndex,
        today = nowDateToInt(),
    }, true);

    /// <summary>The lure that the last lost fish took along.</summary>
    public void RecoverLure(LureData lure) => SetJsonData(5010, new Json_5010 { lureIndex = lure.longIndex, battleIndex = BattleLogJson.bIndex }, true);

    /// <summary>All that is owned, and then the money.</summary>
    public void AskForAll(Action then)
    {
        // This request has no Apply of its own, so its reply runs the whole chain from ApplyGear
        // to the prices.
        Send(new(5002, new Json_5002 { type = StartUp }));
        Send(new(4000, new Json_4000 { userid = facebook_Long_Id }) { OnReturn = _ => then(), OnNoReply = then });
    }

    /// <summary>
    /// With Waits set, Send queues the request behind another lock instead of dropping it; Locks
    /// then holds back what comes later.
    /// </summary>
    void SendWork(int packet, ShortHeader record) => Send(new(packet, record) { Locks = true, Waits = true });

    /// <summary>Asked as soon as the server answers again.</summary>
    void CheckUncertainGear()
    {
        if (!isGearUncertain)
            return;
        // Cleared before sending, so that a second call doesn't ask again while the request is
        // under way; OnNoReply sets it once more. The Apply given here replaces ApplyGear, which
        // would put on the default gear and restart the chain to the prices.
        isGearUncertain = false;
        Send(new(5002, new Json_5002 { type = StartUp })
        {
            Apply = IfOk(reply =>
            {
                TakeGear(reply);
                ShowGear();
                ShowBattleGear();
            }),
            OnNoReply = () => isGearUncertain = true,
        });
    }

    void ApplyRepair(Reply reply)
    {
        if (!reply.IsOk)
        {
            Popups.ShowFailed();
            return;
        }
        Popup(MessageBook.Repaired, MoneyFlight.CoinsPaid);
        // SetPendingMoney takes coins and then bucks: SC is the coins, and what this reply calls
        // coin is the bucks.
        Player.SetPendingMoney(reply.Data.Int("SC"), reply.Data.Int("coin"));
        Mend(reply.Sent<Json_5000>().id);
        ShowGear();
    }

    void ApplyRepairOfBoth(Reply reply)
    {
        // Whether coins fly is found by comparing SC with the coins still held: 500 against 500
        // means nothing was paid, 450 against 500 that it was. The popup therefore comes before
        // SetPendingMoney.
        if (reply.IsOk)
        {
            // the first one is free
            Popup(MessageBook.Repaired, reply.Data.Int("SC") == Player.coins ? MoneyFlight.None : MoneyFlight.CoinsPaid);
            Player.SetPendingMoney(reply.Data.Int("SC"), reply.Data.Int("coin"));
            Mend(reply.Sent<Json_5009>().rid);
            Mend(reply.Sent<Json_5009>().lid);
            ShowBattleGear();
        }
        else
            Popups.ShowFailed();
    }

    static void Mend(int id)
    {
        // An id that isn't in the inventory gives null, and the assignment through ?. is then
        // skipped.
        var gear = Player.inventory.GetRodOrLine(id);
        gear?.curDuration = gear.curMaxDuration;
    }

    void ApplyUpgrade(Reply reply)
    {
        // The popup takes NextLevel and UpgradePoints before gear.Upgrade() runs, while they still
        // belong to the step just paid for. If the gear isn't found the popup gets an empty list
        // and 0, and money and token are applied all the same.
        var gear = Player.inventory.GetRodOrLine(reply.Sent<Json_5001>().id);
        Popups.ShowUpgraded(gear?.NextLevel ?? [], gear?.UpgradePoints ?? 0);
        Player.SetPendingMoney(reply.Data.Int("SC"), reply.Data.Int("coin"));
        // The popup of an upgrade is given no MoneyFlight, so the new sums are shown from here.
        Player.ShowPendingMoney();
        Player.GotchaPoint = reply.Data.Int("token");
        gear?.Upgrade();
        gear?.curCount = reply.Data.Int("curCount");
        ShowGear();
    }

    void ApplyGear(Reply reply)
    {
        TakeGear(reply);
        // Default gear is put on first; the reply to the StartUp request below then replaces it
        // with what the server has on record.
        Player.inventory.EquipDefalult();
        Equip_change(StartUp, 0);
    }

    static void TakeGear(Reply reply)
    {
        var inventory = Player.inventory;
        // The bits are joined with |= row by row, so without this reset those of an earlier list
        // would stay.
        Player.MaxReelType = 0;
        foreach (var row in reply.Data.Rows())
        {
            var (id, index) = (row.Int("rID"), row.Long("rIndex"));
            switch (row.Int("rType"))
            {
                // The server counts levels from 1 and the inventory from 0: rLv 1 is stored as
                // level 0.
                case Rod: inventory.SetRodData(id, index, row.Int("rLv") - 1, row.Int("rDur"), row.Int("rCount")); break;
                case Line: inventory.SetLineData(id, index, row.Int("rLv") - 1, row.Int("rDur"), row.Int("rCount")); break;
                case Lure: inventory.SetLureData(id, index, row.Int("rCount")); break;
                case Reel:
                    inventory.SetReelData(id, index);
                    // ElementAtOrDefault gives 0 for a position outside ReelBits, so an unknown
                    // reel adds no bit.
                    Player.MaxReelType |= ReelBits.ElementAtOrDefault(id - GearRules.FirstReel);
                    break;
            }
        }
    }

    void ApplyEquipped(Reply reply)
    {
        var inventory = Player.inventory;
        inventory.EquipRodByLongIndex(reply.Data.Long("rodIndex"));
        inventory.EquipLineByLongIndex(reply.Data.Long("lineIndex"));
        inventory.EquipLureByLongIndex(reply.Data.Long("lureIndex"));
        inventory.EquipReelByLongIndex(reply.Data.Long("reelIndex"));
        if (inventory.GetEquipReelData() is { } reel)
            WearReelSkin(reel.id - GearRules.FirstReel);
        // Prices are asked for after a StartUp request; an ordinary change of gear stops short of
        // that.
        if (reply.Sent<Json_5003>().type == StartUp)
            GetShopPriceInfo(PriceVersion);
        Hub.ChangeBattleScene_ItemSkin();
    }

    static void WearReelSkin(int skin)
    {
        SettingData.Instance?.reelSkinType = skin;
        // it is out of sight while gear can be chosen
        if (BattleUI.Instance?.reelControl.reelSkin is { } reel)
        {
            reel.skinType = skin;
            reel.SetNomalSkin();
        }
    }

    void ApplyGearPurchase(Reply reply)
    {
        var sent = reply.Sent<Json_5004>();
        var row = reply.Data.Long("rIndex");
        Popup(MessageBook.GearBought, sent.btype == 1 ? MoneyFlight.BucksPaid : MoneyFlight.CoinsPaid);
        AddGear(sent.type, sent.rID, row, reply.Data.Int("rCount"));
        Player.SetPendingMoney(reply.Data.Int("SC"), reply.Data.Int("bucks"));
        ShowGear();
        // row is the server's index of the new item, which Equip_change needs in place of rID.
        Equip_change(sent.type, row);
    }

    void ApplyLureRecovered(Reply reply)
    {
        var row = reply.Sent<Json_5010>().lureIndex;
        // AddGear expects the new total, hence Quantity + 1.
        if (Player.inventory.lureList.Find(lure => lure.longIndex == row) is { } lure)
            AddGear(Lure, lure.id, row, lure.Quantity + 1);
        // Bringing a lure back costs bucks, so the coins are passed on unchanged.
        Player.SetPendingMoney(Player.coins, reply.Data.Int("coin"));
        Popup(MessageBook.LureBroughtBack, MoneyFlight.BucksPaid);
        Equip_change(Lure, row);
    }

    /// <param name="total">Of lures, how many there are now.</param>
    static void AddGear(int kind, int id, long row, int total)
    {
        var inventory = Player.inventory;
        switch (kind)
        {
            case Rod:
                inventory.AddRodByID(id, row, 1);
                inventory.EquipRodByID(id);
                break;
            case Line:
                inventory.AddLineByID(id, row, 1);
                inventory.EquipLineByID(id);
                break;
            case Lure:
                // Turns the total into the number to add: with 3 left and a total of 8, 5 are
                // added. Passing a bought amount as total would give too few.
                inventory.AddLureByID(id, row, total - Player.GetRemainLureCount(id));
                inventory.EquipLureByID(id);
                // Changes the lure in the scene if there is a LureManager and it holds another
                // lure or none.
                if (LureManager.Instance is { } lures && lures.lureData?.id != id)
                    lures.ChangeLure();
                break;
            // Takes a reel whose offset from FirstReel is 0 to 4, the positions of ReelBits; other
            // ids match no case and change nothing.
            case Reel when id - GearRules.FirstReel is >= 0 and var skin && skin < ReelBits.Length:
                Player.MaxReelType |= ReelBits[skin];
                SettingData.Instance?.reelSkinType = skin;
                inventory.AddReelByID(id, row);
                inventory.EquipReelByID(id);
                break;
        }
    }

    static void ShowGear() => ShopInvenMgr.Instance?.ShowChange();
    static void ShowBattleGear() => BattleUI.Instance?.EquipmentWindow_grp?.ChangeData();
}
