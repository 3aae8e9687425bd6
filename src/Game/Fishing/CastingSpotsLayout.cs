/*
 * Builds the layer with the casting spots from a table of places. Each row becomes a spot with its
 * two circles and label frame, and the finished spots go to the VFX_CastingSpotMgr.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The five casting spots as they lie on the water before the player, left to right. Farther ones are smaller.</summary>
static class CastingSpotsLayout
{
    /// <summary>
    /// Size shrinks as Y grows, which gives the depth. The order of rows sets both the spot's
    /// number and its index in targetArray.
    /// </summary>
    static readonly (float X, float Y, float Size)[] Places = [(-196, 74, 0.62f), (-112, 46, 0.8f), (64, 66, 0.68f), (142, 34, 0.85f), (186, -40, 1)];

    [Template("Assets/AB_Prefab/Battle/UI_CastSpot_new")]
    static SceneObject Build()
    {
        var root = MainScene.Layer(null, "UI_CastSpot_new", MainScene.ScreenLayer - 3);
        var spots = root.Group("Spots").Add<VFX_CastingSpotMgr>();
        spots.targetArray = [.. Places.Select((place, number) => Spot(spots.Object, $"Spot_{number}", place))];
        return root;
    }

    static VFX_CastingSpot Spot(SceneObject parent, string name, (float X, float Y, float Size) place)
    {
        var root = parent.Group(name, (place.X, place.Y));
        // Scaling the spot's root lets circles and label shrink together.
        root.LocalScale = new(place.Size);
        var spot = root.Add<VFX_CastingSpot>();
        (spot._SpotCircle_grp, spot._SpotCircleOn_grp) = (root.Sprite("SpotCircle", "cast_spot").Object, root.Sprite("SpotCircleOn", "cast_spot/on").Object);
        spot._LabelFrame_Sprite = root.Sprite("LabelFrame", "cs_icon0", (0, 58));
        return spot;
    }
}
