using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Shows a piece of the road only while it is near the screen.</summary>
public sealed class CheckRoadPatternView : Component
{
    public SceneObject Container { get; set; } = null!;
    public float Height { get; set; }

    /// <summary>How far beyond the screen's edge it is shown already, so that it is painted before it is seen.</summary>
    public float Margin { get; set; }

    public override void OnEnabled() => Update();

    public override void Update()
    {
        var foot = Object.Position.Y;
        Container.SetActive(foot < Screen.Height / 2 + Margin && foot + Height > -Screen.Height / 2 - Margin);
    }
}
