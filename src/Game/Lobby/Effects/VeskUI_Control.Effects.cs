namespace Ostrelle.Game;

// Money on its way to the counters, and out of the button that spends it.
public sealed partial class VeskUI_Control
{
    public VFX_GetReward? VFX_GetReward_Bucks, VFX_GetReward_Coin, VFX_GetReward_Energy, VFX_GetReward_Exp;
    public VFX_Spend? spend_Energy;

    /// <summary>The catch result has been looked at.</summary>
    public bool bResultEnd;
}
