using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Everything the server keeps about one player. It is stored as one document.</summary>
public sealed class Account
{
    public int Index { get; set; }
    /// <summary>
    /// The random id that the player's machine made for itself; guests have nothing else to prove who they are. For who has signed in,
    /// the id that the games service gave them.
    /// </summary>
    public string Device { get; set; } = "";
    /// <summary>A guest's progress that went on with the games service. The next guest of this machine begins anew.</summary>
    public bool HasMoved { get; set; }
    /// <summary>The id that a guest's progress is being linked to. Stored before the link begins, so that one that was cut short is known.</summary>
    public string? MovesTo { get; set; }
    /// <summary>The same in the guest's document and in the linked one; another for each link.</summary>
    public Guid Link { get; set; }
    /// <summary>Something has changed since the progress came here.</summary>
    public bool IsPlayed { get; set; }
    public string Nickname { get; set; } = "";
    public bool NicknameIsTemporary { get; set; } = true;
    public int Avatar { get; set; }
    public bool ProfileIsPublic { get; set; }
    public bool TakesGifts { get; set; } = true;

    public int Coins { get; set; }
    public int Bucks { get; set; }
    public int GotchaPoints { get; set; }
    public int FriendPoints { get; set; }

    /// <summary>Counted from 1.</summary>
    public int Level { get; set; } = 1;
    public int Experience { get; set; }
    public long JoinedAt { get; set; }
    /// <summary>The first day belongs to the water: no news and no offers stand in the way.</summary>
    public bool IsNewcomer(GameClock clock) => clock.Now - JoinedAt < TimeSpan.MillisecondsPerDay;
    public int TotalExperience { get; set; }
    /// <summary>The day and the week that the player's contests, missions and limits belong to. <see cref="Upkeep"/> ends them.</summary>
    public int Day { get; set; }
    public int Week { get; set; }

    /// <summary>Brought up to date by <see cref="Upkeep"/> before each request.</summary>
    public int Energy { get; set; }
    /// <summary>When the point that grows now began to grow.</summary>
    public long EnergySince { get; set; }
    /// <summary>Percent of the fever gauge.</summary>
    public int Gauge { get; set; }

    /// <summary>Stock of the items 408 to 418, in this order.</summary>
    public int[] Items { get; set => field = Lengthened(value, field.Length); } = new int[PrizeIds.LastItem - PrizeIds.FirstItem + 1];

    public List<Gear> Gear { get; set; } = [];
    /// <summary>The row in use for each <see cref="GearKind"/>.</summary>
    public long[] Equipped { get; set => field = Lengthened(value, field.Length); } = new long[4];
    /// <summary>The last number given to a piece of gear, a mail or anything else that requests name.</summary>
    public long LastRow { get; set; }

    public bool[] Lessons { get; set => field = Lengthened(value, field.Length); } = new bool[LessonRules.Count];
    /// <summary>Waters that were opened before the road reached them.</summary>
    public List<int> BoughtMaps { get; set; } = [];
    public QuestBook Quests { get; set; } = new();
    public MissionCard Missions { get; set; } = new();
    public DailyCard DailyCard { get; set; } = new();
    public Dictionary<int, CatchRecord> Album { get; set; } = [];
    /// <summary>On the profile that played last.</summary>
    public Trip Trip { get; set; } = new();
    public string? TripProfile { get; set; }
    /// <summary>A signed-in player may fish on several profiles at once, and every catch counts.</summary>
    public Dictionary<string, Trip> OtherTrips { get; set; } = [];
    public FriendBook Friends { get; set; } = new();
    public LeagueDay League { get; set; } = new();
    public LeagueDay LastLeague { get; set; } = new();
    /// <summary>Fish landed in league duels and not yet turned into points.</summary>
    public int DuelRounds { get; set; }
    public ContestEntry Contest { get; set; } = new();
    public ContestEntry LastContest { get; set; } = new();
    public ChampionWeek Championship { get; set; } = new();
    public TimeAttackDay TimeAttack { get; set; } = new();
    public TimeAttackDay LastTimeAttack { get; set; } = new();
    public Aquarium Aquarium { get; set; } = new();
    public Attendance Attendance { get; set; } = new();
    /// <summary>One for each box that was bought; enough of them open one more.</summary>
    public int BonusPoints { get; set; }
    public int LessonBoxes { get; set; }
    public long NextFreeDraw { get; set; }
    public long NextFreeSpecialDraw { get; set; }
    public DailyPurchases Purchases { get; set; } = new();
    public Membership Membership { get; set; } = new();
    public WeeklyPackages Packages { get; set; } = new();
    public EventWeek Events { get; set; } = new();
    public GoldBarWeek GoldBars { get; set; } = new();
    /// <summary>The numbers of all purchases for money, so that none is delivered twice, however late it is reported again.</summary>
    public List<string> StorePurchases { get; set; } = [];
    /// <summary>The codes that have paid.</summary>
    public List<string> Coupons { get; set; } = [];
    public int BucksPurchases { get; set; }
    /// <summary>When a watched advert last paid.</summary>
    public long LastAdvert { get; set; }
    public List<Mail> Mail { get; set; } = [];

    /// <summary>
    /// The practice store of this game moves no money, so there is no receipt to check;
    /// but a purchase counts once, also when it is reported again after a crash.
    /// </summary>
    public bool IsNewPurchase(string? number)
    {
        Rule.Require(number is { Length: > 0 and <= 100 }, "the purchase has no number");
        if (StorePurchases.Contains(number))
            return false;
        StorePurchases.Add(number);
        return true;
    }

    /// <param name="profile">By the id of its device.</param>
    public void PlayOn(string profile)
    {
        if (profile == TripProfile)
            return;
        if (TripProfile is { } other)
        {
            OtherTrips[other] = Trip;
            Trip = OtherTrips.Remove(profile, out var own) ? own : new();
        }
        TripProfile = profile;
    }

    public long NextRow() => ++LastRow;

    /// <summary>An earlier version may have stored less than there is today.</summary>
    static T[] Lengthened<T>(T[] stored, int length)
    {
        Array.Resize(ref stored, Math.Max(stored.Length, length));
        return stored;
    }

    /// <summary>The same progress for somebody who is known by another id.</summary>
    public Account MovedTo(string device)
    {
        var moved = (Account)MemberwiseClone();
        (moved.Device, moved.MovesTo, moved.IsPlayed) = (device, null, false);
        return moved;
    }

    /// <summary>Bosses only visit a water, so they don't count there.</summary>
    public IEnumerable<int> SpeciesCaughtOn(int map) => Album.Where(fish => !FishRules.IsBoss(fish.Key) && fish.Value.Maps.Contains(map)).Select(fish => fish.Key);

    public int ItemCount(int id) => PrizeIds.IsItem(id) ? Items[id - PrizeIds.FirstItem] : 0;

    public void UseItem(int id)
    {
        Rule.Require(ItemCount(id) > 0, $"no item {id} is left");
        Items[id - PrizeIds.FirstItem]--;
    }

    public Gear? FindGear(GearKind kind, int id) => Gear.Find(gear => gear.Kind == kind && gear.Id == id);

    public Gear? EquippedGear(GearKind kind) => Gear.Find(gear => gear.Row == Equipped[(int)kind]);

    /// <summary>Adds copies of a piece. Of a new rod or line the first one is the piece itself, the others are spares.</summary>
    public Gear AddGear(GearKind kind, int id, int copies, int durability)
    {
        var gear = FindGear(kind, id);
        if (gear != null)
        {
            gear.Count += copies;
            return gear;
        }
        gear = new Gear { Row = NextRow(), Kind = kind, Id = id, Durability = durability, Count = kind == GearKind.Lure ? copies : copies - 1 };
        Gear.Add(gear);
        return gear;
    }
}
