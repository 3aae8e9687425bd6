using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A slot for one effect: makes it when it is first shown and keeps it on its anchor.</summary>
public sealed class ParticleControl : Component
{
    const string Folder = "Assets/AB_Prefab/Particle/";

    /// <summary>Showing this one also shows the hooked fish.</summary>
    public const string FightEffect = "particle-H_";

    /// <summary>What it follows.</summary>
    public SceneObject? pos;

    /// <summary>The template's name.</summary>
    public string particlePrefab = "";

    SceneObject? particleObject;

    public void Show()
    {
        if (particleObject.Alive() is null)
        {
            particleObject = AssetBundleMgr.LoadABPrefab(Folder, particlePrefab, Object);
            particleObject.SetLayerRecursively(Object.Layer);
        }
        Follow();
        if (particlePrefab != FightEffect)
            return;
        // a quick bite comes while the float still dances
        ParticleManager.Instance?.lureFalll.DestroyParticle();
        Fish_Preview.Instance?.ShowOnBattleFishOrItem();
    }

    public void DestroyParticle()
    {
        Objects.DestroyNow(particleObject);
        particleObject = null;
    }

    /// <summary>A fish in the air leaves no wake.</summary>
    public void ShowByJump(bool bShow) => particleObject?.SetActive(bShow);

    public override void LateUpdate() => Follow();

    void Follow()
    {
        if (particleObject is not null && pos.Alive() is { } anchor)
            (particleObject.Position, particleObject.Rotation) = (anchor.Position, Quaternion.Identity);
    }
}
