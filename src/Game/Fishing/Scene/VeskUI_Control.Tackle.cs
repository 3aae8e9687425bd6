/*
 * Brings rod and lure in line with the equipped gear during a battle, then refreshes line and
 * equipment window even when neither changed.
 */
namespace Ostrelle.Game;

// Gear that is changed on the water.
public sealed partial class VeskUI_Control
{
    public void ChangeBattleScene_ItemSkin()
    {
        if (!IsInBattle || RodManager.Instance is not { } rod)
            return;
        // ChangeRod destroys and reloads the model, so equal ids skip it.
        if (rod.rodData?.id != GetPlayer.GetEquippedRodData()?.id)
            rod.ChangeRod();
        if (LureManager.Instance is { } lure && lure.lureData?.id != GetPlayer.GetEquippedLureData()?.id)
            lure.ChangeLure();
        FishLineManager.Instance?.SetLineType();
        BattleUI.Instance?.EquipmentWindow_grp.ChangeData();
    }
}
