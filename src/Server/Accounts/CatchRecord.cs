namespace Ostrelle.Server;

/// <summary>What a player has caught of one species.</summary>
public sealed class CatchRecord
{
    public int Caught { get; set; }
    /// <summary>Kilograms of the heaviest one.</summary>
    public float Best { get; set; }
    /// <summary>Album rewards taken.</summary>
    public int Claims { get; set; }
    public List<int> Maps { get; set; } = [];
}
