using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// The slider that releases a full fever: drawn to the left, or by the finger on the reel moving down. Shown anew, it can be used once.
/// </summary>
public sealed partial class BattleSliderEvent : Component
{
    const float Release = -75, Longest = -300;

    /// <summary>What asks for the slide; away once it was done.</summary>
    public SceneObject go_setTheHook_drag = null!;

    bool isPress, isUse;
    float mx;
    float? beforeX;

    static BattleUI Screen => BattleUI.Instance!;

    public override void OnEnabled()
    {
        isUse = isPress = false;
        mx = 0;
        go_setTheHook_drag.SetActive(true);
    }

    public void OnPressSlider(SceneObject go, bool isDown)
    {
        ResetDistance();
        isPress = isDown && !isUse;
        beforeX = null;
    }

    /// <summary>It looks like a button, so it is one.</summary>
    public void OnClickSlider(SceneObject go)
    {
        if (!isUse)
            ShowDrag();
    }

    public override void Update()
    {
        if (!isUse)
            ShowSetTheHookBtn(false);
        isPress &= !Screen.IsPaused;
        if (!isPress || Input.Touches.Count == 0)
            return;
        var x = Input.Touches[0].Position.X;
        var moved = x - (beforeX ?? x);
        beforeX = x;
        if (moved != 0)
            CheckMoveDistance(moved);
    }

    /// <summary>Left and down are below 0. The other way only takes back what was done.</summary>
    public void CheckMoveDistance(float offset)
    {
        if (isUse)
            return;
        mx = Math.Clamp(mx + offset, Longest, 0);
        if (mx >= Release)
            return;
        isPress = false;
        ShowDrag();
    }

    public void ResetDistance()
    {
        if (!isUse)
            mx = 0;
    }

    /// <summary>The hand that invites to slide, while the slider waits. One hand at a time: a rage doesn't wait, a full fever does.</summary>
    public void ShowSetTheHookBtn(bool bFirst) => Screen.Fever_indicator.SetActive(!Screen.BlockCrazy_indicator.ActiveSelf);

    public void ShowOFFSetTheHook()
    {
        Screen.Fever_indicator.SetActive(false);
        Hub.TensionGague_grp.FeverGauge.Object.SetActive(true);
        Hub.TensionGague_grp.FeverDrag.SetActive(false);
    }

    /// <summary>The slide was long enough: the gauge bursts, and its end begins the fever.</summary>
    public void ShowDrag()
    {
        isUse = true;
        Hub.TensionGague_grp.FeverGaugeFullGrp.StartFeverTime();
        go_setTheHook_drag.SetActive(false);
        Screen.Fever_indicator.SetActive(false);
        Hub.TensionGague_grp.FeverGauge.Object.SetActive(false);
        Hub.TensionGague_grp.FeverDrag.SetActive(true);
    }

    public void FinishDrag()
    {
        Hub.ShowFever();
        ShowOFFSetTheHook();
        Object.SetActive(false);
    }
}
