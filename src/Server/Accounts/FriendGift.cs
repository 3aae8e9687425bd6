namespace Ostrelle.Server;

/// <summary>A friend's gift that waits in the inbox.</summary>
public sealed class FriendGift
{
    public long Index { get; set; }
    public int Sender { get; set; }
    /// <summary>From 1 on: energy, bucks or gotcha points.</summary>
    public int Kind { get; set; }
    public long Expires { get; set; }
}
