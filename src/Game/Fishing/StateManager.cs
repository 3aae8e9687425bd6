using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Runs the fishing round: one state at a time.</summary>
public sealed partial class StateManager : Component
{
    public static StateManager? Instance => Living<StateManager>.One;
    public eState CurrentState { get; private set; } = eState.None;
}
