using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The gear screen: every rod, line, lure and reel there is, the player's own first.</summary>
public partial class ShopInven : GearScreen
{
    const int Rods = 0;

    public SceneObject? Arrow_Left, Arrow_Right, RedDotRod, RedDotLine;

    /// <summary>Rods, lines, lures, reels.</summary>
    public InvenPanel[] goDisplay = [];

    /// <summary>Tells what a piece that isn't the player's waits for.</summary>
    public virtual bool ShowsLocks => true;

    InvenPanel Panel => goDisplay[m_iTapIndex];
    protected virtual bool IsLesson => TutorialMgr.Instance?.IsPlayingLesson(LessonRules.Draw) == true;

    public override void Open(int tab)
    {
        Player.inventory.SortRod();
        Player.inventory.SortLine();
        Player.inventory.SortLure();
        Object.SetActive(true);
        SetRedDot();
        ChangeInvenTab(tab);
    }

    /// <summary>Begins at the piece in use.</summary>
    public void ChangeInvenTab(int kind)
    {
        if (!TakeTab(kind))
            return;
        foreach (var panel in goDisplay)
            panel.Object.SetActive(panel == Panel);
        ShowCards(kind == Rods && IsLesson ? Player.inventory.GetRodIndexFromID(LessonRules.Rod) : Panel.EquippedIndex);
    }

    public override void ReflashItemInfo()
    {
        Panel.ChangeSelectItem(Panel.m_iSelectedIndex, true);
        SetRedDot();
    }

    public override void ChangedScrollBarValue()
    {
        if (m_iTapIndex < 0)
            return;
        base.ChangedScrollBarValue();
        Panel.ChangeSelectItem(Cards.Nearest, false);
        Panel.FollowCard(Cards.Offset);
        Arrow_Left?.SetActive(Cards.Nearest > 0);
        Arrow_Right?.SetActive(Cards.Nearest < Cards.Object.Children.Count - 1);
    }

    /// <summary>The piece in the middle is the one that is worked on, so it stays there until the server has been asked.</summary>
    public void OnClickArrow(SceneObject go)
    {
        if (!IsWorking)
            Cards.Step(go == Arrow_Left ? -1 : 1);
    }

    public void OnClickClose(SceneObject go) => ShopInvenMgr.Instance!.CloseAll();
    public void OnclickEquip(SceneObject go) => Panel.EquipSelected();
    public void OnclickBuyLure(SceneObject go) => Hub.BuyLure(((InvenLure)Panel).Selected);
    public void OnClickBuyReel(SceneObject go) => Hub.BuyReel(((InvenReel)Panel).Selected, Panel.m_iSelectedIndex);

    protected override void ChangeTab(int kind) => ChangeInvenTab(kind);

    void ShowCards(int selected)
    {
        var all = Panel.Cards;
        FillCards(all.Count, (row, i) => all[i].Build(row, i));
        Panel.ChangeSelectItem(Math.Clamp(selected, 0, all.Count - 1), true);
        Cards.JumpTo(selected);
    }

    void SetRedDot()
    {
        ReddotManager.Instance?.SetInvenRedDot();
        RedDotRod?.SetActive(Player.inventory.m_bCanUpgradeRod);
        RedDotLine?.SetActive(Player.inventory.m_bCanUpgradeLine);
    }
}
