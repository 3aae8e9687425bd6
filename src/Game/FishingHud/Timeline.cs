using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// How a banner, an entrance or a result presents itself: a table of cues, played on any tree that has pieces of their names.
/// What a cue begins from is also where its piece stands before the presentation.
/// </summary>
public sealed class Timeline(params Cue[] cues)
{
    // the earliest cue of a piece has the last word on where it waits
    readonly Cue[] starts = [.. cues.Where(cue => cue.From is not null).OrderByDescending(cue => cue.At)];

    /// <summary>Starts all cues, later or earlier by <paramref name="delay"/> than they stand in the table. They rest while the tree is hidden.</summary>
    public void Play(SceneObject stage, float delay = 0)
    {
        foreach (var cue in cues)
            cue.Play(stage, MathF.Max(cue.At + delay, 0));
    }

    /// <summary>Puts every piece to where it waits.</summary>
    public void Reset(SceneObject stage)
    {
        foreach (var cue in starts)
            cue.Reset(stage);
    }

    /// <summary>Ends everything that plays on the tree, sounds too. The pieces stay where they are.</summary>
    public static void Stop(SceneObject stage)
    {
        Tweens.StopTree(stage);
        stage.Get<AudioSource>()?.Stop();
    }
}
