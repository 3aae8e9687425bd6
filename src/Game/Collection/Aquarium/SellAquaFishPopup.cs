/*
 * Asks whether the grown fish shall be sold and shows the coins and bucks they bring. Build lays
 * out the window with empty amounts, so OpenPopup has to follow with the sums. Either button
 * closes it, and the positive one then hands the sale to AquariumUI; the sums shown here are not
 * passed on.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Asks before all grown fish are sold, and says what they bring.</summary>
public sealed class SellAquaFishPopup : Component, IBackKey
{
    IconText labPrice = null!, labPriceGem = null!;

    [Template("Assets/AB_Prefab/Popup2/SelAqualFish")]
    static SceneObject Build()
    {
        var window = Ui.Window("SelAqualFish", 500, 340, Texts.GetPopup_SellFish(4));
        var popup = window.Add<SellAquaFishPopup>();
        window.Label("Question", Popups.mPopupManager.GetPopupMessage(135), (0, 52), TextStyles.Body with { Size = 20 }, 430, 60);
        popup.labPrice = window.Amount("labPrice", "", (-100, -14), "icon/coin", 180, 48);
        popup.labPriceGem = window.Amount("labPriceGem", "", (100, -14), "icon/bucks", 180, 48);
        window.Button("2_negative_btn", Texts.GetPopup_SellFish(3), (-112, -104), ButtonSkins.Grey, 200, 66).Pressed = popup.OnClickBtn;
        window.Button("2_positive_btn", Texts.GetPopup_SellFish(0), (112, -104), ButtonSkins.Green, 200, 66).ByHandOnly().Pressed = popup.OnClickBtn;
        return window;
    }

    /// <summary>Few fish are sold for bucks.</summary>
    public void OpenPopup(int price, int price_gem)
    {
        (labPrice.Text, labPriceGem.Text) = (GlobalData.Amount(price), GlobalData.Amount(price_gem));
        // With no bucks to come, that amount is hidden and the coins move from the left to the
        // middle, x -100 to 0.
        labPriceGem.Object.Parent!.SetActive(price_gem > 0);
        if (price_gem == 0)
            labPrice.Object.Parent!.LocalPosition = new(0, -14, 0);
    }

    /// <summary>
    /// Both buttons come here, and the name decides. The sale gets the button's place with its
    /// depth set to 0; without a living AquariumUI nothing is sold.
    /// </summary>
    public void OnClickBtn(SceneObject button)
    {
        Objects.Destroy(Object);
        if (button.Name == "2_positive_btn")
            AquariumUI.Instance?.SellAllFish(button.Position with { Z = 0 });
    }

    /// <summary>
    /// Going back counts as a no: the window closes and nothing is sold.
    /// </summary>
    public bool CheckBackKey()
    {
        Objects.Destroy(Object);
        return true;
    }
}
