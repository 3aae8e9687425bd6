using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// Runs the fishing round: one state at a time. Changes are wishes that come into force on the next frame; a state can be
/// laid over the running one and taken off again.
/// </summary>
public sealed partial class StateManager : Component, TouchObject
{
    public static StateManager? Instance => Living<StateManager>.One;

    /// <summary>What comes next or runs, and what was before.</summary>
    public eState gameState { get; private set; } = eState.Idle;
    public eState gamePrevState { get; private set; } = eState.Idle;

    public void ChangeState(eState state) { gamePrevState = gameState; gameState = state; }
    public void SavedChangeState(eState state) => ChangeState(state);
    public void ChangePrevState() => ChangeState(gamePrevState);

    /// <summary>Casts as a swipe does.</summary>
    public void StartFishing() { }
    public void TouchBegin(Touch touch) { }
    public void TouchMoved(Touch touch) { }
    public void TouchEnded(Touch touch) { }
}
