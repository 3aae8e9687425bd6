/*
 * Checks the parts of drawing that are plain reckoning: text widths, the fit of the virtual screen
 * into a window, the packing of letters and sprites into pages, the search for changed screen
 * parts, and the decoding of pictures. The tests share nothing but a text style. The packing tests
 * feed random sizes from a fixed seed, so a failure comes back on each run, and they check places
 * against a record of their own rather than against the page's.
 */
using System.Numerics;
using Ostrelle.Engine;
using SkiaSharp;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>What drawing works out by itself, without a window.</summary>
public class DrawingTest
{
    static readonly TextStyle Style = new(20, Color.White);

    [Theory]
    [InlineData("Reel", "Réel")] // the mark lies over the same letter
    [InlineData("12:30", "47:59")] // a running clock stands still
    [InlineData("釣り", "釣り\u200B")]
    public void Texts_that_must_be_equally_wide(string one, string other) =>
        Assert.Equal(Fonts.Measure(one, Style), Fonts.Measure(other, Style), 0.01f);

    [Fact]
    public void Width_grows_with_size_and_letters()
    {
        var width = Fonts.Measure("Ostrelle", Style);
        Assert.InRange(width, 60, 100);
        Assert.Equal(width * 2, Fonts.Measure("Ostrelle", Style with { Size = 40 }), 0.01f);
        // The word written twice is exactly twice as wide, so the joint between the two adds no
        // width of its own.
        Assert.Equal(width * 2, Fonts.Measure("OstrelleOstrelle", Style), 0.01f);
    }

    [Theory]
    [InlineData(640, 960, 320, 480, 0, 0)]
    [InlineData(1280, 960, 640, 480, 0, 0)] // bars at the sides
    [InlineData(1280, 960, 320, 0, -320, 480)]
    [InlineData(640, 2000, 640, 1480, 320, -480)] // above and below
    public void Pointers_land_in_virtual_units(int width, int height, float x, float y, float virtualX, float virtualY)
    {
        // Virtual units start at the middle of the screen and count upwards, while pointers count
        // down from the top. In a window of 1280 by 960 the view is 640 wide with bars of 320, so
        // the pointer (320, 0) is its upper left corner, (-320, 480).
        var found = ScreenView.Fit(width, height).ToVirtual(new Vector2(x, y), height);
        Assert.Equal(virtualX, found.X, 0.5f);
        Assert.Equal(virtualY, found.Y, 0.5f);
    }

    [Fact]
    public void Letters_never_overlap_and_fill_their_page()
    {
        var random = new Random(4);
        var page = new LetterPage(512, 512, firstRow: 100);
        var placed = new List<SKRectI>();
        for (var letter = 0; letter < 2000; letter++)
        {
            // The upper bounds are exclusive, so letters are 4 to 39 wide and 8 to 39 high. Two
            // thousand of them cover nearly four times the page, which makes sure that it fills
            // up.
            var (width, height) = (random.Next(4, 40), random.Next(8, 40));
            // A letter that finds no room is skipped, but the loop goes on, as a smaller one may
            // still fit.
            if (!page.TryAdd(width, height, out var left, out var top))
                continue;
            var room = SKRectI.Create(left, top, width, height);
            // The page is 512 rows high and begins at row 100, so places reach from row 100 up to
            // row 612.
            Assert.True(SKRectI.Create(0, 100, 512, 512).Contains(room));
            Assert.DoesNotContain(placed, other => other.IntersectsWith(room));
            placed.Add(room);
        }
        Assert.InRange(placed.Sum(room => room.Width * room.Height), 512 * 512 * 0.8, 512 * 512);
    }

    [Fact]
    public void A_full_page_makes_room_where_nothing_was_shown_for_longest()
    {
        var random = new Random(4);
        var page = new SpritePage(512, 512);
        // What should be on the page, in the order it was put there; Clear has to name the sprites
        // it throws out in that same order.
        var kept = new List<(PaintedSprite Sprite, SKRectI Room)>();
        for (var frame = 1; frame <= 2000; frame++)
        {
            var (width, height) = (random.Next(4, 200), random.Next(4, 200));
            var place = page.Find(width, height);
            var room = SKRectI.Create(place.Left, place.Top, width, height);
            Assert.True(SKRectI.Create(512, 512).Contains(room));
            // The room must be cleared before Put, or old and new sprites would overlap.
            var gone = page.Clear(place, width, height);
            Assert.Equal(kept.Where(old => old.Room.IntersectsWith(room)).Select(old => old.Sprite), gone);
            // LastUse is the frame a sprite was put in. In frame 10 those of frame 8 and earlier
            // may go, but the one of frame 9 must stay.
            Assert.All(gone, old => Assert.InRange(old.LastUse, 1, frame - 2)); // what a screen has just got stays
            kept.RemoveAll(old => gone.Contains(old.Sprite));
            // The sprite is two pixels narrower and lower than the room it was given.
            var sprite = new PaintedSprite(width - 2, height - 2, 1, null, 0, place.Left, place.Top, default) { LastUse = frame };
            page.Put(sprite);
            kept.Add((sprite, room));
        }
        Assert.InRange(kept.Sum(old => old.Room.Width * old.Room.Height), 512 * 512 * 0.6, 512 * 512);
        // A sprite wider than the page can have no place, which Find tells by the highest possible
        // LastUse.
        Assert.Equal(long.MaxValue, page.Find(513, 10).LastUse);
    }

    [Fact]
    public void Only_what_changed_is_drawn_again()
    {
        var view = new ScreenView(Left: 80, Bottom: 40, Width: 640, Height: 960);
        // The whole view has 614,400 pixels. The bars at the left (80) and bottom (40) may be
        // drawn along with it, which gives at most 720,000.
        const int seen = 640 * 960, withBars = 720 * 1000;
        var changed = new ChangedParts();
        Assert.InRange(Area(0), seen, withBars);
        Assert.Empty(Draw(0));
        var moved = Draw(0.1f); // from pixel 400 on to pixel 432 on
        // Both the place that was left and the new one must be drawn again: 401 and 430 lie in the
        // old square, 433 and 462 in the new. Row 530 runs through both, as they reach from 520 to
        // 568.
        foreach (var corner in (int[])[401, 430, 433, 462])
            Assert.Contains(moved, part => part.Left <= corner && corner < part.Left + part.Width && part.Bottom <= 530 && 530 < part.Bottom + part.Height);
        // Moving back touches pixels 400 to 464, 64 by 48; the lower bound leaves two columns for
        // rounding, the upper one is a twentieth of the view.
        Assert.InRange(Area(0), 62 * 48, seen / 20);
        changed.Forget();
        Assert.InRange(Area(0), seen, withBars);

        float Area(float x) => Draw(x).Sum(part => part.Width * part.Height);

        // Each call is one frame and is compared with the call before, also when it comes through
        // Area, so the order of the asserts matters.
        IReadOnlyList<PixelClip> Draw(float x)
        {
            changed.Begin(view);
            changed.Add(Quad(-1, -1, 2), new(view.Left, view.Bottom, view.Width, view.Height), isPainted: true);
            changed.Add(Quad(x, 0, 0.1f), new(view.Left, view.Bottom, view.Width, view.Height), isPainted: true);
            return changed.Find();
        }

        // Corners are in clip space, from -1 to 1 across the view. A size of 0.1 is thus 32 pixels
        // wide and 48 high, and x = 0 is pixel 80 + 320 = 400.
        static Corner[] Quad(float x, float y, float size) =>
            [.. (((int, int)[])[(0, 1), (0, 0), (1, 0), (1, 1)]).Select(at => new Corner(new Vector2(x + at.Item1 * size, y + at.Item2 * size), default, 0))];
    }

    [Fact]
    public void Only_sound_pictures_are_taken()
    {
        Assert.Equal(new(30, 20), PictureLoader.Decode(Encode(30, 20, SKEncodedImageFormat.Png))?.Info.Size);
        // A picture that is too large may come back smaller in the same proportions, here at half
        // its width and height.
        Assert.Equal(new(1024, 256), PictureLoader.Decode(Encode(2048, 512, SKEncodedImageFormat.Jpeg))?.Info.Size);
        Assert.Null(PictureLoader.Decode(Encode(30, 20, SKEncodedImageFormat.Webp)));
        Assert.Null(PictureLoader.Decode(Encode(5000, 4000, SKEncodedImageFormat.Png)));
        Assert.Null(PictureLoader.Decode([]));
        Assert.Null(PictureLoader.Decode("<html>not found</html>"u8.ToArray()));
        // A picture cut off after 200 bytes still has a proper beginning, yet gives null and not a
        // half-filled bitmap.
        Assert.Null(PictureLoader.Decode(Encode(300, 200, SKEncodedImageFormat.Png)[..200]));
    }

    /// <summary>
    /// Draws a diagonal from the upper left corner, so that the picture is not one even colour.
    /// </summary>
    static byte[] Encode(int width, int height, SKEncodedImageFormat format)
    {
        using var picture = new SKBitmap(width, height);
        for (var x = 0; x < Math.Min(width, height); x++)
            picture.SetPixel(x, x, SKColors.Coral);
        using var data = picture.Encode(format, 90);
        return data.ToArray();
    }
}
