using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The menu of the quest road.</summary>
public sealed partial class Class_RoadGrp : Component
{
    public SceneObject root = null!;
}
