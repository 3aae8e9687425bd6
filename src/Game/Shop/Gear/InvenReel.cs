/*
 * Shows a reel with its bonus and price, and takes it into use. Cards, Selected and EquippedIndex
 * go through Reels, so a subclass that overrides Reels changes all three and the indexes still
 * agree.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The chosen reel skin.</summary>
public class InvenReel : InvenPanel
{
    public Label labBonusValue = null!;
    public IconText labCostCoin = null!;

    public override int Kind => 3;
    public override IReadOnlyList<GearCard> Cards => [.. Reels.Select(GearCard.Of)];
    /// <summary>
    /// Gives -1 when no shown reel has the equipped ID, and then no card counts as equipped.
    /// </summary>
    public override int EquippedIndex => Reels.ToList().FindIndex(reel => reel.id == Inventory.m_iEquipReelID);
    public ReelData Selected => Reels[m_iSelectedIndex];

    protected virtual IReadOnlyList<ReelData> Reels => Inventory.reelList[..Inventory.GetReelListCount()];
    protected override long Row => Selected.longIndex;

    /// <summary>The fight screen takes it from the options.</summary>
    protected override void Equip()
    {
        Inventory.EquipReelByID(Selected.id);
        // The option counts skins from zero, so the reel with the ID FirstReel is stored as 0.
        SettingData.Instance.reelSkinType = Selected.id - GearRules.FirstReel;
        SettingData.Instance.SaveData();
    }

    /// <summary>
    /// The default is Lock.None with 0, so a reel shows no lock.
    /// </summary>
    protected override (Lock Reason, int Number) Missing => default;

    protected override void ShowItem()
    {
        labBonusValue.Text = GearBonus.Describe(Selected);
        labCostCoin.Text = GlobalData.Amount(Selected.bucks);
    }
}
