namespace Ostrelle.Game;

/// <summary>A fish of a duel or time attack is landed: the next round follows at once.</summary>
public sealed class cSystemRivalBattleResult : GameSystem
{
    public override void Start()
    {
        Player.TempPowerUpStr = 0;
        Hub.ShowRivalBattleResult();
        Hub.ShowOffSetTheHookSlider();
    }

    public override void Update()
    {
        if (!Hub.bResultEnd)
            return;
        RunOverlay.Current?.EndRound();
        Round.ChangeState(eState.Idle);
    }

    public override void End(eState nextState) => cSystemResult.EndShow(nextState);
}
