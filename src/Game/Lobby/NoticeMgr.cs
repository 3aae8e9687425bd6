using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The notice board.</summary>
public sealed partial class NoticeMgr : Component, IBackKey
{
    public static NoticeMgr? Instance => Living<NoticeMgr>.One;
    public bool CheckBackKey() => false;
}
