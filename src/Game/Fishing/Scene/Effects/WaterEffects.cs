/*
 * Builds the scene objects that the round's effect slots show on the water. A ParticleControl
 * loads a template by folder and name when it is shown and has none alive, so the names here must
 * match those the slots ask for. It then sets the root's place and rotation again in each late
 * update, which is why movement belongs to the root's children. The jump splashes come from a
 * direct call instead, and are hidden and shown again.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>What the round shows on the water, by the names of its effect slots.</summary>
static class WaterEffects
{
    const string Folder = "Assets/AB_Prefab/Particle/";

    /// <summary>The splashes are made for this length of fish and grow with it.</summary>
    const float FishSplash = 0.30f;

    [Template(Folder + "lureFalll")]
    static SceneObject Fall()
    {
        var root = new SceneObject("lureFalll");
        WaterSplash.Make("splash", 0.26f, root);
        AddFloat(root).Add<FloatBob>();
        return root;
    }

    [Template(Folder + "basic")]
    static SceneObject Waiting()
    {
        var root = new SceneObject("basic");
        AddFloat(root).Add<FloatBob>();
        AddShadow(root);
        return root;
    }

    [Template(Folder + "bite")]
    static SceneObject Bite()
    {
        var root = new SceneObject("bite");
        AddFloat(root).Add<FloatDive>();
        return root;
    }

    [Template(Folder + ParticleControl.FightEffect)]
    static SceneObject Fight()
    {
        var root = new SceneObject(ParticleControl.FightEffect);
        var fish = root.Add<FightingFish>();
        // Neither renderer gets a model here: FightingFish sets both when it is enabled, and only
        // if a fish is hooked. With an item they stay empty.
        fish.body = new SceneObject("body", root).Add<ModelRenderer>();
        fish.mouth = new("mouth", root);
        // Foam and spray hang on the shadow because the body tilts and can be switched off in a
        // leap. The shadow is scaled to the fish's length, so their offsets are shares of it: at
        // length 2, 0.35 becomes 0.7.
        fish.shadow = new SceneObject("shadow", root).Add<ModelRenderer>();
        // both lie along its body
        var wake = new SceneObject("wake", fish.shadow.Object) { LocalPosition = new(0.35f, 0, 0) };
        wake.Add<ParticleSystem>().Style = new()
        {
            Sprite = "Particle/Foam", Rate = 48, Loops = true, Most = 90, Life = (0.6f, 1.4f), Size = (0.05f, 0.15f), Growth = 1.9f,
            Speed = (0.05f, 0.3f), Direction = new(1, 0, 0), Spread = 0.99f, Area = new(0.9f, 0.01f, 0.16f), Drag = 0.7f, From = new(255, 255, 255, 170),
        };
        wake.Add<WorldParticles>();
        var spray = new SceneObject("spray", fish.shadow.Object) { LocalPosition = new(0.45f, 0, 0) };
        spray.Add<ParticleSystem>().Style = new()
        {
            Sprite = "Particle/Drop", Rate = 34, Loops = true, Most = 60, Life = (0.4f, 0.8f), Size = (0.02f, 0.06f), Speed = (0.6f, 2),
            Spread = 0.4f, Area = new(0.8f, 0.01f, 0.2f), Gravity = new(0, -9.8f, 0), Stretch = 0.2f, To = new(235, 248, 255, 160),
        };
        spray.Add<WorldParticles>();
        return root;
    }

    [Template(Folder + "catchFish")]
    static SceneObject Catch() => WaterSplash.Make("catchFish", 0.6f);

    /// <summary>To be scaled to the fish's length.</summary>
    public static ParticleControl_FishJump JumpSplash(string name, SceneObject parent)
    {
        var splash = WaterSplash.Make(name, FishSplash, parent).Add<ParticleControl_FishJump>();
        // Hidden until Show places it and restarts its time.
        splash.Object.SetActive(false);
        return splash;
    }

    /// <summary>
    /// Returns the float, not the root, so that the caller's Add puts the motion on the float.
    /// </summary>
    static SceneObject AddFloat(SceneObject root)
    {
        var bob = new SceneObject("float", root) { LocalScale = new(2.1f) };
        bob.Add<ModelRenderer>().Model = "FLOAT";
        return bob;
    }

    static void AddShadow(SceneObject root)
    {
        var shadow = new SceneObject("shadow", root);
        // Comes before FishShadow, which looks for the renderer on its own object when created.
        shadow.Add<ModelRenderer>().Model = ShadowModel.Name;
        shadow.Add<FishShadow>();
    }
}
