/*
 * Asks the player to confirm a purchase in the practice store and reports yes or no. IAPManager
 * hands Ask to the store as its window; Ask loads the template, keeps the callback and fills in
 * picture, name and price. Both buttons and the back key end in Answer, which removes the window
 * and passes the decision on. Ask finds the parts by the names given in Build, so these have to
 * match.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The till of a store that takes no money: it asks as a real one would.</summary>
public sealed class PracticeWindow : Component, IBackKey
{
    /// <summary>
    /// In the order of PID_KIND, one picture for each product. A new product needs its picture at
    /// the same place, or Ask reads a wrong one or runs past the end.
    /// </summary>
    static readonly string[] Icons =
    [
        "bshop_icon_0", "bshop_icon_2", "bshop_icon_4", "bshop_icon_6", "bshop_icon_9", "icon/vip", "icon/vip",
        "icon/gear_pack", "icon/gear_pack", "icon/item_pack", "icon/item_pack", "icon/wow_pack",
    ];

    Action<bool> answer = null!;

    [Template("Assets/AB_Prefab/Popup2/Practice_Store")]
    static SceneObject Build()
    {
        var window = Ui.Window("Practice_Store", 500, 460);
        var till = window.Add<PracticeWindow>();
        window.Title().Says(static texts => texts.GetBuy());
        window.Sprite("Glow", "glow/sun", (0, 100), 220, 170);
        window.Sprite("Product", "", (0, 100), 130, 92);
        window.Label("Name", "", (0, 22), TextStyles.Head with { Size = 24 }, 430);
        window.Label("Price", "", (0, -22), TextStyles.Head with { Size = 32 });
        window.Label("Note", "", (0, -70), TextStyles.Soft, 420, 60).Says(static texts => texts.GetStore_Equip(44));
        window.Button("Cancel_btn", "", (-112, -160), ButtonSkins.Grey, 206, 72).Says(static texts => texts.GetNo()).Pressed = till.OnClick;
        window.Button("Buy_btn", "", (112, -160), ButtonSkins.Green, 206, 72).ByHandOnly().Says(static texts => texts.GetBuy()).Pressed = till.OnClick;
        return window;
    }

    public static void Ask(StoreProduct product, Action<bool> answer)
    {
        var till = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "Practice_Store", Hub.UI_Root_prefab_Popup).Get<PracticeWindow>()!;
        till.answer = answer;
        // A product that PlaceOf doesn't know gives -1 and is shown with the picture and name of
        // place 0; the price still comes from the product itself.
        var place = Math.Max(IAPManager.PlaceOf(product), 0);
        var icon = till.Object.Find("Product")!.Get<Sprite>()!;
        icon.Name = Icons[place];
        // The frame is 130 by 92, made for the wide shop pictures; an icon is square and would be
        // stretched, so it becomes 92 by 92.
        if (icon.Name.StartsWith("icon/", StringComparison.Ordinal))
            icon.Width = icon.Height;
        till.Object.Find("Name")!.Get<Label>()!.Text = NameOf((IAPManager.PID_KIND)place);
        till.Object.Find("Price")!.Get<Label>()!.Text = product.PriceText;
    }

    public bool CheckBackKey()
    {
        Answer(false);
        return true;
    }

    /// <summary>
    /// The first case relies on the gem packs standing first in the enum, 0 to 4. Without an open
    /// store or a matching row it falls back to the plain word for bucks.
    /// </summary>
    static string NameOf(IAPManager.PID_KIND product) => product switch
    {
        <= IAPManager.PID_KIND.PID_gem_4000 => RechargePurchase.Instance?.GetBucksData(product) is { } row ? BucksShopItem.NameOf(row) : Texts.GetBucks(),
        IAPManager.PID_KIND.PID_member30 => $"{Texts.GetMembership(0)} · {Texts.GetMembership(3)}",
        IAPManager.PID_KIND.PID_member7 => $"{Texts.GetMembership(0)} · {Texts.GetMembership(4)}",
        IAPManager.PID_KIND.PID_specialpack or IAPManager.PID_KIND.PID_megapack => Texts.GetGearPacks(),
        IAPManager.PID_KIND.PID_itempack1 or IAPManager.PID_KIND.PID_itempack2 => Texts.GetItemPacks(),
        _ => Texts.GetSpecialStore(13),
    };

    void OnClick(SceneObject button) => Answer(button.Name == "Buy_btn");

    /// <summary>
    /// The window is told to go before the callback runs, so it goes even if the callback throws.
    /// </summary>
    void Answer(bool buys)
    {
        Objects.Destroy(Object);
        answer(buys);
    }
}

public static partial class Ui
{
    /// <summary>Stands wherever a price in money does: whoever sees one knows that it isn't taken.</summary>
    public static void PracticeNote(this SceneObject parent, float y) =>
        parent.Label("PracticeNote", "", (0, y), TextStyles.Soft, 520).Says(static texts => texts.GetStore_Equip(44));
}
