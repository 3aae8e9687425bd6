/*
 * Switches the line's meter between its normal and its grown size with two timelines, and
 * remembers in isGrown which of them was played last.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The line's meter grows in power mode, and bursts out of that size when it is over.</summary>
public sealed class VFX_MeterFlickAction : Component
{
    const string Meter = "Meter", Left = "Box_L", Right = "Box_R";
    const float Grown = 1.25f;

    static readonly Timeline Begin = new(
        Cue.Scale(Meter, 0, 0.35f, 1, Grown, Eases.BackOut),
        Cue.Sound(0, "MeterStart"));

    /// <summary>
    /// The meter vanishes at once, goes back to size 1 at 0.2 s while it can't be seen, and fades
    /// in again as the two halves fall away.
    /// </summary>
    static readonly Timeline End = new(
        Cue.Fade(Meter, 0, 0.01f, 1, 0),
        Cue.Scale(Meter, 0.2f, 0.01f, null, 1),
        Cue.Fade(Meter, 0.2f, 0.2f, 0, 1),
        Cue.Fade(Left, 0, 0.01f, 0, 1),
        Cue.Fade(Right, 0, 0.01f, 0, 1),
        Cue.MoveX(Left, 0, 0.6f, -20, -70, Eases.QuadOut),
        Cue.MoveX(Right, 0, 0.6f, 20, 44, Eases.QuadOut),
        Cue.MoveY(Left, 0, 0.6f, 0, -50, Eases.QuadIn),
        Cue.MoveY(Right, 0, 0.6f, 0, -70, Eases.QuadIn),
        Cue.Fade(Left, 0.25f, 0.35f, 1, 0),
        Cue.Fade(Right, 0.25f, 0.35f, 1, 0),
        Cue.Sound(0, "MeterEnd"));

    bool isGrown;

    public override void Created() => InitMeter();

    public void InitMeter()
    {
        Timeline.Stop(Object);
        Begin.Reset(Object);
        End.Reset(Object);
        isGrown = false;
    }

    public void SetFlick(bool on)
    {
        // Asking for the state it is already in does nothing, so a second call neither restarts
        // the growth nor plays a burst for a meter that never grew.
        if (on == isGrown)
            return;
        isGrown = on;
        Timeline.Stop(Object);
        // Begin has no cue for the halves or the meter's fade, so a burst that was cut short is
        // cleared here first.
        End.Reset(Object);
        (on ? Begin : End).Play(Object);
    }
}
