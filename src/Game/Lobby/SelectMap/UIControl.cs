using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Stands in a scene and starts and ends its interface.</summary>
public abstract class UIControl : Component
{
    public SceneObject uiObject { get; set; } = null!;

    public abstract void StartUI();
    public abstract void EndUI();
}
