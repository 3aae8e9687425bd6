using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

public class WindowPlaceTest
{
    const int TitleBar = 20;

    static readonly DesktopArea Small = new(0, 0, 1366, 768), Large = new(1366, 0, 1920, 1080);

    /// <summary>What was kept, the monitors of today, and where the window opens. All of it can be seen, and its title bar held.</summary>
    [Theory]
    [InlineData("", 1, 457, 45, 452, 678)]
    [InlineData("100 40 400 600", 1, 100, 40, 400, 600)]
    [InlineData("100 -15 400 600", 1, 483, 84, 400, 600)]
    [InlineData("1500 0 640 960", 2, 1500, 20, 640, 960)]
    [InlineData("1500 60 640 960", 1, 457, 45, 452, 678)]
    [InlineData("200 60 640 960", 1, 457, 45, 452, 678)]
    public void The_window_opens_where_it_can_be_held(string kept, int monitors, int x, int y, int width, int height)
    {
        DesktopArea? old = kept.Split(' ') is [var a, var b, var c, var d] ? new(int.Parse(a), int.Parse(b), int.Parse(c), int.Parse(d)) : null;
        var place = WindowPlace.Find(old, new[] { Small, Large }[..monitors], current: 0, scale: 1);
        Assert.Equal(new DesktopArea(x, y, width, height), place);
        Assert.True(place.Y >= TitleBar);
    }

    /// <summary>As large as everything else on the desktop, and larger where there is much room.</summary>
    [Theory]
    [InlineData(1366, 768, 1, 452, 678)]
    [InlineData(1920, 1080, 1, 640, 960)]
    [InlineData(2560, 1440, 1, 768, 1152)]
    [InlineData(2560, 1440, 2, 840, 1260)]
    [InlineData(3840, 2160, 2, 1280, 1920)]
    [InlineData(1080, 1920, 2, 1080, 1620)]
    public void The_first_size_follows_the_desktop(int monitorWidth, int monitorHeight, float scale, int width, int height)
    {
        var place = WindowPlace.Find(null, [new(0, 0, monitorWidth, monitorHeight)], current: 0, scale);
        Assert.Equal((width, height), (place.Width, place.Height));
    }
}
