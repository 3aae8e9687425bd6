using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The gauges of the fight, where the hub finds them.</summary>
public sealed partial class Class_TensionGauge_grp
{
    /// <summary>Its fill is the tension's part of the line's strength.</summary>
    public Sprite Tension_gauge = null!;
    public CrazyIndicate crazyIndicator = null!;
    public FeverGauge FeverGauge = null!;
    public BattleQuickItem QuickItemSlot = null!;
    public Label Lable_FishName = null!;
    public SceneObject GoSetTheHookBar = null!, FeverDrag = null!;

    /// <summary>In the hub's roots 1 (hook) and 2 (gauges).</summary>
    public static Class_TensionGauge_grp Build(SceneObject hookRoot, SceneObject gaugeRoot) => new()
    {
        Tension_gauge = new SceneObject("Tension_gauge", gaugeRoot).Add<Sprite>(),
        Lable_FishName = new SceneObject("Lable_FishName", gaugeRoot).Add<Label>(),
        crazyIndicator = new SceneObject("CrazyIndicate", gaugeRoot).Add<CrazyIndicate>(),
        QuickItemSlot = new SceneObject("QuickItemSlot", gaugeRoot).Add<BattleQuickItem>(),
        FeverGauge = new SceneObject("FeverGauge", hookRoot).Add<FeverGauge>(),
        GoSetTheHookBar = new("GoSetTheHookBar", hookRoot),
        FeverDrag = new("FeverDrag", hookRoot),
    };
}
