using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The chosen lure: which fish it attracts, and how many there are.</summary>
public sealed class InvenLure : InvenPanel
{
    const int Grades = 7, FirstGrade = 3;

    public Label labOwnedValue = null!, labMaxRatio = null!, labBonusValue = null!;
    public Sprite sprMinGrade = null!, sprMaxGrade = null!, sprTargetMaxGrade = null!;
    public IconText labSellPrice = null!;

    /// <summary>One for who has some already, one for the first pack.</summary>
    public IconText[] Prices = [];
    public SceneObject BuyNoExistGrp = null!;

    public override int Kind => 2;
    public override IReadOnlyList<GearCard> Cards => [.. Inventory.lureList.Select(lure => new GearCard(lure.id, lure.abPrefabPath, lure.LureName_lang, lure.LureGrade))];
    public override int EquippedIndex => Inventory.m_iEquipLureIndex;
    public LureData Selected => Inventory.lureList[m_iSelectedIndex];
    protected override long Row => Selected.longIndex;

    protected override void Equip() => Inventory.EquipLureByID(Selected.id);

    protected override (Lock Reason, int Number) Missing => Hub.mainQuest_Mamanger.lastQuestID < Selected.rank
        ? (Lock.Stage, Selected.rank - MainQuestMgr.FirstQuestID + 1)
        : default;

    protected override void ShowItem()
    {
        var lure = Selected;
        OnCard.Object.Find("Owned")!.SetActive(lure.IsOwned);
        BuyNoExistGrp.SetActive(Missing.Reason == Lock.None);
        labOwnedValue.Text = $"{Math.Max(lure.Quantity, 0)} {Texts.GetStore_Equip(31)}";
        ShowTargets(lure.targetPercentNew);
        labBonusValue.Text = GearBonus.Describe(lure);
        var isForBucks = ShopInvenMgr.IsBucksBuyLure(lure.id);
        foreach (var price in Prices)
        {
            price.Icon.Name = isForBucks ? "icon/bucks" : "icon/coin";
            price.Text = $"{(isForBucks ? lure.bucks : lure.coins)}";
        }
        labSellPrice.Text = GlobalData.Amount(ShopInven.GetSellPrice(lure));
    }

    /// <summary>The table adds its percentages up from grade to grade.</summary>
    void ShowTargets(int[] rising)
    {
        var shares = Enumerable.Range(FirstGrade, Grades).Select(i => rising[i] - rising[i - 1]).ToList();
        var (lowest, highest) = (shares.FindIndex(share => share > 0), shares.FindLastIndex(share => share > 0));
        sprMinGrade.Name = GlobalData.getGradeSmallIconName(Math.Max(lowest, 0));
        sprMaxGrade.Name = sprTargetMaxGrade.Name = GlobalData.getGradeSmallIconName(Math.Max(highest, 0));
        labMaxRatio.Text = lowest == highest ? "100%" : $"{shares[highest]}%";
    }
}
