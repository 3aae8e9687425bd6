using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The marks that appear while a fish shakes its head.</summary>
public sealed partial class SetTheHookMgr : Component
{
    public static SetTheHookMgr? Instance => Living<SetTheHookMgr>.One;
    public void Pause() { }
}
