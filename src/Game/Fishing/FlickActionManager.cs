using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The clock of power mode.</summary>
public sealed partial class FlickActionManager : Component
{
    public static FlickActionManager? Instance => Living<FlickActionManager>.One;

    /// <summary>Extra seconds from the lure and the reel.</summary>
    public float exMaxFlickTime;

    /// <summary>Armed or running; armed, it waits until the banner has played.</summary>
    public bool bFlickAction, bFlickAction_Before;
    public bool bPowerMode;

    /// <summary>Time left in percent.</summary>
    public float actionValue;

    public void SetFlickActionNew() { }
    public void FlickActionStart() { }
    public void FlickActionReset() { }
    public void Pause() { }
    public void Resume() { }
}
