/*
 * Carries public flags about duels for other code to set and read, and answers false to
 * CheckBackKey.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The rival league and duels.</summary>
public sealed partial class RivalManager : Component, IBackKey
{
    public bool m_bIsRivalBattle;
    public bool IsFriendBattle;
    public bool OpenAfterLoading;
    public void StartRivalBattle() { }
    public void ShowRivalPopup() { }
    public bool CheckBackKey() => false;
}
