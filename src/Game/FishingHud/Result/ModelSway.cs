using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

static class ModelSway
{
    const float Reach = 22, Time = 3.5f;

    /// <summary>It turns from side to side, so that its whole shape is seen but never only its nose or its back.</summary>
    public static void Sway(this ModelView view)
    {
        var rest = view.Rotation;
        Tweens.Value(view.Object, -Reach, Reach, angle => view.Rotation = rest + new Vector3(0, angle, 0), new(Time, 0, Eases.QuadInOut, TweenLoop.PingPong));
    }
}
