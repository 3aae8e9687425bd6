using Ostrelle.Engine;

namespace Ostrelle.Game;

// The back key on popups. The order is that in which they may lie over each other.
public sealed partial class VeskUI_Popup_Control
{
    Func<bool>[]? popupOrder;

    Func<bool>[] PopupOrder => popupOrder ??=
    [
        Takes<StageInfoPopup>,
        QuestPopup.CheckBackKey,
        Takes<Friend_Equip>,
        () => Close(gotchaPoint),
        Takes<SellAquaFishPopup>,
        Takes<EventManager>,
        Takes<TimeAttackPopup>,
        AnswerGeneral,
        Takes<FishTankToAquaPanel>,
        () => PressIfOpen(Popup_Reward.Collect),
        () => rankUp.Alive() is { } open && PressIfOpen(open.Collect),
        Takes<TournamentPrizePopup>,
        Takes<TournamentRankingPopup>,
        Takes<MapFishInfo>,
        Takes<MembershipPopup>,
        Takes<RepairPanel>,
        Takes<ItemPurchasePopup>,
        Takes<UpgradePanel>, Takes<Upgrade_Panel>, Takes<SpecialDaily>, Takes<PackWindow>, Takes<PrepareWindow>,
    ];

    /// <summary>True when a popup was open. One that waits for its effect to end keeps the key and stays.</summary>
    public bool SetPopupKeyEvent()
    {
        foreach (var takesKey in PopupOrder)
            if (takesKey())
                return true;
        return false;
    }

    static bool Takes<T>() where T : Component, IBackKey => Living<T>.One is { } popup && popup.CheckBackKey();

    static bool Close(Component? popup)
    {
        if (popup.Alive() is null)
            return false;
        Objects.Destroy(popup!.Object);
        return true;
    }

    bool AnswerGeneral()
    {
        if (!IsGeneralPopupShown)
            return false;
        var popup = Popup_General_Panel;
        var button = popup.OK.Object.ActiveSelf ? popup.OK : popup.No;
        if (button.TakesInput)
            SetPopup_KeyPressEvent(button.Object.Name);
        return true;
    }

    static bool PressIfOpen(Button button)
    {
        if (!button.Object.ActiveInHierarchy)
            return false;
        if (button.TakesInput)
            button.Pressed!(button.Object);
        return true;
    }
}
