namespace Ostrelle.Server;

/// <summary>One owned rod, line, stock of lures or reel skin.</summary>
public sealed class Gear
{
    /// <summary>Names this piece in requests. Never used again, also when the piece is gone.</summary>
    public long Row { get; set; }
    public GearKind Kind { get; set; }
    public int Id { get; set; }
    /// <summary>Counted from 1.</summary>
    public int Level { get; set; } = 1;
    public int Durability { get; set; }
    /// <summary>Spare copies of a rod or line beside the piece itself; the stock of a lure.</summary>
    public int Count { get; set; }
}
