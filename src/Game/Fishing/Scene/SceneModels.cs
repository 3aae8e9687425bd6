using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Fish, rods and lures as things of the fishing scene, each by the name that the tables use.</summary>
static class SceneModels
{
    const string Folder = "Assets/AB_Prefab/";

    public static void Register()
    {
        foreach (var id in FishShapes.Ids)
            Add("Fish_prefab/", $"FS_{id:000}", name => Fish(name, FishShapes.Of(id)));
        foreach (var name in GearShapes.Names("Rods"))
            Add("Rod_prefab/", name, Rod);
        foreach (var name in GearShapes.Names("Lures"))
            Add("Lure_prefab/", name, Lure);

        static void Add(string folder, string name, Func<string, SceneObject> build) => Packaged.Register($"{Folder}{folder}{name}", () => build(name));
    }

    /// <summary>The root stands on the water and faces the player; its one child is the body that jumps.</summary>
    static SceneObject Fish(string name, FishShape shape)
    {
        var root = new SceneObject(name);
        root.Add<FishMaterial>();
        var body = new SceneObject("body", root);
        body.Add<ModelRenderer>().Model = name;
        var fish = body.Add<FishBody>();
        fish.mouth = new("mouth", body);
        body.Add<FishJumpEvent>();
        var clips = body.Add<ClipPlayer>().With(JumpOf(shape));
        clips.PlaysWhenShown = false;
        return root;
    }

    static AnimationClip JumpOf(FishShape shape) => shape.Depth switch
    {
        < 0.11f => FishBody.Dance,
        > 0.22f => FishBody.Roll,
        _ => FishBody.Leap,
    };

    static SceneObject Rod(string name)
    {
        var root = new SceneObject(name);
        root.Add<ModelRenderer>().Model = name;
        root.Add<HeldRod>();
        return root;
    }

    /// <summary>Hangs by its ring. The models are a metre long.</summary>
    static SceneObject Lure(string name)
    {
        var root = new SceneObject(name);
        var body = new SceneObject("body", root) { LocalScale = new(0.38f), LocalAngles = new(0, 0, -90) };
        body.Add<ModelRenderer>().Model = name;
        return root;
    }
}
