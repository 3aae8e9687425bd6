using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>How wild the hooked fish is: a value that wanders in patterns between the bounds of its grade.</summary>
public sealed class FishStateManager : Component
{
    const int Periods = 3;

    // frames of each period
    static readonly int[][] timePattern = [[60, 40, 60], [80, 60, 40], [40, 80, 60], [100, 40, 40]];

    // what each period adds in all, and how often of a hundred the pattern comes
    static readonly (int[] Change, int Weight)[] statePattern =
        [([20, -10, -12], 30), ([40, 0, -32], 10), ([-15, 25, -8], 30), ([-30, 5, 10], 10), ([12, -22, 12], 20)];

    static readonly (int Min, int Max)[] stateRange = [(20, 50), (20, 53), (22, 56), (24, 60), (26, 64), (28, 68), (30, 74)];

    public static FishStateManager Instance => Living<FishStateManager>.One!;

    int timePatternIndex, statepatternIndex, curFrame, period;
    int minStatus, maxStatus;
    bool bStart;

    public float StateValue { get; private set; } = 50;
    public int GetMaxStatus() => maxStatus;

    /// <summary>A fight begins.</summary>
    public void StartState()
    {
        var data = GameData.Instance;
        StateValue = ExtRandom.Range(data.statusInitStart, data.statusInitEnd);
        timePatternIndex = ExtRandom.Range(0, timePattern.Length);
        statepatternIndex = ExtRandom.Range(0, statePattern.Length);
        (minStatus, maxStatus) = stateRange[data.fishdata.level];
        curFrame = period = 0;
        bStart = true;
    }

    public override void Update()
    {
        if (!bStart)
            return;
        var frames = timePattern[timePatternIndex][period];
        StateValue = Math.Clamp(StateValue + (float)statePattern[statepatternIndex].Change[period] / frames, minStatus, maxStatus);
        if (++curFrame < frames)
            return;
        curFrame = 0;
        if (++period < Periods)
            return;
        period = 0;
        timePatternIndex = ExtRandom.Range(0, timePattern.Length);
        statepatternIndex = DrawPattern();
    }

    /// <summary>Where the fish is on its way to the side: slow at both ends.</summary>
    public static float fishMoveCurve(float t) => t * t * (3 - 2 * t);

    static int DrawPattern()
    {
        var left = ExtRandom.Range(0, 100);
        var pattern = 0;
        while ((left -= statePattern[pattern].Weight) >= 0)
            pattern++;
        return pattern;
    }
}
