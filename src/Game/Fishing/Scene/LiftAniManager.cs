using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Lifts the catch out of the water. Its end opens the result.</summary>
public sealed partial class LiftAniManager : Component
{
    const float Length = 2.8f;

    public static LiftAniManager? Instance => Living<LiftAniManager>.One;

    public void MakeLiftFish() { }
    public void RemoveLiftFish() { }
    public void ShowFishLiftNew() => After(Length, AllOff);

    static void AllOff() => StateManager.Instance!.ChangeState(VeskUI_Control.instance.IsNormalBattle ? eState.Result : eState.RivalBattleResult);
}
