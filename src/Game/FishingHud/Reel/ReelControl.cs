using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The reel: held, it winds, and the longer the faster. The fight reads its angle and state.</summary>
public sealed partial class ReelControl : Component, TouchObject
{
    // seconds for a turn: at first, at last, and how much less with each frame of holding
    const float StartTurn = 0.5f, ShortestTurn = 0.2f, Quicker = 0.01f;
    const float PowerTurns = 6;

    /// <summary>From its middle to each side; all of the screen that a thumb reaches.</summary>
    const float Reach = 360;

    // degrees: a frame's turn from which it purrs instead of clicking; how far it runs out in a frame, and turns idly in a second
    const float Purr = 30, RunOut = 8.5f, IdleTurn = 180;

    /// <summary>The reel on the screen turns a little slower than it winds.</summary>
    const float CrankShare = 0.7f;

    public ReelSkin reelSkin = null!;

    /// <summary>The slow winding click, and the ticks of fast winding.</summary>
    public AudioSource Click = null!, Purring = null!;

    /// <summary>Wound so far, in degrees; from 0 each time the reel is armed.</summary>
    public float rotateAngle { get; private set; }

    /// <summary>0 released, 1 touched, 2 winding.</summary>
    public int reelState { get; private set; }

    /// <summary>Winds without a touch; the fight lets it go when the line is tight.</summary>
    public bool bVipAuto { get; private set; }

    bool bEnable, touchBegin, bPowerMode, bAutoRelease, releaseSnd, isTickDue;
    int fingerId;
    float fAutoReelTime = StartTurn;

    static BattleUI Screen => BattleUI.Instance!;
    static SoundManager? Sounds => SoundManager.Instance;

    Vector2 Centre => new(Object.LocalPosition.X, Object.LocalPosition.Y);

    public override void Start()
    {
        var settings = SettingData.Instance;
        Object.LocalPosition = new(settings.reelPosX, settings.reelPosY, 0);
        Object.LocalScale = new(settings.reelScale);
    }

    public override void OnDestroyed() => TouchManager.DeleteObject(this);

    /// <summary>Armed, it is shown and takes touches. Disarmed, it forgets how far it was wound, and may stay in sight.</summary>
    public void ReelEnable(bool enable, bool isHide)
    {
        LetGo();
        bEnable = enable;
        if (enable)
        {
            TouchManager.AddObject(this);
            ShowReel();
            reelState = 0;
            releaseSnd = false;
            TakeHeldFinger();
            return;
        }
        TouchManager.DeleteObject(this);
        rotateAngle = 0;
        if (isHide)
            HideReel();
    }

    /// <summary>Who holds it already when a fight goes on needn't press again.</summary>
    void TakeHeldFinger()
    {
        foreach (var touch in Input.Touches)
            if (touch.Phase is not (TouchPhase.Ended or TouchPhase.Canceled) && StateManager.Instance is { gameState: eState.Battle })
                TouchBegin(touch);
    }

    /// <summary>1 enters power mode, 0 leaves it.</summary>
    public void ReelChangeColor(int mode)
    {
        bPowerMode = mode == 1;
        if (bPowerMode)
        {
            reelSkin.SetChanceSkin();
            bAutoRelease = false;
            return;
        }
        reelSkin.SetNomalSkin();
        if (touchBegin)
            fAutoReelTime = StartTurn;
    }

    /// <summary>Called while nobody touches the reel in a fight: it runs out.</summary>
    public void ReleaseReel()
    {
        if (!bEnable)
            return;
        reelSkin.Angle += RunOut;
        if (releaseSnd)
            return;
        Sounds?.PlaySnd(SoundManager.eSoundIndex.ReelRelease, true);
        releaseSnd = true;
    }

    /// <summary>Called while the lure waits: it turns idly.</summary>
    public void IdleWindReel()
    {
        if (bEnable && !touchBegin && !bVipAuto)
            reelSkin.Angle -= GameTime.Delta * IdleTurn * CrankShare;
    }

    public void VipAutoOnOff(bool isOn)
    {
        bVipAuto = isOn;
        if (isOn)
            fAutoReelTime = StartTurn;
        else
        {
            bAutoRelease = false;
            reelState = 0;
        }
        ShowGrip();
    }

    public void SetAutoRelease(bool isRelease)
    {
        if (!bVipAuto)
            return;
        bAutoRelease = isRelease;
        if (!isRelease)
            fAutoReelTime = StartTurn;
    }

    public void TouchBegin(Touch touch)
    {
        var point = TouchManager.TouchPoint(touch.Position);
        if (!bEnable || touchBegin || !CheckTouch(point))
            return;
        var arm = point - Centre;
        (touchBegin, fingerId, finger) = (true, touch.Finger, point);
        ShowGrip();
        reelSkin.Angle = MathF.Atan2(arm.Y, arm.X) * 180 / MathF.PI;
        reelState = 1;
        StopRunningOut();
        if (!bPowerMode)
            fAutoReelTime = StartTurn;
    }

    public void TouchMoved(Touch touch)
    {
        if (touchBegin && touch.Finger == fingerId)
            finger = TouchManager.TouchPoint(touch.Position);
    }

    /// <summary>Whichever finger leaves: a second one is a way to let go quickly.</summary>
    public void TouchEnded(Touch touch) => LetGo();

    /// <summary>A touch that another window takes away never ends.</summary>
    public override void OnAppFocus(bool focused)
    {
        if (!focused)
            LetGo();
    }

    public override void Update()
    {
        if (bEnable && (touchBegin || bVipAuto))
            Wind();
        CheckSlide();
    }

    void Wind()
    {
        if (bAutoRelease && !bPowerMode)
        {
            reelState = 0;
            return;
        }
        StopRunningOut();
        var step = GameTime.Delta * 360 * (bPowerMode ? PowerTurns : 1 / fAutoReelTime);
        rotateAngle += step;
        reelSkin.Angle -= step * CrankShare;
        Sing(step);
        if (StateManager.Instance is { gameState: eState.Battle })
            fAutoReelTime = MathF.Max(fAutoReelTime - Quicker, ShortestTurn);
        reelState = 2;
    }

    void StopRunningOut()
    {
        if (releaseSnd)
            Sounds?.StopSnd();
        releaseSnd = false;
    }

    void Sing(float step)
    {
        if (step >= Purr)
            Tick();
        else if (!Click.IsPlaying)
        {
            Click.Volume = SettingData.Instance.soundVolume;
            Click.Play();
        }
    }

    /// <summary>A ratchet is never quite regular; one that is gets on everybody's nerves.</summary>
    void Tick()
    {
        if (isTickDue = !isTickDue)
            return;
        (Purring.Volume, Purring.Pitch) = (SettingData.Instance.soundVolume, 0.9f + 0.2f * Random.Shared.NextSingle());
        Purring.PlayOnce(AudioClips.Get("ReelWind"), 0.35f + 0.2f * Random.Shared.NextSingle());
    }

    void LetGo()
    {
        if (!bEnable || !touchBegin)
            return;
        touchBegin = false;
        reelState = 0;
        ShowGrip();
    }

    void ShowGrip() => reelSkin.SetHeld(touchBegin || bVipAuto);

    void ShowReel()
    {
        reelSkin.Object.SetActive(true);
        ShowGrip();
    }

    void HideReel()
    {
        reelSkin.Object.SetActive(false);
        Screen.Touch_indicator.SetActive(false);
        Screen.Reel_Spin_Indicate.SetActive(false);
        Screen.ShowReelIcon(false);
    }

    bool CheckTouch(Vector2 point) => MathF.Abs(point.X - Centre.X) < Reach && MathF.Abs(point.Y - Centre.Y) < Reach;
}
