using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Moves the pointer from spot to spot and deals out the bonuses. It sits on the marker's first child.</summary>
public sealed partial class VFX_CastingSpotMgr : Component
{
    public VFX_CastingSpot[] targetArray = [];
    public bool IsAllPoint { get; set; }
    public void resetBonusPoint() { }
    public void setRotation(bool flag) { }
    public int getSelectSpotKind() => -1;
}
