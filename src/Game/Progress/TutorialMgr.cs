/*
 * Reports that no lesson is playing and leaves the back key to others; ChangeLang and
 * CheckSelectMapTutorial do nothing.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The lessons.</summary>
public sealed partial class TutorialMgr : Component, IBackKey
{
    public static TutorialMgr? Instance => Living<TutorialMgr>.One;
    public static bool IsPlayingTutorial => false;
    public void ChangeLang() { }
    public void CheckSelectMapTutorial() { }
    public bool CheckBackKey() => false;
}
