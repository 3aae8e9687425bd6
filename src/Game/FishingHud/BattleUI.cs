using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What the player reads and touches while fishing.</summary>
public sealed partial class BattleUI : Component
{
    public static BattleUI? Instance => Living<BattleUI>.One;
    public SceneObject View_Grp = null!;
    public void setOnBattleScene() { }
    public void setOffBattleScene() { }
    public void BattleUI_BackBTN() { }
    public void BattleUI_PauseBTN() { }
}
