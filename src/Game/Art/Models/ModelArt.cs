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
    }
}
