/*
 * Paints round player pictures, either a numbered animal or a plain figure for nobody. Both ways
 * run Begin, Disc and then Restore: Begin saves the canvas and makes its shorter side 100 units
 * around the middle, and Disc paints ring and ground and clips what its callback draws. For an
 * animal the callback works from back to front, with shirt, ears, head, face and hat. A row of the
 * Animals table chooses the cases that Head, Features and Hats draw.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>Twelve animals made from one head: ears, muzzle or beak, hat and colours tell them apart.</summary>
static class AvatarArt
{
    /// <summary>
    /// Eyes stands for two bumps on top of the head that carry the eyes. Features moves the eyes up
    /// there only for Face.Smile, so the two belong in the same row.
    /// </summary>
    enum Ears { None, Round, Pointed, Long, Eyes }
    enum Hat { None, Straw, Cap }
    /// <summary>
    /// Beak and Bill share one mouth shape in Features; Beak adds a white patch over the face.
    /// </summary>
    enum Face { Muzzle, Beak, Bill, Smile }

    sealed record Animal(Color Fur, Color Ground, Color Shirt, Ears Ears, Face Face, Hat Hat = Hat.None);

    /// <summary>
    /// These must stay above Animals: static fields are set in the order they are written, and the
    /// table would otherwise read colours that are not yet set.
    /// </summary>
    static readonly Color Cyan = Color.Hex("7CD6DC"), Yellow = Color.Hex("FFDB85"), Peach = Color.Hex("FFB89E"), Lime = Color.Hex("C3E6A0"),
        Lilac = Color.Hex("C9B4F5"), Ice = Color.Hex("A5D8F5"), Pink = Color.Hex("FFC4CF"), Mint = Color.Hex("A9DFCB"), Penguin = Color.Hex("4B5B82");

    /// <summary>
    /// A row's position is the number that Paint takes, so new animals belong at the end; inserting
    /// or sorting rows gives existing numbers another animal.
    /// </summary>
    static readonly Animal[] Animals =
    [
        new(Color.Hex("A9714B"), Cyan, Palette.Coral, Ears.None, Face.Muzzle, Hat.Straw),
        new(Color.Hex("F5A94E"), Yellow, Palette.Sea5, Ears.Pointed, Face.Muzzle, Hat.Cap),
        new(Color.Hex("FFF1DF"), Peach, Palette.Leaf, Ears.Round, Face.Muzzle),
        new(Color.Hex("77C65F"), Lime, Palette.Coral, Ears.Eyes, Face.Smile),
        new(Penguin, Lilac, Palette.Sea5, Ears.None, Face.Beak, Hat.Straw),
        new(Color.Hex("9DB3C1"), Ice, Palette.Leaf, Ears.None, Face.Muzzle, Hat.Cap),
        new(Color.Hex("FFFBF6"), Pink, Palette.Coral, Ears.Long, Face.Muzzle),
        new(Color.Hex("FFD347"), Yellow, Palette.Sea5, Ears.None, Face.Bill),
        new(Color.Hex("8A5844"), Mint, Palette.Leaf, Ears.None, Face.Muzzle, Hat.Straw),
        new(Color.Hex("FF8250"), Yellow, Palette.Sea5, Ears.Pointed, Face.Muzzle, Hat.Cap),
        new(Penguin.Lighter(0.12f), Ice, Palette.Sea5, Ears.None, Face.Beak),
        new(Color.Hex("BE9468"), Lime, Palette.Leaf, Ears.Round, Face.Muzzle),
    ];

    public static int Count => Animals.Length;

    /// <summary>The player's own ring is yellow.</summary>
    public static void Paint(SKCanvas canvas, float width, float height, int number, bool own)
    {
        Begin(canvas, width, height);
        var animal = Animals[number];
        Disc(canvas, animal.Ground, own, () =>
        {
            var line = animal.Fur.Darker(0.58f);
            Outlined(canvas, Shape.Oval(0, 46, 31, 18), animal.Shirt, line);
            // Moves only what follows, so the shirt keeps its place. A y in the head or hat
            // becomes 0.95 * y - 2.5: the chin at 37 comes to about 32.7 and overlaps the shirt,
            // and the top of the straw hat at -38 comes to -38.6, still inside the ground's 42.5.
            canvas.Translate(0, -2.5f);
            canvas.Scale(0.95f);
            Head(canvas, animal, line);
            Hats(canvas, animal.Hat, line);
        });
        canvas.Restore();
    }

    /// <summary>For players without a picture.</summary>
    public static void Nobody(SKCanvas canvas, float width, float height)
    {
        Begin(canvas, width, height);
        Disc(canvas, Color.Hex("BCD9E4"), false, () =>
        {
            canvas.Fill(Shape.Oval(0, 44, 31, 24), Color.Hex("7FA3B5"));
            canvas.Fill(Shape.Circle(0, -6, 18), Color.Hex("7FA3B5"));
        });
        canvas.Restore();
    }

    /// <summary>
    /// Leaves the canvas saved, so each caller must end with Restore. On 200 by 120 the scale is
    /// 1.2, and the disc of 49 units gets a radius of 58.8, just inside the shorter side.
    /// </summary>
    static void Begin(SKCanvas canvas, float width, float height)
    {
        canvas.Save();
        canvas.Translate(width / 2, height / 2);
        canvas.Scale(MathF.Min(width, height) / 100);
    }

    static void Disc(SKCanvas canvas, Color ground, bool own, Action draw)
    {
        var disc = Shape.Circle(0, 0, 49);
        canvas.Shadow(disc, 2, 2.5f, 0.22f);
        canvas.Fill(disc, own ? Palette.Sun.Darker(0.62f) : Palette.Sea7);
        // Covers all but 2 units of the darker disc; the ground at 42.5 then leaves 4.5 units of
        // this colour as the ring.
        canvas.Fill(Shape.Circle(0, 0, 47), own ? Palette.Sun : Color.White);
        var inside = Shape.Circle(0, 0, 42.5f);
        canvas.Fill(inside, ground.Lighter(0.3f), ground);
        // The clip makes shoulders and hats end at the ring; the cap's peak, for one, runs past
        // 42.5.
        canvas.Inside(inside, draw);
        // Comes after the callback and outside its clip, so that the light lies over the animal
        // like a shine on glass.
        canvas.Line(Shape.Arc(0, 0, 36, 196, 42), Color.White.WithAlpha(0.65f), 3);
    }

    /// <summary>
    /// Ears come first so that the head hides their roots, and the face comes last on top of both.
    /// </summary>
    static void Head(SKCanvas canvas, Animal animal, Color line)
    {
        var fur = animal.Fur;
        switch (animal.Ears)
        {
            case Ears.Round:
                foreach (var x in new[] { -22f, 22f })
                {
                    Outlined(canvas, Shape.Circle(x, -15, 9.5f), fur, line);
                    canvas.Fill(Shape.Circle(x, -14, 5), Color.Mix(fur, Palette.Rose, 0.25f));
                }
                break;
            case Ears.Pointed:
                Outlined(canvas, Shape.Svg("M-29,-10L-27,-30L-12,-22ZM29,-10L27,-30L12,-22Z"), fur, line);
                break;
            case Ears.Long:
                foreach (var x in new[] { -11f, 11f })
                {
                    // The turn is taken from x, so the left ear leans by -7.7 degrees and the
                    // right by 7.7, away from each other. The pivot lies near the ear's foot, and
                    // the inner ear must use the same turn and pivot to stay in line.
                    Outlined(canvas, Shape.Box(x - 6.5f, -41, 13, 36, 6.5f).Turned(x * 0.7f, x, -10), fur, line);
                    canvas.Fill(Shape.Box(x - 2.6f, -35, 5.2f, 24, 2.6f).Turned(x * 0.7f, x, -10), Palette.Rose.Lighter(0.3f));
                }
                break;
            case Ears.Eyes:
                Outlined(canvas, Shape.Circle(-16, -17, 12).Plus(Shape.Circle(16, -17, 12)), fur, line);
                break;
        }
        var head = Shape.Svg("M0,-19C24,-19,32.5,-6,32.5,9C32.5,27,22,37,0,37C-22,37,-32.5,27,-32.5,9C-32.5,-6,-24,-19,0,-19Z");
        Outlined(canvas, head, fur, line);
        Features(canvas, animal);
    }

    static void Features(SKCanvas canvas, Animal animal)
    {
        var ink = Palette.Ink;
        // Has to come before the loop, since the patch would cover eyes and cheeks.
        if (animal.Face == Face.Beak)
            canvas.Fill(Shape.Svg("M0,-4C6,-13,23,-13,23,6C23,24,14,33,0,33C-14,33,-23,24,-23,6C-23,-13,-6,-13,0,-4Z"), Color.White);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Fill(Shape.Circle(21 * side, 15, 4.6f), Color.Hex("FF6F6F").WithAlpha(0.42f));
            // The raised eyes sit on the bumps that Head draws around (±16, -17); all other faces
            // have them at (±13.5, 2).
            var (x, y) = animal.Face == Face.Smile ? (16f * side, -15f) : (13.5f * side, 2f);
            canvas.Fill(Shape.Circle(x, y, 5.2f), ink);
            // Not multiplied by side: the light comes from the upper left in both eyes, so it must
            // not be mirrored.
            canvas.Fill(Shape.Circle(x - 1.6f, y - 1.9f, 1.7f), Color.White);
        }
        switch (animal.Face)
        {
            case Face.Muzzle:
                canvas.Fill(Shape.Oval(0, 21.5f, 16, 10.5f), Color.Mix(animal.Fur, Palette.Cream, 0.68f));
                canvas.Fill(Shape.Box(-5.2f, 10.5f, 10.4f, 7, 3.2f), ink);
                canvas.Line(Shape.Svg("M-7,22Q-3.5,27,0,22.5Q3.5,27,7,22"), ink, 2.3f);
                break;
            case Face.Smile:
                canvas.Line(Shape.Svg("M-14,16Q0,28,14,16"), ink, 2.6f);
                break;
            // Takes Beak and Bill, and would also take any new Face value without a case of its
            // own.
            default:
                Outlined(canvas, Shape.Svg("M0,10Q11,10,9,16Q5,26,0,26Q-5,26,-9,16Q-11,10,0,10Z"), Color.Hex("FF9D42"), Color.Hex("9A5436"), 2);
                break;
        }
    }

    static void Hats(SKCanvas canvas, Hat hat, Color line)
    {
        if (hat == Hat.Straw)
        {
            Outlined(canvas, Shape.Svg("M-32,-13C-32,-30,-18,-38,0,-38C18,-38,32,-30,32,-13Z"), Palette.Sun, line);
            // Follows the crown because the brim, from -16 down to -4.5, has to hide the crown's
            // lower edge at -13.
            Outlined(canvas, Shape.Box(-41, -16, 82, 11.5f, 5.7f), Color.Hex("F2A83A"), line);
        }
        else if (hat == Hat.Cap)
        {
            Outlined(canvas, Shape.Svg("M-31,-11C-31,-28,-19,-35,-2,-35C15,-35,25,-27,27,-13Q-2,-20,-31,-11Z"), Palette.Coral, line);
            Outlined(canvas, Shape.Svg("M-4,-18Q20,-20,46,-9Q48,-6,44,-6L-4,-8Z"), Palette.Coral.Darker(0.12f), line);
        }
    }

    /// <summary>
    /// The line lies half inside the path, and the fill hides that half. The default of 2.6 gives a
    /// stroke of 4.16, of which 2.08 shows around the shape.
    /// </summary>
    static void Outlined(SKCanvas canvas, SKPath path, Color color, Color line, float width = 2.6f)
    {
        canvas.Line(path, line, width * 1.6f);
        canvas.Fill(path, color.Lighter(0.10f), color);
    }
}
