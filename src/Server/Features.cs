/*
 * Builds the game's features in one constructor and registers their packets in a single table,
 * which the dispatcher reaches through this object. Helpers such as the road, the rewards and the
 * clock are created once and handed to the features that need them, so those work on the same
 * instances. The order of construction follows these dependencies: each object may only use what
 * stands above it. Upkeep receives a selection of the same objects, some of which also answer
 * packets.
 */
namespace Ostrelle.Server;

/// <summary>Puts the features of the game together.</summary>
sealed class Features
{
    public Features(GameTables tables, AccountStore store, GamesService games, TransactionQueue queue, Pictures pictures, GameClock clock)
    {
        var road = new Road(tables);
        var rewards = new Rewards(tables, clock);
        var catches = new Catches(tables);
        var suitable = new SuitableGear(tables, road);
        var gacha = new Gacha(rewards, suitable);
        var fishList = new FishList(tables, road);
        var timeAttack = new TimeAttackPackets(fishList, rewards, clock);
        var club = new HarbourClub(rewards, clock);
        var hotTime = new HotTime(clock);
        var missions = new DailyMissions(tables, rewards);
        var dailyCard = new DailyCardPackets(tables, clock);
        var league = new League(road, rewards, clock);
        var duels = new Duels(clock);
        var friendship = new Friendship(clock);
        var tournaments = new Tournaments(tables, road, rewards, clock);
        var events = new EventPackets(tables, rewards, pictures, clock);
        var goldBars = new GoldBarPackets(tables, rewards, pictures, clock);
        var gear = new GearPackets(tables, rewards, road);
        var shop = new ShopPackets(tables, rewards);
        var championship = new ChampionshipPackets(rewards, clock);
        // The last argument passes on the very championship, events and gold bars that are
        // registered below; separate instances here would split any state they hold.
        var fishing = new FishingPackets(tables, catches, new Records(tables), league, hotTime, [championship, events, goldBars]);
        // Must be assigned before the array is built, because ProfilePackets takes the property's
        // value there and would otherwise receive null. A feature left out of this list gets no
        // upkeep, even if its packets are registered.
        Upkeep = new Upkeep(clock, [missions, dailyCard, club, timeAttack, league, friendship, tournaments, championship, events, goldBars, gear]);
        IPackets[] all =
        [
            new TitlePackets(clock),
            new ProfilePackets(store, games, new NewAccounts(rewards, friendship, clock), Upkeep, clock),
            new GamesPackets(games, queue),
            new CouponPackets(tables, rewards),
            new LobbyPackets(tables, rewards, timeAttack, league, hotTime, pictures, clock),
            new MapPackets(road),
            fishing,
            new AquariumPackets(catches, rewards, clock),
            gear,
            shop,
            new BucksSyncPackets(tables, gear, shop),
            new StorePackets(tables, club, clock),
            new GearShopPackets(suitable, rewards, clock),
            new QuestPackets(tables, road, missions, rewards),
            new AlbumPackets(tables, rewards),
            new GachaPackets(tables, gacha, clock),
            dailyCard,
            new MailPackets(rewards, gacha, clock),
            timeAttack,
            new LeaguePackets(league, duels, clock),
            new DuelPackets(league, duels, fishList, clock),
            new TournamentPackets(tournaments, fishing, clock),
            championship,
            new FriendPackets(tables, friendship, duels, rewards, clock),
            events,
            goldBars,
            new PackagePackets(tables, suitable, rewards, pictures, clock),
            new TackleBoxPackets(tables, suitable, rewards),
        ];
        // Packets exists already, since property initializers run before the constructor's body. A
        // feature missing from the array is built but adds nothing to the table.
        foreach (var feature in all)
            feature.Register(Packets);
    }

    public PacketTable Packets { get; } = new();

    public Upkeep Upkeep { get; }
}
