namespace Ostrelle.Server;

/// <summary>One of the fish on the daily card.</summary>
public sealed class CardFish
{
    public int Id { get; set; }
    /// <summary>Of the species, and of the caught one once it is caught.</summary>
    public int Grade { get; set; }
    public bool IsCaught { get; set; }
}
