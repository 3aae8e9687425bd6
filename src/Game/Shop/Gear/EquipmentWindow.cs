/*
 * Keeps the bar of equipped gear up to date and leads on to repair, store and inventory.
 * ChangeData has to be called when gear or wear changes; it fills the slots and works out the
 * repair price that RepairAll uses later. The coins are watched separately in Update, since they
 * can change without the gear. Whether the bar is folded is kept on the player, not here.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The gear in use, shown before a cast: how worn it is, what mending it costs, and the way to the rest.</summary>
public sealed partial class EquipmentWindow : Component
{
    const int FewLures = 6;

    public EquipmentSlot Rod = null!, Line = null!, Lure = null!, Reel = null!;
    public Label Label_My_Coin = null!;
    public IconText Label_Coin_Cost = null!;

    /// <summary>Folds away below.</summary>
    public SceneObject PreView = null!;
    public SceneObject BTN_arrow_Sprite = null!;

    /// <summary>What mending rod and line together costs.</summary>
    int mCoinValue;
    /// <summary>
    /// The coins that the label shows now. No purse holds -1, so the first Update writes the text.
    /// </summary>
    int m_iMyCoin = -1;

    static Player Player => Player.Instance;

    public void ChangeData()
    {
        var (rod, line, lure) = (Player.GetEquippedRodData(), Player.GetEquippedLineData(), Player.GetEquippedLureData());
        ShowWear(Rod, rod);
        ShowWear(Line, line);
        // The warning shows below six lures and also when none is equipped, as the pattern doesn't
        // match null either.
        Lure.Show(lure?.id ?? 0, lure?.abPrefabPath ?? "", lure is null ? "" : $"{lure.Quantity}", lure is not { Quantity: >= FewLures });
        // Reels carry no wear, so there is neither text nor warning; the skin number is turned
        // into an id by adding FirstReel.
        Reel.Show(GearRules.FirstReel + SettingData.Instance.reelSkinType, "", "", false);
        mCoinValue = (rod?.RepairCoins ?? 0) + (line?.RepairCoins ?? 0);
        Label_Coin_Cost.Text = GlobalData.Amount(mCoinValue);
        BattleUI.Instance?.SetQuestInfo();
    }

    /// <summary>It comes back with what the last catch has brought.</summary>
    public override void OnEnabled() => Update();

    public override void Start() => SetPreView();

    public override void Update()
    {
        // The text is made only when the number differs, not on each frame.
        if (Player.coins != m_iMyCoin)
            Label_My_Coin.Text = GlobalData.Amount(m_iMyCoin = Player.coins);
    }

    /// <summary>The player's choice holds on every water.</summary>
    public void OnClickArrow(SceneObject arrow)
    {
        Player.IsShowEquipMentPreView = !Player.IsShowEquipMentPreView;
        SetPreView();
    }

    public void OnClickBTN_AllRepair(SceneObject button)
    {
        // Slots are numbered as they stand on screen, the inventory by kind: slot 2 holds the
        // lure, which is kind 2, but slot 3 holds the line, which is kind 1.
        switch (button.Name)
        {
            case "220_2_0_orange_btn": RepairAll(); break;
            case "220_2_0_plus_btn": Hub.ShowRechargeCoin(); break;
            case "equip_slot_1": ShopInvenMgr.ShowMyInven(0); break;
            case "equip_slot_2": ShopInvenMgr.ShowMyInven(2); break;
            case "equip_slot_3": ShopInvenMgr.ShowMyInven(1); break;
            case "equip_slot_4": ShopInvenMgr.ShowMyInven(3); break;
        }
    }

    void RepairAll()
    {
        var price = RepairPanel.IsFree ? 0 : mCoinValue;
        // This looks at the real cost, not at price: during the lesson price is 0 although there
        // is something to mend.
        if (mCoinValue <= 0)
            Popups.ShowGeneralPopup(PopupType.OK, MessageBook.NothingToRepair);
        else if (Popups.CanPayCoins(price))
            Popups.ShowRepairPopup(Player.GetEquippedRodData()!.id, Player.GetEquippedLineData()!.id, price);
    }

    /// <summary>
    /// Warns at a tenth of the full wear, rounded up: with a maximum of 45 that is 4.5, so from 5
    /// downwards. An empty slot warns too.
    /// </summary>
    static void ShowWear(EquipmentSlot slot, GearData? gear)
    {
        if (gear is null)
            slot.Show(0, "", "", true);
        else
            slot.Show(gear.id, gear.abPrefabPath, $"{(int)gear.curDuration}/{(int)gear.curMaxDuration}", gear.curDuration <= MathF.Ceiling(gear.curMaxDuration * 0.1f));
    }

    void SetPreView()
    {
        PreView.SetActive(Player.IsShowEquipMentPreView);
        BTN_arrow_Sprite.LocalAngles = new(0, 0, Player.IsShowEquipMentPreView ? 0 : 180);
    }
}
