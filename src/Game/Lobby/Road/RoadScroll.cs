using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The road as a list to drag. Most of it is hidden at any time, so its length is told and not measured.</summary>
public sealed class RoadScroll : ScrollView
{
    public float Foot { get; set; }
    public float Head { get; set; }

    public override (Vector2 Low, Vector2 High) Bounds => (new(-Screen.Width / 2, Foot), new(Screen.Width / 2, Head));

    /// <summary>The height of the road that stands in the middle of the screen when this one is to be seen.</summary>
    float CenterFor(float height) => Math.Clamp(height, Foot + ClipSize.Y / 2, Head - ClipSize.Y / 2);

    public void JumpTo(float height)
    {
        StopMoving();
        MoveRelative(new(0, ClipCenter.Y + ClipOffset.Y - CenterFor(height)));
    }

    public void GlideTo(float height, float strength) =>
        SpringTo(Object.LocalPosition + new Vector3(0, ClipCenter.Y + ClipOffset.Y - CenterFor(height), 0), strength);
}
