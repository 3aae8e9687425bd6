using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// Runs the fishing round: one state at a time. Changes are wishes that come into force on the next frame. A pause can be
/// laid over the running state, which then rests: it goes on when the pause is taken off, or ends with it.
/// </summary>
public sealed class StateManager : Component, TouchObject
{
    enum Change { None, Full, Overlay, Return }

    GameSystem[] gameSystems = [];
    eState running = eState.Idle, resting;
    eState waitingOverlay = eState.None;
    Change change;

    public static StateManager? Instance => Living<StateManager>.One;

    /// <summary>The state that runs or, from the wish on, the one that comes next.</summary>
    public eState gameState { get; private set; } = eState.Idle;

    /// <summary>The one before; under a pause, the one that goes on afterwards.</summary>
    public eState gamePrevState { get; private set; } = eState.Idle;

    /// <summary>A pause lies over the round, or will in a moment.</summary>
    public bool IsPaused => IsOverlay(gameState) || waitingOverlay != eState.None;

    /// <summary>Also while the fight only rests.</summary>
    public bool IsFishOnHook => gameState == eState.Battle || IsPaused && gamePrevState == eState.Battle;

    /// <summary>The player may cast, against no clock, and holds, swipes or reads nothing yet.</summary>
    public bool IsHandFree => gameState == eState.Idle && curSystem is cSystemIdle { IsReady: true, IsCasting: false } && Input.Touches.Count == 0
        && Hub.IsEnableSceneTouchEvent() && RunOverlay.Current is null && TutorialMgr.Instance is not { IsWaiting: true };

    GameSystem curSystem => gameSystems[(int)running];

    public override void Start()
    {
        gameSystems =
        [
            new cSystemIdle(), new cSystemCast(), new cSystemLure(), new cSystemBattle(), new cSystemCatch(), new cSystemFailed(),
            new cSystemResult(), new cSystemReward(), new cSystemPause(), new cSystemHelpPause(), new cSystemRivalBattleResult(),
            new cSystemFinishRivalBattle(),
        ];
        TouchManager.AddObject(this);
    }

    public override void OnDestroyed() => TouchManager.DeleteObject(this);

    /// <summary>Ends what runs and starts the other, also when it is the same.</summary>
    public void ChangeState(eState state)
    {
        if (!HasSystem(state))
            return;
        gamePrevState = gameState;
        Wish(state, Change.Full);
        if (state is eState.Catch or eState.Failed)
            Fish_Preview.Instance?.ShowOffBattleFishOrItem();
    }

    /// <summary>Lays a pause over what runs, or over what is just beginning once that has begun. It takes the place of another pause.</summary>
    public void SavedChangeState(eState state)
    {
        if (!HasSystem(state) || state == gameState)
            return;
        if (change == Change.Full)
        {
            waitingOverlay = state;
            return;
        }
        if (!IsOverlay(gameState))
            gamePrevState = gameState;
        Wish(state, Change.Overlay);
    }

    /// <summary>A pause has been asked for and begins after the state that is just beginning.</summary>
    public bool IsPauseWaiting => waitingOverlay != eState.None;

    /// <summary>Takes the pause off.</summary>
    public void ChangePrevState()
    {
        if (waitingOverlay != eState.None)
        {
            waitingOverlay = eState.None;
            return;
        }
        var left = gameState;
        Wish(gamePrevState, Change.Return);
        gamePrevState = left;
    }

    /// <summary>Casts as a swipe does.</summary>
    public void StartFishing()
    {
        if (gameState == eState.Idle && curSystem is cSystemIdle idle)
            idle.StartFishing();
    }

    public override void Update()
    {
        if (change == Change.None)
        {
            curSystem.Update();
            return;
        }
        var wish = change;
        change = Change.None;
        Enter(gameState, wish);
        if (waitingOverlay == eState.None)
            return;
        var overlay = waitingOverlay;
        waitingOverlay = eState.None;
        SavedChangeState(overlay);
    }

    public void TouchBegin(Touch touch) => curSystem.TouchBegin(touch);
    public void TouchMoved(Touch touch) => curSystem.TouchMoved(touch);
    public void TouchEnded(Touch touch) => curSystem.TouchEnded(touch);

    void Wish(eState state, Change kind) => (gameState, change, waitingOverlay) = (state, kind, eState.None);

    void Enter(eState next, Change wish)
    {
        // a pause that was taken off before it began leaves everything as it is
        if (wish == Change.Return && next == running)
            return;
        var wasPaused = IsOverlay(running);
        if (wish == Change.Overlay && !wasPaused)
            resting = running;
        else
            curSystem.End(next);
        // what rests under a pause and doesn't go on ends with it
        if (wish == Change.Full && wasPaused)
            gameSystems[(int)resting].End(next);
        running = next;
        if (wish != Change.Return)
            curSystem.Start();
    }

    static bool IsOverlay(eState state) => state is eState.Pause or eState.HelpPause or eState.FinishRivalBattle;
    static bool HasSystem(eState state) => state is > eState.None and < eState.SystemMenu;
}
