namespace Ostrelle.Server;

/// <summary>What the places up to a last one win.</summary>
public sealed record PrizeBand(int FirstPlace, int LastPlace, int Reward, int Amount)
{
    public static PrizeBand? Find(IEnumerable<PrizeBand> bands, int place) =>
        place > 0 ? bands.FirstOrDefault(band => place <= band.LastPlace) : null;
}
