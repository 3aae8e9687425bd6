using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>A part of the desktop, in its own points.</summary>
readonly record struct DesktopArea(int X, int Y, int Width, int Height);

/// <summary>
/// Where the window stands. It opens as the player left it, as long as that can still be seen and held; else in the middle of
/// the monitor, in its own size if there is room for its frame.
/// </summary>
sealed class WindowPlace
{
    const string Place = "WINDOW_PLACE", Maximised = "WINDOW_MAXIMISED";

    /// <summary>The lowest title bars, and what a frame and the desktop's own bars take.</summary>
    const int TitleBar = 20, Frame = 90;

    /// <summary>The part of a tall monitor's height that the window takes at first.</summary>
    const float PartOfHeight = 0.8f;

    /// <summary>As it is when it isn't maximised.</summary>
    DesktopArea free;

    /// <summary>The size that a smaller monitor forced upon it. The player's own size comes back with the larger one.</summary>
    readonly DesktopArea? forced;

    /// <summary>For a window that nobody has seen yet.</summary>
    public WindowPlace()
    {
        var monitors = Enumerable.Range(0, Raylib.GetMonitorCount()).Select(AreaOf).ToArray();
        if (monitors.Length == 0)
            return;
        var kept = Read(Platform.Preferences.GetText(Place));
        free = Find(kept, monitors, Raylib.GetCurrentMonitor(), Scale());
        if (kept is { } old && (old.Width, old.Height) != (free.Width, free.Height))
            forced = free;
        Raylib.SetWindowSize(free.Width, free.Height);
        Raylib.SetWindowPosition(free.X, free.Y);
    }

    /// <summary>Once the window is there.</summary>
    public static void Maximise()
    {
        if (Platform.Preferences.GetInt(Maximised) == 1)
            Raylib.MaximizeWindow();
    }

    /// <summary>To be called now and then: a maximised window no longer knows how it was before.</summary>
    public void Look()
    {
        if (Raylib.IsWindowMaximized() || Raylib.IsWindowMinimized() || Raylib.IsWindowFullscreen())
            return;
        var corner = Raylib.GetWindowPosition();
        var now = new DesktopArea((int)corner.X, (int)corner.Y, Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        // full screen by the desktop's own means, of which the library knows nothing
        if (now != AreaOf(Raylib.GetCurrentMonitor()))
            free = now;
    }

    public void Keep()
    {
        Look();
        if ((free.Width, free.Height) != (forced?.Width, forced?.Height))
            Platform.Preferences.SetText(Place, $"{free.X} {free.Y} {free.Width} {free.Height}");
        Platform.Preferences.SetInt(Maximised, Raylib.IsWindowMaximized() ? 1 : 0);
    }

    /// <summary>How much larger than usual the player wants everything. A Mac's points are that large already.</summary>
    static float Scale() => Math.Max(Raylib.GetWindowScaleDPI().Y / GameWindow.PixelsPerPoint, 1);

    /// <summary>The place for the window, given the one it had, the monitors that are there today and the scale of the desktop.</summary>
    internal static DesktopArea Find(DesktopArea? kept, IReadOnlyList<DesktopArea> monitors, int current, float scale)
    {
        if (kept is { } old)
            foreach (var monitor in monitors)
                if (old.Width <= monitor.Width && old.Height <= monitor.Height && Holds(monitor, old.X + old.Width / 2, old.Y))
                    return old with { Y = Math.Max(old.Y, monitor.Y + TitleBar) };
        var home = monitors[Math.Clamp(current, 0, monitors.Count - 1)];
        var room = Math.Min(home.Height - Frame * scale, home.Width * Screen.Height / Screen.Width);
        var height = (int)Math.Min(Math.Max(Screen.Height * scale, home.Height * PartOfHeight), room);
        var width = (int)(height * Screen.Width / Screen.Height);
        if (kept is { } own && own.Width <= home.Width && own.Height <= room)
            (width, height) = (own.Width, own.Height);
        return new(home.X + (home.Width - width) / 2, home.Y + (home.Height - height) / 2, width, height);
    }

    static bool Holds(DesktopArea monitor, int x, int y) =>
        x >= monitor.X && x < monitor.X + monitor.Width && y >= monitor.Y && y < monitor.Y + monitor.Height - Frame;

    static DesktopArea AreaOf(int monitor)
    {
        var corner = Raylib.GetMonitorPosition(monitor);
        return new((int)corner.X, (int)corner.Y, Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
    }

    static DesktopArea? Read(string text)
    {
        var numbers = text.Split(' ').Select(part => int.TryParse(part, out var number) ? number : 0).ToArray();
        return numbers is [var x, var y, >= (int)Screen.Width / 2 and var width, >= (int)Screen.Height / 2 and var height] ? new(x, y, width, height) : null;
    }
}
