using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Makes the game's models known by the names that its tables use.</summary>
public static class ModelArt
{
    const int SkinSize = 1024;

    public static void Register()
    {
        foreach (var id in FishShapes.Ids)
            Models.Register($"FS_{id:000}", () => FishModel.Build(FishShapes.Of(id), SkinSize));
        Register<RodShape>("Rods", RodModel.Build);
        Register<SpoolShape>("Lines", SpoolModel.Build);
        Register<LureShape>("Lures", LureModel.Build);
        Models.Register("HAND", HandModel.Build);
    }

    static void Register<T>(string section, Func<T, Model> build)
    {
        foreach (var name in GearShapes.Names(section))
            Models.Register(name, () => build(GearShapes.Of<T>(section, name)));
    }
}
