/*
 * Checks that a closed panel leaves the UI at once while its picture fades, and that renewed art
 * is blended with the old in the same way. The constructor opens one window with a white paper in
 * it; the tests close it or renew a sprite, step the game loop and draw. Drawing goes to Page,
 * which paints nothing but records alphas and arts in the order they arrive, so the lists show
 * both strength and stacking. The flags and pictures used here are static, so Dispose has to put
 * them back.
 */
using System.Numerics;
using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>A closed window is gone at once, and only its picture fades.</summary>
public sealed class AfterimageTest : EngineTest, IDisposable
{
    readonly Panel window;

    public AfterimageTest()
    {
        PaintAhead.HasPainter = true;
        window = new SceneObject("window").Add<Panel>();
        (window.Rises, window.Leaves, window.Layer) = (true, new(0.1f), 5);
        var paper = new SceneObject("paper", window.Object).Add<Veil>();
        paper.SetSize(200, 100);
        paper.TakesInput = true;
        GameLoop.Step();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_closed_window_fades_without_being_there(bool isDestroyed)
    {
        Assert.Equal([255], Draw());
        if (isDestroyed)
            Objects.DestroyNow(window.Object);
        else
            window.Object.SetActive(false);

        Assert.Empty(UiTree.OpenPanels);
        Assert.Null(UiTree.Hit(Vector2.Zero));
        // No frame has passed since the closing, so the picture is still at full strength,
        // although the window is already gone from the tree.
        Assert.Equal([255], Draw());
        GameLoop.Step(2);
        // Two frames into a leave of 0.1 s the paper is part faded, neither 0 nor 255; three more
        // frames outlast the 0.1 s.
        Assert.InRange(Assert.Single(Draw()), 1, 254);
        GameLoop.Step(3);
        Assert.Empty(Draw());
    }

    /// <summary>What is opened later lies over it, what was open before it beneath.</summary>
    [Theory]
    [InlineData(4, new[] { 10, 255 })]
    [InlineData(5, new[] { 255, 10 })]
    [InlineData(6, new[] { 255, 10 })]
    public void It_keeps_its_place_among_the_others(int layer, int[] alphas)
    {
        Draw();
        window.Object.SetActive(false);
        var next = new SceneObject("next").Add<Panel>();
        (next.Rises, next.Layer) = (true, layer);
        // The panel was added before its layer was set, so it is switched off and on to open anew
        // with the layer in place, and later than the window.
        next.Object.SetActive(false);
        next.Object.SetActive(true);
        var paper = new SceneObject("paper", next.Object).Add<Veil>();
        paper.SetSize(1, 1);
        paper.Color = Color.White with { A = 10 };
        // What is drawn first lies beneath. With layer 4 the new paper (10) comes before the
        // picture of the window on layer 5 (255); with 5 or 6 it comes after.
        Assert.Equal(alphas, Draw());
    }

    [Fact]
    public void Art_that_is_painted_anew_melts_over_the_old()
    {
        var old = new SpriteArt(10, 10, static (_, _, _) => { });
        Sprites.Register("changing", old);
        var picture = new SceneObject("picture", window.Object).Add<Sprite>();
        picture.Name = "changing";
        picture.SetSize(10, 10);
        Assert.Same(old, Assert.Single(DrawPage().Arts));

        Sprite.Renew("changing", 0.1f);
        var both = DrawPage().Arts;
        // The new art is drawn first and the old one over it, so what fades away is the old.
        Assert.Equal([false, true], both.Select(art => ReferenceEquals(art, old)));
        GameLoop.Step(5);
        Assert.Same(both[0], Assert.Single(DrawPage().Arts));
    }

    static List<int> Draw() => DrawPage().Alphas;

    static Page DrawPage()
    {
        var page = new Page();
        UiTree.Draw(page);
        return page;
    }

    /// <summary>
    /// This hides the base method instead of overriding it. Naming IDisposable again on the class
    /// makes the test runner's call land here, so base.Dispose has to be called by hand or the
    /// engine would not be reset.
    /// </summary>
    public new void Dispose()
    {
        PaintAhead.HasPainter = false;
        Afterimage.Forget();
        base.Dispose();
    }

    sealed class Page : IPainter2D
    {
        public List<int> Alphas { get; } = [];
        public List<SpriteArt> Arts { get; } = [];

        public void Fill(in Matrix3x2 place, float width, float height, Color color) => Alphas.Add(color.A);
        public void Text(ReadOnlySpan<char> line, TextStyle style, in Matrix3x2 place, Color tint, TextAlign align) => throw new NotSupportedException();
        public void Sprite(SpriteArt art, in Matrix3x2 place, float width, float height, Color tint, in Part part) => Arts.Add(art);
        public void Picture(Texture texture, in Matrix3x2 place, float width, float height, Color tint) => throw new NotSupportedException();
        public void PushClip(float left, float bottom, float right, float top) => throw new NotSupportedException();
        public void PopClip() => throw new NotSupportedException();
    }
}
