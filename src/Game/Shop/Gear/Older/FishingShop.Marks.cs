/*
 * Builds the marks on the chosen card and switches them. BuildMarks has to run first, as it fills
 * the fields that the setters use. The unlock and refusal setters only switch marks on, so these
 * stay until ResetImpossible clears them, while SetDiscount can also hide its own.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

// What lies on the chosen card: why it can't be bought, or by how much it is cheaper.
public sealed partial class FishingShop
{
    const int Owned = 18;

    /// <summary>
    /// Place 0 is for gear already owned, 1 to 3 are the reasons of SetLimitBuy. Their texts are
    /// reason * 2 + 17, so 19, 21 and 23.
    /// </summary>
    static readonly string[] Reasons = ["icon/done", "icon/lock", "icon/gotcha", "icon/blocked"];

    /// <summary>Moves with the card.</summary>
    public Widget Marks = null!;
    public IconText labUnlockRankValue = null!, labLimitBuy = null!;
    public SceneObject goUnlockRank = null!, goImpossibleBuy = null!, goDiscount = null!;
    public Label labDiscountValue = null!;

    public void ResetImpossible()
    {
        goUnlockRank.SetActive(false);
        goImpossibleBuy.SetActive(false);
        goDiscount.SetActive(false);
    }

    /// <summary>
    /// The level is shown one higher than it is stored: 4 reads as 5.
    /// </summary>
    public void SetUnlockLv(int unlockLv) => ShowUnlock($"{Texts.GetLevel()} {unlockLv + 1}");
    public void SetUnlockStage(int quest) => ShowUnlock(Texts.GetOpening(quest));
    public void SetAlreadyBuy() => ShowImpossible(0, Owned);

    /// <param name="reason">1 the level, 2 it comes from the draw, 3 it isn't sold.</param>
    public void SetLimitBuy(int reason) => ShowImpossible(reason, reason * 2 + 17);

    public void SetDiscount(int dicountValue)
    {
        // Zero or less hides the mark; the text is still written but not seen.
        goDiscount.SetActive(dicountValue > 0);
        labDiscountValue.Text = $"-{dicountValue}%";
    }

    void ShowUnlock(string text)
    {
        goUnlockRank.SetActive(true);
        labUnlockRankValue.Text = text;
    }

    void ShowImpossible(int icon, int text)
    {
        goImpossibleBuy.SetActive(true);
        labLimitBuy.Icon.Name = Reasons[icon];
        labLimitBuy.Text = Texts.GetStore_Equip(text);
    }

    void BuildMarks(SceneObject page)
    {
        Marks = page.Group("Marks").Add<Panel>().Object.Area("OnCard", (0, CardY), 352, 375);
        // This mark and the refusal below lie on the same spot, so they are meant for different
        // cases. The parent group is kept because it is what gets switched.
        labUnlockRankValue = Marks.Object.Group("goUnlockRank", (0, -144)).IconText("labUnlockRankValue", "", default, TextStyles.Soft, "icon/lock", 34, 310);
        goUnlockRank = labUnlockRankValue.Object.Parent!;
        labLimitBuy = Marks.Object.Group("goImpossibleBuy", (0, -144)).IconText("labLimitBuy", "", default, TextStyles.Soft, "icon/done", 34, 310);
        goImpossibleBuy = labLimitBuy.Object.Parent!;
        var discount = Marks.Object.Sprite("goDiscount", "chip/coral", (116, 156), 96, 38);
        goDiscount = discount.Object;
        labDiscountValue = goDiscount.Label("labDiscountValue", "", (0, 1), TextStyles.ButtonOn(Palette.Coral) with { Size = 22 }, 84);
    }
}
