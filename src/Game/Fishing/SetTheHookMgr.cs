using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The marks above the tension gauge: bringing the tension up across one pays points towards power mode.</summary>
public sealed partial class SetTheHookMgr : Component
{
    public static SetTheHookMgr? Instance => Living<SetTheHookMgr>.One;

    /// <summary>The mark, its highlight, and the effects that carry points to the fever gauge.</summary>
    public SceneObject PointSprite = null!, PointFocusSprite = null!;
    public VFX_SetTheHook_GaugeGet[] GaugeGet = [];

    public void ResetHook() { }
    public void checkTention(float tentionValue) { }
    public void VipBrokenHook() { }
    public void CreateBlockCrazyFever(SceneObject from) { }
    public void EndBattle() { }
    public void Pause() { }
    public void Resume() { }

    /// <summary>The mark has faded out: its tween's end.</summary>
    public void FinishAlpha() { }
}
