/*
 * Mixes the widget's color from From to To with the eased factor that Tween hands it. An object
 * without a widget is left alone, and reads as white when an end is captured.
 */
namespace Ostrelle.Engine;

/// <summary>Changes the tint of its object's widget.</summary>
public sealed class TweenColor : Tween
{
    public Color From { get; set; } = Color.White;
    public Color To { get; set; } = Color.White;

    public override void SetStartToCurrentValue() => From = Object.Widget?.Color ?? Color.White;
    public override void SetEndToCurrentValue() => To = Object.Widget?.Color ?? Color.White;

    protected override void OnUpdate(float factor, bool isFinished)
    {
        if (Object.Widget is { } widget)
            widget.Color = Color.Mix(From, To, factor);
    }
}
