/*
 * Turns the finger's place into Value: OnHold and OnDrag both pass it to Follow, which maps it
 * into the Foreground bar's own units.
 */
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>A bar that the finger sets, anywhere on it.</summary>
public sealed class Slider : ProgressBar
{
    public Slider() => TakesInput = true;

    public override bool KeepsDrags => true;

    /// <summary>When the finger has let go.</summary>
    public Action<Slider>? Settled { get; set; }

    protected internal override void OnHold(bool down)
    {
        if (down)
            Follow(Input.Pointer);
        else
            Settled?.Invoke(this);
        base.OnHold(down);
    }

    protected internal override void OnDrag(Vector2 position, Vector2 delta) => Follow(position);

    void Follow(Vector2 position)
    {
        if (Foreground is not { } bar || !Matrix3x2.Invert(bar.Place, out var back))
            return;
        var local = Vector2.Transform(position, back);
        var along = IsVertical ? local.Y / bar.Height : local.X / bar.Width;
        var fromEnd = bar.FillDirection is FillDirection.RightToLeft or FillDirection.TopToBottom;
        // Local units start at the bar's centre, so along runs from -0.5 to 0.5 on the bar: with
        // Width 200, X 50 gives 0.25 and Value 0.75, or 0.25 when it fills from the right.
        Value = Math.Clamp(0.5f + (fromEnd ? -along : along), 0, 1);
    }
}
