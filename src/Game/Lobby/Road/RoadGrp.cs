/*
 * Holds the objects of the quest road together; they are set when it is made and cannot be
 * replaced afterwards.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What the quest road consists of.</summary>
public sealed class RoadGrp
{
    public SceneObject root { get; init; } = null!;
    public SceneObject mapBg { get; init; } = null!;
    public SceneObject goStageGrp { get; init; } = null!;
    public RoadNext next { get; init; } = null!;
    public RoadScroll scrollView { get; init; } = null!;
}
