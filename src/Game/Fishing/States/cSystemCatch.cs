using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The catch is lifted out of the water. The lift's end goes on to the result.</summary>
public sealed class cSystemCatch : GameSystem
{
    const float BannerDelay = 0.2f, ParticleTime = 1;

    float timer;
    bool isAni;

    public override void Start()
    {
        (timer, isAni) = (0, false);
        // from where it fought, so before the lure goes back to the rod
        Effects.catchFish.Show();
        LiftAniManager.Instance!.ShowFishLiftNew();
        Hub.SetTensionValue(0, false);
        // they have nothing more to tell, and the catch comes up where they are
        Hub.ShowRoot(VeskUI_Control.RootGauges, false);
        Lure.EnableLureBody();
        Lure.EnableObject();
        Line.ResetLinePoint();
        if (RunOverlay.Current is { } run)
            run.Land();
        else if (Hooked.fishId >= FishRules.FirstItem)
            Hub.CreateItemResultPanel();
        else
            Hub.CheckNextExp_Fish();
        Sounds?.StopSnd_ReelWind();
        Screen.StopBGMBattle();
        Hub.ShowOffSetTheHookSlider();
    }

    public override void Update()
    {
        timer += GameTime.Delta;
        if (timer > ParticleTime)
            Effects.catchFish.DestroyParticle();
        if (isAni || timer <= BannerDelay)
            return;
        isAni = true;
        if (RunOverlay.Current is { } run)
            run.ShowSucc();
        else
            Hub.ShowSuccessNew();
        Screen.PlaySoundResult();
    }
}
