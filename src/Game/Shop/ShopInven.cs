using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The gear screen itself. The title makes it, so that it opens at once later.</summary>
public sealed partial class ShopInven : Component
{
    [Template("Assets/AB_Prefab/prefabs/ShopItem/Shop_Inven_new")]
    static SceneObject Build()
    {
        var root = new SceneObject("Shop_Inven_new");
        root.Add<ShopInven>();
        return root;
    }
}
