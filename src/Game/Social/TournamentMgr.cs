/*
 * Answers false to the back key and ignores calls to view a target fish.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The tournament screen.</summary>
public sealed partial class TournamentMgr : Component, IBackKey
{
    public void ViewTargetFish(bool on) { }
    public bool CheckBackKey() => false;
}
