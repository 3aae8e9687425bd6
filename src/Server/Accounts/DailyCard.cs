namespace Ostrelle.Server;

/// <summary>Three fish to catch today, for gotcha points.</summary>
public sealed class DailyCard
{
    public List<CardFish> Fish { get; set; } = [];
    /// <summary>When the card is an hour old. In its first minutes a renewal costs bucks.</summary>
    public long ResetTime { get; set; }
    public int CompletionsLeft { get; set; }

    public bool CanBeClaimed => CompletionsLeft > 0 && Fish.Count > 0 && Fish.All(fish => fish.IsCaught);
}
