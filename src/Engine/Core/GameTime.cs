namespace Ostrelle.Engine;

/// <summary>The game's time. Every tick is 1/40 s: the fight's rules count frames.</summary>
public static class GameTime
{
    public const int TicksPerSecond = 40;
    public const float RealDelta = 1f / TicksPerSecond;

    /// <summary>1 is normal, 0 stands still.</summary>
    public static float Scale { get; set; } = 1;
    public static float Delta => RealDelta * Scale;
    public static double Now { get; private set; }
    public static double RealNow { get; private set; }
    public static long Frame { get; private set; }

    internal static void Advance()
    {
        Frame++;
        Now += Delta;
        RealNow += RealDelta;
    }
}
