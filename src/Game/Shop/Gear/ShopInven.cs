using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The gear screen: every rod, line, lure and reel there is, the player's own first.</summary>
public partial class ShopInven : Component
{
    const int Rods = 0, UpgradeLesson = 4, LessonRod = 102;

    public PageTabs Tabs = null!;
    public CardRow Cards = null!;
    public Label labItemIndex = null!;
    public SceneObject? Arrow_Left, Arrow_Right, RedDotRod, RedDotLine;

    /// <summary>Rods, lines, lures, reels.</summary>
    public InvenPanel[] goDisplay = [];

    public int m_iTapIndex { get; private set; } = -1;

    /// <summary>Tells what a piece that isn't the player's waits for.</summary>
    public virtual bool ShowsLocks => true;

    static VeskUI_Control Hub => VeskUI_Control.instance;
    static Player Player => Player.Instance;

    InvenPanel Panel => goDisplay[m_iTapIndex];
    protected virtual bool IsLesson => TutorialMgr.Instance?.IsPlayingLesson(UpgradeLesson) == true;

    public void Open(int tab)
    {
        Player.inventory.SortRod();
        Player.inventory.SortLine();
        Player.inventory.SortLure();
        Object.SetActive(true);
        SetRedDot();
        ChangeInvenTab(tab);
    }

    public virtual void CloseShopInven()
    {
        Cards.StopMoving();
        Object.SetActive(false);
        m_iTapIndex = -1;
    }

    public void OnClickSideTab(SceneObject go) => ChangeInvenTab(Array.FindIndex(Tabs.Tabs, tab => tab.Object == go));

    /// <summary>Begins at the piece in use.</summary>
    public void ChangeInvenTab(int kind)
    {
        if (kind == m_iTapIndex)
            return;
        m_iTapIndex = Tabs.Selected = kind;
        foreach (var panel in goDisplay)
            panel.Object.SetActive(panel == Panel);
        ShowCards(kind == Rods && IsLesson ? Player.inventory.GetRodIndexFromID(LessonRod) : Panel.EquippedIndex);
    }

    /// <summary>The chosen piece has changed.</summary>
    public void ReflashItemInfo()
    {
        Panel.ChangeSelectItem(Panel.m_iSelectedIndex, true);
        SetRedDot();
    }

    /// <summary>The card in the middle is the chosen one.</summary>
    public void ChangedScrollBarValue()
    {
        if (m_iTapIndex < 0)
            return;
        Panel.ChangeSelectItem(Cards.Nearest, false);
        Panel.FollowCard(Cards.Offset);
        var last = Cards.Object.Children.Count - 1;
        Arrow_Left?.SetActive(Cards.Nearest > 0);
        Arrow_Right?.SetActive(Cards.Nearest < last);
        labItemIndex.Text = $"{Cards.Nearest + 1} / {last + 1}";
    }

    public void OnClickArrow(SceneObject go) => Cards.GoTo(Cards.Nearest + (go == Arrow_Left ? -1 : 1));
    public void OnClickClose(SceneObject go) => ShopInvenMgr.Instance!.CloseAll();
    public void OnclickEquip(SceneObject go) => Panel.EquipSelected();
    public void OnclickBuyLure(SceneObject go) => Hub.BuyLure(((InvenLure)Panel).Selected);
    public void OnClickBuyReel(SceneObject go) => Hub.BuyReel(((InvenReel)Panel).Selected, Panel.m_iSelectedIndex);

    void ShowCards(int selected)
    {
        foreach (var card in Cards.Object.Children.ToArray())
            Objects.DestroyNow(card);
        var all = Panel.Cards;
        for (var i = 0; i < all.Count; i++)
            all[i].Build(Cards.Object, i);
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
