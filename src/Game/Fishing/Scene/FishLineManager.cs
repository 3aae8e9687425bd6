using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The line's middle point. With it the round begins.</summary>
public sealed partial class FishLineManager : Component
{
    public static FishLineManager? Instance => Living<FishLineManager>.One;

    public SceneObject rodEdge = null!, linePoint = null!;
    public LineData? lineData;

    public override void Start()
    {
        SetLineType();
        ResetLinePoint();
        StateManager.Instance!.ChangeState(eState.Idle);
    }

    public void SetLineType() => lineData = Player.Instance.GetEquippedLineData();
    public void ResetLinePoint() { }

    /// <summary>2 puts the point at the target, 3 only moves it to the target's depth.</summary>
    public void SetLinePoint(int v, Vector3 target) { }
}
