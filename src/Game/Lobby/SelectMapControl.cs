using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Stands in the lobby scene and ends it.</summary>
public sealed partial class SelectMapControl : Component
{
    public void EndUI() => Scenes.Unload("SceneMapSelect_New");
}
