/*
 * Presents one piece of received gear in a popup and calls back when the player has closed it.
 * GetItem loads the window, stores the callback and calls Show, which takes the prize and fills
 * the labels, stars and picture from it. The bar then runs from the share before the prize to the
 * share after it, and the OK button appears when it is done. The button and the back key both end
 * in CloseGetItem.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Gear that has just been received, outside a draw: shown large, with how it brings the next upgrade nearer.</summary>
public sealed class GetItemUI : Component, IBackKey
{
    const float Opening = 0.35f, BarTime = 0.15f;

    Label name = null!, itemCountLabel = null!, labCount = null!;
    StarRow starSprites = null!;
    ProgressBar itemCountProgressBar = null!;
    SceneObject goNewCong = null!, goButton = null!;
    Action? next;

    [Template("Assets/AB_Prefab/Popup2/Get_Item")]
    static SceneObject Build()
    {
        var window = Ui.PlainWindow("Get_Item", 500, 560);
        var result = window.Add<GetItemUI>();
        window.Rays("Rays", (0, 112), 290);
        result.goNewCong = window.Sprite("goNewCong", "chip/leaf", (-170, 232), 90, 34).Object;
        result.goNewCong.Label("Label", "", (0, 1), TextStyles.ButtonOn(Palette.Leaf) with { Size = 18 }, 80).Says(static texts => texts.GetStore_Equip(24));
        result.name = window.Label("equipName", "", (0, -42), TextStyles.Head, 430);
        result.starSprites = window.Stars("starSprites", (0, -78), 30);
        result.itemCountLabel = window.Label("itemCountLabel", "", (0, -116), TextStyles.Value);
        var spares = window.Group("Spares", (0, -154));
        spares.Label("labCopies", "", (-186, 0), TextStyles.Soft, 130, align: TextAlign.Left).Says(static texts => texts.GetSpareCopies());
        result.itemCountProgressBar = spares.Bar("itemCountProgressBar", (34, 0), 160, 14, "leaf", "bar/sand");
        result.labCount = spares.Label("labCount", "", (162, 0), TextStyles.Value with { Size = 18 }, 80);
        var button = window.Button("OK_btn", "", (0, -216), ButtonSkins.Green, 220, 68).Says(static texts => texts.GetOK());
        (button.Pressed, result.goButton) = (result.OnClickOK, button.Object);
        return window;
    }

    /// <summary>The piece is the player's from now on.</summary>
    /// <param name="lIndex">The server's row.</param>
    /// <param name="next">Called when the player has seen it.</param>
    public static void GetItem(int itemID, long lIndex, int itemCount, Action? next = null)
    {
        var window = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "Get_Item", Hub.UI_Root_prefab_Popup).Get<GetItemUI>()!;
        // Stored before Show, so it is in place by the time anything can close the window.
        window.next = next;
        window.Show(itemID, lIndex, itemCount);
    }

    /// <summary>Not before everything has been seen.</summary>
    public bool CheckBackKey()
    {
        // The button's visibility doubles as the sign that the window may be closed. Until then
        // the key is still used up, so it doesn't reach whatever lies behind.
        if (goButton.ActiveSelf)
            CloseGetItem();
        return true;
    }

    void Show(int id, long row, int count)
    {
        // The shares before and after come from this one prize, so the bar needs no second look at
        // the player's gear.
        var prize = GearPrize.Take(id, row, count);
        itemCountLabel.Text = Hub.m_SourceTextData.GetGotchaTime("GaeCount").Replace("{0}", $"{count}");
        GearCard.ShowGear(Object, id, prize.Model, (0, 112), 360, 230);
        name.Text = prize.Name;
        starSprites.Show(prize.Stars);
        labCount.Text = prize.Spares;
        // Set at once to the old share, because the tween waits for Opening before it moves the
        // bar.
        itemCountProgressBar.Value = prize.Share(prize.Before);
        // The parent is the Spares group, so the caption and the count disappear together with the
        // bar.
        itemCountProgressBar.Object.Parent!.SetActive(prize.HasSpares);
        Tweens.Value(Object, prize.Share(prize.Before), prize.Share(prize.Now), value => itemCountProgressBar.Value = value, new(BarTime, Opening));
        goNewCong.SetActive(prize.IsNew);
        goButton.SetActive(false);
        // 0.35 for the opening and 0.15 for the bar make 0.5 before the player can go on.
        Tweens.Later(Object, Opening + BarTime, () => goButton.SetActive(true));
    }

    void OnClickOK(SceneObject button) => CloseGetItem();

    void CloseGetItem()
    {
        // The window is gone before next runs, so next may open another GetItemUI, and checks for
        // a living one don't find this one. Without a callback nothing more happens.
        Objects.DestroyNow(Object);
        next?.Invoke();
    }
}
