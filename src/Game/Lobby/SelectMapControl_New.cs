using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The selected map: 101 and up, 200 for duels, 201 for time attacks.</summary>
public sealed partial class SelectMapControl_New : Component
{
    public int currStage = 101;
    public int maxStage = 117;
    public int energyCode = 1;
    public void NextStage() { }
    public void PrevStage() { }
}
