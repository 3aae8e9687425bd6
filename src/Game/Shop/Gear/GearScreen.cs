using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>A page with gear on cards in a row, a tab for each kind. The card in the middle is the chosen one.</summary>
public abstract class GearScreen : Component
{
    protected const float CardY = 124, IndexY = -82;

    public PageTabs Tabs = null!;
    public CardRow Cards = null!;
    public Label labItemIndex = null!;

    public int m_iTapIndex { get; private set; } = -1;

    protected static Player Player => Player.Instance;

    public abstract void Open(int tab);

    /// <summary>The chosen piece has changed.</summary>
    public abstract void ReflashItemInfo();

    /// <summary>False while something would be lost. What lies over the page goes first.</summary>
    public virtual bool IsPossClose() => true;

    public virtual void CloseShopInven()
    {
        Cards.StopMoving();
        Object.SetActive(false);
        m_iTapIndex = -1;
    }

    /// <summary>The cards move, or have come to rest.</summary>
    public virtual void ChangedScrollBarValue() => labItemIndex.Text = $"{Cards.Nearest + 1} / {Cards.Object.Children.Count}";

    public void OnClickSideTab(SceneObject go) => ChangeTab(Array.FindIndex(Tabs.Tabs, tab => tab.Object == go));

    protected abstract void ChangeTab(int kind);

    /// <summary>False when it is there already.</summary>
    protected bool TakeTab(int kind)
    {
        if (kind == m_iTapIndex)
            return false;
        m_iTapIndex = Tabs.Selected = kind;
        return true;
    }

    protected void FillCards(int count, Action<SceneObject, int> build)
    {
        Objects.ClearChild(Cards.Object);
        for (var i = 0; i < count; i++)
            build(Cards.Object, i);
    }

    protected static T Page<T>(string name, Func<UI_SystemFont, string> title, params (string Name, string Icon, Func<UI_SystemFont, string> Text)[] more)
        where T : GearScreen, new()
    {
        var page = Ui.Page(name, title, "181_xBtn", static _ => ShopInvenMgr.Instance!.CloseAll());
        page.SetActive(false);
        var screen = page.Add<T>();
        screen.Tabs = page.Tabs(screen.OnClickSideTab,
        [
            ("185_0_Rod_deActive", "icon/rod", static texts => texts.GetRods()),
            ("185_1_Line_deActive", "icon/line", static texts => texts.GetLines()),
            ("185_2_Lure_deActive", "icon/lure", static texts => texts.GetLures()),
            ("185_3_Reel_deActive", "icon/reel", static texts => texts.GetReels()),
            .. more,
        ]);
        screen.Cards = page.Scroll<CardRow>("Inven_Scroll_Grid", (0, CardY), 612, 410, horizontal: true);
        screen.Cards.Moved = screen.ChangedScrollBarValue;
        screen.labItemIndex = page.Label("labItemIndex", "", (0, IndexY), TextStyles.Soft with { Size = 16 });
        return screen;
    }
}
