/*
 * Serves the friend list, requests, gifts and profiles, with the other players taken from
 * SimulatedPlayer. account.Friends holds the state: Asked are the player's own requests, Asking
 * those that wait for his answer, and Friends and Gifts what he has. Answer moves an asker into
 * Friends. SendGift and SendAll meet in Give, TakeGift and TakeAll in Take, so points and daily
 * counts change in one place each. Rows of players are built by the Describe overloads, which
 * build on one another.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Friends: finding them, their gifts, a look at their gear and their aquarium.</summary>
public sealed class FriendPackets(GameTables tables, Friendship friendship, Duels duels, Rewards rewards, GameClock clock) : IPackets
{
    /// <summary>
    /// Goes to the sender, for each friend who gets a gift.
    /// </summary>
    const int PointsForGift = 5;
    const int Recommendations = 5, Alike = 20;
    /// <summary>
    /// Sent in place of a nickname, it asks for suggestions instead of a search by name.
    /// </summary>
    const string Recommend = "0";
    const int Accept = 1;

    public void Register(PacketTable packets)
    {
        packets.Ask(3002, List);
        packets.Change<Json_3007>(3007, Search);
        packets.Ask(3011, Requests);
        packets.Change<Json_3008>(3008, Request);
        packets.Change<Json_3009>(3009, Answer);
        packets.Change<Json_3010>(3010, Delete);
        packets.Change<Json_3003>(3003, SendGift);
        packets.Change<Json_3013>(3013, SendAll);
        packets.Ask(3005, Inbox);
        packets.Change<Json_3006>(3006, TakeGift);
        packets.Change(3014, TakeAll);
        packets.Ask<Json_7304>(7304, ShowGear);
        packets.Ask<Json_9009>(9009, ShowAquarium);
    }

    /// <summary>The player is among them, without a stage: on the road they stand by themselves.</summary>
    Result_3002 List(Account account)
    {
        var own = Describe(Standing.Of(account, 0));
        own.totalExp = account.TotalExperience;
        return new() { GetData = [own, .. account.Friends.Friends.Select(friend => Describe(account, friend))] };
    }

    /// <summary>
    /// Adds the gift day and duels to the plain row. The friend's index must belong to a simulated
    /// player, or this throws.
    /// </summary>
    Result_3002.Result_3002_Data Describe(Account account, Friend friend)
    {
        var player = SimulatedPlayer.Find(friend.Index)!;
        var row = Describe(player);
        row.sendtime = friend.GiftDay;
        // A finished duel goes before an open challenge: while one is on the list, the fields of
        // the challenge stay unset.
        var duel = account.League.Duels.Find(duel => duel.IsWithFriend && duel.Opponent == friend.Index && duel.IsOver);
        if (duel != null)
            row.withBIndex = duel.Index;
        else if (duels.HasChallenged(player))
            (row.otherBIndex, row.otherDelTime) = (friend.Index, clock.NextDay);
        return row;
    }

    Result_3002.Result_3002_Data Describe(SimulatedPlayer player)
    {
        var row = Describe(Standing.Of(player, 0));
        row.totalExp = player.Experience;
        row.questID = player.Stage;
        // Replaces the current time that the simplest overload has set; the player's own row keeps
        // it.
        row.lastPacketTime = friendship.LastSeen(player);
        return row;
    }

    Result_3002.Result_3002_Data Describe(Standing player) => new()
    {
        username = player.Name, userLv = player.Level, userIndex = player.Index, fuserid = player.Index.ToString(),
        message = 1, lastPacketTime = clock.Now, profileURL = player.Picture,
    };

    Result_3002 Search(Account account, Json_3007 request)
    {
        // Names must match in full, though not in case; a missing name finds nobody.
        var found = request.nickname == Recommend
            ? Suggest(account)
            : SimulatedPlayer.All.Where(player => player.Name.Equals(request.nickname, StringComparison.OrdinalIgnoreCase));
        var rows = found.Select(player =>
        {
            var row = Describe(player);
            row.requestFriend = account.Friends.Asked.ContainsKey(player.Index) || account.Friends.IsFriend(player.Index);
            return row;
        });
        return new() { GetData = [.. rows] };
    }

    /// <summary>Others each time, out of those whose level is nearest to the player's.</summary>
    IEnumerable<SimulatedPlayer> Suggest(Account account)
    {
        var book = account.Friends;
        // Those with a request open in either direction are left out, then the twenty nearest in
        // level are kept.
        var strangers = friendship.Strangers(account).Where(player => !book.Asked.ContainsKey(player.Index) && !book.Asking.Contains(player.Index))
            .OrderBy(player => Math.Abs(player.Level - account.Level)).Take(Alike).ToList();
        if (strangers.Count <= Recommendations)
            return strangers;
        // Suggested remembers where the last five ended, and the remainder keeps it in range if
        // the list has shrunk. With 12 strangers and Suggested at 10, places 10, 11, 0, 1 and 2
        // are returned and 15 is stored; next time 15 % 12 starts at 3.
        var first = book.Suggested % strangers.Count;
        book.Suggested = first + Recommendations;
        // The list is joined to itself so that five in a row can run over its end.
        return strangers.Concat(strangers).Skip(first).Take(Recommendations);
    }

    /// <summary>
    /// An empty list is answered with a code of its own, not with zero rows.
    /// </summary>
    Result_3002 Requests(Account account) => account.Friends.Asking.Count == 0
        ? new() { ret = Result_3002.NonePending }
        : new() { GetData = [.. account.Friends.Asking.Select(index => Describe(SimulatedPlayer.Find(index)!))] };

    Result_Code Request(Account account, Json_3008 request)
    {
        var book = account.Friends;
        Rule.Require(SimulatedPlayer.Find(request.fuserIndex) != null, "there is no such player", Json_3008.NoSuchPlayer);
        Rule.Require(!book.IsFriend(request.fuserIndex), "they are friends");
        Rule.Require(!book.IsFull, "the player has friends enough", Json_3008.ListFull);
        // TryAdd is both the check for a repeated request and the entry itself, so it comes last,
        // after the other refusals.
        Rule.Require(book.Asked.TryAdd(request.fuserIndex, clock.Now), "he was asked already", Json_3008.AskedAlready);
        return new();
    }

    static Result_3009 Answer(Account account, Json_3009 request)
    {
        var book = account.Friends;
        // Removing also proves that the request existed. With a type other than Accept nothing
        // more happens, and the asker is turned away.
        Rule.Require(book.Asking.Remove(request.fuserIndex), "nobody like that has asked", Json_3009.RequestGone);
        if (request.type == Accept)
        {
            Rule.Require(!book.IsFull, "the player has friends enough", Json_3009.ListFull);
            Friendship.Befriend(book, request.fuserIndex);
        }
        return new() { data = { gamefriendCount = book.Friends.Count } };
    }

    static Result_3010 Delete(Account account, Json_3010 request)
    {
        Rule.Require(account.Friends.Friends.RemoveAll(friend => friend.Index == request.fuserIndex) > 0, "this is no friend");
        return new() { data = { gamefriendCount = account.Friends.Friends.Count } };
    }

    Result_3003 SendGift(Account account, Json_3003 request)
    {
        var friend = Rule.Find(account.Friends.Friends.Find(friend => friend.Index == request.fuserIndex), "this is no friend");
        Rule.Require(friend.GiftDay < clock.Today, "he got his gift today", Json_3003.SentAlready);
        Give(account, friend);
        return new() { data = { fPoint = account.FriendPoints, sendCount = account.Friends.GiftsSentToday } };
    }

    Result_3013 SendAll(Account account, Json_3013 request)
    {
        // The list must be fixed before giving: Give moves GiftDay, so the same query run
        // afterwards would find nobody and the answer would count 0. Seven friends give 7 * 5 = 35
        // points.
        var friends = account.Friends.Friends.Where(friend => friend.GiftDay < clock.Today).ToList();
        Rule.Require(friends.Count > 0, "everybody got his gift today", Json_3013.NoMoreToday);
        friends.ForEach(friend => Give(account, friend));
        return new()
        {
            data =
            {
                fPoint = account.FriendPoints, sendCount = account.Friends.GiftsSentToday,
                fPointNow = friends.Count * PointsForGift, sendCountNow = friends.Count,
            },
        };
    }

    /// <summary>
    /// Does not check the day; both callers do so first.
    /// </summary>
    void Give(Account account, Friend friend)
    {
        friend.GiftDay = clock.Today;
        account.FriendPoints += PointsForGift;
        account.Friends.GiftsSentToday++;
    }

    static Result_3005 Inbox(Account account) => new()
    {
        getCount = account.Friends.GiftsTakenToday,
        GetData = [.. account.Friends.Gifts.OrderBy(gift => gift.Index).Select(gift => new Result_3005.Result_3005_Data
        {
            pIndex = gift.Index, sender = SimulatedPlayer.Find(gift.Sender)!.Name, socialID = gift.Sender, endTime = gift.Expires,
            profileURL = SimulatedPlayer.Find(gift.Sender)!.Avatar.ToString(),
        })],
    };

    Result_3006 TakeGift(Account account, Json_3006 request)
    {
        var gift = Rule.Find(account.Friends.Gifts.Find(gift => gift.Index == request.pIndex), "there is no such gift");
        Take(account, gift);
        return new()
        {
            data =
            {
                getItem = gift.Kind, getCount = account.Friends.GiftsTakenToday,
                bucks = account.Bucks, energy = account.Energy, ring = account.GotchaPoints,
            },
        };
    }

    Result_3014 TakeAll(Account account)
    {
        // No more are taken than the day allows: with a limit of 20 and 18 taken, the first two.
        // The copy is needed because Take removes gifts from the list being walked through.
        var gifts = account.Friends.Gifts.Take(PeopleRules.GiftsADay - account.Friends.GiftsTakenToday).ToList();
        Rule.Require(gifts.Count > 0, "no gift can be taken", Json_3006.NoMoreToday);
        // Remembered so that the answer can tell the gain as a difference, whatever the mixture of
        // gifts.
        var (bucks, energy, points) = (account.Bucks, account.Energy, account.GotchaPoints);
        gifts.ForEach(gift => Take(account, gift));
        return new()
        {
            data =
            {
                getBucks = account.Bucks - bucks, getEnergy = account.Energy - energy, getRing = account.GotchaPoints - points,
                getCount = account.Friends.GiftsTakenToday, bucks = account.Bucks, energy = account.Energy, ring = account.GotchaPoints,
            },
        };
    }

    void Take(Account account, FriendGift gift)
    {
        // The count is compared before it rises: with a limit of 20, the gift that finds 19 passes
        // and the one that finds 20 is refused.
        Rule.Require(account.Friends.GiftsTakenToday++ < PeopleRules.GiftsADay, "enough gifts for today", Json_3006.NoMoreToday);
        account.Friends.Gifts.Remove(gift);
        var (prize, count) = PeopleRules.Gift(gift.Kind);
        rewards.Give(account, prize, count);
    }

    /// <summary>Whoever fishes longer has better gear; a player may also look at his own.</summary>
    Result_7304 ShowGear(Account account, Json_7304 request)
    {
        if (request.viewUserIndex == account.Index)
            return new()
            {
                data =
                {
                    userLv = account.Level, rodID = Own(GearKind.Rod).Id, rodLv = Own(GearKind.Rod).Level, lineID = Own(GearKind.Line).Id,
                    lineLv = Own(GearKind.Line).Level, lureID = Own(GearKind.Lure).Id, reelID = Own(GearKind.Reel).Id,
                },
            };
        var player = Rule.Find(SimulatedPlayer.Find(request.viewUserIndex), "there is no such player");
        var (rod, line) = (Fitting(GearKind.Rod), Fitting(GearKind.Line));
        // Gear levels are derived from the player's level and stay within 1 and MaxLevel: level 23
        // with a MaxLevel of 10 gives 1 + 3 = 4.
        return new()
        {
            data =
            {
                userLv = player.Level, rodID = rod.Id, rodLv = 1 + player.Level % rod.MaxLevel, lineID = line.Id,
                lineLv = 1 + player.Level % line.MaxLevel, lureID = Fitting(GearKind.Lure).Id, reelID = Fitting(GearKind.Reel).Id,
            },
        };

        // An empty slot is shown with the values of a new Gear instead of failing.
        Gear Own(GearKind kind) => account.EquippedGear(kind) ?? new();

        GearRow Fitting(GearKind kind)
        {
            var all = tables.Gear.Values.Where(gear => gear.Kind == kind).OrderBy(gear => gear.Index).ToArray();
            // Multiplying before the whole-number division matters. With 11 rows and 5 stages,
            // stage 2 gives 10 * 2 / 5 = 4, the fifth row. There must be at least one row of the
            // kind.
            return all[(all.Length - 1) * RoadRules.StageOf(player.Stage) / RoadRules.Stages];
        }
    }

    /// <summary>Three to five fish, half of them grown.</summary>
    AquaInfoData ShowAquarium(Account account, Json_9009 request)
    {
        var player = Rule.Find(SimulatedPlayer.Find(request.otherUserIndex), "there is no such player");
        var luck = player.Luck(clock.Today);
        var water = Road.MapsReached(player.Stage).Last();
        // The upper bound 6 is exclusive. GetItems may draw a species twice and throws if no fish
        // lives on this water.
        var fish = luck.GetItems([.. tables.Fish.Values.Where(fish => fish.LivesOn(water))], luck.Next(3, 6));
        return new()
        {
            data =
            {
                aquaMax = 5, aquaLimit = 8,
                aqua_list = [.. fish.Select(Describe)],
            },
        };

        AquaSlotData Describe(FishRow fish, int place)
        {
            var price = FishRules.Price(fish.Id, fish.PriceRatio, fish.BaseSize);
            // Fish at even places still grow for two hours, those at odd places were done half an
            // hour ago: of five fish, places 0, 2 and 4 grow, 1 and 3 are grown.
            return new()
            {
                position = place + 1, f_id = fish.Id, f_grade = fish.Grade, f_base_we = fish.BaseSize.ToString("F2"),
                f_base_price = price, f_grow_price = AquariumRules.GrownPrice(price, isFast: false),
                start_time = clock.In(TimeSpan.FromHours(-1)), end_time = clock.In(TimeSpan.FromHours(place % 2 == 0 ? 2 : -0.5)),
            };
        }
    }
}
