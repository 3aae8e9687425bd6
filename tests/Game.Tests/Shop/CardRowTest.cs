/*
 * Builds a row of six cards, sends it wheel notches with a set number of ticks between them, and
 * checks which card is nearest after 80 ticks more. The engine's loop is global, so it is reset
 * before the row is built and again after the case.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

public sealed class CardRowTest : IDisposable
{
    readonly CardRow row;

    public CardRowTest()
    {
        GameLoop.Reset();
        row = new SceneObject("Cards").Add<CardRow>();
        row.ClipSize = new(640, 400);
        for (var i = 0; i < 6; i++)
            new SceneObject($"Card_{i}", row.Object) { LocalPosition = new(i * CardRow.Pitch, 0, 0) }.Add<Widget>();
        row.JumpTo(0);
        Input.Post(new(InputKind.PointerMove, default));
        GameLoop.Step();
    }

    public void Dispose() => GameLoop.Reset();

    /// <summary>However quickly they follow each other, and whatever part of a notch a touch pad sends.</summary>
    [Theory]
    [InlineData(1, 3, -1f, 3)]
    [InlineData(4, 3, -1f, 3)]
    [InlineData(2, 6, -0.5f, 3)]
    [InlineData(2, 9, -1f, 5)]
    public void Each_notch_of_the_wheel_turns_a_card(int ticksBetween, int turns, float notch, int card)
    {
        for (; turns > 0; turns--)
        {
            Input.Post(new(InputKind.Wheel, new(0, notch)));
            GameLoop.Step(ticksBetween);
        }
        // Six half notches add up to card 3, and nine whole ones end at 5, the last index of six
        // cards.
        GameLoop.Step(80);
        Assert.Equal(card, row.Nearest);
    }
}
