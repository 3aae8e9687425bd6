/*
 * Looks after gear, lures, energy and shopping between casts. IsReady deals with one concern per
 * call, in the order repairs, lures, energy, shops, and returns false once it has started
 * something, so the caller must ask until it gets true. Simple orders go through the server
 * object's own methods, while Ask sends a packet and runs the stage until the reply is there.
 * Spending and progress are noted in the report.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;

namespace Ostrelle.Driver;

/// <summary>Keeps a player fit to fish: mends, buys and improves gear, and comes back when the energy has.</summary>
sealed class Outfitter(Stage stage, RoadReport report)
{
    const int Rod = 0, Line = 1, Lure = 2, Coins = 0;
    const int Worn = 10, LastLures = 3, CastsBetweenVisits = 10, MinutesForEnergy = 3;
    const int SpecialBucks = 30, SpecialShells = 60, ManyShells = 300;

    /// <summary>Up to here the guide leads through the shops.</summary>
    const int LastTaughtStage = 1006;

    /// <summary>
    /// Starts at 0, so the first call that gets past the taught stages visits the shops.
    /// </summary>
    int castsUntilVisit;

    static VeskUI_Control Hub => VeskUI_Control.instance;
    static Player Player => Player.Instance;
    static VeskFacebook_Json Server => Hub.facebook_json;

    /// <summary>What stays in the purse: the next repairs and lures, and as much again.</summary>
    static float Reserve => 2 * (Player.GetEquippedRodData()!.repairMaxPrice + Player.GetEquippedLineData()!.repairMaxPrice + Player.GetEquippedLureData()!.coins);

    /// <summary>False while something is being seen to; ask again.</summary>
    public bool IsReady()
    {
        // While the network is locked a request is still under way, and deciding now would rest on
        // old values.
        if (Server.NetworkLocked || Player.GetEquippedRodData() is not { } rod || Player.GetEquippedLineData() is not { } line)
            return false;
        // One worn piece is enough to have both mended, and the cost of both is reported.
        if (rod.curDuration < Worn || line.curDuration < Worn)
        {
            report.Spend("coins for repairs", rod.RepairCoins + line.RepairCoins);
            Server.Equip_RepairAll(rod.id, line.id, Coins);
            return false;
        }
        if (!HasLures() || !HasEnergy())
            return false;
        // While the guide still leads, the counter isn't touched. After that it lets ten calls
        // pass, from 10 down to 0, and the eleventh goes to the shops.
        if (Hub.mainQuest_Mamanger.lastQuestID <= LastTaughtStage || castsUntilVisit-- > 0)
            return true;
        castsUntilVisit = CastsBetweenVisits;
        VisitShops();
        return false;
    }

    /// <summary>The best that the road has opened.</summary>
    bool HasLures()
    {
        // Leaves out lures sold for bucks and those not yet opened, and keeps what is in stock
        // beyond three or can be paid for. The highest id counts as the best.
        var best = Player.inventory.lureList
            .Where(lure => !ShopInvenMgr.IsBucksBuyLure(lure.id) && lure.rank <= Hub.mainQuest_Mamanger.lastQuestID && (lure.Quantity > LastLures || lure.coins <= Player.coins))
            .MaxBy(lure => lure.id);
        // With no candidate the player goes on with what is worn. Otherwise the worn lure stays
        // only if more than three are left and its id isn't lower.
        if (best is null || Player.GetEquippedLureData() is { Quantity: > LastLures } used && used.id >= best.id)
            return true;
        // Enough in stock only needs a change of lure; otherwise the lure is bought.
        if (best.Quantity > LastLures)
            Server.Equip_change(Lure, best.longIndex);
        else
        {
            report.Spend("coins for lures", best.coins);
            Server.Equip_Buy(Lure, best.id, Coins, 1, StoreIndex.OfGear(best.id));
        }
        return false;
    }

    bool HasEnergy()
    {
        if (Player.energy >= Hub.spendEnergy[Hub.selectMapControl.energyCode])
            return true;
        // Three minutes for each missing point: with 5 of 20 the clock moves on by 45 minutes.
        var pause = TimeSpan.FromMinutes((Player.MaxEnergy - Player.energy) * MinutesForEnergy);
        stage.Clock.Move(pause);
        report.Rest(pause);
        // After a rest the shops are due at once, since free boxes may have become ready
        // meanwhile.
        castsUntilVisit = 0;
        Server.Energy_Sync();
        stage.Run(0.5f);
        return false;
    }

    void VisitShops()
    {
        TakeStarPrizes();
        var boxes = ReddotManager.Instance!;
        if (boxes.normalGotchaTime <= ServerClock.UtcNowMilliseconds)
            OpenBox(StoreIndex.NormalDraw, 1);
        if (boxes.specialGotchaTime <= ServerClock.UtcNowMilliseconds)
            OpenBox(StoreIndex.SpecialDraw, 1);
        // The subtraction here brings the loop to its end, whatever the server answered: 70 bucks
        // open two boxes and leave 10.
        for (; Player.bucks >= SpecialBucks; Player.bucks -= SpecialBucks)
        {
            OpenBox(StoreIndex.SpecialDraw, 0);
            report.Spend("bucks for boxes", SpecialBucks);
        }
        // Comes before the shells go into boxes, so that gear has the first claim on them.
        BuyGear();
        // Stops at 300 or below: from 400 it opens two boxes and leaves 280.
        for (; Player.GotchaPoint > ManyShells; Player.GotchaPoint -= SpecialShells)
        {
            OpenBox(StoreIndex.SpecialDrawForShells, 0);
            report.Spend("shells for boxes", SpecialShells);
        }
        Server.SetJsonData(5002, false);
        Server.Energy_Sync();
        // Gives the replies time to arrive before the inventory is compared.
        stage.Run(0.3f);
        UseBest(Rod, Player.inventory.rodList, rod => rod.power);
        UseBest(Line, Player.inventory.lineList, line => line.tension);
        // Read again after UseBest, so that the coins go into the gear now worn.
        if (Player.GetEquippedRodData() is { } mine)
            Improve(Rod, mine);
        if (Player.GetEquippedLineData() is { } myLine)
            Improve(Line, myLine);
    }

    void TakeStarPrizes()
    {
        // Each claim answers with the next state, and the loop goes on while the stars still reach
        // the goal. A missing answer or a goal of 0 ends it.
        for (var stars = Ask<Result_6025>(6025, new GameJsonDataHeader()); stars?.data is { questInfo.goalCount: > 0 } now && now.starCount >= now.questInfo.goalCount;)
            stars = Ask<Result_6025>(6026, new Json_6026 { qID = now.questInfo.questID });
    }

    void OpenBox(int box, int free)
    {
        // Takes over the times of the next free draws, which VisitShops compares with the clock.
        // Without an answer the old times stay.
        if (Ask<Result_5015>(5022, new Json_5015 { shopindex = box, free = free }) is { data: { } opened })
            (ReddotManager.Instance!.normalGotchaTime, ReddotManager.Instance.specialGotchaTime) = (opened.t1000_time, opened.t1001_time);
    }

    /// <summary>What gains most on the player's own; a copy of it improves it.</summary>
    void BuyGear()
    {
        if (Ask<Result_5023>(5023, new GameJsonDataHeader()) is not { data: { } shop })
            return;
        // Only offers that aren't sold out and can be paid for in shells are compared.
        var best = shop.equip_list.Where(offer => offer.buy_count < shop.s_equip_buy_max && offer.price <= Player.GotchaPoint).MaxBy(Gain);
        if (best is null || Gain(best) < 1)
            return;
        report.Spend("shells for gear", best.price);
        report.Count(Gain(best) > 1 ? "new gear bought" : "copy bought");
        // The server counts the offers from 1, so the first in the list is sent as 1.
        Ask<Result_5024>(5024, new Json_5024 { bType = shop.equip_list.IndexOf(best) + 1 });
    }

    /// <summary>
    /// The offer's strength over that of the worn piece: power 120 against 100 gives 1.2. A copy of
    /// the worn piece counts as 1, or 0 once that is fully upgraded, so BuyGear prefers stronger
    /// gear and turns down weaker.
    /// </summary>
    static float Gain(GearItem offer)
    {
        var gear = Player.inventory;
        if (gear.GetRodDataFromID(offer.eIndex) is { } rod)
            return rod.id == gear.m_iEquipRodID ? Copy(rod) : rod.power / (float)gear.GetEquipRodData()!.power;
        // What isn't a rod must be a line, or the next line fails on null.
        var line = gear.GetLineDataFromID(offer.eIndex)!;
        return line.id == gear.m_iEquipLineID ? Copy(line) : line.tension / gear.GetEquipLineData()!.tension;

        static float Copy(GearData own) => own.IsFullyUpgraded ? 0 : 1;
    }

    void UseBest<T>(int kind, List<T> all, Func<T, float> strength) where T : GearData
    {
        // At least one piece must be owned, as MaxBy gives null for an empty choice of objects.
        var best = all.Where(gear => gear.IsOwned).MaxBy(strength)!;
        if (best.id == (kind == Rod ? Player.inventory.m_iEquipRodID : Player.inventory.m_iEquipLineID))
            return;
        report.Count(RoadReport.BetterGear);
        Server.Equip_change(kind, best.longIndex);
        stage.Run(0.3f);
    }

    void Improve(int kind, GearData gear)
    {
        // Reserve must be left over after paying: with an upgrade at 500 and a reserve of 800, it
        // takes 1300 coins.
        if (gear.IsFullyUpgraded || !gear.CanUpgrade || Player.coins < gear.UpgradeCoins + Reserve)
            return;
        report.Spend("coins for upgrades", gear.UpgradeCoins);
        report.Count(RoadReport.Upgrade);
        Server.Equip_Upgrade(kind, gear.id, Coins);
        stage.Run(0.3f);
    }

    /// <summary>
    /// Sends a packet and runs the stage until its reply or the notice of none, with a limit of 10.
    /// A refused or missing reply gives null, so callers must check.
    /// </summary>
    T? Ask<T>(int packet, ShortHeader question) where T : class
    {
        var (answer, isOver) = (default(T), false);
        Server.Send(new(packet, question)
        {
            Locks = true, Waits = true, OnNoReply = () => isOver = true,
            Apply = reply => (answer, isOver) = (reply.IsOk ? reply.Read<T>() : null, true),
        });
        stage.RunUntil(() => isOver, 10);
        return answer;
    }
}
