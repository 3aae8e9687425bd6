namespace Ostrelle.Server;

/// <summary>One entry of the friends' list.</summary>
public sealed class Friend
{
    public int Index { get; set; }
    /// <summary>The day of the player's last gift to him, as yyyyMMdd.</summary>
    public int GiftDay { get; set; }
}
