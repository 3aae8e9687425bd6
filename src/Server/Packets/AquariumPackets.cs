/*
 * Runs the player's aquarium, from the fish in hand to its sale. Keep puts the fish into a free
 * slot, and Grow fixes its prices, its end and its gift at that moment; the later requests work on
 * these stored values and the clock. A fish is named by its slot, counted from 1, and a sale frees
 * the slot by removing the fish from the list. Times are in milliseconds.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Fish that are kept grow, give presents and sell for more.</summary>
public sealed class AquariumPackets(Catches catches, Rewards rewards, GameClock clock) : IPackets
{
    /// <summary>
    /// The ways to grow, as f_grow_type names them. Each but Normal counts as fast in Grow, also
    /// those that cost no energy.
    /// </summary>
    const int Normal = 0, WithEnergy = 1, InLesson = 2, ForAdvert = 3;

    /// <summary>Bucks for each slot beyond the first five.</summary>
    static readonly Dictionary<int, int> SlotPrices = new() { [6] = 20, [7] = 40, [8] = 60 };

    public void Register(PacketTable packets)
    {
        packets.Ask(9001, Show);
        packets.Change<Json_9002>(9002, Keep);
        packets.Change<Json_9003>(9003, FinishNow);
        packets.Change<Json_9003>(9004, TakeGift);
        packets.Change<Json_9003>(9005, Sell);
        packets.Change<Json_9003>(9006, OpenSlot);
        packets.Change<Json_9007>(9007, Lock);
        packets.Change(9015, SellAll);
    }

    static AquaInfoData Show(Account account) => new()
    {
        data =
        {
            aquaMax = account.Aquarium.OpenSlots, aquaLimit = SlotPrices.Keys.Max(),
            aqua_extension_price_list = [.. SlotPrices.Select(slot => new Aqua_Slot_Price { position = slot.Key, bucks = slot.Value })],
            aqua_list = [.. account.Aquarium.Fish.Select(Describe)],
        },
    };

    static AquaSlotData Describe(GrowingFish fish) => new()
    {
        position = fish.Position, f_id = fish.Fish, f_grade = fish.Grade, f_base_we = fish.Weight.ToString("F2"),
        f_grow_type = fish.GrowType, f_base_price = fish.BasePrice, f_grow_price = fish.GrownPrice, start_time = fish.Start, end_time = fish.End,
        b1_type = fish.Gift.Reward, b1_value = fish.Gift.Amount, b1_start_time = fish.Gift.Start, b1_end_time = fish.Gift.End,
        b_reward = fish.Gift.IsTaken ? 1 : 0, f_lock = fish.IsLocked ? 1 : 0,
    };

    Result_9002 Keep(Account account, Json_9002 request)
    {
        var caught = account.Trip.InHand;
        // The id in the request only has to agree with the fish in hand; grade and weight are
        // taken from what the server holds.
        Rule.Require(caught != null && caught.Fish == request.f_id, "this fish is not in the player's hands");
        var aquarium = account.Aquarium;
        // Takes the lowest free slot: with 1, 2 and 4 in use, it is 3. When all are in use the
        // result is 0, which is no slot, and the next line refuses.
        var position = Enumerable.Range(1, aquarium.OpenSlots).FirstOrDefault(slot => aquarium.Fish.All(fish => fish.Position != slot));
        Rule.Require(position > 0, "every slot is taken");
        // InLesson is free only while the lesson's flag is unset; after that it falls through to
        // the refusal, like an unknown number.
        Energy.Spend(account, request.f_grow_type switch
        {
            Normal => AquariumRules.NormalEnergy,
            WithEnergy => AquariumRules.FastEnergy,
            InLesson when !account.Lessons[LessonRules.Aquarium] => 0,
            ForAdvert => 0,
            _ => throw new RefusedException($"a fish can't grow by {request.f_grow_type}"),
        });

        // The hand is emptied only after slot and energy are settled, so a refusal leaves the fish
        // there, and the same catch can't be kept twice.
        account.Trip.InHand = null;
        var fish = Grow(account, caught, position, request.f_grow_type);
        aquarium.Fish.Add(fish);
        return new() { data = { energy = account.Energy, aqua_list = [Describe(fish)] } };
    }

    GrowingFish Grow(Account account, Catch caught, int position, int growType)
    {
        var isFast = growType != Normal;
        var price = catches.Price(caught);
        var fish = new GrowingFish
        {
            Position = position, Fish = caught.Fish, Grade = caught.Grade, Weight = caught.Weight, GrowType = growType,
            BasePrice = price, GrownPrice = AquariumRules.GrownPrice(price, isFast), Start = clock.Now,
        };
        // Set after the initializer because it asks the fish whether it is rare, and before the
        // gift, whose times are cut out of Start and End.
        fish.End = clock.In(AquariumRules.GrowingTime(fish.IsRare, isFast, catches.Experience(account, caught)));
        fish.Gift = DrawGift(fish);
        return fish;
    }

    /// <summary>Mostly some coins, sometimes bucks, in the middle third of the growth.</summary>
    static Gift DrawGift(GrowingFish fish)
    {
        // A fish that grows from 0 to 9000 has its gift from 3000 to 6000.
        var third = (fish.End - fish.Start) / 3;
        // One gift in ten is 1 to 3 bucks, as the upper bound of Next is left out. The others are
        // 10 to 20 percent of the base price in coins: 250 at 14 percent gives 35, and a very
        // cheap fish still gives 1.
        var isBucks = Random.Shared.Next(10) == 0;
        return new()
        {
            Reward = isBucks ? PrizeIds.Bucks : PrizeIds.Coins,
            Amount = isBucks ? Random.Shared.Next(1, 4) : Math.Max(1, fish.BasePrice * Random.Shared.Next(10, 21) / 100),
            Start = fish.Start + third, End = fish.End - third,
        };
    }

    Result_9003 FinishNow(Account account, Json_9003 request)
    {
        var fish = Find(account, request.position);
        Rule.Require(clock.Now < fish.End, "it is grown already");
        // The remaining time goes in as seconds.
        var price = AquariumRules.PriceToFinish((fish.End - clock.Now) / 1000);
        account.PayBucks(price);
        // With its end at its start the fish counts as grown at once. The gift has its own times
        // and keeps them, so it can still be taken later if the fish is not sold before.
        fish.End = fish.Start;
        return new() { data = { useBucks = price, bucks = account.Bucks } };
    }

    Result_9004 TakeGift(Account account, Json_9003 request)
    {
        var gift = Find(account, request.position).Gift;
        // The end itself is outside the window, and IsTaken stops a second helping.
        Rule.Require(!gift.IsTaken && clock.Now >= gift.Start && clock.Now < gift.End, "there is no gift now");
        gift.IsTaken = true;
        rewards.Give(account, gift.Reward, gift.Amount);
        return new() { data = { b_reward = 1, bucks = account.Bucks, SC = account.Coins } };
    }

    Result_9005 Sell(Account account, Json_9003 request)
    {
        var fish = Find(account, request.position);
        Rule.Require(fish.CanBeSold(clock.Now), "it still grows, or is locked");
        Sell(account, fish);
        return new() { data = { SC = account.Coins, bucks = account.Bucks } };
    }

    Result_9015 SellAll(Account account)
    {
        // The list is copied first, because Sell removes from the one that is walked through,
        // which would break the enumeration.
        foreach (var fish in account.Aquarium.Fish.Where(fish => fish.CanBeSold(clock.Now)).ToList())
            Sell(account, fish);
        return new()
        {
            data =
            {
                SC = account.Coins, bucks = account.Bucks,
                aqua_list = [.. account.Aquarium.Fish.Select(fish => new RemainPositionData { position = fish.Position })],
            },
        };
    }

    static void Sell(Account account, GrowingFish fish)
    {
        // A rare fish pays a fixed sum of bucks by the way it grew, and its GrownPrice plays no
        // part.
        if (fish.IsRare)
            account.Bucks += fish.GrowType == Normal ? AquariumRules.RareNormalBucks : AquariumRules.RareFastBucks;
        else
            account.Coins += fish.GrownPrice;
        account.Aquarium.Fish.Remove(fish);
    }

    static Result_9006 OpenSlot(Account account, Json_9003 request)
    {
        // Slots open strictly in order: with five open only 6 will do, for 20 bucks. The second
        // condition ends this after the last priced slot and makes the lookup below succeed.
        Rule.Require(request.position == account.Aquarium.OpenSlots + 1 && SlotPrices.ContainsKey(request.position), "this slot can't be opened");
        account.PayBucks(SlotPrices[request.position]);
        account.Aquarium.OpenSlots++;
        return new() { data = { bucks = account.Bucks } };
    }

    static Result_9007 Lock(Account account, Json_9007 request)
    {
        var fish = Find(account, request.position);
        // Sets the lock rather than toggling it, so a repeated request changes nothing; any number
        // but 1 unlocks.
        fish.IsLocked = request.f_lock == 1;
        return new() { data = { f_lock = fish.IsLocked ? 1 : 0 } };
    }

    static GrowingFish Find(Account account, int position) =>
        Rule.Find(account.Aquarium.Fish.Find(fish => fish.Position == position), "this slot is empty");
}
