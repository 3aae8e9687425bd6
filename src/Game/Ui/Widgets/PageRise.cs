using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What lies on a page comes up a little when it opens; its ground and the bar along its top keep their places.</summary>
sealed class PageRise : Tween
{
    const float Way = 60;

    float offset;

    public SceneObject[] Still { get; set; } = [];

    protected override void OnUpdate(float factor, bool isFinished)
    {
        var change = new Vector3(0, Way * (factor - 1) - offset, 0);
        offset += change.Y;
        Object.LocalPosition += change;
        foreach (var piece in Still)
            piece.LocalPosition -= change;
    }
}
