namespace Ostrelle.Server;

/// <summary>A reward that waits in the mailbox.</summary>
public sealed class Mail
{
    public long Index { get; set; }
    /// <summary>Picks the title that the inbox shows.</summary>
    public int Title { get; set; }
    public int Reward { get; set; }
    public int Amount { get; set; }
    public long Expires { get; set; }
    public bool Taken { get; set; }

    public bool CanBeTaken(long now) => !Taken && now < Expires;

    /// <summary>An expired mail stays a while, so that taking it late is answered with the right message. One that was never taken
    /// stays longer: the clock may only have been ahead.</summary>
    public bool IsGone(GameClock clock) => Expires < clock.In(-TimeSpan.FromDays(Taken ? 1 : 500));
}
