using Ostrelle.Engine;

namespace Ostrelle.Game;

// Repairs and upgrades: first the work is seen, then the server is asked for it.
public partial class ShopInven
{
    const int Coins = 0, Nothing = 2;

    InvenWorkshop Workshop => (InvenWorkshop)Panel;

    public override bool IsPossClose() => !IsWorking && !DestorySellPopup();

    /// <summary>Its request would be lost if the screen closed now.</summary>
    public bool IsWorking => goDisplay.OfType<InvenWorkshop>().Any(panel => panel.VFX_repair.ActiveSelf || panel.VFX_upgrade.ActiveSelf);

    public void OnclickRepair(SceneObject go)
    {
        var price = Workshop.Selected.RepairCoins;
        if (price == 0)
            Popups.ShowGeneralPopup(PopupType.OK, MessageBook.NothingToRepair);
        else if (Popups.CanPayCoins(price))
            Begin(Workshop.VFX_repair);
    }

    public void Upgrade(InvenWorkshop panel)
    {
        if (!Popups.CanPayCoins(IsLesson ? 0 : panel.Selected.UpgradeCoins))
            return;
        Begin(panel.VFX_upgrade);
        panel.StartUpgradeAni();
    }

    void Begin(SceneObject work)
    {
        StayAtSelected();
        work.SetActive(true);
    }

    /// <summary>What was pressed is done to the chosen piece, also when the cards were still on their way to another one.</summary>
    void StayAtSelected() => Cards.JumpTo(Panel.m_iSelectedIndex);

    public void EndRepairEff() => Server.Equip_Repair(Panel.Kind, Workshop.Selected.id, Coins);
    public void EndUpgradeEff() => Server.Equip_Upgrade(Panel.Kind, Workshop.Selected.id, IsLesson ? Nothing : Coins);
}
