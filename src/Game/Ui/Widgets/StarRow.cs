using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Five stars, of which some are full.</summary>
public sealed class StarRow : Component
{
    const int Count = 5;

    public Sprite[] Stars { get; set; } = [];

    public void Show(int full)
    {
        for (var i = 0; i < Stars.Length; i++)
            Stars[i].Name = i < full ? "icon/star" : "icon/star0";
    }

    /// <summary>With a half star, and no empty ones behind it. Gives how many are seen.</summary>
    /// <param name="tenths">3.5 stars are 35.</param>
    public int ShowHalves(int tenths)
    {
        var (full, half) = (tenths / 10, tenths / 10 + tenths % 10 / 5);
        for (var i = 0; i < Count; i++)
            Stars[i].Name = i < full ? "icon/star" : i < half ? "icon/star_half" : "";
        return half;
    }

    internal static StarRow Build(SceneObject parent, string name, (float X, float Y) at, float size)
    {
        var row = parent.Group(name, at).Add<StarRow>();
        row.Stars = [.. Enumerable.Range(0, Count).Select(i => row.Object.Icon($"Star_{i}", "icon/star0", ((i - (Count - 1) / 2f) * size * 0.96f, 0), size))];
        return row;
    }
}

public static partial class Ui
{
    /// <summary>The stars of a rod, a line or a lure.</summary>
    public static StarRow Stars(this SceneObject parent, string name, (float X, float Y) at, float size) => StarRow.Build(parent, name, at, size);

    /// <summary>A reel at rest.</summary>
    public static SceneObject Reel(this SceneObject parent, string name, int skin, (float X, float Y) at, float size)
    {
        var reel = parent.Group(name, at);
        foreach (var part in (string[])["rim", "disc", "plate", "crank"])
            reel.Sprite(part, $"reel/{skin}/{part}", default, size, size);
        reel.Sprite("cap", "reel/cap", default, size * 0.17f, size * 0.17f);
        reel.Sprite("knob", "reel/knob", (Art.ReelArt.KnobReach * size / 2, 0), size * 0.235f, size * 0.235f);
        return reel;
    }
}
