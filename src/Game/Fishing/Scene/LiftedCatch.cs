using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>A catch on the line: it hangs by its mouth, and a fish beats with its tail until it tires.</summary>
sealed class LiftedCatch : Component
{
    /// <summary>Things that only the lifting camera sees, and things that it must not see.</summary>
    public const int Layer = 3, TackleLayer = 2;

    Spine? spine;
    float time, wave;

    /// <summary>What the hook has caught hangs below the lure.</summary>
    const float LureLength = 0.24f;

    public static string ModelOf(int id) => $"LANDED_{id:000}";

    public static SceneObject Fish(int id, float length, SceneObject hook)
    {
        var (root, fish) = Hang(ModelOf(id), new(0, -12, -90), length, hook);
        var hanging = fish.Add<LiftedCatch>();
        fish.Get<ModelRenderer>()!.Spine = hanging.spine = new();
        hanging.wave = FishShapes.Of(id).Wave;
        hanging.Update();
        return root;
    }

    public static SceneObject Item(string name, SceneObject hook)
    {
        var (root, item) = Hang(name, new(0, 204, 0), 0.55f, hook);
        item.LocalPosition += new Vector3(0, -0.3f, 0);
        return root;
    }

    public override void OnEnabled() => time = 0;

    public override void Update()
    {
        time += GameTime.Delta;
        var strength = 0.18f + 0.8f * MathF.Exp(-time * 0.9f);
        spine!.Swim(0.30f + 0.55f * strength * MathF.Sin(time * 11), 0.09f * wave * strength, time * 15);
    }

    static (SceneObject Root, SceneObject Catch) Hang(string model, Vector3 angles, float size, SceneObject hook)
    {
        var root = new SceneObject("catch", hook);
        if (LureManager.Instance?.lureData is { } lure)
            AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Lure_prefab/", lure.abPrefabPath, root).LocalScale = new(0.7f);
        var thing = new SceneObject(model, root) { LocalPosition = new(0, -LureLength, 0), LocalAngles = angles, LocalScale = new(size) };
        thing.Add<ModelRenderer>().Model = model;
        root.SetLayerRecursively(hook.Layer);
        return (root, thing);
    }
}
