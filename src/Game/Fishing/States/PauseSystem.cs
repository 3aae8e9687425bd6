/*
 * Freezes and thaws the scene as StateManager calls Start and End; replacing one pause with
 * another runs the old End before the new Start.
 */
namespace Ostrelle.Game;

/// <summary>What all pauses share: the scene freezes under them and goes on afterwards.</summary>
public abstract class PauseSystem : GameSystem
{
    /// <summary>The reel stays in sight.</summary>
    protected virtual bool IsHelp => false;

    public override void Start()
    {
        View.Pause();
        Rod.Pause();
        Screen.Pause(IsHelp);
        FlickActionManager.Instance!.Pause();
        SetTheHookMgr.Instance?.Pause();
        Server.BattleLogPause();
    }

    public override void End(eState nextState)
    {
        View.Resume();
        Rod.Resume();
        FlickActionManager.Instance!.Resume();
        SetTheHookMgr.Instance?.Resume();
        Server.BattleLogResume();
        // Idle needs more than a thaw: the lure is hung up, power mode ended and the reel's colour
        // reset, so no trace of a fight remains.
        if (nextState != eState.Idle)
        {
            Screen.Resume(IsHelp);
            return;
        }
        Screen.ResumeIdle();
        HangLure();
        EndPowerMode();
        Screen.reelControl.ReelChangeColor(0);
        Screen.ShowCastPanel(false);
    }
}
