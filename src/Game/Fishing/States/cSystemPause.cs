/*
 * Halves the battle sound and hides the pause button until End; in a normal battle it also opens
 * the quest window and keeps it updated.
 */
namespace Ostrelle.Game;

/// <summary>The player paused.</summary>
public sealed class cSystemPause : PauseSystem
{
    public override void Start()
    {
        base.Start();
        Hub.Root_Battle_Pause_Btn.SetActive(false);
        if (Hub.IsNormalBattle)
            Popups.ShowQuestInfoWindow_Pause(0);
        Screen.PlaySoundBattleSetVolume(0.5f);
    }

    public override void Update()
    {
        if (Hub.IsNormalBattle)
            Popups.ShowQuestInfoWindow_Pause_Update();
    }

    public override void End(eState nextState)
    {
        Screen.PlaySoundBattleSetVolume(1);
        base.End(nextState);
        // In Idle, without the battle UI or during a lesson, the button stays hidden.
        if (nextState != eState.Idle && !Hub.NoUIBattle && !TutorialMgr.IsPlayingTutorial)
            Hub.Root_Battle_Pause_Btn.SetActive(true);
    }
}
