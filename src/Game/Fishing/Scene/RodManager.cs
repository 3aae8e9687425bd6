using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The rod in hand: its model, where it points and how it bends.</summary>
public sealed partial class RodManager : Component
{
    public static RodManager? Instance => Living<RodManager>.One;

    /// <summary>The rod's tip, from which lure and line hang.</summary>
    public SceneObject rodEdge = null!;
    public RodControl rodControl = null!;
    public RodData? rodData;
    public bool m_bIsPowerMode, bRollingReel;

    public void SetRodType() { }
    public void ChangeRod() { }
    public bool CheckCast() => rodControl.IsCast;
    public void SetCastState(bool on) => rodControl.IsCast = on;
    public void SetCast() => rodControl.SetCast();
    public void Pause() => rodControl.Pause = true;
    public void Resume() => rodControl.Pause = false;
}
