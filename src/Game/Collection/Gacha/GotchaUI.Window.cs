/*
 * Builds the draw window in code and keeps its labels up to date. Build lays out the purses, one
 * card per entry of GotchaDraw.All and the result view, and leaves the window inactive. ShowWindow
 * later brings the server's prices, hands them to the cards and makes the window visible. Presses
 * on the window's own buttons all arrive at OnClickWindow, which tells them apart by object name.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The boxes and what they cost.
public sealed partial class GotchaUI
{
    SceneObject window = null!;
    GotchaResultUI result = null!;
    GotchaCard[] cards = [];
    Label presentPointLabel = null!;
    /// <summary>
    /// Keeps its reference after the popup is destroyed, so it has to be read through Alive().
    /// </summary>
    GotchaList? list;

    [Template("Assets/AB_Prefab/UI/UI Root_prefab_Gotcha_new")]
    static SceneObject Build()
    {
        var root = MainScene.Layer(null, "UI Root_prefab_Gotcha_new", MainScene.WindowLayer);
        var draw = root.Add<GotchaUI>();
        var page = draw.window = Ui.Page("window", static texts => texts.GetStringByKey("IconName_9"), "GotchaBackBtn", draw.OnClickWindow);
        page.SetParent(root);
        page.SetActive(false);
        draw.BuildPurses(page);
        // The ten-draw lies as a strip at the bottom, the others in two columns by their place in
        // GotchaDraw.All: place 0 gives (-146, 209), place 3 gives (146, -25). The strip uses up a
        // place too, so reordering that array moves the cards.
        draw.cards = [.. GotchaDraw.All.Select((kind, place) => kind.Type == GOTCHA_TYPE.NORMAL10
            ? GotchaCard.BuildStrip(page, (0, -421), kind, draw)
            : GotchaCard.Build(page, ((place % 2 - 0.5f) * 292, 209 - place / 2 * 234), kind, draw))];
        draw.result = GotchaResultUI.Build(root);
        return root;
    }

    void BuildPurses(SceneObject page)
    {
        var hearts = page.Sprite("OpenPPPopupBtn", "pill", (-220, 364), 150, 40);
        (hearts.TakesInput, hearts.Pressed) = (true, OnClickWindow);
        hearts.Object.Icon("Icon", "icon/friend", (-54, 0), 42);
        presentPointLabel = hearts.Object.Label("Value", "", (8, 0), TextStyles.OnDark, 84);
        page.RoundButton("OpenGPPopupBtn", "icon/gotcha", (196, 364), "grape", 52).Pressed = OnClickWindow;
        page.RoundButton("10_Info_btn", "sign/info", (262, 364), "sky", 52).Pressed = OnClickWindow;
    }

    public void OnClickWindow(SceneObject button)
    {
        // These names must match the ones given in Build and BuildPurses; a name without a case
        // does nothing.
        switch (button.Name)
        {
            case "GotchaBackBtn": CheckBackKey(); break;
            case "OpenPPPopupBtn": Hub.ShowFriendPointPopup(); break;
            case "OpenGPPopupBtn": Popups.ShowGotchaPointPopup(); break;
            case "10_Info_btn": Popups.ShowGeneralPopup(PopupType.OK, MessageBook.DrawsExplained); break;
        }
    }

    /// <summary>Shows which draws are free now, and when the others will be.</summary>
    public void SetFreeBtn()
    {
        presentPointLabel.Text = GlobalData.Amount(Player.Instance.FriendPoint);
        foreach (var card in cards)
            card.ShowFree();
    }

    /// <summary>Shows what can be in the box.</summary>
    internal void OpenGotchaList(GotchaDraw draw)
    {
        Objects.DestroyNow(list.Alive()?.Object);
        list = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/UI/", "GotchaListPopup", Hub.UI_Root_prefab_Popup).Get<GotchaList>()!;
        list.OpenPopup(draw.IsSpecial, draw.Grades(state));
    }

    void ShowWindow(Result_5016.Result_5016_Inner prices)
    {
        // Kept because OnGotcha and OpenGotchaList read prices and grades from it long after the
        // reply.
        state = prices;
        Player.Instance.GotchaPoint = prices.token;
        foreach (var card in cards)
            card.ShowPrice(prices);
        SetFreeBtn();
        window.SetActive(true);
    }
}
