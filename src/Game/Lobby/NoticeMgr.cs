using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The notice board.</summary>
public sealed partial class NoticeMgr : Component, IBackKey
{
    public static NoticeMgr? Instance => Living<NoticeMgr>.One;

    /// <summary>All notices of this visit have been looked at.</summary>
    public bool bEndNotice => true;
    public void nextNotice() { }
    public void ReStartNotice() => ComingSoon.Show();
    public bool CheckBackKey() => false;
}
