using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>A bar that is full at 1. Values outside are kept and drawn as empty or full.</summary>
public class ProgressBar : Widget
{
    public Sprite? Foreground { get; set; }

    /// <summary>Travels with the value along the foreground's width (or height).</summary>
    public SceneObject? Thumb { get; set; }
    public Action<ProgressBar>? Changed { get; set; }

    public float Value
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Show();
            Changed?.Invoke(this);
        }
    }

    public override void Created() => Show();

    protected bool IsVertical => Foreground?.FillDirection is FillDirection.BottomToTop or FillDirection.TopToBottom;

    void Show()
    {
        if (Foreground is not { } bar)
            return;
        var shown = Math.Clamp(Value, 0, 1);
        bar.FillAmount = shown;
        if (Thumb is null)
            return;
        var place = bar.Object.LocalPosition;
        var along = bar.FillDirection is FillDirection.RightToLeft or FillDirection.TopToBottom ? 0.5f - shown : shown - 0.5f;
        Thumb.LocalPosition = IsVertical
            ? new Vector3(Thumb.LocalPosition.X, place.Y + along * bar.Height, 0)
            : new Vector3(place.X + along * bar.Width, Thumb.LocalPosition.Y, 0);
    }
}
