using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Comes to the middle: at once (0), from the left (1) or from the right (2).</summary>
public sealed class FIshTankPointMove : Component
{
    const float Outside = 800, Time = 0.3f;

    public void SetMove(int dir)
    {
        var from = dir switch { 1 => -Outside, 2 => Outside, _ => 0 };
        Tweens.StopTree(Object);
        Move(from);
        if (from != 0)
            Tweens.Value(Object, from, 0, Move, new(Time, 0, Eases.QuadOut));
    }

    void Move(float x) => Object.LocalPosition = Object.LocalPosition with { X = x };
}
