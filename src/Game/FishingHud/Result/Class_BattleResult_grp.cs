using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The result screen's parts, where the hub finds them.</summary>
public sealed partial class Class_BattleResult_grp : Component
{
    /// <summary>0 for fish, 1 for items.</summary>
    public SceneObject?[] Result_Panel_grp = new SceneObject?[2];
    public Tween_Result_Fish? Tween_Result_fish;
    public void ShowError(string text) { }
    public void HideRanking() { }
    public void ShowLevel(float progress, int level) { }
}
