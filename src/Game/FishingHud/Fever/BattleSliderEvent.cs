using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The slider that releases a full fever gauge.</summary>
public sealed partial class BattleSliderEvent : Component
{
    public void ShowSetTheHookBtn(bool bFirst) { }
    public void ShowOFFSetTheHook() { }
    public void CheckMoveDistance(float offset) { }
    public void ResetDistance() { }
    public void ShowDrag() { }
    public void FinishDrag() { }
}
