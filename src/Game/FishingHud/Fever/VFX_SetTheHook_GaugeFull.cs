using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Lights run along the full fever gauge; when they have met, the slider comes.</summary>
public sealed partial class VFX_SetTheHook_GaugeFull : Component
{
    const int Lights = 5;

    static readonly Timeline Flash = new([
        .. Enumerable.Range(0, Lights).SelectMany(Blink),
        Cue.Sound(0, "GaugeBlink"),
        Cue.Sound(0.7f, "GaugeShot"),
        Cue.Fade("OverLight", 0.7f, 0.15f, 0, 1),
        Cue.Fade("OverLight", 0.85f, 0.25f, 1, 0, Eases.QuadIn) with { Then = stage => stage.Get<VFX_SetTheHook_GaugeFull>()!.EndOverLight() },
    ]);

    bool isRunning;

    public override void Created() => Flash.Reset(Object);

    /// <summary>The gauge has become full.</summary>
    public void StartFlash()
    {
        StartFeverTime();
        isRunning = true;
        Flash.Play(Object);
    }

    /// <summary>The fever was released, or is lost: no light any more.</summary>
    public void StartFeverTime()
    {
        isRunning = false;
        Timeline.Stop(Object);
        Flash.Reset(Object);
    }

    public void EndOverLight()
    {
        isRunning = false;
        ShowSlider();
    }

    /// <summary>Brings the slider for a full gauge in a fight, unless it is there or on its way. After a pause, too, or the fever would be lost.</summary>
    public void ShowSlider()
    {
        if (isRunning || Player.Instance.SetTheHookBarValue < 1 || StateManager.Instance is not { gameState: eState.Battle }
            || BattleUI.Instance is not { } screen || screen.reelPanel._isFlickVignette || screen.slider.Object.ActiveSelf)
            return;
        screen.slider.Object.SetActive(true);
        screen.slider.ShowSetTheHookBtn(true);
    }

    static Cue[] Blink(int light) =>
    [
        Cue.Fade($"Light_{light}", 0.1f * light, 0.08f, 0, 1),
        Cue.Fade($"Light_{light}", 0.1f * light + 0.08f, 0.3f, 1, 0, Eases.QuadIn),
    ];
}
