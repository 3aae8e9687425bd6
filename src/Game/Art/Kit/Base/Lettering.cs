using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>
/// Letters drawn with one round pen, for the few signs that are art: grades, coins, the wordmark. Ordinary texts are labels.
/// Each is the way of the pen's middle, 100 high, standing on 0.
/// </summary>
static class Lettering
{
    static readonly Dictionary<char, (float Width, string Way)> Signs = new()
    {
        ['A'] = (72, "M0,0L36,-100L72,0M13,-33L59,-33"),
        ['B'] = (62, "M0,-100L0,0L34,0C72,0,72,-53,34,-53L0,-53M0,-100L30,-100C64,-100,64,-53,30,-53"),
        ['C'] = (66, "M66,-81C58,-93,47,-100,36,-100C12,-100,0,-78,0,-50C0,-22,12,0,36,0C47,0,58,-7,66,-19"),
        ['D'] = (66, "M0,-100L0,0L26,0C54,0,66,-22,66,-50C66,-78,54,-100,26,-100Z"),
        ['E'] = (50, "M50,-100L0,-100L0,0L50,0M0,-51L43,-51"),
        ['P'] = (60, "M0,0L0,-100L32,-100C69,-100,69,-42,32,-42L0,-42"),
        ['S'] = (62, "M58,-84C50,-95,41,-100,31,-100C11,-100,1,-88,1,-75C1,-58,16,-54,31,-51C47,-48,62,-43,62,-26C62,-10,49,0,31,0C18,0,7,-5,0,-16"),
        ['X'] = (66, "M0,-100L66,0M66,-100L0,0"),
        ['$'] = (58, "M55,-78C48,-87,39,-91,30,-91C12,-91,2,-81,2,-70C2,-56,15,-53,29,-50C45,-47,58,-43,58,-29C58,-16,46,-8,30,-8C18,-8,7,-13,0,-22M29,-108L29,-91M29,-8L29,8"),
        ['1'] = (24, "M0,-80L24,-100L24,0"),
        ['2'] = (56, "M2,-76C4,-92,14,-100,28,-100C44,-100,54,-90,54,-76C54,-54,26,-34,0,0L56,0"),
        ['3'] = (56, "M3,-82C8,-94,17,-100,28,-100C43,-100,53,-90,53,-77C53,-63,43,-54,24,-54C44,-54,56,-43,56,-27C56,-11,44,0,28,0C15,0,5,-7,0,-19"),
        ['!'] = (0.1f, "M0,-100L0,-36M0,0L0.1,0"),
        ['?'] = (54, "M0,-78C3,-92,13,-100,27,-100C43,-100,54,-90,54,-76C54,-55,27,-56,27,-34M27,0L27.1,0"),
        ['L'] = (44, "M0,-100L0,0L44,0"),
        ['R'] = (58, "M0,0L0,-100L30,-100C66,-100,66,-45,30,-45L0,-45M30,-45L58,0"),
        ['T'] = (56, "M0,-100L56,-100M28,-100L28,0"),
    };

    /// <summary>The way of the pen for a word whose middle lies at x, y. The height is measured between the pen's middles.</summary>
    public static SKPath Word(string text, float x, float y, float height, float gap = 44)
    {
        using var builder = new SKPathBuilder();
        var at = 0f;
        foreach (var sign in text)
        {
            var (width, way) = Signs[sign];
            builder.AddPath(Shape.Svg(way), at, 0);
            at += width + gap;
        }
        using var word = builder.Detach();
        var scale = height / 100;
        return word.Moved(-(at - gap) / 2, 50).Scaled(scale).Moved(x, y);
    }

    /// <summary>One sign, standing on 0 with its left end at 0.</summary>
    public static (SKPath Way, float Width) Sign(char sign, float height)
    {
        var (width, way) = Signs[sign];
        return (Shape.Svg(way).Scaled(height / 100), width * height / 100);
    }
}
