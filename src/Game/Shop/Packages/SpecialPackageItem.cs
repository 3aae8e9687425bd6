/*
 * Builds and fills the large window for a single package. Two templates share the private Build
 * and differ in their handlers and in the line below the picture, which come from
 * SpecialPackageMgr or PackageShopMgr. After loading, InitItem has to be called to set the
 * picture, name, contents and price, and ShowSoldOut may follow it.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>One package in a large picture: the one that is offered now and then, or the one for a new level.</summary>
public sealed class SpecialPackageItem : Component
{
    const float Width = 490, Height = 779;

    Picture mTexture = null!;
    Label title = null!;
    SceneObject paper = null!;
    Button buy = null!;

    [Template("Assets/AB_Prefab/prefabs/special_package_item")]
    static SceneObject BuildOffer()
    {
        // The manager must be alive before this template is loaded, as the buttons are tied to its
        // methods; the level package needs its shop in the same way.
        var offers = SpecialPackageMgr.Instance!;
        return Build("special_package_item", offers.OnClickClose, offers.OnClickBuy, "sign/close", offers.OnClickNoMoreToday, static texts => texts.GetStringByKey("Notice_Nomore"));
    }

    [Template("Assets/AB_Prefab/UI/LevelPackage")]
    static SceneObject BuildLevelPack()
    {
        var shop = PackageShopMgr.Instance!;
        return Build("LevelPackage", shop.CloseLvPack, shop.OnClickBuy, "", shop.CloseLvPack, static texts => texts.GetStringByKey("Notice_Close"));
    }

    static SceneObject Build(string name, Action<SceneObject> close, Action<SceneObject> buy, string leaveIcon, Action<SceneObject> leave, Func<UI_SystemFont, string> leaveText)
    {
        var panel = Ui.Rising(name);
        var window = panel.Object;
        window.Veil();
        window.OpensWithBounce();
        var item = window.Add<SpecialPackageItem>();
        // Twelve larger than the picture, which leaves a rim of 6 on each side.
        window.Sprite("Frame", "framed", (0, 66), Width + 12, Height + 12);
        item.mTexture = window.Group("mTexture", (0, 66)).Add<Picture>();
        item.mTexture.SetSize(Width, Height);
        item.title = window.Sprite("Ribbon", "ribbon/coral", (0, 392), 420, 92).Object.Label("Title", "", (0, 10), TextStyles.Banner with { Size = 32 }, 300);
        item.paper = window.Card("Paper", (0, -148), 452, 164).Object;
        item.paper.PracticeNote(-62);
        // Half the picture's width less 22 puts the button at x 223, close to the upper right
        // corner. As the panel's way out it does the same as the other ways of leaving offered by
        // the panel.
        panel.WayOut = window.RoundButton("Close_btn", "sign/close", (Width / 2 - 22, Height / 2 + 40), "coral", 50);
        panel.WayOut.Pressed = close;
        // not where the notices before it have their buttons
        item.buy = window.Button("Buy_btn", "", (0, -276), ButtonSkins.Green, 290, 70).ByHandOnly();
        item.buy.Pressed = buy;
        var hide = window.Area("goNoMore", (0, -438), 300, 44);
        (hide.TakesInput, hide.Pressed) = (true, leave);
        // An empty icon name selects the plain caption; the level package uses this.
        if (leaveIcon.Length > 0)
            hide.Object.IconText("Caption", "", default, TextStyles.BodyOver, leaveIcon, 22, 290).Label.Says(leaveText);
        else
            hide.Object.Label("Caption", "", default, TextStyles.BodyOver, 290).Says(leaveText);
        return window;
    }

    /// <summary>False when the file is no picture.</summary>
    public bool InitItem(byte[] picture, string name, IReadOnlyList<(int Id, int Count)> contents, string price)
    {
        title.Text = name;
        // Contents adds new icons and labels on each call, so fill a window once. Rows lie at 40
        // and -12; a third would come to -64 and run into the practice note at -62, so four things
        // fit.
        paper.Contents(contents, (0, 40), 430, 52);
        buy.Caption().Text = price;
        // Name, contents and price are already in place when the picture turns out to be
        // unreadable, so the caller decides whether the window stays.
        return mTexture.Take(picture);
    }

    public void ShowSoldOut()
    {
        // This overwrites the price, so it has to come after InitItem, which would write the price
        // back.
        buy.Caption().Text = Texts.GetSoldOut();
        buy.IsDisabled = true;
        mTexture.Alpha = 0.6f;
    }
}
