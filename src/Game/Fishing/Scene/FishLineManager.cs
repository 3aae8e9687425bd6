using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The line's middle point. With it the round begins.</summary>
public sealed class FishLineManager : Component
{
    public static FishLineManager? Instance => Living<FishLineManager>.One;

    public SceneObject rodEdge = null!;

    /// <summary>Where the line's belly is drawn to; the line itself decides how far it gives way.</summary>
    public SceneObject linePoint = null!;

    public LineData? lineData { get; private set; }

    public override void Start()
    {
        SetLineType();
        ResetLinePoint();
        StateManager.Instance!.ChangeState(eState.Idle);
    }

    public void SetLineType() => lineData = Player.Instance.GetEquippedLineData();

    /// <summary>The line hangs straight from the rod.</summary>
    public void ResetLinePoint()
    {
        linePoint.SetParent(rodEdge);
        linePoint.LocalPosition = default;
    }

    /// <summary>2 puts the point at the target, 3 only moves it to the target's depth.</summary>
    public void SetLinePoint(int v, Vector3 target)
    {
        linePoint.SetParent(Object, keepWorldPlace: true);
        if (v == 2)
            linePoint.Position = target;
        else if (v == 3)
            linePoint.Position = linePoint.Position with { Z = target.Z };
    }
}
