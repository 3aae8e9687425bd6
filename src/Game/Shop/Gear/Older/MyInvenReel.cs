namespace Ostrelle.Game;

/// <summary>The reels that are the player's. The first one is everybody's.</summary>
public sealed class MyInvenReel : InvenReel
{
    /// <summary>What stands for each reel in <see cref="Player.MaxReelType"/>.</summary>
    static readonly int[] Bits = [0, 1, 2, 4, 8];

    public IReadOnlyList<ReelInvenData> reelInvenList =>
        [.. Inventory.reelList.Take(Bits.Length).Select((reel, i) => new ReelInvenData(i, reel)).Where(reel => reel.index == 0 || (Player.MaxReelType & Bits[reel.index]) > 0)];

    protected override IReadOnlyList<ReelData> Reels => [.. reelInvenList.Select(reel => reel.rData)];
}
