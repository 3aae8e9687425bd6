namespace Ostrelle.Engine;

/// <summary>One tick of the game. Needs no window, no sound device and no clock.</summary>
public static class GameLoop
{
    /// <summary>Draws the frame, where there is something to draw on.</summary>
    public static Action? Draw { get; set; }

    /// <summary>The game itself stands still, as in a pause: a few pictures a second show all there is to see.</summary>
    public static bool IsResting { get; set; }

    public static bool IsQuitting { get; private set; }

    /// <summary>Everything ends, but only to begin anew.</summary>
    public static bool IsResetting { get; private set; }

    /// <summary>Leaves the main loop in order after this tick.</summary>
    public static void Quit() => IsQuitting = true;

    public static void Step()
    {
        GameTime.Advance();
        Input.BeginFrame();
        Platform.Step();
        Packaged.Step();
        Scenes.Step();
        FrameCalls.RunStarts();
        UiInput.Step();
        FrameCalls.RunFixed();
        FrameCalls.RunUpdates();
        Tweens.Step();
        Routines.Step();
        Sound.Step(GameTime.RealDelta);
        FrameCalls.RunLate();
        Objects.Sweep();
        Draw?.Invoke();
        Routines.EndFrame();
        Objects.Sweep();
    }

    public static void Step(int ticks)
    {
        for (; ticks > 0; ticks--)
            Step();
    }

    /// <summary>Forgets the running game, as between two tests.</summary>
    public static void Reset()
    {
        IsResetting = true;
        Scenes.Clear();
        Objects.Sweep();
        Routines.Clear();
        Tweens.Clear();
        Sound.StopAll();
        Input.Clear();
        Guard.Forget();
        GameTime.Scale = 1;
        IsQuitting = IsResetting = IsResting = false;
    }
}
