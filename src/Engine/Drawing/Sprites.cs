using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>Paints into a canvas whose unit is a virtual unit and whose origin is the upper left corner of the piece. Any thread may ask for it.</summary>
public delegate void SpritePainter(SKCanvas canvas, float width, float height);

/// <summary>
/// One piece of interface art. It is painted once for each size it is shown at, never per frame.
/// <paramref name="Bleed"/> is how far shadows and outlines reach beyond the piece's own rectangle.
/// </summary>
public sealed record SpriteArt(float Width, float Height, SpritePainter Paint, float Bleed = 0)
{
    /// <summary>The most pixels that its longer side is painted with. Light and shade without edges need few, however large they are shown.</summary>
    public int MostPixels { get; init; } = int.MaxValue;

    /// <summary>Shades or pieces of the same picture begin on the pixel where it ends.</summary>
    public bool HasNeighbours { get; init; }

    /// <summary>Other art has its name now.</summary>
    internal bool IsOld { get; set; }

    /// <summary>Art that is shown larger as a whole reaches further out too.</summary>
    internal float BleedAt(float width, float height) => Bleed * Math.Max(1, Math.Min(width / Width, height / Height));
}

/// <summary>Interface art by name, so that a screen never knows how its art is made.</summary>
public static class Sprites
{
    static readonly Dictionary<string, SpriteArt> Known = [];
    static readonly List<(string Prefix, Func<string, SpriteArt?> Make)> Families = [];

    public static void Register(string name, SpriteArt art) => Known[name] = art;

    /// <summary>For art whose name carries parameters: the maker gets what follows the prefix, and gives none for what it can't read.</summary>
    public static void RegisterFamily(string prefix, Func<string, SpriteArt?> make) => Families.Add((prefix, make));

    public static IEnumerable<string> Names => Known.Keys;

    /// <summary>Its painter paints something else from now on.</summary>
    internal static void Renew(string name)
    {
        if (!Known.TryGetValue(name, out var art))
            return;
        Known[name] = art with { };
        art.IsOld = true;
    }

    public static bool Has(string name) => TryFind(name) is not null;

    /// <summary>The art of that name, or a loud placeholder and one line in the log.</summary>
    public static SpriteArt Get(string name)
    {
        if (TryFind(name) is { } art)
            return art;
        Log.Warning($"no sprite is called '{name}'");
        return Known[name] = Placeholder(name);
    }

    static SpriteArt? TryFind(string name)
    {
        if (Known.TryGetValue(name, out var art))
            return art;
        foreach (var (prefix, make) in Families)
            if (name.StartsWith(prefix, StringComparison.Ordinal) && make(name[prefix.Length..]) is { } made)
                return Known[name] = made;
        return null;
    }

    static SpriteArt Placeholder(string name) => new(64, 64, (canvas, width, height) =>
    {
        using var paint = new SKPaint { Color = new SKColor(255, 0, 200), IsAntialias = true };
        canvas.DrawRect(0, 0, width, height, paint);
        paint.Color = SKColors.White;
        using var font = new SKFont { Size = 11 };
        canvas.DrawText(name, 3, height / 2, SKTextAlign.Left, font, paint);
    });
}
