namespace Ostrelle.Server;

/// <summary>What the others do: they accept requests, make some themselves, and send gifts.</summary>
public sealed class Friendship(GameClock clock) : ICatchUp
{
    public static readonly TimeSpan GiftLife = TimeSpan.FromDays(7);
    static readonly TimeSpan TimeToAccept = TimeSpan.FromMinutes(1);
    /// <summary>Who has so many friends is not asked by strangers any more.</summary>
    const int FriendsWanted = 10;

    public void CatchUp(Account account)
    {
        var book = account.Friends;
        foreach (var (index, when) in book.Asked.Where(asked => clock.Now >= asked.Value + (long)TimeToAccept.TotalMilliseconds).ToList())
        {
            book.Asked.Remove(index);
            Befriend(book, index);
        }
        book.Gifts.RemoveAll(gift => clock.Now >= gift.Expires);
    }

    public static void Befriend(FriendBook book, int index)
    {
        if (book.IsFull || book.IsFriend(index))
            return;
        book.Friends.Add(new() { Index = index });
        // they may have asked each other
        book.Asking.Remove(index);
        book.Asked.Remove(index);
    }

    /// <summary>Others that the player does not know yet, the same ones all day.</summary>
    public IEnumerable<SimulatedPlayer> Strangers(Account account) => SimulatedPlayer.All
        .Where(player => !account.Friends.IsFriend(player.Index))
        .OrderBy(player => player.Luck(clock.Today + account.Index).Next());

    /// <summary>Some look in every hour, others twice a day.</summary>
    public long LastSeen(SimulatedPlayer player)
    {
        var pause = (1 + player.Index % 12) * (long)TimeSpan.FromHours(1).TotalMilliseconds;
        return clock.Now - (clock.Now + player.Index * 7919L * 1000) % pause;
    }

    public void SendGift(Account account, int sender) => account.Friends.Gifts.Add(new()
    {
        Index = account.NextRow(), Sender = sender, Kind = 1 + SimulatedPlayer.Find(sender)!.Luck(clock.Today).Next(3), Expires = clock.In(GiftLife),
    });

    public void EndDay(Account account)
    {
        var book = account.Friends;
        (book.GiftsTakenToday, book.GiftsSentToday) = (0, 0);
        if (account.TakesGifts)
            foreach (var friend in book.Friends.Where(friend => SimulatedPlayer.Find(friend.Index)!.Luck(clock.Today + 3).Next(2) == 0))
                SendGift(account, friend.Index);
        if (book.Friends.Count < FriendsWanted && book.Asking.Count == 0)
            book.Asking.Add(Strangers(account).Last().Index);
    }
}
