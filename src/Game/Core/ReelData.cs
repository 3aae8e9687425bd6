using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A reel skin: a child of the hub's reel holder. Its place there gives its id, 800 and up.</summary>
public sealed class ReelData : Component
{
    public int id, bucks, sales, mainTarget, powerPlus, tensionPlus;
    public float targetPercent, flickActionPlus, flickTimePlus, reelPerfPlus, expGetPlus;
    public long longIndex;

    public bool IsOwned => longIndex > 0;
    public string ReelName_lang => Texts.getReelName(id);
}
