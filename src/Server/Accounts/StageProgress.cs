namespace Ostrelle.Server;

/// <summary>Catches counted for the star in progress, and the stars earned before.</summary>
public sealed class StageProgress
{
    public int Caught { get; set; }
    public int Stars { get; set; }
}
