using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The membership badge and its window.</summary>
public sealed partial class MemberShipMgr : Component
{
    public void ShowMembership(bool on) { }
    public void ChangeLang() { }
}
