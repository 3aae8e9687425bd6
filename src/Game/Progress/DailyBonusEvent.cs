/*
 * Answers the attendance calls without acting: the reset changes nothing, CheckBackKey returns
 * false.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The attendance bonus.</summary>
public sealed partial class DailyBonusEvent : Component, IBackKey
{
    public void resetShowDailyBonus() { }
    public bool CheckBackKey() => false;
}
