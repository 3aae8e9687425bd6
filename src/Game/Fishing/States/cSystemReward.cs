namespace Ostrelle.Game;

/// <summary>A treasure box is opened. Its window stays over the water while the round goes on.</summary>
public sealed class cSystemReward : GameSystem
{
    public override void Start()
    {
        Popups.ShowRewardWindow(0);
        Sounds?.PlaySnd(SoundManager.eSoundIndex.Reward, false);
    }

    public override void Update() => Round.ChangeState(eState.Idle);
    public override void End(eState nextState) => cSystemResult.GoOn();
}
