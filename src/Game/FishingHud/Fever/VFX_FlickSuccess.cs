/*
 * Plays an opening on the bar and the percentage, and draws the share given to SetValue as the
 * arc's fill, the flame at its end and a number.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The gauge of power mode: it lies where the fever gauge was, and runs out.</summary>
public sealed partial class VFX_FlickSuccess : Component
{
    static readonly Timeline Opening = new(
        Cue.Scale("Bar", 0, 0.25f, 0.7f, 1, Eases.BackOut),
        Cue.Fade("PercentageGrp", 0.3f, 0.15f, 0, 1));

    public Sprite sprite_round_bar = null!;
    public Label label_Percentage_Value = null!;
    public SceneObject Flame = null!;

    /// <summary>
    /// The whole percent last written. -1 is none that a share from 0 to 1 can give, so the first
    /// SetValue writes the text.
    /// </summary>
    int shown = -1;

    public override void Created() => SetFlickSucceDisable();

    public void SetFlickSucceEnable()
    {
        SetFlickSucceDisable();
        Opening.Play(Object);
    }

    public void SetFlickSucceDisable()
    {
        Timeline.Stop(Object);
        Opening.Reset(Object);
    }

    /// <summary>From 1 down to 0.</summary>
    public void SetValue(float v)
    {
        sprite_round_bar.FillAmount = GaugeArt.FeverShare(v);
        var (x, y) = GaugeArt.FeverPoint(v);
        Flame.LocalPosition = new(x, y, 0);
        // The text changes only with the whole percent, cut off and not rounded: 0.129 and 0.121
        // both show 12%.
        if (shown != (int)(v * 100))
            label_Percentage_Value.Text = $"{shown = (int)(v * 100)}%";
    }
}
