using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The older gear screen. It points nothing out, takes no part in lessons, and shows only reels that are the player's.</summary>
public sealed class MyInven : ShopInven
{
    public override bool ShowsLocks => false;
    protected override bool IsLesson => false;

    [Template("Assets/AB_Prefab/prefabs/ShopItem/MyInven")]
    static SceneObject Build() => Make<MyInven>("MyInven").Object;

    public override void CloseShopInven()
    {
        base.CloseShopInven();
        Objects.Destroy(Object);
    }

    protected override InvenReel BuildReel(SceneObject panels) => InvenPanelLayout.BuildReel<MyInvenReel>(panels, this);
}
