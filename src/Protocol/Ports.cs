namespace Ostrelle.Protocol;

/// <summary>The port of each packet family. Tests and the driver move all of them to another base.</summary>
public sealed record Ports(int First = 33000)
{
    /// <summary>The others lie up to 404 above it.</summary>
    public const int HighestFirst = ushort.MaxValue - 404;

    static readonly int[] Offsets = [0, 1, 202, 3, 404, 5, 6, 7];

    public IEnumerable<int> All => Offsets.Select(offset => First + offset);

    public int Of(int packet) => First + Offsets[Math.Clamp(packet / 1000 - 2, 0, Offsets.Length - 1)];
}
