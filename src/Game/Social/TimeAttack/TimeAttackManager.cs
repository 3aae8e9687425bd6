using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The time attack.</summary>
public sealed partial class TimeAttackManager : Component
{
    public bool m_bisTimeAttackBattle;
    public bool OpenAfterLoading;
    public void InitBattle() { }
}
