using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The offered package: its picture buys it.</summary>
public sealed class SpecialPackageItem : Component
{
    const float Width = 490, Height = 779;

    Picture mTexture = null!;
    Button buy = null!;

    [Template("Assets/AB_Prefab/prefabs/special_package_item")]
    static SceneObject Build()
    {
        var offers = SpecialPackageMgr.Instance!;
        var panel = Ui.Rising("special_package_item");
        var window = panel.Object;
        window.Veil();
        window.OpensWithBounce();
        var item = window.Add<SpecialPackageItem>();
        window.Sprite("Frame", "framed", (0, 66), Width + 12, Height + 12);
        item.mTexture = window.Group("mTexture", (0, 66)).Add<Picture>();
        item.mTexture.SetSize(Width, Height);
        panel.WayOut = window.RoundButton("Close_btn", "sign/close", (Width / 2 - 22, Height / 2 + 40), "coral", 50);
        panel.WayOut.Pressed = offers.OnClickClose;
        item.buy = window.Button("Buy_btn", "", (0, -376), ButtonSkins.Green, 290, 70).ByHandOnly();
        item.buy.Pressed = offers.OnClickBuy;
        var hide = window.Area("goNoMore", (0, -438), 300, 44);
        (hide.TakesInput, hide.Pressed) = (true, offers.OnClickNoMoreToday);
        hide.Object.IconText("Caption", "", default, TextStyles.BodyOver, "sign/close", 22, 290).Label.Says(static texts => texts.GetStringByKey("Notice_Nomore"));
        return window;
    }

    /// <summary>False when the file is no picture.</summary>
    public bool InitItem(byte[] picture, string price)
    {
        buy.Caption().Text = price;
        return mTexture.Take(picture);
    }
}
