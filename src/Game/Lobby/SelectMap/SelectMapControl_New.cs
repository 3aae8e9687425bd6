using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The selected map, which outlives the lobby: 101 and up, 200 for duels, 201 for time attacks.</summary>
public sealed class SelectMapControl_New : Component
{
    public int currStage = RoadRules.FirstMap;

    /// <summary>One past the last page.</summary>
    public int maxStage = RoadRules.LastMap + 1;

    /// <summary>What a cast of the coming trip costs, as an index of the price list.</summary>
    public int energyCode = 1;

    public void NextStage() => Turn(currStage + 1 >= maxStage ? RoadRules.FirstMap : currStage + 1);
    public void PrevStage() => Turn(currStage <= RoadRules.FirstMap ? maxStage - 1 : currStage - 1);

    void Turn(int map)
    {
        currStage = map;
        Hub.SetSelectMapMode(1);
    }
}
