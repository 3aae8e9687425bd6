using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The reel: held, it winds, and the longer the faster. The fight reads its angle and state.</summary>
public sealed partial class ReelControl : Component, TouchObject
{
    const float StartTurn = 0.5f, ShortestTurn = 0.2f, PowerTurns = 6;
    const float Reach = 360;

    public ReelSkin reelSkin = null!;

    /// <summary>Wound so far, in degrees; from 0 each time the reel is armed.</summary>
    public float rotateAngle { get; private set; }

    /// <summary>0 released, 1 touched, 2 winding.</summary>
    public int reelState { get; private set; }

    /// <summary>Winds without a touch; the fight lets it go when the line is tight.</summary>
    public bool bVipAuto { get; private set; }

    Vector2 centre = new(0, -280);
    bool bEnable, touchBegin, bPowerMode, bAutoRelease;
    float fAutoReelTime = StartTurn;

    public void ReelEnable(bool enable, bool isHide)
    {
        bEnable = enable;
        touchBegin = false;
        reelState = 0;
        if (enable)
            TouchManager.AddObject(this);
        else
        {
            TouchManager.DeleteObject(this);
            rotateAngle = 0;
        }
    }

    /// <summary>1 enters power mode, 0 leaves it.</summary>
    public void ReelChangeColor(int mode)
    {
        bPowerMode = mode == 1;
        fAutoReelTime = StartTurn;
    }

    /// <summary>Called while nobody touches the reel in a fight: it runs out.</summary>
    public void ReleaseReel() { }

    /// <summary>Called while the lure waits: it turns idly.</summary>
    public void IdleWindReel() { }

    public void VipAutoOnOff(bool isOn)
    {
        bVipAuto = isOn;
        fAutoReelTime = StartTurn;
    }

    public void SetAutoRelease(bool isRelease)
    {
        if (bVipAuto)
            bAutoRelease = isRelease;
    }

    public void TouchBegin(Touch touch)
    {
        var offset = touch.Position - new Vector2(Screen.Width / 2, Screen.Height / 2) - centre;
        if (!bEnable || touchBegin || MathF.Abs(offset.X) >= Reach || MathF.Abs(offset.Y) >= Reach)
            return;
        touchBegin = true;
        reelState = 1;
        fAutoReelTime = StartTurn;
    }

    public void TouchMoved(Touch touch) { }

    public void TouchEnded(Touch touch)
    {
        touchBegin = false;
        reelState = 0;
    }

    public override void Update()
    {
        if (!bEnable || !touchBegin && !bVipAuto)
            return;
        if (bAutoRelease && !bPowerMode)
        {
            reelState = 0;
            return;
        }
        rotateAngle += GameTime.Delta * 360 * (bPowerMode ? PowerTurns : 1 / fAutoReelTime);
        if (StateManager.Instance is { gameState: eState.Battle })
            fAutoReelTime = MathF.Max(fAutoReelTime - 0.01f, ShortestTurn);
        reelState = 2;
    }
}
