/*
 * Blends the widget's alpha between From and To as Tween drives it; without a widget it does
 * nothing.
 */
namespace Ostrelle.Engine;

/// <summary>Fades its object's widget, and with it everything below.</summary>
public sealed class TweenAlpha : Tween
{
    public float From { get; set; } = 1;
    public float To { get; set; } = 1;

    public override void SetStartToCurrentValue() => From = Object.Widget?.Alpha ?? 1;
    public override void SetEndToCurrentValue() => To = Object.Widget?.Alpha ?? 1;

    protected override void OnUpdate(float factor, bool isFinished)
    {
        // An ease such as BackOut passes 1, so the result is held within 0 and 1.
        if (Object.Widget is { } widget)
            widget.Alpha = Math.Clamp(From + (To - From) * factor, 0, 1);
    }
}
