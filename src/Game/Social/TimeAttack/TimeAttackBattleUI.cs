using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What a time attack adds to the fight screen.</summary>
public sealed partial class TimeAttackBattleUI : Component, IBackKey
{
    public static TimeAttackBattleUI? Instance => Living<TimeAttackBattleUI>.One;
    public void StopBattlePopup() { }
    public bool CheckBackKey() => false;
}
