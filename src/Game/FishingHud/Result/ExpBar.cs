using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The player's level and the way to the next one. It waits with what a catch brings until the player sees it arrive.</summary>
public sealed class ExpBar : Component
{
    const float Wait = 0.35f, Time = 0.5f;

    (float Progress, int Level) shown, now;

    public ProgressBar Bar { get; set; } = null!;
    public Label Level { get; set; } = null!;

    /// <summary>Where a catch begins from.</summary>
    public void Show(float progress, int level)
    {
        Tweens.Stop(Object);
        now = (progress, level);
        Write(progress, level);
    }

    public void Keep(float progress, int level) => now = (progress, level);

    /// <summary>The bar runs to what was kept, through the end of a level when one is done.</summary>
    public void Fill()
    {
        var (from, to) = (shown.Progress, now.Progress + now.Level - shown.Level);
        var level = shown.Level;
        Tweens.Value(Object, from, to, way => Write(way - MathF.Floor(way), level + (int)way), new(Time, Wait, Eases.QuadInOut));
    }

    void Write(float progress, int level)
    {
        shown = (progress, level);
        Bar.Value = progress;
        Level.Text = $"{level}";
    }
}
