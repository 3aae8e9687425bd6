/*
 * Builds the aquarium screen and keeps it in step with the fish. ShowScreen opens it for the
 * player's own aquarium or a visited one, and Refresh redraws rows, detail, tank and counter after
 * each action or change by the clock. ClickDetail and BackFromDetail swap the list and the tank's
 * fish for the large view. CloseAquariumUI hides the screen and empties the tank.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The tank, and before it the list of its places. The list can be pushed down to watch the fish.
public sealed partial class AquariumUI
{
    /// <summary>
    /// ListAway is how far the list slides down: its arrow button goes from y 52 to -448.
    /// </summary>
    const float Wide = 576, ListHeight = 456, ListAway = -500;

    public SceneObject goAquariumPanel { get; set; } = null!;
    public AquaMgr aquaMgr { get; set; } = null!;
    public AquaDetail mAquaDetail { get; set; } = null!;

    Label title = null!, hint = null!;
    IconText labFishCount = null!;
    Button goAllSellBtn = null!;
    UIDraggablePanel2 mScrollView = null!;
    TweenPosition list = null!;
    Sprite arrow = null!;

    public static AquariumUI Build(SceneObject parent)
    {
        var aquarium = parent.Group("AquariumUI").Add<AquariumUI>();
        var root = aquarium.goAquariumPanel = Ui.Ground("AquariumPanel", "backdrop/tank").Object;
        root.SetParent(aquarium.Object);
        root.SetActive(false);
        aquarium.aquaMgr = root.Group("AquaMgr").Add<AquaMgr>();
        root.Sprite("Shade", "top_shade", (0, 432), Screen.Width, 96);
        var back = root.Get<Panel>()!.WayOut = root.RoundButton("AquariumBackBtn", "sign/left", (-280, 438), "coral", 54);
        // The button on the screen does the same as the back key, so it too leaves the detail
        // first.
        back.Pressed = aquarium.OnClickAquarium;
        aquarium.title = root.Label("Title", "", (-242, 440), TextStyles.HeadOver with { Size = 26 }, 98, align: TextAlign.Left);
        InfoMoneyBar.Build(root);
        aquarium.BuildList(root.Group("List"));
        aquarium.mAquaDetail = AquaDetail.Build(root);
        return aquarium;
    }

    void BuildList(SceneObject sheet)
    {
        list = sheet.Add<TweenPosition>();
        (list.To, list.Duration, list.Ease, list.Enabled) = (new(0, ListAway, 0), 0.35f, Eases.CubicOut, false);
        sheet.Sprite("Sheet", "page", (0, -190), 620, 560);
        labFishCount = sheet.IconText("labFishCount", "", (-222, 50), TextStyles.Value, "icon/aquarium", 44, 130);
        hint = sheet.Label("Hint", "", (40, 50), TextStyles.Soft with { Size = 17 }, 350, 46).Says(static texts => texts.GetFishTank(15));
        goAllSellBtn = sheet.Button("11_AllSellBtn", "", (80, 52), ButtonSkins.Green, 290, 52, "icon/coin").Says(static texts => texts.GetPopup_SellFish(4));
        goAllSellBtn.Pressed = OnClickAllSell;
        var slide = sheet.RoundButton("BTN_arrow", "sign/down", (270, 52), "sun", 46);
        slide.Pressed = OnClickArrow;
        // The arrow's sprite name is also the record of whether the list is up or away;
        // OnClickArrow reads it.
        arrow = slide.Object.Find("Sign")!.Get<Sprite>()!;
        mScrollView = sheet.Scroll<UIDraggablePanel2>("Scroll View", (0, -212), Wide, ListHeight);
        (mScrollView.CellWidth, mScrollView.CellHeight, mScrollView.Template) = (Wide, AquariumItem.Height, AquariumItem.Build());
        mScrollView.Template.SetParent(sheet);
        // Only the model for the cells, so it must not show as a row itself.
        mScrollView.Template.SetActive(false);
    }

    public void OnClickAquarium(SceneObject button) => CheckBackKey();

    /// <summary>
    /// True means that the key was used up here. It closes one layer at a time: first the detail,
    /// then the screen.
    /// </summary>
    public bool CheckBackKey()
    {
        if (!IsActive)
            return false;
        if (mAquaDetail.Object.ActiveSelf)
            BackFromDetail();
        else
            CloseAquariumUI();
        return true;
    }

    public void ClickDetail(AquaSlotData fish)
    {
        list.Object.SetActive(false);
        aquaMgr.Object.SetActive(false);
        mAquaDetail.SetDetail(fish);
    }

    public void BackFromDetail()
    {
        mAquaDetail.Object.SetActive(false);
        aquaMgr.Object.SetActive(true);
        list.Object.SetActive(true);
    }

    /// <summary>A fish has grown up, or something was done with one.</summary>
    public void Refresh()
    {
        // Done before the test below, so the dot is kept right even while the screen is closed.
        CheckAquaRedDot();
        if (!IsActive)
            return;
        // The player's own list gets one more row, for the next place on sale, until the limit is
        // reached: 5 places of 8 make 6 rows, 8 of 8 make 8. A visited aquarium shows just its
        // places.
        var rows = Shown.aquaMax + (!IsVisit && own.aquaMax < own.aquaLimit ? 1 : 0);
        // The number of rows changes, for example, when a place is bought. Otherwise the present
        // rows are only filled again.
        if (mScrollView.ItemCount != rows)
            mScrollView.Renew(rows, ShowSlot);
        else
            mScrollView.Refresh();
        if (mAquaDetail.Object.ActiveSelf)
            mAquaDetail.Show();
        // The tank compares this list with the fish it has, so those that stay swim on undisturbed
        // and only new or missing ones are made or removed.
        aquaMgr.Show(Shown.aqua_list);
        labFishCount.Text = $"{Shown.aqua_list.Count} / {Shown.aquaMax}";
        SetAllSellButton();
    }

    /// <summary>It takes the hint's place as soon as there is something to sell.</summary>
    void SetAllSellButton()
    {
        var canSell = !IsVisit && CanSell;
        goAllSellBtn.Object.SetActive(canSell);
        hint.Object.SetActive(!canSell);
    }

    void ShowSlot(UIListItem item, int index)
    {
        // Rows count from 0, places from 1.
        var (row, position) = (item.Target.Get<AquariumItem>()!, index + 1);
        // Looked up by place and not by order in the list, as places can be free in between: with
        // fish in 1 and 3, row 2 is empty. Only the extra row lies beyond aquaMax, and it gets the
        // price.
        if (Shown.aqua_list.Find(fish => fish.position == position) is { } fish)
            row.SetItemInfo(fish);
        else if (position > Shown.aquaMax)
            row.SetItemNoOpen(GetOpenPrice(position));
        else
            row.SetItemEmpty();
    }

    void ShowScreen(string? nickName, AquaInfoData.Result_9001_Data aquarium)
    {
        // Null stands for the player's own aquarium, and the title then falls back to the general
        // one.
        visited = nickName is null ? null : aquarium;
        title.Text = nickName ?? Texts.GetAquarium();
        goAquariumPanel.SetActive(true);
        // Starting from 0 rows makes Refresh find a different number and build the rows anew for
        // this aquarium.
        mScrollView.Init(0, ShowSlot);
        // Brings back the list and the tank's fish, whichever view was last open.
        BackFromDetail();
        SlideList(isAway: false);
        Refresh();
    }

    void CloseAquariumUI()
    {
        visited = null;
        goAquariumPanel.SetActive(false);
        // Destroys the swimming fish; the Refresh in ShowScreen makes them again.
        aquaMgr.ExitAqua();
    }

    /// <summary>
    /// An arrow pointing down means that the list is up, so the click sends it away.
    /// </summary>
    void OnClickArrow(SceneObject button) => SlideList(arrow.Name == "sign/down");

    void SlideList(bool isAway)
    {
        arrow.Name = isAway ? "sign/up" : "sign/down";
        // The fish notice the change in their own Update and pick a new target, with the lowest
        // height now -420 instead of 125.
        aquaMgr.IsWide = isAway;
        // There is one movement, from the normal place to ListAway; bringing the list back plays
        // it in reverse.
        list.Play(backward: !isAway);
    }
}
