/*
 * Gives access to the living event manager, null while there is none, and takes event clicks
 * without acting.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The live events.</summary>
public sealed partial class EventManager : Component
{
    public static EventManager? Instance => Living<EventManager>.One;
    public void ClickMarbleEvent() { }
    public void ClickRouletteEvent() { }
    public void ClickGoldFishEvent() { }
    public void ClickBingoEvent() { }
}
