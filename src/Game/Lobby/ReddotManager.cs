using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The red dots that say where something waits.</summary>
public sealed partial class ReddotManager : Component
{
    public static ReddotManager? Instance => Living<ReddotManager>.One;
    public long specialGotchaTime;
    public void SetInvenRedDot() { }
}
