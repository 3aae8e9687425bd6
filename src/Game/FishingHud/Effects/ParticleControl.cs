using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>One effect, kept on its anchor.</summary>
public sealed partial class ParticleControl : Component
{
    /// <summary>What it follows.</summary>
    public SceneObject? pos;

    /// <summary>Showing "particle-H_" also shows the hooked fish.</summary>
    public string particlePrefab = "";

    public void Show()
    {
        if (particlePrefab == "particle-H_")
            Fish_Preview.Instance?.ShowOnBattleFishOrItem();
    }

    public void Hide() { }
    public void DestroyParticle() { }
    public void ShowByJump(bool bShow) { }
}
