/*
 * Checks where a wrapping label breaks its lines in several languages. Each case gives a text, a
 * piece of text whose measured width becomes the width of the label, and the expected lines joined
 * by a bar. The label draws into Page, which keeps the lines it is handed and throws on any other
 * kind of drawing.
 */
using System.Numerics;
using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

public class LabelTest : EngineTest
{
    /// <summary>The label is as wide as <paramref name="room"/>, so that any font will do.</summary>
    [Theory]
    [InlineData("one two three four five six", "one two three four five", "one two three|four five six")]
    [InlineData("고운 이름을 골라 주세요", "고운 이름을 골", "고운 이름을|골라 주세요")]
    [InlineData("満タン！炎を引くと始まりです。", "満タン！炎を引くと始まり", "満タン！|炎を引くと始まりです。")]
    [InlineData("予備があります。もう一度どうぞ", "予備があります。もう一", "予備があります。|もう一度どうぞ")]
    [InlineData("现在就抛竿吗？！等一等。", "现在就抛竿吗？", "现在就抛竿|吗？！等一等。")]
    [InlineData("遠方寄來的信寫著「祝你中大魚」", "遠方寄來的信寫著「", "遠方寄來的信寫著|「祝你中大魚」")]
    [InlineData("买下它需要花掉你50张钞票", "买下它需要花掉你50", "买下它需要花掉你|50张钞票")]
    [InlineData("毎日エネルギーが届きます", "毎日エネルギ", "毎日|エネルギーが|届きます")]
    [InlineData("ライバル\u200Bリーグ", "ライバルリー", "ライバル|リーグ")]
    [InlineData("Un poisson porc-épic vient ?", "Un poisson porc-ép", "Un poisson porc-|épic vient ?")]
    [InlineData("Combien de poissons ?", "Combien de poissons", "Combien de|poissons ?")]
    public void Lines_break_where_a_reader_would_pause(string text, string room, string lines)
    {
        var label = new SceneObject("label").Add<Label>();
        // The extra unit keeps rounding from pushing out a line that just fits.
        label.SetSize(Fonts.Measure(room, label.Style) + 1, 0);
        (label.Wraps, label.Text) = (true, text);
        var page = new Page();
        label.Draw(page);
        // Lines are not simply filled up: there is room for "one two three four five", yet the
        // break comes after "three", which leaves two lines of like length. Signs stay with their
        // word, so "Combien de poissons ?" breaks before "poissons" although that word alone would
        // still fit.
        Assert.Equal(lines, string.Join('|', page.Lines));
    }

    sealed class Page : IPainter2D
    {
        public List<string> Lines { get; } = [];

        public void Text(ReadOnlySpan<char> line, TextStyle style, in Matrix3x2 place, Color tint, TextAlign align) => Lines.Add(line.ToString());
        public void Sprite(SpriteArt art, in Matrix3x2 place, float width, float height, Color tint, in Part part) => throw new NotSupportedException();
        public void Picture(Texture texture, in Matrix3x2 place, float width, float height, Color tint) => throw new NotSupportedException();
        public void Fill(in Matrix3x2 place, float width, float height, Color color) => throw new NotSupportedException();
        public void PushClip(float left, float bottom, float right, float top) => throw new NotSupportedException();
        public void PopClip() => throw new NotSupportedException();
    }
}
