/*
 * Hands Models a builder under each name: two for a fish, one for each piece of gear, and the
 * fixed ones in Single. Register passes functions and builds no model itself, so shapes are looked
 * up when a builder runs.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Makes the game's models known by the names that its tables use.</summary>
public static class ModelArt
{
    const int SkinSize = 1024;

    /// <summary>Out of the water, under the lamp.</summary>
    const float WetGloss = 1.35f;

    static readonly Dictionary<string, Func<Model>> Single = new()
    {
        ["HAND"] = HandModel.Build,
        ["FLOAT"] = FloatModel.Build,
        ["HOOK"] = HookModel.Build,
        ["FS_900"] = FindModels.Can,
        ["FS_901"] = FindModels.Pearl,
        ["FS_902"] = FindModels.TreasureBox,
        ["FS_903"] = FindModels.Bottle,
        ["Can"] = FindModels.Can,
        ["Pearl"] = FindModels.Pearl,
        ["TreasureBox"] = FindModels.TreasureBox,
        ["Bottle"] = FindModels.Bottle,
    };

    public static void Register()
    {
        foreach (var id in FishShapes.Ids)
        {
            // Shared by the fish's two models, so that the costly skin is made on first use and
            // then kept.
            var skin = new Lazy<Material>(() => FishModel.Skin(FishShapes.Of(id), SkinSize));
            Models.Register($"FS_{id:000}", () => FishModel.Build(FishShapes.Of(id), skin.Value));
            // The landed fish gets changed copies of shape and material; the shared skin keeps its
            // own gloss.
            Models.Register($"LANDED_{id:000}", () => FishModel.Build(Gaping(FishShapes.Of(id)), skin.Value with { Gloss = WetGloss }));
        }
        Register<RodShape>("Rods", RodModel.Build);
        Register<SpoolShape>("Lines", SpoolModel.Build);
        Register<LureShape>("Lures", LureModel.Build);
        foreach (var (name, build) in Single)
            Models.Register(name, build);
    }

    /// <summary>A fish that hangs on the line, its mouth wide open around the hook.</summary>
    static FishShape Gaping(FishShape shape) => shape with
    {
        Gape = MathF.Max(shape.Gape, 0.16f * shape.Depth + 0.012f),
        Deep = MathF.Max(shape.Deep, 0.085f),
    };

    static void Register<T>(string section, Func<T, Model> build)
    {
        // The names are read at once, the shape of a piece when its builder is called. T must fit
        // the section's entries.
        foreach (var name in GearShapes.Names(section))
            Models.Register(name, () => build(GearShapes.Of<T>(section, name)));
    }
}
