/*
 * Fills a new account in memory and adds it to the store as the last step, so the store gets it
 * with its gear, items, mails and first friends in place.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>What a player starts with.</summary>
public sealed class NewAccounts(Rewards rewards, Friendship friendship, GameClock clock)
{
    const int FirstFriends = 2;

    public Account Create(AccountStore store, string device)
    {
        var account = new Account { Device = device, Nickname = Nicknames.Free(store), Coins = 2000, Bucks = 50, EnergySince = clock.Now, JoinedAt = clock.Now };
        // Needs the account's own starting level, so it can't stand in the initialiser above.
        account.Energy = LevelRules.MostEnergy(account.Level);
        // Without a rod, a line, lures and a reel in use the game can't show its first screen.
        (int Id, int Copies)[] tackle = [(101, 1), (201, 1), (301, 100), (GearRules.FirstReel, 1)];
        foreach (var (id, copies) in tackle)
        {
            // Refuses the whole creation if the table lacks one of these ids. Equipped then keeps
            // the gear's row by its kind, not its id.
            var gear = rewards.GiveGear(account, id, copies);
            account.Equipped[(int)gear.Kind] = gear.Row;
        }
        foreach (var item in new[] { PrizeIds.ReelItem, PrizeIds.Pheromone, PrizeIds.LuckyItem })
            rewards.Give(account, item, 3);
        rewards.Send(account, MailTitle.Welcome, PrizeIds.Coins, 1000);
        rewards.Send(account, MailTitle.Welcome, 202, 1);
        foreach (var friend in friendship.Strangers(account).Take(FirstFriends))
        {
            Friendship.Befriend(account.Friends, friend.Index);
            friendship.SendGift(account, friend.Index);
        }
        store.Add(account);
        return account;
    }
}
