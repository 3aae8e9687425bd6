namespace Ostrelle.Server;

/// <summary>Puts the features of the game together.</summary>
static class Features
{
    public static PacketTable All(GameTables tables, AccountStore store, GameClock clock)
    {
        var road = new Road(tables);
        var rewards = new Rewards(tables, clock);
        var catches = new Catches(tables);
        var gacha = new Gacha(tables, rewards);
        var packets = new PacketTable();
        IPackets[] all =
        [
            new TitlePackets(clock),
            new ProfilePackets(store, new NewAccounts(store, rewards, clock), clock),
            new LobbyPackets(tables, road, rewards, clock),
            new FishingPackets(tables, catches, new Records(tables)),
            new AquariumPackets(catches, rewards, clock),
            new GearPackets(tables, rewards, road),
            new ShopPackets(tables, rewards),
            new StorePackets(tables, clock),
            new GearShopPackets(tables, rewards, clock),
            new QuestPackets(tables, road),
            new AlbumPackets(tables),
            new GachaPackets(tables, gacha, clock),
            new DailyCardPackets(tables, clock),
            new MailPackets(rewards, gacha, clock),
            new QuietPackets(clock),
        ];
        foreach (var feature in all)
            feature.Register(packets);
        return packets;
    }
}
