/*
 * Puts the gear screen together. Make creates the page and its four panels for ShopInven or a
 * subclass, and Build, behind the template, adds the red dots and the arrows that belong to the
 * ordinary screen alone.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public partial class ShopInven
{
    [Template("Assets/AB_Prefab/prefabs/ShopItem/Shop_Inven_new")]
    static SceneObject Build()
    {
        var screen = Make<ShopInven>("Shop_Inven_new");
        // Tabs 0 and 1 are rods and lines, the kinds for which SetRedDot has an upgrade to
        // announce.
        screen.RedDotRod = Dot(0);
        screen.RedDotLine = Dot(1);
        // over the cards, which are a panel of their own
        var arrows = screen.Object.Group("goArrowGrp").Add<Panel>().Object;
        screen.Arrow_Left = Arrow("sign/left", -286);
        screen.Arrow_Right = Arrow("sign/right", 286);
        return screen.Object;

        SceneObject Arrow(string sign, float x)
        {
            var arrow = arrows.RoundButton(x < 0 ? "Arrow_Left" : "Arrow_Right", sign, (x, CardY), "sun", 52);
            arrow.Pressed = screen.OnClickArrow;
            return arrow.Object;
        }

        SceneObject Dot(int tab) => screen.Tabs.Tabs[tab].Object.RedDot("RedDot", (66, 44)).Object;
    }

    /// <summary>
    /// Leaves arrows and dots null, which is why the rest of the class reaches them with a null
    /// check.
    /// </summary>
    protected static T Make<T>(string name) where T : ShopInven, new()
    {
        var screen = Page<T>(name, static texts => texts.GetGear());
        screen.BuildPanels(screen.Object);
        return screen;
    }

    /// <summary>
    /// A subclass can put its own kind of reel panel in the fourth place.
    /// </summary>
    protected virtual InvenReel BuildReel(SceneObject panels) => InvenPanelLayout.BuildReel<InvenReel>(panels, this);

    void BuildPanels(SceneObject page)
    {
        var panels = page.Group("goDisplay");
        panels.Add<Panel>();
        // The tab index picks from this array, so its order must stay that of the tabs; two
        // swapped entries would show one kind of gear under the other's tab.
        goDisplay =
        [
            Workshop<InvenRod>("Rod", [("icon/flame", static texts => texts.GetPower())]),
            Workshop<InvenLine>("Line", [("icon/shield", static texts => texts.GetTension()), ("icon/ruler", static texts => texts.GetLimit())]),
            InvenPanelLayout.BuildLure(panels, this),
            BuildReel(panels),
        ];

        T Workshop<T>(string name, (string, Func<UI_SystemFont, string>)[] stats) where T : InvenWorkshop, new() =>
            InvenPanelLayout.BuildWorkshop<T>(panels, this, name, stats);
    }
}
