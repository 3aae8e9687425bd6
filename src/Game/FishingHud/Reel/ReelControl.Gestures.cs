using System.Numerics;

namespace Ostrelle.Game;

// The finger that holds the reel also blocks a rage by moving up, and releases a full fever by moving down.
public sealed partial class ReelControl
{
    const float BlockMove = 60;

    Vector2 finger;

    /// <summary>Where the finger was in the last frame of the slide, and where the block began; none while there is nothing to do.</summary>
    float? beforeY, CrazybeforeY;

    void CheckSlide()
    {
        var isFree = touchBegin && !bPowerMode;
        var slider = Screen.slider;
        if (!isFree || !slider.Object.ActiveInHierarchy)
        {
            if (beforeY is not null)
                slider.ResetDistance();
            beforeY = null;
        }
        else
        {
            if (beforeY is null)
                slider.ResetDistance();
            else if (finger.Y != beforeY)
                slider.CheckMoveDistance(finger.Y - beforeY.Value);
            beforeY = finger.Y;
        }

        var rage = Hub.TensionGague_grp.crazyIndicator;
        if (!isFree || !rage.IsWaitBlockInput())
            CrazybeforeY = null;
        else if (finger.Y - (CrazybeforeY ??= finger.Y) >= BlockMove)
            rage.CancelCrazy();
    }
}
