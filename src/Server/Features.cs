namespace Ostrelle.Server;

/// <summary>Puts the features of the game together.</summary>
static class Features
{
    public static PacketTable All(GameTables tables, AccountStore store, GameClock clock)
    {
        var road = new Road(tables);
        var rewards = new Rewards(tables, clock);
        var packets = new PacketTable();
        IPackets[] all =
        [
            new TitlePackets(clock),
            new ProfilePackets(store, new NewAccounts(store, rewards, clock), clock),
            new LobbyPackets(tables, road, rewards, clock),
            new FishingPackets(tables, new Catches(tables), new Records(tables)),
            new GearPackets(tables, rewards, road),
            new ShopPackets(tables, rewards),
            new QuestPackets(tables, road),
            new AlbumPackets(tables),
            new MailPackets(rewards, clock),
            new QuietPackets(clock),
        ];
        foreach (var feature in all)
            feature.Register(packets);
        return packets;
    }
}
