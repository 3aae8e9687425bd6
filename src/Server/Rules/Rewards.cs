using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>What mails and draws can hold, by the numbers that the inbox shows, and how it reaches the player.</summary>
public sealed class Rewards(GameTables tables, GameClock clock)
{
    public static readonly TimeSpan MailLife = TimeSpan.FromDays(30);

    /// <summary>Hands it out at once. Gear comes back, since the player's screen needs its row.</summary>
    public Gear? Give(Account account, int reward, int amount)
    {
        switch (reward)
        {
            case PrizeIds.Coins: account.Coins += amount; return null;
            case PrizeIds.Bucks: account.Bucks += amount; return null;
            case PrizeIds.Energy: account.Energy += amount; return null;
            case PrizeIds.FriendPoints: account.FriendPoints += amount; return null;
            case PrizeIds.GotchaPoints: account.GotchaPoints += amount; return null;
            case PrizeIds.Membership: account.Membership.AddFree(clock.Now, TimeSpan.FromHours(amount)); return null;
        }
        if (!PrizeIds.IsItem(reward))
            return GiveGear(account, reward, amount);
        account.Items[reward - PrizeIds.FirstItem] += amount;
        return null;
    }

    public Gear GiveGear(Account account, int id, int copies)
    {
        var row = Rule.Find(tables.Gear.GetValueOrDefault(id), $"there is no gear {id}");
        return account.AddGear(row.Kind, id, copies, row.Durability);
    }

    /// <summary>Leaves it in the mailbox.</summary>
    public void Send(Account account, int title, int reward, int amount) => account.Mail.Add(new Mail
    {
        Index = account.NextRow(), Title = title, Reward = reward, Amount = amount, Expires = clock.In(MailLife),
    });
}
