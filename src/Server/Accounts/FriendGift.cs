namespace Ostrelle.Server;

/// <summary>A friend's gift that waits in the inbox.</summary>
public sealed class FriendGift
{
    public const int Energy = 1, Bucks = 2, GotchaPoints = 3;

    public long Index { get; set; }
    public int Sender { get; set; }
    /// <summary>One of the three kinds above.</summary>
    public int Kind { get; set; }
    public long Expires { get; set; }
}
