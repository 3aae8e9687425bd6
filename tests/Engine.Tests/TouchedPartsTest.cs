/*
 * Checks how TouchedParts divides a picture of 500 by 700 pixels into parts that world boxes touch
 * and parts they don't. One theory adds a box, divides the picture and compares the parts with
 * random points of the box, put on the picture by Pixel. The other asks Find where a small thing
 * lies in relation to a touched box. Begin comes before Add, and Add before Divide or Find.
 */
using System.Numerics;
using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

public class TouchedPartsTest
{
    const int Width = 500, Height = 700;

    static readonly ViewPoint View = new(Matrix4x4.CreateTranslation(0, 1, 0), 60, Width / (float)Height);

    /// <summary>Boxes in the game's world; the camera stands at 0, 1, 0 and looks along z.</summary>
    [Theory]
    [InlineData("far ahead", -1, 0, 9, 0, 2, 12)]
    [InlineData("half beside the picture", 1, 0.5f, 3, 6, 1, 4)]
    [InlineData("an arm that comes from behind the camera", 0.2f, 0.2f, -1, 0.5f, 0.6f, 2)]
    [InlineData("behind the camera", -1, 0, -5, 1, 2, -4)]
    public void Every_point_of_a_box_that_is_seen_lies_in_a_touched_part(string where, float left, float low, float near, float right, float high, float far)
    {
        var box = new Bounds(new(left, low, near), new(right, high, far));
        var parts = new TouchedParts();
        parts.Begin(View, Width, Height);
        parts.Add([.. Enumerable.Range(0, 8).Select(box.Corner)]);
        var (touched, others) = parts.Divide();

        // The parts together have as many pixels as the picture, so none may be lost or counted
        // twice.
        Assert.Equal(Width * Height, touched.Concat(others).Sum(part => part.Width * part.Height));
        // Points outside the picture become null, and OfType drops them.
        var seen = Inside(box).Select(Pixel).OfType<Vector2>().ToList();
        // A box with no visible point must touch nothing, which rules out simply marking the whole
        // picture.
        Assert.Equal(seen.Count > 0, touched.Count > 0);
        Assert.All(seen, pixel => Assert.True(touched.Any(part => Holds(part, pixel)) && !others.Any(part => Holds(part, pixel)), $"{where}: {pixel}"));
    }

    /// <summary>
    /// The thing is 0.4 wide. In the third case it spans x / z from -0.8 / 3 = -0.27 to -0.4 / 3.2
    /// = -0.13, and the touched box begins at -0.4 / 2.5 = -0.16, so it lies on both. The second
    /// case ends at -0.7 / 3.2 = -0.22 and stays beside.
    /// </summary>
    [Theory]
    [InlineData(-0.2f, 0.8f, 3, true, false)]
    [InlineData(-1.1f, 0.8f, 3, false, true)]
    [InlineData(-0.8f, 0.8f, 3, true, true)]
    [InlineData(-0.2f, -2, 3, false, false)] // under water
    [InlineData(-0.2f, 0.8f, -3, false, false)] // behind the camera
    public void It_is_known_whether_a_thing_lies_on_touched_parts_or_beside_them(float x, float y, float z, bool isOn, bool isBeside)
    {
        var parts = new TouchedParts();
        parts.Begin(View, Width, Height, lowest: -1);
        parts.Add(new Bounds(new(-0.4f, 0.6f, 2.5f), new(0.4f, 1.4f, 3.5f)));
        Assert.Equal((isOn, isBeside), parts.Find(new Box(new(x, y, z), new(x + 0.4f, y + 0.4f, z + 0.2f))));
    }

    /// <summary>
    /// A thing with nothing to draw; it tells its extent through Touch alone.
    /// </summary>
    sealed class Box(Vector3 low, Vector3 high) : WorldThing
    {
        internal override void Draw(in WorldRound round)
        {
        }

        internal override void Touch(TouchedParts parts) => parts.Add(new Bounds(low, high));
    }

    static IEnumerable<Vector3> Inside(Bounds box)
    {
        // The fixed seed gives the same 2000 points in each run.
        var luck = new Random(1);
        return Enumerable.Range(0, 2000).Select(_ => box.Low + box.Size * new Vector3(luck.NextSingle(), luck.NextSingle(), luck.NextSingle()));
    }

    static Vector2? Pixel(Vector3 point)
    {
        var seen = Vector4.Transform(Vector3.Transform(point, ViewPoint.ToPicture), View.View * View.Projection);
        // Dividing by W gives -1 to 1, which is moved to 0 to 1 and stretched to pixels; a point
        // straight ahead lands on 250, 350.
        var pixel = (new Vector2(seen.X, seen.Y) / seen.W + Vector2.One) / 2 * new Vector2(Width, Height);
        // Behind the camera W is negative and the division would mirror the point into the
        // picture, so W is checked as well. A W of 0 gives no exception with floats and is turned
        // away here.
        return seen.W >= ViewPoint.Near && pixel is { X: >= 0 and < Width, Y: >= 0 and < Height } ? pixel : null;
    }

    /// <summary>
    /// Left and bottom edges belong to the part, right and top edges don't, so neighbours never
    /// share a pixel.
    /// </summary>
    static bool Holds(PixelClip part, Vector2 pixel) =>
        pixel.X >= part.Left && pixel.X < part.Left + part.Width && pixel.Y >= part.Bottom && pixel.Y < part.Bottom + part.Height;
}
