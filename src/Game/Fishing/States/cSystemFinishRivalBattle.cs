namespace Ostrelle.Game;

/// <summary>A duel or time attack is over: its result lies over the water.</summary>
public sealed class cSystemFinishRivalBattle : PauseSystem
{
    public override void Start()
    {
        base.Start();
        Screen.PlaySoundBattleSetVolume(0.5f);
        RunOverlay.Current?.ShowResult();
    }

    public override void End(eState nextState)
    {
        Screen.PlaySoundBattleSetVolume(1);
        base.End(nextState);
    }
}
