using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The panel of what wears out and can be improved: rods and lines.</summary>
public abstract class InvenWorkshop : InvenPanel
{
    const float CopiesTime = 0.4f, CopiesDelay = 0.1f;

    /// <summary>From this part of its durability down a thing looks worn.</summary>
    const float Worn = 0.3f;

    public Label labDur = null!, labCount = null!;
    public ProgressBar DurBar = null!, countBar = null!;
    public StatLine[] Stats = [];
    public StatLine Level = null!;

    /// <summary>What the next level brings.</summary>
    public SceneObject goCanUpgrade = null!;
    public IconText labPlusGotchaPoint = null!;
    public Label labNextLevel = null!;

    public Button RepairBtn = null!, upgradeBtn = null!, SellBtn = null!;
    public IconText labRepairPriceValue = null!, labUpgradePriceValue = null!, labSellPrice = null!;

    /// <summary>Shines while the upgrade is possible.</summary>
    public SceneObject goUpgrgaeBtnFocus = null!;

    /// <summary>They show the work. Its request leaves when they end.</summary>
    public SceneObject VFX_repair = null!, VFX_upgrade = null!;

    public abstract GearData Selected { get; }
    protected override long Row => Selected.longIndex;

    /// <summary>Where the copies stand once the upgrade has been paid with them.</summary>
    public void StartUpgradeAni()
    {
        var left = Selected.curCount - GearData.GetNextCount(Selected.upgradeLevel);
        var isLast = Selected.upgradeLevel >= Selected.maxLevel - 2;
        var next = GearData.GetNextCount(Selected.upgradeLevel + 1);
        labCount.Text = isLast ? $"{left}" : $"{left} / {next}";
        Tweens.Value(countBar.Object, countBar.Value, isLast ? 0 : MathF.Min((float)left / next, 1), value => countBar.Value = value, new(CopiesTime, CopiesDelay));
    }

    public void OnClickUpgrade(SceneObject button)
    {
        if (Selected.CanUpgrade)
            Screen.Upgrade(this);
        else
            Popups.ShowGeneralPopup(PopupType.OK, Selected.WhyNoUpgrade());
    }

    /// <summary>All pieces of this kind.</summary>
    protected abstract IReadOnlyCollection<GearData> All { get; }

    /// <summary>The road brings it, then a level allows it, and then it lies in the boxes until newer ones take its place.</summary>
    protected override (Lock Reason, int Number) Missing
    {
        get
        {
            var stage = GearRoad.StageFor(Selected.index, All.Count);
            if (RoadRules.StageOf(Hub.mainQuest_Mamanger.lastQuestID) < stage)
                return (Lock.Stage, stage);
            if (Player.Rank < Selected.rank)
                return (Lock.Level, Selected.rank + 1);
            return GotchaDraw.Inside(All, isSpecial: false).Concat(GotchaDraw.Inside(All, isSpecial: true)).Contains(Selected) ? (Lock.Draw, 0) : default;
        }
    }

    protected override void ShowItem()
    {
        var gear = Selected;
        goNoneExistGrp.SetActive(!gear.IsOwned && Missing.Reason == Lock.Draw);
        OnCard.Object.Find("Owned")!.SetActive(gear.IsOwned);
        ShowStats();
        Level.Show(gear.upgradeLevel + 1, gear.upgradeLevel + 1, gear.maxLevel, $"{gear.upgradeLevel + 1} / {gear.maxLevel}");
        ShowWear(gear);
        ShowCopies(gear);
        ShowNextLevel(gear);
        // the only piece can't go while it is in use
        SellBtn.IsDisabled = gear.curCount == 0 && m_iSelectedIndex == EquippedIndex;
        labSellPrice.Object.SetActive(!SellBtn.IsDisabled);
        labSellPrice.Text = GlobalData.Amount(ShopInven.getSellPrice(gear));
    }

    protected abstract void ShowStats();

    /// <summary>What the next level brings, where there is room for one line.</summary>
    protected virtual string DescribeNextLevel() => Selected.NextLevel[0];

    void ShowWear(GearData gear)
    {
        DurBar.Value = gear.curDuration / gear.curMaxDuration;
        var isWorn = DurBar.Value < Worn;
        labDur.Text = gear.IsOwned ? $"{(isWorn ? "[D8433F]" : "")}{(int)gear.curDuration}[-] / {(int)gear.curMaxDuration}" : $"{(int)gear.curMaxDuration}";
        DurBar.Foreground!.Name = isWorn ? "liquid/amber" : "liquid/leaf";
        RepairBtn.IsDisabled = gear.RepairCoins == 0;
        labRepairPriceValue.Object.SetActive(gear.RepairCoins > 0);
        labRepairPriceValue.Text = GlobalData.Amount(gear.RepairCoins);
    }

    void ShowCopies(GearData gear)
    {
        var need = GearData.GetNextCount(gear.upgradeLevel);
        countBar.Value = gear.IsFullyUpgraded ? 0 : (float)gear.curCount / need;
        labCount.Text = gear.IsFullyUpgraded ? $"{gear.curCount}" : $"{gear.curCount} / {need}";
        goUpgrgaeBtnFocus.SetActive(gear.CanUpgrade);
        labUpgradePriceValue.Object.SetActive(!gear.IsFullyUpgraded);
        labUpgradePriceValue.Text = GlobalData.Amount(gear.UpgradeCoins);
    }

    void ShowNextLevel(GearData gear)
    {
        goCanUpgrade.SetActive(!gear.IsFullyUpgraded);
        labPlusGotchaPoint.Text = $"+{gear.UpgradePoints}";
        if (!gear.IsFullyUpgraded)
            labNextLevel.Text = DescribeNextLevel();
    }
}
